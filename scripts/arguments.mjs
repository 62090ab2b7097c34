// What a command was called with.
import { readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';

/** How the command is called: the lines at the head of its file. */
const describeUse = () =>
  readFileSync(process.argv[1], 'utf8')
    .match(/^(\/\/.*\n)+/)[0]
    .replace(/^\/\/ ?/gm, '')
    .trim();

/** Ends the command with what is wrong with them, and its use. */
export function refuseArguments(sentence) {
  console.error(`\n${sentence}\n\n${describeUse()}\n`);
  process.exit(1);
}

/** Reads them as Node's `parseArgs` does. For "--help", and for those that it can't read, the command ends here. */
export function readArguments({ options, ...config } = {}) {
  const help = { type: 'boolean', short: 'h' };
  try {
    const read = parseArgs({ ...config, options: { ...options, help } });
    if (!read.values.help) return read;
  } catch (error) {
    // The first of its sentences says what is wrong.
    refuseArguments(`${error.message.split(/\. |\n/)[0]}.`);
  }
  console.log(describeUse());
  return process.exit(0);
}
