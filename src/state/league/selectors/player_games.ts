import type { RootState } from '@/core/store';
import type { PlayerGame, PlayerGames } from '@/rules/basketball/counted_game';
import { getPlayerStatLookUpKey } from '@/rules/scoring';
import { getNbaPlayerScoreIdsForTeam, type Player } from '@/state/player';
import { getNbaWeekKey } from '@/state/score/keys';
import { getNbaAllMatchupStartersGames } from './matchups';

export interface PlayerInWeek {
  leagueId: string;
  week: number;
  player: Pick<Player, 'player_id' | 'team'>;
  /** Whose choice is meant; without it, that of whichever team has made one. */
  rosterId?: number;
}

export interface WeekGame extends PlayerGame {
  /** The club that he played it for, which a trade may have changed since. */
  team: string;
}

/** A basketball player's games of a league's week, and the one that his manager has chosen. */
export function getPlayerGames(state: RootState, asked: PlayerInWeek): PlayerGames<WeekGame> {
  const { leagueId, week, rosterId } = asked;
  const { player_id: playerId, team } = asked.player;
  const { sport, season, settings } = state.league.leaguesMap[leagueId] ?? {};
  const isLockIn = !!settings?.game_mode;
  if (sport !== 'nba' || !team) return { games: [], isLockIn };

  const weekKey = getNbaWeekKey(season, week);
  const formerTeams = state.player.nbaPlayerStatsForPreviousTeamMap[weekKey]?.[playerId];
  const describe = (gameId: string): WeekGame => {
    const { status, start_time } = state.score.scoresMap[gameId] ?? {};
    const key = getPlayerStatLookUpKey({
      playerId,
      sport,
      season,
      seasonType: 'regular',
      gameId,
      category: 'stat',
    });
    return {
      gameId,
      status,
      startTime: start_time ?? undefined,
      hasPlayed: !!state.player.scoreAndProjectionMap[key]?.stats?.sp,
      team: formerTeams?.[gameId] ?? team,
    };
  };
  const ofTeam = state.score.nbaScoreIdsForTeam[weekKey]?.[team];
  const choices = rosterId
    ? state.league.matchupsInLeagueMap[leagueId]?.[week]?.[rosterId]?.starters_games
    : getNbaAllMatchupStartersGames(state, leagueId, week);
  const pickedId = choices?.[playerId];
  return {
    games: getNbaPlayerScoreIdsForTeam(state, week, season, playerId, ofTeam).map(describe),
    picked: pickedId ? describe(pickedId) : undefined,
    isLockIn,
  };
}
