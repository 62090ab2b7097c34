import { TRANSACTION_TYPE } from '@/constants/league';
import type { Failure } from '@/core/api';
import type { Operation } from '@/core/store';
import { getIsLeagueMockDraft } from '@/rules/draft';
import {
  getAutopickers,
  getDraft,
  getDraftsByLeagueId,
  getPlayerBids,
  selectDraft,
} from '@/state/draft';
import {
  getAllLeagueTransactions,
  getLeagueDetail,
  getLeagueDraftPicks,
  getLeagueDraftPicksByDraft,
  getMyRosterId,
} from '@/state/league';
import { getAllAuctionValues } from '@/state/player';
import { isFeatureEnabled } from '@/state/preference';
import type { RoomProps } from './room_place';

type Load = Operation<Promise<Partial<Failure> | undefined>>;

/** From then on the server remembers who held which pick of a finished draft. */
const FIRST_SEASON_WITH_HOLDERS = 2019;

/** The draft with its picks, and an auction's running offers. */
export const loadBoard =
  ({ draftId, sport }: RoomProps): Load =>
  async (dispatch, getState) => {
    const loaded = await dispatch(getDraft(sport, draftId, true));
    if (loaded.errors) return loaded;
    // It can be deleted while its answer is on the way.
    const draft = selectDraft(getState(), draftId);
    if (draft?.type === 'auction' && draft.currentPickNumber) {
      await dispatch(getPlayerBids(sport, draftId, draft.currentPickNumber));
    }
    return undefined;
  };

/** The teams of the league whose draft it is, or which it imitates, and the picks that they have traded. */
const loadLeagueSide =
  ({ draftId, sport }: RoomProps): Operation<void> =>
  (dispatch, getState) => {
    const { league_id, metadata, status, season } = getState().draft.draftsMap[draftId];
    const leagueId = league_id || (getIsLeagueMockDraft(metadata) && metadata?.league_id);
    if (!leagueId) return;
    const hasOwnHolders =
      !league_id || (status === 'complete' && Number(season) >= FIRST_SEASON_WITH_HOLDERS);
    const loadHolders = hasOwnHolders
      ? getLeagueDraftPicksByDraft(leagueId, draftId)
      : getLeagueDraftPicks(leagueId);
    dispatch(loadHolders);
    dispatch(getLeagueDetail(leagueId, [], false, sport));
    // They say whom each slot of a mock draft stands for, and whether the teams have drafted before.
    dispatch(getDraftsByLeagueId(leagueId));
    const rosterId = getMyRosterId(getState(), leagueId);
    const canTrade = !getState().league.leaguesMap[leagueId]?.settings?.disable_trades;
    if (league_id && canTrade && rosterId !== undefined) {
      dispatch(getAllLeagueTransactions(leagueId, [rosterId], [TRANSACTION_TYPE.TRADE]));
    }
  };

/** All that a room opens with. The board waits only for the draft and an auction's prices. */
export const loadRoom =
  (room: RoomProps): Load =>
  async (dispatch, getState) => {
    const { draftId, sport } = room;
    const loaded = await dispatch(loadBoard(room));
    if (loaded?.errors) return loaded;
    if (!selectDraft(getState(), draftId)) return undefined;
    dispatch(loadLeagueSide(room));
    if (isFeatureEnabled('cpu_autopick', false, getState())) {
      dispatch(getAutopickers(sport, draftId));
    }
    const { type, season, metadata } = getState().draft.draftsMap[draftId];
    if (type === 'auction') {
      await dispatch(getAllAuctionValues(sport, 'regular', season, metadata?.scoring_type ?? ''));
    }
    return undefined;
  };
