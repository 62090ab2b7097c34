import {
  carryRules,
  checkIsKeeperOrDynastyLeague,
  findSettingsFault,
  shiftSeason,
} from '@/rules/league';
import { type Context, Refusal, type Resolver, refuseIf, requireUser, type World } from '../domain';
import { announceLeague, announceToUser } from './announcements';
import { scoreAnew } from './corrections';
import {
  addMember,
  addRoster,
  createLeague,
  hasTeams,
  isPool,
  removeRoster,
  seatMember,
} from './create';
import { mapOf } from './key_value_lists';
import { followSlots } from './lineup';
import { updateTable } from './standings';
import { findManagedLeague, leagueRecord } from './state';
import type { League, LeagueState } from './types';
import { followPlayoffStart } from './weeks';

const LONGEST_NAME = 50;
const LARGEST_LEAGUE = 100;

function checkName(name: unknown): string {
  const trimmed = String(name ?? '').trim();
  if (!trimmed || trimmed.length > LONGEST_NAME) {
    throw new Refusal(`A league's name has 1 to ${LONGEST_NAME} characters.`, 'invalid_request');
  }
  return trimmed;
}

type Announced = Parameters<typeof announceLeague>[2];

/** What the table depends on, and the order of waivers that may follow from it. */
const OF_TABLE = ['league_average_match', 'waiver_type'] as const;

/** A commissioner's change of some fields of the league's record. */
const change =
  <Arguments>(
    event: Announced,
    changed: (args: Arguments, league: League, world: World, state: LeagueState) => Partial<League>,
  ): Resolver =>
  (_parent, args, context: Context) => {
    const viewer = requireUser(context);
    const state = findManagedLeague(context.world, args.league_id, viewer);
    const { scoring_settings: before, settings } = state.league;
    Object.assign(state.league, changed(args, state.league, context.world, state));
    announceLeague(context.world, state, event);
    if (OF_TABLE.some((key) => state.league.settings[key] !== settings[key]))
      updateTable(context.world, state);
    if (state.league.settings.playoff_week_start !== settings.playoff_week_start)
      followPlayoffStart(context.world, state);
    if (state.league.settings !== settings)
      context.world.tell('settings_changed', { state, before: settings });
    if (state.league.scoring_settings !== before) {
      if (hasTeams(state.league)) scoreAnew(context.world, state);
      context.world.tell('scoring_changed', { state, before });
    }
    return leagueRecord(state, viewer);
  };

interface Lists {
  k_settings?: string[];
  v_settings?: number[];
  k_scoring_settings?: string[];
  v_scoring_settings?: number[];
  k_metadata?: string[];
  v_metadata?: string[];
}

function checkPositions({ status }: League, positions: string[] | undefined): string[] {
  if (!positions?.length) throw new Refusal('A league needs positions.', 'invalid_request');
  refuseIf(status === 'drafting' && 'The positions are fixed while the draft runs.');
  return positions;
}

function checkTeamCount(count: number): void {
  if (!Number.isInteger(count) || count < 1 || count > LARGEST_LEAGUE) {
    throw new Refusal(`A league has 1 to ${LARGEST_LEAGUE} teams.`, 'invalid_request');
  }
}

/** Before the draft a league grows by empty teams, and shrinks by its last ones if they are empty. */
function resize(world: World, state: LeagueState, count: number): void {
  if (count === state.rosters.size) return;
  checkTeamCount(count);
  if (state.league.status !== 'pre_draft') {
    throw new Refusal('The number of teams is fixed once the draft has begun.');
  }
  const surplus = [...state.rosters.values()].slice(count);
  const taken = surplus.find(({ owner_id, players }) => owner_id || players.length);
  if (taken) throw new Refusal(`Team ${taken.roster_id} has an owner or players.`);
  for (const roster of surplus) removeRoster(world, state, roster);
  while (state.rosters.size < count) addRoster(world, state);
}

/** Whoever stays behind learns by it that the old league is closed. */
function noteRenewal(world: World, { previous_league_id: oldId }: League, nextId?: string): void {
  const old = world.leagues.get(oldId ?? '');
  if (!old) return;
  const { next_league_id: _before, ...metadata } = old.league.metadata;
  old.league.metadata = { ...metadata, ...(nextId && { next_league_id: nextId }) };
  announceLeague(world, old, 'league_updated');
}

