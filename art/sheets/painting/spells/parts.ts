// Parts that the pictures of many spells share: light, lightning, wings, stone, fire, bones.
import { cloud, field, type Puff } from '../../../spells/shared/clouds.ts';
import { apart, smooth } from '../../../spells/shared/light.ts';
import { prism } from '../../../spells/shared/prism.ts';
import { type Colour, css, mix } from '../../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../../tools/piece.ts';
import { seeded_random } from '../../../tools/random.ts';
import {
  type CurvePoint,
  ellipse,
  outline,
  type Point,
  type Points,
  place,
  type SpinePoint,
  tube,
} from '../../../tools/shapes.ts';
import { fill, type Pen, spot } from '../../../tools/strokes.ts';
import { enamel, GOLD } from '../emblem_materials.ts';
import { star_shape } from '../emblems_of_state.ts';

/** Paints one motif on its ground, in a square of 64 units around the origin. */
export type Motif = (layer: Layer) => void;

export const BONE: PieceStyle = { material: 'bone', colour: '#e9dcbc', roundness: 3, outline: 1.6 };

/**
 * Paints directly on the layer with no outline, so it goes behind a motif only if it is called
 * before it. Called later, it brightens what is already there.
 */
export const glow = (layer: Layer, x: number, y: number, radius: number, colour: Colour, opacity = 0.8) =>
  draw_on(layer, (pen) => spot(pen, x, y, radius, radius, colour, opacity));

/** Draws beams around a point, alternately wide and narrow. */
export function rays(
  layer: Layer,
  [x, y]: Point,
  count: number,
  reach: number,
  colour: Colour,
  opacity: number,
) {
  draw_on(layer, (pen) => {
    // The colour fades to nothing at the reach, so the straight outer ends of the beams cannot be
    // seen.
    const light = pen.createRadialGradient(x, y, 0, x, y, reach);
    light.addColorStop(0, css(colour, opacity));
    light.addColorStop(1, css(colour, 0));
    pen.fillStyle = light;
    for (let i = 0; i < count; i++) {
      const angle = (i / count) * Math.PI * 2;
      // Half the angle of a beam: even beams are 0.2 radians wide and odd ones 0.1. With an odd
      // count, the last and first beams would both be wide and stand side by side.
      const half = i % 2 ? 0.05 : 0.1;
      pen.beginPath();
      pen.moveTo(x, y);
      pen.lineTo(x + Math.cos(angle - half) * reach, y + Math.sin(angle - half) * reach);
      pen.lineTo(x + Math.cos(angle + half) * reach, y + Math.sin(angle + half) * reach);
      pen.fill();
    }
  });
}

/**
 * Places, turns and scales whatever draw paints. Since draw receives no layer, it has to paint on
 * the same one that is passed here.
 */
export const within = (layer: Layer, x: number, y: number, turn: number, size: number, draw: () => void) =>
  draw_within(layer, place(x, y, turn, size), draw);

/** Draws something mirrored left to right, at a place and size of its own. */
const mirrored_within = (layer: Layer, x: number, y: number, size: number, draw: () => void) =>
  draw_within(layer, [-size, 0, 0, size, x, y], draw);

/** Paints something that shines with its own light. */
export const lit = (layer: Layer, colour: Colour, draw: Motif, reach = 6, opacity = 0.9) =>
  apart(
    layer,
    {
      glows: [
        { colour, reach: reach * 2, opacity: opacity * 0.6 },
        { colour, reach, opacity },
      ],
    },
    draw,
  );

/** Paints a smooth shape of enamel with a dark outline. */
export const shape = (
  layer: Layer,
  points: Points<CurvePoint>,
  colour: Colour,
  style: Partial<PieceStyle> = {},
) => paint_piece(layer, outline(points), { ...enamel(colour, 5), outline: 1.7, ...style });

/** Paints a tube of enamel around a spine, with a dark outline. */
export const limb = (
  layer: Layer,
  spine: Points<SpinePoint>,
  colour: Colour,
  style: Partial<PieceStyle> = {},
) => paint_piece(layer, tube(spine), { ...enamel(colour, 4), outline: 1.7, ...style });

/**
 * Unlike shape and limb, which hand enamel a fixed number, this passes the radius, so the setting
 * follows the size of the ball. Entries in style come last and win.
 */
