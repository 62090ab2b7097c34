import { getSquadSports, LIMITS, type LineGroup } from '@/rules/picks';
import { sumBy } from '@/utils/numbers';
import type { Route, World } from '../domain';
import { createRandom } from '../random';
import { dateOf } from '../sport/dates';
import type { SeasonGame } from '../sport/game';
import { listIn, listOf } from '../sport/route_frame';
import type { Season } from '../sport/season';
import { findSport, presentSeason } from '../sport/sports';
import { openingLines, subjectOf } from './lines';
import { linesOf, linesOfGame } from './market';
import { gradeLine } from './settling';

/**
 * The lines of a sport's games until a day. The first day is left aside: only games to come have
 * lines, and east of America a device is in tomorrow while tonight's games are still ahead.
 */
function linesUntil(world: World, sportKey: string, query: URLSearchParams): LineGroup[] {
  const sport = findSport(sportKey);
  if (!sport) return [];
  const lastDay = query.get('date_to') ?? '9';
  const { games } = presentSeason(world, sport);
  const wanted = new Set(
    games
      .filter(({ fixture }) => dateOf(fixture.startTime) <= lastDay)
      .map(({ fixture }) => fixture.gameId),
  );
  return linesOf(world, sportKey).filter(({ game_id }) => wanted.has(game_id));
}

const available: Route = ({ query }, { world }) => {
  const [first] = (query.get('first_sport')?.split(',') ?? [])
    .map((sport) => linesUntil(world, sport, query))
    .filter((lines) => lines.length > 0);
  return first ?? listOf(query, 'sports').flatMap((sport) => linesUntil(world, sport, query));
};

/** How users split over a line: made up, and the same every time. */
function shareOf(group: LineGroup) {
  const over = 25 + Math.floor(50 * createRandom(group.options[0].line_id)());
  return {
    ...subjectOf(group),
    market_type: group.market_type,
    pick_percentage: { over, under: 100 - over },
  };
}

const gamesOf = ({ games }: Season, { date, week, gameId }: Record<string, string>): SeasonGame[] =>
  games.filter(
    (game) =>
      (gameId && game.fixture.gameId === gameId) ||
      (date && game.date === date) ||
      (week && game.week === Number(week)),
  );

const shares = listIn((season, { params }) =>
  gamesOf(season, params).flatMap((game) => openingLines(season, game).map(shareOf)),
);

const totals = listIn((season, { params }) =>
  gamesOf(season, params).map((game) => ({
    game_id: game.fixture.gameId,
    total_picks: sumBy(openingLines(season, game), ({ pick_stats }) => pick_stats?.counts?.total),
  })),
);

/** The lines that are open while the game is played. */
const runningGame = listIn((season, { params }, world) => {
  const game = season.findGame(params.gameId);
  return game?.status === 'in_game' ? linesOfGame(world, season, game) : [];
});

/** What entries pay that have no price of their own. */
function createOdds() {
  const legs = Array.from({ length: LIMITS.mostLegs - 1 }, (_, index) => index + 2);
  const table = (factor: number) =>
    Object.fromEntries(
      legs.map((count) => [
        count,
        Object.fromEntries(
          Array.from({ length: count }, (_, games) => [
            games + 1,
            Math.round(10 * Math.min(factor ** count, LIMITS.mostMultiplier)) / 10,
          ]),
        ),
      ]),
    );
  return {
    classic: table(1.5),
    all_in: table(1.75),
    all_in_pick_8: { [LIMITS.mostLegs]: LIMITS.mostMultiplier },
  };
}

const LISTED_OUTCOMES = 10;

/** How a player's lines ended, the latest game first. */
const recentOutcomes = listIn((season, { params: { playerId, wagerType } }) =>
  season.games
    .filter(({ status }) => status === 'complete')
    .toReversed()
    .flatMap((game) => {
      const line = openingLines(season, game).find(
        ({ subject_id, wager_type }) => subject_id === playerId && wager_type === wagerType,
      );
      if (!line) return [];
      const [over] = line.options;
      const { status } = gradeLine(season, game, over);
      if (status === 'canceled') return [];
      const outcome = { won: 'over', lost: 'under' }[status as string] ?? '';
      return { game_id: game.fixture.gameId, outcome, outcome_value: over.outcome_value };
    })
    .slice(0, LISTED_OUTCOMES),
);

export const routes: Record<string, Route> = {
  '/lines/available': available,
  '/lines/recommended': ({ query }, { world }) =>
    listOf(query, 'sports').flatMap((sport) =>
      linesUntil(world, getSquadSports().includes(sport) ? sport : '', query)
        .sort(
          (one, other) => (other.pick_stats?.popularity ?? 0) - (one.pick_stats?.popularity ?? 0),
        )
        .slice(0, 10),
    ),
  '/lines/picks/:sport/:seasonType/:season/date/:date': shares,
  '/lines/picks/:sport/:seasonType/:season/week/:week': shares,
  '/lines/picks/:sport/:seasonType/:season/game/:gameId': shares,
  '/lines/pick_totals/:sport/:seasonType/:season/date/:date': totals,
  '/lines/pick_totals/:sport/:seasonType/:season/week/:week': totals,
  '/lines/recent_outcomes/:sport/:playerId/:wagerType': recentOutcomes,
  '/line_groups/in_game/:sport/:seasonType/:season/game/:gameId': runningGame,
  /** Nobody is named for a game beyond those who have lines. */
  '/line_rosters/:sport/:seasonType/:season/game/:gameId': () => [],
  '/payouts': createOdds,
};
