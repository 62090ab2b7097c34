/*
 * Renders the sticker panel on the app's store, presses stickers by their labels, and compares
 * what was submitted with what the store remembers.
 */
import { screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getItemTypes, getMyItems } from '@/state/iap';
import { getRecentStickers } from '@/state/sticker';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { pressFirst } from '@/test/user';
import { ChatStickerPanel } from './chat_sticker_panel';

liveSession();
const bus = recordBus();
const { dispatch, getState } = appStore;

it('opens on the first mascot, sends its stickers and remembers each once', async () => {
  // Both must be loaded before rendering, as the panel builds its pages from them. With no recent
  // stickers yet, it opens on page 1, the first mascot.
  await Promise.all([dispatch(getMyItems()), dispatch(getItemTypes())]);
  const onSubmit = jest.fn();
  const place = { chatType: 'dm' as const, parentId: '1' };
  renderScreen(<ChatStickerPanel {...place} onClose={jest.fn()} onSubmit={onSubmit} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Fennel the Fox');
  pressFirst('Happy sticker');
  pressFirst('Winning sticker');
  pressFirst('Happy sticker');
  expect(onSubmit.mock.calls.map(([text, { type, data }]) => [text, type, data.mood])).toEqual([
    [null, 'mascot', 'dancing'],
    [null, 'mascot', 'victory'],
    [null, 'mascot', 'dancing'],
  ]);
  // Three presses were submitted, but the repeated mood takes up a single entry among the recent
  // ones.
  expect(getRecentStickers(getState()).map(({ mood }) => mood)).toEqual(['victory', 'dancing']);
  expect(getRecentStickers(getState())[0].item_id).toBeDefined();
  expect(bus.toasts()).toEqual([]);
});
