// The killer's trunk, in hardened hide.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { type PieceStyle, paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fold, RAISED, spot, stroke } from '../../tools/strokes.ts';
import { plain, thorn } from '../shared/details.ts';
import { COOL_LIP, GLOW, HIDE, SILVER } from './colours.ts';

/**
 * The hide goes down first, then the ribs, then the belts, because each must cover part of the one
 * before.
 */
export function trunk(layer: Layer) {
  const trunk = outline('-17,-80 -18,-96 -11,-114 2,-130 18,-134 33,-128 38,-114 32,-98 22,-82 18,-76 0,-74');
  paint_piece(layer, trunk, {
    material: 'leather',
    colour: HIDE,
    roundness: 14,
    relief_height: 5,
    relief_blur: 0.7,
    lip: COOL_LIP,
    relief: (pen) => {
      spot(pen, 22, -114, 14, 12, RAISED, 0.6);
      fold(pen, '-14,-98 -2,-92 12,-94', 3, 0.5);
      fold(pen, '-15,-89 -2,-84 12,-86', 2.6, 0.5);
    },
  });
  // The same lames as in cuirass(), here in leather, so plates and leather wrap the body along the
  // same lines.
  ribs(layer, { material: 'leather', colour: '#6c5494' }, '#c4c8e4');
  belts(layer);
}

/** Lames wrap the ribs, each with a light edge. */
function ribs(layer: Layer, look: Pick<PieceStyle, 'material' | 'colour'>, edge: string) {
  // Each row is a place and a scale, from the lowest lame up. A lame is about 16 units high but
  // the rows lie only 9 apart, so each one overlaps the lame below it.
  for (const [x, y, w] of [
    [3.4, -88, 0.98],
    [5.4, -97, 1.06],
    [9.4, -106, 1.04],
    [15, -115, 0.98],
  ] as const)
    draw_within(layer, place(x, y, -0.24, w), () =>
      paint_piece(layer, outline('-26,-1,1 -18,-6 0,-8 15,-4,1 14,4 2,8.6,1 -10,5 -19,5'), {
        ...look,
        roundness: 4,
        bulge: 0.5,
        outline: 0.9,
        shadow: 0.5,
        lip: COOL_LIP,
        // The light edge runs just inside the lower rim: 2,8.6 in the outline is 2,7.2 here.
        glaze: (pen) => stroke(pen, '-24,1 -18,3.8 -10,3.8 2,7.2 14,2.8', 1.8, edge, 0.9, [0.6, 0.6]),
      }),
    );
}

/** Plates over the hide: of silver, or black with barbs and edges that glow. */
export function cuirass(layer: Layer, level: 1 | 2) {
  // The barbs grow from the rear edge of the trunk and are painted before the ribs, so the plates
  // cover their roots. Level 1 has none.
  if (level === 2)
    for (const barb of ['-14,-112 -24,-116 -36,-112', '-17,-98 -28,-100 -40,-94', '-18,-86 -30,-86 -42,-78'])
      thorn(layer, barb, 10, '#8a6ac0');
  ribs(
    layer,
    { material: 'metal', colour: level === 1 ? '#a8b0d0' : '#4b4476' },
    level === 1 ? '#ffffff' : GLOW,
  );
  // The plates would hide the belts that trunk() has painted, so they are painted once more on
  // top.
  belts(layer);
}

/** A bandolier with small glasses of venom, and the belt. */
function belts(layer: Layer) {
  // The bandolier falls from the rear shoulder to the front hip, and the glasses below follow its
  // slope: at x 10 the strap is at y -100, and the middle glass is at 9,-100. Move them together.
  paint_piece(layer, tube('-9,-112,5.6 10,-100,5.8 27,-88,5.2', 8, false), {
    material: 'leather',
    colour: '#2a1c34',
    roundness: 2.6,
    outline: 0.9,
    lip: COOL_LIP,
  });
  for (const [x, y] of [
    [1, -105],
    [9, -100],
    [17, -95],
  ] as const)
    draw_within(layer, place(x, y, 0.3), () => {
      paint_piece(layer, outline('-2.4,-4 2.4,-4 2.8,3 0,5 -2.8,3', 6), {
        material: 'metal',
        colour: GLOW,
        roundness: 2.6,
        outline: 0.7,
        gloss: 1.4,
      });
      // The stopper comes after the glass and sits across its top edge at y -4.
      plain(layer, tube('-1.6,-5,2.6 1.6,-5,2.6', 3), 'wood', '#c9a468', 1.2, 0.6);
    });
  paint_piece(layer, tube('-19,-82,7 0,-77.4,7.6 21,-80,7', 8, false), {
    material: 'leather',
    colour: '#2a1c34',
    roundness: 3,
    outline: 1,
    lip: COOL_LIP,
  });
  // A silver star with four tips, painted last so that it lies over the belt.
  plain(
    layer,
    outline('8,-86,1 12,-81 18,-79,1 12,-76 9,-69,1 6,-76 0,-78,1 6,-81', 5),
    'metal',
    SILVER,
    2.6,
    0.9,
  );
}
