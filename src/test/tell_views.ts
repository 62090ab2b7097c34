import { act } from '@testing-library/react-native';
import { appStore, type StoreAction } from '@/core/store';

/** Dispatches it and waits until the views have heard, as they do of all changes once a frame. */
export const tellViews = (action: StoreAction) =>
  act(
    () =>
      new Promise<void>((resolve) => {
        const stop = appStore.subscribe(() => {
          stop();
          resolve();
        });
        appStore.dispatch(action);
      }),
  );
