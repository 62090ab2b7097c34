import { createRandom, hashText } from './random';

/** Ids have 18 digits: first come those of what has always been there, then those with a time. */
const FIRST_SEEDED = 10n ** 17n;
const FIRST_TIMED = 3n * 10n ** 17n;
const BEGINNING = Date.UTC(2020, 0, 1);
const IDS_A_MILLISECOND = 1_000_000n;
const SEEDED_RUNS = 90_000;
const IDS_A_RUN = 10n ** 12n;

/** The client numbers what it has not sent yet from the newest id on, so ids leave room. */
const drawGap = (random: () => number, largest: number) =>
  BigInt(100 + Math.floor(random() * largest));

/** A run of ids that depends on its name alone, and so is the same after every restart. */
export function createSeededIds(name: string): () => string {
  const random = createRandom(name);
  let last = FIRST_SEEDED + BigInt(hashText(name) % SEEDED_RUNS) * IDS_A_RUN;
  return () => {
    last += drawGap(random, 10_000_000);
    return String(last);
  };
}

/** Ids in the order of their times; of one millisecond, in the order in which they were asked for. */
export function createTimedIds(): (time: number) => string {
  const random = createRandom('ids');
  const lastOf = new Map<number, bigint>();
  return (time) => {
    const moment = Math.max(0, Math.floor(time) - BEGINNING);
    const last = lastOf.get(moment) ?? FIRST_TIMED + BigInt(moment) * IDS_A_MILLISECOND;
    const id = last + drawGap(random, 100);
    lastOf.set(moment, id);
    return String(id);
  };
}
