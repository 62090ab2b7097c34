/*
 * Draws two of the chat headers in a demo session, with the real store and message bus behind
 * them. The conversation's header is checked by what it shows, the squad's by the message that a
 * press sends.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { getDms, listDms } from '@/state/dm';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { Avatar } from '@/ui/avatars';
import { ChatHeader } from './chat_header';

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

it('pictures the other person of a conversation, not the user', async () => {
  await appStore.dispatch(listDms());
  const dm = getDms(appStore.getState()).find(({ dm_type }) => dm_type === 'single')!;
  const other = dm.recent_users!.find(({ display_name }) => display_name !== 'ada')!;
  renderScreen(<ChatHeader.Dm dmId={dm.dm_id} />);
  // The query throws unless exactly one avatar is drawn, so this also rules out the pair of a
  // group.
  expect(screen.UNSAFE_getByType(Avatar).props.displayName).toBe(other.display_name);
  // An empty title counts as none, and the other person's name stands in.
  expect(screen.getByRole('header')).toHaveTextContent(dm.title || other.display_name);
});

it('closes a squad’s open chat at a press on its header', () => {
  const heard = jest.fn();
  const listener = messageStream
    .filter(({ type }) => type === 'league_chat_modal')
    .subscribe(heard);
  // The store has no such league, so the header takes the name "Squad", by which the button is
  // found.
  renderScreen(<ChatHeader.Squad leagueId="unknown" />);
  fireEvent.press(screen.getByRole('button', { name: 'Squad' }));
  expect(heard).toHaveBeenCalledWith(
    expect.objectContaining({ action: 'close', data: { isPicks: true } }),
  );
  // The bus outlives the drawn screen, so the listener must be taken off by hand.
  listener.dispose();
});
