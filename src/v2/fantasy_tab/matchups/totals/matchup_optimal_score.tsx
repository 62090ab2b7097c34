import type { ComponentProps } from 'react';
import { useAppSelector } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import { getMatchupRosterData, isHalfHeld } from '@/state/league';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';

interface MatchupOptimalScoreProps extends ComponentProps<typeof AppText> {
  leagueId: string;
  rosterId: number | undefined;
  week: number;
}

/**
 * What a team's best lineup would have scored; in a playoff round that lasts two weeks, in both. Only
 * the server knows who was on the reserve or the taxi squad then, and couldn't have started.
 */
export function MatchupOptimalScore({
  leagueId,
  rosterId,
  week,
  style,
  ...text
}: MatchupOptimalScoreProps) {
  const { secondaryText } = useAppTheme();
  const score = useAppSelector((state) => {
    const league = state.league.leaguesMap[leagueId];
    if (!league) return undefined;
    const legs = getMatchupRosterData(state, leagueId, week, rosterId);
    const own = legs.matchupRoster1?.max_points ?? undefined;
    if (own === undefined || isHalfHeld(league, legs)) return undefined;
    return own + (legs.secondWeekMatchupRoster1?.max_points ?? 0);
  });
  return (
    <AppText color={secondaryText} style={[{ fontSize: 11 }, style]} {...text}>
      {formatPoints(score)}
    </AppText>
  );
}
