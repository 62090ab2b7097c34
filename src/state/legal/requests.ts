/*
 * Defines the mutation that accepts one legal document, named by its agreement type.
 */
import { mutation } from '@/core/api';
import type { LegalDocument } from './required_agreements';

export const acceptAgreementRequest = mutation<{ agreement_type: LegalDocument }, unknown>(
  'accept_legal_agreement',
  { agreement_type: 'String!' },
);
