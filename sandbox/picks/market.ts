import {
  daysAdvancedToShowGamesWithoutLines,
  getUniqueIdForLineGroup,
  type LineGroup,
} from '@/rules/picks';
import { DAY, SECOND } from '../clock';
import { Refusal, type World } from '../domain';
import { chooseByWeight, createRandom } from '../random';
import type { SeasonGame } from '../sport/game';
import type { SeasonChange } from '../sport/live';
import type { Season } from '../sport/season';
import { findSport, presentSeason } from '../sport/sports';
import { drawOptions, openingLines, readLineId, runningLines } from './lines';

/** The lines of one game as they stand now, by key. */
type Board = Map<string, LineGroup>;

const toBoard = (lines: LineGroup[]): Board =>
  new Map(lines.map((group) => [getUniqueIdForLineGroup(group), group]));

const readValue = ({ options }: LineGroup) => options[0].outcome_value;

interface Market {
  season: Season;
  /** Only of games whose lines somebody has asked for. */
  boards: Map<SeasonGame, Board>;
  /** The last step of the world's time in which lines have moved by themselves. */
  step: number;
}

declare module '../domain' {
  interface WorldRecords {
    /** By sport, from the moment on at which somebody asks for its lines. */
    markets: Map<string, Market>;
  }
  interface Setup {
    /** Every so many seconds some lines of each sport move; without it they all stand still. */
    marketPace?: number;
  }
}

export type LineChange = 'move' | 'reissue' | 'suspend' | 'close' | 'reopen';

const TICK = SECOND;
const CHANGES_A_STEP = 6;

/** After a leap of the clock only the latest steps are played: a line shows only where it ended. */
const MOST_STEPS = 20;

/** What happens to a line that is open, and how often; what is halted comes back. */
const USUAL_CHANGES: [LineChange, number][] = [
  ['move', 14],
  ['reissue', 3],
  ['suspend', 2],
  ['close', 1],
];

const topicOf = ({ sport, season, season_type, game_id, game_status }: LineGroup) =>
  game_status === 'in_game'
    ? `dfs:line_group_updates.in_game.v2:${sport}_${season_type}_${season}_${game_id}`
    : 'dfs:line_group_updates.pre_game.v1:all';

function tellLine(world: World, group: LineGroup) {
  const event = group.status === 'closed' ? 'line.closed' : 'line.updated';
  world.publish(topicOf(group), event, group);
}

function marketOf(world: World, season: Season): Market {
  const known = world.markets.get(season.sport.key);
  if (known) return known;
  const market: Market = { season, boards: new Map(), step: stepOf(world) };
  world.markets.set(season.sport.key, market);
  if (world.setup.marketPace) world.repeat(TICK, () => moveByItself(world, market));
  return market;
}

/** What a line becomes; the later copy always has the greater `updated_at`. */
function changed(world: World, group: LineGroup, change: LineChange, by = 0): LineGroup {
  const version = Math.max(world.now(), Number(group.updated_at) + 1);
  const [{ subject, outcome_value: value }] = group.options;
  const withStatus = (status: LineGroup['status'], options = group.options): LineGroup => ({
    ...group,
    status,
    updated_at: version,
    options: options.map((option) => ({ ...option, status })),
  });
  switch (change) {
    case 'move':
      return withStatus('active', drawOptions(group, subject, Math.max(0.5, value + by), version));
    case 'reissue':
      return withStatus(
        'active',
        drawOptions(group, subject, value, version).map((option, index) => ({
          ...option,
          payout_multiplier: group.options[index].payout_multiplier,
        })),
      );
    case 'suspend':
      return withStatus('suspended');
    case 'close':
      return withStatus('closed');
    case 'reopen':
      return withStatus('active');
  }
}

/** Changes a line and tells everybody who follows it. */
export function changeLine(world: World, group: LineGroup, change: LineChange, by = 1): LineGroup {
  const market = world.markets.get(group.sport);
  const game = market?.season.findGame(group.game_id);
  const next = changed(world, group, change, by);
  if (game) market?.boards.get(game)?.set(getUniqueIdForLineGroup(group), next);
  tellLine(world, next);
  return next;
}

function stepOf(world: World): number {
  const { marketPace, now } = world.setup;
  return marketPace ? Math.floor((world.now() - now) / (marketPace * SECOND)) : 0;
}

