import { scene } from '../art/scenes';

/** For lists of leagues that hold none. */
export const leagueListImages = {
  find: scene('search', 'mint', { mark: ['trophy', 'yellow'] }),
  no_results: scene('search', 'slate', { mark: ['close', 'purple'] }),
  archive: scene('archive', 'purple', { mark: ['eye-off', 'slate'] }),
} as const;
