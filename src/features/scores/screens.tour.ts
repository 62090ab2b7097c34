/*
 * Supplies the parameters with which the tour opens the score screens. An entry is a function of
 * the demo session, plain or asynchronous, or a set of named ones. Two makers do most of the work:
 * one loads a week and returns its leading stat line, the other finds a game in a given state. The
 * closing `satisfies` checks every entry against the declared screens without widening its type.
 */
import type { Demo, TourSamples } from '@/navigation';
import { getWeeklyStatsByPositions, loadPlayerDatabase } from '@/state/player';
import { getAllScores } from '@/state/score';
import { type GameParams, toGameParams } from './open_game';
import type { scoreScreens } from './screens';

/** Last week's best line at a position. */
const bestOf =
  (position: string, leagueName?: string) =>
  async ({ loadLeague, dispatch }: Demo) => {
    const { league, leagueId } = await loadLeague(leagueName);
    const { sport, season } = league;
    const week = (league.settings.leg ?? 2) - 1;
    // Only the first answer is read here; the scores and the players just have to be in the store
    // when the screen opens.
    const [answer] = await Promise.all([
      dispatch(getWeeklyStatsByPositions(sport, season, week, 'regular', [position])),
      dispatch(getAllScores(sport, 'regular', season, week)),
      dispatch(loadPlayerDatabase(sport)),
    ]);
    // Nothing is sorted here, so the order of the answer decides which line is the best.
    const [line] = answer.data ?? [];
    // Turns a null id into undefined, which the parameters take as no game.
    const gameId = line.game_id ?? undefined;
    return { sport, leagueId, week, gameId, playerId: line.player_id, stat: line.stats };
  };

/** A game of the present week, by how far it is. */
export const gameOf =
  (sport: string, status: string) =>
  async ({ dispatch, getState }: Demo): Promise<GameParams> => {
    const { season_type: seasonType, season, week } = getState().sportInfo[sport]!;
    await dispatch(getAllScores(sport, seasonType, season, week));
    const games = Object.values(getState().score.scoresMap).filter(
      (game) => game.sport === sport && game.season === season,
    );
    // When no game has the wanted status the first one serves, so the sample still has something
    // to open.
    return toGameParams(games.find((game) => game.status === status) ?? games[0]);
  };

/**
 * Nothing is loaded yet: each entry is a function that does so when it is called.
 */
const games = {
  football: gameOf('nfl', 'in_game'),
  basketball: gameOf('nba', 'in_game'),
  baseball: gameOf('mlb', 'in_game'),
  collegeFootball: gameOf('cfb', 'complete'),
  collegeBasketball: gameOf('cbb', 'complete'),
  over: gameOf('nfl', 'complete'),
  ahead: gameOf('nfl', 'pre_game'),
};

export const scoreSamples = {
  ManageFavoriteSportsScreen: () => ({ isFirstTimeUserExperience: true }),
  SportLeagueGroupFilterModal: () => ({ sport: 'cbb', manualGoBack: true }),
  ScoreDetailScreen: {
    ...games,
    fantasy: async (demo) => ({ ...(await games.basketball(demo)), initialTabKey: 'fantasy' }),
  },
  ScoreDetailModal: async (demo) => ({
    ...(await games.football(demo)),
    initialTabKey: 'stats',
    headerButtonType: 'close',
  }),
  ScoreStandingsModal: {
    present: ({ getState }) => ({ sport: 'nfl', season: getState().sportInfo.nfl.season }),
    over: () => ({ sport: 'nfl', season: '2025' }),
  },
  score_breakdown: {
    football: bestOf('RB'),
    defense: bestOf('DEF'),
    basketball: async (demo) => ({
      ...(await bestOf('C', 'Paint Job')(demo)),
      isIneligibleForLockIn: true,
    }),
    // The undefined has to follow the spread, or the stat of the line would win.
    unplayed: async (demo) => ({ ...(await bestOf('QB')(demo)), stat: undefined }),
  },
} satisfies TourSamples<typeof scoreScreens>;
