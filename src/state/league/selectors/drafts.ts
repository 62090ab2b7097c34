import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { type Draft, getDraftOrderForRound, getSlotsByRoster } from '@/rules/draft';
import {
  checkIsKeeperLeague,
  type FuturePick,
  formatPickTrade,
  getKeeperDeadlineOf,
  getPickKey,
  getTradableSeasons,
  type UNKNOWN_RECEIVER,
} from '@/rules/league';
import { NO_ENTRIES, NONE, selectLeague } from './inputs';

/** The league's present draft, from whichever of the two requests has brought it. */
export function getLeagueDraft(state: RootState, leagueId: string): Draft | undefined {
  const draftId = selectLeague(state, leagueId)?.draft_id ?? '';
  return (
    state.draft.draftsMap[draftId] ??
    state.league.draftsInLeague[leagueId]?.find(({ draft_id }) => draft_id === draftId)
  );
}

/**
 * Whether a keeper league's teams bring only their keepers into its draft, and all others are free: into
 * the first one of a season. A draft that is added later finds the teams whole.
 */
export function getIsKeeperDraft(state: RootState, leagueId: string): boolean {
  const league = selectLeague(state, leagueId);
  const drafts = state.league.draftsInLeague[leagueId] ?? NONE;
  const hasDrafted =
    !!league?.settings.last_scored_leg || drafts.some(({ status }) => status === 'complete');
  return checkIsKeeperLeague(league) && !hasDrafted;
}

/** Whether its teams may name their keepers. */
export const getIsAwaitingKeepers = (state: RootState, leagueId: string) =>
  selectLeague(state, leagueId)?.status === 'pre_draft' && getIsKeeperDraft(state, leagueId);

export const getKeeperDeadline = createSelector(
  [
    (state: RootState, leagueId: string) => selectLeague(state, leagueId)?.metadata,
    (state: RootState, leagueId: string) => getLeagueDraft(state, leagueId)?.start_time,
  ],
  getKeeperDeadlineOf,
);

export interface TradablePick {
  /** The round, like `round`. */
  pick: number;
  round: number;
  originalRosterId: number;
  pickTradeFormat: string;
  /** The place in its round of the pick itself, and that of the holder's own draft slot. */
  pickDraftOrder?: number;
  draftOrderForRound?: number;
}

export interface TradablePickGroup {
  season: string;
  picks: TradablePick[];
}

type Offering = [
  state: RootState,
  leagueId: string,
  rosterId: number,
  receiver: number | typeof UNKNOWN_RECEIVER,
];

/** Season by season, the future picks that a roster holds and can give to another. */
export const getPicksAvailableToTradeForRoster = createSelector(
  [
    selectLeague,
    getLeagueDraft,
    (...[{ league }, leagueId]: Offering) => league.draftPickTradesInLeague[leagueId] ?? NONE,
    (...[{ league }, leagueId]: Offering) => league.rostersInLeagueMap[leagueId] ?? NO_ENTRIES,
    (...[, , rosterId]: Offering) => rosterId,
    (...[, , , receiver]: Offering) => receiver,
  ],
  (league, draft, traded, rosters, rosterId, receiver): TradablePickGroup[] => {
    if (!league) return [];
    const slots = getSlotsByRoster(draft, rosters);
    const placeOf = (slotRosterId: number, round: number) => {
      const slot = slots[slotRosterId];
      const teams = draft?.settings?.teams ?? league.total_rosters;
      return draft && slot && getDraftOrderForRound(round, slot, teams, draft.type, draft.settings);
    };
    const describe = (pick: FuturePick): TradablePick => ({
      pick: pick.round,
      round: pick.round,
      originalRosterId: pick.roster_id,
      pickTradeFormat: formatPickTrade(pick, receiver, rosterId),
      pickDraftOrder: placeOf(pick.roster_id, pick.round),
      draftOrderForRound: placeOf(rosterId, pick.round),
    });
    const tradedKeys = new Set(traded.map(getPickKey));
    // A league that begins with an auction has no picks in its first season.
    const seasonWithoutPicks =
      draft?.type === 'auction' && !league.previous_league_id && league.season;

    return getTradableSeasons(league, draft?.settings?.rounds)
      .filter(({ season }) => season !== seasonWithoutPicks)
      .map(({ season, rounds }) => {
        const acquired = traded.filter((row) => row.owner_id === rosterId && row.season === season);
        const own = Array.from({ length: rounds }, (_, index) => ({
          roster_id: rosterId,
          season,
          round: index + 1,
        })).filter((pick) => !tradedKeys.has(getPickKey(pick)));
        const picks = [...acquired, ...own]
          .map(describe)
          .sort((a, b) => a.round - b.round || (a.pickDraftOrder ?? 0) - (b.pickDraftOrder ?? 0));
        return { season, picks };
      });
  },
);
