// The giant's hump with the crystals that feed him, his breastplate, and the lantern in it.
import { rivet } from '../../tools/motifs.ts';
import { draw_on, draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fill, type Pen, RAISED, SUNK, spot, stroke } from '../../tools/strokes.ts';
import { BLADE, bar, EDGE, ENAMEL, forge, GLOW, GOLD, IRON, PLATE, shine, TRIM } from './metal.ts';

/** A crystal that points up from its foot. */
function crystal(layer: Layer, x: number, y: number, turn: number, width: number, height: number) {
  // The foot of the crystal is the origin and its tip lies at negative y. A negative turn leans it
  // to the left.
  draw_within(layer, place(x, y, turn), () => {
    const w = width / 2;
    paint_piece(
      layer,
      outline([
        [-w, 3, 1],
        [-w, -height * 0.72, 1],
        [-w * 0.1, -height, 1],
        [w, -height * 0.62, 1],
        [w * 0.9, 3, 1],
      ]),
      {
        material: 'metal',
        colour: '#4aa4f0',
        roundness: 2,
        bulge: 0.4,
        gloss: 0.3,
        outline: 1,
        outline_colour: '#1c3a78',
        // Two facets are painted over the base colour, a pale one on the left and a deep blue one
        // on the right. The strip between them keeps the base colour. Their outer corners repeat
        // those of the outline, so a change of shape has to be made in both places.
        paint: (pen) => {
          fill(
            pen,
            outline([
              [-w, 3, 1],
              [-w, -height * 0.72, 1],
              [-w * 0.1, -height, 1],
              [-w * 0.15, 3, 1],
            ]),
            '#aee8ff',
          );
          fill(
            pen,
            outline([
              [w * 0.35, 3, 1],
              [w * 0.3, -height * 0.7, 1],
              [w, -height * 0.62, 1],
              [w, 3, 1],
            ]),
            '#2c52c0',
          );
          // Laid over the facets, so that the crystal glows brightest at its foot.
          spot(pen, 0, 0, width, height * 0.5, '#ffffff', 0.9);
        },
      },
    );
  });
}

