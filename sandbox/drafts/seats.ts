import { type Resolver, refuseIf } from '../domain';
import { refuseIfOver } from './picks';
import { refuseIfBegun } from './setup';
import {
  announce,
  announceDraft,
  byHost,
  byParticipant,
  byViewer,
  holderOf,
  isHost,
  leagueOf,
  participantRecord,
  setOrder,
  usersBySlot,
} from './state';
import type { Call } from './types';

const OPEN_SLOT = '0';

/** Who may have a slot: in a league, the teams' owners. */
function candidatesOf({ world, state }: Call): string[] {
  const rosters = leagueOf(world, state)?.rosters.values();
  if (!rosters) return [...state.userIds];
  return [...new Set([...rosters].flatMap(({ owner_id }) => owner_id ?? []))];
}

function reseat(call: Call, seats: (string | undefined)[]) {
  const { world, state } = call;
  refuseIfBegun(call);
  // A keeper belongs to a team, and must not go with the column to another.
  const losesKeeper = [...state.picks.values()].some(({ pick_no, slot, picked_by }) => {
    const column = state.draft.type === 'auction' ? slot : holderOf(world, state, pick_no);
    return picked_by && seats[column - 1] !== picked_by;
  });
  refuseIf(losesKeeper && 'Take the keepers off the board first.');
  setOrder(state.draft, seats);
  return announceDraft(world, state);
}

export function joinDraft(call: Call) {
  const { world, state, person } = call;
  if (state.userIds.has(person.user_id)) return state.draft;
  refuseIfOver(call);
  state.userIds.add(person.user_id);
  announce(world, state, 'user_joined', participantRecord(world, person.user_id));
  return state.draft;
}

export const seatMutations: Record<string, Resolver> = {
  join_draft: byViewer(joinDraft),

  leave_draft: byParticipant((call) => {
    const { world, state } = call;
    const { user_id: userId } = call.person;
    refuseIf(state.draft.league_id && 'Leave the league to leave its draft.');
    refuseIf(isHost(call) && 'Whoever runs a draft can delete it, but not leave it.');
    for (const held of [state.userIds, state.autopickers, state.queues]) held.delete(userId);
    setOrder(
      state.draft,
      usersBySlot(state.draft).map((seated) => seated !== userId && seated),
    );
    announce(world, state, 'user_left', participantRecord(world, userId));
    return announceDraft(world, state);
  }),

  claim_draft_slot: byParticipant<{ slot: number }>((call, { slot }) => {
    const { user_id: userId } = call.person;
    const seats = usersBySlot(call.state.draft).map((id) => (id === userId ? undefined : id));
    refuseIf((slot < 1 || slot > seats.length) && 'There is no such slot.', 'not_found');
    refuseIf(
      !candidatesOf(call).includes(userId) && 'You have no team in this league.',
      'forbidden',
    );
    refuseIf(seats[slot - 1] && 'This slot is already taken.');
    return reseat(call, seats.with(slot - 1, userId));
  }),

  update_draft_order: byHost<{ draft_order?: string[] }>((call, args) => {
    const seats = (args.draft_order ?? []).map((id) => (id === OPEN_SLOT ? undefined : id));
    const seated = seats.filter((id) => id !== undefined);
    const isSound =
      !seats.slice(call.state.draft.settings.teams).some(Boolean) &&
      new Set(seated).size === seated.length &&
      seated.every((id) => candidatesOf(call).includes(id));
    refuseIf(!isSound && 'Each team of the draft can have one slot.', 'invalid_request');
    return reseat(call, seats);
  }),

  randomize_draft_order: byHost((call) => {
    const candidates = candidatesOf(call);
    const lots = usersBySlot(call.state.draft).map((_, index) => ({
      userId: candidates[index],
      lot: Math.random(),
    }));
    return reseat(
      call,
      lots.sort((a, b) => a.lot - b.lot).map(({ userId }) => userId),
    );
  }),
};
