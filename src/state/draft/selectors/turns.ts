import { createSelector } from 'reselect';
import {
  checkIsMyTurnToDraft,
  getIsLeagueMockDraft,
  getMockedLeague,
  layOutTradedPicks,
} from '@/rules/draft';
import {
  draftField,
  getDraftPickTrades,
  type InLeague,
  type OfDraft,
  selectDraft,
  selectSeating,
} from './inputs';
import { getRosterListByDraftOrder } from './people';

const isMockOfLeague = (...ofDraft: OfDraft) =>
  getIsLeagueMockDraft(selectDraft(...ofDraft)?.metadata);

const mockedLeague = (...ofDraft: OfDraft) => {
  const draft = selectDraft(...ofDraft);
  return draft && isMockOfLeague(...ofDraft) ? getMockedLeague(ofDraft[0], draft) : undefined;
};

const NO_ROSTERS = {};

/** The cells whose pick has changed hands: a new pick on the board leaves the map as it is. */
export const getTradedPicksOnBoard = createSelector(
  [
    draftField('type'),
    draftField('season'),
    isMockOfLeague,
    selectSeating,
    draftField('usersInDraft'),
    (...[{ league }, , leagueId]: InLeague) =>
      league.rostersInLeagueMap[leagueId ?? ''] ?? NO_ROSTERS,
    getDraftPickTrades,
    (...[state, draftId, leagueId]: InLeague) =>
      getRosterListByDraftOrder(state, draftId, leagueId, isMockOfLeague(state, draftId)),
    (...ofDraft: OfDraft) => mockedLeague(...ofDraft)?.draftOrder,
    (...ofDraft: OfDraft) => mockedLeague(...ofDraft)?.members,
  ],
  (type, season, isMock, seating, users, rosters, trades, rostersBySlot, draftOrder, members) =>
    layOutTradedPicks(
      {
        type,
        season,
        ...seating,
        ...(isMock && { metadata: { type: 'league_mock' } }),
        usersInDraft: users,
      },
      rosters,
      trades,
      rostersBySlot,
      { draftOrder, members },
    ),
);

/**
 * Whether the user may pick now, or nominate; `ownerId` is the team's owner where a co-owner looks.
 * Somebody who holds a traded pick is not on the clock before the draft has begun, nor in a pause.
 */
export function getIsOwnTurn(...[state, draftId, leagueId, ownerId]: [...InLeague, string]) {
  const draft = selectDraft(state, draftId);
  const isPausedForNight = draft?.metadata?.is_autopaused?.toLowerCase() === 'true';
  if (draft?.status !== 'drafting' && !(draft?.status === 'paused' && isPausedForNight)) {
    return false;
  }
  // While the others bid, there is nothing to nominate.
  if (draft.type === 'auction' && draft.metadata?.nominated_player_id) return false;
  return checkIsMyTurnToDraft(
    state,
    draft,
    state.league.leaguesMap[leagueId ?? ''],
    ownerId,
    state.league.rostersInLeagueMap[leagueId ?? ''] ?? NO_ROSTERS,
    getDraftPickTrades(state, draftId, leagueId),
    getTradedPicksOnBoard(state, draftId, leagueId),
  );
}
