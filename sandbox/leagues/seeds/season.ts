import type { World } from '../../domain';
import type { Season } from '../../sport/season';
import type { Player } from '../../sport/types';
import { pointsIn, scoreLeg } from '../scoring';
import { admits, bestLineup, startingSlots } from '../slots';
import type { LeagueState, Roster } from '../types';
import { drawSchedule, endWeek, isBehind } from '../weeks';
import { seedChampions } from './champions';

/** Every team takes the lineup it thinks best for the league's present week. */
function setLineups(world: World, state: LeagueState, season: Season): void {
  const expected = pointsIn(world, state, state.league.settings.leg, 'proj');
  for (const roster of state.rosters.values()) {
    const starters = bestLineup(state.league, activePlayers(season, roster), expected);
    // A week that is over is scored at its end.
    if (isBehind(state, season)) placeLineup(state, roster, starters);
    else setLineup(world, state, roster, starters);
  }
  if (season.sport.countsEveryGame) seedChampions(world, state);
}

/** Plays the league's weeks up to the present one. */
export function playWeeks(world: World, state: LeagueState, season: Season): void {
  const { league, rosters } = state;
  const beginning = JSON.stringify([season.week, league, ...rosters.values()]);
  // Half of what seeding a world costs; the same league has had the same weeks in other worlds.
  const past = season.onceExpected(`the past of ${beginning}`, () => {
    drawSchedule(world, state);
    while (isBehind(state, season)) {
      setLineups(world, state, season);
      endWeek(world, state, season);
    }
    const { legs, playoffSeeds } = state;
    return structuredClone({ league, rosters, legs, playoffSeeds });
  });
  const { league: scored, rosters: standing, ...rest } = structuredClone(past);
  Object.assign(league, scored);
  for (const [id, roster] of rosters) Object.assign(roster, standing.get(id));
  Object.assign(state, rest);
  setLineups(world, state, season);
}

function placeLineup({ league, legs }: LeagueState, roster: Roster, starters: string[]) {
  roster.starters = starters;
  const leg = legs.get(league.settings.leg)?.get(roster.roster_id);
  if (leg) leg.starters = starters;
  return leg;
}

export function setLineup(world: World, state: LeagueState, roster: Roster, starters: string[]) {
  const leg = placeLineup(state, roster, starters);
  if (leg) scoreLeg(world, state, leg);
}

const activePlayers = (season: Season, { players, reserve, taxi }: Roster): Player[] =>
  players
    .filter((id) => !reserve.includes(id) && !taxi.includes(id))
    .flatMap((id) => season.players.get(id) ?? []);

/**
 * Benches a starter whose game is still to come for somebody who is expected to do at least a point
 * less, so that there is a change worth making.
 */
export function leaveRoomForImprovement(
  world: World,
  state: LeagueState,
  season: Season,
  roster: Roster,
): void {
  const week = state.league.settings.leg;
  const isToCome = (id: string) => season.stats(id, week, 'proj') && !season.hasPlayed(id, week);
  const expected = pointsIn(world, state, week, 'proj');
  const bench = activePlayers(season, roster).filter(
    ({ player_id: id }) => !roster.starters.includes(id) && isToCome(id),
  );
  for (const [index, slot] of [...startingSlots(state.league).entries()].reverse()) {
    const starter = roster.starters[index];
    const substitute = bench.find(
      (player) => admits(slot, player) && expected(player.player_id) <= expected(starter) - 1,
    );
    if (!substitute || !isToCome(starter)) continue;
    setLineup(world, state, roster, roster.starters.with(index, substitute.player_id));
    return;
  }
}
