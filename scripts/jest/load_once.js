// Jest evaluates every module anew for each test file. The sandbox is evaluated once a worker
// instead, beside Jest, so that its played games and its optimised code serve all files. Like a real
// server, it sees nothing of a test's mocks and fake clocks.
const { existsSync, readFileSync, statSync } = require('node:fs');
const { createRequire } = require('node:module');
const { dirname, join, resolve } = require('node:path');
const { compileFunction } = require('node:vm');
const { compile, root } = require('./compile');

/** No source map is applied out here, so an error's line must be the source's. */
const SAME_LINES = { retainLines: true, compact: false };

const modules = new Map();

const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs;

/** The file of one of our own modules; nothing for a package. */
function findSource(name, from) {
  const isOurs = name.startsWith('@/') || name.startsWith('.');
  if (!isOurs) return undefined;
  const path = name.startsWith('.') ? resolve(from, name) : join(root, 'src', name.slice(2));
  return [`${path}.ts`, join(path, 'index.ts')].find(existsSync);
}

function load(path, settings) {
  if (modules.has(path)) return modules.get(path).exports;
  const { babelOptions, config } = settings;
  const source = readFileSync(path, 'utf8');
  const { code } = compile({ ...babelOptions, ...SAME_LINES }, source, path, { config });
  const folder = dirname(path);
  const requireFromHere = (name) => {
    const found = findSource(name, folder);
    return found ? load(found, settings) : createRequire(path)(name);
  };
  const evaluate = compileFunction(code, ['exports', 'require', '__dirname'], { filename: path });
  const exports = {};
  modules.set(path, { exports, changedAt: changedAt(path) });
  try {
    evaluate(exports, requireFromHere, folder);
  } catch (error) {
    // The next test file must meet the same error, not half a module.
    modules.delete(path);
    throw error;
  }
  return exports;
}

exports.loadOnce = (path, settings) => {
  // With --watch, the process outlives an edit.
  const isStale = [...modules].some(([file, loaded]) => loaded.changedAt !== changedAt(file));
  if (isStale) modules.clear();
  return load(path, settings);
};
