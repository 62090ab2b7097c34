import type { ActionMarks, Reducer, RootState } from './types';

interface Tree<Leaf> {
  [key: string]: Leaf | Tree<Leaf>;
}

export interface TimestampState {
  persistedStoreTimestamps: Tree<number>;
  temporaryStoreTimestamps: Tree<number>;
  persistedEtags: Tree<string>;
  temporaryEtags: Tree<string>;
}

declare module './types' {
  interface RootState {
    timestamp: TimestampState;
  }
}

export type RequestPath = ActionMarks['timeStampPath'];

const initialState: TimestampState = {
  persistedStoreTimestamps: {},
  temporaryStoreTimestamps: {},
  persistedEtags: {},
  temporaryEtags: {},
};

const isTree = (node: unknown): node is Tree<never> => typeof node === 'object' && node !== null;

const nonEmpty = (parts: readonly (string | number | undefined)[]) =>
  parts.filter(Boolean).map(String);

/** The domain and the name of an action type. */
const nameParts = (type: string) => type.split('/', 2);

/** Where the time of a request stands; a path given as text stands for several, one each piece. */
export function getTimePaths(type: string, path: RequestPath): string[][] {
  const name = nameParts(type);
  if (typeof path === 'string') return path.split(',').map((piece) => [...name, piece]);
  return [nonEmpty([name, path].flat())];
}

export function getEtagPath(type: string, path: RequestPath): string[] {
  return nonEmpty([...nameParts(type), path?.toString()]);
}

export function readPath(tree: unknown, path: readonly string[]): unknown {
  return path.reduce<unknown>((node, key) => (isTree(node) ? node[key] : undefined), tree);
}

function writePath<Leaf>(tree: unknown, [key, ...rest]: string[], leaf: Leaf): Tree<Leaf> {
  const node: Tree<Leaf> = isTree(tree) ? tree : {};
  return { ...node, [key]: rest.length ? writePath(node[key], rest, leaf) : leaf };
}

/** The store's own actions and those of its persistence are no requests. */
const isOwnAction = (type: string) => /^@|^persist/.test(type) || !type.includes('/');

/** Remembers when each action was last seen, and the entity tag that it brought. */
export const timestampReducer: Reducer<TimestampState> = (state = initialState, action) => {
  const { type, timeStampPath, etag, persistedReducer } = action;
  if (!type || isOwnAction(type)) return state;
  const times = persistedReducer ? 'persistedStoreTimestamps' : 'temporaryStoreTimestamps';
  const etags = persistedReducer ? 'persistedEtags' : 'temporaryEtags';
  const now = Date.now();
  return {
    ...state,
    [times]: getTimePaths(type, timeStampPath).reduce(
      (tree, path) => writePath(tree, path, now),
      state[times],
    ),
    [etags]: etag ? writePath(state[etags], getEtagPath(type, timeStampPath), etag) : state[etags],
  };
};

/**
 * Times and tags live as long as the app runs. What they speak of is mostly in memory too: kept
 * longer, they would call data fresh that is gone.
 */
export function getReducerPersistanceFromState(_state: RootState, _domain: string): boolean {
  return false;
}
