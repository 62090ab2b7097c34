import { postMessage } from '@sandbox/chat/post';
import { screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { onLeagueUpdated } from '@/state/league';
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
  const [read] = Array.from({ length: count + 1 }, post);
  appStore.dispatch(onLeagueUpdated({ ...league, last_read_id: read.message_id }));
  renderScreen(<UnreadCount leagueId={league.league_id} />);
  await screen.findByText(shown, {}, { timeout: 4000 });
});
