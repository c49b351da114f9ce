// The rules that the files of every creature and every hero must keep, whatever they look like and however they move.
import { atlas_entries, portraits, swapped_pictures } from './checks/atlas_rules.ts';
import { hero_cast, hero_death, hero_ends } from './checks/hero_rules.ts';
import { type Rule, read_made_model } from './checks/made_model.ts';
import {
  arrows,
  cues,
  frame_form,
  hits,
  returns_to_rest,
  sequence_ends,
  sequence_names,
} from './checks/sequence_rules.ts';
import {
  art_triples,
  file_form,
  key_order,
  limb_chains,
  rest_scales,
  root,
  tree_order,
} from './checks/skeleton_rules.ts';
import type { Figure } from './figure.ts';

const SHARED_RULES: readonly Rule[] = [
  file_form,
  key_order,
  root,
  tree_order,
  limb_chains,
  rest_scales,
  sequence_names,
  frame_form,
  returns_to_rest,
  cues,
  arrows,
  atlas_entries,
  swapped_pictures,
  portraits,
];

const RULES: Record<string, readonly Rule[]> = {
  creature: [...SHARED_RULES, art_triples, sequence_ends, hits],
  hero: [...SHARED_RULES, hero_ends, hero_death, hero_cast],
};

/** Returns everything that is wrong with a figure that has been made. */
export async function check_figure(figure: Figure): Promise<string[]> {
  const model = await read_made_model(figure);
  return RULES[figure.facts.kind].flatMap((rule) => rule(model));
}
