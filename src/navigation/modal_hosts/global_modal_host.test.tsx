import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, Platform, Text } from 'react-native';
import {
  closeGlobalModal,
  hideGlobalModal,
  messageStream,
  showGlobalModal,
} from '@/core/message_bus';
import { registerReducers } from '@/core/store';
import { reducer as deviceReducer } from '@/state/device/reducer';
import { drag, finishMotion } from '@/test/drag';
import { wrapper } from '@/test/wrapper';
import { getIsModalOpen } from '../navigation_service';
import { GlobalFullModal } from './global_full_modal';
import { GlobalModalHost } from './global_modal_host';
import type { ModalTable } from './modal_state';

registerReducers({ device: deviceReducer });

interface SheetProps {
  title: string;
  note?: string;
  onClose: () => void;
}

function Sheet({ title, note, onClose }: SheetProps) {
  return (
    <Text onPress={onClose}>
      {title}
      {note}
    </Text>
  );
}

const contents: ModalTable = {
  player: { component: Sheet },
  review: { component: Sheet, refusesClose: true },
  screenshot: { component: Sheet, yieldsToOthers: true },
};

// These modals are the test's own, so the app's typed openers don't know them.
const opener =
  (type: 'global_modal' | 'global_full_modal') =>
  (record: { modal: string; [field: string]: unknown }) =>
    messageStream.onNext({ type, action: 'open', ...record });
const openGlobalModal = opener('global_modal');
const openGlobalFullModal = opener('global_full_modal');

const open = (title: string, params: object = {}) =>
  openGlobalModal({ modal: 'player', modalParams: { title, ...params } });

const renderHost = () =>
  render(
    <>
      <GlobalModalHost contents={contents} />
      <GlobalFullModal contents={contents} />
    </>,
    { wrapper },
  );

async function post(message: () => void) {
  await act(async () => message());
  await finishMotion();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('replaces the sheet shown, and a late close of the old one leaves the new one open', async () => {
  renderHost();
  await post(() => open('Player'));
  const closePlayer = screen.getByText('Player').props.onPress;
  await post(() => open('Info'));
  await post(closePlayer);
  expect(screen.getByText('Info')).toBeVisible();
  expect(getIsModalOpen()).toBe(true);
});

it.each(['android', 'ios'] as const)('on %s a sheet rises with the keyboard', async (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest
    .spyOn(Keyboard, 'metrics')
    .mockReturnValue({ screenX: 0, screenY: 0, width: 360, height: 300 });
  renderHost();
  await post(() => openGlobalModal({ modal: 'player' }));
  expect(screen.root).toHaveStyle({ paddingBottom: 300 });
  jest.restoreAllMocks();
});

it('closes on a message, unless the content alone may close', async () => {
  renderHost();
  const onClosed = jest.fn();
  await post(() => closeGlobalModal(onClosed));
  await post(() => openGlobalModal({ modal: 'review' }));
  await post(() => closeGlobalModal(onClosed));
  expect(onClosed).not.toHaveBeenCalled();
  await post(() => open('Info'));
  await post(() => closeGlobalModal(onClosed));
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect(getIsModalOpen()).toBe(false);
});

it('keeps a hidden sheet and brings it back with more params', async () => {
  renderHost();
  await post(() => open('First'));
  await post(hideGlobalModal);
  expect(getIsModalOpen()).toBe(false);
  await post(() => showGlobalModal({ modalParams: { note: ', again' } }));
  expect(screen.getByText('First, again')).toBeVisible();

  await post(() => hideGlobalModal({ title: 'Second' }));
  await post(showGlobalModal);
  expect(screen.getByText('Second, again')).toBeVisible();
});

const pressBeside = () =>
  fireEvent.press(screen.getByTestId('sheet-backdrop', { includeHiddenElements: true }));

it.each([
  ['a press beside it', () => post(pressBeside)],
  ['a pull', () => drag('sheet', 2000)],
])('closes at %s, unless the opener prevents that', async (_, dismiss) => {
  renderHost();
  await post(() => openGlobalModal({ modal: 'player', modalPreventClose: true }));
  await dismiss();
  expect(getIsModalOpen()).toBe(true);
  await post(() => open('Info'));
  await dismiss();
  expect(getIsModalOpen()).toBe(false);
});

it.each([
  [undefined, true],
  ['none', false],
])('a full-screen layer with the animation %s lingers: %s', async (animation, lingers) => {
  renderHost();
  await post(() =>
    openGlobalFullModal({ modal: 'player', modalParams: { title: 'Report' }, animation }),
  );
  fireEvent.press(screen.getByText('Report'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.queryByText('Report') !== null).toBe(lingers);
});

it.each([
  ['an unknown name', () => openGlobalModal({ modal: 'nobody' })],
  ['nothing that was hidden', () => showGlobalModal()],
])('shows nothing for %s', async (_, message) => {
  renderHost();
  await post(message);
  expect(getIsModalOpen()).toBe(false);
});

it('keeps a full-screen layer that yields from covering a sheet', async () => {
  renderHost();
  const openScreenshot = () =>
    openGlobalFullModal({ modal: 'screenshot', modalParams: { title: 'Screenshot' } });
  await post(() => open('Info'));
  await post(openScreenshot);
  expect(screen.queryByText('Screenshot')).toBeNull();
  await post(closeGlobalModal);
  await post(openScreenshot);
  expect(screen.getByLabelText('screenshot')).toHaveTextContent('Screenshot');
});

it("runs the opener's own onClose and closes all the same", async () => {
  renderHost();
  const onClose = jest.fn();
  await post(() => open('Info', { onClose }));
  fireEvent.press(screen.getByText('Info'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(getIsModalOpen()).toBe(false);
});

it('opens sheets only in the host mounted last', async () => {
  const lower = renderHost();
  const upper = renderHost();
  await post(() => open('Info'));
  expect(upper.getAllByText('Info')).toHaveLength(1);
  expect(lower.queryByText('Info')).toBeNull();
});
