import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getAllTournamentPicks, getLeagueDetail } from '@/state/league';
import { getLolBracketScores } from '@/state/score';
import { getTeams } from '@/state/team';
import { useHasShown, useOnReturn } from '@/ui/hooks';
import { useLeagueSeason, useLeagueSport } from '../../hooks';
import { useHasTournamentStarted } from '../use_bracket';
import { loadTournament } from '../use_tournament_load';

/**
 * Loads what all brackets of a pool share: its entries, the tournament's games and, once the picks
 * are open to everybody, these too. It does so again at each return, and when the tournament begins.
 */
export function usePoolLoad(leagueId: string): void {
  const dispatch = useAppDispatch();
  const season = useLeagueSeason(leagueId);
  const sport = useLeagueSport(leagueId) ?? 'cbb';
  const hasStarted = useHasTournamentStarted(leagueId);
  const isFocused = useIsFocused();
  const hasShown = useHasShown();
  // What changed before the pool's topic was joined has never been heard.
  const joins = useAppSelector(({ league }) => league.topicJoins[leagueId]);
  const [returns, setReturns] = useState(0);
  useOnReturn((kind) => kind !== 'focus' && setReturns((count) => count + 1));

  const load = useEffectEvent(async () => {
    if (!season) return;
    AnalyticsTracker.trackBracketLeague(sport);
    const [detail] = await Promise.all([
      dispatch(getLeagueDetail(leagueId, [], false, sport, { loadFromCache: true })),
      hasStarted && dispatch(getAllTournamentPicks(leagueId)),
      sport === 'cbb'
        ? dispatch(loadTournament(season))
        : Promise.all([dispatch(getLolBracketScores(sport, season)), dispatch(getTeams(sport))]),
    ]);
    // After a return nobody has asked for anything.
    if (returns === 0) showNetworkActionFailureToastIfNeeded(detail);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them asks for a new load
  useEffect(() => {
    if (hasShown && isFocused) load();
  }, [hasShown, isFocused, leagueId, season, hasStarted, joins, returns]);
}
