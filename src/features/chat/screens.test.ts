import { RoutePlaces } from '@/navigation/routes/route_places';
import { pages } from '@/test/pages';
import { createScreenWithChatModal } from './screens';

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
