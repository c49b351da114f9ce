// The dwarf's short thick arms. The near one is bare.
import { darker } from '../../tools/colour.ts';
import { chain_mail, fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { fist } from '../shared/hands.ts';
import { COPPER, GOLD, LEATHER, SKIN, STEEL, TEAL } from './gear.ts';

/**
 * Paints the rider's two arms as separate pieces, each function putting one segment straight onto
 * the layer it is given. The segments share one coordinate system and start at or close to the
 * joints in rig.ts: the far upper arm at 18,-34 like far_arm, the near forearm at -38,-30 beside
 * near_forearm at -38,-31. Numbers here and in the rig therefore have to change together. Within a
 * function the order of calls is the order of the layers, so metal comes after skin and rivets
 * after metal.
 */
export function far_upper_arm(layer: Layer) {
  paint_piece(layer, tube('18,-34,17 32,-26,16 42,-18,12'), {
    ...chain_mail(30, -26, 22, 4.2, 0.5),
    roundness: 8,
  });
}

export function far_forearm(layer: Layer) {
  paint_piece(layer, outline('36,-26 52,-33,1 58,-20,1 42,-10'), {
    material: 'metal',
    colour: COPPER,
    roundness: 6,
    lip: { width: 0.9, opacity: 0.5, colour: '#ffd0a0' },
    relief_height: 2,
    // A relief callback draws with heights such as SUNK and RAISED, while a paint callback draws
    // with colours.
    relief: (pen) => {
      stroke(pen, '47,-32 50,-24 53,-17', 1.8, SUNK, 0.9, [1, 1]);
    },
  });
}

export function far_fist(layer: Layer) {
  paint_piece(layer, tube('60,-26,3.6 63,-17,3.6 61,-9,3.4 64,-2,2.6'), {
    material: 'leather',
    colour: darker(LEATHER, 0.1),
    roundness: 1.4,
  });
  // The fist has its own coordinates, so it is moved to the top of the glove, turned by 0.4 and
  // enlarged by 1.06. It comes after the glove and covers that end.
  draw_within(layer, place(61, -27, 0.4, 1.06), () => fist(layer, { colour: SKIN, material: 'skin' }));
}

export function near_upper_arm(layer: Layer) {
  paint_piece(layer, tube('-8,-33,20 -25,-28,20 -38,-31,16'), {
    material: 'skin',
    colour: SKIN,
    roundness: 10,
    relief_height: 5,
    relief: (pen) => {
      spot(pen, -22, -32, 13, 7, RAISED, 0.8);
      stroke(pen, '-10,-25 -22,-21 -34,-25', 3, SUNK, 0.7);
    },
    paint: (pen) => stroke(pen, '-18,-40 -16,-30 -19,-18', 3, TEAL, 0.8, [1, 1]),
  });
}

export function near_forearm(layer: Layer) {
  paint_piece(layer, tube('-38,-30,17 -44,-42,18 -44,-56,12'), {
    material: 'skin',
    colour: SKIN,
    roundness: 9,
    relief_height: 4,
    relief: (pen) => stroke(pen, '-40,-28 -46,-42 -45,-54', 4, RAISED, 0.7),
  });
  // The bracer is painted over the bare skin, so it must stay after the tube.
  paint_piece(layer, outline('-54,-40 -34,-39,1 -36,-56,1 -52,-57,1'), {
    material: 'metal',
    colour: COPPER,
    roundness: 7,
    lip: { width: 0.9, opacity: 0.5, colour: '#ffd0a0' },
    relief_height: 2,
    // The groove runs from x -54 to -34, the full width of the plate's lower edge, so it leaves no
    // gap at the sides.
    relief: (pen) => stroke(pen, '-54,-45 -44,-43 -34,-44', 1.6, SUNK, 0.9, [1, 1]),
  });
  rivet(layer, -48, -50, 1.5, GOLD);
  rivet(layer, -40, -50, 1.5, GOLD);
}

/** The shoulder plate, in three steps. The lowest is drawn first. */
export function shoulder_plate(layer: Layer) {
  // The fur goes down before the plates, so they cover the part of it that reaches under them.
  fur(
    layer,
    [{ line: '-26,-24 -16,-18 -2,-16 10,-20', count: 8, length: 10, width: 8, from: 2.2, to: 1.2 }],
    {
      middle: '#6b4a38',
      tips: '#c89a68',
      roots: '#2c1a1c',
    },
    7,
  );
  // At x -2 the lower edges lie at -17, -25 and -33, so each plate leaves a strip 8 units high of
  // the one below in view. Reordering the list would hide the strips.
  for (const [points, colour] of [
    ['-30,-27,1 -27,-38 -8,-44 10,-36 13,-22,1 -2,-17 -16,-18', STEEL],
    ['-26,-33,1 -22,-43 -6,-48 9,-41 11,-29,1 -2,-25 -14,-26', STEEL],
    ['-20,-40,1 -15,-49 -3,-52 7,-46 9,-36,1 -2,-33 -11,-34', COPPER],
  ] as const)
    paint_piece(layer, outline(points), {
      material: 'metal',
      colour,
      roundness: 7,
      outline: 1,
      lip: { width: 1, opacity: 0.6 },
    });
  // Both rivets sit in the strip of the lowest plate that the second one leaves open, and so they
  // come after the loop.
  rivet(layer, -18, -23, 1.6, GOLD);
  rivet(layer, 4, -22, 1.6, GOLD);
}