/** In steps of the world's time, each with its own luck: a market stands still while the clock does. */
export function moveByItself(world: World, market: Market) {
  const latest = stepOf(world);
  for (let step = Math.max(market.step + 1, latest - MOST_STEPS); step <= latest; step += 1) {
    const random = createRandom(`market:${market.season.sport.key}:${step}`);
    const lines = [...market.boards.values()].flatMap((board) => [...board.values()]);
    for (const group of lines) {
      if (group.status !== 'active' && random() < 0.25) changeLine(world, group, 'reopen');
    }
    const open = lines.filter(({ status }) => status === 'active');
    for (let count = Math.min(CHANGES_A_STEP, open.length); count > 0; count -= 1) {
      const [group] = open.splice(Math.floor(random() * open.length), 1);
      const [change] = chooseByWeight(random, USUAL_CHANGES, ([, weight]) => weight);
      changeLine(world, group, change, random() < 0.5 ? -1 : 1);
    }
  }
  market.step = latest;
}

const hasLines = (season: Season, game: SeasonGame, now: number) =>
  game.status === 'pre_game' &&
  game.fixture.startTime < now + daysAdvancedToShowGamesWithoutLines(season.sport.key) * DAY &&
  season.openSidesOf(game).length === 0;

/** After a game was called off they come back, newer than those that were closed. */
const comingLines = (season: Season, game: SeasonGame): LineGroup[] =>
  openingLines(season, game).map((line) => ({
    ...line,
    updated_at: game.rescheduledAt ?? line.updated_at,
  }));

function boardOf(world: World, season: Season, game: SeasonGame): Board {
  const { boards } = marketOf(world, season);
  const known = boards.get(game);
  if (known) return known;
  const lines = hasLines(season, game, world.now())
    ? comingLines(season, game)
    : game.status === 'in_game'
      ? runningLines(season, game, world.now())
      : [];
  const board = toBoard(lines);
  if (lines.length > 0) boards.set(game, board);
  return board;
}

const isListed = ({ status }: LineGroup) => status !== 'closed';

/** The lines of a game as a list shows them. */
export const linesOfGame = (world: World, season: Season, game: SeasonGame): LineGroup[] =>
  [...boardOf(world, season, game).values()].filter(isListed);

/** The lines of a sport's coming games; a sport costs nothing until somebody asks. */
export function linesOf(world: World, sportKey: string): LineGroup[] {
  const sport = findSport(sportKey);
  if (!sport) return [];
  const season = presentSeason(world, sport);
  return season.games
    .filter((game) => hasLines(season, game, world.now()))
    .flatMap((game) => linesOfGame(world, season, game));
}

/** The present line with that id, before or during its game. */
export function findOfferedLine(world: World, lineId: string) {
  const { sport: sportKey, gameId } = readLineId(lineId);
  const sport = findSport(sportKey);
  const season = sport && presentSeason(world, sport);
  const game = season?.findGame(gameId);
  if (!season || !game) return undefined;
  for (const group of linesOfGame(world, season, game)) {
    const option = group.options.find(({ line_id }) => line_id === lineId);
    if (option) return { group, option };
  }
  return undefined;
}

/** A start closes a game's lines and opens its running ones, which follow what the players do. */
export function followGames(world: World, { season, games, players }: SeasonChange): void {
  const market = world.markets.get(season.sport.key);
  if (market?.season !== season) return;
  const concerned = new Set([...games, ...players.map(({ game }) => game)]);
  for (const game of concerned) {
    const board = market.boards.get(game);
    if (!board || game.status === 'pre_game') continue;
    const next =
      game.status === 'in_game' ? toBoard(runningLines(season, game, world.now())) : new Map();
    for (const [key, group] of board) {
      const successor = next.get(key);
      if (group.game_status !== 'in_game' || !successor) {
        if (isListed(group)) tellLine(world, changed(world, group, 'close'));
      } else if (group.status !== 'active' || readValue(group) === readValue(successor)) {
        next.set(key, group);
      } else {
        tellLine(world, successor);
      }
    }
    if (next.size > 0) market.boards.set(game, next);
    else market.boards.delete(game);
  }
}

/** Two sports that have games on every day. */
const USUAL_SPORTS = ['nfl', 'nba'];

/** The lines of a player, by his name or id, wherever he has any. */
export function findLinesOfPlayer(world: World, player: string, wagerType?: string): LineGroup[] {
  for (const sport of [...USUAL_SPORTS, ...world.markets.keys()]) linesOf(world, sport);
  const lines = [...world.markets.values()]
    .flatMap(({ boards }) => [...boards.values()])
    .flatMap((board) => [...board.values()])
    .filter(({ subject_id, wager_type, options: [{ subject }] }) => {
      const names = [subject_id, `${subject?.first_name} ${subject?.last_name}`];
      return names.includes(player) && (!wagerType || wager_type === wagerType);
    });
  if (lines.length === 0) throw new Refusal(`There is no such line of "${player}".`, 'not_found');
  return lines;
}
