import { LEGAL_DOCUMENT_TITLES, type LegalDocument } from '@/state/legal';

export function getDocumentNameFromSlug(slug: string): string {
  return Object.hasOwn(LEGAL_DOCUMENT_TITLES, slug)
    ? LEGAL_DOCUMENT_TITLES[slug as LegalDocument]
    : '';
}

/** How a document is offered for acceptance. */
export const DOCUMENT_ROWS: Record<LegalDocument, { name: string; requirement: string }> = {
  general_terms: { name: 'General Terms of Use', requirement: 'Required' },
  privacy_policy: { name: 'Privacy Policy', requirement: 'Required' },
  paid_entry_contests_of_skill: {
    name: 'Paid-Entry Contests of Skill Terms of Use',
    requirement: 'Required for games with paid entries',
  },
};
