import { type Context, type Person, requireUser, type World } from '../domain';
import { isValid } from '../invites/state';
import { isAskedInto } from '../requests/state';
import { findLeague, findOwnLeague, leaguesOf } from './state';
import type { LeagueState } from './types';

/** An invitation's landing screen knows only the league's id, and shows before sign-in too. */
const hasOpenLink = (world: World, leagueId: string) =>
  [...world.invites.values()].some(
    (invite) => invite.type_id === leagueId && isValid(world, invite),
  );

function mayVisit(world: World, { league, members }: LeagueState, person?: Person): boolean {
  const { league_id: leagueId, settings } = league;
  if (!person) return hasOpenLink(world, leagueId);
  return (
    members.has(person.user_id) ||
    settings.is_public > 0 ||
    isAskedInto(world, leagueId, person) ||
    world.lobbies.get(leagueId)?.is_open ||
    hasOpenLink(world, leagueId)
  );
}

/** Whoever could join a league may first look at its rules, its members and its drafts' dates. */
export function findVisitedLeague(context: Context, leagueId: string): LeagueState {
  const { world, person } = context;
  const state = world.leagues.get(leagueId);
  return state && mayVisit(world, state, person)
    ? findLeague(world, leagueId)
    : findOwnLeague(world, leagueId, requireUser(context));
}

/** Somebody's list of leagues: a renewed one has given its place to its next season. */
export function listedLeaguesOf(world: World, userId: string): LeagueState[] {
  const leagues = leaguesOf(world, userId);
  const renewed = leagues.map(({ league }) => league.previous_league_id);
  return leagues.filter(({ league }) => !renewed.includes(league.league_id));
}
