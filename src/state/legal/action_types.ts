/*
 * Builds the legal_agreements action types for accepting and loading a document.
 */
import { domainActionTypes } from '@/core/store';

export const legalActionTypes = domainActionTypes('legal_agreements', [
  'ACCEPT_DOCUMENT_SUCCESS',
  'ACCEPT_DOCUMENT_ERROR',
  'GET_DOCUMENT_SUCCESS',
  'GET_DOCUMENT_ERROR',
]);
