import { render, waitFor } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore, PersistGate } from '@/core/store';
import { keyValueStorage } from '@/platform/storage';
import { OutsideWorld } from './outside_world';
import './reducers';

const getOpened = () => appStore.getState().notification.payload;

it('a notification that started the app outlasts the reading back of the store', async () => {
  const stored = { payload: '{"title":"old"}', _persist: '{"version":-1,"rehydrated":true}' };
  await keyValueStorage.setItem('persist:notification', JSON.stringify(stored));
  const outside = new OutsideWorld();
  const stop = outside.listen();
  messageStream.onNext({ type: 'background_notification', value: { payload: { title: 'new' } } });
  await waitFor(() => expect(getOpened()).toEqual({ title: 'new' }));

  const onRead = jest.fn(() => outside.onStoreRead());
  render(<PersistGate onPersistComplete={onRead}>{null}</PersistGate>);
  await waitFor(() => expect(onRead).toHaveBeenCalled());
  await waitFor(() => expect(getOpened()).toEqual({ title: 'new' }));
  stop();
});
