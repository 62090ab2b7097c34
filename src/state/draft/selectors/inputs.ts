import type { RootState } from '@/core/store';
import type { Draft } from '@/rules/draft';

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

export const selectRosters = (...[{ league }, , leagueId]: InLeague) =>
  league.rostersInLeague[leagueId ?? ''] ?? NONE;

export const selectPickTrades = (...[{ league }, , leagueId]: InLeague) =>
  league.draftPickTradesInLeague[leagueId ?? ''] ?? NONE;
