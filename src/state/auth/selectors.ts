import { createSelector } from 'reselect';
import type { RootState } from '@/core/store';

const STAFF_EMAIL_DOMAIN = process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN;

/** The claims in the middle part of the session token; none when it cannot be read. */
function readClaims(token = ''): { is_master?: boolean } {
  try {
    const encoded = token.split('.')[1].replaceAll('-', '+').replaceAll('_', '/');
    return JSON.parse(atob(encoded)) ?? {};
  } catch {
    return {};
  }
}

/** Decides only what is shown: what staff may do is for the server to judge. */
export const isTavolenEmployee = createSelector(
  (state: RootState) => state.auth.user?.email,
  (state: RootState) => state.auth.token,
  (email, token) => {
    const hasStaffEmail = !!STAFF_EMAIL_DOMAIN && !!email?.endsWith(`@${STAFF_EMAIL_DOMAIN}`);
    return hasStaffEmail || readClaims(token).is_master === true;
  },
);
