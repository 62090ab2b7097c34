import { getDraftSize } from '@/rules/draft/pick_order';
import { Refusal, type Resolver, refuseIf } from '../domain';
import { makePick, removePick, restartClock } from './course';
import { choosePlayer, findFreePlayer } from './players';
import {
  announceDraft,
  byHost,
  byParticipant,
  currentPickOf,
  holderOf,
  isHost,
  slotOf,
} from './state';
import type { Call } from './types';

type AtPick = { pick_no: number };
type ForPlayer = AtPick & { player_id: string };

export const refuseIfOver = ({ state }: Call) =>
  refuseIf(state.draft.status === 'complete' && 'The draft is over.');

/** The slot that holds a pick which is still to be made. */
function findOpenPick(call: Call, pickNo: number): number {
  const { world, state } = call;
  refuseIfOver(call);
  refuseIf(state.draft.type === 'auction' && 'In an auction players are nominated and bid for.');
  refuseIf((pickNo < 1 || pickNo > getDraftSize(state.draft).picks) && 'There is no such pick.');
  refuseIf(state.picks.has(pickNo) && 'This pick has already been made.');
  return holderOf(world, state, pickNo);
}

export function refuseUnlessRunning({ state: { draft } }: Call): void {
  refuseIf(draft.status === 'pre_draft' && 'The draft has not started yet.');
  refuseIf(draft.status === 'paused' && 'The draft is paused.');
  refuseIf(draft.status === 'complete' && 'The draft is over.');
}

export const pickMutations: Record<string, Resolver> = {
  /** A commissioner may fill any open pick, at any time. */
  draft_pick_player: byParticipant<ForPlayer>((call, { pick_no: pickNo, player_id: playerId }) => {
    const { world, state } = call;
    const slot = findOpenPick(call, pickNo);
    if (!isHost(call)) {
      if (state.draft.metadata.is_autopaused !== 'true') refuseUnlessRunning(call);
      refuseIf(
        (pickNo !== currentPickOf(state) || slot !== slotOf(call)) && 'It is not your turn.',
      );
    }
    const player = findFreePlayer(world, state, slot, playerId);
    return makePick(world, state, { pickNo, slot, player });
  }),

  draft_cpu_pick_player: byHost<AtPick>((call, { pick_no: pickNo }) => {
    const { world, state } = call;
    const slot = findOpenPick(call, pickNo);
    return makePick(world, state, { pickNo, slot, player: choosePlayer(world, state, slot) });
  }),

  draft_set_keeper: byHost<ForPlayer>((call, { pick_no: pickNo, player_id: playerId }) => {
    const { world, state } = call;
    const slot = findOpenPick(call, pickNo);
    const player = findFreePlayer(world, state, slot, playerId, true);
    return makePick(world, state, { pickNo, slot, player, isKeeper: true });
  }),

  draft_remove_pick: byHost<AtPick>((call, { pick_no: pickNo }) => {
    const { world, state } = call;
    refuseIfOver(call);
    const pick = state.picks.get(pickNo);
    if (!pick) throw new Refusal('This pick has not been made.', 'not_found');
    removePick(world, state, pick);
    if (state.draft.status === 'drafting' && pickNo === currentPickOf(state)) {
      restartClock(world, state);
      announceDraft(world, state);
    }
    return pick;
  }),
};
