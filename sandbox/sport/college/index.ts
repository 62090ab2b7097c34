/*
 * Derives college basketball from the professional sport by spreading it and replacing what
 * differs. Games are still simulated over the professional length, and only reading an event
 * converts its time to two shorter halves. Descriptions are made by the professional functions
 * first and then corrected here.
 */
import { basketball, createSquads } from '../basketball';
import { type CourtEvent, GAME_SECONDS } from '../basketball/simulate_game';
import { readGameClock } from '../game_clock';
import type { Sport } from '../sport';
import { planWeek } from './schedule';
import { SCHOOLS } from './teams';

const HALVES = 2;
/** Colleges play shorter games, so their clock runs a little slower. */
const COLLEGE_SECONDS = 2400;

/**
 * Halfway, 1440 of 2880 seconds becomes 1200 of 2400, the end of the first half.
 */
const readClock = ({ elapsed }: CourtEvent) =>
  readGameClock((elapsed / GAME_SECONDS) * COLLEGE_SECONDS, COLLEGE_SECONDS, HALVES);

function placeOf(code: string) {
  // The code must belong to one of `SCHOOLS`, or this throws.
  const { seed, bracket } = SCHOOLS.find(({ team }) => team === code)!;
  return { seed, bracket };
}

/** College basketball is its tournament alone, whose games are played like the professionals'. */
export const collegeBasketball: Sport<CourtEvent> = {
  ...basketball,
  key: 'cbb',
  seasonType: 'post',
  teams: SCHOOLS,
  createPlayers: () => createSquads('cbb', 'college players', 100_000, SCHOOLS),

  weeks: 6,
  usualWeek: 1,
  playoffWeek: 5,
  hasPlayInWeek: true,
  hasSeveralGamesAWeek: false,
  planWeek,

  periodOf: (event) => readClock(event).period - 1,
  describeGame(game, latest, first) {
    // Takes the quarters off the board. An undefined `quarter` then tells that the game hasn't
    // started.
    const {
      quarter,
      quarter_num: _ofQuarters,
      clock,
      ...board
    } = basketball.describeGame(game, latest, first);
    const { period, text } = latest ? readClock(latest) : {};
    // The halftime entry comes last so that its clock wins over the running one.
    return {
      ...board,
      home_team: { ...(board.home_team as object), ...placeOf(game.fixture.home) },
      away_team: { ...(board.away_team as object), ...placeOf(game.fixture.away) },
      ...(quarter !== undefined && { half: period ?? 1, clock: text }),
      ...(board.status === 'halftime' && { quarter, clock }),
    };
  },
  // A play-in game decides who takes a place, and the place itself is known.
  describeOpenSide: ({ fixture }, side) =>
    fixture.after?.[side]?.startsWith('RD0') ? placeOf(fixture[side]) : {},
  describePlay(event) {
    const { text, fields } = readClock(event);
    // The college clock comes last to replace the professional one.
    return { ...basketball.describePlay(event), clock: text, ...fields };
  },
  stage: { venues: ['Arena', 'Gymnasium', 'Hall'], channels: ['CBS', 'TBS', 'TNT', 'truTV'] },
};
