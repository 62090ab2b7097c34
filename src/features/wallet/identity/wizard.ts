import { readStateCode } from '@/rules/wallet';
import type { IdentityForm, IdentityVerification } from '@/state/wallet';

/** What the user has told so far. It lives in the wizard's memory, and encrypted while a camera is open. */
export interface KycWizardData {
  firstName?: string;
  lastName?: string;
  /** "YYYY-MM-DD". */
  dateOfBirth?: string;
  address1?: string;
  /** As it stands in its field: with suggestions, it counts only once one is chosen. */
  typedStreet?: string;
  address2?: string;
  city?: string;
  region?: string;
  postalCode?: string;
  country?: string;
  /** While it is being changed. */
  email?: string;
  /** Nine digits. */
  nationalId?: string;
  /** Of a scanned document. */
  documentUuid?: string;
  canSkipNationalIdentification?: boolean;
  canSkipDocumentUpload?: boolean;
  /** The first try has failed. */
  requireDocumentVerification?: boolean;
  /** A document is being scanned. */
  loading?: boolean;
  errorMessage?: string;
}

export type StepName =
  | 'landing'
  | 'location'
  | 'terms'
  | 'name'
  | 'birthdate'
  | 'address'
  | 'nationalId'
  | 'email'
  | 'review'
  | 'verified'
  | 'needsMore'
  | 'document'
  | 'refused';

/** In their order; the others are what a check can come to. */
const QUESTIONS: readonly StepName[] = [
  'landing',
  'location',
  'terms',
  'name',
  'birthdate',
  'address',
  'nationalId',
  'email',
  'review',
];

/** Terms that have just been accepted no longer wait, but what follows them is still the same. */
export function findNextStep(step: StepName, areTermsWaiting: boolean): StepName {
  if (step === 'needsMore') return 'document';
  const next = QUESTIONS[QUESTIONS.indexOf(step) + 1];
  if (step === 'document' || !next) return 'review';
  return next === 'terms' && !areTermsWaiting ? 'name' : next;
}

/** How far the user has come, from 0 to 1. */
export const getProgress = (step: StepName): number => {
  const place = QUESTIONS.indexOf(step);
  return place < 0 ? 1 : (place + 1) / QUESTIONS.length;
};

/** The questions begin with what is known already. */
export const readProfile = (profile: IdentityVerification): KycWizardData => ({
  firstName: profile.first_name,
  lastName: profile.last_name,
  dateOfBirth: profile.date_of_birth,
  address1: profile.address1,
  address2: profile.address2 ?? undefined,
  city: profile.city,
  region: profile.region,
  postalCode: profile.postal_code,
  country: profile.country_code,
});

/** Addresses that are typed are those of the United States, and may have their state's name. */
export const toForm = (data: KycWizardData): IdentityForm => ({
  firstName: data.firstName?.trim() ?? '',
  lastName: data.lastName?.trim() ?? '',
  dateOfBirth: data.dateOfBirth ?? '',
  address1: data.address1?.trim() ?? '',
  address2: data.address2?.trim(),
  city: data.city?.trim() ?? '',
  region: readStateCode(data.region ?? '') ?? '',
  postalCode: data.postalCode?.trim() ?? '',
  countryCode: data.country || 'US',
  nationalId: data.nationalId,
  documentUuid: data.documentUuid,
});
