import { act, render } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { ImageCacheVersionListener } from './image_cache_version_listener';

test('pictures are forgotten once for each version, across starts', async () => {
  jest.spyOn(Image, 'clearMemoryCache').mockResolvedValue(true);
  const clearDisk = jest.spyOn(Image, 'clearDiskCache').mockResolvedValue(true);
  const counts = [];
  for (const imageCacheVersion of [undefined, '1', 1, 1, 2]) {
    render(
      <Provider store={legacy_createStore(() => ({ iap: { imageCacheVersion } }))}>
        <ImageCacheVersionListener />
      </Provider>,
    );
    await act(async () => {});
    counts.push(clearDisk.mock.calls.length);
  }
  expect(counts).toEqual([0, 0, 1, 1, 2]);
});
