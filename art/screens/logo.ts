// The name of the game in gilded letters, and its sign: ten banners in a fan around a ruby disc with a Roman ten.
import { createCanvas } from '@napi-rs/canvas';
import type { ArtTask } from '../tools/art_task.ts';
import { picture_file } from '../tools/picture_file.ts';
import { BANNER_HEIGHT, BANNER_WIDTH, paint_banner } from './painting/banner.ts';
import type { ArmsName } from './painting/charges.ts';
import { lettering_font, paint_lettering } from './painting/lettering.ts';
import { paint_arms } from './painting/shield.ts';

/**
 * Paints the lettered name in two languages, a fan of banners with a disc at its foot, and the
 * same disc alone as an icon. The fan is put together on one canvas: the banners are turned around
 * a common foot, and the disc goes on last to cover the place where their poles meet. The three
 * tasks share no state and can run in any order.
 */
const FAN = 'i/mobile_index/fan.webp';
const ICON = 'img/icon.png';
const FAN_WIDTH = 1140;
const FAN_HEIGHT = 795;
/** The banners from left to right, ordered so that neighbours differ in colour. */
const FAN_ORDER: ArmsName[] = [
  ...(['dark_elf', 'steppe', 'knight', 'barbarian', 'pharaoh'] as const),
  ...(['demon', 'wizard', 'elf', 'necromancer', 'dwarf'] as const),
];
/**
 * Angle between neighbours. The outermost places lie 4.5 steps from the middle, so the fan reaches
 * about 79 degrees to either side.
 */
const STEP = (17.6 * Math.PI) / 180;

function paint_disc(size: number) {
  return paint_arms(
    {
      field: '#7a1322',
      second: '#3c0712',
      charge: 'gold',
      division: 'plain',
      outline: (pen) => {
        const middle = pen.canvas.width / 2;
        // An end angle of 7 is more than a full turn of about 6.28, so the circle closes.
        pen.arc(middle, middle, middle - 6, 0, 7);
        pen.fill();
      },
      sign: (pen) => {
        const { width } = pen.canvas;
        pen.font = lettering_font(width * 0.8);
        pen.textAlign = 'center';
        pen.fillText('X', width / 2, width * 0.77);
        pen.lineWidth = width * 0.014;
        pen.beginPath();
        pen.arc(width / 2, width / 2, width * 0.415, 0, 7);
        pen.stroke();
      },
    },
    size,
    size,
  );
}

function paint_fan() {
  const canvas = createCanvas(FAN_WIDTH, FAN_HEIGHT);
  const pen = canvas.getContext('2d');
  const scale = FAN_WIDTH / 760;
  // The point around which the banners turn. The scale is 1.5, so it lies at 795 - 162 = 633; the
  // longest banners measure about 586 and stay below the upper edge.
  const foot = FAN_HEIGHT - 108 * scale;
  pen.imageSmoothingQuality = 'high';
  // the outer banners first, because those in the middle lie over them
  for (const place of [0, 9, 1, 8, 2, 7, 3, 6, 4, 5]) {
    const away = place - 4.5;
    const length = (392 - Math.abs(away) * 3) * scale;
    const width = (length * BANNER_WIDTH) / BANNER_HEIGHT;
    // Restoring afterwards drops the turn, the shift and the shadow, so the next banner and the
    // disc start from an upright pen.
    pen.save();
    pen.translate(FAN_WIDTH / 2, foot);
    pen.rotate(away * STEP);
    pen.shadowColor = 'rgba(10,5,20,.6)';
    pen.shadowBlur = 9 * scale;
    pen.shadowOffsetY = 3 * scale;
    const banner = paint_banner(FAN_ORDER[place], place * 0.37 + 0.2, Math.round(width));
    pen.drawImage(banner, -width / 2, -length, width, length);
    pen.restore();
  }
  const size = 248 * scale;
  pen.shadowColor = 'rgba(5,2,10,.75)';
  pen.shadowBlur = 14 * scale;
  pen.shadowOffsetY = 3 * scale;
  // Shifting up by 0.6 of the size puts the centre of the disc slightly above the common foot. At
  // a size of 372 it ends near row 782 of 795, which leaves a little room for the shadow.
  pen.drawImage(paint_disc(Math.round(size)), FAN_WIDTH / 2 - size / 2, foot - size * 0.6, size, size);
  return canvas;
}

const NAMES = { 'i/mobile_index/logo_en.png': 'Ten Banners', 'i/mobile_index/logo.png': 'Десять знамён' };

export const tasks: ArtTask[] = [
  {
    name: 'game_name',
    outputs: Object.keys(NAMES),
    stage: 'first',
    make: async () =>
      Object.fromEntries(
        Object.entries(NAMES).map(([path, text]) => [path, picture_file(paint_lettering(text, 150))]),
      ),
  },
  {
    name: 'fan_of_banners',
    outputs: [FAN],
    stage: 'first',
    make: async () => ({ [FAN]: paint_fan().toBuffer('image/webp', 88) }),
  },
  {
    name: 'page_icon',
    outputs: [ICON],
    stage: 'first',
    make: async () => ({ [ICON]: paint_disc(96).toBuffer('image/png') }),
  },
];
