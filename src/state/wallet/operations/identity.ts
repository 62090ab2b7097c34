import { requestTimeLimits } from '@/core/api';
import { serverOperation } from '@/core/store';
import * as requests from '../requests';
import { givenOnly, requireAnswer } from './answers';

export const myUserProfile = () =>
  serverOperation({
    request: () => requireAnswer(requests.profileRequest()),
    completed: (userProfile) => ({ type: 'wallet/GET_MY_VERIFICATION_SUCCESS', userProfile }),
    failed: { type: 'wallet/GET_MY_VERIFICATION_ERROR' },
  });

/** Held by the screens that ask for it, and nowhere else. */
export interface IdentityForm {
  firstName: string;
  lastName: string;
  address1: string;
  address2?: string;
  region: string;
  city: string;
  postalCode: string;
  countryCode: string;
  /** "YYYY-MM-DD". */
  dateOfBirth: string;
  nationalId?: string;
  /** Of a scanned document. */
  documentUuid?: string;
}

/** A refusal's `errors_with_code` tell why. */
export const verifyUserProfile = (form: IdentityForm) =>
  serverOperation({
    request: () =>
      requireAnswer(
        requests.verifyProfileRequest({
          first_name: form.firstName,
          last_name: form.lastName,
          address1: form.address1,
          region: form.region,
          city: form.city,
          postal_code: form.postalCode,
          country_code: form.countryCode,
          date_of_birth: form.dateOfBirth,
          ...givenOnly({
            address2: form.address2,
            national_id: form.nationalId,
            document_uuid: form.documentUuid,
          }),
        }),
      ),
    completed: (userProfile) => ({ type: 'wallet/ON_USER_VERIFICATION_COMPLETED', userProfile }),
    failed: { type: 'wallet/ON_USER_VERIFICATION_ERROR' },
    reload: myUserProfile(),
  });

interface StatementPlan {
  /** Milliseconds since the epoch. */
  startTime: number;
  endTime: number;
  verificationCode: string;
  emailOrPhone: string;
}

export const generateTransactionStatement = (plan: StatementPlan) =>
  serverOperation({
    request: () =>
      requireAnswer(
        requests.statementRequest(
          {
            email_or_phone: plan.emailOrPhone,
            start_time: plan.startTime,
            end_time: plan.endTime,
            verification_code: plan.verificationCode,
          },
          // Its code can be used only once.
          { timeout: requestTimeLimits.patient },
        ),
        Boolean,
      ),
    completed: (statementUrl) =>
      statementUrl ? { type: 'wallet/ON_STATEMENT_GENERATION_COMPLETED', statementUrl } : undefined,
    failed: { type: 'wallet/ON_STATEMENT_GENERATION_ERROR' },
  });