export const leagueMutations: Record<string, Resolver> = {
  league_update_name: change<{ name?: string }>('league_updated', ({ name }) => ({
    name: checkName(name),
  })),
  league_update_avatar: change<{ avatar_url?: string }>('league_updated', (args) => ({
    avatar: args.avatar_url ?? null,
  })),
  league_update_metadata: change<Lists>('league_updated', (args) => ({
    metadata: mapOf(args.k_metadata, args.v_metadata),
  })),
  league_update_settings: change<Lists>('update_settings', (args, league, world, state) => {
    const { leg, last_scored_leg } = league.settings;
    const settings: League['settings'] = {
      ...(mapOf<number>(args.k_settings, args.v_settings) as League['settings']),
      // The week is the platform's: a client's copy may be from another one.
      leg,
      last_scored_leg,
    };
    refuseIf(findSettingsFault({ ...league, settings }, league));
    if (hasTeams(league)) resize(world, state, settings.num_teams ?? state.rosters.size);
    return { settings };
  }),
  league_update_scoring_settings: change<Lists>('update_scoring_settings', (args) => ({
    scoring_settings: mapOf(args.k_scoring_settings, args.v_scoring_settings),
  })),
  league_update_roster_positions: (_parent, args, context) => {
    const { world } = context;
    const viewer = requireUser(context);
    const state = findManagedLeague(world, args.league_id, viewer);
    const before = state.league.roster_positions;
    state.league.roster_positions = checkPositions(state.league, args.roster_positions);
    announceLeague(world, state, 'update_roster_positions');
    world.tell('slots_changed', { state, before });
    followSlots(world, state);
    return leagueRecord(state, viewer);
  },

  league_update_display_order: (_parent, args, context) => {
    const { user_id: userId } = requireUser(context);
    const order = mapOf<number>(args.k_display_order, args.v_display_order);
    for (const [leagueId, place] of Object.entries(order)) {
      const state = context.world.leagues.get(leagueId);
      if (!state?.members.has(userId) || state.displayOrder.get(userId) === place) continue;
      state.displayOrder.set(userId, place);
      announceToUser(context.world, userId, state, 'league_joined');
    }
    return true;
  },

  create_league: (_parent, args, context) => {
    const { world } = context;
    const creator = requireUser(context);
    const { settings, metadata } = carryRules({
      settings: mapOf<number>(args.k_settings, args.v_settings),
      metadata: mapOf<string>(args.k_metadata, args.v_metadata),
    });
    const teamCount = settings.num_teams ?? 10;
    if (!isPool(args)) checkTeamCount(teamCount);
    const state = createLeague(world, {
      name: checkName(args.name),
      avatar: args.avatar_url ?? null,
      draft_id: args.draft_id ?? null,
      roster_positions: args.roster_positions ?? [],
      scoring_settings: mapOf(args.k_scoring_settings, args.v_scoring_settings),
      settings: { ...settings, num_teams: teamCount },
      metadata,
      ...(args.sport && { sport: args.sport }),
      ...(args.season && { season: args.season }),
      ...(args.season_type && { season_type: args.season_type }),
    });
    addMember(state, creator, { is_owner: true });
    seatMember(world, state, creator.user_id);
    world.tell('league_created', { state });
    announceToUser(world, creator.user_id, state, 'league_created');
    return leagueRecord(state, creator);
  },

  /** A new league of the same people and rules, for the season after. Lasting leagues keep their teams. */
  continue_league: (_parent, args, context) => {
    const { world } = context;
    const creator = requireUser(context);
    const { league, members, rosters, draftPicks, history } = findManagedLeague(
      world,
      args.league_id,
      creator,
    );
    const { league_id: previousId, ...record } = league;
    const { settings, metadata } = carryRules(league);
    const { latest_league_winner_roster_id: winner } = league.metadata;
    const state = createLeague(world, {
      ...record,
      metadata: { ...metadata, ...(winner && { latest_league_winner_roster_id: winner }) },
      previous_league_id: previousId,
      draft_id: null,
      season: shiftSeason(league.season, 1),
      status: 'pre_draft',
      settings: { ...settings, leg: 1, last_scored_leg: 0, type: args.type ?? 0 },
    });
    const others = (args.owner_ids ?? []).filter((id: string) => members.has(id));
    for (const userId of new Set<string>([creator.user_id, ...others])) {
      const { is_owner, metadata } = members.get(userId)!;
      addMember(state, world.people.get(userId)!, { is_owner, metadata });
    }
    for (const { roster_id, owner_id, co_owners, settings, ...lists } of rosters.values()) {
      const roster = state.rosters.get(roster_id);
      if (!roster) continue;
      // The team of an owner who stays behind falls to whoever has shared it.
      const owners = [owner_id ?? '', ...co_owners].filter((id) => state.members.has(id));
      roster.owner_id = owners.shift() ?? null;
      roster.co_owners = owners;
      if (settings.division) roster.settings.division = settings.division;
      if (!checkIsKeeperOrDynastyLeague(state.league)) continue;
      for (const list of ['players', 'starters', 'reserve', 'taxi'] as const)
        roster[list] = [...lists[list]];
    }
    state.history = history;
    state.draftPicks = draftPicks.filter(({ season }) => season > league.season);
    world.tell('league_created', { state });
    noteRenewal(world, state.league, state.league.league_id);
    for (const userId of state.members.keys()) {
      announceToUser(
        world,
        userId,
        state,
        userId === creator.user_id ? 'league_created' : 'league_joined',
      );
    }
    return leagueRecord(state, creator);
  },

  delete_league: (_parent, args, context) => {
    const { world } = context;
    const state = findManagedLeague(world, args.league_id, requireUser(context));
    announceLeague(world, state, 'league_deleted');
    // Whoever has archived the league does not listen to its topic.
    for (const userId of state.members.keys()) announceToUser(world, userId, state, 'league_left');
    world.leagues.delete(state.league.league_id);
    noteRenewal(world, state.league);
    return state.league;
  },
};
