import type { Resolver } from '../domain';
import { setAutopick } from './course';
import { byParticipant, byViewer } from './state';
import type { Call, DraftState, PushSettings } from './types';

/** On until somebody has chosen. */
export const pushSettingsOf = ({ pushSettings }: DraftState, userId: string): PushSettings =>
  pushSettings.get(userId) ?? { allow_pn: true, mention_pn: true };

const pushSettingsRecord = ({ state, person }: Call) => ({
  draft_id: state.draft.draft_id,
  ...pushSettingsOf(state, person.user_id),
});

const switchAutopick = (isOn: boolean) =>
  byParticipant(({ world, state, person }) => {
    setAutopick(world, state, person.user_id, isOn);
    return true;
  });

export const choiceQueries: Record<string, Resolver> = {
  draft_autopickers: byViewer(({ state }) => [...state.autopickers]),
  draft_queue: byViewer(({ state, person }) => state.queues.get(person.user_id) ?? []),
  get_user_draft_settings: byViewer(pushSettingsRecord),
};

export const choiceMutations: Record<string, Resolver> = {
  put_user_on_autopick: switchAutopick(true),
  remove_user_from_autopick: switchAutopick(false),

  update_draft_queue: byParticipant<{ player_ids?: string[] }>(({ world, state, person }, args) => {
    const player_ids = [...new Set(args.player_ids)];
    state.queues.set(person.user_id, player_ids);
    const { draft_id } = state.draft;
    world.publish(`user:${person.user_id}`, 'draft_queue_updated', { draft_id, player_ids });
    return player_ids;
  }),

  update_user_draft_settings: byParticipant<PushSettings>((call, { allow_pn, mention_pn }) => {
    call.state.pushSettings.set(call.person.user_id, { allow_pn, mention_pn });
    return pushSettingsRecord(call);
  }),
};
