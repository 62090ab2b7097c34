import { basketball, createSquads } from '../basketball';
import type { CourtEvent } from '../basketball/simulate_game';
import type { Sport } from '../sport';
import { planWeek } from './schedule';
import { SCHOOLS } from './teams';

function describeSide(team: string, points = 0) {
  const { seed, bracket } = SCHOOLS.find((school) => school.team === team)!;
  return { team, points, seed, bracket };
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

  describeGame: (game, latest) => ({
    ...basketball.describeGame(game, latest),
    home_team: describeSide(game.fixture.home, latest?.homePoints),
    away_team: describeSide(game.fixture.away, latest?.awayPoints),
  }),
};
