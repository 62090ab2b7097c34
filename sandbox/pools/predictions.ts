import { getLastOpenRound, isWeeklyPool } from '@/rules/league';
import type { World } from '../domain';
import type { Roster } from '../leagues/types';
import { createRandom } from '../random';
import { drawTournament, drawWinner } from '../sport/college/schedule';
import { SCHOOLS } from '../sport/college/teams';
import type { Season } from '../sport/season';
import { seasonOf } from '../sport/sports';
import { picksOf, type TournamentPick } from './entries';

export type Bracket = ReturnType<typeof drawTournament>;

/**
 * How somebody made up expects a tournament to go. He has seen the first `seenRounds`; of each later
 * game he knows the end as often as his `insight` says, from 0 to 1, and guesses the others.
 */
export function predict(season: Season, insight: number, luck: string, seenRounds = 0): Bracket {
  const random = createRandom(luck);
  return drawTournament((gameId, sides) => {
    const { fixture, week } = season.findGame(gameId)!;
    const expected = sides.find(({ team }) => team === fixture.winner);
    const knows = week <= seenRounds || random() < insight;
    return (knows && expected) || drawWinner(sides, random);
  });
}

/** A place whose play-in game is still open is picked without a team. */
export function toPick(
  season: Season,
  { league_id, roster_id }: Roster,
  { gameId, round, winner }: Bracket[number],
): TournamentPick {
  const { team, seed, bracket } = SCHOOLS.find((school) => school.team === winner)!;
  const playIn = season.findGame(`RD0_${bracket}_${seed}`);
  return {
    league_id,
    roster_id,
    game_id: gameId,
    round,
    team: playIn && playIn.status !== 'complete' ? null : team,
    team_seed: seed,
    team_bracket: bracket,
    points: 0,
  };
}

/** The made-up members of weekly pools go on with their brackets as soon as rounds open. */
export function pickOpenedRounds(world: World, { season }: { season: Season }): void {
  if (season.sport.key !== 'cbb') return;
  for (const { league, rosters } of world.leagues.values()) {
    if (!isWeeklyPool(league) || seasonOf(world, league) !== season) continue;
    const lastRound = getLastOpenRound(league, season.week);
    for (const entry of rosters.values()) {
      if (world.accounts.get(entry.owner_id ?? '')?.passwordHash) continue;
      const held = picksOf(world, entry);
      const pickedRound = Math.max(0, ...held.map(({ round }) => round));
      const luck = `${league.name} ${entry.roster_id} ${lastRound}`;
      const opened = predict(season, 0, luck, pickedRound)
        .filter(({ round }) => round > pickedRound && round <= lastRound)
        .map((game) => toPick(season, entry, game));
      world.tournamentPicks.set(entry, [...held, ...opened]);
    }
  }
}
