// Lays a finished figure out to be judged by eye: `npx tsx art/look.ts zombieani /tmp/sheets walk` writes a sheet of
// the rest pose and one for each sequence that is named, or for all, and says where a limb is too short for its pose.
// Make the figure first.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pose_rig } from './rigs/rig.ts';
import { draw_rest_sheet, draw_strip } from './tools/contact_sheet.ts';
import type { Figure } from './tools/figure.ts';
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

/** Pixels that nobody sees. */
const UNSEEN = 1.5;
const program = (await import(`./models/${name}.ts`)) as { figure?: Figure };
for (const [sequence, { poses }] of Object.entries(program.figure?.motions ?? {})) {
  poses.forEach((pose, index) => {
    const posed = pose_rig(program.figure!.rig, pose);
    for (const joint of Object.keys(program.figure!.rig.joints)) posed.joint(joint);
    for (const [end, pixels] of Object.entries(posed.out_of_reach)) {
      if (pixels > UNSEEN)
        console.log(`${sequence} ${index + 1}: ${end} is ${pixels.toFixed(1)} px out of reach`);
    }
  });
}
