/*
 * Feeds the app a keyboard or app-state event by hand, inside `act` so that updates made by
 * listeners are flushed.
 */
import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { messageStream } from '@/core/message_bus';

export const closeKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));

export const announceAppState = (value: string) =>
  act(() => messageStream.onNext({ type: 'app_event', action: 'app_state_change', value }));
