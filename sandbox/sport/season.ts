import { createRandom } from '../random';
import {
  createSchedule,
  type Fixture,
  GAME_DURATION,
  GAME_SECONDS,
  SEASON,
  SEASON_TYPE,
  SPORT,
  WEEKS,
} from './calendar';
import { createPlayers, isAvailable } from './players';
import { addStats, pointsAllowed, roundToHundredths, withFantasyPoints } from './scoring';
import { type Squad, simulateGame } from './simulate_game';
import type { Category, GameStatus, Player, Snap, StatLine, Stats } from './types';

/** A game whose snaps are known from the start; `shown` of them have happened so far. */
export interface ScriptedGame {
  fixture: Fixture;
  snaps: Snap[];
  shown: number;
  status: GameStatus;
  lastUpdated: number;
  /** Player id → what he has done in this game so far. */
  stats: Map<string, Stats>;
}

export interface SeasonChange {
  games: ScriptedGame[];
  /** Players whose statistics of the week have grown. */
  playerIds: string[];
}

/**
 * A season that is played out beforehand. What has happened of it depends only on `time`, which
 * stands still unless somebody advances it.
 */
export class FootballSeason {
  readonly players = createPlayers();
  readonly games: ScriptedGame[];
  /** Set while time passes by itself. */
  stopPlaying?: () => void;
  private readonly gameByTeamAndWeek = new Map<string, ScriptedGame>();
  /** Player id → what he does in an average game of the season. */
  readonly averages: Map<string, Stats>;
  private readonly listeners = new Set<(change: SeasonChange) => void>();

  constructor(private time: number) {
    this.games = createSchedule(time).map((fixture) => this.script(fixture));
    for (const game of this.games) {
      const { home, away, week } = game.fixture;
      this.gameByTeamAndWeek.set(`${home}:${week}`, game);
      this.gameByTeamAndWeek.set(`${away}:${week}`, game);
    }
    this.averages = this.averageGames();
    this.advance(0);
  }

  /** Lets time pass in the games, tells the listeners what it has changed, and returns that. */
  advance(milliseconds: number): SeasonChange {
    this.time += milliseconds;
    const playerIds = new Set<string>();
    const games = this.games.filter(
      (game) => game.status !== 'complete' && this.catchUp(game, playerIds),
    );
    return this.announce({ games, playerIds: [...playerIds] });
  }

  /** Adds to a player's statistics of a running game, outside what the script holds. */
  credit(game: ScriptedGame, playerId: string, stats: Stats): void {
    const total = game.stats.get(playerId) ?? {};
    addStats(total, stats);
    game.stats.set(playerId, total);
  }

  announce(change: SeasonChange): SeasonChange {
    if (change.games.length > 0 || change.playerIds.length > 0) {
      for (const listener of this.listeners) listener(change);
    }
    return change;
  }

  onChange(listener: (change: SeasonChange) => void): void {
    this.listeners.add(listener);
  }

  gameOf(player: Player | undefined, week: number): ScriptedGame | undefined {
    return this.gameByTeamAndWeek.get(`${player?.team}:${week}`);
  }

  hasPlayed(playerId: string, week: number): boolean {
    const game = this.gameOf(this.players.get(playerId), week);
    return game !== undefined && game.status !== 'pre_game';
  }

  /** What a player did in a week or is expected to do; nothing when he doesn't take part. */
  stats(playerId: string, week: number, category: Category): Stats | undefined {
    const player = this.players.get(playerId);
    const game = this.gameOf(player, week);
    if (!player || !game) return undefined;
    return category === 'stat'
      ? this.actualStats(player, game)
      : this.projectedStats(player, game.fixture);
  }

  line(playerId: string, week: number, category: Category): StatLine | undefined {
    const stats = this.stats(playerId, week, category);
    const player = this.players.get(playerId);
    const fixture = this.gameOf(player, week)?.fixture;
    if (!stats || !player || !fixture) return undefined;
    return {
      ...this.seasonLine(player, category, stats),
      week,
      game_id: fixture.gameId,
      date: fixture.date,
      opponent: fixture.home === player.team ? fixture.away : fixture.home,
    };
  }

  /** The sum of all weeks, with the number of games under `gp`. */
  totals(playerId: string, category: Category): StatLine | undefined {
    const player = this.players.get(playerId);
    const total: Stats = {};
    for (let week = 1; week <= WEEKS; week += 1) {
      const stats = this.stats(playerId, week, category);
      if (stats) addStats(total, { ...stats, gp: 1 });
    }
    if (!player || !total.gp) return undefined;
    for (const key in total) total[key] = roundToHundredths(total[key]);
    return this.seasonLine(player, category, total);
  }

