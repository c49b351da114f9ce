// What remains of the spirit: while his body dissolves into mist, the empty shroud sinks to the ground.
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { css, darker, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer, pixel_at } from '../../tools/painting.ts';
import { seeded_random } from '../../tools/random.ts';
import { outline, type Point, place } from '../../tools/shapes.ts';
import { spot } from '../../tools/strokes.ts';
import { claw_hand } from '../shared/claws.ts';
import { BONE, cloth, DARK_LINE, LIGHT, LINING, SHROUD } from './shroud.ts';
import { chain } from './tail.ts';

const painted = new Map<(layer: Layer) => void, Canvas>();

const copy_of = (canvas: Canvas): Canvas => {
  const copy = createCanvas(canvas.width, canvas.height);
  copy.getContext('2d').drawImage(canvas, 0, 0);
  return copy;
};

/** Shrinks what is painted on the layer towards a point. */
function shrink(layer: Layer, point: Point, [width, height]: readonly [number, number]) {
  const { canvas, pen } = layer;
  const whole = copy_of(canvas);
  const [x, y] = pixel_at(layer, point);
  pen.clearRect(0, 0, canvas.width, canvas.height);
  pen.save();
  pen.setTransform(width, 0, 0, height, x * (1 - width), y * (1 - height));
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(whole, 0, 0);
  pen.restore();
}

export interface Dissolving {
  draw: (layer: Layer) => void;
  /** The origin of the part. Its pictures shrink towards this point, because the body is flattened while they show. */
  at: Point;
}

/** Draws a part of the body after `step` of eight steps. Light tears holes into it until only shreds are left. */
export const dissolved =
  ({ draw, at }: Dissolving, step: number, size: readonly [number, number]) =>
  (layer: Layer) => {
    const known = painted.get(draw);
    if (known) layer.pen.drawImage(known, 0, 0);
    else {
      draw(layer);
      painted.set(draw, copy_of(layer.canvas));
    }
    const share = step / 8;
    draw_on(
      layer,
      (pen) => {
        pen.fillStyle = css('#9cf4e4', share * 0.6);
        pen.fillRect(-999, -999, 1998, 1998);
      },
      'source-atop',
    );
    const random = seeded_random(17);
    draw_on(
      layer,
      (pen) => {
        for (let hole = 0; hole < 1400; hole++) {
          const [x, y, rank] = [-70 + random() * 200, -220 + random() * 160, random()];
          if (rank < share * 0.9) spot(pen, x, y, 3 + 5 * share, 4 + 7 * share, '#000000', 0.5);
        }
      },
      'destination-out',
    );
    shrink(layer, at, size);
  };

/** The empty shroud on the ground: this piece and the ones below it, from back to front. */
export function hem(layer: Layer) {
  cloth(
    layer,
    outline(
      '-96,4,1 -70,-3 -56,-9 -34,-12 -6,-16 20,-14 44,-8 62,-1 88,5,1 66,4 54,10,1 42,5 26,12,1 12,6 -4,13,1 -16,6 -36,12,1 -44,5 -66,9,1 -74,4',
    ),
    {
      colour: darker(SHROUD, 0.3, '#2a2a6a'),
      roundness: 6,
      folds: [
        ['-44,-10 -60,-3 -80,4', 5],
        ['-24,-12 -34,-2 -38,10', 6],
        ['4,-13 4,0 -4,11', 6],
        ['26,-12 28,0 26,10', 6],
        ['42,-7 56,0 74,4', 5],
      ],
    },
  );
}

export function mound(layer: Layer) {
  cloth(
    layer,
    outline(
      '-58,2,1 -46,-9 -36,-10 -26,-20 -16,-17 -4,-24 8,-15 20,-18 34,-7 46,2,1 30,-1 22,6,1 10,0 -2,7,1 -14,0 -28,6,1 -38,-1',
    ),
    {
      roundness: 6,
      folds: [
        ['-34,-11 -44,-6 -52,1', 5],
        ['-24,-19 -26,-8 -26,4', 6],
        ['-4,-23 -6,-10 -2,5', 6],
        ['18,-17 22,-8 22,4', 5],
      ],
    },
  );
}

/** The hood has fallen on its side, and the last of the light goes out in it. */
export function empty_hood(layer: Layer) {
  draw_within(layer, place(62, 0, 0.5, 0.8), () =>
    claw_hand(layer, {
      skin: { colour: BONE, material: 'snow', brawn: 0.9, outline_colour: '#1c4458', exposure: 0.1 },
      claw: { colour: '#8fd8d0', root: BONE, tip: '#ffffff', outline: 0.8, outline_colour: '#1c4458' },
      fan: [-34, -12, 8, 26],
      curl: 22,
      long: 14,
      bony: 0.8,
      thumb: [60, -16],
    }),
  );
  cloth(layer, outline('-14,-42,1 6,-35 24,-36 42,-28 53,-14 52,0,1 40,4 28,1 18,7,1 8,-2 12,-16 4,-29'), {
    colour: lighter(SHROUD, 0.1),
    roundness: 10,
    folds: [
      ['-4,-37 14,-30 36,-26', 6],
      ['10,-26 18,-14 17,0', 5],
    ],
  });
  cloth(layer, outline('27,-1,1 25,-14 32,-22 42,-20 49,-10 48,0,1 38,3'), {
    colour: LINING,
    folds: [],
    outline: 0.9,
    outline_colour: DARK_LINE,
    glaze: (pen) => {
      spot(pen, 38, -7, 12, 12, LIGHT, 0.8);
      for (const x of [34, 42]) spot(pen, x, -9, 3, 2.4, '#ffffff', 0.9);
    },
  });
}

export const fallen_chain = (layer: Layer) => chain(layer, '-84,8 -66,1 -48,5 -30,0 -12,7 4,2 20,9');
