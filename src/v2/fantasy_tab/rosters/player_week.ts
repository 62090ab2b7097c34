import { weakMapMemoize } from 'reselect';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { hasStarted } from '@/rules/games';
import { calcScore } from '@/rules/scoring';
import type { Player, StatCategory } from '@/state/player';
import { getTeamGame } from '@/state/score';
import { StringBuilder } from '@/utils/string_builder';

/** Leagues are played in the regular season, whatever the calendar says. */
export const SEASON_TYPE = 'regular';

interface PlayerWeek {
  leagueId: string;
  week: number;
  player?: Pick<Player, 'player_id' | 'team'>;
}

/** Every change of the store asks for the points of all players shown; few lines have changed. */
const calcScoreOnce = weakMapMemoize(calcScore);

/** A player's points or projection of a week by the league's scoring; none without statistics. */
export function getPlayerPoints(
  { league, player }: RootState,
  leagueId: string,
  week: number,
  playerId: string,
  category: StatCategory,
): number | undefined {
  const { sport = '', season, scoring_settings } = league.leaguesMap[leagueId] ?? {};
  const key = StringBuilder.Store.Player.StatKey({
    playerId,
    sport,
    season,
    seasonType: SEASON_TYPE,
    roundOrWeekOrGameId: week,
    statType: category,
  });
  const line = player.scoreAndProjectionMap[key];
  return line && calcScoreOnce(sport, line.stats, scoring_settings, category === 'proj', week);
}

/** Whoever has played and has no statistics has no points; before they are loaded, nobody knows. */
const areStatsHere = ({ player }: RootState, sport: string, season: string, week: number) =>
  player.scoreAndProjectionDataFetchMap[[sport, season, week, 'stat'].join('_')] === true;

/** All that a row shows of a player's week, by one look at the store. */
export const usePlayerWeek = ({ leagueId, week, player }: PlayerWeek) =>
  useAppSelectorShallowEqual((state) => {
    const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
    const id = player?.player_id;
    const team = player?.team;
    const game = team
      ? getTeamGame(state, { sport, season, seasonType: SEASON_TYPE, week }, team)
      : undefined;
    const pointsSoFar =
      hasStarted(game) && areStatsHere(state, sport, season, week) ? 0 : undefined;
    return {
      sport,
      game,
      points: id ? (getPlayerPoints(state, leagueId, week, id, 'stat') ?? pointsSoFar) : undefined,
      projection: id ? getPlayerPoints(state, leagueId, week, id, 'proj') : undefined,
    };
  });
