import type { Domain, World, WorldRecords } from './domain';
import { createRandom } from './random';

const FIRST_ID = 400_000_000_000_000_000n;
const LARGEST_GAP = 100_000_000_000;

export interface WorldHandle {
  world: World;
  /** Starts the same world afresh, at the given time or the real one. */
  reset(now?: number): void;
  stop(): void;
}

export function createWorld(domains: Domain[], publish: World['publish']): WorldHandle {
  const timers = new Set<NodeJS.Timeout>();
  let clockOffset = 0;
  let lastId = FIRST_ID;
  let random = createRandom('ids');

  const frame: Omit<World, keyof WorldRecords> = {
    now: () => Date.now() + clockOffset,
    setNow(now) {
      clockOffset = now - Date.now();
    },
    nextId() {
      lastId += BigInt(1 + Math.floor(random() * LARGEST_GAP));
      return String(lastId);
    },
    publish,
    repeat(milliseconds, task) {
      const timer = setInterval(task, milliseconds);
      timers.add(timer);
      return () => {
        clearInterval(timer);
        timers.delete(timer);
      };
    },
    pictures: new Map(),
  };
  // The records are missing only until the domains have seeded them, in `reset`.
  const world = frame as World;

  function stop() {
    for (const timer of timers) clearInterval(timer);
    timers.clear();
  }

  function reset(now = Date.now()) {
    stop();
    world.setNow(now);
    lastId = FIRST_ID;
    random = createRandom('ids');
    world.pictures.clear();
    for (const domain of domains) domain.seed(world);
  }

  return { world, reset, stop };
}
