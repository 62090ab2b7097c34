import { hasStarted } from '@/rules/games/game_data';
import { WEEK } from '../clock';
import { createRandom } from '../random';
import { dateOf } from './dates';
import type { Box, Fixture, Moment, Scoring, Side, Sport } from './sport';
import { credit } from './stats';
import type { GameStatus } from './types';

/** Who plays, and with which luck. Two games with the same `key` go the same way. */
export interface Script {
  key: string;
  luck: string;
  sides(): { home: Side; away: Side };
}

interface Standing {
  box: Box;
  scoring: Scoring;
  first: Moment | undefined;
  latest: Moment | undefined;
}

/** A schedule is out so long before its games, and their records are from then. */
const SCHEDULED_AHEAD = 26 * WEEK;

/** How games end, by their scripts' keys: kept across resets, which would play them all again. */
const RESULTS = new Map<string, Standing>();

/** A game that goes as its script says, and is only played out when somebody looks at it. */
export class SeasonGame {
  status: GameStatus;
  lastUpdated: number;
  /** When it was last called off or given another date. */
  rescheduledAt?: number;
  /** Seconds of playing time gone. */
  elapsed = 0;
  /** Somebody follows it play by play, however far the clock leaps. */
  isFollowed = false;
  private allMoments?: Moment[];
  private running?: Standing;
  private day?: string;

  constructor(
    private readonly sport: Sport,
    readonly week: number,
    readonly fixture: Fixture,
    private readonly script: Script,
  ) {
    this.status = fixture.isPostponed ? 'postponed' : 'pre_game';
    this.lastUpdated = fixture.startTime - SCHEDULED_AHEAD;
  }

  /** The same for games that go the same way, in this world or another. */
  get course(): string {
    return this.script.key;
  }

  get date(): string {
    this.day ??= dateOf(this.fixture.startTime);
    return this.day;
  }

  get endTime(): number {
    return this.fixture.startTime + this.sport.gameDuration;
  }

  get isCalledOff(): boolean {
    return this.status === 'postponed' || this.status === 'canceled';
  }

  /** From now on it isn't played, or it is ahead again at another time. */
  reschedule(now: number, plan: 'postponed' | 'canceled' | number): void {
    const isAhead = typeof plan === 'number';
    this.status = isAhead ? 'pre_game' : plan;
    if (isAhead) this.fixture.startTime = plan;
    this.day = undefined;
    this.elapsed = 0;
    this.running = undefined;
    this.lastUpdated = Math.max(now, this.lastUpdated + 1);
    this.rescheduledAt = this.lastUpdated;
  }

  /** What has happened so far. */
  get moments(): Moment[] {
    if (!hasStarted(this)) return [];
    this.allMoments ??= this.play();
    return this.allMoments.filter(({ elapsed }) => elapsed <= this.elapsed);
  }

  /** The box and the latest moment as they are now. */
  get standing(): Standing {
    if (this.status === 'complete') return this.result;
    this.running ??= this.sumUp(this.moments);
    return this.running;
  }

  /** The same at the end, also of a game that is still to come. */
  get result(): Standing {
    const result = RESULTS.get(this.script.key) ?? this.sumUp(this.allMoments ?? this.play());
    RESULTS.set(this.script.key, result);
    return result;
  }

  get scoring(): Scoring {
    return this.standing.scoring;
  }

  /** Who wins in the end; nobody when it is a tie. */
  get winner(): string | undefined {
    const { home, away, winner } = this.fixture;
    if (winner) return winner;
    const { homePoints = 0, awayPoints = 0 } = this.result.latest ?? {};
    if (homePoints === awayPoints) return undefined;
    return homePoints > awayPoints ? home : away;
  }

  /**
   * Brings the game to a time, and says whether that has changed anything. While nobody is watching,
   * only its beginning and its end do, and it needn't be played out yet.
   */
  catchUp(time: number, isWatched = true): boolean {
    const { gameDuration, gameSeconds } = this.sport;
    const { startTime } = this.fixture;
    if (this.status === 'complete' || this.isCalledOff || time < startTime) return false;
    const status = time >= this.endTime ? 'complete' : 'in_game';
    const isGoingOn = status === this.status;
    const before = isGoingOn && isWatched && this.moments.length;
    this.status = status;
    this.elapsed = Math.min(1, (time - startTime) / gameDuration) * gameSeconds;
    if (isGoingOn && isWatched && this.moments.length === before) return false;
    this.running = undefined;
    this.lastUpdated = Math.min(time, this.endTime);
    return isWatched || !isGoingOn;
  }

  private play(): Moment[] {
    const { home, away } = this.script.sides();
    const { winner } = this.fixture;
    const random = createRandom(this.script.luck);
    for (;;) {
      const moments = this.sport.play(home, away, random);
      const { homePoints, awayPoints } = moments[moments.length - 1];
      if (!winner) return moments;
      if (homePoints === awayPoints) continue;
      if (winner === (homePoints > awayPoints ? home : away).team) return moments;
    }
  }

  private sumUp(moments: Moment[]): Standing {
    const box: Box = new Map();
    for (const { credits } of moments) {
      for (const entry of credits) credit(box, entry[0], entry[1]);
    }
    if (moments.length > 0) this.sport.completeBox(box, this.script.sides(), moments);
    return { box, scoring: this.scoringOf(moments), first: moments[0], latest: moments.at(-1) };
  }

  private scoringOf(moments: Moment[]): Scoring {
    const scoring: Scoring = { home: [], away: [] };
    let [home, away] = [0, 0];
    for (const moment of moments) {
      const period = this.sport.periodOf?.(moment);
      if (period === undefined) break;
      while (scoring.home.length <= period) {
        scoring.home.push(0);
        scoring.away.push(0);
      }
      scoring.home[period] += moment.homePoints - home;
      scoring.away[period] += moment.awayPoints - away;
      [home, away] = [moment.homePoints, moment.awayPoints];
    }
    return scoring;
  }
}
