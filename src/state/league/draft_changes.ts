/*
 * Applies the draft module's answers and events to the league state, which keeps its own draft
 * lists, player stat lines and traded picks. Live events only touch lists already held, while
 * completed reads store theirs outright.
 */
import type { Change, Changes } from '@/core/store';
import { formatPickTrade, movePicks } from '@/rules/league';
import { indexBy, keepEqual, mergeRecord, withEntry } from '@/utils/records';
import { setDraftPicks } from './merge/transactions';
import type { LeagueState } from './state';

/** Keeps a league's list of drafts, once it is held, as new as the drafts themselves. */
const followDraft: Change<LeagueState, 'draft/ON_DRAFT_UPDATED'> = (
  { draftsInLeague },
  { draft },
) => {
  const held = draftsInLeague[draft.league_id ?? ''];
  // Without a held list there is nothing to keep up to date, and a list of this one draft would
  // pass for the complete one.
  if (!held || !draft.league_id) return undefined;
  // A known draft is merged in place, so the order stays; an unknown one goes to the front.
  const known = held.find(({ draft_id }) => draft_id === draft.draft_id);
  const drafts = known
    ? held.map((other) => (other === known ? mergeRecord(known, draft) : other))
    : [draft, ...held];
  return { draftsInLeague: withEntry(draftsInLeague, draft.league_id, keepEqual(held, drafts)) };
};

/** What leagues keep of the draft module's answers and events. */
export const draftChanges: Changes<LeagueState> = {
  'draft/GET_DRAFTS_BY_LEAGUE_COMPLETED': ({ draftsInLeague: held }, { leagueId, drafts }) => ({
    draftsInLeague: withEntry(held, leagueId, keepEqual(held[leagueId], drafts)),
  }),
  'draft/ON_DRAFT_UPDATED': followDraft,

  'draft/GET_SEASON_STATS_COMPLETED': (state, { stats, leagueId, draftId }) => {
    // Stats are filed under the draft's id when it belongs to no league.
    const key = leagueId || draftId;
    if (!key) return undefined;
    const ids = stats.map(({ player_id }) => player_id);
    const lines = indexBy(stats, ({ player_id }) => player_id);
    return {
      playersInLeague: withEntry(state.playersInLeague, key, ids),
      playersMapInLeague: withEntry(state.playersMapInLeague, key, lines),
    };
  },

  'draft/ON_ROSTER_DRAFT_PICK_MOVED': (state, { leagueId, pick }) => {
    const held = state.draftPickTradesInLeague[leagueId];
    const move = formatPickTrade(pick, pick.owner_id, pick.roster_id);
    return held && setDraftPicks(state, leagueId, movePicks(held, [move]));
  },
};
