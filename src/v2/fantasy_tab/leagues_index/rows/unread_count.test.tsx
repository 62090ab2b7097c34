import { postMessage } from '@sandbox/chat/post';
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { type League, onLeagueUpdated } from '@/state/league';
import { blockUser } from '@/state/user';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { UnreadCount } from './unread_count';

const session = liveSession();

it.each([
  [3, '3'],
  [70, '70'],
  [160, '99+'],
])('counts %i messages after the last one read as "%s"', async (count, shown) => {
  const league = findLeague('Sunday Supper Club');
  const chat = { id: league.league_id, type: 'league' } as const;
  const post = () =>
    postMessage(session.world, chat, { author: session.person('ben'), text: 'Hi' });
  const ids = Array.from({ length: count + 1 }, () => post().message_id);
  appStore.dispatch(
    onLeagueUpdated({ ...league, last_read_id: ids[0], last_message_id: ids[count] }),
  );
  renderScreen(<UnreadCount leagueId={league.league_id} />);
  await screen.findByText(shown);
});

it('adds live messages without asking again, and asks once some were missed', async () => {
  const league = findLeague('Sunday Supper Club');
  const chat = { id: league.league_id, type: 'league' } as const;
  const post = () =>
    postMessage(session.world, chat, { author: session.person('ben'), text: 'Hi' }).message_id;
  const load = (fields: Partial<League>) =>
    act(() => void appStore.dispatch(onLeagueUpdated({ ...findLeague(league.name), ...fields })));
  load({ last_read_id: post(), last_message_id: post() });
  renderScreen(<UnreadCount leagueId={league.league_id} />);
  await screen.findByText('1');

  let isHearing = true;
  await session.followLeague(league.league_id, (action) => isHearing && appStore.dispatch(action));
  const requests = jest.spyOn(globalThis, 'fetch');
  post();
  post();
  await screen.findByText('3');
  expect(requests).not.toHaveBeenCalled();

  isHearing = false;
  post();
  load({ last_message_id: post() });
  await screen.findByText('5');

  await act(() => appStore.dispatch(blockUser(session.idOf('ben'))));
  await waitFor(() => expect(screen.queryByRole('img')).toBeNull());
});
