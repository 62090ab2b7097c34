import type { Person, World } from '../domain';
import { leagueRecord, legRecord, rosterRecord } from './state';
import type { League, LeagueState, LeagueUser, MatchupLeg, Roster } from './types';

declare module '../domain' {
  interface Happenings {
    member_joined: { state: LeagueState; member: LeagueUser };
    member_left: { state: LeagueState; member: LeagueUser };
    member_metadata_changed: {
      state: LeagueState;
      member: LeagueUser;
      before: LeagueUser['metadata'];
    };
    roster_metadata_changed: { state: LeagueState; roster: Roster; before: Roster['metadata'] };
    settings_changed: { state: LeagueState; before: League['settings'] };
    scoring_changed: { state: LeagueState; before: League['scoring_settings'] };
    slots_changed: { state: LeagueState; before: League['roster_positions'] };
  }
}

declare module '../domain' {
  interface Happenings {
    /** Somebody has joined a league or left it, or their record in it has changed. */
    member_changed: { member: LeagueUser; hasLeft: boolean };
  }
}

type LeagueEvent =
  | 'league_updated'
  | 'league_deleted'
  | 'update_settings'
  | 'update_scoring_settings'
  | 'update_roster_positions';

export function announceLeague(world: World, state: LeagueState, event: LeagueEvent) {
  world.publish(`league:${state.league.league_id}`, event, leagueRecord(state));
}

type RosterEvent = 'roster_created' | 'roster_updated' | 'roster_deleted';

export function announceRoster(
  world: World,
  roster: Roster,
  event: RosterEvent = 'roster_updated',
) {
  world.publish(`league:${roster.league_id}`, event, rosterRecord(world, roster));
}

type LegEvent = 'matchup_leg_updated' | 'matchup_leg_deleted';

export function announceLeg(
  world: World,
  leg: MatchupLeg,
  event: LegEvent = 'matchup_leg_updated',
) {
  world.publish(`league:${leg.league_id}`, event, legRecord(world, leg));
}

type MemberEvent = 'user_joined' | 'user_left' | 'mascot_set' | 'mascot_message_set';

/** A member whose record has changed is announced as one who joins: it replaces the old record. */
export function announceMember(world: World, member: LeagueUser, event: MemberEvent) {
  world.publish(`league:${member.league_id}`, event, member);
  if (event.startsWith('user_')) {
    world.tell('member_changed', { member, hasLeft: event === 'user_left' });
  }
}

/** League mates see a new name or picture at once. */
export function followProfile(world: World, { person }: { person: Person }) {
  const { user_id: userId, display_name, avatar } = person;
  for (const { members } of world.leagues.values()) {
    const member = members.get(userId);
    if (member)
      announceMember(world, Object.assign(member, { display_name, avatar }), 'user_joined');
  }
}

/** Tells one person, on every device, that a league has come to their list or left it. */
export function announceToUser(
  world: World,
  userId: string,
  state: LeagueState,
  event: 'league_created' | 'league_joined' | 'league_left',
) {
  world.publish(`user:${userId}`, event, leagueRecord(state, world.people.get(userId)));
}
