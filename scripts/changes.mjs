// What a change does to the words on the screens: the last commit's against those of now.
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fail, root, run } from './machine.mjs';

/** Ends the command if the program fails. */
async function runQuietly(program, args, cwd = root) {
  const { code, output } = await run(program, args, { shown: false, cwd });
  if (code !== 0) fail(`The last commit could not be built.\n${output.trim()}`);
}

/** Builds the last commit in a folder, with the packages of now. Gives the build's own folder. */
async function buildLastCommit(folder) {
  console.log('Building the last commit…');
  await runQuietly('git', ['clone', '--quiet', '--shared', root, folder]);
  const packages = [join(root, 'node_modules'), folder];
  // Links take no room, but lead to no other disk.
  const { code } = await run('cp', ['-Rl', ...packages], { shown: false });
  if (code !== 0) await runQuietly('cp', ['-R', ...packages]);
  await runQuietly('node', [join('scripts', 'web_build.mjs')], folder);
  return join(folder, 'dist', 'web');
}

/**
 * Shows how the texts differ that `read` finds in the two builds.
 * @param {Awaited<ReturnType<import('./stage.mjs')['openStage']>>} stage
 * @param {(address: string) => Promise<{ title: string, text: string }[]>} read
 */
export async function showChanges(stage, read) {
  const folder = mkdtempSync(join(tmpdir(), 'tavolen-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  const before = await stage.serve(await buildLastCommit(join(folder, 'app')));
  for (const [side, address] of Object.entries({ before, now: stage.address })) {
    mkdirSync(join(folder, side));
    for (const { title, text } of await read(address)) {
      writeFileSync(join(folder, side, title.replaceAll('/', ' ')), `${text}\n`, { flag: 'a' });
    }
  }
  const compare = ['--no-pager', 'diff', '--no-index', '--no-prefix', 'before', 'now'];
  const { code } = await run('git', compare, { cwd: folder });
  if (code === 0) console.log('The screens say what they said at the last commit.');
}
