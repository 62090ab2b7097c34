import { pathOf, read } from '@/core/api';
import { createReducer, type Operation, type StateModule, serverOperation } from '@/core/store';
import { legalActionTypes as types } from './action_types';
import { acceptAgreementRequest } from './requests';
import {
  getLastUpdatedAtDate,
  getRequiredLegalAgreements,
  type LegalDocument,
} from './required_agreements';

export { legalActionTypes } from './action_types';

export * from './required_agreements';

export interface LegalState {
  acceptDocumentErrors: string[];
  getDocumentErrors: string[];
}

declare module '@/core/store/types' {
  interface RootState {
    legal: LegalState;
  }
}

export function acceptLegalDocument(document: LegalDocument): Operation {
  return async (dispatch, getState) => {
    const { errors } = await acceptAgreementRequest({ agreement_type: document });
    if (errors) return dispatch({ type: types.ACCEPT_DOCUMENT_ERROR, errors });
    // A device whose clock is slow must not ask again for what the server has accepted.
    const minimum = getState().preference.appInfo?.min_legal_agreement_time?.[document] ?? 0;
    const acceptedAt = Math.max(Date.now(), minimum);
    return dispatch({ type: types.ACCEPT_DOCUMENT_SUCCESS, document, acceptedAt });
  };
}

export const getLegalDocument = (document: LegalDocument) =>
  serverOperation({
    request: () => read(pathOf`/legal/articles/${document}`),
    completed: (article) => article && { type: types.GET_DOCUMENT_SUCCESS, document, article },
    failed: { type: types.GET_DOCUMENT_ERROR },
  });

const initialState: LegalState = { acceptDocumentErrors: [], getDocumentErrors: [] };

export const legalModule: StateModule<LegalState> = {
  actions: { acceptLegalDocument, getLegalDocument },
  actionTypes: types,
  initialState,
  reducer: createReducer(initialState, {
    [types.ACCEPT_DOCUMENT_ERROR]: (_, { errors }) => ({ acceptDocumentErrors: errors }),
    [types.GET_DOCUMENT_ERROR]: (_, { errors }) => ({ getDocumentErrors: errors }),
  }),
  selectors: { getRequiredLegalAgreements, getLastUpdatedAtDate },
};
