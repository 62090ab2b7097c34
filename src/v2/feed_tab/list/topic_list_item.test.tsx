/*
 * Renders one topic whose title ends in a link to a league invitation, and expects both the
 * author's words and the league's name on the screen.
 */
import '@/test/whole_store';
import { screen } from '@testing-library/react-native';
import type { Topic } from '@/state/topic';
import { renderScreen } from '@/test/render_screen';
import { TopicListItem } from './topic_list_item';

it('shows what the author of an invitation into a league has written', () => {
  const link = 'https://tavolen.example/i/lakeside';
  const metadata = { league_id: '3', name: 'Lakeside Lineups', sport: 'nfl' };
  const embed = {
    type: 'invite_link',
    data: { code: 'lakeside', type: 'league_invite', metadata },
  };
  // title_map is keyed by the same address that stands between the angle brackets in the title.
  const topic = {
    topic_id: '1',
    channel_id: '2',
    title: `We need one more: <${link}>`,
    title_map: { [link]: embed },
  };
  renderScreen(<TopicListItem topic={topic as unknown as Topic} />);
  screen.getByText('We need one more:');
  screen.getByText('Lakeside Lineups');
});
