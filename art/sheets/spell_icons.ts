// The pictures of the magic book, one for each spell. The mass form of a spell shows the picture of the single form
// with three stars.
import type { Canvas } from '@napi-rs/canvas';
import type { ArtTask } from '../tools/art_task.ts';
import { merge_layers, new_painting, paint_layer } from '../tools/painting.ts';
import { picture_file } from '../tools/picture_file.ts';
import { reduce } from '../tools/reduce.ts';
import { blessings } from './painting/spells/blessings.ts';
import { curses } from './painting/spells/curses.ts';
import { paint_ground, type SpellPicture } from './painting/spells/grounds.ts';
import { harm } from './painting/spells/harm.ts';
import { foot_stars, type Motif } from './painting/spells/parts.ts';
import { summons } from './painting/spells/summons.ts';

const SIZE = 176; // shown at 88 CSS px, for displays of twice the density

const HAVE_MASS_FORM = new Set([
  ...['fast', 'bless', 'stoneskin', 'dispel', 'slow', 'curse', 'poison', 'dray', 'suffering', 'confusion'],
  ...['righteous_might', 'deflect_missile', 'skyandearth'],
]);

function paint(spell: string, [ground, motif]: SpellPicture, ...over: Motif[]): Canvas {
  const painting = new_painting(-32, -32, 32, 32, 7);
  paint_layer(painting, 'ground', { shadow: 0 }, (layer) =>
    paint_ground(layer, ground, spell.length * 13 + spell.charCodeAt(1)),
  );
  for (const draw of [motif, ...over]) paint_layer(painting, 'sign', { shadow: 0.6, shadow_blur: 2.4 }, draw);
  return reduce(merge_layers(painting), SIZE, SIZE);
}

const path_of = (spell: string) => `i/combat/magicbook/${spell}.png`;

export const tasks: ArtTask[] = Object.entries({ ...harm, ...curses, ...blessings, ...summons }).map(
  ([spell, picture]) => {
    const forms: [string, ...Motif[]][] = [[spell]];
    if (HAVE_MASS_FORM.has(spell)) forms.push([`m${spell}`, foot_stars(3)]);
    return {
      name: `spell_${spell}`,
      outputs: forms.map(([form]) => path_of(form)),
      stage: 'later',
      make: async () =>
        Object.fromEntries(
          forms.map(([form, ...over]) => [path_of(form), picture_file(paint(spell, picture, ...over))]),
        ),
    };
  },
);
