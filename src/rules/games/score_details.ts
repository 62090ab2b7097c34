/*
 * Flattens a game record of whatever sport into one set of fields. The period is worked out first,
 * because halftime blanks the clock. The same side helpers then fill the away and the home fields,
 * and those of the start are spread in last.
 */
import type { Score } from '@/core/services';
import {
  getAbbreviatedChannelName,
  getIsChannelNaitionalByAbbreviation,
} from '@/utils/tv_networks';
import { readGameStart } from './game_time';
import { getHalfLabel, getNhlPeriodLabel, getOvertimeLabel } from './period_labels';
import type { Scoreboard } from './scoreboard';
import {
  findSidePoints,
  getSideRank,
  getSideRecord,
  getSideTeam,
  readSide,
  type Side,
} from './sides';

const HALFTIME = 'Halftime';

function readPeriod(board: Scoreboard, seasonType: string): string {
  const { quarter, quarter_num, half, current_inning, period } = board;
  // Must come before quarter_num, which can be set as well: HALF with a 2 would otherwise read Q2.
  if (quarter === 'HALF') return HALFTIME;
  if (quarter_num) return getOvertimeLabel(quarter_num, 4) ?? `Q${quarter_num}`;
  if (half) return getHalfLabel(half);
  if (current_inning) return String(current_inning);
  return getNhlPeriodLabel(period, seasonType) ?? '';
}

/** In the playoffs, that of the series. Ties are only named where there are some. */
function readRecord(game: Score, side: Side): string | undefined {
  // False outside the playoffs and undefined without a series record; both fall back to the
  // ordinary record.
  const ofSeries = game.season_type === 'post' && readSide(game, side).series_record;
  const record = ofSeries || getSideRecord(game, side);
  if (record === '-') return '';
  // Just a closing zero after two other parts is cut: 40-30-0 becomes 40-30, while 40-0 has two
  // parts and stays.
  return record && record.split('-').length > 2 ? record.replace(/-0$/, '') : record;
}

/** A game in the words of the score lists, whatever its sport. */
export function getGenericScoreDetails(game: Score) {
  const board: Scoreboard = game.metadata ?? {};
  const period = readPeriod(board, game.season_type);
  const channel = board.channel ? getAbbreviatedChannelName(board.channel) : undefined;
  return {
    period,
    periodTime:
      period === HALFTIME ? '' : (board.time_remaining ?? board.clock ?? board.current_inning_half),
    awayTeam: getSideTeam(game, 'away'),
    awayTeamScore: findSidePoints(game, 'away'),
    awayTeamRecord: readRecord(game, 'away'),
    awayTeamRank: getSideRank(game, 'away'),
    homeTeam: getSideTeam(game, 'home'),
    homeTeamScore: findSidePoints(game, 'home'),
    homeTeamRecord: readRecord(game, 'home'),
    homeTeamRank: getSideRank(game, 'home'),
    channel,
    isChannelNational: !!channel && getIsChannelNaitionalByAbbreviation(channel),
    ...readGameStart(game),
  };
}
