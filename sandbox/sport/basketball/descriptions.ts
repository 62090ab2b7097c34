/*
 * Turns simulated court events and box statistics into the objects and sentences that are shown.
 * The board of a game comes from two events: the latest gives score, clock and possession, the
 * first gives the starters. A single play takes its wording from a table keyed by event type.
 * Nothing here keeps state, and times go through the same game clock with the simulated length, so
 * board and plays agree.
 */
import { hasStarted } from '@/rules/games/game_data';
import { counted } from '@/utils/text';
import { isHalftime, readGameClock } from '../game_clock';
import { fullName } from '../players';
import type { GameView } from '../sport';
import type { Player, Stats } from '../types';
import { type CourtEvent, GAME_SECONDS } from './simulate_game';

/**
 * The order of the spreads matters: at halftime the last one replaces the quarter and clock set
 * just before it, while `quarter_num` stays a number.
 */
export function describeGame(
  { fixture, status, scoring, ...game }: GameView,
  latest: CourtEvent | undefined,
  first: CourtEvent | undefined,
) {
  // Before the first event there is no `latest`, so the board shows 0 to 0 at 0 seconds.
  const { homePoints = 0, awayPoints = 0, elapsed = 0, possession } = latest ?? {};
  const { period: quarter, text } = readGameClock(elapsed, GAME_SECONDS);
  // Outside a running game the list is empty and both fives come out undefined.
  const [homeFive, awayFive] = (status === 'in_game' && latest?.onCourt) || [];
  // A game's first event is a lineup change that already carries both fives, so the starters stay
  // known after later substitutions.
  const [homeStarters, awayStarters] = first?.onCourt ?? [];
  const listPeriods = (points: number[]) => points.map((ofPeriod) => ({ points: ofPeriod }));
  return {
    home_team: {
      team: fixture.home,
      points: homePoints,
      scoring: listPeriods(scoring.home),
      starters: homeStarters,
      on_court: homeFive,
    },
    away_team: {
      team: fixture.away,
      points: awayPoints,
      scoring: listPeriods(scoring.away),
      starters: awayStarters,
      on_court: awayFive,
    },
    home_points: homePoints,
    away_points: awayPoints,
    ...(hasStarted({ status }) && { quarter: String(quarter), quarter_num: quarter, clock: text }),
    ...(status === 'in_game' && { possession }),
    ...(status === 'in_game' &&
      isHalftime(game.elapsed, elapsed, GAME_SECONDS) && {
        status: 'halftime',
        quarter: 'HALF',
        clock: '0:00',
      }),
  };
}

/** What the player did, and what the second one did, who may be missing. */
const TEXTS: Record<string, [own: string, other?: string]> = {
  lineupchange: ['changes its lineup'],
  twopointmade: ['makes a two-point shot', 'assisted by'],
  threepointmade: ['makes a three-point shot', 'assisted by'],
  twopointmiss: ['misses a two-point shot', 'blocked by'],
  threepointmiss: ['misses a three-point shot'],
  freethrowmade: ['makes a free throw'],
  freethrowmiss: ['misses a free throw'],
  rebound: ['takes the rebound'],
  turnover: ['loses the ball', 'stolen by'],
  shootingfoul: ['commits a shooting foul', 'drawn by'],
};

/**
 * The type must be a key of `TEXTS`, or the destructuring throws. A lineup change has no player,
 * so the team's code opens its sentence, as in "ABQ changes its lineup".
 */
export function describePlay({ type, team, possession, player, other, ...event }: CourtEvent) {
  const [own, others] = TEXTS[type];
  const { text, fields } = readGameClock(event.elapsed, GAME_SECONDS);
  const aside = other ? `, ${others} ${fullName(other)}` : '';
  return {
    type,
    description: `${player ? fullName(player) : team} ${own}${aside}`,
    team,
    possession,
    clock: text,
    ...fields,
    play_stats: event.credits.map(([playerId, stats]) => ({ player_id: playerId, stats })),
  };
}

export const summarise = (_player: Player, { pts = 0, reb = 0, ast = 0 }: Stats) =>
  `had ${counted(pts, 'point')}, ${counted(reb, 'rebound')} and ${counted(ast, 'assist')}`;
