/**
 * Notes the timers that are set from now on. The returned function cancels those that have not
 * rung, such as a request that waits for others to join it and would leave after its test.
 */
export function watchTimers(): () => void {
  const { setTimeout: start, clearTimeout: cancel } = globalThis;
  const started: ReturnType<typeof start>[] = [];
  // Not a spy: the testing library takes a spied-on timer for a fake one.
  globalThis.setTimeout = new Proxy(start, {
    apply(target, self, args) {
      const timer = Reflect.apply(target, self, args);
      started.push(timer);
      return timer;
    },
  });
  return () => {
    globalThis.setTimeout = start;
    for (const timer of started) cancel(timer);
  };
}
