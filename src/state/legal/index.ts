/*
 * Offers the operations that accept a legal document and load its text, and registers the selector
 * of agreements still due. Accepting records a time that the selector later compares with the
 * document's minimum, and names an account reload to go with it.
 */
import { pathOf, read } from '@/core/api';
import { type Operation, type Outcome, registerSelectors, serverOperation } from '@/core/store';
import { reloadAccount } from '@/state/auth';
import type { LegalArticle } from './reducer';
import { acceptAgreementRequest } from './requests';
import { getRequiredLegalAgreements, type LegalDocument } from './required_agreements';

export type { LegalArticle } from './reducer';
export * from './required_agreements';

export const acceptLegalDocument =
  (
    document: LegalDocument,
  ): Operation<Promise<Outcome<'legal_agreements/ACCEPT_DOCUMENT_SUCCESS'>>> =>
  (dispatch, getState) => {
    // Without app info or a time for this document the minimum is 0, and the device's clock alone
    // decides. With a minimum of 1000 and a clock at 900, 1000 is recorded, which no longer counts
    // as outdated.
    const minimum = getState().preference.appInfo?.min_legal_agreement_time?.[document] ?? 0;
    return dispatch(
      serverOperation({
        request: () => acceptAgreementRequest({ agreement_type: document }),
        completed: () => ({
          type: 'legal_agreements/ACCEPT_DOCUMENT_SUCCESS',
          document,
          // A device whose clock is slow must not ask again for what the server has accepted.
          acceptedAt: Math.max(Date.now(), minimum),
        }),
        failed: { type: 'legal_agreements/ACCEPT_DOCUMENT_ERROR' },
        reload: reloadAccount(),
      }),
    );
  };

export const getLegalDocument = (document: LegalDocument) =>
  serverOperation({
    request: () => read<LegalArticle>(pathOf`/legal/articles/${document}`),
    // An empty answer is passed through, so no success action is built without an article.
    completed: (article) =>
      article && { type: 'legal_agreements/GET_DOCUMENT_SUCCESS', document, article },
    failed: { type: 'legal_agreements/GET_DOCUMENT_ERROR' },
  });

registerSelectors({ getRequiredLegalAgreements });
