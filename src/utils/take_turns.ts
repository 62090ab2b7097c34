/**
 * Runs tasks of the same name one after the other, in the order in which they were given; the first
 * one starts at once.
 */
export function takeTurns() {
  const lastOnes = new Map<string, Promise<unknown>>();
  return <Result>(name: string, task: () => Promise<Result>): Promise<Result> => {
    const earlier = lastOnes.get(name);
    const turn = earlier ? earlier.then(task, task) : task();
    const forget = () => {
      if (lastOnes.get(name) === turn) lastOnes.delete(name);
    };
    lastOnes.set(name, turn);
    turn.then(forget, forget);
    return turn;
  };
}

/** Runs no task a second time while it is under way: whoever asks meanwhile shares its result. */
export function shareRuns() {
  const runs = new Map<string, Promise<unknown>>();
  return <Result>(name: string, task: () => Promise<Result>): Promise<Result> => {
    const run = runs.get(name) ?? task().finally(() => runs.delete(name));
    runs.set(name, run);
    return run as Promise<Result>;
  };
}
