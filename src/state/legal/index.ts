import { pathOf, read } from '@/core/api';
import { type Operation, registerSelectors, serverOperation } from '@/core/store';
import { acceptAgreementRequest } from './requests';
import { getRequiredLegalAgreements, type LegalDocument } from './required_agreements';

export type { LegalState } from './reducer';
export * from './required_agreements';

export function acceptLegalDocument(document: LegalDocument): Operation {
  return async (dispatch, getState) => {
    const { errors } = await acceptAgreementRequest({ agreement_type: document });
    if (errors) return dispatch({ type: 'legal_agreements/ACCEPT_DOCUMENT_ERROR', errors });
    // A device whose clock is slow must not ask again for what the server has accepted.
    const minimum = getState().preference.appInfo?.min_legal_agreement_time?.[document] ?? 0;
    const acceptedAt = Math.max(Date.now(), minimum);
    return dispatch({ type: 'legal_agreements/ACCEPT_DOCUMENT_SUCCESS', document, acceptedAt });
  };
}

export const getLegalDocument = (document: LegalDocument) =>
  serverOperation({
    request: () => read(pathOf`/legal/articles/${document}`),
    completed: (article) =>
      article && { type: 'legal_agreements/GET_DOCUMENT_SUCCESS', document, article },
    failed: { type: 'legal_agreements/GET_DOCUMENT_ERROR' },
  });

registerSelectors({ getRequiredLegalAgreements });
