// What the commands need of the machine: installed packages, a browser, free ports, child processes.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  accessSync,
  constants,
  existsSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { createServer } from 'node:net';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

export const ports = JSON.parse(readFileSync(join(root, 'scripts', 'ports.json'), 'utf8'));

/** Ends the command with one clear sentence in place of a stack. */
export function fail(sentence) {
  console.error(`\n${sentence}\n`);
  process.exit(1);
}

const children = new Set();
/** How programs are told to end, and after how many milliseconds. */
const LAST_WORDS = { SIGINT: 0, SIGTERM: 1500, SIGKILL: 4000 };
let isEnding = false;
let codeWhenStopped = 1;

/** Ends this command, and before it all that it has started. */
function end(code) {
  if (isEnding) return;
  isEnding = true;
  const exitWhenAlone = () => children.size === 0 && process.exit(code);
  exitWhenAlone();
  for (const child of children) child.once('exit', exitWhenAlone);
  for (const [signal, delay] of Object.entries(LAST_WORDS)) {
    setTimeout(() => {
      for (const child of children) child.kill(signal);
    }, delay);
  }
}

process.on('exit', () => {
  for (const child of children) child.kill();
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => end(codeWhenStopped));
}
if (process.env.npm_lifecycle_event) {
  // Told to stop, npm leaves without a word to what it runs.
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && end(codeWhenStopped), 1000).unref();
}

/** Starts a program that does not outlive this command. */
function startProgram(program, args, options) {
  const child = spawn(program, args, options);
  // Without an id it has not started.
  if (child.pid) children.add(child);
  child.once('exit', () => children.delete(child));
  return child;
}

/** Runs a program to its end; resolves to its exit code and, unless shown, what it printed. */
export function run(program, args, { shown = true, env = {}, cwd = root } = {}) {
  return new Promise((resolve) => {
    const child = startProgram(program, args, {
      cwd,
      env: { ...process.env, ...env },
      stdio: shown ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    child.stdout?.on('data', (data) => {
      output += data;
    });
    child.stderr?.on('data', (data) => {
      output += data;
    });
    child.on('error', (error) => resolve({ code: 1, output: String(error) }));
    child.on('close', (code) => {
      if (!isEnding) resolve({ code: code ?? 1, output });
    });
  });
}

export const packageProgram = (name) => join(root, 'node_modules', '.bin', name);

const PATCH = /^\w+ patches\/(.+)\+[^+]+\.patch$/;

/** Installs the packages when the lock file or a patch is not what they were installed from. */
export async function installPackages() {
  const patches = readdirSync(join(root, 'patches')).map((file) => `patches/${file}`);
  const sign = (file) =>
    createHash('sha256')
      .update(readFileSync(join(root, file)))
      .digest('hex');
  const wanted = ['package-lock.json', ...patches].map((file) => `${sign(file)} ${file}`);
  const mark = join(root, 'node_modules', '.installed-from');
  const installed = existsSync(mark) ? readFileSync(mark, 'utf8').split('\n') : [];
  if (installed.join() === wanted.join()) return;
  console.log('Installing packages. This takes about half a minute.');
  // npm writes its own list last: without it, an interrupted installation has left packages without all files.
  const isWhole = existsSync(join(root, 'node_modules', '.package-lock.json'));
  // Until this one has ended, nobody knows which of the patches are in place.
  const possible = new Set([...installed, ...wanted, 'unfinished']);
  if (isWhole) writeFileSync(mark, [...possible].join('\n'));
  const inPlace = installed.includes('unfinished')
    ? []
    : installed.filter((line) => wanted.includes(line));
  // A patch fits only the package as it was published: where one has come, changed or gone, that comes anew.
  // And it is written in place, into files that a copy of this folder may share.
  for (const line of possible) {
    const name = !inPlace.includes(line) && PATCH.exec(line)?.[1].replaceAll('+', '/');
    if (name) rmSync(join(root, 'node_modules', name), { recursive: true, force: true });
  }
  // The others are brought up to date in place: a running server may be using them.
  const result = await run('npm', [isWhole ? 'install' : 'ci'], { shown: false });
  if (result.code !== 0) fail(`The packages could not be installed.\n${result.output.trim()}`);
  writeFileSync(mark, wanted.join('\n'));
}

function findOnPath(...names) {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const file = join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {}
    }
  }
  return undefined;
}

const MAC_CHROME = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

const findBrowser = () =>
  process.env.BROWSER_PATH ??
  findOnPath('chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable') ??
  [MAC_CHROME].find(existsSync);

/** Finds the system's Chromium, or installs it where the machine allows that. */
export async function installBrowser() {
  if (!findBrowser() && process.getuid?.() === 0 && findOnPath('apt-get')) {
    console.log('Installing Chromium…');
    await run('apt-get', ['update', '-qq'], { shown: false });
    await run('apt-get', ['install', '-y', '-qq', 'chromium'], { shown: false });
  }
  return (
    findBrowser() ?? fail('This needs Chromium: install it, or name a Chrome in BROWSER_PATH.')
  );
}

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

/** What a command needs that starts servers: their ports, and the installed packages. */
export async function prepareServers() {
  for (const port of Object.values(ports)) {
    if (!(await isFree(port))) {
      fail(`Port ${port} is taken: stop the program that uses it (perhaps another "npm start").`);
    }
  }
  await installPackages();
}

/**
 * Starts programs that live as long as this command: when one ends, so do the others. Only one of them may
 * have the keyboard, as each would get but some of the keys.
 */
export function startTogether(programs) {
  codeWhenStopped = 0;
  for (const { program, args, env = {}, hasKeyboard = false } of programs) {
    const stdio = [hasKeyboard ? 'inherit' : 'ignore', 'inherit', 'inherit'];
    const options = { cwd: root, env: { ...process.env, ...env }, stdio };
    startProgram(program, args, options).once('exit', (code) => end(code ?? 0));
  }
}
