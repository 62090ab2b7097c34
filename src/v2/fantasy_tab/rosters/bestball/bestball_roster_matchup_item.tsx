import { type RootState, useAppSelectorDeepEqual } from '@/core/store';
import type { Player } from '@/state/player';
import { MatchupPlayerRow } from '../../matchups/rows/matchup_player_row';

interface BestballRosterMatchupItemProps {
  leagueId: string;
  rosterId: number;
  playerId: string;
  week: number;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
  isOffRoster?: boolean;
  isStarter?: boolean;
}

/** As he was in the week; what that record doesn't say of his health, the team's present one does. */
function findPlayer({ league }: RootState, props: BestballRosterMatchupItemProps) {
  const { leagueId, rosterId, playerId, week } = props;
  const present: Player | undefined =
    league.rostersInLeagueMap[leagueId]?.[rosterId]?.player_map?.[playerId];
  const inWeek = league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId]?.player_map?.[playerId];
  if (!inWeek) return present;
  return {
    ...inWeek,
    status: inWeek.status ?? present?.status,
    injury_status: inWeek.injury_status ?? present?.injury_status,
  };
}

/** One player of a best-ball matchup, whose lineups name their players by id alone. */
export function BestballRosterMatchupItem(props: BestballRosterMatchupItemProps) {
  const { playerId: _, week, ...row } = props;
  const player = useAppSelectorDeepEqual((state) => findPlayer(state, props));
  return <MatchupPlayerRow {...row} playerData={player} week={week} />;
}
