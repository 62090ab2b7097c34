import { hasStarted } from '@/rules/games/game_data';
import { seasonsAYear, shiftSeason } from '@/rules/league';
import { clamp } from '@/utils/numbers';
import { createRandom } from '../random';
import { type Phase, weekOfPhase } from './calendar';
import { type ClubTrade, planTrade, teamAt } from './club_trade';
import { type Script, SeasonGame } from './game';
import { isAvailable, playersOf } from './players';
import type { Box, Fixture, Side, Sport, Team } from './sport';
import { credit, scaleStats, withFantasyPoints } from './stats';
import type { Category, Player, Stats } from './types';

const WEEKS_A_YEAR = 52;

/** What is known of seasons, by their courses: kept across resets, which would work it all out again. */
const KNOWN = new Map<string, Map<string, unknown>>();

const sortByStart = (games: SeasonGame[]) =>
  games.sort((first, second) => first.fixture.startTime - second.fixture.startTime);

interface SeasonStart {
  /** When the world begins, and where the sport's present season stands then. */
  now: number;
  phase?: Phase;
  seasonsBack: number;
}

/** One season of one sport. What has happened of it depends only on the time it has caught up with. */
export class Season {
  readonly name: string;
  readonly players: Map<string, Player>;
  /** In the order of their starts. */
  readonly games: SeasonGame[] = [];
  /** 0 before the season, and one more than the sport has weeks after it. */
  week = 0;
  /** Counts the changes of statistics, for those who keep what they have worked out. */
  version = 0;
  readonly trade?: ClubTrade;

  private time = Number.NEGATIVE_INFINITY;
  /** By week, from week 0 on. */
  readonly weekEnds: number[] = [];
  private readonly teamsByCode: Map<string, Team>;
  private readonly gamesById = new Map<string, SeasonGame>();
  private readonly gamesByTeamAndWeek = new Map<string, SeasonGame[]>();
  private known?: Map<string, unknown>;
  /** The week from which the players' injuries are told. */
  private readonly injuryWeek: number;
  private readonly isEarlier: boolean;

  constructor(
    readonly sport: Sport,
    { now, phase, seasonsBack }: SeasonStart,
  ) {
    this.name = shiftSeason(sport.season, -seasonsBack);
    this.isEarlier = seasonsBack > 0;
    this.teamsByCode = new Map(sport.teams.map((team) => [team.team, team]));
    const yearsBack = seasonsBack / seasonsAYear(this.name);
    // Newcomers fill their clubs' sides in earlier seasons too, but nothing is told of them there.
    const known = playersOf(sport).filter((one) => one.age === null || one.years_exp >= yearsBack);
    this.players = new Map(known.map((player) => [player.player_id, { ...player }]));
    const presentWeek = weekOfPhase(sport, phase) + yearsBack * WEEKS_A_YEAR;
    this.injuryWeek = presentWeek;
    for (let week = 0; week <= sport.weeks; week += 1) {
      const plan = sport.planWeek({ season: this.name, week, now, weeksAway: week - presentWeek });
      this.weekEnds.push(plan.end);
      if (plan.trade) this.trade = planTrade(plan.trade, known);
      if (week > 0 || sport.hasPlayInWeek) this.addWeek(week, plan.fixtures);
    }
  }

  /** A tournament's play-in comes before its first week. */
  get firstWeek(): number {
    return this.sport.hasPlayInWeek ? 0 : 1;
  }

  /** The week that leagues are in: the first before the season, the last after it. */
  get leg(): number {
    return clamp(this.week, 1, this.sport.weeks);
  }

  /** When a game next starts or ends, or the week turns; nothing once the season is over. */
  get nextEvent(): number | undefined {
    const times = this.games
      .filter(({ week }) => week <= this.week)
      .flatMap(({ fixture, endTime }) => [fixture.startTime, endTime]);
    const weekEnd = this.weekEnds.at(this.week);
    return weekEnd && Math.min(weekEnd, ...times.filter((time) => time > this.time));
  }

  /** Brings the season to a time, never back, and returns the games that have changed. */
  catchUp(time: number, isWatched = true): SeasonGame[] {
    if (time <= this.time) return [];
    this.time = time;
    this.week = this.weekEnds.filter((end) => end <= time).length;
    for (const playerId of this.trade?.moves.keys() ?? []) {
      const player = this.players.get(playerId)!;
      player.team = teamAt(this.trade, player, time);
    }
    const changed = this.games.filter((game) => game.catchUp(time, isWatched));
    if (changed.length > 0) this.version += 1;
    return changed;
  }

  /** The same for projections, which follow a player to his new club. */
  onceExpected<Value>(name: string, workOut: () => Value): Value {
    const hasTraded = this.trade !== undefined && this.time >= this.trade.time;
    return this.once(hasTraded ? `${name} after the trade` : name, workOut);
  }

  /**
   * Works out once for all worlds what follows from how the season's games go, whatever the time.
   * Nobody may change it.
   */
  once<Value>(name: string, workOut: () => Value): Value {
    if (!this.known) {
      const course = [this.isEarlier, ...this.games.map((game) => game.course)].join();
      this.known = KNOWN.get(course) ?? new Map();
      KNOWN.set(course, this.known);
    }
    if (!this.known.has(name)) this.known.set(name, workOut());
    return this.known.get(name) as Value;
  }

  findTeam = (code: string) => this.teamsByCode.get(code);

  findGame(gameId: string | null | undefined): SeasonGame | undefined {
    return this.gamesById.get(gameId ?? '');
  }

