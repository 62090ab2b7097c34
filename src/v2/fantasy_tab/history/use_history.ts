import { useAppSelector } from '@/core/store';
import type { LeagueHistoryReport } from '@/rules/history';
import { getLeagueHistory, getManualLeagueHistory } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useLeagueStatus } from '../hooks';

/** What the server has written of a league's seasons; asked for again when one ends. */
export function useHistoryReport(leagueId: string) {
  const isOver = useLeagueStatus(leagueId) === 'complete';
  const { result, ...request } = useLoadWhenMissing(`history ${leagueId} ${isOver}`, (dispatch) =>
    dispatch(getLeagueHistory(leagueId)),
  );
  const data = result && !result.errors ? result.report?.data : undefined;
  return { report: (data ?? {}) as LeagueHistoryReport, ...request };
}

/** What a league's commissioners have typed. What is held shows while the newest is on its way. */
export function useManualHistory(leagueId: string) {
  const records = useAppSelector(({ league }) => league.manualLeagueHistoryMap[leagueId]);
  const request = useLoadWhenMissing(`manual history ${leagueId}`, (dispatch) =>
    dispatch(getManualLeagueHistory(leagueId)),
  );
  return { records, ...request };
}
