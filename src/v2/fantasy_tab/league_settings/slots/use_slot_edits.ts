/*
 * Lays the user's unsaved slot counts and position limits over those of the league in the store,
 * and saves both. The two maps hold just what was touched, so a read falls through to the store
 * for the rest. `isChanged` compares with the store too, so setting a value back to what is held
 * counts as no change.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { countRosterPositions, getStartingSlots } from '@/rules/draft';
import { BENCH, convertLeagueRosterPositionsToPositionList } from '@/rules/league';
import { selectDraft, updateDraftSettings } from '@/state/draft';
import { updateLeagueSettings, updateRosterPositions } from '@/state/league';
import { useLeagueValue } from '../../hooks';
import { saveInTurn } from '../form/save_in_turn';

/**
 * `limitOf('RB')` gives `position_limit_rb`, the key used in the settings of both league and
 * draft.
 */
const limitOf = (position: string) => `position_limit_${position.toLowerCase()}` as const;
/** What the server calls "no limit". */
const UNLIMITED = -1;

type Counts = Readonly<Partial<Record<string, number>>>;

/** A league's roster slots and position limits, with the user's changes over them. */
export function useSlotEdits(leagueId: string) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [slots, setSlots] = useState<Counts>({});
  const [limits, setLimits] = useState<Counts>({});
  const league = useLeagueValue(leagueId, (one) => one);
  const sport = league?.sport ?? 'nfl';
  const positions = league?.roster_positions ?? [];
  const held = countRosterPositions(positions);
  const kinds = [...getStartingSlots(sport), BENCH];
  // With `??` a slot the user set to 0 stays 0 and doesn't fall back to the held count.
  const countOf = (slot: string) => slots[slot] ?? held[slot] ?? 0;
  // A held -1 or a missing limit reads as 0, so here 0 means no limit; `save` turns it back.
  const getHeldLimit = (position: string) => Math.max(0, league?.settings[limitOf(position)] ?? 0);
  const getLimit = (position: string) => limits[position] ?? getHeldLimit(position);

  const save = async () => {
    const state = store.getState();
    const { settings, draft_id: draftId } = state.league.leaguesMap[leagueId];
    // An edit of `{ RB: 0 }` becomes `{ position_limit_rb: -1 }`, and one of 3 stays 3.
    const changed = Object.fromEntries(
      Object.entries(limits).map(([position, limit]) => [limitOf(position), limit || UNLIMITED]),
    );
    const draft = selectDraft(state, draftId ?? '');
    // Counts become a flat list in the order of `kinds`: QB 1 and RB 2 give QB, RB, RB.
    const next = kinds.flatMap((slot) => Array.from({ length: countOf(slot) }, () => slot));
    const hasLimits = Object.keys(limits).length > 0;
    // The draft's limits go first, for its rounds follow the league's spots.
    return dispatch(
      saveInTurn([
        hasLimits &&
          !!draft?.settings &&
          updateDraftSettings(draft.draft_id, sport, { ...draft.settings, ...changed }),
        Object.keys(slots).length > 0 && updateRosterPositions(leagueId, next),
        hasLimits && updateLeagueSettings(leagueId, { ...settings, ...changed }),
      ]),
    );
  };

  return {
    sport,
    countOf,
    // Builds on the latest map, so two changes before a render both stay.
    setCount: (slot: string, count: number) => setSlots((all) => ({ ...all, [slot]: count })),
    limited: convertLeagueRosterPositionsToPositionList(positions, sport),
    getLimit,
    setLimit: (position: string, limit: number) =>
      setLimits((all) => ({ ...all, [position]: limit })),
    isChanged:
      Object.entries(slots).some(([slot, count]) => count !== (held[slot] ?? 0)) ||
      Object.entries(limits).some(([position, limit]) => limit !== getHeldLimit(position)),
    save,
    draft: useAppSelector((state) => selectDraft(state, league?.draft_id ?? '')),
    league,
  };
}
