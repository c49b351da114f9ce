import { beforeEach, expect, test, vi } from 'vitest';
import { battle } from '../../battle/state.ts';
import { add_stack, open_field } from '../../turn_order/army_fixture.ts';
import { additions, factors, holds } from '../../turn_order/effect_changes.ts';
import { effect_descriptions, wrapping_descriptions } from './effect_descriptions.ts';
import { showmagicinfo } from './showmagicinfo.ts';

const list = { innerHTML: '' };
vi.stubGlobal('document', { getElementById: (id: string) => (id === 'effects_list' ? list : null) });

beforeEach(() => {
  open_field(9, 8);
  battle.lang = 1;
});

type Entry = [code: string, nowinit: number, effect: number, caster?: number];

function carry(number: number, entries: Entry[]): void {
  const table = entries.map(([code, nowinit, effect, caster]) => [code, { nowinit, effect, caster }]);
  battle.magic[number] = Object.fromEntries(table);
}

/** Rows of the window as "name / effect / time". */
function shown(number: number): string[] {
  showmagicinfo(number);
  const rows = list.innerHTML.match(/<tr.*?<\/tr>/g) ?? [];
  return rows.map((row) => {
    const cells = [...row.matchAll(/<t[dh].*?>(.*?)<\/t[dh]>/g)].map(([, text]) => text);
    return cells.filter((_, column) => column % 2 === 0).join(' / ');
  });
}

test('lists what lies on a stack, then what its hero brings', () => {
  const stack = add_stack();
  const hero = add_stack({ traits: 'hero' });
  carry(stack.obj_index, [
    ['crs', 250, 20],
    ['agl', 100_000, 4],
    ['inv', 100_000, 1],
    ['slw', 0, 30],
  ]);
  carry(hero.obj_index, [
    ['res', 100_000, 15],
    ['def', 100, 30], // covers only the hero himself
  ]);
  expect(shown(1)).toEqual([
    'Type / Effect / Time',
    'Curse / Max.&nbsp;damage&nbsp;-20% / 2.5',
    'Agility / Defense&nbsp;+8 / -',
    'Invisibility /  / -',
    'Magic&nbsp;proof / &nbsp;&nbsp;+15% / -',
  ]);
  expect(list.innerHTML.match(/#\w{6}/g)).toEqual(['#b40501', '#3f5b13', '#0105b4', '#3f5b13']);
  expect(shown(2)).toHaveLength(3);
  carry(hero.obj_index, []);
  expect(shown(2)).toEqual(['No effects']);
});

test('tells of every effect that changes a stack', () => {
  const codes = [additions, factors, holds].flatMap(Object.keys);
  const untold = codes.filter((code) => !effect_descriptions[code] && !wrapping_descriptions[code]);
  expect(untold).toEqual(['abs', 'ne2', 'hy2']); // the window has no words for these
});

const nothing = 'No effects';

test.each<[Entry, string]>([
  [['seg', 100, 25], 'Earth&nbsp;and&nbsp;sky / Initiative&nbsp;+2%,&nbsp;Speed&nbsp;+5&nbsp; / 1'],
  [['seg', 100, -20], 'Earth&nbsp;and&nbsp;sky / Initiative&nbsp;-2%,&nbsp;Speed&nbsp;0&nbsp; / 1'],
  [['wof', 100, -2], 'Wheel&nbsp;of&nbsp;fortune / Luck&nbsp;-2&nbsp; / 1'],
  [['lcr', 100, 3], 'Leprechaun`s&nbsp;luck / Luck&nbsp;+3&nbsp; / 1'],
  [['mlg', 100, -10], 'Dreadful&nbsp;laughter / Damage&nbsp;reduced&nbsp;-10 / 1'],
  [['dsh', 5, 3], 'Onset / Initiative&nbsp;+100% / 3'],
  [['mmn', 5, 20], 'Magic&nbsp;vulnerability / Increased&nbsp;magic&nbsp;damage&nbsp;taken&nbsp;20% / 0.1'],
  [['hyp', 100_001, -5], 'Hypnosis / Enemy&nbsp;control&nbsp;--5 / 1000'],
  [['nai', 100, 5], 'Armament / Initiative&nbsp;+12% / 1'],
  [['zat', 100, 2], 'Inner&nbsp;eye / Defense&nbsp;+5,&nbsp;Damage&nbsp;+15%&nbsp; / 1'],
  [['zat', 100, 3], nothing],
  [['slw', 100, -5], nothing],
  [['xyz', 100, 5], nothing],
  [['mf1', 100, 5], 'Mark of Nature /  &nbsp;-5% / 1'],
  [['spl', 100, 3], 'Spirit&nbsp;ties&nbsp;with&nbsp; / &lt;b&gt;Ann&nbsp;&amp;&nbsp; / 1'],
  [['spl', 100, 4], nothing], // the partner is dead
  [['spl', 100, 99], nothing],
  [['ent', 100, 99], 'Entangled /  / 1'],
  [['045', 100, 1], 'Favoured&nbsp;enemy / &lt;b&gt;Ann&nbsp;&amp;&nbsp; / 1'],
  [['045', 100, 1, 2], 'Favoured&nbsp;enemy / Orcs&nbsp; / 1'],
  [['045', 100, 1203], 'Favoured&nbsp;enemy / &lt;b&gt;Ann&nbsp;&amp;&nbsp; / 1'],
  [['045', 100, 1103], nothing],
])('%o reads "%s"', (entry, expected) => {
  add_stack();
  carry(1, [entry]);
  battle.magic[1].Nai = { nowinit: 0, effect: 12 };
  const enemy_hero = add_stack({ owner: 2, traits: 'hero', effects: { cls: 2 } });
  battle.heroes[2] = enemy_hero.obj_index;
  battle.umelka[2] = [3];
  add_stack({ owner: 2, id: 45, nametxt: '<b>Ann &amp;' });
  add_stack({ owner: 2, id: 2045, nametxt: 'Orcs', nownumber: 0 });
  expect(shown(1).at(-1)).toBe(expected);
});
