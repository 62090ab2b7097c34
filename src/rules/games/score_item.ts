import { type BySport, isFootball } from '@/constants/sports';
import type { Score } from '@/core/services';
import { counted } from '@/utils/text';
import { formatDownAndDistance } from './field_position';
import { getOccupiedBases, isBattingSide, isLosingSide, isRedZoneSide } from './highlights';
import { getGenericScoreDetails } from './score_details';
import type { Scoreboard } from './scoreboard';
import { findSidePoints, getSideTeam, type Side } from './sides';

export interface ScoreItemSide {
  /** Its letters; missing until an earlier game has decided who plays. */
  team?: string;
  rank?: number;
  record?: string;
  /** Missing until the game has a score. */
  points?: number;
  isLoser: boolean;
  /** What it has just now: the ball, or the turn at bat. */
  mark?: 'ball' | 'bat';
  /** In the red zone. */
  isHot: boolean;
  /** What it has left of a half's three; only live football tells. */
  timeouts?: number;
}

/** A game as every tile, pill and banner tells it, each in its own words. */
export interface ScoreItem {
  /** A running game without a period is still ahead; "off" is postponed, canceled or the like. */
  phase: 'ahead' | 'live' | 'over' | 'off';
  sides: Record<Side, ScoreItemSide>;
  /** Missing if not even the day is known. */
  startsAt?: number;
  /** Only the day is known. */
  isStartsAtTbd: boolean;
  /** Of a live game, or of one that was called off halfway: "Q3", "Halftime", "Bot 7", "P2". */
  period: string;
  /** The clock, where the sport has one. */
  time: string;
  /** What a longer game ended in: "OT", "2OT" or the inning. */
  ending?: string;
  /** "3rd & 4 @ KC 11" or "1 Out". */
  situation?: string;
  /** Of live baseball: those with a runner. */
  bases?: readonly number[];
  /** Stopped by the weather. */
  isDelayed: boolean;
  /** A national one, until the game is over. */
  channel?: string;
}

type Details = ReturnType<typeof getGenericScoreDetails>;

interface SportWords {
  /** Whether the scoreboard says how far a running game is. */
  isSet(details: Details): boolean;
  describePeriod?(details: Details): string;
  findEnding(period: string, board: Scoreboard): string | undefined;
  describeSituation?(board: Scoreboard): string;
}

const overtimeOf = (period: string) => (period.includes('OT') ? period : undefined);

const timed: SportWords = {
  isSet: ({ period, periodTime }) => period !== '' && periodTime !== undefined,
  findEnding: overtimeOf,
};

const football: SportWords = {
  isSet: ({ period, periodTime }) => period !== '' || periodTime !== undefined,
  findEnding: (period, { is_overtime }) => overtimeOf(period) ?? (is_overtime ? 'OT' : undefined),
  describeSituation(board) {
    const text = formatDownAndDistance(board);
    return text.length > 1 ? text : '';
  },
};

const HALVES: BySport<string> = { M: 'Mid', B: 'Bot' };
const INNINGS = 9;

const baseball: SportWords = {
  isSet: timed.isSet,
  describePeriod: ({ period, periodTime = '' }) => `${HALVES[periodTime] ?? 'Top'} ${period}`,
  findEnding: (period) => (Number.parseInt(period, 10) > INNINGS ? period : undefined),
  describeSituation: ({ current_outs: outs = 0 }) => counted(outs, 'Out'),
};

const WORDS: BySport<SportWords> = { nfl: football, cfb: football, mlb: baseball };

const PHASES: BySport<ScoreItem['phase']> = { pre_game: 'ahead', complete: 'over' };

function findMark(game: Score, side: Side): ScoreItemSide['mark'] {
  if (game.sport === 'mlb') return isBattingSide(game, side) ? 'bat' : undefined;
  const { possession }: Scoreboard = game.metadata ?? {};
  const hasBall = isFootball(game.sport) && !!possession && possession === getSideTeam(game, side);
  return hasBall ? 'ball' : undefined;
}

export function describeScoreItem(game: Score): ScoreItem {
  const { sport, status } = game;
  const board: Scoreboard = game.metadata ?? {};
  const words = WORDS[sport] ?? timed;
  const details = getGenericScoreDetails(game);
  const isSet = words.isSet(details);
  const isRunning = status === 'in_game';
  const phase = isRunning ? (isSet ? 'live' : 'ahead') : (PHASES[status] ?? 'off');
  const isLive = phase === 'live';
  const isOpen = isLive || phase === 'ahead';
  const hasPeriod = isLive || (phase === 'off' && sport === 'mlb' && isSet);

  const describeSide = (side: Side): ScoreItemSide => ({
    team: details[`${side}Team`],
    rank: details[`${side}TeamRank`],
    record: details[`${side}TeamRecord`],
    points: status === 'pre_game' ? undefined : findSidePoints(game, side),
    isLoser: isLosingSide(game, side),
    mark: isRunning ? findMark(game, side) : undefined,
    isHot: isRedZoneSide(game, side),
    timeouts: isLive ? board[`${side}_timeouts_remaining`] : undefined,
  });

  return {
    phase,
    sides: { away: describeSide('away'), home: describeSide('home') },
    startsAt: details.startsAt,
    isStartsAtTbd: details.isStartsAtTbd,
    period: hasPeriod ? (words.describePeriod?.(details) ?? details.period) : '',
    time: (isLive && !words.describePeriod && details.periodTime) || '',
    ending: phase === 'over' ? words.findEnding(details.period, board) : undefined,
    situation: (isLive && words.describeSituation?.(board)) || undefined,
    bases: isLive && sport === 'mlb' ? getOccupiedBases(board) : undefined,
    isDelayed: isRunning && board.status === 'wdelay',
    channel: isOpen && details.isChannelNational ? details.channel : undefined,
  };
}
