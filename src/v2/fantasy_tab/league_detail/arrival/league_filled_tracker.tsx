import { useEffect, useEffectEvent } from 'react';
import { LEAGUE_TYPE } from '@/constants/league';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { resetJoinedFromLeagueInvite } from '@/state/breadcrumb';

const LABELS: Record<number, string> = {
  [LEAGUE_TYPE.KEEPER]: 'keeper',
  [LEAGUE_TYPE.DYNASTY]: 'dynasty',
};

interface LeagueFilledTrackerProps {
  leagueId: string;
  /** Without the user. */
  numUsersInLeague: number;
}

/** Records, when it appears, that the user took a league's last seat by an invitation. */
export function LeagueFilledTracker({ leagueId, numUsersInLeague }: LeagueFilledTrackerProps) {
  const dispatch = useAppDispatch();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const isInvited = useAppSelector((state) => state.breadcrumb.joinedFromLeagueInviteMap[leagueId]);

  const check = useEffectEvent(() => {
    const size = numUsersInLeague + 1;
    if (!isInvited || league?.settings.num_teams !== size) return;
    const label = LABELS[league.settings.type ?? LEAGUE_TYPE.REDRAFT] ?? 'redraft';
    AnalyticsTracker.trackLeagueFilled(
      league.sport,
      size,
      league.sport === 'nfl' ? label : undefined,
    );
    dispatch(resetJoinedFromLeagueInvite(leagueId));
  });
  useEffect(() => check(), []);

  return null;
}