export const ball = (
  layer: Layer,
  x: number,
  y: number,
  radius: number,
  colour: Colour,
  style: Partial<PieceStyle> = {},
) => paint_piece(layer, ellipse(x, y, radius), { ...enamel(colour, radius), outline: 1.6, ...style });

/** Paints a round eye that looks straight ahead. */
export function eye(layer: Layer, x: number, y: number, radius: number, colour: Colour) {
  // White, iris, pupil and highlight are painted from large to small, each over the one before.
  // For a radius of 10 they measure 10, 5.6, 2.6 and 1.6.
  ball(layer, x, y, radius, '#fbf4ea', { outline: 1.4 });
  ball(layer, x, y, radius * 0.56, colour, { outline: 0.8 });
  draw_on(layer, (pen) => {
    fill(pen, ellipse(x, y, radius * 0.26), '#120a1c');
    spot(pen, x - radius * 0.2, y - radius * 0.25, radius * 0.16, radius * 0.16, '#ffffff', 1);
  });
}

/** Glowing slits in a dark or burning face. */
export const glowing_eyes = (layer: Layer, x: number, y: number, apart_by: number, colour: Colour) =>
  draw_on(layer, (pen) => {
    // The offsets across are multiplied by side, which mirrors the slits. The outer corner lies
    // higher than the inner one, so both slant down toward the middle.
    for (const side of [-1, 1]) {
      const at = x + side * apart_by;
      spot(pen, at, y, 5, 4, colour, 0.9);
      fill(
        pen,
        [
          [at - side * 3.4, y + 1.8],
          [at + side * 4, y - 3],
          [at + side * 2.6, y + 2.6],
        ],
        '#fffbe0',
      );
    }
  });

/** Draws lightning through the points, with a wide coloured edge and a white core. */
export function bolt(layer: Layer, points: Point[], width: number, colour: Colour = '#7fb4ff') {
  // Traces the same path once for each layer of the bolt, with share as its part of the width.
  const line = (pen: Pen, share: number, paint: Colour) => {
    Object.assign(pen, { strokeStyle: paint, lineWidth: width * share, miterLimit: 8, lineCap: 'round' });
    pen.beginPath();
    // After beginPath the first lineTo only sets the starting point, so no moveTo is needed.
    for (const [x, y] of points) pen.lineTo(x, y);
    pen.stroke();
  };
  const draw: Motif = (own) =>
    draw_on(own, (pen) => {
      // The widest line must come first. A width of 7 gives lines of 13.3, 9.45 and 4.9, each
      // leaving a border of the one below.
      line(pen, 1.9, '#1c2a86');
      line(pen, 1.35, '#8fd0ff');
      line(pen, 0.7, '#ffffff');
    });
  // The colour argument reaches only the shine around the bolt. The three lines keep their own
  // fixed colours.
  lit(layer, colour, draw, 5);
}

/**
 * The seed goes to prism together with the roughness, so spikes that stand side by side should get
 * different seeds.
 */
export function rock_spike(layer: Layer, foot: Point, tip: Point, width: number, seed: number) {
  const { outer, faces } = prism(foot, tip, width, { seed, rough: 0.12, widths: [1, 0.8, 0.5] });
  paint_piece(layer, outer, {
    ...{ material: 'stone', colour: '#a58c6c', roundness: 3, bulge: 0.5, outline: 1.6 },
    lip: { width: 1, opacity: 0.6 },
    paint(pen) {
      for (const { shape: face, lit: light } of faces) {
        // Light below zero means shade. A face at -0.4 is mixed 60 percent of the way to the
        // darkest brown, and from about -0.67 on it has reached it. Lit faces reach their palest
        // tone at about 0.71.
        const dark = mix('#9a7f60', '#4a3628', Math.min(1, -light * 1.5));
        fill(pen, face, light < 0 ? dark : mix('#ab9170', '#f4dfb4', Math.min(1, light * 1.4)));
      }
    },
  });
}

