// Makes the sprites that a stack may need, as its record shows, so that they are ready when its spells are played.
import { read_object_record } from '../../battle/records/object_record.ts';
import { magic_book } from '../../battle/rules/magic_book.ts';
import { battle } from '../../battle/state.ts';
import { picture_kinds } from '../visuals/picture_kinds.ts';
import { set_spell_data } from './set_spell_data.ts';

/** Spells that come with abilities. A spell is needed if one of its words stands anywhere in the record. */
const implied: [spell: string, words: string][] = [
  ['magicmine', 'magicmine'],
  ['stormcaller', 'stormcaller'],
  ['satyrmorale', 'moraler'],
  ['djinluck', 'wheeloffortune lucker'],
  ['djinunluck', 'wheeloffortune lucker'],
  ['waves', 'wavesofrenewal'],
  ['spiritlink', 'spiritlink'],
  ['setsnares', 'setsnares cripplingtraps'],
  ['hypnos', 'seduction'],
  ['teleport', 'teleportother'],
  ['firewall', 'firewallshooter bombshooter'],
  ['frenzy', 'whipstrike'],
  ['dray', 'hexingattack'],
  ['curse', 'darkattack hexingattack'],
  ['flamestrike', 'flamestrike flamewave'],
  ['slow', 'darkattack slowstrike firstshot hexingattack'],
  ['confusion', 'confusionstrike'],
  ['suffering', 'darkattack whipstrike cursingattack hexingattack'],
  ['blind', 'blinding_attack'],
  ['lighting', 'lighting_attack calllightning'],
  ['sorrow', 'sorrowstrike'],
  ...['mfast', 'mstoneskin', 'mrighteous_might', 'mbless', 'mdeflect_missile'].map(
    (spell): [string, string] => [spell, 'childofthelight'],
  ),
];

const most_spells = 50;

/** `data` is an object record. */
export function loadmagic(data: string): void {
  const says = (words: string): boolean => words.split(' ').some((word) => data.includes(word));
  const spells = [
    ...implied.filter(([, words]) => says(words)).map(([spell]) => spell),
    ...Object.keys(read_object_record(data).spells),
  ].slice(0, most_spells);
  for (const name of spells.flatMap(sprites_of)) make_base_sprite(name);
  if (says('stormstrike lightningbreath')) make_base_sprite('storm');
  if (says('flamewave')) battle.flamewave_preload = true;
}

/** Mass forms share the sprite of the single spell. */
const sprites_of = (spell: string): string[] =>
  magic_book
    .filter((row) => row.spell === spell && row.load)
    .map(({ load }) => (load === 2 ? spell.replace(/^m/, '') : spell))
    .filter((name) => picture_kinds.has(name));

function make_base_sprite(name: string): void {
  if (battle.spells[name]) return;
  set_spell_data(name, '', false, 0, 0, false);
  if (name === 'meteor') battle.meteor_preload = true;
}
