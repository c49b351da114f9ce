// The choices that the viewer offers, as a table: a field of `view`, its possible values, and what has to be redone
// after a change.
import { choice, list, make } from './controls.ts';
import { armaments_of, models, sequences_of } from './models.ts';
import { type View, view, write_address } from './view.ts';

/** Functions that redo what a choice has changed. */
export interface Renewals {
  figure(): void; // another figure or stage
  place(): void; // only the figure's place and size
  sequence(): void;
  page(): void;
  nothing(): void;
}

interface Row {
  label: string;
  field: keyof View;
  options: [text: string, value: View[keyof View]][];
  renews: keyof Renewals;
}

const numbers = (values: number[], unit = ''): Row['options'] =>
  values.map((value) => [`${value}${unit}`, value]);
const ON_OFF: Row['options'] = [
  ['on', true],
  ['off', false],
];
const ARMAMENTS = { w: 'Weapon', a: 'Armour', i: 'Initiative' };

const rows = (): Row[] => [
  {
    label: 'Sequence',
    field: 'sequence',
    options: sequences_of(view.model).map((name) => [name, name]),
    renews: 'sequence',
  },
  { label: 'Speed', field: 'speed', options: numbers([0.1, 0.25, 0.5, 1, 2, 4], ' ×'), renews: 'nothing' },
  ...armaments_of(view.model).map(
    (art_class): Row => ({
      label: ARMAMENTS[art_class],
      field: art_class,
      options: numbers([0, 1, 2]),
      renews: 'figure',
    }),
  ),
  {
    label: 'Facing',
    field: 'left',
    options: [
      ['left', true],
      ['right', false],
    ],
    renews: 'place',
  },
  { label: 'Size', field: 'zoom', options: numbers([0.5, 1, 1.5, 2, 3], ' ×'), renews: 'place' },
  {
    label: 'Renderer',
    field: 'renderer',
    options: [
      ['WebGL', 1],
      ['canvas', 0],
    ],
    renews: 'figure',
  },
  {
    label: 'Ground',
    field: 'ground',
    options: [
      ['snow', 'snow'],
      ['grass', 'grass'],
      ['plain', 'plain'],
    ],
    renews: 'page',
  },
  { label: 'Shadow', field: 'shadow', options: ON_OFF, renews: 'figure' },
  { label: 'Sounds', field: 'sound', options: ON_OFF, renews: 'nothing' },
];

const SHEET_ROWS: Row[] = [
  { label: 'Frames: one out of', field: 'every', options: numbers([1, 2, 3, 5]), renews: 'page' },
];

export function show_choices(into: HTMLElement, renewals: Renewals): void {
  const choose = (field: keyof View, renews: keyof Renewals) => (value: unknown) => {
    Object.assign(view, { [field]: value });
    write_address();
    renewals[renews]();
  };
  const pages: [string, View['page']][] = [
    ['Play', 'play'],
    ['Sheet', 'sheet'],
  ];
  into.replaceChildren(
    make(
      'header',
      {},
      list('Model', models, view.model, choose('model', 'figure')),
      choice('Page', pages, view.page, choose('page', 'page')),
    ),
    ...(view.page === 'sheet' ? SHEET_ROWS : rows()).map(({ label, field, options, renews }) =>
      choice(label, options, view[field], choose(field, renews)),
    ),
  );
}
