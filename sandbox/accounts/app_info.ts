import { DFS_STATES } from '@/constants/dfs_states';
import { getSquadSports } from '@/rules/picks/sports';
import type { Command } from '../domain';

declare module '../domain' {
  interface WorldRecords {
    /** The platform's switches for the whole app. */
    appInfo: Record<string, unknown>;
  }
}

export const LEGAL_TEXTS_IN_FORCE_SINCE = Date.UTC(2024, 0, 1);

export const createAppInfo = () => ({
  enable_feature: {
    matchup_play_by_play_v2: true,
    enable_paypal: true,
    enable_venmo: true,
    enable_braze_v2: true,
    cc_withdrawal: true,
    over_under_pick_8_bundles: true,
    over_under_league_upsell: true,
    // Half of the people verify a new bank on its own page, and the others by a $1 deposit.
    obv_bank_withdraw2: true,
    // The demo is in Colorado, where lines of running games wait for a switch of their own.
    co_vt_in_game_dfs: true,
    ...Object.fromEntries(getSquadSports().map((sport) => [`enable_${sport}_in_game_dfs`, true])),
  },
  // There are no daily drafts to load yet.
  disable_feature: { async_bundle_daily_drafts: true },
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
