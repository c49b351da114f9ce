// What heroes hold: it stands upright at the origin, which is the middle of the hand, 98 above the ground.
import { type Colour, darker, lighter } from '../../tools/colour.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, place, tube } from '../../tools/shapes.ts';
import { fill, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { hide, plate } from './fabrics.ts';

const GROUND = 97;
const BLADE = '#c6d0de';

function shaft(layer: Layer, top: number, colour: Colour, width = 5) {
  paint_piece(layer, tube(`0,${top},${width * 0.9} 0,0,${width} 0,${GROUND},${width * 0.9}`), {
    material: 'wood',
    colour,
    roundness: width / 2,
    outline: 0.9,
  });
}

/** Point on the ground, both edges straight. */
export function sword(layer: Layer, metal: Colour, grip: Colour) {
  paint_piece(layer, outline(`-4.6,9,1 4.6,9,1 4,78 0,${GROUND},1 -4,78`), {
    ...plate(BLADE, 4.6),
    edge_softness: 0.05,
    relief: (pen) => stroke(pen, '0,12 0,60', 2.4, SUNK, 0.9, [1, 0.4]),
    paint: (pen) => fill(pen, outline(`0,9,1 5,9,1 4,78 0,${GROUND},1`), '#7c8ca6', 0.7),
  });
  paint_piece(layer, tube('0,-11,5 0,8,5.4'), hide(grip, 2.6));
  paint_piece(layer, tube('-15,7,5 -7,9,4 0,8,5.6 7,9,4 15,7,5'), plate(metal, 2.6));
  paint_piece(layer, ellipse(0, -14, 4.6), plate(metal, 4));
}

/** A curved blade with one edge, point on the ground. */
export function sabre(layer: Layer, metal: Colour, grip: Colour) {
  paint_piece(layer, outline(`-4,8,1 4,8,1 6.4,40 2,74 -8,${GROUND - 1},1 -6,72 -1.6,40`), {
    ...plate(BLADE, 4.4),
    edge_softness: 0.05,
    paint: (pen) => fill(pen, outline(`1,9,1 5,9,1 7.4,40 3,74 -8,${GROUND},1 -1,72 3,40`), '#7c8ca6', 0.7),
  });
  paint_piece(layer, tube('2,-12,4.6 0,8,5.2'), hide(grip, 2.6));
  paint_piece(layer, tube('-9,9,4 0,7,5 9,6,4'), plate(metal, 2.4));
  paint_piece(layer, tube('8,6,2.6 11,-4,2.6 3,-13,2.6'), plate(metal, 1.4));
}

type Crown = 'star' | 'skull' | 'orb' | 'ankh';

export function staff(layer: Layer, crown: Crown, metal: Colour, glow: Colour, wood: Colour) {
  shaft(layer, -74, wood);
  for (const y of [-70, -30, 40]) paint_piece(layer, tube(`-3.4,${y},4 3.4,${y},4`, 4), plate(metal, 1.8));
  draw_on(layer, (pen) => spot(pen, 0, -82, 17.5, 17.5, glow, crown === 'ankh' ? 0.3 : 0.75));
  draw_within(layer, place(0, -82), () => {
    if (crown === 'star') {
      paint_piece(
        layer,
        outline('0,-13,1 3,-3.4,1 12,0,1 3,3.4,1 0,13,1 -3,3.4,1 -12,0,1 -3,-3.4,1', 2),
        plate(metal, 4),
      );
      paint_piece(layer, ellipse(0, 0, 3.4), {
        material: 'skin',
        colour: lighter(glow, 0.5, '#ffffff'),
        roundness: 3,
        outline: 0.8,
        rim: 0,
      });
    } else if (crown === 'orb') {
      paint_piece(layer, tube('-9,9,3.4 -11,-2,3 -6,-11,1', 8), plate(metal, 1.8));
      paint_piece(layer, tube('9,9,3.4 11,-2,3 6,-11,1', 8), plate(metal, 1.8));
      paint_piece(layer, ellipse(0, -1, 7), {
        material: 'leather',
        colour: glow,
        roundness: 6,
        gloss: 0.7,
        outline: 1,
      });
    } else if (crown === 'skull') {
      paint_piece(layer, outline('0,-11 8,-9 10.4,-1 8,4 6,9 0,11 -6,9 -8,4 -10.4,-1 -8,-9'), {
        material: 'bone',
        colour: '#e3d6b0',
        roundness: 7,
        glaze: (pen) => {
          for (const x of [-3.4, 4]) fill(pen, ellipse(x, 0, 2.8, 3), '#221628');
          for (const x of [-3.4, 4]) spot(pen, x, 0, 3, 3, glow, 1);
          for (const x of [-2.4, 0, 2.4]) stroke(pen, `${x},6 ${x},11`, 0.9, '#4a3038', 1, [1, 1]);
        },
      });
    } else {
      paint_piece(layer, ellipse(0, -4, 6.4, 8), { ...plate(metal, 2.4), holes: [ellipse(0, -4, 2.8, 4.4)] });
      paint_piece(layer, tube('-9,5.4,4.4 9,5.4,4.4', 5), plate(metal, 2.2));
    }
  });
}

export function battle_axe(layer: Layer, metal: Colour, wood: Colour) {
  shaft(layer, -66, wood);
  draw_within(layer, place(0, -52), () => {
    for (const [side, reach] of [
      [1, 1],
      [-1, 0.84],
    ]) {
      const at = (x: number) => x * side * reach;
      paint_piece(
        layer,
        outline(
          `${at(2)},-7,1 ${at(10)},-10 ${at(18)},-20,1 ${at(23)},0 ${at(18)},20,1 ${at(10)},10 ${at(2)},7,1`,
        ),
        {
          ...plate(metal, 5),
          relief: (pen) => stroke(pen, `${at(13)},-15 ${at(15.5)},0 ${at(13)},15`, 2, SUNK, 0.9, [0.6, 0.6]),
        },
      );
    }
    paint_piece(layer, tube('0,-12,7 0,12,7', 4), plate(darker(metal, 0.2), 3));
  });
  for (const y of [-4, 2, 8])
    paint_piece(layer, tube(`-3,${y + 1},2.6 3,${y - 1},2.6`, 4), hide('#5c3520', 1.2));
}

export function war_hammer(layer: Layer, metal: Colour, trim: Colour, wood: Colour) {
  shaft(layer, -52, wood, 6);
  draw_within(layer, place(0, -48), () => {
    paint_piece(layer, outline('-17,-11,1 17,-11,1 19,-8,1 19,8,1 17,11,1 -17,11,1 -19,8,1 -19,-8,1', 2), {
      ...plate(metal, 4),
      relief: (pen) => {
        for (const x of [-11, 11]) stroke(pen, `${x},-12 ${x},12`, 2.4, SUNK, 1, [1, 1]);
      },
      paint: (pen) => fill(pen, outline('0,-7,1 7,0,1 0,7,1 -7,0,1', 2), trim),
    });
  });
}

/** A spear; with `prongs` a trident, with `blade` a glaive. */
export function spear(layer: Layer, metal: Colour, wood: Colour, kind: 'spear' | 'trident' | 'glaive') {
  shaft(layer, -62, wood, 4.6);
  draw_within(layer, place(0, -62), () => {
    if (kind === 'trident') {
      paint_piece(
        layer,
        tube('-10,-20,1 -11,-8,4 -6,0,4.4 0,2,5 6,0,4.4 11,-8,4 10,-20,1', 8),
        plate(metal, 2),
      );
      paint_piece(layer, outline('-3,2,1 -3,-14 0,-28,1 3,-14 3,2,1'), plate(metal, 2.6));
    } else if (kind === 'glaive') {
      paint_piece(layer, outline('-3,6,1 -4,-8 0,-24 10,-34,1 9,-16 4,-4 4,6,1'), plate(metal, 3));
      paint_piece(layer, outline('-2,3,1 -13,-7,1 -4,-7,1', 3), plate(metal, 2));
    } else paint_piece(layer, outline('-3,6,1 -6,-8 0,-28,1 6,-8 3,6,1'), plate(metal, 3));
  });
}

/** As tall as a man, the string towards the body. */
export function longbow(layer: Layer, wood: Colour, trim: Colour) {
  draw_on(layer, (pen) => {
    stroke(pen, '-9,-68 -10,0 -9,76', 2, '#2a1c26', 1, [1, 1]);
    stroke(pen, '-9,-68 -10,0 -9,76', 1, '#f4ead2', 1, [1, 1]);
  });
  paint_piece(layer, tube('-11,-72,2.6 -1,-54,4 3,-24,5 0,0,6 3,28,5 -1,60,4 -11,80,2.6', 10), {
    material: 'wood',
    colour: wood,
    roundness: 2.8,
    outline: 0.9,
  });
  for (const y of [-40, 42]) paint_piece(layer, tube(`-1,${y},3.4 5,${y},3.4`, 4), plate(trim, 1.6));
  paint_piece(layer, tube('0.4,-7,6.6 0,7,6.6', 5), hide('#5c3520', 2.8));
}
