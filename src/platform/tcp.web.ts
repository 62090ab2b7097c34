import type { Tcp } from './tcp_types';

export type * from './tcp_types';

/** A page can neither listen nor connect. */
export const getTcp = (): Tcp | undefined => undefined;
