import { screen as view } from '@testing-library/react-native';
import { createElement } from 'react';
import { Text } from 'react-native';
import { messageStream } from '@/core/message_bus';
import {
  getCurrentMainRouteData,
  navigateMain,
  screen,
  withTabIndexScreenControls,
} from '@/navigation';
import { RoutePlaces } from '@/navigation/routes/route_places';
import { go, renderMainStack } from '@/test/main_stack';
import { pages } from '@/test/pages';
import { createScreenWithChatModal } from './screens';

const Board = withTabIndexScreenControls(() => createElement(Text, null, 'The board'), {
  tabName: 'PicksTab',
});

test('a league’s chat is opened through its panel, so that the league under it changes too', () => {
  const league = createScreenWithChatModal('League', pages('page').page);
  const places = new RoutePlaces();
  places.add({ League: league }, []);
  const panelPages = Object.keys(league.screens['League:ChatModal'].screens);
  const fromInside = { routeNames: [panelPages, Object.keys(league.screens)] };
  const wayTo = (name: string) => places.findPath({ name }, fromInside);
  expect(wayTo('LeagueChatScreen')).toEqual(['League:ChatModal', 'LeagueChatScreen']);
  expect(wayTo('PinnedCommentsScreen')).toEqual(['PinnedCommentsScreen']);
});

test('a squad’s chat is opened also before its panel is drawn', async () => {
  jest.useFakeTimers();
  const PicksIndexScreen = createScreenWithChatModal('PicksIndexScreen', pages('page').page);
  await renderMainStack({}, { Picks: [{ SharedStackScreens: { PicksIndexScreen } }] });
  const data = { leagueId: '5', messageId: '8' };
  await go(
    () => navigateMain('PicksTab'),
    () => messageStream.onNext({ type: 'chat_panel:solo_over_under', action: 'open_squad', data }),
  );
  expect(getCurrentMainRouteData()).toMatchObject({
    routeName: 'LeagueChatScreen',
    params: { squadId: '5', messageId: '8' },
  });
});

test('whoever comes straight to a squad’s panel sees the picks behind it', async () => {
  const entry = screen(async () => ({ Board }), 'Board');
  const PicksIndexScreen = createScreenWithChatModal('PicksIndexScreen', entry);
  await renderMainStack({}, { Picks: [{ SharedStackScreens: { PicksIndexScreen } }] });
  await go(() => navigateMain('PicksIndexScreen:ChatModal'));
  await view.findByText('The board', { includeHiddenElements: true });
});
