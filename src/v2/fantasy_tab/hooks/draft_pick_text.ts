import { LEAGUE_STATUS } from '@/constants/league';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { generateTextFromPickTradeFormat2, type PickTextSources } from '@/rules/trades';
import { getDraftboardData } from '@/state/draft';

/** All that the labels of a league's future picks are made from. */
export function getPickTextSources(state: RootState, leagueId: string) {
  const { sport, season, status, draft_id: draftId } = state.league.leaguesMap[leagueId] ?? {};
  const draft = state.draft.draftsMap[draftId ?? ''];
  const seasonOfSport = state.sportInfo[sport]?.season ?? season;
  return {
    rostersInLeagueMap: state.league.rostersInLeagueMap[leagueId],
    usersInLeagueMap: state.league.usersInLeagueMap[leagueId],
    draft,
    draftboardData:
      draft && status === LEAGUE_STATUS.DRAFTING
        ? getDraftboardData(state, draft.draft_id, leagueId, state.auth.user?.user_id)
        : undefined,
    currentSeason: season,
    // biome-ignore lint/complexity/useMathMinMax: seasons are texts
    sportSeason: season > seasonOfSport ? season : seasonOfSport,
  };
}

type PickInLeague = Pick<PickTextSources, 'pickTradeFormat' | 'rosterId'> & { leagueId: string };

/** A future pick's label in its parts, with its place and its player once the draft knows them. */
export function useDraftPickText({ leagueId, ...pick }: PickInLeague) {
  const sources = useAppSelectorShallowEqual((state) => getPickTextSources(state, leagueId));
  return generateTextFromPickTradeFormat2({ ...pick, ...sources });
}
