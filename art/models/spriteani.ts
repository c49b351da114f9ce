// The sprite: the fairy with a spell, and a light of her own behind her.
import type { ExtraPicture, Figure } from '../tools/figure.ts';
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { fairy } from './fairy/figure.ts';
import { glow, SPELL_PICTURES, spell_light } from './fairy/glow.ts';
import { cast } from './fairy/motions.ts';
import facts from './spriteani/facts.json' with { type: 'json' };

const FIRST_SPLASH = 52;
const FIRST_LIGHT = 164;
const body = fairy('spriteani', as_facts(facts), FIRST_SPLASH);

const lights = Array.from({ length: SPELL_PICTURES }, (_, step): [number, ExtraPicture] => [
  FIRST_LIGHT + step,
  { shown_by: 'magia', draw: spell_light(step), room: [-10, -140, 80, -30] },
]);

/** Two pictures of her far arm lie mirrored in the atlas, turned in the same way as the parts that carry them. */
const mirrored: Figure['parts'] = {
  lhand: { ...body.parts.lhand, turn: -64.8 },
  'lhand/uphand': { ...body.parts['lhand/uphand'], mirrored: true },
  'lhand/downhand': { ...body.parts['lhand/downhand'], turn: -56.4 },
  'lhand/downhand/braslet': { ...body.parts['lhand/downhand/braslet'], mirrored: true },
};

export const figure: Figure = {
  ...body,
  parts: {
    ...body.parts,
    ...mirrored,
    svet: { shadow: 0, unshaded: true, draw: glow },
    magia: { joint: 'spell' },
  },
  extra_pictures: { ...body.extra_pictures, ...Object.fromEntries(lights) },
  motions: { ...body.motions, cast: cast(FIRST_LIGHT, SPELL_PICTURES) },
};

export const tasks = [figure_task(figure)];
