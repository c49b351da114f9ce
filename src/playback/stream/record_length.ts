// How long the record at the head of the stream is: its kind tells, or fields and end marks of its own.
import { battle } from '../../battle/state.ts';
import { number_at } from './head.ts';

const kinds_by_length: Record<number, string> = {
  2: 'v',
  4: 'khopuw',
  7: 'VTFAWR',
  8: 'iImbBrG',
  10: 'CYzxO',
  13: 's',
  14: 'n',
  17: 'd',
  19: 'S',
};

const fixed_length = new Map(
  Object.entries(kinds_by_length).flatMap(([length, kinds]) =>
    [...kinds].map((kind) => [kind, Number(length)] as const),
  ),
);

const up_to = (mark: string) => () => {
  const place = battle.command.indexOf(mark, 1);
  return place < 0 ? Number.NaN : place + mark.length;
};

const own_length: Record<string, () => number> = {
  '>': up_to(':'),
  l: up_to('^'),
  f: up_to('|#'),
  U: () => (number_at(1, 4) >= 4 ? number_at(1, 4) : Number.NaN),
  P: () => 7 + number_at(4, 7),
  H() {
    const title = number_at(6, 10);
    return 14 + title + number_at(10 + title, 14 + title);
  },
};

/** Undefined when nobody can tell, or when the record is cut short. */
export function record_length(): number | undefined {
  const kind = battle.command[0];
  const length = fixed_length.get(kind) ?? own_length[kind]?.() ?? Number.NaN;
  return length > 0 && length <= battle.command.length ? length : undefined;
}
