/** Node's own `require`: what it loads serves all test files of a worker, and the sandbox too. */
export const requireOnce = process.getBuiltinModule('node:module').createRequire(__filename);
