import type { StateModule } from '@/core/store';
import * as account from './account';
import * as accountEvents from './account_events';
import { authActionTypes } from './action_types';
import * as password from './password';
import { initialState, reducer } from './reducer';
import * as selectors from './selectors';
import * as signIn from './sign_in';
import type { AuthSession } from './types';

export * from './account';
export * from './account_events';
export { authActionTypes } from './action_types';
export * from './password';
export * from './selectors';
export * from './sign_in';
export type * from './types';

export const authModule: StateModule<AuthSession> = {
  actions: { ...signIn, ...password, ...account, ...accountEvents },
  actionTypes: authActionTypes,
  initialState,
  reducer,
  selectors: { ...selectors },
};
