import { useState } from 'react';
import type { Failure } from '@/core/api';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import {
  AUTOPAUSE_END_TIME_DEFAULT,
  AUTOPAUSE_START_TIME_DEFAULT,
  type DraftType,
  USUAL_NOMINATION_TIMER,
} from '@/rules/draft';
import {
  type Draft,
  type DraftSettings,
  selectDraft,
  updateDraftMetadata,
  updateDraftOrder,
  updateDraftSettings,
  updateDraftType,
} from '@/state/draft';
import { saveInTurn } from '../form/save_in_turn';
import { addEdit, differs, type SettingsEdit } from '../form/setting_row';
import { isSlowDraft } from './draft_rows';

/** What a form has changed in a draft. */
export interface DraftEdits extends SettingsEdit {
  /** The user ids by slot, "0" for an empty one. */
  order?: readonly string[];
}

export const OPEN_SLOT = '0';
const LONGEST_NAME = 50;

/** What missing settings count as. */
const DEFAULTS: DraftSettings = {
  pick_timer: 0,
  nomination_timer: USUAL_NOMINATION_TIMER,
  cpu_autopick: 0,
  autostart: 0,
  alpha_sort: 0,
  enforce_position_limits: 1,
  player_type: 0,
  reversal_round: 0,
  autopause_enabled: 0,
  autopause_start_time: AUTOPAUSE_START_TIME_DEFAULT,
  autopause_end_time: AUTOPAUSE_END_TIME_DEFAULT,
};

const complete = (draft: Draft): Draft => ({
  ...draft,
  settings: { ...DEFAULTS, ...draft.settings },
});

const toDraftOrder = (order: readonly string[]) =>
  Object.fromEntries(
    order.flatMap((userId, index) => (userId === OPEN_SLOT ? [] : [[userId, index + 1]])),
  );

export const layOver = (draft: Draft, { type, order, settings, metadata }: DraftEdits): Draft => ({
  ...draft,
  type: (type as DraftType | undefined) ?? draft.type,
  draft_order: order ? toDraftOrder(order) : draft.draft_order,
  settings: { ...draft.settings, ...settings },
  metadata: { ...draft.metadata, ...metadata },
});

function listOrder({ draft_order: order, settings }: Draft): string[] {
  const seats = Array.from({ length: settings?.teams ?? 0 }, () => OPEN_SLOT);
  for (const [userId, slot] of Object.entries(order ?? {}))
    if (slot && slot <= seats.length) seats[slot - 1] = userId;
  return seats;
}

/** Whether somebody gets another slot, apart from those whose slot goes with the number of teams. */
const isReordered = ({ draft_order }: Draft, next: Draft) =>
  String(listOrder({ ...next, draft_order })) !== String(listOrder(next));

/** Some settings follow from the others, whatever they were before; a slot without a player is none. */
function finish({ type, settings }: Draft): DraftSettings {
  const entries = Object.entries(settings ?? {});
  return {
    ...Object.fromEntries(entries.filter(([key, value]) => value || !key.startsWith('slots_'))),
    cpu_autopick: type === 'auction' ? 1 : settings?.cpu_autopick,
    autopause_enabled: isSlowDraft(settings) ? settings?.autopause_enabled : 0,
  };
}

/** A draft with a form's changes over it, which are laid over the newest one when they are saved. */
export function useDraftEdits(draftId: string) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const held = useAppSelector((state) => selectDraft(state, draftId));
  const [edits, setEdits] = useState<DraftEdits>({});
  const start = held && complete(held);
  const draft = start && layOver(start, edits);
  const order = draft && listOrder(draft);

  const change = (edit: DraftEdits) => setEdits((before) => addEdit(before, edit));

  const save = async (): Promise<Partial<Failure> | undefined> => {
    const before = complete(selectDraft(store.getState(), draftId)!);
    const next = layOver(before, edits);
    const { sport } = next;
    const settings = finish(next);
    const steps = saveInTurn([
      // First, or the server would give a draft that is no longer an auction its budget back.
      next.type !== before.type && updateDraftType(sport, draftId, next.type),
      differs(before.settings, edits.settings) && updateDraftSettings(draftId, sport, settings),
      differs(before.metadata, edits.metadata) &&
        updateDraftMetadata(draftId, sport, {
          ...next.metadata,
          name: next.metadata?.name?.trim(),
        }),
      isReordered(before, next) && updateDraftOrder(draftId, listOrder(next), sport),
    ]);
    return dispatch(steps);
  };

  const findFault = () =>
    !draft?.league_id && (draft?.metadata?.name?.trim().length ?? 0) > LONGEST_NAME
      ? localize(KEYS.draftSettings.validate.nameTooLong)
      : undefined;

  const isChanged =
    !!start &&
    !!draft &&
    (draft.type !== start.type ||
      differs(start.settings, edits.settings) ||
      differs(start.metadata, edits.metadata) ||
      isReordered(start, draft));
  /** What acts at once on the order takes the place of what the form has changed there. */
  const forgetOrder = () => setEdits(({ order: _, ...others }) => others);
  return { draft, order, change, forgetOrder, form: { isChanged, findFault, save } };
}
