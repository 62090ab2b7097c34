// For builds that only this machine loads: a fifth of the build is the usual minifier's, whose source maps
// and last few per cent nobody needs here.
const { transform } = require('esbuild');

module.exports = async ({ code }) =>
  transform(code, { minify: true, legalComments: 'none', target: 'es2022' });
