/*
 * Changes to a team's lineup, reserve and taxi squad are checked, stored and announced here, and
 * lineups are repaired after a team's players or the league's slots have changed. A lineup lives
 * in two places: on the roster, as the team's present one, and on the matchup leg of each week,
 * which is what gets scored. Requests are checked before anything is written, so a refused lineup
 * leaves both as they were. Where both change, the roster is announced before the leg. `inTransit`
 * remembers who has just left a lineup or a side list, so that a locked team can finish an
 * exchange over several requests.
 */
import type { LeagueSettings } from '@/rules/league';
import { isPlayerIREligible, isPlayerTaxiEligible, taxiRulesOf } from '@/rules/lineup';
import { Refusal, type World } from '../domain';
import { findPlayer, seasonOf } from '../sport/sports';
import type { Player } from '../sport/types';
import { announceLeg, announceRoster } from './announcements';
import { followCorrection } from './corrections';
import { checkChoices, hasFixedChoice } from './game_choices';
import { checkLineup } from './lineup_objections';
import { scoreLeg } from './scoring';
import { admits, BENCH, bestLineup, EMPTY, startingSlots } from './slots';
import { playerName } from './state';
import type { LeagueState, MatchupLeg, Roster } from './types';

/**
 * Saves the lineup of a week and tells the league. The present week's lineup is also the team's own,
 * and a player who enters it leaves the reserve or the taxi squad.
 */
export function changeLineup(
  world: World,
  state: LeagueState,
  roster: Roster,
  week: number,
  after: string[],
  isForced = false,
  games?: Record<string, string>,
): void {
  // This holds for a forced change too.
  if (state.league.settings.best_ball) {
    throw new Refusal(
      'In a best-ball league the best players start by themselves.',
      'lineup_refused',
    );
  }
  const isPresent = week === state.league.settings.leg;
  const leg = state.legs.get(week)?.get(roster.roster_id);
  // The present week can do without a leg, since the team's own lineup can still be saved; any
  // other week has nowhere to store it.
  if (!leg && !isPresent) throw new Refusal(`There is no matchup in week ${week}.`, 'not_found');
  // The leg comes first because it can still hold a player who has left the team after his game,
  // whereas the roster cannot.
  const before = leg?.starters ?? roster.starters;
  checkLineup({ world, state, roster, week, before, after, isForced });
  if (leg && games) checkChoices(world, state, leg, games, isForced);

  // Only starters whose place becomes empty are in transit. From A, B to EMPTY, C only A is noted,
  // because B was replaced directly. Each save overwrites the earlier note.
  const isGapLeft = (id: string, index: number) => id !== EMPTY && after[index] === EMPTY;
  state.inTransit.set(roster.roster_id, before.filter(isGapLeft));
  if (isPresent) {
    const playerIds = after.filter((id) => id !== EMPTY && !before.includes(id));
    // Told before the roster is touched, while the lists still show where the newcomers came from.
    world.tell('starters_entered', { state, playerIds });
    // The week's lineup may keep somebody who was traded away after playing; on the team's own
    // lineup his place becomes empty.
    roster.starters = stillOnTeam(roster, after);
    roster.reserve = roster.reserve.filter((id) => !after.includes(id));
    roster.taxi = roster.taxi.filter((id) => !after.includes(id));
    announceRoster(world, roster);
  }
  // A leg of a coming week is noted as planned, so that followSlots can reseat it if the league's
  // slots change. Its players are a copy of the roster's list as it is now.
  if (leg && week > state.league.settings.leg) {
    state.plannedLegs.add(leg);
    leg.players = [...roster.players];
  }
  // Choices made earlier for other players stay; a new one for the same player replaces the old.
  if (leg && games) leg.starters_games = { ...leg.starters_games, ...games };
  if (leg) saveLeg(world, state, leg, after);
  // Changing a week that is already scored has to carry on into what was derived from it, and that
  // needs the leg saved first.
  if (week <= state.league.settings.last_scored_leg) followCorrection(world, state, week);
  if (leg && games && isForced) world.tell('games_overridden', { state, leg, choices: games });
}

/**
 * Places are kept, not closed up: A, B, C without B becomes A, EMPTY, C, so everyone else remains
 * in his slot.
 */
const stillOnTeam = ({ players }: Roster, starters: string[]) =>
  starters.map((id) => (players.includes(id) ? id : EMPTY));

/** Where a team has no bench, whoever comes takes the place that was left for him. */
function seatNewcomers(world: World, { league }: LeagueState, roster: Roster, starters: string[]) {
  if (league.roster_positions.includes(BENCH)) return starters;
  const slots = startingSlots(league);
  const seated = [...starters];
  for (const id of roster.players.filter((one) => !starters.includes(one))) {
    // The first empty slot that admits the player is taken, in the order of the roster's list.
    // Somebody for whom no slot is left is simply not seated.
    const index = seated.findIndex(
      (held, place) => held === EMPTY && admits(slots[place], findPlayer(world, id)!),
    );
    if (index >= 0) seated[index] = id;
  }
  return seated;
}

