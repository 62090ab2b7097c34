/*
 * Loads the app-wide switches and saves the user's preferences. `getAppInfo` runs the query itself
 * and dispatches either the answer or the errors, while `updatePreferences` leaves the dispatching
 * to `serverOperation`. In both cases the store changes through the dispatched actions, not
 * through the functions here.
 */
import { ApiClient, getQueryErrors } from '@/core/api';
import { addBreadcrumb } from '@/core/crash';
import { AppService } from '@/core/services';
import { type Operation, type Outcome, serverOperation } from '@/core/store';
import { changeOwnList, reloadOwnList } from '@/state/local_data/sync';
import { updatePreferencesRequest } from './requests';
import type { PreferenceValue } from './types';

const leaveBreadcrumb = (step: string) =>
  addBreadcrumb({ category: 'app_info', message: `[getAppInfo]: ${step}` });

interface AppInfoOptions {
  /** In milliseconds. */
  timeout?: number;
  /** How often to ask again after a failure. */
  retry?: number;
}

/**
 * Without a `retry` the first failure is final. The query's own errors pass through to the caller,
 * which turns them into an action.
 */
async function fetchAppInfo({ timeout, retry = 0 }: AppInfoOptions) {
  const query = AppService.QueryGenerators.getAppInfo({ timeout });
  const { data } = await ApiClient.query(query, { retry });
  return data.app_info;
}

/** Needs no sign-in. The whole start waits for it, so each step leaves a trace for crash reports. */
export const getAppInfo =
  (options: AppInfoOptions = {}): Operation<Promise<Outcome<'preference/GET_APP_INFO_COMPLETE'>>> =>
  async (dispatch) => {
    leaveBreadcrumb(`start (timeout ${options.timeout}, retry ${options.retry})`);
    try {
      const appInfo = await fetchAppInfo(options);
      // The marks on either side of the dispatch tell a slow or failed request from trouble while
      // the store takes the answer in.
      leaveBreadcrumb('resolved');
      // This dispatch is inside the `try`, so an exception thrown by it also ends in the error
      // action; the trace then reads "resolved" followed by "error".
      const action = dispatch({ type: 'preference/GET_APP_INFO_COMPLETE', appInfo });
      leaveBreadcrumb('resolved dispatch');
      return action;
    } catch (failure) {
      // The failure is returned as an action instead of being thrown, so callers must look at the
      // outcome rather than rely on a rejected promise.
      leaveBreadcrumb('error');
      const errors = getQueryErrors(failure);
      const action = dispatch({ type: 'preference/GET_APP_INFO_ERROR', errors });
      leaveBreadcrumb('error dispatched');
      return action;
    }
  };

/** `typeId` is the user's own id for the whole account. Nothing changes before the answer. */
export const updatePreferences = (nameValueArray: readonly PreferenceValue[], typeId: string) =>
  serverOperation({
    // Names and values travel as two lists matched by position: a "on" and b "off" become [a, b]
    // and ["on", "off"]. Both must come from the same array in the same order.
    request: () =>
      changeOwnList('preferences', () =>
        updatePreferencesRequest({
          names: nameValueArray.map(({ name }) => name),
          values: nameValueArray.map(({ value }) => value),
          type_id: typeId,
        }),
      ),
    // The server answers with a mere boolean, so the action carries the values that were sent.
    completed: () => ({ type: 'preference/UPDATE_PREFERENCES_COMPLETE', nameValueArray, typeId }),
    failed: { type: 'preference/UPDATE_PREFERENCES_ERROR' },
    reload: reloadOwnList('preferences'),
  });
