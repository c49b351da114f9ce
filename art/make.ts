// Command line of the workshop. `npm run art` makes everything that is missing or stale, `npm run art -- zombie` only
// what matches the word, and `--first` only what the first screens and the first battle need.
import { make_art } from './workshop.ts';

const words = process.argv.slice(2);
const first_only = words.includes('--first');
const filters = words.filter((word) => word !== '--first');

const started = Date.now();
const report = await make_art(
  ({ name, outputs, stage }) =>
    (!first_only || stage === 'first') &&
    (!filters.length ||
      filters.some((text) => name.includes(text) || outputs.some((path) => path.includes(text)))),
  (done, total, name) => {
    const line = `art ${done}/${total} ${name}`;
    if (process.stdout.isTTY) process.stdout.write(`\r\x1b[K${line}${done === total ? '\n' : ''}`);
    else if (done === total || done % 10 === 0) console.log(line);
  },
);
for (const failure of report.failures) console.error(failure);
if (report.made) console.log(`art: ${report.made} made in ${Math.round((Date.now() - started) / 1000)} s`);
process.exitCode = report.failures.length ? 1 : 0;
