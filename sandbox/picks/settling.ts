/*
 * Turns ended games into graded legs, and graded legs into the end of an entry. gradeGames offers
 * each ended game to the entries that aren't canceled, gradePicks grades the open legs on it, and
 * settle then decides the entry. dropPick and decideEntry change legs without a game and finish in
 * the same settle. Legs are replaced by copies while the entry is changed in place, so the new
 * legs must be assigned before settle reads them.
 */
import {
  isValidParlayNumLegs,
  isValidParlayNumTeams,
  type LegLine,
  type Parlay,
  type ParlayLeg,
  priceEntry,
} from '@/rules/picks';
import { toCents } from '@/rules/wallet/money';
import type { World } from '../domain';
import type { SeasonGame } from '../sport/game';
import type { SeasonChange } from '../sport/live';
import type { Season } from '../sport/season';
import { refundEntryFee } from '../wallet/entry_fees';
import { book } from '../wallet/ledger';
import { noteForReport, tellEntry } from './entry_news';
import { feeOf } from './entry_records';
import { pickedStats, readPicked } from './lines';
import { returnProtectedFee } from './protection';

const isOpen = ({ status }: ParlayLeg) => status === 'pending';

/** Whoever has no line in a game that is over or canceled didn't play. */
export function gradeLine(season: Season, game: SeasonGame, line: LegLine) {
  const stats = pickedStats(season, game, line.subject_id, 'stat');
  if (!stats) return { status: 'canceled', result: 'dnp' };
  const reached = readPicked(stats, line.sport, line.wager_type);
  // Positive means that the pick came true. At a line of 20.5, 23 reached is 2.5 for over and -2.5
  // for under; 20 reached at a line of 20 is 0, a push for both.
  const distance =
    line.outcome === 'over' ? reached - line.outcome_value : line.outcome_value - reached;
  const status = distance === 0 ? 'pushed' : distance > 0 ? 'won' : 'lost';
  return { status, result: String(reached) };
}

function gradeLeg(leg: ParlayLeg, status: string, result: string, time: number): ParlayLeg {
  // A leg without a line stays without one. The new metadata replaces what the line carried before
  // instead of being merged into it.
  const line = leg.line && { ...leg.line, closed: true, metadata: { recorded_result: result } };
  return { ...leg, line, status, graded_at: time };
}

/** Ends an entry as soon as its picks allow it, pays it, and tells everybody concerned. */
export function settle(world: World, parlay: Parlay, time = world.now()) {
  // What has ended is never paid or refunded a second time; grades that come in later are only
  // told.
  if (parlay.status !== 'pending') return tellEntry(world, parlay);
  const legs = parlay.legs ?? [];
  const counted = legs.filter(({ status }) => status !== 'canceled' && status !== 'pushed');
  // One loss ends the entry even while other legs are open. It is asked before the validity
  // checks, so a loss stays a loss when canceled legs would have made the entry invalid.
  if (counted.some(({ status }) => status === 'lost')) {
    parlay.status = 'lost';
    returnProtectedFee(world, parlay);
  } else if (!isValidParlayNumLegs(parlay) || !isValidParlayNumTeams(parlay)) {
    parlay.status = 'canceled';
    refundEntryFee(world, parlay.user_id, feeOf(parlay.parlay_id));
  } else {
    // Runs with legs still open too, so the promised payout follows the legs that remain; the win
    // below pays the max_payout set here.
    reprice(parlay, counted);
    if (counted.every(({ status }) => status === 'won')) {
      parlay.status = 'won';
      parlay.graded_multiplier = parlay.max_multiplier;
      const cents = toCents(parlay.max_payout ?? 0);
      const payout = { ...feeOf(parlay.parlay_id), action: 'won', cents, created: time };
      book(world, parlay.user_id, payout);
    }
  }
  tellEntry(world, parlay);
  if (parlay.status === 'won' || parlay.status === 'lost') noteForReport(world, parlay);
}

/** A pick that falls out takes its price along. */
function reprice(parlay: Parlay, counted: readonly ParlayLeg[]) {
  const prices = counted.map(({ line }) => line?.payout_multiplier);
  const { multiplier, payout } = priceEntry(prices, parlay.currency_amount);
  parlay.max_multiplier = multiplier;
  parlay.max_payout = payout;
  // The gain over the stake, to one decimal: a multiplier of 3.47 becomes 2.5.
  parlay.multiplier = Math.round(10 * (multiplier - 1)) / 10;
}

/** Grades the picks of a game that is over; those of an entry that is lost already, too. */
export function gradePicks(world: World, season: Season, game: SeasonGame, parlay: Parlay) {
  // If the clock has moved past the end of the game, the legs still carry the time at which it
  // ended.
  const time = Math.min(world.now(), game.endTime);
  let hasNews = false;
  const legs = parlay.legs?.map((leg) => {
    // Legs graded before pass through unchanged, so grading the same game again changes nothing.
    if (!leg.line || !isOpen(leg) || leg.line.game_id !== game.fixture.gameId) return leg;
    hasNews = true;
    const { status, result } = gradeLine(season, game, leg.line);
    return gradeLeg(leg, status, result, time);
  });
  if (!hasNews) return;
  parlay.legs = legs;
  settle(world, parlay, time);
}

export function gradeGames(world: World, { season, games }: SeasonChange): void {
  const ended = games.filter(({ status }) => status === 'complete' || status === 'canceled');
  if (ended.length === 0) return;
  for (const parlay of world.parlays.values()) {
    // Won and lost entries go on, because a lost one can still have open legs to grade.
    if (parlay.status === 'canceled') continue;
    for (const game of ended) gradePicks(world, season, game, parlay);
  }
}

/** A player of an entry won't play: his pick falls out, and the others go on. */
export function dropPick(world: World, parlay: Parlay) {
  // Without an open leg this is undefined, no leg matches it, and settle runs on unchanged legs.
  const dropped = parlay.legs?.findLast(isOpen);
  parlay.legs = parlay.legs?.map((leg) =>
    leg === dropped ? gradeLeg(leg, 'canceled', 'dnp', world.now()) : leg,
  );
  settle(world, parlay);
}

/** Decides all open picks of an entry at once, without waiting for their games. */
export function decideEntry(world: World, parlay: Parlay, status: 'won' | 'lost' | 'canceled') {
  parlay.legs = parlay.legs?.map((leg) => {
    if (!isOpen(leg) || !leg.line) return leg;
    const { outcome, outcome_value: value } = leg.line;
    // A won over and a lost under both need a number above the line. For 20.5 that gives 21 above
    // and 20 below, for 20 it gives 21 and 19, and below never sinks under 0.
    const isAbove = (outcome === 'over') === (status === 'won');
    // Nobody reaches half a point.
    const reached = isAbove ? Math.floor(value) + 1 : Math.max(0, Math.ceil(value) - 1);
    const result = status === 'canceled' ? 'dnp' : String(reached);
    return gradeLeg(leg, status, result, world.now());
  });
  settle(world, parlay);
}
