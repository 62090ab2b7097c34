import {
  getDraftSize,
  getPickNumber,
  getRoundNumberFromPick,
  getSlotNumberFromPick,
  invertDraftOrder,
  orderRostersBySlot,
} from '@/rules/draft/pick_order';
import type { FuturePick } from '@/rules/league/future_picks';
import { type Context, type Person, Refusal, refuseIf, requireUser, type World } from '../domain';
import type { Call, Draft, DraftState } from './types';

export const leagueOf = (world: World, { draft }: DraftState) =>
  world.leagues.get(draft.league_id ?? '');

export type DraftPlan = Pick<Draft, 'sport' | 'season' | 'season_type' | 'settings'> &
  Partial<Draft>;

export function addDraft(world: World, plan: DraftPlan): DraftState {
  const draft: Draft = {
    draft_id: plan.draft_id ?? world.nextId(),
    type: 'snake',
    status: 'pre_draft',
    league_id: null,
    created: Math.floor(world.now()),
    start_time: null,
    last_picked: null,
    creators: [],
    draft_order: null,
    metadata: {},
    ...plan,
  };
  const state: DraftState = {
    draft,
    userIds: new Set(draft.creators),
    picks: new Map(),
    offers: [],
    autopickers: new Set(),
    queues: new Map(),
    pushSettings: new Map(),
    visitors: new Set(),
  };
  world.drafts.set(draft.draft_id, state);
  return followLeague(world, state);
}

/** A league's draft has the league's members, commissioners and teams, whatever becomes of them. */
export function followLeague(world: World, state: DraftState): DraftState {
  const { draft, rosterIds } = state;
  const league = leagueOf(world, state);
  if (!league) return state;
  const members = [...league.members.values()];
  state.userIds = new Set(league.members.keys());
  draft.creators = members.filter(({ is_owner }) => is_owner).map(({ user_id }) => user_id);
  if (rosterIds) {
    // Whoever owns several teams has the slot of the first in the order.
    const firstOf = new Map(
      [...league.rosters.values()]
        .reverse()
        .map(({ owner_id, roster_id }) => [owner_id, roster_id]),
    );
    setOrder(
      draft,
      rosterIds.map((id) => {
        const owner = league.rosters.get(id)?.owner_id;
        return firstOf.get(owner ?? null) === id && owner;
      }),
    );
    draft.metadata.roster_ids = rosterIds.join();
    const { nominating_slot: slot } = draft.metadata;
    if (slot) draft.metadata.nominating_user_id = usersBySlot(draft)[Number(slot) - 1] ?? '';
    return state;
  }
  delete draft.metadata.roster_ids;
  draft.settings.teams = league.rosters.size;
  const owners = [...league.rosters.values()].map(({ owner_id }) => owner_id);
  setOrder(
    draft,
    usersBySlot(draft).map((userId) => userId && owners.includes(userId) && userId),
  );
  return state;
}

export function findDraft(world: World, draftId: string): DraftState {
  const state = world.drafts.get(draftId);
  if (!state) throw new Refusal('There is no such draft.', 'not_found');
  return followLeague(world, state);
}

type Seats = (string | false | null | undefined)[];

/** By slot index; an open slot is empty. */
export function usersBySlot(draft: Draft): (string | undefined)[] {
  const users = invertDraftOrder(draft.draft_order);
  return Array.from({ length: draft.settings.teams }, (_, index) => users[index + 1]);
}

export function setOrder(draft: Draft, seats: Seats): void {
  const entries = seats.flatMap((userId, index) => (userId ? [[userId, index + 1]] : []));
  draft.draft_order = entries.length > 0 ? Object.fromEntries(entries) : null;
}

/** A league's rosters by slot index; none for a draft without a league. */
export function rostersBySlot(world: World, state: DraftState) {
  const rosters = leagueOf(world, state)?.rosters;
  if (!rosters) return [];
  return state.rosterIds
    ? state.rosterIds.flatMap((id) => rosters.get(id) ?? [])
    : orderRostersBySlot(state.draft, [...rosters.values()]);
}

/** A league's draft is for its members; any other is open to whoever has its link. */
export const maySee = (world: World, state: DraftState, { user_id: userId }: Person) =>
  !state.draft.league_id || leagueOf(world, state)?.members.has(userId) === true;

export const isHost = ({ state, person }: Call) => state.draft.creators.includes(person.user_id);

