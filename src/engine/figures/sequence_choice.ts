// Chooses the sequence that a figure plays by its action, its abilities, the slope of its shot and what it played last.
import type { Figure } from './figure.ts';
import { has_frames, type SequenceTable } from './frames.ts';
import { in_second_form } from './second_form.ts';

/** Replaces some actions by another sequence from the next step on. The current step still plays the action itself. */
export function substitute_action(figure: Figure, sequences: SequenceTable): void {
  if (figure.doing === 'shoot' && figure.special_attack) {
    if (has_frames(sequences.spec_shoot)) figure.doing = 'spec_shoot';
    figure.special_attack = false;
  } else if (figure.doing === 'attack' && (figure.bite || figure.fire_attack) && has_frames(sequences.cast)) {
    figure.doing = 'cast';
  }
}

/** The sequences that models play when they have none for a special case. */
const ordinary: Record<string, string | undefined> = { die2: 'die', multishoot: 'shoot' };

/**
 * Returns the sequence that a figure begins in place of `name`, and sets `doing` so that the figure goes on with it.
 */
export function first_choice(figure: Figure, name: string, sequences: SequenceTable): string {
  const instead = has_frames(sequences[name]) ? undefined : ordinary[name];
  if (instead) name = figure.doing = instead;
  if (name === 'cast' && !sequences.cast?.[2] && !figure.traits?.darkattack) name = figure.doing = 'attack';
  if (!in_second_form(figure) || name.startsWith('trans')) return name;
  figure.doing += '2';
  return `${name}2`;
}

/**
 * Returns true for the actions that come in variants: attacks, casts and shots. Creatures with two forms and spell
 * sprites have no variants.
 */
export const has_variants = (figure: Figure, name: string): boolean =>
  !figure.traits?.dualforms &&
  !figure.magic_spell &&
  (name === 'attack' || name === 'cast' || name.startsWith('shoot'));

export function choose_variant(figure: Figure, name: string, sequences: SequenceTable): string {
  const has = (sequence: string) => has_frames(sequences[sequence]);

  // The plain sequence and its second variant take turns
  const turn = figure.variants[name] === 1 ? 2 : 1;
  figure.variants[name] = turn;
  if (turn === 2 && has(`${name}2`)) name = `${name}2`;

  if (figure.traits?.pawstrike && name.startsWith('attack')) {
    name = figure.at === 1 && has('attack2') ? 'attack2' : 'attack';
  }
  if (name.startsWith('shoot') && figure.shoot_y) {
    const slope = Math.abs(figure.shoot_x) / figure.shoot_y;
    if (figure.shoot_y < 0) {
      if (has('shootsomedown')) name = 'shootsomedown';
      if (slope >= -6.5 && has('shootdown')) name = 'shootdown';
    } else if (slope <= 4.5 && has('shootup')) name = 'shootup';
  }
  return name;
}
