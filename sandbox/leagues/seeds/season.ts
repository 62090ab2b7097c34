import type { World } from '../../domain';
import { pairingsOfRound } from '../../sport/round_robin';
import type { Player } from '../../sport/types';
import { pointsOf, scoreLeg } from '../scoring';
import { admits, bestLineup, startingSlots } from '../slots';
import { updateRecords } from '../standings';
import type { LeagueState, MatchupLeg, Roster } from '../types';

/** Plays the league's weeks up to the present one, every team with the lineup it thought best. */
export function playWeeks(world: World, state: LeagueState): void {
  const { league, rosters, legs } = state;
  for (let week = 1; week <= league.settings.leg; week += 1) {
    const weekLegs = new Map<number, MatchupLeg>();
    for (const [index, pair] of pairingsOfRound([...rosters.values()], week).entries()) {
      for (const roster of pair) {
        const leg = createLeg(state, roster, week, index + 1);
        leg.starters = expectedBest(world, state, roster, week);
        scoreLeg(world, state, leg);
        weekLegs.set(roster.roster_id, leg);
      }
    }
    legs.set(week, weekLegs);
  }
  for (const leg of legs.get(league.settings.leg)!.values()) {
    rosters.get(leg.roster_id)!.starters = leg.starters;
  }
  updateRecords(state);
}

function createLeg(
  { league }: LeagueState,
  roster: Roster,
  week: number,
  matchupId: number,
): MatchupLeg {
  return {
    league_id: league.league_id,
    round: week,
    leg: week,
    matchup_id: matchupId,
    roster_id: roster.roster_id,
    starters: [],
    players: [...roster.players],
    points: 0,
    proj_points: 0,
    max_points: 0,
    custom_points: null,
    starters_games: {},
  };
}

const activePlayers = ({ football }: World, { players, reserve, taxi }: Roster): Player[] =>
  players
    .filter((id) => !reserve.includes(id) && !taxi.includes(id))
    .flatMap((id) => football.players.get(id) ?? []);

const expectedBest = (world: World, state: LeagueState, roster: Roster, week: number) =>
  bestLineup(startingSlots(state.league), activePlayers(world, roster), ({ player_id: id }) =>
    pointsOf(world, state, id, week, 'proj'),
  );

/**
 * Benches a starter whose game is still to come for somebody who is expected to do less, so that
 * there is a change worth making.
 */
export function leaveRoomForImprovement(world: World, state: LeagueState, roster: Roster): void {
  const week = state.league.settings.leg;
  const leg = state.legs.get(week)?.get(roster.roster_id);
  const isToCome = (id: string) =>
    world.football.stats(id, week, 'proj') && !world.football.hasPlayed(id, week);
  const bench = activePlayers(world, roster).filter(
    ({ player_id: id }) => !roster.starters.includes(id) && isToCome(id),
  );
  for (const [index, slot] of startingSlots(state.league).entries()) {
    const substitute = bench.find((player) => admits(slot, player));
    if (!leg || !substitute || !isToCome(roster.starters[index])) continue;
    roster.starters = roster.starters.with(index, substitute.player_id);
    leg.starters = roster.starters;
    scoreLeg(world, state, leg);
    return;
  }
}
