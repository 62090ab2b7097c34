import { useAppSelectorShallowEqual } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import { getIsWeekComplete } from '@/state/league';
import { getTeamTotals } from './matchup_totals';
import { RosterScoreAndProjection, type TotalsLook } from './roster_score_and_projection';

interface MatchupRosterTotalsProps extends TotalsLook {
  leagueId: string;
  week: number;
  rosterId: number | undefined;
  hideProjections?: boolean;
  /** In place of the dash that stands until somebody has played. */
  hideEmptyScores?: boolean;
}

/** A team's live total over what it will end with; after the week, over what was expected of it. */
export function MatchupRosterTotals(props: MatchupRosterTotalsProps) {
  const { leagueId, week, rosterId, hideProjections, hideEmptyScores, ...look } = props;
  const { score, projection } = useAppSelectorShallowEqual((state) => {
    const totals = getTeamTotals(state, leagueId, week, rosterId);
    const showOriginalProjection = getIsWeekComplete(state, leagueId, week);
    return {
      score: totals.hasStats || totals.currentScore ? formatPoints(totals.currentScore) : undefined,
      projection: totals.hasProjection
        ? formatPoints(totals[showOriginalProjection ? 'projection' : 'currentProjectedScore'])
        : '-',
    };
  });
  return (
    <RosterScoreAndProjection
      {...look}
      projection={hideProjections ? undefined : projection}
      score={score ?? (hideEmptyScores ? undefined : '-')}
    />
  );
}
