// Starts the ability of a stack that has just one: some are ordered at once, others have to be aimed.
import type { BattleObject } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { showleap } from '../aiming/leap_marks.ts';
import { showraisedead } from '../aiming/raise_marks.ts';
import { showburst } from '../aiming/showburst.ts';
import { showincinerate } from '../aiming/showincinerate.ts';
import { can_siphon } from './ability_score.ts';
import { custommagic } from './custommagic.ts';

/** `mode` is the name under which the ability is aimed, by default its own. An `order` is sent and ends the search. */
type Row = [abilities: string, what?: { mode?: string; order?: string; mark?: () => void }];

const leap = { mode: 'leap', mark: showleap };
const long_leap = { mode: 'leap6', mark: showleap };
const resurrection = { mode: 'resurrection', mark: () => void showraisedead() };

/** If a stack has several of these abilities, the first one with an order is sent. Without any, the last is aimed. */
const rows: Row[] = [
  ['divingassault rushdave', { mode: 'griffassault' }],
  ...own_names('battledive layhands orderofchief wheeloffortune lucker moraler stormcaller'),
  ['spiritlink spiritbond', { mode: 'spiritlink' }],
  ...own_names('slam feralcharge allaroundslash skyandearth mskyandearth mightyslam harmtouch'),
  ['hailstormaura', { mode: 'hailstorm' }],
  ...own_names('harpoonstrike stormbolt flamestrike'),
  ['summonpitlords', { mode: 'summonpit' }],
  ['invisibility', { order: 'invisible' }],
  ...own_names('seduction teleportother stealammunition'),
  ['leap', leap],
  ...own_names('unstoppablecharge'),
  ['leap6 crashingleap', long_leap],
  ...own_names('burstofenergy'),
  ['incinerate', { mark: showincinerate }],
  ['resurrection', resurrection],
  ...own_names('symbiosis'),
  ['setsnares cripplingtraps', { mode: 'setsnares' }],
  ['magicmine', { mode: 'setmagicmine' }],
  ...own_names('wavesofrenewal'),
  ['bladeofmercy', resurrection],
  ['rageoftheforest', { order: 'rageoftheforest' }],
  ['dualforms', { order: 'dualforms' }],
  ['bladeofepiphany', resurrection],
  ...own_names('heal wailofthenetherworld'),
  ['calllightning', { mode: 'lighting' }],
  ['berserkerrage', { order: 'berserkerrage' }],
  ['dash', { order: 'dash' }],
  ['sunsteed', { order: 'sunsteed' }],
  ['boundlesshate', { order: 'boundlesshate' }],
  ['retractablespikes explodingspikes', { order: 'spikes' }],
  ['scattershot', { mode: 'ssh' }],
  ['randomcasterd', { mode: 'randd' }],
  ['random_blessing', { mode: 'randl' }],
  ...own_names('repair sacrificegoblin corpseeater swallowgoblin'),
  [
    'carrier',
    {
      mode: 'carry',
      mark() {
        battle.carryo = -1;
      },
    },
  ],
];

function own_names(abilities: string): Row[] {
  return abilities.split(' ').map((ability) => [ability]);
}

/** Some abilities cannot be used in every turn. */
const conditions: Record<string, (stack: BattleObject) => boolean> = {
  burstofenergy: ({ obj_index }) => showburst(obj_index) === 1,
  repair: ({ nowmanna }) => nowmanna > 0,
};

/** Returns true when an order has been sent. Otherwise `magicuse` holds what has to be aimed, if anything. */
export function start_ability(stack: BattleObject): boolean {
  const order = immediate_order(stack);
  if (order) {
    custommagic(order);
    return true;
  }
  if (stack.traits.demonic) battle.magicuse = 'gating';
  for (const [abilities, { mode, order, mark } = {}] of rows) {
    const ability = abilities.split(' ').find((name) => stack.traits[name]);
    if (!ability || conditions[ability]?.(stack) === false) continue;
    if (order) {
      custommagic(order);
      return true;
    }
    battle.magicuse = mode ?? ability;
    mark?.();
  }
  return false;
}

const immediate = ['madshot', 'deathwail', 'siphonmana', 'explosion'];

/** Returns true for abilities that the button starts. Everything else that a stack knows is a spell of the book. */
export const is_ability = (name: string): boolean =>
  immediate.includes(name) || rows.some(([abilities]) => abilities.split(' ').includes(name));

/** Returns the order of the first of these abilities that the stack has. The later ones don't count then. */
function immediate_order(stack: BattleObject): string | undefined {
  const { madshot, deathwail, siphonmana, explosion } = stack.traits;
  if (madshot) return 'madshot';
  if (deathwail) return 'deathwail';
  if (siphonmana) return can_siphon(stack) ? 'siphonmana' : undefined;
  return explosion ? 'explosion' : undefined;
}
