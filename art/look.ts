// Draws sheets of a finished figure, to be judged by eye. `npx tsx art/look.ts zombieani /tmp/sheets walk` writes a
// sheet of the rest pose and one for each sequence that is named, or for all sequences when none is. `walk:14-19` shows
// only these frames, enlarged. It then prints the worst frames: those in which a limb is strained or something sinks
// into the ground. Make the figure first.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { draw_rest_sheet, draw_strip } from './tools/contact_sheet.ts';
import type { Figure } from './tools/figure.ts';
import { read_made_figure } from './tools/made_figure.ts';
import { motion_faults } from './tools/motion_faults.ts';

const [name, folder, ...wanted] = process.argv.slice(2);
if (!name || !folder)
  throw new Error('usage: npx tsx art/look.ts <model> <folder> [sequence[:first-last] ...]');
const made = await read_made_figure(name);
mkdirSync(folder, { recursive: true });
const save = (title: string, png: Uint8Array) => writeFileSync(join(folder, `${name}_${title}.png`), png);

save('rest', draw_rest_sheet(made));
const moving = Object.keys(made.sequences).filter((sequence) => made.sequences[sequence]!.length > 2);
for (const choice of wanted.length ? wanted : moving) {
  const [sequence, frames] = choice.split(':');
  const [first, last = first] = (frames ?? '').split('-').map(Number);
  save(choice.replace(':', '_'), draw_strip(made, sequence, frames ? { first, last } : undefined));
}

const { figure } = (await import(`./models/${name}.ts`)) as { figure: Figure };
for (const fault of motion_faults(figure, made)) console.log(fault);