/** Paints a wing that spreads to the right from the origin. */
export function wing(layer: Layer, size: number, colour: Colour, feathers = 5) {
  // Counts down so that the first feather, the longest and uppermost, is painted last and overlaps
  // the others.
  for (let i = feathers - 1; i >= 0; i--) {
    // Spreads the feathers evenly from -1.15 to 0.2 radians. The division needs at least two
    // feathers.
    const angle = -1.15 + i * (1.35 / (feathers - 1));
    // Each feather is shorter by 13 percent of the full size: five of them measure 1, 0.87, 0.74,
    // 0.61 and 0.48 times the size. From a ninth on the length would be negative.
    const length = size * (1 - i * 0.13);
    // The tip uses an angle smaller by 0.12 than the middle point does, which bends the feather
    // upward.
    const spine: SpinePoint[] = [
      [0, i * 1.2, 4],
      [Math.cos(angle) * length * 0.5, i * 1.2 + Math.sin(angle) * length * 0.55, size * 0.26],
      [Math.cos(angle - 0.12) * length, i + Math.sin(angle - 0.12) * length, size * 0.09],
    ];
    paint_piece(layer, tube(spine), {
      ...{ material: 'cloth', colour, roundness: 3, outline: 1.3, brush: 0.5 },
      lip: { width: 0.8, opacity: 0.7 },
    });
  }
}

/**
 * The pair is symmetrical about x = 0. The right wing starts at x and the mirrored one at -x, so x
 * is half the distance between their roots.
 */
export function wings(layer: Layer, x: number, y: number, size: number, colour: Colour) {
  within(layer, x, y, 0, 1, () => wing(layer, size, colour));
  mirrored_within(layer, -x, y, 1, () => wing(layer, size, colour));
}

/**
 * Ordered from the dark rim to the white heart, because flame_ball blends each colour with the
 * next one.
 */
const FIRE: Colour[] = ['#b3200c', '#ff7a1e', '#ffd45a', '#fffbe0'];

export function flame_ball(layer: Layer, x: number, y: number, radius: number) {
  field(layer, [x - radius, y - radius, x + radius, y + radius], (px, py) => {
    const away = Math.hypot(px - x, py - y) / radius;
    if (away > 1) return undefined;
    // The brightest point lies a quarter of the radius up and to the left. At the centre of the
    // ball the light is about 0.72, which makes a step of 2.58 and so a blend between the last two
    // colours.
    const light = 1 - Math.hypot(px - x + radius * 0.25, py - y + radius * 0.25) / radius / 1.25;
    // Staying below 3 keeps from at 2 or less, so that from + 1 is still a colour of the list. The
    // lower limit catches the far rim, where the light falls below zero.
    const step = Math.max(0, Math.min(2.99, light * 3.6));
    const from = Math.floor(step);
    return [mix(FIRE[from], FIRE[from + 1], step - from), smooth(1, 0.9, away)];
  });
}

/** Draws tongues of fire behind something that flies, from its middle to the end of its trail. */
export function tail(
  layer: Layer,
  [x, y]: Point,
  [end_x, end_y]: Point,
  width: number,
  colours: readonly Colour[],
) {
  const [dx, dy] = [end_x - x, end_y - y];
  // Used as a divisor in the next line, so the end of the trail must differ from its start.
  const length = Math.hypot(dx, dy);
  const [across_x, across_y] = [-dy / length, dx / length];
  for (const [i, colour] of colours.entries()) {
    // Each further colour is narrower by a quarter of the width. The fourth still has 0.25, while
    // a fifth would have none.
    const share = 1 - i * 0.25;
    // The seed depends only on the colour's place in the list, so a tail with the same arguments
    // gets the same tongues each time.
    const random = seeded_random(i + 5);
    for (let tongue = -2; tongue <= 2; tongue++) {
      const side = (tongue / 2.4) * width * share;
      // The middle tongue is the longest and the outermost reach about two thirds as far. Chance
      // changes this by up to a tenth, and each inner colour is 12 percent shorter, so the outer
      // colour tends to show at the tips.
      const reach = (1 - Math.abs(tongue) * 0.17) * (0.9 + random() * 0.2) * (1 - i * 0.12);
      const at = (along: number, out: number, wide: number): SpinePoint => [
        x + dx * along + across_x * side * out,
        y + dy * along + across_y * side * out,
        wide,
      ];
      // The tongues start near each other, spread out halfway and draw together again, while each
      // narrows to a tip of 0.4.
      const spine = [
        at(0, 0.6, width * 0.62 * share),
        at(reach * 0.5, 0.95, width * 0.42 * share),
        at(reach, 0.5, 0.4),
      ];
      draw_on(layer, (pen) => fill(pen, tube(spine), colour));
    }
  }
}

