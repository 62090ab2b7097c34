import type { Score } from '@/core/services';
import { dayjs } from '@/utils/dates';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { getFieldProgress } from './field_position';
import { getForecastFromScore } from './forecast';
import { readGameStart } from './game_time';
import { formatInningText, getHalfLabel, getNhlPeriodLabel } from './period_labels';
import { getSideRecord, getSideTeam } from './sides';

const RED_ZONE_FROM = 80;

/** From here on the players of a game stay where they are: in the lineup or out of it. */
export const hasStarted = (game: Partial<Pick<Score, 'status'>> | undefined): boolean =>
  game?.status === 'in_game' || game?.status === 'complete';

/** "1st" to "4th", "HALF", "OT", "FINAL" or "F/OT"; other sports have periods and innings. */
function readPeriod(sport: string, { status, season_type, metadata }: Score): string {
  const { quarter, quarter_num, half, period, current_inning, is_overtime } = metadata ?? {};
  const word = String(quarter ?? quarter_num ?? '');
  const isOvertime = is_overtime || word.includes('OT') || Number(word) > 4 || half > 2;
  if (status === 'complete') return isOvertime ? 'F/OT' : 'FINAL';
  if (status !== 'in_game') return '';
  if (sport === 'nhl') return getNhlPeriodLabel(period, season_type) ?? '';
  if (sport === 'mlb') return formatInningText(current_inning);
  if (/^half/i.test(word)) return 'HALF';
  if (isOvertime) return 'OT';
  if (half) return getHalfLabel(half);
  return Number(word) > 0 ? getOrdinalFromNumber(Number(word)) : '';
}

/** Who has the ball, and where. */
function readField({ status, metadata }: Score) {
  const field = (status === 'in_game' && metadata) || {};
  const { down, distance, yard_line: yardLine, yard_line_territory: territory } = field;
  const possession: string | undefined = field.possession || undefined;
  const isPlaced = !!possession && typeof yardLine === 'number';
  const percentToEndZone = getFieldProgress(field) ?? 0;
  const downAndDistance: string =
    down && typeof distance === 'number'
      ? `${getOrdinalFromNumber(down)} & ${distance}`
      : (field.down_and_distance ?? '');
  return {
    possession,
    /** How far the team with the ball has come: 0 at its own goal line, 100 in the end zone. */
    percentToEndZone,
    isTeamWithPossessionInRedzone: Boolean(field.red_zone ?? percentToEndZone >= RED_ZONE_FROM),
    downAndDistance,
    territoryAndYardLine: isPlaced ? `${territory ?? ''} ${yardLine}`.trim() : '',
  };
}

function readGame(sport: string, score: Score) {
  const { status, metadata } = score;
  const { time_remaining, clock, venue, stadium_details } = metadata ?? {};
  const [homeTeam, awayTeam] = [getSideTeam(score, 'home'), getSideTeam(score, 'away')];
  const dateTime = dayjs(readGameStart(score).startsAt);
  const field = readField(score);
  const quarter = readPeriod(sport, score);
  const isClockRunning = status === 'in_game' && quarter !== 'HALF';
  const stadiumType: string | undefined = venue?.type ?? stadium_details?.type;
  return {
    homeTeam,
    awayTeam,
    homeRecord: getSideRecord(score, 'home'),
    awayRecord: getSideRecord(score, 'away'),
    status,
    hasStarted: hasStarted(score),
    startTime: dateTime.valueOf(),
    dateTime,
    forecast: getForecastFromScore(score),
    stadiumType,
    quarter,
    timeRemainingAndQuarter: [isClockRunning && (time_remaining ?? clock), quarter]
      .filter(Boolean)
      .join(' '),
    ...field,
    isHomeTeamPossession: !!field.possession && field.possession === homeTeam,
    isAwayTeamPossession: !!field.possession && field.possession === awayTeam,
  };
}

export type GameData = ReturnType<typeof readGame>;

/** One view of a game, whichever way its sport writes the scoreboard; empty without a game. */
export function getGameData(sport: string, score: Score): GameData;
export function getGameData(sport: string, score: Score | undefined): Partial<GameData>;
export function getGameData(sport: string, score: Score | undefined): Partial<GameData> {
  return score ? readGame(sport, score) : {};
}
