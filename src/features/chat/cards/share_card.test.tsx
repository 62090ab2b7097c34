import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { registerReducers } from '@/core/store';
import { serializeShareData } from '@/rules/sharing';
import { reducer as debug } from '@/state/debug/reducer';
import { reducer as device } from '@/state/device/reducer';
import { reducer as minis } from '@/state/mini/reducer';
import { renderScreen } from '@/test/render_screen';
import { CommentEmbedShare } from './share_card';

registerReducers({ debug, device, mini: minis });

const show = (record: object) =>
  renderScreen(<CommentEmbedShare data={serializeShareData(record)} />);

const mini = { type: 'mini', id: 'dice', name: 'Dice', description: 'Roll it', version: 2 };
const topic = { topic_id: '7', channel_id: '8', title: 'Sell high?', created: Date.now() };

it.each([
  [mini, ['Dice', 'Roll it']],
  [{ ...mini, description: { a: 1 }, version: { toString: 1 } }, ['Dice']],
  [{ ...mini, name: { a: 1 } }, []],
  [{ ...topic, type: 'mini' }, []],
  [{ ...topic, type: { toString: 1 } }, ['Sell high?']],
  [{ ...topic, topic_id: { a: 1 } }, []],
])('shows what can be read of %j', (record, texts) => {
  show(record);
  expect(['Dice', 'Roll it', 'Sell high?'].filter((text) => screen.queryByText(text))).toEqual(
    texts,
  );
});

it.each([
  ['https://a.example/1', 1],
  ['tel:0900123', 0],
  [{ a: 1 }, 0],
])('hands the system a shared video at %j %i times', async (url, times) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockReset();
  // There is no page for the others to open in here.
  jest.spyOn(console, 'error').mockImplementation();
  const embed = { type: 'url', data: { url, hostname: 'twitter.com', embed: { type: 'video' } } };
  const token = 'https://a.example/1';
  show({ ...topic, title: `Watch <${token}>`, title_map: { [token]: embed } });
  await act(async () => fireEvent.press(screen.getByText(/Watch/)));
  expect(openURL).toHaveBeenCalledTimes(times);
});