  private seasonLine(player: Player, category: Category, stats: Stats): StatLine {
    return {
      player_id: player.player_id,
      player,
      category,
      sport: SPORT,
      season: SEASON,
      season_type: SEASON_TYPE,
      week: null,
      game_id: null,
      date: null,
      team: player.team,
      opponent: null,
      company: 'sandbox',
      stats,
    };
  }

  private actualStats(player: Player, game: ScriptedGame): Stats | undefined {
    if (game.status === 'pre_game') return undefined;
    const stats = game.stats.get(player.player_id);
    if (player.position !== 'DEF') return stats && withFantasyPoints(stats);
    const latest = game.snaps[game.shown - 1];
    const isHome = player.team === game.fixture.home;
    const points = (isHome ? latest?.awayPoints : latest?.homePoints) ?? 0;
    return withFantasyPoints({ ...stats, ...pointsAllowed(points) });
  }

  private projectedStats(player: Player, fixture: Fixture): Stats | undefined {
    const average = this.averages.get(player.player_id);
    if (!average || !isAvailable(player, fixture.week)) return undefined;
    const favour = 0.85 + 0.3 * createRandom(`${player.player_id}:${fixture.gameId}`)();
    const stats: Stats = {};
    for (const key in average) stats[key] = roundToHundredths(average[key] * favour);
    if (player.position !== 'DEF') return withFantasyPoints(stats);
    return withFantasyPoints({ ...stats, ...pointsAllowed(Math.round(average.pts_allow!)) });
  }

  private script(fixture: Fixture): ScriptedGame {
    const snaps = simulateGame(
      this.squad(fixture.home, fixture.week),
      this.squad(fixture.away, fixture.week),
      createRandom(fixture.gameId),
    );
    const lastUpdated = fixture.startTime;
    return { fixture, snaps, shown: 0, status: 'pre_game', lastUpdated, stats: new Map() };
  }

  private squad(team: string, week: number): Squad {
    const squad: Squad = { team, QB: [], RB: [], WR: [], TE: [], K: [] };
    for (const player of this.players.values()) {
      if (player.team !== team || player.position === 'DEF' || !isAvailable(player, week)) continue;
      squad[player.position as Exclude<keyof Squad, 'team'>].push(player);
    }
    return squad;
  }

  private averageGames(): Map<string, Stats> {
    const totals = new Map<string, { games: Set<string>; stats: Stats }>();
    const add = (playerId: string, gameId: string, stats: Stats) => {
      const total = totals.get(playerId) ?? { games: new Set(), stats: {} };
      total.games.add(gameId);
      addStats(total.stats, stats);
      totals.set(playerId, total);
    };
    for (const { fixture, snaps } of this.games) {
      for (const { credits } of snaps) {
        for (const [playerId, stats] of credits) add(playerId, fixture.gameId, stats);
      }
      const last = snaps.at(-1)!;
      add(fixture.home, fixture.gameId, { pts_allow: last.awayPoints });
      add(fixture.away, fixture.gameId, { pts_allow: last.homePoints });
    }
    return new Map(
      [...totals].map(([playerId, { games, stats }]) => [
        playerId,
        Object.fromEntries(Object.entries(stats).map(([key, sum]) => [key, sum / games.size])),
      ]),
    );
  }

  /** Brings a game to the present moment, notes who took part, and says whether it has changed. */
  private catchUp(game: ScriptedGame, playerIds: Set<string>): boolean {
    const progress = (this.time - game.fixture.startTime) / GAME_DURATION;
    if (progress < 0) return false;
    const before = game.shown;
    const elapsed = progress * GAME_SECONDS;
    while (game.shown < game.snaps.length && game.snaps[game.shown].elapsed <= elapsed) {
      const snap = game.snaps[game.shown];
      for (const [playerId, stats] of snap.credits) {
        this.credit(game, playerId, stats);
        playerIds.add(playerId);
      }
      if (snap.isScoring) playerIds.add(snap.defense);
      game.shown += 1;
    }
    const status = progress >= 1 ? 'complete' : 'in_game';
    const hasChanged = status !== game.status || game.shown !== before;
    game.status = status;
    if (hasChanged) game.lastUpdated = Math.min(this.time, game.fixture.startTime + GAME_DURATION);
    return hasChanged;
  }
}
