import { LEAGUE_STATUS } from '@/constants/league';
import { useAppSelector } from '@/core/store';
import { generateTextFromPickTradeFormat2, type PickTextParts } from '@/rules/trades';
import { getDraftboardData } from '@/state/draft';

import { useLeagueValue } from './league_record';

interface PickInLeague {
  leagueId: string;
  /** The team from whose side it is seen. */
  rosterId: number;
  pickTradeFormat: string;
}

/** A future pick's label in its parts, with its place and its player once the draft knows them. */
export function useDraftPickText({ leagueId, ...pick }: PickInLeague): PickTextParts {
  const draftId = useLeagueValue(leagueId, (league) => league?.draft_id ?? '');
  const currentSeason = useLeagueValue(leagueId, (league) => league?.season);
  const isDrafting = useLeagueValue(
    leagueId,
    (league) => league?.status === LEAGUE_STATUS.DRAFTING,
  );
  const seasonOfSport = useAppSelector(
    ({ league, sportInfo }) => sportInfo[league.leaguesMap[leagueId]?.sport]?.season,
  );
  return generateTextFromPickTradeFormat2({
    ...pick,
    rostersInLeagueMap: useAppSelector(({ league }) => league.rostersInLeagueMap[leagueId]),
    usersInLeagueMap: useAppSelector(({ league }) => league.usersInLeagueMap[leagueId]),
    draft: useAppSelector(({ draft }) => draft.draftsMap[draftId]),
    draftboardData: useAppSelector((state) =>
      isDrafting
        ? getDraftboardData(state, draftId, leagueId, state.auth.user?.user_id)
        : undefined,
    ),
    currentSeason,
    sportSeason: Number(seasonOfSport) > Number(currentSeason) ? seasonOfSport : currentSeason,
  });
}
