// Cloak, trunk and legs of the swordsman.

import { lighter } from '../../tools/colour.ts';
import { FACTIONS } from '../../tools/factions.ts';
import { chain_mail, fur, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { boot, boot_top, knee_plate, WORN_LEATHER } from '../shared/boots.ts';
import { BOOTS, BRASS, DARK_LEATHER, FUR, LEATHER, STEEL, TROUSERS } from '../shared/palette.ts';

/**
 * Cloak and sash take the colours of the faction, so a change there reaches this figure. Jerkin,
 * trousers and boots use the shared palette instead.
 */
const CLOAK = FACTIONS.mercenary.main;
const SASH = FACTIONS.mercenary.second;

export function cloak(layer: Layer) {
  // The hem zigzags between torn tips, such as (-97, -52), and notches, such as (-84, -50). Moving
  // one without its neighbours changes the depth of a tear.
  const shape = outline(
    '16,-150 -4,-151 -22,-136 -36,-108 -56,-82 -84,-66 -97,-52,1 -84,-50 -88,-34,1 -74,-40 -70,-22,1 -57,-33 -50,-14,1 -38,-27 -27,-18,1 -14,-44 6,-90 22,-140',
  );
  paint_piece(layer, shape, {
    material: 'cloth',
    colour: CLOAK,
    roundness: 14,
    bulge: 0.75,
    relief_height: 9,
    relief_blur: 1.3,
    lip: { width: 1.4, opacity: 0.25, colour: '#ff9a80' },
    // Ridges and valleys alternate from the outer edge to the front, all starting near the
    // shoulder and fanning out to the hem. They shape the relief and not the colour. The ridges
    // narrow from 9 to 7 as the folds crowd together in front.
    relief: (pen) => {
      const ridge = (points: string, width: number) => stroke(pen, points, width, RAISED, 0.7, [0.2, 0.7]);
      const valley = (points: string) => stroke(pen, points, 5, SUNK, 0.9, [0.1, 0.6]);
      ridge('-10,-142 -34,-100 -84,-58', 9);
      valley('-8,-138 -28,-94 -78,-46');
      ridge('-4,-136 -22,-88 -68,-34', 9);
      valley('-2,-132 -16,-84 -58,-32');
      ridge('2,-130 -10,-80 -46,-24', 8);
      valley('4,-126 -4,-76 -36,-24');
      ridge('9,-126 4,-76 -22,-28', 7);
    },
    paint: (pen) => {
      // A dark patch where the cloak passes behind the trunk, then a weaker light one on the part
      // that swings free.
      spot(pen, 6, -80, 30, 70, '#3f0a24', 0.75);
      spot(pen, -50, -60, 30, 22, '#d8443c', 0.35);
    },
  });
}

/**
 * The neck comes first so that the jerkin covers its base, and the collar comes last so that it
 * lies over the neck, the jerkin and the upper end of the strap.
 */
export function torso(layer: Layer) {
  const neck = outline('6,-156 18,-156 22,-140 2,-138');
  paint_piece(layer, neck, { material: 'skin', colour: '#a8643f', roundness: 8, outline: 0 });
  const jerkin = outline(
    '-15,-139 8,-143 26,-137 32,-122 28,-106 23,-94 20,-91 4,-88 -12,-90 -17,-94 -16,-104 -21,-122',
  );
  paint_piece(layer, jerkin, {
    material: 'leather',
    colour: LEATHER,
    roundness: 15,
    relief_height: 6,
    relief_blur: 0.8,
    lip: { ...WORN_LEATHER, opacity: 0.25 },
    relief: (pen) => {
      spot(pen, -2, -122, 15, 12, RAISED, 0.5);
      spot(pen, 24, -122, 9, 12, RAISED, 0.5);
      // This sunken seam follows the dark line in `paint` below. Move both together, or the
      // shading leaves the drawn opening.
      stroke(pen, '13,-142 16,-120 13,-90', 3, SUNK, 0.7, [1, 1]);
      fold(pen, '-16,-104 -4,-100 10,-103', 2.6, 0.6);
      fold(pen, '-15,-97 -2,-94 10,-97', 2.2, 0.5);
    },
    paint: (pen) => {
      spot(pen, -10, -130, 16, 14, lighter(LEATHER, 0.3, '#e09a50'), 0.5);
      stroke(pen, '13,-142 16,-120 13,-88', 1.4, '#241210', 0.95, [1, 1]);
      for (let lace = 0; lace < 6; lace++) {
        // Six laces from y -134 to -99, seven apart. Each runs from x 10 to 19.5 and so crosses
        // the opening, which bows out to 16.
        const y = -134 + lace * 7;
        stroke(pen, `10,${y} 15,${y + 1.6} 19.5,${y}`, 1.5, '#e3c48c', 0.9, [1, 1]);
      }
    },
  });
  paint_piece(layer, tube('-17,-134,6.5 4,-116,6.5 26,-100,6.5'), {
    material: 'leather',
    colour: DARK_LEATHER,
    roundness: 3,
    outline: 0.9,
    // A worn line about 2.3 units above the middle of the strap, inside its half width of 3.25.
    paint: (pen) => stroke(pen, '-17,-136.4 5,-118.2 26,-102.2', 0.8, '#c08a50', 0.8, [1, 1]),
  });
  rivet(layer, 4, -116.3, 3.4);
  // The small rivets follow the middle line of the strap. At x 15, halfway from 4 to 26, that line
  // has fallen from -116 to -108.
  rivet(layer, -7, -125, 1.6);
  rivet(layer, 15, -108, 1.6);
  fur_collar(layer);
}

function fur_collar(layer: Layer) {
  const ground = outline('-22,-137 -8,-147 14,-149 30,-143 33,-134 22,-128 4,-130 -14,-127');
  // A dark ground under the tufts, so gaps between them show hair and not leather.
  paint_piece(layer, ground, { material: 'hair', colour: '#4a3a34', roundness: 8, outline: 0.8 });
  const tufts = { length: 11, width: 9, count: 11 };
  // The rows go from the lowest to the highest, so each row of tufts falls over the roots of the
  // one below. The top row is shorter and thinner and gives its own sizes in place of the shared
  // ones.
  fur(
    layer,
    [
      { ...tufts, line: '-24,-134 -8,-129 10,-128 30,-133', from: 2.3, to: 0.8 },
      { ...tufts, line: '-22,-140 -6,-136 12,-135 31,-139', from: 2.4, to: 0.8 },
      { line: '-16,-146 -2,-145 14,-144 29,-145', count: 9, length: 9, width: 8, from: 2.5, to: 0.8 },
    ],
    FUR,
    11,
  );
}

/**
 * The mail skirt goes under the sash, and the belt strap crosses both. In the figure the torso
 * follows this part, so the jerkin covers the skirt's top edge at -100.
 */
export function belt(layer: Layer) {
  const skirt = outline(
    '-16,-100 20,-100 27,-84 30,-70 23,-66 16,-70 9,-64 1,-67 -7,-61 -15,-65 -23,-59 -29,-64 -25,-80',
  );
  paint_piece(layer, skirt, chain_mail(2, -78, 42, 4.2, 0.05));
  const sash = outline('5,-94 22,-94 28,-74 33,-50 26,-54 21,-45,1 15,-52 8,-46,1 7,-70');
  paint_piece(layer, sash, {
    material: 'cloth',
    colour: SASH,
    roundness: 6,
    relief_height: 6,
    relief_blur: 0.8,
    lip: { width: 0.9, opacity: 0.35, colour: '#9fc0ff' },
    relief: (pen) => {
      stroke(pen, '10,-92 12,-70 11,-48', 4, RAISED, 0.8);
      stroke(pen, '14,-90 17,-70 17,-50', 3, SUNK, 0.8);
      stroke(pen, '18,-90 22,-70 23,-50', 4, RAISED, 0.8);
    },
    // The brass band repeats the zigzag of the sash's hem 6 to 8 units higher: the notch at (15,
    // -52) is answered by (15, -58.5). Reshape the two together.
    paint: (pen) => stroke(pen, '7,-53 15,-58.5 21,-53 26,-60 34,-57', 2.4, BRASS, 0.95, [1, 1]),
  });
  paint_piece(layer, tube('-19,-94,8 2,-90,8.6 23,-94,8'), {
    material: 'leather',
    colour: '#4a2a1c',
    roundness: 3.4,
    outline: 1,
    paint: (pen) => stroke(pen, '-19,-97 2,-93.2 23,-97', 0.9, '#b5804a', 0.8, [1, 1]),
  });
  // The buckle is a frame with a real opening, through which the strap painted just before shows.
  paint_piece(layer, outline('7,-96,1 18,-97,1 18.6,-86,1 7.6,-85,1'), {
    material: 'metal',
    colour: BRASS,
    roundness: 2.2,
    holes: [outline('10,-93,1 15.4,-93.4,1 15.8,-89,1 10.4,-88.6,1')],
  });
  paint_piece(layer, outline('-17,-91 -5,-89 -4,-78 -9,-74 -17,-75 -19,-82'), {
    material: 'leather',
    colour: lighter(LEATHER, 0.1),
    roundness: 4.5,
    relief_height: 2,
    lip: WORN_LEATHER,
    // The edge of the pouch's flap. The rivet below sits at its middle, as the clasp.
    relief: (pen) => stroke(pen, '-18,-83 -11,-80 -4,-82', 1.6, SUNK, 0.9, [1, 1]),
  });
  rivet(layer, -11, -80, 1.7);
}

export function near_thigh(layer: Layer) {
  paint_piece(layer, tube('-7,-83,26 -13,-69,25 -19,-51,17'), {
    material: 'cloth',
    colour: TROUSERS,
    roundness: 12,
    relief_height: 5,
    relief: (pen) => {
      fold(pen, '-28,-70 -16,-65 -2,-69', 3.4);
      fold(pen, '-28,-60 -17,-57 -6,-61', 3);
    },
  });
  // The plate belongs to the thigh and follows its movement. The figure lists the thigh after the
  // shin, so the plate also covers the top of the boot at the knee.
  draw_within(layer, place(-18, -54, 0.3), () => knee_plate(layer, STEEL));
}

export function near_shin(layer: Layer) {
  paint_piece(layer, tube('-20,-51,16.5 -28,-35,17 -40,-15,11'), {
    material: 'leather',
    colour: BOOTS,
    roundness: 8,
    relief_height: 3.4,
    lip: WORN_LEATHER,
    open_at: [[-40, -15, 9]],
    relief: (pen) => {
      fold(pen, '-46,-23 -38,-20 -30,-24', 2.6);
      fold(pen, '-44,-30 -35,-27 -25,-31', 2.2);
    },
  });
  paint_piece(layer, tube('-43,-26.5,3.2 -34,-23,3.2 -25,-27,3.2', 8), {
    material: 'leather',
    colour: '#3a231a',
    roundness: 1.6,
    outline: 0.7,
  });
  rivet(layer, -33, -23.4, 1.8);
  // The cuff goes on last, over the upper end of the boot, turned to match the slant of the shin.
  draw_within(layer, place(-22.5, -44, 0.42), () => boot_top(layer, 21, 11, lighter(BOOTS, 0.14)));
}

/**
 * Placed under the shin as drawn, whose tube ends at x -40. The figure then swings the foot about
 * the knee to bring it to its joint.
 */
export const near_foot = (layer: Layer) => draw_within(layer, place(-40, 1), () => boot(layer, BOOTS));

export function far_thigh(layer: Layer) {
  paint_piece(layer, tube('16,-84,23 27,-72,22 38,-58,16'), {
    material: 'cloth',
    colour: TROUSERS,
    roundness: 10,
    relief_height: 4,
    relief: (pen) => {
      fold(pen, '16,-78 27,-70 40,-68', 3);
      fold(pen, '24,-63 34,-61 44,-63', 2.4);
    },
  });
  draw_within(layer, place(38.5, -59, -0.3, 0.92), () => knee_plate(layer, STEEL));
}

export function far_shin(layer: Layer) {
  // Drawn a little too upright; the figure turns it by -0.13 about the knee at (38, -57). That
  // carries the lower end from (36, -20) to about (41, -20), which is the `far_foot` joint.
  paint_piece(layer, tube('38,-58,15 40,-42,15 36,-20,10.6'), {
    material: 'leather',
    colour: BOOTS,
    roundness: 7,
    relief_height: 3,
    open_at: [[36, -20, 8]],
    relief: (pen) => {
      fold(pen, '31,-30 37,-28 43,-31', 2.2);
      fold(pen, '31,-37 38,-34 46,-38', 2);
    },
  });
  draw_within(layer, place(39.4, -50), () => boot_top(layer, 19, 10, lighter(BOOTS, 0.12)));
}

/**
 * Seven units higher than the near boot and slightly smaller, which sets this foot further back on
 * the ground.
 */
export const far_foot = (layer: Layer) =>
  draw_within(layer, place(41, -6, 0, 0.96), () => boot(layer, BOOTS));
