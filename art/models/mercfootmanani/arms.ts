// Arms, hands and the great sword, which both hands hold.
import { chain_mail, rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, outline, type Point, place, tube } from '../../tools/shapes.ts';
import { fill, RAISED, SUNK, stroke } from '../../tools/strokes.ts';
import { fingers, fist, palm, thumb } from '../shared/hands.ts';
import { BLADE, BRASS, DARK_LEATHER, LEATHER, STEEL } from '../shared/palette.ts';

/** The middle of the near hand on the grip, and how many degrees the sword leans forward. */
export const GRIP: Point = [57, -116];
/**
 * In degrees, because the figure also passes it as the `turn` of the sword and of the near hand.
 * Picture and part therefore change together when it is edited.
 */
export const SWORD_LEAN = 24;
/**
 * The same lean in radians, about 0.419. With it the point of the blade, at (0, -122) along the
 * sword, lands near (107, -227), just below the top of the figure's room at -235.
 */
const lean = (SWORD_LEAN * Math.PI) / 180;
/** Draws in the space of the sword: y runs along the grip, is 0 at the near hand and negative towards the point. */
const along_sword = (layer: Layer, draw: () => void) => draw_within(layer, place(...GRIP, lean), draw);
/**
 * Fifteen units from the near hand towards the pommel. In the figure that is about (51, -102),
 * next to the rig's `far_hand` joint at (50, -103), so a change here needs the same change in the
 * rig.
 */
const FAR_HAND = place(0, 15);

const NEAR_GLOVE = { colour: '#845230' };
const FAR_GLOVE = { colour: '#5f3a24' };

/**
 * Each piece overlaps the ones before it, so the order matters: the leather covers the root of the
 * blade, and the cross-guard covers the gap between that leather and the grip. The near fist is a
 * part of its own and comes later.
 */
export function sword(layer: Layer) {
  along_sword(layer, () => {
    blade(layer);
    paint_piece(layer, outline('-4.2,-13,1 -4.2,-33,1 4.2,-33,1 4.2,-13,1'), {
      material: 'leather',
      colour: DARK_LEATHER,
      roundness: 3,
      outline: 0.9,
    });
    // One hook is described and `side` mirrors it. Its root at 4 lies inside the leather's half
    // width of 4.2, so no gap shows, and its tip stands 13.5 out.
    for (const side of [-1, 1]) {
      const hook: Point[] = [
        [4 * side, -31],
        [6 * side, -34],
        [12.5 * side, -38],
        [13.5 * side, -39.5],
        [6 * side, -38],
        [3 * side, -39],
      ];
      paint_piece(layer, hook, { material: 'metal', colour: STEEL, roundness: 2, outline: 0.9 });
    }
    paint_piece(layer, tube('0,23,5 0,5,5.8 0,-11,5'), {
      material: 'leather',
      colour: '#3c2018',
      roundness: 2.6,
      outline: 0.9,
      paint: (pen) => {
        // Slanting turns of cord, from y 22 down to -8.6 in steps of 3.4. The last one ends at
        // -10.6, still on the grip, which stops at -11.
        for (let y = 22; y > -11; y -= 3.4) stroke(pen, `-3,${y} 3,${y - 2}`, 0.9, '#b98a54', 0.9, [1, 1]);
      },
    });
    paint_piece(layer, tube('-19.4,-17,6 -10,-13,4.2 0,-12.5,6 10,-13,4.2 19.4,-17,6'), {
      material: 'metal',
      colour: BRASS,
      roundness: 2.8,
      outline: 1,
      lip: { width: 0.7, opacity: 0.5 },
    });
    paint_piece(layer, ellipse(0, 25, 5), { material: 'metal', colour: BRASS, roundness: 5, outline: 1 });
    // The far hand lies behind the sword, but its fingers close in front of it, so they are painted here.
    draw_within(layer, FAR_HAND, () => fingers(layer, FAR_GLOVE));
  });
}

function blade(layer: Layer) {
  const shape: Point[] = [
    [-5.8, -17],
    [-5.6, -35],
    [-5, -79],
    [-4.2, -110],
    [0, -122],
    [4.2, -110],
    [5, -79],
    [5.6, -35],
    [5.8, -17],
  ];
  paint_piece(layer, shape, {
    material: 'metal',
    colour: BLADE,
    roundness: 5.5,
    edge_softness: 0.05,
    outline: 1.15,
    relief_height: 2,
    // The groove stops at -92, well short of the point at -122, and fades along its length.
    relief: (pen) => stroke(pen, '0,-29 0,-60 0,-92', 2.8, SUNK, 0.9, [1, 0.4]),
    paint: (pen) => {
      // Darkens only the half with positive x, so the line down the middle reads as the ridge
      // between two faces of the blade.
      fill(pen, outline('0,-19,1 0,-122,1 4.4,-110,1 6,-19,1'), '#7c8ca6', 0.75);
      for (const y of [-49, -71, -99]) stroke(pen, `-5,${y} -2.5,${y - 2}`, 1, '#f5f8ff', 0.9);
    },
  });
}

