import config from '@/core/config';
import { ChunkedStorage } from '@/core/storage';
import { appStore, type Operation } from '@/core/store';
import { isFastlaneFirebaseBuild, isUsingStagingCodepushEnvironment } from '@/state/debug';

const TEST_HOST_SWITCH = 'useMiniTestCDN';

/** Whether minis, and the app's own bundles, come from the test content host. */
export async function getEnvironment() {
  const stored = await ChunkedStorage.getItem(TEST_HOST_SWITCH);
  return {
    isMiniTestCDN: stored
      ? stored === 'true'
      : (appStore.getState().mini.useTestCDN ?? config.devSettings.defaultUseMiniTestCDN),
    isBundleTestCDN: isFastlaneFirebaseBuild() || (await isUsingStagingCodepushEnvironment()),
  };
}

/** The stored switch decides; the slice's flips only to make its readers ask again. */
export const toggleMiniTestCDN = (): Operation => async (dispatch) => {
  const { isMiniTestCDN } = await getEnvironment();
  await ChunkedStorage.setItem(TEST_HOST_SWITCH, String(!isMiniTestCDN));
  return dispatch({ type: 'mini/TOGGLE_MINI_TEST_CDN' });
};
