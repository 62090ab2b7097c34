// Babel for Jest, with a cache that every clone of the project on this machine shares, and that
// outlasts a change to Jest's settings. Jest's own knows a file by its whole path and by those.
const { createHash, randomUUID } = require('node:crypto');
const { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const root = join(__dirname, '..', '..');
/** Stands in kept code where the path of the clone stood. */
const ROOT_MARK = '<the clone>';
const rootInJson = JSON.stringify(root).slice(1, -1);

const hash = (...parts) => createHash('sha1').update(parts.join('\0')).digest('hex');

/** The packages that take part in compiling; a change of any other leaves the cache as it is. */
const compilers = Object.entries(require('../../package-lock.json').packages)
  .filter(([path]) => /babel|hermes-parser|react-native-worklets/.test(path))
  .map(([path, { version }]) => `${path}@${version}`);

const toolchain = hash(
  ...compilers,
  ...[__filename, join(root, 'babel.config.js')].map((file) => readFileSync(file)),
);

const lazyImports = (name) => name !== 'expo';

function keep(file, text) {
  mkdirSync(dirname(file), { recursive: true });
  // Another run may be reading: it must find the whole file or none.
  const draft = `${file}.${randomUUID()}`;
  writeFileSync(draft, text);
  renameSync(draft, file);
}

/** By their options. Babel sets up its plugins anew for each, which takes as long as compiling. */
const babels = new Map();

/** As on a phone, a module is evaluated when it is first used; but what a test imports, at once. */
function findBabel(babelOptions, path) {
  const isTest = /\.test\.tsx?$|^src.test\b/.test(relative(root, path));
  const presets = isTest ? [] : [['babel-preset-expo', { lazyImports }]];
  const options = { ...babelOptions, presets };
  const key = JSON.stringify(options);
  // Not required above: that takes longer than many a test file runs.
  if (!babels.has(key)) babels.set(key, require('babel-jest').default.createTransformer(options));
  return babels.get(key);
}

const keyOf = (babelOptions, source, path, { instrument }) =>
  hash(toolchain, JSON.stringify(babelOptions), relative(root, path), instrument, source);

function compile(babelOptions, source, path, options) {
  const key = keyOf(babelOptions, source, path, options);
  const file = join(options.config.cacheDirectory, 'shared', key.slice(0, 2), key);
  if (options.config.cache && existsSync(file)) {
    return JSON.parse(readFileSync(file, 'utf8').replaceAll(ROOT_MARK, () => rootInJson));
  }
  const { code, map } = findBabel(babelOptions, path).process(source, path, options);
  keep(file, JSON.stringify({ code, map }).replaceAll(rootInJson, ROOT_MARK));
  return { code, map };
}

module.exports = { compile, keyOf, root };
