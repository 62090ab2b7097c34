import { basename } from 'node:path';
import { createClock } from './clock';
import type { ClockHands, Domain, Setup, World, WorldRecords } from './domain';
import { createSeededIds, createTimedIds } from './ids';
import { mergeTables } from './merge_tables';

export interface WorldHandle extends ClockHands {
  world: World;
  /** Starts the same world afresh. Nothing is seeded until it is used. */
  reset(setup?: Setup): void;
  /** Seeds the domains that nobody has used yet. */
  seedAll(): void;
  stop(): void;
}

/** `usual` is what every reset chooses unless it says otherwise. */
export function createWorld(
  domains: Domain[],
  publish: World['publish'],
  usual: Omit<Setup, 'now'> = {},
  visit: World['visit'] = () => () => undefined,
): WorldHandle {
  mergeTables<unknown>(
    'record',
    domains.map(({ records }) => records),
  );
  let clock = createClock(Date.now());
  let idAt = createTimedIds();
  const seeded = new Set<Domain>();
  const visits = new Set<() => void>();
  /** The ids of the domain that is being seeded; missing at all other times. */
  let nextSeededId: (() => string) | undefined;

  const frame: Omit<World, keyof WorldRecords> = {
    setup: { now: clock.now() },
    now: () => clock.now(),
    at: (time, task) => clock.at(time, task),
    repeat: (milliseconds, task) => clock.repeat(milliseconds, task),
    nextId: () => nextSeededId?.() ?? idAt(clock.now()),
    idAt: (time) => idAt(time),
    publish(...event) {
      if (!nextSeededId) publish(...event);
    },
    visit(topic, person) {
      const leave = visit(topic, person);
      visits.add(leave);
      return () => visits.delete(leave) && leave();
    },
    tell(name, details) {
      if (!nextSeededId) tellAll(name, details);
    },
    seedLate: (name, details) =>
      asSeed(
        () => idAt(clock.now()),
        () => tellAll(name, details),
      ),
    apiUrl: 'http://localhost',
    contentUrl: 'http://localhost',
    pictures: new Map(),
  };
  // The records are added in `reset`.
  const world = frame as World;

  const define = (name: string, descriptor: PropertyDescriptor) =>
    Object.defineProperty(world, name, { ...descriptor, configurable: true });

  const tellAll: World['tell'] = (name, details) => {
    for (const { hears } of domains) hears?.[name]?.(world, details);
  };

  function asSeed(nextId: () => string, task: () => void) {
    // One seed may set off another, by reading its records.
    const outer = nextSeededId;
    nextSeededId = nextId;
    try {
      task();
    } finally {
      nextSeededId = outer;
    }
  }

  function seed(domain: Domain) {
    if (seeded.has(domain)) return;
    seeded.add(domain);
    asSeed(createSeededIds(basename(domain.directory)), () => {
      for (const [name, create] of Object.entries(domain.records ?? {})) {
        define(name, { value: create(world), writable: true });
      }
      domain.seed?.(world);
    });
  }

  function seedOnFirstUse(domain: Domain) {
    for (const name of Object.keys(domain.records ?? {})) {
      define(name, {
        get() {
          if (seeded.has(domain)) throw new Error(`"${name}" is read before it is made.`);
          seed(domain);
          return Reflect.get(world, name);
        },
        set(value) {
          seed(domain);
          Reflect.set(world, name, value);
        },
      });
    }
  }

  function reset({ now = Date.now(), ...setup }: Setup = {}) {
    clock.stop();
    clock = createClock(now);
    idAt = createTimedIds();
    world.setup = { ...usual, ...setup, now };
    world.pictures.clear();
    for (const leave of visits) leave();
    visits.clear();
    seeded.clear();
    domains.forEach(seedOnFirstUse);
    world.tell('world_began', world.setup);
  }

  const seedAll = () => domains.forEach(seed);

  reset();
  return {
    world,
    reset,
    seedAll,
    moveClock(time) {
      // A domain that is seeded later would miss its appointments on the way.
      seedAll();
      clock.moveTo(time);
      world.tell('clock_moved', {});
    },
    setSpeed(speed) {
      seedAll();
      clock.setSpeed(speed);
      // A held clock leaves nothing to catch up with, such as the last plays of a running game.
      world.tell('clock_moved', {});
    },
    stop: () => clock.stop(),
  };
}
