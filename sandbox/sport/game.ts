import { hasStarted } from '@/rules/games/game_data';
import { createRandom } from '../random';
import { dateOf } from './dates';
import type { Box, Fixture, Moment, Side, Sport } from './sport';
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
  latest: Moment | undefined;
}

/** How games end, by their scripts' keys: kept across resets, which would play them all again. */
const RESULTS = new Map<string, Standing>();

/** A game that goes as its script says, and is only played out when somebody looks at it. */
export class SeasonGame {
  status: GameStatus;
  lastUpdated: number;
  /** Seconds of playing time gone. */
  private elapsed = 0;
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
    this.lastUpdated = fixture.startTime;
  }

  get date(): string {
    this.day ??= dateOf(this.fixture.startTime);
    return this.day;
  }

  get endTime(): number {
    return this.fixture.startTime + this.sport.gameDuration;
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

  /** Brings the game to a time, and says whether that has changed anything. */
  catchUp(time: number): boolean {
    const { gameDuration, gameSeconds } = this.sport;
    const { isPostponed, startTime } = this.fixture;
    if (this.status === 'complete' || isPostponed || time < startTime) return false;
    const status = time >= this.endTime ? 'complete' : 'in_game';
    const isGoingOn = status === this.status;
    const before = isGoingOn && this.moments.length;
    this.status = status;
    this.elapsed = Math.min(1, (time - startTime) / gameDuration) * gameSeconds;
    if (isGoingOn && this.moments.length === before) return false;
    this.running = undefined;
    this.lastUpdated = Math.min(time, this.endTime);
    return true;
  }

  private play(): Moment[] {
    const { home, away } = this.script.sides();
    const { winner } = this.fixture;
    const random = createRandom(this.script.luck);
    for (;;) {
      const moments = this.sport.play(home, away, random);
      const { homePoints, awayPoints } = moments[moments.length - 1];
      if (!winner || winner === (homePoints > awayPoints ? home : away).team) return moments;
    }
  }

  private sumUp(moments: Moment[]): Standing {
    const box: Box = new Map();
    for (const { credits } of moments) {
      for (const entry of credits) credit(box, entry[0], entry[1]);
    }
    if (moments.length > 0) this.sport.completeBox(box, this.script.sides(), moments);
    return { box, latest: moments.at(-1) };
  }
}
