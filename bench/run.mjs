// npm run bench -- [name …]: each line is a ratio against a yardstick measured in the same run, or a figure
// with its own unit. A benchmark is a file `<name>.bench.mjs` here, whose `measure(stage)` gives
// { name, ratio, aim?, detail? }s or { name, value, unit, aim?, detail? }s.
import { readdirSync } from 'node:fs';
import { readArguments, refuseArguments } from '../scripts/arguments.mjs';
import { installPackages } from '../scripts/machine.mjs';

const SUFFIX = '.bench.mjs';

const known = readdirSync(new URL('.', import.meta.url))
  .filter((file) => file.endsWith(SUFFIX))
  .map((file) => file.slice(0, -SUFFIX.length));
const { positionals: asked } = readArguments({ allowPositionals: true });
for (const name of asked) {
  if (!known.includes(name)) {
    refuseArguments(`There is no benchmark "${name}". Known: ${known.join(', ')}.`);
  }
}

await installPackages();
const { openStage } = await import('../scripts/stage.mjs');
for (const benchmark of asked.length > 0 ? asked : known) {
  const { measure } = await import(`./${benchmark}${SUFFIX}`);
  // A stage each, so that one measurement leaves nothing behind for the next.
  const stage = await openStage();
  try {
    for (const { name, ratio, value, unit = '×', aim, detail } of await measure(stage)) {
      const remarks = [detail, aim && `aim: under ${aim} ${unit}`].filter(Boolean);
      const figure = value === undefined ? ratio.toFixed(2) : Math.round(value);
      console.log(
        `${name}: ${figure} ${unit}${remarks.length > 0 ? ` (${remarks.join('; ')})` : ''}`,
      );
    }
  } finally {
    await stage.close();
  }
}