export function whirl(
  layer: Layer,
  [half_width, half_height]: Point,
  arms: number,
  [dark, middle, light]: readonly [Colour, Colour, Colour],
) {
  field(layer, [-half_width, -half_height, half_width, half_height], (x, y) => {
    // Dividing by the half sizes makes the rim 1 in every direction, so the whirl becomes an
    // ellipse that fills its box.
    const away = Math.hypot(x / half_width, y / half_height);
    if (away > 1) return undefined;
    const turn = Math.atan2(y / half_height, x / half_width);
    // The number of arms must be whole, or a seam would show on the left, where the angle jumps
    // from pi to -pi. The term with away bends the arms into a spiral.
    const wave = 0.5 + 0.5 * Math.sin(turn * arms + away * 9);
    // Both halves meet at the middle colour when the wave is 0.5. A wave of 0.75 is halfway from
    // middle to light.
    const colour = wave > 0.5 ? mix(middle, light, (wave - 0.5) * 2) : mix(dark, middle, wave * 2);
    return [away < 0.3 ? mix('#ffffff', colour, away / 0.3) : colour, smooth(1, 0.86, away)];
  });
}

export function spiral(pen: Pen, x: number, y: number, radius: number, colour: Colour, width: number) {
  Object.assign(pen, { strokeStyle: css(colour), lineWidth: width, lineCap: 'round' });
  pen.beginPath();
  for (let i = 0; i <= 80; i++) {
    // Makes 2.3 turns while the distance shrinks from the full radius to 7 percent of it, in steps
    // short enough for straight lines to look curved.
    const angle = (i / 80) * Math.PI * 4.6 + 0.9;
    const away = radius * (1 - (i / 80) * 0.93);
    pen.lineTo(x + Math.cos(angle) * away, y + Math.sin(angle) * away);
  }
  pen.stroke();
}

/** Paints a row of puffs along the foot of the picture. */
export function dust(layer: Layer, colours: [Colour, Colour, Colour], seed: number, y = 29) {
  // Every second puff sits one unit lower, which keeps the row from looking ruled. At the default
  // height the puffs reach past the lower edge at 32.
  const puffs = [-25, -13, 0, 13, 25].map((x, i): Puff => [x, y + (i % 2), 8]);
  cloud(layer, puffs, { colours, seed });
}

/** Draws rings of sound that open to the right from a point. */
export const sound_waves = (layer: Layer, [x, y]: Point, turn: number, colour: Colour) =>
  draw_on(layer, (pen) => {
    for (const radius of [10, 17, 24]) {
      // Larger rings are fainter: the opacities are 0.75, 0.575 and 0.4. Each arc spans 1.24
      // radians, with turn as its middle.
      Object.assign(pen, { strokeStyle: css(colour, 1 - radius / 40), lineWidth: 3.4, lineCap: 'round' });
      pen.beginPath();
      pen.arc(x, y, radius, turn - 0.62, turn + 0.62);
      pen.stroke();
    }
  });

/** Paints an arrow with a curved shaft, for spells that move something. */
export function curved_arrow(layer: Layer, spine: SpinePoint[], colour: Colour) {
  // The last two points give the direction of the head, so the spine needs at least two, and they
  // must not coincide.
  const [[fx, fy], [x, y]] = spine.slice(-2);
  limb(layer, spine, colour, { outline_colour: '#10203a' });
  within(layer, x, y, Math.atan2(y - fy, x - fx), 1, () =>
    shape(layer, '-3,-9,1 11,0,1 -3,9,1', colour, { outline_colour: '#10203a' }),
  );
}

/** Paints stars along the foot of the picture. On a spell, three stars mark the form that reaches a whole army. */
export const foot_stars =
  (count: number): Motif =>
  (layer) => {
    for (let i = 0; i < count; i++) {
      // Centres the row on x = 0. Three stars stand at -13, 0 and 13, and a single one at 0.
      const x = 13 * (i - (count - 1) / 2);
      const star = star_shape(5, 6.6, 0.46).map(([dx, dy]): CurvePoint => [x + dx, 25 + dy, 1]);
      shape(layer, star, '#ffcf4a', { ...GOLD, roundness: 2.4, outline: 1.5, outline_colour: '#2a1304' });
    }
  };
