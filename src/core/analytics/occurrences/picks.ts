/*
 * Reports upsells, daily fantasy contests, promos and the deposit screens through `track`. Where a
 * caller hands over a whole object, its keys become the event's properties directly, so renaming a
 * key at the caller renames it in the reports.
 */
import { type Properties, track } from '../senders';

export const picksOccurrences = {
  trackPressPicksUpsell: (source: string, kind?: string) =>
    track('press_picks_upsell', { source, kind }),
  trackPressPicksUpsellPlay: (source: string) => track('press_picks_upsell_play', { source }),
  trackPressDailyDraftUpsell: (source: string) => track('press_daily_draft_upsell', { source }),
  trackDfsStartContest: () => track('dfs_start_contest'),
  trackDfsModifyPlayer: (
    change: 'add' | 'delete',
    gameStatus: string | undefined,
    sport: string,
    source?: string,
    isGameSelected?: boolean,
  ) => track('dfs_modify_player', { change, gameStatus, sport, source, isGameSelected }),
  trackDFSTapStatSelector: (choice: { sport: string; stat_type: string }) =>
    track('dfs_tap_stat_selector', choice),
  trackDfsEnterContest: (contest: Properties) => track('dfs_enter_contest', contest),
  trackDfsCopyContest: () => track('dfs_copy_contest'),
  trackDfsPinContest: () => track('dfs_pin_contest'),
  trackDfsDidShareContest: () => track('dfs_share_contest'),
  // `reason` comes after the spread so that a contest with a `reason` key of its own can't
  // overwrite the argument.
  trackDfsShareExit: (reason: string, contest: Properties) =>
    track('dfs_share_exit', { ...contest, reason }),

  // The same order as above: details of { promo: "a" } with the argument "b" send "b".
  trackPressedPromo: (promo: string, details?: Properties) =>
    track('pressed_promo', { ...details, promo }),
  trackClaimedPromo: (promo: string) => track('claimed_promo', { promo }),
  trackEnterPromoCode: (source: string, promoCode: string) =>
    track('enter_promo_code', { source, promoCode }),
  trackViewDepositScreen: () => track('view_deposit_screen'),
  trackViewDepositReceiptScreen: (receipt: {
    amount: number;
    minimumAmountNeeded?: number;
    status: string;
  }) => track('view_deposit_receipt_screen', receipt),
};
