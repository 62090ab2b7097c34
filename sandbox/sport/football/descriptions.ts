/*
 * Turns snaps and scores into the records and sentences that are shown for a football game. A
 * game's record is built in layers, where a later spread overrides an earlier one: score, periods
 * and weather first, then the moment and the timeouts while the game runs, and the halftime values
 * last. Single plays and the moment share the clock reading and the field position. Nothing is
 * stored here, so the same snap and elapsed time give the same timeouts and position again.
 */
import { counted } from '@/utils/text';
import { hashText } from '../../random';
import { isHalftime, readGameClock } from '../game_clock';
import type { GameView, Scoring } from '../sport';
import type { Player, Stats } from '../types';
import { GAME_SECONDS, type Snap, type Spot } from './simulate_game';
import { describeWeather } from './weather';

const PERIODS = ['quarter1', 'quarter2', 'quarter3', 'quarter4', 'overtime'];

/**
 * In a game with overtime, elapsed has been squeezed to fit the usual length, so the reading goes
 * by clock where a snap has one. An overtime snap is period 5, whatever the clock reads.
 */
export function readSnapClock({ elapsed, clock = elapsed, isOvertime }: Snap) {
  const reading = readGameClock(clock, GAME_SECONDS);
  if (!isOvertime) return reading;
  return {
    ...reading,
    period: PERIODS.length,
    fields: { ...reading.fields, quarter_name: 'OT' },
  };
}

const describePeriods = (scoring: Scoring) => ({
  is_overtime: scoring.home.length === PERIODS.length,
  ...Object.fromEntries(
    (['home', 'away'] as const).flatMap((side) =>
      scoring[side].map((points, period) => [`${side}_score_${PERIODS[period]}`, points]),
    ),
  ),
});

/** Nobody has the ball. */
const HALFTIME = {
  quarter: 'HALF',
  time_remaining: '00:00',
  possession: null,
  red_zone: false,
  down: null,
  yard_line: null,
};

export const describeGame = (
  { fixture, status, elapsed, scoring }: GameView,
  latest: Snap | undefined,
) => ({
  home_team: fixture.home,
  away_team: fixture.away,
  home_score: latest?.homePoints ?? 0,
  away_score: latest?.awayPoints ?? 0,
  ...describePeriods(scoring),
  ...describeWeather(fixture),
  ...(status === 'in_game' && latest
    ? { ...describeMoment(latest), ...describeTimeouts(fixture.gameId, elapsed) }
    : undefined),
  ...(status === 'in_game' &&
    latest &&
    isHalftime(elapsed, latest.elapsed, GAME_SECONDS) &&
    HALFTIME),
});

const TIMEOUTS = 3;
const HALF_SECONDS = GAME_SECONDS / 2;

/** What each side has left of a half's three. When it takes them is drawn by lot, mostly late. */
function describeTimeouts(gameId: string, elapsed: number) {
  // Half and share of it gone: 2700 seconds give half 1 and 0.5. As the half is part of the hashed
  // text, the second half draws its three timeouts anew.
  const half = Math.floor(elapsed / HALF_SECONDS);
  const isGone = (elapsed % HALF_SECONDS) / HALF_SECONDS;
  // A timeout counts as left while its draw, raised to 0.15, exceeds the share gone. At 0.5 about
  // one in a hundred is used, at 0.9 about half. The draws stay fixed, so the count can't rise
  // within a half.
  const countLeft = (side: string) =>
    Array.from({ length: TIMEOUTS }, (_, at) => hashText(`${gameId} ${side} ${half} ${at}`)).filter(
      (luck) => ((luck % 1000) / 1000) ** 0.15 > isGone,
    ).length;
  return { home_timeouts_remaining: countLeft('home'), away_timeouts_remaining: countLeft('away') };
}

/** How it stands after a snap: the ball lies where the next one begins. */
function describeMoment(snap: Snap) {
  const { period: quarter, text } = readSnapClock(snap);
  // The last snap has no next, so its own spot stands in.
  const { next = snap } = snap;
  return {
    quarter_num: quarter,
    quarter: String(quarter),
    time_remaining: text.padStart(5, '0'),
    possession: next.offense,
    red_zone: next.yardsToGoal <= 20,
    ...fieldPosition(next),
  };
}

/**
 * With 72 yards to go the ball lies on the offence's own 28; at exactly 50 the territory is the
 * defence's.
 */
const fieldPosition = ({ down, distance, yardsToGoal, offense, defense }: Spot) => ({
  down,
  distance,
  yard_line: Math.min(yardsToGoal, 100 - yardsToGoal),
  yard_line_territory: yardsToGoal > 50 ? offense : defense,
});

export const describePlay = (snap: Snap) => ({
  type: snap.type,
  description: snap.description,
  short_description: snap.description,
  is_scoring_play: snap.isScoring,
  ...readSnapClock(snap).fields,
  possession: snap.offense,
  opponent: snap.defense,
  team: snap.offense,
  ...fieldPosition(snap),
  yards_gained: snap.yardsGained,
  play_stats: snap.credits.map(([playerId, stats]) => ({ player_id: playerId, stats })),
});

const describeCatches = ({ rec = 0, rec_yd = 0 }) =>
  `caught ${counted(rec, 'pass', 'passes')} for ${counted(rec_yd, 'yard')}`;

/**
 * Statistics that are missing count as 0. A position needs an entry here, since summarise calls it
 * without a check.
 */
const SUMMARIES: Record<string, (stats: Stats) => string> = {
  QB: ({ pass_yd = 0, pass_td = 0 }) =>
    `threw for ${counted(pass_yd, 'yard')} and ${counted(pass_td, 'touchdown')}`,
  RB: ({ rush_yd = 0, rush_att = 0 }) =>
    `ran for ${counted(rush_yd, 'yard')} in ${counted(rush_att, 'attempt')}`,
  WR: describeCatches,
  TE: describeCatches,
  K: ({ fgm = 0, xpm = 0 }) =>
    `made ${counted(fgm, 'field goal')} and ${counted(xpm, 'extra point')}`,
  DEF: ({ sack = 0, pts_allow = 0 }) =>
    `had ${counted(sack, 'sack')} and allowed ${counted(pts_allow, 'point')}`,
};

export const summarise = ({ position }: Player, stats: Stats) => SUMMARIES[position](stats);
