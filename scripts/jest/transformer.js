const { relative } = require('node:path');
const { compile, keyOf, root } = require('./compile');

const isOfSandbox = (path) => /^sandbox\b.*(?<!\.test)\.ts$/.test(relative(root, path));

/** What Jest gets in place of a module of the sandbox: a way out to the worker's one copy. */
function pointToWorker(babelOptions, { config: { cache, cacheDirectory } }) {
  const [loader, settings] = [
    require.resolve('./load_once'),
    { babelOptions, config: { cache, cacheDirectory, cwd: root, rootDir: root } },
  ].map((value) => JSON.stringify(value));
  const nodeRequire = "process.getBuiltinModule('node:module').createRequire(__filename)";
  return `module.exports = ${nodeRequire}(${loader}).loadOnce(__filename, ${settings});`;
}

exports.createTransformer = (babelOptions) => ({
  canInstrument: true,
  getCacheKey: (source, path, options) =>
    keyOf(
      babelOptions,
      isOfSandbox(path) ? pointToWorker(babelOptions, options) : source,
      path,
      options,
    ),
  process: (source, path, options) =>
    isOfSandbox(path)
      ? { code: pointToWorker(babelOptions, options) }
      : compile(babelOptions, source, path, options),
});
