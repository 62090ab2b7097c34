import { FIRST_ROUND_SEEDS, listCollegeGames } from '@/rules/brackets';
import { HOUR, MINUTE } from '../../clock';
import { createRandom } from '../../random';
import { weekAround } from '../dates';
import type { Fixture, WeekPlan, WeekRequest } from '../sport';
import { SCHOOLS, type School } from './teams';

type Entrant = School & { from?: string };
type Drawn = Omit<Fixture, 'startTime'> & { round: number };

/** A season's whole tournament, winners included: the better seed wins more often than not. */
function drawTournament(season: string): Drawn[] {
  const random = createRandom(`college tournament ${season}`);
  const games: Drawn[] = [];
  const winners = new Map<string, Entrant>();

  function play(gameId: string, round: number, bracket: string, [home, away]: Entrant[]): Entrant {
    const winner = random() < 0.5 + 0.028 * (away.seed - home.seed) ? home : away;
    games.push({
      gameId,
      round,
      home: home.team,
      away: away.team,
      winner: winner.team,
      after: { home: home.from, away: away.from },
      metadata: { bracket },
    });
    const entrant = { ...winner, from: gameId };
    winners.set(gameId, entrant);
    return entrant;
  }

  function seeded(region: string, seed: number): Entrant {
    const schools = SCHOOLS.filter((school) => school.bracket === region && school.seed === seed);
    return schools.length > 1 ? play(`RD0_${region}_${seed}`, 0, region, schools) : schools[0];
  }

  for (const { gameId, round, bracket, gameNum, feeders } of listCollegeGames()) {
    const sides =
      feeders?.map((feeder) => winners.get(feeder)!) ??
      FIRST_ROUND_SEEDS[gameNum - 1].map((seed) => seeded(bracket, seed));
    play(gameId, round, bracket, sides);
  }
  return games;
}

/** A round a week. The present one begins tomorrow, so that its pools are still open. */
export function planWeek(request: WeekRequest): WeekPlan {
  const { moment, end } = weekAround(request);
  const fixtures = drawTournament(request.season)
    .filter(({ round }) => round === request.week)
    .map((game, index) => ({ ...game, startTime: moment + 24 * HOUR + index * 40 * MINUTE }));
  return { end, fixtures };
}
