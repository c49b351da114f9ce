// Lays a finished figure out to be judged by eye: `npx tsx art/look.ts zombieani /tmp/sheets walk` writes a sheet of
// the rest pose and one for each sequence that is named, or for all. Make the figure first.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { draw_rest_sheet, draw_strip } from './tools/contact_sheet.ts';
import { read_made_figure } from './tools/made_figure.ts';

const [name, folder, ...wanted] = process.argv.slice(2);
if (!name || !folder) throw new Error('usage: npx tsx art/look.ts <model> <folder> [sequence ...]');
const figure = await read_made_figure(name);
mkdirSync(folder, { recursive: true });
const save = (title: string, png: Uint8Array) => writeFileSync(join(folder, `${name}_${title}.png`), png);

save('rest', draw_rest_sheet(figure));
for (const [sequence, frames] of Object.entries(figure.sequences)) {
  if (frames && frames.length > 1 && (!wanted.length || wanted.includes(sequence))) {
    save(sequence, draw_strip(figure, sequence));
  }
}
