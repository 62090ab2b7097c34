import { type Context, Refusal, type Resolver, requireUser } from '../domain';
import { announceLeague, announceRoster, announceToUser } from './announcements';
import { addMember, createLeague } from './create';
import { mapOf } from './key_value_lists';
import { emptyLineup } from './slots';
import { findManagedLeague, leagueRecord } from './state';
import type { League } from './types';

const LONGEST_NAME = 50;
const LARGEST_LEAGUE = 100;

/** The kind of league whose teams stay together from season to season. */
const DYNASTY = 2;

function checkName(name: unknown): string {
  const trimmed = String(name ?? '').trim();
  if (!trimmed || trimmed.length > LONGEST_NAME) {
    throw new Refusal(`A league's name has 1 to ${LONGEST_NAME} characters.`, 'invalid_request');
  }
  return trimmed;
}

type Announced = Parameters<typeof announceLeague>[2];

/** A commissioner's change of some fields of the league's record. */
const change =
  <Arguments>(
    event: Announced,
    changed: (args: Arguments, league: League) => Partial<League>,
  ): Resolver =>
  (_parent, args, context: Context) => {
    const viewer = requireUser(context);
    const state = findManagedLeague(context.world, args.league_id, viewer);
    Object.assign(state.league, changed(args, state.league));
    announceLeague(context.world, state, event);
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

/** Once the players are dealt out, a line-up of another length would leave some without a place. */
function checkPositions({ status }: League, positions: string[] | undefined): string[] {
  if (!positions?.length) throw new Refusal('A league needs positions.', 'invalid_request');
  if (status !== 'pre_draft') {
    throw new Refusal('The positions are fixed once the draft has begun.', 'refused');
  }
  return positions;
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
  league_update_settings: change<Lists>('update_settings', (args, { settings }) => ({
    settings: { ...settings, ...mapOf(args.k_settings, args.v_settings) },
  })),
  league_update_scoring_settings: change<Lists>('update_scoring_settings', (args, league) => ({
    scoring_settings: {
      ...league.scoring_settings,
      ...mapOf(args.k_scoring_settings, args.v_scoring_settings),
    },
  })),
  league_update_roster_positions: (_parent, args, context) => {
    const { world } = context;
    const viewer = requireUser(context);
    const state = findManagedLeague(world, args.league_id, viewer);
    state.league.roster_positions = checkPositions(state.league, args.roster_positions);
    announceLeague(world, state, 'update_roster_positions');
    for (const roster of state.rosters.values()) {
      roster.starters = emptyLineup(state.league);
      announceRoster(world, roster);
    }
    return leagueRecord(state, viewer);
  },

  league_update_display_order: (_parent, args, context) => {
    const { user_id: userId } = requireUser(context);
    const order = mapOf<number>(args.k_display_order, args.v_display_order);
    for (const [leagueId, place] of Object.entries(order)) {
      const state = context.world.leagues.get(leagueId);
      if (state?.members.has(userId)) state.displayOrder.set(userId, place);
    }
    return true;
  },

  create_league: (_parent, args, context) => {
    const { world } = context;
    const creator = requireUser(context);
    const settings = mapOf<number>(args.k_settings, args.v_settings);
    const teamCount = settings.num_teams ?? 10;
    if (!Number.isInteger(teamCount) || teamCount < 1 || teamCount > LARGEST_LEAGUE) {
      throw new Refusal(`A league has 1 to ${LARGEST_LEAGUE} teams.`, 'invalid_request');
    }
    const state = createLeague(world, {
      name: checkName(args.name),
      avatar: args.avatar_url ?? null,
      draft_id: args.draft_id ?? null,
      roster_positions: args.roster_positions ?? [],
      scoring_settings: mapOf(args.k_scoring_settings, args.v_scoring_settings),
      settings: { ...settings, num_teams: teamCount },
      metadata: mapOf(args.k_metadata, args.v_metadata),
      ...(args.sport && { sport: args.sport }),
      ...(args.season && { season: args.season }),
      ...(args.season_type && { season_type: args.season_type }),
    });
    addMember(state, creator, { is_owner: true });
    state.rosters.get(1)!.owner_id = creator.user_id;
    announceToUser(world, creator.user_id, state, 'league_created');
    return leagueRecord(state, creator);
  },

  /** A new league of the same people and rules, for the season after. Dynasties keep their players. */
  continue_league: (_parent, args, context) => {
    const { world } = context;
    const creator = requireUser(context);
    const { league, members, rosters } = findManagedLeague(world, args.league_id, creator);
    const { league_id: previousId, ...rules } = league;
    const state = createLeague(world, {
      ...rules,
      previous_league_id: previousId,
      season: String(Number(league.season) + 1),
      status: 'pre_draft',
      settings: { ...league.settings, leg: 1, last_scored_leg: 0, type: args.type ?? 0 },
    });
    const others = (args.owner_ids ?? []).filter((id: string) => members.has(id));
    for (const userId of new Set<string>([creator.user_id, ...others])) {
      const { is_owner, metadata } = members.get(userId)!;
      addMember(state, world.people.get(userId)!, { is_owner, metadata });
      const event = userId === creator.user_id ? 'league_created' : 'league_joined';
      announceToUser(world, userId, state, event);
    }
    for (const { roster_id, owner_id, players } of rosters.values()) {
      const roster = state.rosters.get(roster_id)!;
      if (owner_id && state.members.has(owner_id)) roster.owner_id = owner_id;
      if (args.type === DYNASTY) roster.players = [...players];
    }
    return leagueRecord(state, creator);
  },

  delete_league: (_parent, args, context) => {
    const { world } = context;
    const state = findManagedLeague(world, args.league_id, requireUser(context));
    announceLeague(world, state, 'league_deleted');
    world.leagues.delete(state.league.league_id);
    return state.league;
  },
};
