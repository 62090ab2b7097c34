import { type Operation, type RootState, useAppSelector } from '@/core/store';
import { checkIsBeforeSeason } from '@/rules/league';
import { getDraft } from '@/state/draft';
import { getLeagueDraftPicks } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Before a season it is the draft that says which picks there are. */
export function lacksDraft({ league, draft }: RootState, leagueId: string): boolean {
  const record = league.leaguesMap[leagueId];
  return checkIsBeforeSeason(record) && !draft.draftsMap[record.draft_id ?? ''];
}

/** All that tells which picks a league's teams hold. */
export const loadFuturePicks =
  (leagueId: string): Operation<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { sport, draft_id: draftId } = getState().league.leaguesMap[leagueId] ?? {};
    return Promise.all([
      draftId && lacksDraft(getState(), leagueId) && dispatch(getDraft(sport, draftId)),
      dispatch(getLeagueDraftPicks(leagueId)),
    ]);
  };

export function useFuturePicksLoad(leagueId: string) {
  const load = useLoadWhenMissing(`draft_picks/${leagueId}`, (dispatch) =>
    dispatch(loadFuturePicks(leagueId)),
  );
  const isWaiting = useAppSelector((state) => lacksDraft(state, leagueId));
  return { ...load, isWaiting: isWaiting && load.loading };
}
