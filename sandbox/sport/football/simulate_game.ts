/*
 * Plays out a football game as a list of snaps, with the statistics that each one credits.
 * simulateGame keeps the score, the clock and the position of the ball; for every snap it has
 * choosePlay or extraPoint produce a Play and then works out the next situation from its yards,
 * points and turnover flag. All chance comes from the random function passed in, so the same
 * sequence of numbers gives the same game, and one more or one fewer draw changes everything after
 * it. Squads list players in order of preference, and the plays take them by depth.
 */
import { fullName } from '../players';
import type { Moment, Side } from '../sport';
import type { Player, Stats } from '../types';

export const GAME_SECONDS = 3600;

/** Who has the ball, where, and how far it must go. */
export interface Spot {
  offense: string;
  defense: string;
  /** None for the try after a touchdown. */
  down: number | null;
  distance: number;
  /** Yards from the offence to the goal line. */
  yardsToGoal: number;
}

/**
 * The spot is where the snap began, while homePoints and awayPoints already include what it
 * scored.
 */
export interface Snap extends Moment, Spot {
  type: string;
  description: string;
  /** From where it goes on. */
  next?: Spot;
  yardsGained: number;
  isScoring: boolean;
  isOvertime?: boolean;
  /** What the game's clock has counted; missing where that is all that has elapsed. */
  clock?: number;
}

/** Who plays for a club in one game: the available players, the first choice first. */
interface Squad {
  /**
   * Plays use the first quarterback, receiver and kicker without a check, so a club needs at least
   * one of each. Missing backs and tight ends are replaced through pick.
   */
  team: string;
  QB: Player[];
  RB: Player[];
  WR: Player[];
  TE: Player[];
  K: Player[];
}

type Play = Pick<Snap, 'type' | 'description' | 'yardsGained' | 'credits'> & {
  points?: number;
  /**
   * Set whenever the other side gets the ball next, so also for punts, field goals and extra
   * points, made or missed.
   */
  isTurnover?: boolean;
};

interface Situation {
  offense: Squad;
  defense: Squad;
  yardsToGoal: number;
  random: () => number;
}

/**
 * These add up to 0.88; the other 0.12, and the share of any back who is missing, goes to the
 * quarterback.
 */
const RUSHER_SHARES = [0.56, 0.24, 0.08];
const TARGET_SHARES: [position: 'WR' | 'TE' | 'RB', depth: number, share: number][] = [
  ['WR', 0, 0.25],
  ['WR', 1, 0.2],
  ['TE', 0, 0.16],
  ['WR', 2, 0.12],
  ['RB', 0, 0.1],
  ['RB', 1, 0.06],
  ['WR', 3, 0.05],
  ['TE', 1, 0.04],
  ['WR', 4, 0.02],
];

/** Picks by weight; whatever the weights leave over goes to `rest`. */
function pick<Item>(chance: number, items: [Item | undefined, number][], rest: Item): Item {
  // The shares are laid end to end: with 0.56 and 0.24, a chance of 0.7 passes the first and falls
  // below 0.8, which picks the second.
  let threshold = 0;
  for (const [item, share] of items) {
    threshold += share;
    if (chance < threshold) return item ?? rest;
  }
  return rest;
}

/** Mostly short, now and then long; never past the goal line. */
function drawYards(situation: Situation, usual: number, longChance: number): number {
  const { random, yardsToGoal } = situation;
  // Two draws added together average 1, so a play without a long gain brings about the usual yards
  // and at most twice as many.
  const long = random() < longChance ? 10 + random() * 35 : 0;
  return Math.min(yardsToGoal, Math.round((random() + random()) * usual + long));
}

const inYards = (yards: number) => `${yards} ${Math.abs(yards) === 1 ? 'yard' : 'yards'}`;

function rush(situation: Situation): Play {
  const { offense, defense, random, yardsToGoal } = situation;
  const quarterback = offense.QB[0];
  const rusher = pick(
    random(),
    RUSHER_SHARES.map((share, depth) => [offense.RB[depth], share]),
    quarterback,
  );
  // The 2 yards come off after the cap at the goal line, so a run that had reached it can still
  // end short.
  const yards = drawYards(situation, 4, 0.04) - (random() < 0.12 ? 2 : 0);
  const stats: Stats = { rush_att: 1, rush_yd: yards };
  const description = `${fullName(rusher)} runs for ${inYards(yards)}`;
  // A run into the end zone is never fumbled, and no number is drawn for it.
  if (yards < yardsToGoal && random() < 0.01) {
    return {
      type: 'Fumble',
      description: `${description} and fumbles, recovered by ${defense.team}`,
      yardsGained: yards,
      isTurnover: true,
      credits: [
        [rusher.player_id, { ...stats, fum: 1, fum_lost: 1 }],
        [defense.team, { fum_rec: 1 }],
      ],
    };
  }
  const isTouchdown = yards >= yardsToGoal;
  return {
    type: 'Rush',
    description: isTouchdown ? `${description}, TOUCHDOWN` : description,
    yardsGained: yards,
    points: isTouchdown ? 6 : 0,
    credits: [[rusher.player_id, isTouchdown ? { ...stats, rush_td: 1 } : stats]],
  };
}

