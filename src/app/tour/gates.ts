import type { Operation } from '@/core/store';

/** As if the signed-in user had just signed up. */
export const demandOnboarding = (): Operation => async (dispatch, getState) => {
  const { user, token } = getState().auth;
  return dispatch({ type: 'auth/SIGN_UP_COMPLETED', user: user!, token: token! });
};

/** As if the general terms had just been worded anew. */
export const demandTerms = (): Operation => async (dispatch, getState) =>
  dispatch({
    type: 'preference/GET_APP_INFO_COMPLETE',
    appInfo: {
      ...getState().preference.appInfo!,
      min_legal_agreement_time: { general_terms: Date.now() },
    },
  });
