import type { Look } from '../body';
import { heron, phoenix, puffin } from './birds';
import { bots } from './bots';
import { kraken, narwhal, yeti } from './legends';
import { badger, fox, lynx, marmot, otter, walrus } from './mammals';

/** The whole family, by the ids that addresses hold. */
export const looks: ReadonlyMap<string, Look> = new Map(
  Object.entries({
    otter,
    marmot,
    badger,
    puffin,
    heron,
    lynx,
    walrus,
    narwhal,
    yeti,
    fox,
    phoenix,
    kraken,
    ...bots,
  }),
);
