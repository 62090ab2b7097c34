import { FIRST_ROUND_SEEDS, listCollegeGames } from '@/rules/brackets';
import { DAY, HOUR, MINUTE } from '../../clock';
import { createRandom } from '../../random';
import { weekAround } from '../dates';
import type { Fixture, WeekPlan, WeekRequest } from '../sport';
import { SCHOOLS, type School } from './teams';

export type Entrant = School & { from?: string };
type Drawn = Omit<Fixture, 'startTime'> & { round: number; winner: string };

/** Who wins a game. The better seed does more often than not. */
export const drawWinner = ([home, away]: readonly Entrant[], random: () => number): Entrant =>
  random() < 0.5 + 0.028 * (away.seed - home.seed) ? home : away;

/** A whole tournament from the play-in games on, each game won by whom `decide` says. */
export function drawTournament(
  decide: (gameId: string, sides: readonly Entrant[]) => Entrant,
): Drawn[] {
  const games: Drawn[] = [];
  const winners = new Map<string, Entrant>();

  function play(gameId: string, round: number, bracket: string, sides: Entrant[]): Entrant {
    const [home, away] = sides;
    const winner = decide(gameId, sides);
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

/**
 * A round a week. The present one begins tomorrow, so that its pools are still open; the last play-in
 * game is played only hours before it.
 */
export function planWeek({ season, week, ...request }: WeekRequest): WeekPlan {
  const { moment, end } = weekAround({ season, week, ...request });
  const random = createRandom(`college tournament ${season}`);
  const games = drawTournament((_gameId, sides) => drawWinner(sides, random)).filter(
    ({ round }) => round === week,
  );
  const startOf = (index: number) =>
    week === 0 && index === games.length - 1
      ? moment + 7 * DAY + 12 * HOUR
      : moment + 24 * HOUR + index * 40 * MINUTE;
  return {
    end,
    fixtures: games.map((game, index) => ({ ...game, startTime: startOf(index) })),
  };
}
