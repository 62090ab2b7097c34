/*
 * Keeps the errors of the last failed attempts to accept and to load a legal document, and
 * declares the payloads of the legal actions. Neither the article nor the time of acceptance is
 * stored in this state; they travel in the success actions.
 */
import type { Failure } from '@/core/api';
import { createReducer } from '@/core/store';
import type { LegalDocument } from './required_agreements';

export interface LegalArticle {
  title: string;
  /** HTML. */
  body: string;
}

export interface LegalState {
  acceptDocumentErrors: string[];
  getDocumentErrors: string[];
}

declare module '@/core/store/types' {
  interface RootState {
    legal: LegalState;
  }
  interface ActionPayloads {
    'legal_agreements/ACCEPT_DOCUMENT_SUCCESS': { document: LegalDocument; acceptedAt: number };
    'legal_agreements/ACCEPT_DOCUMENT_ERROR': Failure;
    'legal_agreements/GET_DOCUMENT_SUCCESS': { document: LegalDocument; article: LegalArticle };
    'legal_agreements/GET_DOCUMENT_ERROR': Failure;
  }
}

export const initialState: LegalState = { acceptDocumentErrors: [], getDocumentErrors: [] };

/**
 * Each failure replaces the list of its own kind and leaves the other as it was.
 */
export const reducer = createReducer(initialState, {
  'legal_agreements/ACCEPT_DOCUMENT_ERROR': (_, { errors }) => ({ acceptDocumentErrors: errors }),
  'legal_agreements/GET_DOCUMENT_ERROR': (_, { errors }) => ({ getDocumentErrors: errors }),
});
