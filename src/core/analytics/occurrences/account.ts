/*
 * Gives names to the events of signing in, registering, verifying and onboarding, and fixes the
 * properties that each one carries. Members without a prefix go through the general sender, while
 * the prefixes branch_ and fb_ mark those for a single service.
 */
import { toBranch, toFacebook, track } from '../senders';

export const accountOccurrences = {
  trackLoginComplete: () => track('login_complete'),
  trackRegistrationSignUpPhone: (stage: string) => track('registration_sign_up_phone', { stage }),
  trackRegistrationVerifyCode: (stage: string) => track('registration_verify_code', { stage }),
  trackRegistrationSetUsername: (stage: string) => track('registration_set_username', { stage }),
  trackRegistrationCompleteByType: (type: string) =>
    track('registration_complete_by_type', { type }),
  // This and the next two report the same milestone by different senders. None calls another, so a
  // caller that wants all three must call each.
  trackRegisterComplete: () => track('register_complete'),
  branch_trackCompleteRegistration: () => toBranch('complete_registration'),
  fb_trackCompleteRegistration: () => toFacebook('complete_registration'),
  trackAccountVerified: () => track('account_verified'),
  // The object is passed on whole, so its field names become the property names of the event.
  trackOnboarding: (progress: { onboardingType: string; step: string; variant?: string }) =>
    track('onboarding', progress),
  trackCompleteOnboarding: (sport: string | undefined, step: string) =>
    track('complete_onboarding', { sport, step }),
  trackSingularInstall: (install: Record<string, string | undefined>) =>
    track('singular_install', install),
  trackLocationPermission: (permission: string) => track('location_permission', { permission }),
  trackKycStep: (step: string) => track('kyc_step', { step }),
  trackViewDevDebugScreen: (displayName?: string) =>
    track('view_dev_debug_screen', { displayName }),
};
