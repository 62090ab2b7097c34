import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { getWeekdayIndex, WEEKDAYS } from '@/rules/games';
import { calcScore, type StatMap } from '@/rules/scoring';
import type { ById } from '@/utils/records';
import { getPlayerSeasonKey } from '../keys';
import type { PlayerState } from '../state';
import type { LinesByWeek, PlayerStatLine } from '../types';
import { averageStats, getPlayedGames, getRange, mean } from './played_games';

/** Whose season is meant, and by which scoring; the sport's own without one. */
export interface PlayerSeason {
  sport: string;
  playerId: string;
  season: string;
  scoringSettings?: StatMap | null;
}

type Schedules = PlayerState['scheduleByTeam'][string][string][string];

const averageSeason = weakMapMemoize(
  (
    lines: readonly PlayerStatLine[],
    weeks: LinesByWeek | undefined,
    schedules: Schedules | undefined,
    sport: string,
    scoring: PlayerSeason['scoringSettings'],
  ) => {
    const games = lines.map((line) => {
      const { stats, date, team, week } = line;
      const schedule = schedules?.[team ?? ''];
      const ofWeek = [schedule?.[(week ?? 0) - 1] ?? []].flat();
      // By its place in the week only if it has no id: he may have sat out an earlier game.
      const game = line.game_id
        ? ofWeek.find(({ game_id }) => game_id === line.game_id)
        : ofWeek[[weeks?.[week ?? 0]].flat().indexOf(line)];
      const fpts = calcScore(sport, stats, scoring);
      const counted: ById<number> = { ...(schedule && stats), ...(fpts !== 0 && { fpts }) };
      const weekday = date ? getWeekdayIndex(date) : undefined;
      return { fpts, counted, weekday, isHome: !!game && game.home.team === team };
    });
    const statsByDay = WEEKDAYS.map((_day, index) =>
      mean(games.filter(({ weekday, fpts }) => weekday === index && fpts).map(({ fpts }) => fpts)),
    );
    const average = (chosen: typeof games) => averageStats(chosen.map(({ counted }) => counted));
    return {
      ...getRange(statsByDay),
      statsByDay,
      homeStats: average(games.filter(({ isHome }) => isHome)),
      awayStats: average(games.filter(({ isHome }) => !isHome)),
      allStats: average(games),
    };
  },
);

/** A player's points by weekday, and his statistics and points ("fpts") at home, away and in all. */
export const getAverageStatsForSeason = (
  state: RootState,
  { sport, playerId, season, scoringSettings }: PlayerSeason,
) =>
  averageSeason(
    getPlayedGames(state, playerId, season),
    state.player.playerStats[getPlayerSeasonKey(playerId, season)],
    state.player.scheduleByTeam[sport]?.[season]?.regular,
    sport,
    scoringSettings,
  );

const makeEmptyLine = weakMapMemoize(
  (sport: string): Pick<PlayerStatLine, 'sport' | 'stats'> => ({ sport, stats: {} }),
);

/** A player's line of the regular season; one without statistics while that is not held. */
export const getAverageStatsOrDefault = (
  { player }: RootState,
  { sport, playerId, season }: PlayerSeason,
): Partial<PlayerStatLine> & Pick<PlayerStatLine, 'sport' | 'stats'> => {
  const held = player.playerAvgStats[getPlayerSeasonKey(playerId, season)];
  // Ids repeat from sport to sport.
  return held?.sport === sport ? held : makeEmptyLine(sport);
};

const addPoints = weakMapMemoize(
  (games: readonly PlayerStatLine[], sport: string, scoring: PlayerSeason['scoringSettings']) =>
    games.map(
      (game): PlayerStatLine => ({
        ...game,
        stats: { ...game.stats, pts: calcScore(sport, game.stats, scoring) },
      }),
    ),
);

/** A League of Legends player's games in the order of play, each with its fantasy points as `pts`. */
export const getAllGamesWithPoints = (
  state: RootState,
  { sport, playerId, season, scoringSettings }: PlayerSeason,
) => addPoints(getPlayedGames(state, playerId, season), sport, scoringSettings);
