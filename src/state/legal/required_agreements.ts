/*
 * Works out which legal documents the user must still accept, by comparing the times of acceptance
 * with the minimum times in the app info. The result keeps the order of LEGAL_DOCUMENTS.
 */
import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';
import { isDisableDfs } from '@/state/preference';

/** In the order in which they are presented. */
export const LEGAL_DOCUMENTS = [
  'general_terms',
  'privacy_policy',
  'paid_entry_contests_of_skill',
] as const;

export type LegalDocument = (typeof LEGAL_DOCUMENTS)[number];

export const LEGAL_DOCUMENT_TITLES: Record<LegalDocument, string> = {
  general_terms: 'General Terms of Use',
  privacy_policy: 'Privacy Policy',
  paid_entry_contests_of_skill: 'Paid-Entry Contests of Skill',
};

type Times = Partial<Record<string, number>>;

/**
 * One shared object: a fresh {} from an input selector would be a new reference on each call and
 * defeat the memoizing.
 */
const NO_TIMES: Times = {};

/** The agreements that the user has still to accept, or to accept again in their new wording. */
export const getRequiredLegalAgreements = createSelector(
  [
    (state: RootState) => state.auth.user?.data_updated ?? NO_TIMES,
    (state: RootState) => state.preference.appInfo?.min_legal_agreement_time ?? NO_TIMES,
    isDisableDfs,
    (state: RootState) => (state.league.numberOfLeagues.lounge ?? 0) > 0,
    (_: RootState, includePaidEntry = false) => includePaidEntry,
  ],
  (accepted, minimum, arePicksHidden, isInPicksLeague, includePaidEntry): LegalDocument[] => {
    const isMissing = (document: LegalDocument) => !accepted[document];
    // Acceptance at exactly the minimum still counts: 1000 against 1000 is current, against 1001
    // outdated.
    const isOutdated = (document: LegalDocument) =>
      (accepted[document] ?? 0) < (minimum[document] ?? 0);

    return LEGAL_DOCUMENTS.filter((document) => {
      if (document !== 'paid_entry_contests_of_skill') {
        return isMissing(document) || isOutdated(document);
      }
      if (arePicksHidden) return false;
      // A first acceptance is asked for only if the caller includes paid entry or the user has a
      // lounge league; once accepted, newer wording is reason enough.
      return isMissing(document) ? includePaidEntry || isInPicksLeague : isOutdated(document);
    });
  },
);

/** When the newest wording among the agreements still to accept came into force. */
export function getLastUpdatedAtDate(state: RootState): number | undefined {
  const minimum = state.preference.appInfo?.min_legal_agreement_time ?? NO_TIMES;
  // The empty array drops a document that has no minimum time.
  const times = getRequiredLegalAgreements(state).flatMap((document) => minimum[document] ?? []);
  // Math.max of nothing would be -Infinity.
  return times.length > 0 ? Math.max(...times) : undefined;
}
