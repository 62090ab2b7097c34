const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

// Node takes seconds to free a large heap piece by piece, and `exit` skips that. The event only comes
// once nothing is open, so a leak is still reported.
if (process.send) process.once('beforeExit', () => process.exit());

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
