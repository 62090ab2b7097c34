import { useEffect } from 'react';
import { AnalyticsTracker } from '@/core/analytics';
import { registerUserWithCustomerSuccess } from '@/core/support';

const STARTS = {
  SIGNUP_PHONE: 'trackRegistrationSignUpPhone',
  SIGNUP_PASSWORD: undefined,
  VERIFY_CODE: 'trackRegistrationVerifyCode',
  SIGNUP_USERNAME: 'trackRegistrationSetUsername',
} as const;

/** Tells support that somebody is here, and analytics which step of signing up it is, if any. */
export function useSignUpStep(step?: keyof typeof STARTS): void {
  useEffect(() => {
    registerUserWithCustomerSuccess();
    if (!step) return;
    const start = STARTS[step];
    if (start) AnalyticsTracker[start]('start');
    AnalyticsTracker.trackAmplitudeScreen(step);
  }, [step]);
}
