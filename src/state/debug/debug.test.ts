/*
 * Reads the code update switch before and after it is written: the config default answers first,
 * then the stored false overrules it.
 */
import config from '@/core/config';
import { appStore, registerReducers } from '@/core/store';
import { reducer as debugReducer } from '@/state/debug/reducer';
import { enableCodepush, isCodepushEnabled } from '.';

it('lets the stored switch decide about code updates, and the environment without one', async () => {
  registerReducers({ debug: debugReducer });
  // Set after the imports, so the debug reducer's initial state does not see it.
  config.devSettings.defaultEnableCodepush = true;
  expect(await isCodepushEnabled()).toBe(true);

  await appStore.dispatch(enableCodepush(false));
  expect(await isCodepushEnabled()).toBe(false);
  expect(appStore.getState().debug.enableCodepush).toBe(false);

  await new Promise(requestAnimationFrame);
});
