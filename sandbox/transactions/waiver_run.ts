import { WAIVER_CLAIM_FAILED_NOTES_DEFAULT } from '@/constants/league';
import { compareOwnClaims, isFaabLeague } from '@/rules/waivers';
import { SECOND } from '../clock';
import type { World } from '../domain';
import { announceRoster } from '../leagues/announcements';
import type { LeagueState, Roster, Transaction } from '../leagues/types';
import { bidOf, objectToBid, pendingClaims, teamOf } from './claims';
import { objectToPickup } from './free_agents';
import { carryOut, fail, spend } from './moves';
import { changeStatus } from './player_statuses';
import { nextRunAfter, waitOf } from './waiver_times';

type Settings = LeagueState['league']['settings'];

function setWaiverOrder(world: World, teams: Roster[]): void {
  for (const [index, team] of teams.entries()) {
    if (team.settings.waiver_position === index + 1) continue;
    team.settings.waiver_position = index + 1;
    announceRoster(world, team);
  }
}

const placeOf = (team: Roster) => team.settings.waiver_position;

const wantedBy = ({ adds }: Transaction) => Object.keys(adds);

/** A higher bid speaks for itself; otherwise the teams' order has decided. */
function explainLoss(state: LeagueState, claim: Transaction, winner: Transaction): string {
  const isOwn = teamOf(state, claim) === teamOf(state, winner);
  if (isOwn || bidOf(state, claim) < bidOf(state, winner)) return WAIVER_CLAIM_FAILED_NOTES_DEFAULT;
  return isFaabLeague(state.league.settings)
    ? 'Another team bid the same, and was ahead in the waiver order.'
    : 'Another team was ahead in the waiver order.';
}

/** Decides claims: by bid, then by the teams' order, in which a winner goes last. */
export function settleClaims(world: World, state: LeagueState, due = pendingClaims(state)): void {
  if (due.length === 0) return;
  const takeNext = () =>
    due
      .filter(({ status }) => status === 'pending')
      .sort(
        (first, second) =>
          bidOf(state, second) - bidOf(state, first) ||
          placeOf(teamOf(state, first)) - placeOf(teamOf(state, second)) ||
          compareOwnClaims(first, second),
      )[0];

  const claims: Transaction[] = [];
  /** Player → the claim that won him. */
  const awarded = new Map<string, Transaction>();
  for (let claim = takeNext(); claim; claim = takeNext()) {
    claims.push(claim);
    const team = teamOf(state, claim);
    const winner = wantedBy(claim).flatMap((id) => awarded.get(id) ?? [])[0];
    const objection = winner
      ? explainLoss(state, claim, winner)
      : (objectToPickup(world, state, claim) ?? objectToBid(state, team, claim));
    if (objection) {
      fail(world, state, claim, objection);
      continue;
    }
    for (const id of wantedBy(claim)) awarded.set(id, claim);
    spend(team, bidOf(state, claim));
    carryOut(world, state, claim);
    const others = [...state.rosters.values()].filter((other) => other !== team);
    setWaiverOrder(world, [
      ...others.sort((first, second) => placeOf(first) - placeOf(second)),
      team,
    ]);
  }
  world.tell('claims_settled', { state, claims });
}

/** Until when the last of a claim's players is on waivers; 0 when all are free, also at that very moment. */
function waitFor(world: World, state: LeagueState, claim: Transaction, settings?: Settings) {
  const until = Math.max(...wantedBy(claim).map((id) => waitOf(world, state, id, settings).until));
  return until > world.now() ? until : 0;
}

/** A claim is due when its player's waivers clear; one for a free agent, at the next run. */
export function scheduleClaim(
  world: World,
  state: LeagueState,
  claim: Transaction,
  time = waitFor(world, state, claim) || nextRunAfter(state.league, world.now()),
): void {
  claim.metadata = { ...claim.metadata, runs_at: `${time}` };
  scheduleRun(world, state, time);
}

export function scheduleRun(world: World, state: LeagueState, time: number): void {
  world.at(time, () => runWaivers(world, state, (claim) => +claim.metadata.runs_at <= world.now()));
}

/** The players whose games held them back are free now, so the claims for them can't wait. */
export const runWaiversAfterWeek = (world: World, { state }: { state: LeagueState }) =>
  runWaivers(world, state, (claim) => !waitFor(world, state, claim));

function runWaivers(world: World, state: LeagueState, isDue: (claim: Transaction) => boolean) {
  if (!world.leagues.has(state.league.league_id)) return;
  // Daily waivers begin anew the moment they have run; only a game or a drop puts a claim off.
  const withoutDaily = { ...state.league.settings, daily_waivers: 0 };
  const cleared = new Set<string>();
  for (const claim of pendingClaims(state).filter(isDue)) {
    const later = waitFor(world, state, claim, withoutDaily);
    if (later) scheduleClaim(world, state, claim, later);
    else for (const id of wantedBy(claim)) cleared.add(id);
  }
  const due = pendingClaims(state).filter((claim) =>
    wantedBy(claim).every((id) => cleared.has(id)),
  );
  settleClaims(world, state, due);

  for (const { player_id: id, settings } of state.players) {
    const { waiver_clears_at: clearsAt, ...others } = settings;
    if (clearsAt * SECOND <= world.now())
      changeStatus(world, state, id, () => ({ settings: others }));
  }
}