  /** A game that has another date has another place among its clubs' games, too. */
  reschedule(game: SeasonGame, ...change: Parameters<SeasonGame['reschedule']>): void {
    game.reschedule(...change);
    for (const games of [this.games, ...this.gamesByTeamAndWeek.values()]) sortByStart(games);
  }

  /** The sides of a game that earlier games have still to decide. */
  openSidesOf({ fixture: { after } }: SeasonGame) {
    return (['home', 'away'] as const).filter(
      (side) => after?.[side] && this.findGame(after[side])?.status !== 'complete',
    );
  }

  /** A club's games of a week, in their order. */
  gamesOfClub(team: string | null | undefined, week: number): SeasonGame[] {
    return this.gamesByTeamAndWeek.get(`${team}:${week}`) ?? [];
  }

  /** A player's games of a week, in their order: his club's, and before a trade his former club's. */
  gamesOf(playerId: string, week: number): SeasonGame[] {
    const player = this.players.get(playerId);
    const move = this.trade?.moves.get(playerId);
    if (!player || !move) return this.gamesOfClub(player?.team, week);
    return [move.from, move.to].flatMap((team) =>
      this.gamesOfClub(team, week).filter((game) => this.teamIn(game, player) === team),
    );
  }

  /** The club for which he plays a game, as far as anybody knows yet. */
  teamIn({ fixture }: SeasonGame, player: Player): string | null {
    return teamAt(this.trade, player, Math.min(fixture.startTime, this.time));
  }

  /** Whether a player's week is settled: by the last game, or the first where they all count. */
  hasPlayed(playerId: string, week: number): boolean {
    const games = this.gamesOf(playerId, week).filter(({ isCalledOff }) => !isCalledOff);
    const game = this.sport.countsEveryGame ? games.at(0) : games.at(-1);
    return hasStarted(game);
  }

  /** What a player did in a game or is expected to do; nothing when he doesn't take part. */
  statsIn(game: SeasonGame, playerId: string, category: Category): Stats | undefined {
    if (category === 'stat' && game.status !== 'complete') return this.scored(playerId, game);
    // Projections, and statistics of games that are over.
    const known = this.once(
      `${category} ${game.course}`,
      () => new Map<string, Stats | undefined>(),
    );
    if (!known.has(playerId)) {
      known.set(
        playerId,
        category === 'stat' ? this.scored(playerId, game) : this.project(playerId, game),
      );
    }
    return known.get(playerId);
  }

  /** The same of the latest game of the week for which there is something to tell. */
  stats(playerId: string, week: number, category: Category): Stats | undefined {
    for (const game of this.gamesOf(playerId, week).toReversed()) {
      const stats = this.statsIn(game, playerId, category);
      if (stats) return stats;
    }
    return undefined;
  }

  /** Player id → what he does in an average game, judged by the first weeks. */
  get averages(): Box {
    return this.once('averages', () => this.sumUpAverages());
  }

  private sumUpAverages(): Box {
    const totals: Box = new Map();
    const { usualWeek, weeksOfAverages } = this.sport;
    const lastWeek = weeksOfAverages ?? Math.max(1, usualWeek - 1);
    for (const game of this.games.filter(({ week }) => week <= lastWeek)) {
      game.result.box.forEach((stats, playerId) => {
        credit(totals, playerId, stats);
        credit(totals, playerId, { gp: 1 });
      });
    }
    return new Map(
      [...totals].map(([playerId, { gp, ...sums }]) => [playerId, scaleStats(sums, 1 / gp)]),
    );
  }

  private scored(playerId: string, game: SeasonGame): Stats | undefined {
    const stats = game.standing.box.get(playerId);
    return stats && withFantasyPoints(this.sport, stats);
  }

  private project(playerId: string, { week, fixture }: SeasonGame): Stats | undefined {
    const average = this.averages.get(playerId);
    const player = this.players.get(playerId);
    if (!average || !player || !this.isFit(player, week)) return undefined;
    if (this.sport.playsIn?.(player, fixture) === false) return undefined;
    const luck = createRandom(`${playerId}:${week}:${fixture.home}:${fixture.away}`)();
    const stats = scaleStats(average, 0.85 + 0.3 * luck);
    return withFantasyPoints(this.sport, this.sport.correctProjection?.(stats) ?? stats);
  }

  /** Today's injuries did not keep anybody out of an earlier season. */
  private isFit(player: Player, week: number): boolean {
    return this.isEarlier || isAvailable(player, week - this.injuryWeek);
  }

  private addWeek(week: number, fixtures: Fixture[]): void {
    const games = fixtures.map(
      (fixture, index) =>
        new SeasonGame(this.sport, week, fixture, this.scriptOf(week, index, fixture)),
    );
    for (const game of sortByStart(games)) {
      this.games.push(game);
      this.gamesById.set(game.fixture.gameId, game);
      for (const team of [game.fixture.home, game.fixture.away]) {
        const key = `${team}:${week}`;
        this.gamesByTeamAndWeek.set(key, [...(this.gamesByTeamAndWeek.get(key) ?? []), game]);
      }
    }
  }

  private scriptOf(week: number, index: number, fixture: Fixture): Script {
    const { home, away, startTime } = fixture;
    const side = (team: string): Side => ({
      team,
      players: playersOf(this.sport).filter(
        (one) =>
          teamAt(this.trade, one, startTime) === team &&
          this.isFit(one, week) &&
          this.sport.playsIn?.(one, fixture) !== false,
      ),
    });
    const luck = `${this.sport.key}:${this.name}:${week}:${index}`;
    return {
      key: `${luck}:${home}:${away}:${this.injuryWeek}`,
      luck,
      sides: () => ({ home: side(home), away: side(away) }),
    };
  }
}
