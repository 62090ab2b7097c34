import { leagueParlays } from '@/state/dfs';
import { useLoadWhenMissing } from '@/ui/hooks';

/** Asks for the open entries that a league's members share there. */
export const useLoadLeagueEntries = (leagueId = '') =>
  useLoadWhenMissing(
    `entries in league ${leagueId}`,
    (dispatch) => dispatch(leagueParlays({ leagueId })),
    !!leagueId,
  );
