import { weakMapMemoize } from 'reselect';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { findLine, SEASON_TYPE } from '@/features/scores/player_points/player_lines';
import { hasStarted } from '@/rules/games';
import { calcScore } from '@/rules/scoring';
import type { Player, StatCategory } from '@/state/player';
import { getTeamGame } from '@/state/score';

export interface PlayerWeek {
  leagueId: string;
  week: number;
  player?: Pick<Player, 'player_id' | 'team'>;
}

/** Of a basketball player's games of a week, the latest that he played in; before that, his next. */
function getCountedGameId(state: RootState, { leagueId, week, player }: PlayerWeek) {
  const { sport, season } = state.league.leaguesMap[leagueId] ?? {};
  if (sport !== 'nba' || !player?.team) return undefined;
  const gameIds = state.score.nbaScoreIdsForTeam[week]?.[player.team] ?? [];
  const place = { playerId: player.player_id, sport, season };
  return (
    gameIds.findLast((id) => findLine(state, { ...place, roundOrWeekOrGameId: id }, 'stat')) ??
    gameIds.find((id) => state.score.scoresMap[id].status !== 'complete') ??
    gameIds.at(-1)
  );
}

/** Every change of the store asks for the points of all players shown; few lines have changed. */
const calcScoreOnce = weakMapMemoize(calcScore);

/** A player's points or projection of a week by the league's scoring; none without statistics. */
export function getPlayerPoints(state: RootState, asked: PlayerWeek, category: StatCategory) {
  const { leagueId, week, player } = asked;
  const { sport = '', season = '', scoring_settings } = state.league.leaguesMap[leagueId] ?? {};
  const roundOrWeekOrGameId = getCountedGameId(state, asked) ?? week;
  const place = { playerId: player?.player_id, sport, season, roundOrWeekOrGameId };
  const line = findLine(state, place, category);
  return line && calcScoreOnce(sport, line.stats, scoring_settings, category === 'proj', week);
}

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
