import type { Change, Changes } from '@/core/store';
import { keepEqual, withEntry, withoutEntry } from '@/utils/records';
import type { DraftState } from './state';

type Marks = DraftState['autopickUserIdsByDraft'];
type Mark = { draftId: string; userId: string };

function mark(marks: Marks, { draftId, userId }: Mark, isOn: boolean): Marks {
  const held = marks[draftId] ?? {};
  const changed = isOn ? withEntry<true>(held, userId, true) : withoutEntry(held, userId);
  return withEntry(marks, draftId, changed);
}

const show = (state: DraftState, action: Mark, isOn: boolean) => ({
  autopickUserIdsByDraft: mark(state.autopickUserIdsByDraft, action, isOn),
});

const restore = (state: DraftState, action: Mark) =>
  show(state, action, state.confirmedAutopickers[action.draftId]?.[action.userId] === true);

const confirm =
  (isOn: boolean): Change<DraftState, 'draft/PUT_USER_ON_AUTOPICK_COMPLETED'> =>
  (state, action) =>
    action.isSuccess
      ? {
          ...show(state, action, isOn),
          confirmedAutopickers: mark(state.confirmedAutopickers, action, isOn),
        }
      : restore(state, action);

const replace: Change<DraftState, 'draft/GET_AUTOPICKERS'> = (state, { draftId, userIds }) => {
  const marks = Object.fromEntries(userIds.map((userId) => [userId, true as const]));
  const put = (held: Marks) => withEntry(held, draftId, keepEqual(held[draftId], marks));
  return {
    autopickUserIdsByDraft: put(state.autopickUserIdsByDraft),
    confirmedAutopickers: put(state.confirmedAutopickers),
  };
};

export const autopickChanges: Changes<DraftState> = {
  'draft/GET_AUTOPICKERS': replace,
  'draft/ON_AUTOPICKERS_UPDATED': replace,
  'draft/PUT_USER_ON_AUTOPICK': (state, action) => show(state, action, true),
  'draft/PUT_USER_ON_AUTOPICK_COMPLETED': confirm(true),
  'draft/PUT_USER_ON_AUTOPICK_ERROR': restore,
  'draft/REMOVE_USER_FROM_AUTOPICK': (state, action) => show(state, action, false),
  'draft/REMOVE_USER_FROM_AUTOPICK_COMPLETED': confirm(false),
  'draft/REMOVE_USER_FROM_AUTOPICK_ERROR': restore,
};