function pass(situation: Situation): Play {
  const { offense, defense, random, yardsToGoal } = situation;
  const passer = offense.QB[0];
  // One draw decides among four outcomes, so the limits must rise: 6% sacks, 2.3% interceptions,
  // 30.7% incomplete passes and 61% catches.
  const outcome = random();
  if (outcome < 0.06) {
    return {
      type: 'Sack',
      description: `${fullName(passer)} is sacked for a loss of 7 yards`,
      yardsGained: -7,
      credits: [
        [passer.player_id, { pass_sack: 1 }],
        [defense.team, { sack: 1 }],
      ],
    };
  }
  if (outcome < 0.083) {
    return {
      type: 'PassIntercepted',
      description: `${fullName(passer)} is intercepted by ${defense.team}`,
      yardsGained: 0,
      isTurnover: true,
      credits: [
        [passer.player_id, { pass_att: 1, pass_int: 1 }],
        [defense.team, { int: 1 }],
      ],
    };
  }
  const receiver = pick(
    random(),
    TARGET_SHARES.map(([position, depth, share]) => [offense[position][depth], share]),
    offense.WR[0],
  );
  if (outcome < 0.39) {
    return {
      type: 'PassIncomplete',
      description: `${fullName(passer)} misses ${fullName(receiver)}`,
      yardsGained: 0,
      credits: [
        [passer.player_id, { pass_att: 1 }],
        [receiver.player_id, { rec_tgt: 1 }],
      ],
    };
  }
  const yards = drawYards(situation, receiver.position === 'RB' ? 6 : 9.5, 0.08);
  // Yards are capped at the goal line, so reaching it exactly is the touchdown.
  const isTouchdown = yards >= yardsToGoal;
  const passing: Stats = { pass_att: 1, pass_cmp: 1, pass_yd: yards };
  const receiving: Stats = { rec_tgt: 1, rec: 1, rec_yd: yards };
  const description = `${fullName(passer)} to ${fullName(receiver)} for ${inYards(yards)}`;
  return {
    type: 'PassCompleted',
    description: isTouchdown ? `${description}, TOUCHDOWN` : description,
    yardsGained: yards,
    points: isTouchdown ? 6 : 0,
    credits: [
      [passer.player_id, isTouchdown ? { ...passing, pass_td: 1 } : passing],
      [receiver.player_id, isTouchdown ? { ...receiving, rec_td: 1 } : receiving],
    ],
  };
}

const FIELD_GOAL_BANDS: [upTo: number, key: string, chance: number][] = [
  [19, 'fgm_0_19', 0.99],
  [29, 'fgm_20_29', 0.97],
  [39, 'fgm_30_39', 0.92],
  [49, 'fgm_40_49', 0.8],
  [99, 'fgm_50p', 0.65],
];

function fieldGoal({ offense, yardsToGoal, random }: Situation): Play {
  const kicker = offense.K[0];
  // The kick is 17 yards longer than the way to the goal line: from 30 it is 47 yards, in the band
  // 40 to 49 with a chance of 0.8.
  const distance = yardsToGoal + 17;
  const [, band, chance] = FIELD_GOAL_BANDS.find(([upTo]) => distance <= upTo)!;
  const isMade = random() < chance;
  return {
    type: 'FieldGoal',
    description: `${fullName(kicker)} ${isMade ? 'makes' : 'misses'} a ${distance} yard field goal`,
    yardsGained: 0,
    points: isMade ? 3 : 0,
    isTurnover: true,
    credits: [
      [
        kicker.player_id,
        isMade ? { fga: 1, fgm: 1, fgm_yds: distance, [band]: 1 } : { fga: 1, fgmiss: 1 },
      ],
    ],
  };
}

function extraPoint({ offense, random }: Situation): Play {
  const kicker = offense.K[0];
  const isMade = random() < 0.95;
  return {
    type: 'ExtraPoint',
    description: `${fullName(kicker)} ${isMade ? 'makes' : 'misses'} the extra point`,
    yardsGained: 0,
    points: isMade ? 1 : 0,
    isTurnover: true,
    credits: [[kicker.player_id, isMade ? { xpa: 1, xpm: 1 } : { xpa: 1, xpmiss: 1 }]],
  };
}

const punt = ({ offense }: Situation): Play => ({
  type: 'Punt',
  description: `${offense.team} punts`,
  yardsGained: 0,
  isTurnover: true,
  credits: [],
});

