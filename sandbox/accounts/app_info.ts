import { DFS_STATES } from '@/constants/dfs_states';
import type { Command } from '../domain';

declare module '../domain' {
  interface WorldRecords {
    /** The platform's switches for the whole app. */
    appInfo: Record<string, unknown>;
  }
}

export const LEGAL_TEXTS_IN_FORCE_SINCE = Date.UTC(2024, 0, 1);

export const createAppInfo = () => ({
  enable_feature: { matchup_play_by_play_v2: true },
  disable_feature: {},
  min_versions: {},
  codepush: {},
  min_legal_agreement_time: {
    general_terms: LEGAL_TEXTS_IN_FORCE_SINCE,
    privacy_policy: LEGAL_TEXTS_IN_FORCE_SINCE,
  },
  dfs_regions: { US: Object.keys(DFS_STATES).filter((state) => DFS_STATES[state]) },
  daily_draft_regions: {},
});

/** Each member of the body replaces that of the app's information. */
export const setAppInfo: Command = (world, members) => Object.assign(world.appInfo, members);
