import type { OwnLink } from './own_link';

let waiting: OwnLink | undefined;
const listeners = new Set<() => void>();

/** The latest link of the app's own scheme, from its arrival until the tabs are there to follow it. */
export const waitingLink = {
  get: () => waiting,

  set(link: OwnLink | undefined): void {
    waiting = link;
    for (const listener of listeners) listener();
  },

  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
