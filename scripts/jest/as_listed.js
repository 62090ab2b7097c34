const { relative } = require('node:path');
const { default: Sequencer } = require('@jest/test-sequencer');
const { root } = require('./compile');

/** Runs test files in the order in which the command names them. */
module.exports = class extends Sequencer {
  sort(tests) {
    const place = ({ path }) => process.argv.indexOf(relative(root, path));
    return [...tests].sort((one, other) => place(one) - place(other));
  }
};
