import * as React from 'react';

/** React's clock, which the preset replaces with a spy that keeps every call for ever. */
performance.now = Date.now;

const { __CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE: internals } =
  React as unknown as Record<string, object>;

/**
 * React keeps a stack for each element until it has enough of them for a second. Nobody here reads
 * them, and they are a fifth of what drawing costs: it always has enough.
 */
Object.defineProperty(internals, 'recentlyCreatedOwnerStacks', {
  get: () => Number.MAX_SAFE_INTEGER,
  set() {},
});
