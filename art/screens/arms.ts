// The coats of arms of the ten peoples.
import type { ArtTask } from '../tools/art_task.ts';
import { picture_file } from '../tools/picture_file.ts';
import type { Pen } from '../tools/strokes.ts';
import { type ArmsName, CHARGES } from './painting/charges.ts';
import { HERALDRY } from './painting/heraldry.ts';
import { paint_arms } from './painting/shield.ts';

/**
 * Paints a shield for each entry of HERALDRY and offers the set as two tasks, one large and one as
 * small icons. Both go through the same painting function, which adds an outline and a charge to
 * the heraldry and leaves the rest to paint_arms. The list of names feeds the promised outputs as
 * well as the files made, so the two agree.
 */
const WIDTH = 264;
const HEIGHT = 312;

/**
 * Not the same spellings as in the icon table: the elf is 'elf' here but 'elveon' there, so the
 * tables cannot be merged.
 */
const FILES: Record<ArmsName, string> = {
  knight: 'knight',
  necromancer: 'necromancer',
  wizard: 'mage',
  elf: 'elf',
  barbarian: 'barbarian',
  dark_elf: 'darkElf',
  demon: 'daemon',
  dwarf: 'dwarf',
  steppe: 'barbarianSteppe',
  pharaoh: 'pharaoh',
};
const path = (name: ArmsName) => `i/reg_html/factions_COAs/COA_${FILES[name]}.png`;

/** Size of the same arms as an icon beside a hero's name. */
const ICON_WIDTH = 44;
const ICON_HEIGHT = 52;
const ICON_FILES: Record<ArmsName, string> = {
  knight: 'knight',
  necromancer: 'necromancer',
  wizard: 'mage',
  elf: 'elveon',
  barbarian: 'barbarian',
  dark_elf: 'darkelves',
  demon: 'demon',
  dwarf: 'dwarf',
  steppe: 'steppebarbarian',
  pharaoh: 'egypt',
};
const icon_path = (name: ArmsName) => `i/combat/factions_icons/faction_${ICON_FILES[name]}.png`;

function shield_outline(pen: Pen) {
  // The shape is drawn 200 units wide and scaled to the canvas it gets. Both sizes are then about
  // 236 units high, which leaves room below the point at 231.
  const scale = pen.canvas.width / 200;
  pen.scale(scale, scale);
  pen.beginPath();
  pen.moveTo(8, 14);
  pen.quadraticCurveTo(54, 22, 100, 5);
  pen.quadraticCurveTo(146, 22, 192, 14);
  pen.bezierCurveTo(200, 110, 190, 180, 100, 231);
  pen.bezierCurveTo(10, 180, 0, 110, 8, 14);
  pen.fill();
}

function paint(name: ArmsName, width = WIDTH, height = HEIGHT) {
  const sign = (pen: Pen) => {
    const { width, height } = pen.canvas;
    // Charges are drawn around their own origin, so it is moved to the middle, a little above half
    // height, where the shield is still broad.
    pen.translate(width / 2, height * 0.45);
    pen.scale((width / 200) * 0.8, (width / 200) * 0.8);
    CHARGES[name](pen);
  };
  return paint_arms({ ...HERALDRY[name], outline: shield_outline, sign }, width, height);
}

const names = Object.keys(HERALDRY) as ArmsName[];

export const tasks: ArtTask[] = [
  {
    name: 'coats_of_arms',
    outputs: names.map(path),
    stage: 'first',
    make: async () => Object.fromEntries(names.map((name) => [path(name), picture_file(paint(name))])),
  },
  {
    name: 'faction_icons',
    outputs: names.map(icon_path),
    stage: 'later',
    make: async () =>
      Object.fromEntries(
        names.map((name) => [icon_path(name), picture_file(paint(name, ICON_WIDTH, ICON_HEIGHT))]),
      ),
  },
];