function choosePlay(situation: Situation, down: number): Play {
  // A fourth down is always a kick, and both kicks hand the ball over, so the count never gets
  // past 4. Field goals are tried from up to 38 + 17 = 55 yards.
  if (down === 4) return situation.yardsToGoal <= 38 ? fieldGoal(situation) : punt(situation);
  return situation.random() < 0.57 ? pass(situation) : rush(situation);
}

function squadOf({ team, players }: Side): Squad {
  const at = (position: string) => players.filter((player) => player.position === position);
  return { team, QB: at('QB'), RB: at('RB'), WR: at('WR'), TE: at('TE'), K: at('K') };
}

const TRY_FROM = 15;

/** What a snap of an overtime takes, which has no clock. */
const OVERTIME_SNAP_SECONDS = 25;

/** Plays a whole game out, snap by snap. In an overtime, the next to score wins. */
export function simulateGame(
  homeSide: Side,
  awaySide: Side,
  random: () => number,
  hasOvertime = false,
): Snap[] {
  const [home, away] = [squadOf(homeSide), squadOf(awaySide)];
  const snaps: Snap[] = [];
  // Keyed by club code, so the two sides need different codes.
  const points = { [home.team]: 0, [away.team]: 0 };
  let [offense, defense] = random() < 0.5 ? [home, away] : [away, home];
  let elapsed = 0;
  let yardsToGoal = 72;
  let down = 1;
  let distance = 10;
  let isAfterTouchdown = false;
  let overtime = 0;
  const isLevel = () => points[home.team] === points[away.team];

  // A touchdown at the final second still gets its try, and so does one that decides an overtime.
  // Without hasOvertime a level game ends as a tie.
  while (elapsed < GAME_SECONDS || isAfterTouchdown || (hasOvertime && isLevel())) {
    // A try that follows a touchdown in regular time does not start the overtime. Once begun,
    // every snap adds 25 seconds, tries included.
    if (overtime > 0 || (elapsed >= GAME_SECONDS && !isAfterTouchdown)) {
      overtime += OVERTIME_SNAP_SECONDS;
    }
    const spot = { offense: offense.team, defense: defense.team, down, distance, yardsToGoal };
    const last = snaps.at(-1);
    if (last) {
      // The earlier snap learns here where play resumes. A touchdown leaves 0 yards to go, so the
      // try gets its own spot, without a down.
      last.next = isAfterTouchdown
        ? { ...spot, down: null, distance: 0, yardsToGoal: TRY_FROM }
        : spot;
    }
    const situation = { offense, defense, yardsToGoal, random };
    const play: Play = isAfterTouchdown ? extraPoint(situation) : choosePlay(situation, down);
    // A try takes 1 second, another snap 16 to 38. The cap holds elapsed at 3600, and overtime is
    // counted apart.
    elapsed = Math.min(GAME_SECONDS, elapsed + (isAfterTouchdown ? 1 : 16 + random() * 22));
    points[offense.team] += play.points ?? 0;
    snaps.push({
      elapsed: elapsed + overtime,
      isOvertime: overtime > 0,
      ...spot,
      type: play.type,
      description: play.description,
      yardsGained: play.yardsGained,
      isScoring: Boolean(play.points),
      homePoints: points[home.team],
      awayPoints: points[away.team],
      credits: play.credits,
    });

    // Must come before the turnover branch, which skips the rest of the loop; it also clears the
    // flag once the try is over.
    isAfterTouchdown = play.points === 6;
    if (play.isTurnover) {
      [offense, defense] = [defense, offense];
      // The new offence starts 60 to 84 yards out, wherever the ball was lost or kicked.
      yardsToGoal = 60 + Math.floor(random() * 25);
      down = 1;
      distance = 10;
      continue;
    }
    // A sack moves the ball back 7 yards, but never beyond 99 from the goal line.
    yardsToGoal = Math.min(99, yardsToGoal - play.yardsGained);
    const isFirstDown = play.yardsGained >= distance;
    // First and 10 with a gain of 4 becomes second and 6. Within 10 yards of the goal line, a new
    // first down needs just the yards that are left.
    distance = isFirstDown ? Math.min(10, yardsToGoal) : distance - play.yardsGained;
    down = isFirstDown ? 1 : down + 1;
  }
  // After 100 seconds of overtime the last snap, at 3700, moves to 3600, and one at 3600 moves to
  // about 3503 while its clock keeps 3600.
  if (overtime === 0) return snaps;
  // A longer game takes no more of the day: it only goes faster.
  return snaps.map((snap) => ({
    ...snap,
    clock: Math.min(snap.elapsed, GAME_SECONDS),
    elapsed: (snap.elapsed * GAME_SECONDS) / (GAME_SECONDS + overtime),
  }));
}
