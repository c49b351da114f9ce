// Shows events of luck and morale: a sound, a line in the log, a badge over the stack.
import { operations } from '../../battle/operations.ts';
import { html } from '../../battle/texts/html.ts';
import type { Words } from '../../battle/texts/in_language.ts';
import { playsound } from '../../engine/sound/playsound.ts';
import { log_line } from '../log_line.ts';
import type { TurnRecord } from '../stream/turn_record.ts';

interface Event {
  line: (name: string) => Words;
  badge: string;
  rage?: number; // level that the badge shows
}

const events: Record<string, Event | undefined> = {
  badmorale: {
    line: (name) => [`${name} ожидают в страхе.`, `${name} freeze in fear.`],
    badge: 'unmorale',
  },
  morale: {
    line: (name) => [`${name} рвутся в бой!`, `${name} are bursting for more action!`],
    badge: 'morale',
  },
  luck: {
    line: (name) => [`${name} посетила удача!`, `Luck befalls ${name}!`],
    badge: 'luck',
  },
  unluck: {
    line: (name) => [`${name} посетила неудача.`, `Bad luck befalls ${name}.`],
    badge: 'unluck',
  },
  critical: {
    line: (name) => [
      `${name} - критический удар по заклятому врагу.`,
      `${name} deal critical damage to favoured enemy.`,
    ],
    badge: 'crit',
  },
  drunk: {
    line: (name) => [`${name} - самоуправство.`, `${name} - independence.`],
    badge: 'rage',
    rage: 0,
  },
};

/** Returns the event that a record names, without the record's end mark. */
export const luck_event = (text: string): string => text.slice(4, -1);

export function process_luck({ text, object: number }: TurnRecord): void {
  const name = luck_event(text);
  playsound(number, name, 70);
  const event = Object.hasOwn(events, name) ? events[name] : undefined;
  if (!event) return;
  log_line(event.line(html('name', number)));
  operations.showdefwait?.(number, event.badge, event.rage);
}