const inDraft =
  (check?: (call: Call) => void) =>
  <Args>(resolve: (call: Call, args: Args) => unknown) =>
  (_parent: unknown, args: Args & { draft_id: string }, context: Context) => {
    const { world } = context;
    const person = requireUser(context);
    const state = findDraft(world, args.draft_id);
    refuseIf(!maySee(world, state, person) && 'You are not a member of this league.', 'forbidden');
    const call = { world, person, state };
    check?.(call);
    return resolve(call, args);
  };

/** Resolvers for whoever may look at the draft, for those in it, and for those who run it. */
export const byViewer = inDraft();
export const byParticipant = inDraft(({ state, person }) =>
  refuseIf(!state.userIds.has(person.user_id) && 'Join the draft first.', 'forbidden'),
);
export const byHost = inDraft((call) =>
  refuseIf(!isHost(call) && 'Only a commissioner may do this.', 'forbidden'),
);

/** The slot that somebody drafts for: a co-owner's is that of the team's owner. */
export function slotOf({ world, state, person: { user_id: userId } }: Call): number | undefined {
  const shared = rostersBySlot(world, state).findIndex(({ co_owners }) =>
    co_owners.includes(userId),
  );
  return state.draft.draft_order?.[userId] ?? (shared + 1 || undefined);
}

export function tradesOf(world: World, state: DraftState) {
  const rows = state.trades ?? leagueOf(world, state)?.draftPicks ?? [];
  return rows.filter(({ season }) => season === state.draft.season);
}

/** The slot that holds a pick of a snake or linear draft now. */
export function holderOf(world: World, state: DraftState, pickNo: number): number {
  const { type, settings } = state.draft;
  const slot = getSlotNumberFromPick(pickNo, settings.teams, type, settings);
  const round = getRoundNumberFromPick(pickNo, settings.teams);
  const rosterIds = rostersBySlot(world, state).map(({ roster_id }) => roster_id);
  const source = rosterIds[slot - 1] ?? slot;
  const trade = tradesOf(world, state).find(
    (row) => row.roster_id === source && row.round === round,
  );
  if (!trade) return slot;
  return rosterIds.length > 0 ? rosterIds.indexOf(trade.owner_id) + 1 : trade.owner_id;
}

/** Whether a keeper has been put on a team's pick. */
export function hasKeeperOn(world: World, state: DraftState, pick: FuturePick): boolean {
  const { type, season, settings } = state.draft;
  if (type === 'auction' || pick.season !== season) return false;
  const index = rostersBySlot(world, state).findIndex(({ roster_id: id }) => id === pick.roster_id);
  const pickNo = getPickNumber(index, pick.round - 1, settings.teams, type, settings);
  return state.picks.get(pickNo)?.is_keeper ?? false;
}

/** The first open pick; nothing when the board is full. */
export function currentPickOf({ draft, picks }: DraftState): number | undefined {
  const { picks: count } = getDraftSize(draft);
  for (let pickNo = 1; pickNo <= count; pickNo += 1) if (!picks.has(pickNo)) return pickNo;
  return undefined;
}

export const picksOf = ({ picks }: DraftState, slot: number) =>
  [...picks.values()].filter((pick) => pick.slot === slot);

/** Seconds that a made-up manager takes for a move; 0 when there are none. */
export const paceOf = (world: World, { pace }: DraftState) => pace ?? world.setup.draftPace ?? 0;

/** Those who draft for a slot: the team's owner, then its co-owners. */
export function managersOf(world: World, state: DraftState, slot: number): string[] {
  const owner = usersBySlot(state.draft)[slot - 1];
  const team = rostersBySlot(world, state)[slot - 1];
  return owner ? [owner, ...(team?.owner_id === owner ? team.co_owners : [])] : [];
}

export function participantRecord(world: World, userId: string) {
  const person = world.people.get(userId);
  return {
    user_id: userId,
    user_display_name: person?.display_name,
    user_avatar: person?.avatar,
    user_is_bot: false,
    metadata: {},
  };
}

export function announce(world: World, { draft }: DraftState, event: string, payload: object) {
  world.publish(`draft:${draft.draft_id}`, event, { draft_id: draft.draft_id, ...payload });
}

/** Tells those in the room, and the league's members wherever they are. */
export function announceDraft(world: World, state: DraftState): Draft {
  const { draft } = state;
  announce(world, state, 'draft_updated', draft);
  if (draft.league_id) world.publish(`league:${draft.league_id}`, 'draft_updated', draft);
  world.tell('draft_changed', { state });
  return draft;
}