export function chest(layer: Layer, level: 0 | 1 | 2) {
  // Gives 1, 1.14 and 1.28. The tallest crystal thus grows from 40 to 45.6 and then 51.2, while
  // its foot stays in place.
  const growth = 1 + level * 0.14;
  // All the feet lie inside the outline of the hump, which is painted next and hides them. The two
  // biggest crystals come last and stand in front.
  for (const [x, y, turn, width, height] of [
    [-31, -146, -0.85, 11, 30],
    [2, -160, 0.16, 10, 22],
    [-22, -153, -0.5, 14, 40],
    [-8, -158, -0.14, 12, 32],
  ])
    crystal(layer, x, y, turn, width * growth, height * growth);
  forge(layer, outline('-44,-130 -38,-148 -20,-161 2,-164 24,-157 36,-144 30,-120 -20,-108 -38,-114'), {
    ...PLATE,
    colour: IRON,
    roundness: 14,
    outline: 1.3,
  });
  // The light of the crystals goes onto the hump before the body plate is forged, and that plate
  // then covers what falls lower down.
  shine(layer, -12, -164, 22, 0.5);
  forge(
    layer,
    outline(
      '-40,-134 -26,-147 -8,-152 10,-150 26,-148 40,-140 45,-126 38,-110 25,-100 10,-95 -10,-98 -28,-108 -38,-120',
    ),
    {
      ...PLATE,
      colour: IRON,
      roundness: 13,
      outline: 1.3,
    },
  );
  // Two lames over the belly. The lower one is drawn first.
  for (const [lame, hem] of [
    [
      '-27,-112,1 -8,-103 12,-100 28,-103 39,-112,1 34,-100,1 22,-94 8,-91 -10,-94 -23,-102,1',
      '-25,-102.6 -10,-95 8,-92 22,-95 36,-101',
    ],
    [
      '-36,-122,1 -14,-112 10,-109 30,-112 44,-123,1 40,-108,1 27,-100.6 8,-98 -12,-101 -31,-110,1',
      '-33,-110.6 -12,-102 8,-99 27,-101.6 42,-109',
    ],
  ]) {
    forge(layer, outline(lame), {
      ...PLATE,
      roundness: 5,
      lip: { width: 1, opacity: 0.8 },
      // Each hem runs one unit above the lower edge of its lame and a little past both sides.
      // Anyone who reshapes a lame must shift its hem too.
      paint: (pen) => stroke(pen, hem, 3, GOLD, 1, [1, 1]),
    });
  }
  // Breast plates, forged to a ridge that runs out from the lantern.
  const forged = (top: number, bottom: number) => (pen: Pen) => {
    // The height peaks halfway between top and bottom. Both calls, -152 to -112 and -154 to -110,
    // have their middle at -132, so the ridge continues from one breast plate to the other. Past
    // its ends the gradient keeps the sunken tone.
    const slope = pen.createLinearGradient(0, top, 4, bottom);
    slope.addColorStop(0, SUNK);
    slope.addColorStop(0.5, RAISED);
    slope.addColorStop(1, SUNK);
    pen.fillStyle = slope;
    // Larger than either plate, so that the relief has no bare corner.
    pen.fillRect(-90, -200, 200, 160);
  };
  const breast = {
    ...PLATE,
    roundness: 7,
    outline: 1.2,
    relief_height: 6,
    relief_blur: 0.9,
    lip: { width: 1.2, opacity: 0.85 },
  };
  forge(layer, outline('24,-150,1 38,-146 46,-134 45,-119,1 34,-114,1 28,-124'), {
    ...breast,
    relief: forged(-152, -112),
  });
  forge(layer, outline('-41,-134 -28,-148 -8,-153 14,-151,1 9,-136 6,-113,1 -14,-112 -36,-119,1'), {
    ...breast,
    relief: forged(-154, -110),
  });
  // The plain armour at level 0 gets no trim. It has to come before the collar and the lantern,
  // which lie on top of it.
  if (level) breast_trim(layer, level);
  // A dark collar, against which the head stands out.
  paint_piece(layer, outline('8,-138 3,-152,1 8,-163,1 28,-167 50,-162,1 55,-150,1 49,-136 28,-130'), {
    ...PLATE,
    colour: '#262b44',
    roundness: 6,
  });
  // Follows the upper edge of the collar one unit or less inside it; the third number of each
  // point is the width.
  bar(layer, '4,-151,4.6 8.6,-162,5 28,-166,5 49,-161.6,5 54,-150,4.6', 2);
  // The lantern: an arched door with bars.
  forge(layer, outline('5,-109,1 4,-126 8,-136 18,-140 28,-136 31,-126 30,-109,1 17,-105'), {
    ...TRIM,
    roundness: 3.4,
    outline: 1.1,
    shadow: 0.6,
  });
  // The door lies inside the golden frame, and clipping to it keeps the light off the frame. The
  // restore at the end lifts the clip again.
  draw_on(layer, (pen) => {
    const door = outline('8.6,-111.6,1 8,-125 11,-133 18,-136 25,-133 27.4,-125 26.6,-111.6,1 17,-108.6');
    fill(pen, door, '#123a7c');
    pen.save();
    pen.beginPath();
    for (const [x, y] of door) pen.lineTo(x, y);
    pen.clip();
    // From wide and blue to small and white: each spot is smaller than the one before, so the
    // colours form rings around a white core.
    spot(pen, 18, -120, 13, 17, '#4aa8ff', 1);
    spot(pen, 18, -118, 10, 13, GLOW, 1);
    spot(pen, 18, -117, 7, 9, '#ffffff', 1);
    pen.restore();
  });
  // The bars go over the light, and the middle one is the tallest because the door is arched.
  for (const [x, top] of [
    [12.4, -132],
    [18, -135],
    [23.4, -132.4],
  ])
    paint_piece(
      layer,
      tube(
        [
          [x, top, 2],
          [x - 0.3, -109, 2],
        ],
        4,
        false,
      ),
      { material: 'metal', colour: IRON, roundness: 1.1, outline: 0.6, shadow: 0 },
    );
  for (const [x, y] of [
    [-29, -121],
    [-18, -116.4],
    [-6, -115.4],
    [2, -145],
    [-10, -147.6],
    [40, -121],
    [-22, -108],
    [-10, -104.6],
    [33, -106],
  ])
    rivet(layer, x, y, 1.5, EDGE);
  // Centred on the lantern and laid on last, so that its light also spills over the bars, the
  // frame and the rivets.
  shine(layer, 18, -120, 30, 0.45);
}

/** Golden edges and an enamelled shield on the breast; the best armour also has thorns along the edge. */
function breast_trim(layer: Layer, level: 1 | 2) {
  // The thorns come before the golden bars, and the lower bar then covers the place where they are
  // rooted.
  if (level === 2)
    for (const [x, y, turn] of [
      [-34, -121, -2.5],
      [-23, -115, -2.1],
      [-11, -112, -1.8],
    ])
      draw_within(layer, place(x, y, turn), () =>
        forge(layer, outline('-5,-4,1 0,13,1 5,-4,1'), {
          ...PLATE,
          colour: BLADE,
          roundness: 2.4,
          outline: 0.9,
        }),
      );
  bar(layer, '-40,-133,4 -27,-146.6,4 -8,-151.6,4 13,-149.6,4', 1.6);
  bar(layer, '-36,-120,4 -14,-113,4 5,-113.6,4', 1.6);
  forge(layer, outline('-26,-139,1 -9,-144,1 0,-134,1 -8,-120,1 -22,-122,1'), { ...TRIM, roundness: 2.4 });
  // Lies inside the golden shield, which stays visible as a rim. At level 2 it takes the blue of
  // the crystals.
  forge(layer, outline('-22.6,-136.6,1 -10.4,-140,1 -4,-133.4,1 -10,-123.4,1 -19.6,-125,1'), {
    ...PLATE,
    colour: level === 2 ? '#4aa4f0' : ENAMEL,
    roundness: 4,
    outline: 0.9,
  });
}
