import type { SeasonGame } from './game';
import type { Season } from './season';
import type { Worth } from './sport';
import { addStats, hasLeagues, scaleStats, withRates } from './stats';
import type { Category, Player, StatLine, Stats } from './types';

/** A player's line of a game, with his ranks among the lines of its week. */
export function gameLine(season: Season, game: SeasonGame, playerId: string, category: Category) {
  const line = plainGameLine(season, game, playerId, category);
  return line && withRanks(season, line);
}

export const weekLines = (season: Season, playerId: string, week: number, category: Category) =>
  season
    .gamesOf(playerId, week)
    .flatMap((game) => gameLine(season, game, playerId, category) ?? []);

/** The sum of his games, with his ranks in the season. */
export function seasonLine(season: Season, playerId: string, category: Category) {
  const line = plainSeasonLine(season, playerId, category);
  return line && withRanks(season, line);
}

function plainGameLine(
  season: Season,
  game: SeasonGame,
  playerId: string,
  category: Category,
): StatLine | undefined {
  const player = season.players.get(playerId);
  const stats = season.statsIn(game, playerId, category);
  if (!player || !stats) return undefined;
  const team = season.teamIn(game, player);
  return { ...lineOf(season, player, category, stats), ...placeOfGame(game, team), team };
}

export const placeOfGame = ({ week, date, fixture }: SeasonGame, team: string | null) => ({
  week,
  game_id: fixture.gameId,
  date,
  opponent: fixture.home === team ? fixture.away : fixture.home,
});

function plainSeasonLine(season: Season, playerId: string, category: Category) {
  const player = season.players.get(playerId);
  const total: Stats = {};
  for (let week = season.firstWeek; week <= season.sport.weeks; week += 1) {
    for (const game of season.gamesOf(playerId, week)) {
      addStats(total, season.statsIn(game, playerId, category) ?? {});
    }
  }
  return player && total.gp ? lineOf(season, player, category, scaleStats(total, 1)) : undefined;
}

export const lineOf = (
  season: Season,
  player: Player,
  category: Category,
  stats: Stats,
): StatLine => ({
  player_id: player.player_id,
  player,
  category,
  sport: season.sport.key,
  season: season.name,
  season_type: season.sport.seasonType,
  week: null,
  game_id: null,
  date: null,
  team: player.team,
  opponent: null,
  company: 'sandbox',
  stats,
});

interface Ranking {
  version: number;
  /** By `keyOf` a line. */
  ranks: Map<string, Stats>;
}

const RANKINGS = new WeakMap<Season, Map<string, Ranking>>();

const keyOf = (line: StatLine) => `${line.player_id}:${line.game_id}`;

function withRanks(season: Season, line: StatLine): StatLine {
  const { category, week } = line;
  if (!hasLeagues(season.sport)) return { ...line, stats: withRates(season.sport, line.stats) };
  const rankings = RANKINGS.get(season) ?? new Map<string, Ranking>();
  RANKINGS.set(season, rankings);
  const version = category === 'stat' ? season.version : 0;
  let ranking = rankings.get(`${category}:${week}`);
  if (ranking?.version !== version) {
    const workOut = () => rank(season, category, week);
    const isLasting = category === 'proj' && week === null;
    ranking = { version, ranks: isLasting ? season.onceExpected('ranks', workOut) : workOut() };
    rankings.set(`${category}:${week}`, ranking);
  }
  return {
    ...line,
    stats: { ...withRates(season.sport, line.stats), ...ranking.ranks.get(keyOf(line)) },
  };
}

/** The places of a week's or the season's lines, among all and within each position. */
function rank(season: Season, category: Category, week: number | null): Map<string, Stats> {
  const { scorings, draftOrders } = season.sport;
  const entries = [...season.players.keys()]
    .flatMap((playerId) =>
      week === null
        ? plainSeasonLine(season, playerId, category)
        : season
            .gamesOf(playerId, week)
            .map((game) => plainGameLine(season, game, playerId, category)),
    )
    .flatMap((line) => (line ? { line, places: {} as Stats } : []));

  function place(key: string, worthOf: Worth) {
    const counts: Stats = {};
    const ranked = entries
      .map((entry) => ({ entry, worth: worthOf(entry.line.stats, entry.line.player) }))
      .sort((first, second) => second.worth - first.worth);
    ranked.forEach(({ entry: { line, places } }, index) => {
      const { position } = line.player;
      counts[position] = (counts[position] ?? 0) + 1;
      places[key] = index + 1;
      places[`pos_${key}`] = counts[position];
    });
  }

  for (const name in scorings) place(`rank_${name}`, (stats) => stats[`pts_${name}`]);
  const orders = category === 'proj' ? draftOrders[week === null ? 'season' : 'week'] : {};
  for (const [name, worthOf] of Object.entries(orders)) place(`adp_${name}`, worthOf);
  return new Map(entries.map(({ line, places }) => [keyOf(line), places]));
}
