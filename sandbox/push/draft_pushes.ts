import { getPickInRound, getRoundNumberFromPick } from '@/rules/draft/pick_order';
import { callToStart } from '@/rules/draft/start';
import type { Happenings, World } from '../domain';
import { draftChat } from '../drafts/chat';
import { isPlayed } from '../drafts/managers';
import { pushSettingsOf } from '../drafts/own_choices';
import { currentPickOf, holderOf, leagueOf, managersOf, paceOf } from '../drafts/state';
import type { DraftState } from '../drafts/types';
import { notify } from './send';

interface Turn {
  slot: number;
  /** Two turns with the same one are one: a paused draft goes on where it was. */
  key: string;
  text: string;
}

/** Nobody's turn has come while an auction's player is under offer. */
function findTurn(world: World, state: DraftState): Turn | undefined {
  const { status, type, settings, metadata } = state.draft;
  const pickNo = currentPickOf(state);
  if (status !== 'drafting' || !pickNo) return undefined;
  if (type === 'auction') {
    if (metadata.nominated_player_id) return undefined;
    const slot = Number(metadata.nominating_slot);
    return { slot, key: `${pickNo}:${slot}`, text: 'It is your turn to nominate a player.' };
  }
  const slot = holderOf(world, state, pickNo);
  const place = `round ${getRoundNumberFromPick(pickNo, settings.teams)}, pick ${getPickInRound(pickNo, settings.teams)}`;
  return { slot, key: `${pickNo}:${slot}`, text: `You are on the clock: ${place}.` };
}

/** Those whose turn it is. Where the computer moves for them, there is nothing to call them for. */
const listCalled = (world: World, state: DraftState, { slot }: Turn) =>
  paceOf(world, state) && isPlayed(world, state, slot) ? [] : managersOf(world, state, slot);

export function subjectOf(world: World, state: DraftState) {
  const { draft_id, sport } = state.draft;
  const league = leagueOf(world, state)?.league;
  return { draft_id, sport, league_id: league?.league_id, league_name: league?.name };
}

function pushToDrafter(world: World, state: DraftState, userId: string, body: string): void {
  if (!pushSettingsOf(state, userId).allow_pn) return;
  const title = draftChat(world, state.draft.draft_id)?.name ?? undefined;
  notify(world, userId, { title, body, type: 'draft', data: subjectOf(world, state) });
}

export function pushDraftDue(world: World, { state }: Happenings['draft_due']): void {
  for (const userId of state.userIds) {
    const call = callToStart(state.draft.creators.includes(userId));
    pushToDrafter(world, state, userId, `It is time to draft. ${call}`);
  }
}

/** All but who has begun it hear of the beginning; whoever has the first turn hears of both in one. */
export function pushDraftBeginning(world: World, begun: Happenings['draft_begun']): void {
  const { state, actorId } = begun;
  const turn = findTurn(world, state);
  const called = turn ? listCalled(world, state, turn) : [];
  state.toldTurn = turn?.key;
  for (const userId of state.userIds) {
    if (userId === actorId) continue;
    const text = called.includes(userId) && turn ? ` ${turn.text}` : '';
    pushToDrafter(world, state, userId, `The draft has begun.${text}`);
  }
}

export function pushDraftTurn(world: World, { state }: Happenings['draft_changed']): void {
  const turn = findTurn(world, state);
  if (!turn || turn.key === state.toldTurn) return;
  state.toldTurn = turn.key;
  // At the turn of a snake the same team goes on: whoever has just picked knows.
  const last = state.picks.get((currentPickOf(state) ?? 0) - 1);
  if (last?.slot === turn.slot) return;
  for (const userId of listCalled(world, state, turn)) {
    pushToDrafter(world, state, userId, turn.text);
  }
}
