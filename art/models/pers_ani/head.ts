// The knight's head, with the wind in his hair. His face is the one that the player sees when he chooses a hero.
import { tress } from '../../people/hair/tress.ts';
import { type Person, paint_head } from '../../people/head.ts';
import { darker, lighter } from '../../tools/colour.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { place } from '../../tools/shapes.ts';

const HAIR = '#6b3d20';

const FACE: Person = {
  sex: 'man',
  skin: '#e8ab7a',
  hair: HAIR,
  hair_style: 'cropped',
  beard: 'trimmed',
  ears: 'round',
  brows: -1,
  lid: 0.3,
  age: 0.6,
};

export function head(layer: Layer) {
  draw_within(layer, place(16, -173, 0.07, 0.402), () => {
    paint_head(layer, FACE);
    // The wind that blows his cloak pulls at his hair, too.
    for (const [points, width, light] of [
      ['-12,-12 -24,-10 -34,-2 -45,-2', 9, -0.1],
      ['-10,-26 -24,-28 -38,-19 -50,-20', 10, 0],
      ['-4,-38 -22,-45 -39,-36 -52,-38', 11, 0.1],
    ] as const)
      tress(layer, points, width, {
        colour: light < 0 ? darker(HAIR, -light) : lighter(HAIR, light, '#f0b878'),
        base: HAIR,
      });
  });
}