/**
 * Scaled about the grip itself, so the smaller fist stays centred on it.
 */
export const near_hand = (layer: Layer) =>
  draw_within(layer, place(...GRIP, lean, 0.85), () => fist(layer, NEAR_GLOVE));

export function near_forearm(layer: Layer) {
  paint_piece(layer, tube('21,-108,16 36,-111,16 52,-116,11'), {
    material: 'cloth',
    colour: '#d3c4a4',
    roundness: 7,
  });
  // Starts at x 27 while the sleeve below starts at 21, which leaves a cuff of cloth showing at
  // the elbow. Splints and then straps go on top.
  paint_piece(layer, tube('27,-109,17 38,-111.6,16.4 52,-116,12.8', 10, false), {
    material: 'leather',
    colour: LEATHER,
    roundness: 7,
  });
  for (const side of [-4.6, 0, 4.6]) {
    // The factors 1.05, 1 and 0.8 draw the splints together towards the wrist, as the arm tapers:
    // the outer ones lie 4.83 from the middle one at the elbow end and 3.68 at the hand.
    const splint = `29,${-109.4 + side * 1.05},3.2 40,${-112.4 + side},3.4 50,${-115.4 + side * 0.8},2.8`;
    paint_piece(layer, tube(splint, 8), { material: 'metal', colour: STEEL, roundness: 1.6, outline: 0.7 });
  }
  for (const strap of [
    '32,-119.4,3.2 34,-111,3.2 33,-101.6,3.2',
    '45,-122,3.2 47,-114.4,3.2 47.6,-107,3.2',
  ]) {
    paint_piece(layer, tube(strap, 8), {
      material: 'leather',
      colour: '#3a2018',
      roundness: 1.5,
      outline: 0.7,
    });
  }
}

const PLATE = {
  material: 'metal',
  colour: STEEL,
  roundness: 4.5,
  outline: 1.15,
  lip: { width: 1.1, opacity: 0.75 },
  shadow: 0.5,
} as const;

/** Mail sleeve under a shoulder plate of three lames. */
export function near_upper_arm(layer: Layer) {
  paint_piece(layer, tube('-4,-138,21 7,-121,20 21,-108,16'), chain_mail(8, -123, 36, 4.2, 0.8));
  // The lames are painted from the lowest up, so each one overlaps the plate beneath it and the
  // domed cap closes the top.
  paint_piece(layer, outline('-10,-120 2,-125 13,-124 20,-130 18,-120 11,-113 1,-111 -7,-114'), PLATE);
  paint_piece(layer, outline('-15,-127 0,-132 12,-131 20,-137 18,-127 11,-120 -1,-118 -12,-121'), PLATE);
  const cap = outline('-18,-131 -16,-143 -7,-150 6,-149 17,-142 19,-134 11,-127 -2,-125 -14,-127');
  paint_piece(layer, cap, {
    ...PLATE,
    roundness: 13,
    relief_height: 1.6,
    relief: (pen) => {
      // Each pair holds an x for the crown and an x at the lower rim. The factors gather the
      // ridges at the top: -11 and -14 give -4.85, -8.8 and -14, so the flutes fan out downwards.
      for (const [top, bottom] of [
        [-11, -14],
        [-3, -4],
        [6, 7],
        [13, 16],
      ]) {
        stroke(pen, `${top * 0.35 - 1},-149 ${top * 0.8},-140 ${bottom},-126`, 2.2, RAISED, 0.7, [0.1, 0.9]);
      }
    },
    paint: (pen) => stroke(pen, '-18,-128.5 -3,-126.6 10,-128.6 19,-136', 2.6, BRASS, 0.95, [1, 1]),
  });
  rivet(layer, -10, -130, 1.4);
  rivet(layer, 10, -131, 1.4);
}

/**
 * `roundness` follows the spread, so it replaces whatever value the mail brings along.
 */
export const far_upper_arm = (layer: Layer) =>
  paint_piece(layer, tube('33,-140,17 41,-130,16 45,-115,13'), {
    ...chain_mail(40, -128, 24, 3.8, 0.6),
    roundness: 7,
  });

export function far_forearm(layer: Layer) {
  paint_piece(layer, tube('45,-117,13 48,-110,12 50,-103,10'), {
    material: 'leather',
    colour: DARK_LEATHER,
    roundness: 6,
  });
  // Palm and thumb go through the same two transforms as the fingers painted in `sword`, or the
  // hand would come apart. This half moves with the far forearm and the fingers move with the
  // sword, so the arm also has to end at the far hand in every pose.
  along_sword(layer, () =>
    draw_within(layer, FAR_HAND, () => {
      palm(layer, FAR_GLOVE);
      thumb(layer, FAR_GLOVE);
    }),
  );
}
