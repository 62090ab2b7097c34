import { weakMapMemoize } from 'reselect';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { findLine, SEASON_TYPE } from '@/features/scores/player_points/player_lines';
import { type CountedFor, findCountedGameId } from '@/rules/basketball/counted_game';
import { hasStarted } from '@/rules/games';
import { calcScore } from '@/rules/scoring';
import { getNbaAllMatchupStartersGames } from '@/state/league';
import { getNbaPlayerScoreIdsForTeam, type Player } from '@/state/player';
import { type Game, getTeamGame } from '@/state/score';

export interface PlayerWeek {
  leagueId: string;
  week: number;
  player?: Pick<Player, 'player_id' | 'team'>;
}

/** Of a basketball player's games of a week, the one that counts; nothing in other sports. */
function getCountedGameId(state: RootState, asked: PlayerWeek, purpose?: CountedFor) {
  const { leagueId, week, player } = asked;
  const { sport, season, settings } = state.league.leaguesMap[leagueId] ?? {};
  if (sport !== 'nba' || !player?.team) return undefined;
  const { player_id: playerId, team } = player;
  const describe = (gameId: string) => {
    const line = findLine(state, { playerId, sport, season, roundOrWeekOrGameId: gameId }, 'stat');
    return { gameId, status: state.score.scoresMap[gameId]?.status, hasPlayed: !!line?.stats?.sp };
  };
  const ofTeam = state.score.nbaScoreIdsForTeam[week]?.[team];
  const games = getNbaPlayerScoreIdsForTeam(state, week, season, playerId, ofTeam).map(describe);
  const pickedId = getNbaAllMatchupStartersGames(state, leagueId, week)[playerId];
  const picked = pickedId ? describe(pickedId) : undefined;
  return findCountedGameId({ games, picked, isLockIn: !!settings.game_mode }, purpose);
}

/** The game that a player's points of a week come from, with his statistics and projection in it. */
export function getPlayerWeek(state: RootState, asked: PlayerWeek, purpose?: CountedFor) {
  const { leagueId, week, player } = asked;
  const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
  const gameId = getCountedGameId(state, asked, purpose);
  const place = { playerId: player?.player_id, sport, season, roundOrWeekOrGameId: gameId ?? week };
  const game: Game | undefined =
    sport === 'nba'
      ? state.score.scoresMap[gameId ?? '']
      : getTeamGame(state, { sport, season, seasonType: SEASON_TYPE, week }, player?.team ?? '');
  return { game, line: findLine(state, place, 'stat'), projection: findLine(state, place, 'proj') };
}

/** Every change of the store asks for the points of all players shown; few lines have changed. */
export const calcScoreOnce = weakMapMemoize(calcScore);

/** What a row needs to know of a player's week, by one look at the store. */
export const usePlayerWeek = (asked: PlayerWeek) =>
  useAppSelectorShallowEqual((state) => {
    const { leagueId, week, player } = asked;
    const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
    const gameWeek = { sport, season, seasonType: SEASON_TYPE, week };
    return {
      sport,
      season,
      gameId: getCountedGameId(state, asked),
      hasPlayed: hasStarted(getTeamGame(state, gameWeek, player?.team ?? '')),
    };
  });
