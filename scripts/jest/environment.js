const { setFlagsFromString } = require('node:v8');
const { runInNewContext } = require('node:vm');
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

// Node takes seconds to free a large heap piece by piece, and `exit` skips that. The event only comes
// once nothing is open, so a leak is still reported.
if (process.send) process.once('beforeExit', () => process.exit());

/** What Jest says to a worker: that it may go, and after each test file, how much memory it holds. */
const END = 2;
const HOW_MUCH_MEMORY = 3;
/** From here on it might be replaced for its answer (see `npm test`). */
const MUCH_MEMORY = 700e6;

// A new worker costs seconds, as it loads and warms up the sandbox: what is only waiting to be
// collected must not count.
if (process.send) {
  setFlagsFromString('--expose-gc');
  const collect = runInNewContext('gc');
  const listen = ([kind]) => {
    if (kind === HOW_MUCH_MEMORY && process.memoryUsage().heapUsed > MUCH_MEMORY) collect();
    // A process stays as long as somebody listens.
    if (kind === END) process.off('message', listen);
  };
  process.prependListener('message', listen);
}

const CANCELLERS = {
  setTimeout: clearTimeout,
  setInterval: clearInterval,
  setImmediate: clearImmediate,
};

/**
 * No timer outlives its test file. One that did would keep the worker from exiting, as those of a
 * socket that the file's last hook has closed, or crash it by using a module that Jest has let go.
 */
module.exports = class extends ReactNativeEnvironment {
  #cancellations = [];
  #isOver = false;

  constructor(...settings) {
    super(...settings);
    for (const [name, cancel] of Object.entries(CANCELLERS)) {
      // Not a spy: the testing library takes a spied-on timer for a fake one.
      this.global[name] = new Proxy(this.global[name], {
        apply: (...call) => this.#note(Reflect.apply(...call), cancel),
      });
    }
  }

  #note(timer, cancel) {
    if (this.#isOver) cancel(timer);
    else this.#cancellations.push(() => cancel(timer));
    return timer;
  }

  async teardown() {
    this.#isOver = true;
    for (const cancel of this.#cancellations.splice(0)) cancel();
    await super.teardown();
  }
};
