import {
  getStatKeyFromWagerType,
  getWagerTypesForPosition,
  type LineGroup,
  type LineOption,
  type LineSubject,
  type PickOutcome,
  type PlayerOfLine,
  type WagerType,
} from '@/rules/picks';
import { createRandom } from '../random';
import type { SeasonGame } from '../sport/game';
import type { Season } from '../sport/season';
import { roundToHundredths, withSums } from '../sport/stats';
import type { Category, Player, Stats } from '../sport/types';

/** So many of a club have lines, its best first. */
const PLAYERS_A_CLUB = 8;

/** Of what a player hardly ever does, nobody would pick more. */
const LEAST_EXPECTED = 0.35;

/** The `updated_at` of a line that has never changed. */
const UNCHANGED = 1;

/** By game, for all players of both clubs: with these a game opens, whatever becomes of them. */
const LINES = new WeakMap<SeasonGame, LineGroup[]>();

/** What a player did or is expected to do, with the sums that only lines are about. */
export function pickedStats(
  season: Season,
  game: SeasonGame,
  playerId: string,
  category: Category,
): Stats | undefined {
  const stats = season.statsIn(game, playerId, category);
  return stats && withSums(season.sport, stats);
}

/** How much of the statistic of a line that is; what nobody has counted is 0. */
export const readPicked = (stats: Stats, sport: string, wagerType: WagerType): number =>
  stats[getStatKeyFromWagerType(sport, wagerType) ?? ''] ?? 0;

/** A line's id names its place, so that it is found again without an index. */
const idOfLine = (line: LineSubject, outcome: PickOutcome, version: number | string) =>
  [line.sport, line.game_id, line.subject_id, line.wager_type, outcome, version].join(':');

export const readLineId = (lineId: string) => {
  const [sport, gameId] = lineId.split(':');
  return { sport, gameId };
};

/** What a line is about, without all else that it has. */
export const subjectOf = (line: LineSubject): LineSubject => ({
  sport: line.sport,
  season: line.season,
  season_type: line.season_type,
  game_id: line.game_id,
  subject_type: line.subject_type,
  subject_id: line.subject_id,
  wager_type: line.wager_type,
});

/** Both sides of a line at a value. Each version of a line has ids and prices of its own. */
export function drawOptions(
  line: LineSubject,
  subject: PlayerOfLine | undefined,
  value: number,
  version: number | string,
): LineOption[] {
  return (['over', 'under'] as const).map((outcome) => {
    const line_id = idOfLine(line, outcome, version);
    return {
      ...subjectOf(line),
      line_id,
      outcome,
      outcome_type: 'over_under',
      outcome_value: value,
      payout_multiplier: roundToHundredths(1.7 + 0.3 * createRandom(line_id)()),
      subject,
      status: 'active',
    };
  });
}

function makeLine(
  season: Season,
  game: SeasonGame,
  player: Player,
  wagerType: WagerType,
  expected: number,
): LineGroup {
  const { sport } = season;
  const line = {
    sport: sport.key,
    season: season.name,
    season_type: sport.seasonType,
    game_id: game.fixture.gameId,
    subject_type: 'player',
    subject_id: player.player_id,
    wager_type: wagerType,
  };
  const { first_name, last_name, position } = player;
  const team = season.teamIn(game, player) ?? undefined;
  const subject = { first_name, last_name, team, position, sport: sport.key };
  const total = Math.floor(
    400 * createRandom(`${line.game_id}:${player.player_id}:${wagerType}`)(),
  );
  return {
    ...line,
    options: drawOptions(line, subject, Math.floor(expected) + 0.5, UNCHANGED),
    status: 'active',
    updated_at: UNCHANGED,
    pick_stats: { popularity: total, counts: { total } },
    line_type: 'normal',
    game_status: 'pre_game',
    market_type: wagerType,
  };
}

/** The lines with which a game opens: each at its player's projection, to the half. */
export function openingLines(season: Season, game: SeasonGame): LineGroup[] {
  const known = LINES.get(game);
  if (known) return known;
  const { home, away } = game.fixture;
  const lines = [home, away].flatMap((team) =>
    [...season.players.values()]
      .filter((player) => season.teamIn(game, player) === team)
      .flatMap((player) => {
        const stats = pickedStats(season, game, player.player_id, 'proj');
        return stats ? { player, stats } : [];
      })
      .sort((one, other) => (other.stats.pts_picks ?? 0) - (one.stats.pts_picks ?? 0))
      .slice(0, PLAYERS_A_CLUB)
      .flatMap(({ player, stats }) =>
        getWagerTypesForPosition(season.sport.key, player.position).flatMap((wagerType) => {
          const expected = readPicked(stats, season.sport.key, wagerType);
          return expected >= LEAST_EXPECTED
            ? makeLine(season, game, player, wagerType, expected)
            : [];
        }),
      ),
  );
  LINES.set(game, lines);
  return lines;
}

/** Beyond that share of a game its lines are closed: what is left is known too well. */
const LAST_SHARE = 0.9;

/** The same lines while the game runs: what is reached, and what the rest of the game may add. */
export function runningLines(season: Season, game: SeasonGame, version: number): LineGroup[] {
  const share = game.elapsed / season.sport.gameSeconds;
  if (share > LAST_SHARE) return [];
  return openingLines(season, game).map((line) => {
    const { subject_id: playerId, options } = line;
    const [reached, expected] = (['stat', 'proj'] as const).map((category) =>
      readPicked(
        pickedStats(season, game, playerId, category) ?? {},
        season.sport.key,
        line.wager_type,
      ),
    );
    // Rounded up from a half on, so that nothing is offered that has come true already.
    const value = Math.floor(reached + (1 - share) * expected + 0.5) + 0.5;
    return {
      ...line,
      options: drawOptions(line, options[0].subject, value, version),
      updated_at: version,
      game_status: 'in_game',
    };
  });
}
