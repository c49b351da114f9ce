// Rules for the text of a data file and for the skeleton in it.
import type { MadeModel, Rule } from './made_model.ts';

export const part_ids = ({ skeleton }: MadeModel) =>
  Array.from({ length: skeleton.c_length }, (_, index) => index + 1);

const has_picture = ({ markup }: MadeModel, part: number) => !!markup[part];

/** The file must hold the guards and assignments in their order and nothing else, in plain ASCII. */
export const file_form: Rule = ({ name, text, facts }) => {
  const faults = [...text].some((letter) => letter > '~') ? ['is not plain ASCII'] : [];
  const head = text.slice(0, text.indexOf(`statix['`));
  const guards = [...head.matchAll(/typeof (\w+) === 'undefined'/g)].map(([, table]) => table).join(' ');
  if (guards !== 'razmetka statix anim') faults.push(`guards ${guards}`);
  const assigned = [...text.matchAll(/^(\w+)\['([^']+)'\] = /gm)].map(
    ([, table, model]) => `${table} ${model}`,
  );
  const tables = facts.cues ? ['statix', 'anim', 'sounds', 'razmetka'] : ['statix', 'anim', 'razmetka'];
  const expected = tables.map((table) => `${table} ${name}`);
  if (String(assigned) !== String(expected)) faults.push(`assigns ${assigned.join(', ')}`);
  return faults;
};

const PART_KEYS = 'ty tx d c b a sdy sdx byscale bxscale _visible name _alpha parent2 parent';
const SKELETON_KEYS = 'nano_arts walkspeed obj_scale arrowtip weapontip c_length depths';

/** The parts must be listed from the root down to part 1, and all keys in their order. */
export const key_order: Rule = (model) => {
  const { text, skeleton, facts } = model;
  const start = text.indexOf(`statix['`);
  const keys = [...text.slice(start, text.indexOf(`anim['`)).matchAll(/^"(\w+)":/gm)].map(([, key]) => key);
  // A figure without a kind of weapon or arrow of its own lacks the key for it (`weapontip`, `arrowtip`).
  const fixed = SKELETON_KEYS.split(' ').filter(
    (key) => !key.endsWith('tip') || typeof facts[key as 'arrowtip' | 'weapontip'] === 'number',
  );
  const expected = [...part_ids(model).reverse(), ...fixed].join(' ');
  const faults = keys.join(' ') === expected ? [] : [`skeleton keys ${keys.join(' ')}`];
  for (const id of part_ids(model)) {
    const wanted = id === skeleton.c_length ? PART_KEYS.replace(' parent2', '') : PART_KEYS;
    const found = Object.keys(skeleton[id]).join(' ');
    if (found !== wanted) faults.push(`part ${id} has ${found}`);
  }
  return faults;
};

export const root: Rule = (model) => {
  const { skeleton } = model;
  const top = skeleton[skeleton.c_length];
  const { name, parent, a, b, c, d, tx, ty, bxscale, byscale } = top;
  const faults: string[] = [];
  if (name !== 'image_mc' || parent !== 0) faults.push(`the root is ${name} under ${parent}`);
  if (String([a, b, c, d, tx, ty, bxscale, byscale]) !== '0.4,0,0,0.4,0,0,40,40')
    faults.push('the root is not at 40 %');
  // Besides the figure itself, the root only carries groups that are hidden at rest, such as a gate to come through or
  // a word over the head.
  const children = part_ids(model).filter((id) => skeleton[id].parent === skeleton.c_length);
  const shown = children.filter((id) => skeleton[id]._visible).map((id) => skeleton[id].name);
  if (String(shown) !== 'all') faults.push(`the root shows ${shown.join(', ')}`);
  return faults;
};

/**
 * A walk through the tree from front to back must reach the parts in the stacking order, and leave them in the order of
 * their ids.
 */
export const tree_order: Rule = (model) => {
  const { skeleton } = model;
  const [count, ...order] = skeleton.depths;
  const left: number[] = [];
  const met: number[] = [];
  const visit = (id: number) => {
    met.push(id);
    for (const child of order) if (skeleton[child].parent === id) visit(child);
    left.push(id);
  };
  visit(skeleton.c_length);
  const faults: string[] = [];
  if (count !== skeleton.c_length || String(met) !== String(order)) faults.push(`depths ${skeleton.depths}`);
  if (String(left) !== String(part_ids(model))) faults.push(`parts are left in the order ${left}`);
  return faults;
};

/**
 * `parent2`, the limb to which a part belongs, must lead step by step from every part up to the root, wherever the part
 * hangs.
 */
export const limb_chains: Rule = (model) => {
  const { skeleton } = model;
  return part_ids(model).flatMap((id) => {
    let above = id;
    for (let step = 0; step < skeleton.c_length && above !== skeleton.c_length; step++) {
      above = skeleton[above]?.parent2 ?? 0;
    }
    return above === skeleton.c_length ? [] : [`part ${id}: parent2 does not lead to the root`];
  });
};

const off = (stated: number, real: number, share: number) => Math.abs(stated / real - 1) > share;

export const rest_scales: Rule = (model) =>
  part_ids(model).flatMap((id) => {
    const { a, b, c, d, bxscale, byscale } = model.skeleton[id];
    const wide = Math.hypot(a, b) * 100;
    const high = Math.hypot(c, d) * 100;
    return off(bxscale, wide, 0.0025) || off(byscale, high, 0.0025)
      ? [`part ${id} says ${bxscale} x ${byscale} %, but is at ${wide.toFixed(2)} x ${high.toFixed(2)}`]
      : [];
  });

/**
 * Each armament part belongs to one triple. The same part carries all three, and only the one of level 0 is shown at
 * rest.
 */
export const art_triples: Rule = (model) => {
  const { skeleton } = model;
  if (Array.isArray(skeleton.nano_arts)) return [];
  const triples = Object.values(skeleton.nano_arts).flat();
  const named = triples.flat().filter(Boolean);
  const faults = new Set(named).size === named.length ? [] : ['a part is in two triples'];
  const flattened = part_ids(model).some(
    (id) => (skeleton[id].parent2 ?? skeleton[id].parent) !== skeleton[id].parent,
  );
  for (const triple of triples) {
    const parts = triple.filter(Boolean);
    if (new Set(parts.map((part) => skeleton[part].parent)).size > 1) faults.push(`${triple} hang apart`);
    if (!parts.every((part) => has_picture(model, part))) faults.push(`${triple} lack a picture`);
    // When the whole group is hidden at rest, this doesn't matter.
    const group = skeleton[skeleton[parts[0]]?.parent];
    triple.forEach((part, level) => {
      const shown = flattened || level === 0 ? 1 : 0;
      if (part && group._visible && skeleton[part]._visible !== shown)
        faults.push(`part ${part} is shown wrongly at rest`);
    });
  }
  return faults;
};
