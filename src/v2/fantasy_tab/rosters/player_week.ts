import { weakMapMemoize } from 'reselect';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { findLine, REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { findCountedGame } from '@/rules/basketball/counted_game';
import { hasStarted } from '@/rules/games';
import { calcScore } from '@/rules/scoring';
import { getPlayerGames } from '@/state/league';
import type { Player } from '@/state/player';
import { type Game, getTeamGame } from '@/state/score';

export interface PlayerWeek {
  leagueId: string;
  week: number;
  player?: Pick<Player, 'player_id' | 'team'>;
  /** In basketball: whose choice is meant. One who changes teams in mid-week may have two. */
  rosterId?: number;
}

/** Of a basketball player's games of a week, the one that counts; nothing in other sports. */
function getCountedGameId(state: RootState, { player, ...place }: PlayerWeek) {
  return player && findCountedGame(getPlayerGames(state, { ...place, player }))?.gameId;
}

/** The game that a player's points of a week come from. */
export function getPlayerGame(state: RootState, asked: PlayerWeek): Game | undefined {
  const { leagueId, week, player } = asked;
  const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
  return sport === 'nba'
    ? state.score.scoresMap[getCountedGameId(state, asked) ?? '']
    : getTeamGame(state, { sport, season, seasonType: REGULAR_SEASON, week }, player?.team ?? '');
}

/** That game, with his statistics and projection in it. */
export function getPlayerWeek(state: RootState, asked: PlayerWeek) {
  const { leagueId, week, player } = asked;
  const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
  const gameId = getCountedGameId(state, asked);
  const place = { playerId: player?.player_id, sport, season, roundOrWeekOrGameId: gameId ?? week };
  const game = getPlayerGame(state, asked);
  return { game, line: findLine(state, place, 'stat'), projection: findLine(state, place, 'proj') };
}

/** Every change of the store asks for the points of all players shown; few lines have changed. */
export const calcScoreOnce = weakMapMemoize(calcScore);

/** What a row needs to know of a player's week, by one look at the store. */
export const usePlayerWeek = (asked: PlayerWeek) =>
  useAppSelectorShallowEqual((state) => {
    const { leagueId, week, player } = asked;
    const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
    const gameWeek = { sport, season, seasonType: REGULAR_SEASON, week };
    return {
      sport,
      season,
      gameId: getCountedGameId(state, asked),
      hasPlayed: hasStarted(getTeamGame(state, gameWeek, player?.team ?? '')),
    };
  });