/** After a team's players have changed: its lists and its present leg follow, and the league hears. */
export function followPlayers(world: World, state: LeagueState, roster: Roster): void {
  const isOnTeam = (id: string) => roster.players.includes(id);
  // Those who left must be cleared first, since their empty places are the ones newcomers can
  // take.
  roster.starters = seatNewcomers(world, state, roster, stillOnTeam(roster, roster.starters));
  for (const list of ['reserve', 'taxi', 'keepers'] as const)
    roster[list] = roster[list].filter(isOnTeam);
  announceRoster(world, roster);

  const { leg: week, last_scored_leg: lastScored } = state.league.settings;
  const leg = state.legs.get(week)?.get(roster.roster_id);
  // A week that has been scored keeps its lineup.
  if (!leg || week <= lastScored) return;
  const season = seasonOf(world, state.league);
  // A departed player stays in the week's lineup if he has played or his counting game is fixed;
  // otherwise his place is emptied. Without a season nothing can be known to have been played, so
  // whoever left goes.
  const starters = leg.starters.map((id) =>
    isOnTeam(id) || season?.hasPlayed(id, week) || (season && hasFixedChoice(season, leg, id))
      ? id
      : EMPTY,
  );
  // Departed starters who still count must stay among the leg's players. With A and B on the team
  // and A and C starting, C having played, the list is A, B, C.
  leg.players = [...new Set([...roster.players, ...starters])].filter((id) => id !== EMPTY);
  saveLeg(world, state, leg, seatNewcomers(world, state, roster, starters));
}

/** After the league's slots have changed: starters keep a place where there is one for them. */
export function followSlots(world: World, state: LeagueState): void {
  const { leg: week, last_scored_leg: lastScored } = state.league.settings;
  // Entries without a known player drop out, and the others are ranked by their old place: the
  // first starter gets 0, the fourth -3, so earlier starters rank higher.
  const reseat = (starters: string[]) =>
    bestLineup(
      state.league,
      starters.flatMap((id) => findPlayer(world, id) ?? []),
      (id) => -starters.indexOf(id),
    );
  // Planned weeks that have come or gone are passed over; the present one is handled with its
  // roster below.
  for (const leg of state.plannedLegs) if (leg.round > week) leg.starters = reseat(leg.starters);
  for (const roster of state.rosters.values()) {
    roster.starters = reseat(roster.starters);
    announceRoster(world, roster);
    const leg = state.legs.get(week)?.get(roster.roster_id);
    if (leg && week > lastScored) saveLeg(world, state, leg, reseat(leg.starters));
  }
}

/**
 * The order matters: scoring takes the starters from the leg, and the announcement has to carry
 * the new points.
 */
function saveLeg(world: World, state: LeagueState, leg: MatchupLeg, starters: string[]): void {
  leg.starters = starters;
  scoreLeg(world, state, leg);
  announceLeg(world, leg);
}

/** The reserve and the taxi squad: how many places there are, and whom they admit. */
const SIDE_LISTS = {
  reserve: {
    label: 'reserve',
    places: 'reserve_slots',
    other: 'taxi',
    admits: isPlayerIREligible,
  },
  taxi: {
    label: 'taxi squad',
    places: 'taxi_slots',
    other: 'reserve',
    // Wrapped so that both lists can be asked in the same way, with a player and the league's
    // settings.
    admits: (player: Player | undefined, settings: LeagueSettings) =>
      isPlayerTaxiEligible(player, taxiRulesOf(settings)),
  },
} as const;

/** Saves the reserve or the taxi squad; a player who enters it leaves every other list. */
export function changeSideList(
  world: World,
  state: LeagueState,
  roster: Roster,
  list: keyof typeof SIDE_LISTS,
  playerIds: string[],
  isForced = false,
): void {
  const { label, places, other, admits: admitsPlayer } = SIDE_LISTS[list];
  const after = playerIds.filter((id) => id !== EMPTY);
  // Only newcomers are examined; somebody already on the list may stay there although he is no
  // longer eligible.
  const entering = after.filter((id) => !roster[list].includes(id));
  const refuse = (message: string) => {
    throw new Refusal(message, 'lineup_refused');
  };
  if (new Set(after).size < after.length) refuse(`A player can be on the ${label} only once.`);
  // A league may have taken places away: those who are too many must still get out one by one.
  const isOverfull = after.length > (state.league.settings[places] ?? 0);
  // With 0 places left and two players on the list, sending one of them is accepted, because
  // nobody enters.
  if (isOverfull && entering.length > 0) refuse(`The ${label} is full.`);
  for (const id of entering) {
    if (!roster.players.includes(id)) refuse(`${playerName(world, id)} is not on this team.`);
    // Force waives eligibility only; a full list and a player of another team are refused all the
    // same.
    if (!isForced && !admitsPlayer(findPlayer(world, id), state.league.settings)) {
      refuse(`${playerName(world, id)} can't be on the ${label}.`);
    }
  }

  const week = state.league.settings.leg;
  const leg = state.legs.get(week)?.get(roster.roster_id);
  const before = leg?.starters ?? roster.starters;
  const starters = before.map((id) => (after.includes(id) ? EMPTY : id));
  const isLineupChanged = starters.some((id, index) => id !== before[index]);
  // A move that takes nobody out of the lineup skips the lineup's objections.
  if (isLineupChanged) {
    checkLineup({ world, state, roster, week, before, after: starters, isForced });
    roster.starters = stillOnTeam(roster, starters);
  }
  // Must be read before the list is replaced. Whoever leaves it may then fill a gap even in a
  // locked lineup.
  const leaving = roster[list].filter((id) => !after.includes(id));
  state.inTransit.set(roster.roster_id, leaving);
  roster[other] = roster[other].filter((id) => !after.includes(id));
  roster[list] = after;
  announceRoster(world, roster);
  if (isLineupChanged && leg) saveLeg(world, state, leg, starters);
}
