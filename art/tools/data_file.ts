// Writes the text of a model's data file: three guards, then up to four assignments of plain JSON.
import type { AtlasMarkup, Sequence, SkeletonPart } from '../../src/engine/resources/animation_data.ts';
import type { ModelFacts } from './model_facts.ts';

export interface ModelData {
  name: string;
  facts: ModelFacts;
  /**
   * The parts from the root down to part 1. They are a list because JSON.stringify would sort the keys of an object
   * upwards.
   */
  parts: [id: number, record: Partial<SkeletonPart>][];
  /** Missing for terrains. */
  sequences?: Record<string, Sequence>;
  markup: AtlasMarkup;
}

const GUARDS = ['razmetka', 'statix', 'anim'].map(
  (table) => `if (typeof ${table} === 'undefined') var ${table} = {};`,
);

export function write_data_file({ name, facts, parts, sequences, markup }: ModelData): string {
  const { nano_arts, walkspeed, obj_scale, arrowtip, weapontip, c_length, depths } = facts;
  const tips = Object.fromEntries(
    Object.entries({ arrowtip, weapontip }).filter(([, value]) => value !== null),
  );
  const rest = { nano_arts, ...facts.terrain, walkspeed, obj_scale, ...tips, c_length, depths };
  const members = [...parts, ...Object.entries(rest)].map(
    ([key, value]) => `${JSON.stringify(String(key))}:${JSON.stringify(value)}`,
  );
  const tracks = Object.entries(sequences ?? {}).map(
    ([key, value]) => `${JSON.stringify(key)}:${JSON.stringify(value)}`,
  );
  const assign = (table: string, json: string) => `${table}['${name}'] = ${json};`;
  return [
    ...GUARDS,
    assign('statix', `{\n${members.join(',\n')}\n}`),
    ...(sequences ? [assign('anim', `{\n${tracks.join(',\n')}\n}`)] : []),
    ...(facts.cues ? [assign('sounds', JSON.stringify(facts.cues))] : []),
    assign('razmetka', JSON.stringify(markup)),
    '',
  ].join('\n');
}
