import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import type { Draft, Seating } from '@/rules/draft';

export type OfDraft = [state: RootState, draftId: string];
export type InLeague = [...OfDraft, leagueId: string | null | undefined];

export const NONE: readonly never[] = [];

export const selectDraft = (...[{ draft }, draftId]: OfDraft): Draft | undefined =>
  draft.draftsMap[draftId];

/** One field as an input, so that a selector rests while the others change: with every bid, say. */
export const draftField =
  <Field extends keyof Draft>(field: Field) =>
  (...ofDraft: OfDraft) =>
    selectDraft(...ofDraft)?.[field];

/** It rests while an auction's metadata changes with every bid. */
export const selectSeating = createSelector(
  [
    draftField('status'),
    draftField('draft_order'),
    (...ofDraft: OfDraft) => selectDraft(...ofDraft)?.metadata?.roster_ids,
  ],
  (status, draft_order, roster_ids): Seating => ({ status, draft_order, metadata: { roster_ids } }),
);

export const selectRosters = (...[{ league }, , leagueId]: InLeague) =>
  league.rostersInLeague[leagueId ?? ''] ?? NONE;

/** A league's draft follows the league's trades until it is over; a mock draft has its own. */
export function getDraftPickTrades(...[{ draft, league }, draftId, leagueId]: InLeague) {
  const held: Draft | undefined = draft.draftsMap[draftId];
  const own = draft.pickTradesByDraft[draftId];
  if (!held?.league_id) return own ?? NONE;
  const ofLeague = league.draftPickTradesInLeague[leagueId ?? ''] ?? NONE;
  return held.status === 'complete' ? (own ?? ofLeague) : ofLeague;
}
