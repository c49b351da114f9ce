// The rules that every creature's files must keep, whatever it looks like and however it moves.
import { atlas_entries, portraits, swapped_pictures } from './checks/atlas_rules.ts';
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

export const CREATURE_RULES: readonly Rule[] = [
  file_form,
  key_order,
  root,
  tree_order,
  limb_chains,
  rest_scales,
  art_triples,
  sequence_names,
  frame_form,
  sequence_ends,
  returns_to_rest,
  cues,
  hits,
  arrows,
  atlas_entries,
  swapped_pictures,
  portraits,
];

/** All that is wrong with a creature that has been made. */
export async function check_creature(name: string): Promise<string[]> {
  const model = await read_made_model(name);
  return CREATURE_RULES.flatMap((rule) => rule(model));
}
