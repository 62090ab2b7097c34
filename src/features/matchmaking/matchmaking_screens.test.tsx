/*
 * Runs the matchmaking screens against a live test session and the real store, and checks what the
 * user can read and press. Most tests go through the buttons and answer the confirmation by way of
 * the recorded message bus; `session.control` plays the part of the other side. Two tests dispatch
 * to the store directly, where the state matters more than the way to it. Steps within a test
 * build on each other, so their order counts.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import {
  searchMatchmakingLeagues,
  sendMatchmakingRequest,
  setLeagueMatchmaking,
} from '@/state/matchmaking';
import type { FriendRequest } from '@/state/request';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreenWithLayers } from '@/test/render_screen';
import { press } from '@/test/user';
import { MatchmakingCarouselModal } from './carousel/matchmaking_carousel_modal';
import { MatchmakingLobbyScreen } from './lobby/matchmaking_lobby_screen';
import { MatchmakingInviteCardFooter } from './recruiting/matchmaking_invite_card_footer';
import { MatchmakingLeagueRecruitScreen } from './recruiting/matchmaking_league_recruit_screen';

const session = liveSession();
const bus = recordBus();

/** The press ends only with its answer. */
async function confirm(name: string) {
  // The buttons appear only after loading, so the press has to wait for its own.
  await screen.findByRole('button', { name });
  press(name);
  await bus.sayYes();
}

test('a request leaves the open leagues, counts for the day, and can be taken back', async () => {
  renderScreenWithLayers(<MatchmakingLobbyScreen sport="nfl" />);
  await confirm('REQUEST Lakeside Lineups');
  // Waiting for the cancel button shows that the answer has arrived, which lets the checks after
  // it read the screen at once.
  await screen.findByRole('button', { name: 'CANCEL Lakeside Lineups' });
  screen.getByText('9 left');
  expect(screen.queryByRole('button', { name: 'REQUEST Lakeside Lineups' })).toBeNull();
  // Nobody applies to a league of their own.
  expect(screen.queryByText('Back Porch Bowl')).toBeNull();

  // Taking the request back also returns it to the day's allowance: 10 left, 9 after applying, 10
  // again.
  await confirm('CANCEL Lakeside Lineups');
  await screen.findByRole('button', { name: 'REQUEST Lakeside Lineups' });
  screen.getByText('10 left');
});

test('a refusal is told, and the league can be asked again', async () => {
  renderScreenWithLayers(<MatchmakingLobbyScreen sport="nfl" />);
  // Set before the button is confirmed, so that the application itself is what gets refused.
  await session.control('refuse', { operation: 'send_matchmaking_request' });
  await confirm('REQUEST Keepers of the Couch');
  await waitFor(() => expect(bus.toasts().at(-1)).toMatch(/^Error: ./));
  // The row must still offer the request, because a refused one is not listed among those sent.
  screen.getByRole('button', { name: 'REQUEST Keepers of the Couch' });
});

test('a search that finds nothing new looks at the first page once more, and then says so', async () => {
  // An empty first answer makes the search ask for page 0 again, and the text appears only when
  // that is empty too. The offer to create one shows because this sport is playable.
  renderScreenWithLayers(<MatchmakingLobbyScreen season="2001" sport="nfl" />);
  await screen.findByText('No open leagues with desired settings - create one?');
});

test('a commissioner lets somebody in, and invites somebody else', async () => {
  const { league_id: leagueId } = findLeague('Back Porch Bowl');
  const { members } = session.world.leagues.get(leagueId)!;
  // A function rather than a list, so each call reads the members as they are by then.
  const names = () => [...members.keys()].map((id) => session.world.people.get(id)?.display_name);
  renderScreenWithLayers(<MatchmakingLeagueRecruitScreen leagueId={leagueId} />);
  await confirm('ACCEPT zoewhitcombe');
  await screen.findByText('Nobody is waiting for your answer.');
  expect(names()).toContain('zoewhitcombe');

  await confirm('INVITE edgarsollis');
  await screen.findByRole('button', { name: 'CANCEL edgarsollis' });
  // An invitation alone adds nobody; the invited person has to answer before the name is among the
  // members.
  await session.control('answer', {});
  expect(names()).toContain('edgarsollis');

  // The league is filled behind the screen's back, so the refresh is needed to make it notice.
  await session.control('fill', { league: leagueId });
  press('REFRESH');
  await screen.findByText('Your league is full');
});

test('a card in front says whether the user can ask, has asked or is invited', async () => {
  // Searching directly also puts the lobbies into the store, where the card can find them by id.
  const { lobbies = [] } = await appStore.dispatch(searchMatchmakingLeagues({ sport: 'nfl' }, 0));
  // The owner's id serves twice: as the sender of the invitation and as the one the application
  // goes to.
  const { lobby_id: lobbyId, owner_id: requester_id = '' } = lobbies[0];
  const invite = { type_id: lobbyId, requester_id, type_description: 'Come in' } as FriendRequest;
  const show = (cards: object) => {
    const card = { lobbyId, onConfirm: jest.fn(), ...cards };
    return renderScreenWithLayers(<MatchmakingCarouselModal {...card} />);
  };
  const open = show({ lobbies });
  await screen.findByText('5 of 8');
  screen.getByRole('button', { name: 'REQUEST' });
  open.unmount();

  // Sent while no card is mounted, so the next one has to learn of it from the store.
  await appStore.dispatch(
    sendMatchmakingRequest(
      requester_id,
      lobbyId,
      'matchmaking_request',
      lobbyId,
      'nfl',
      'regular',
      lobbies[0].season,
    ),
  );
  // The same cards as at first now give a disabled button; only the store has changed.
  const sent = show({ lobbies });
  expect(await screen.findByRole('button', { name: 'SENT' })).toBeDisabled();
  sent.unmount();
  // The application is still pending here, and the invitation takes precedence over it: the button
  // reads JOIN and can be pressed.
  show({ requests: [invite] });
  screen.getByText('Come in');
  expect(await screen.findByRole('button', { name: 'JOIN' })).toBeEnabled();
});

test('the strip of an invite card follows the lobby', async () => {
  const { league_id: leagueId } = findLeague('Back Porch Bowl');
  // The footer is mounted while the store changes, so the dispatch is wrapped in `act` to let its
  // renders finish.
  const set = (is_open: boolean, join_type: number) =>
    act(() => appStore.dispatch(setLeagueMatchmaking({ lobby_id: leagueId, is_open, join_type })));
  renderScreenWithLayers(<MatchmakingInviteCardFooter leagueId={leagueId} sport="nfl" />);
  await screen.findByText('NO NEW REQUESTS');
  // The same mounted footer is followed through opening and closing, without being rendered anew.
  await set(true, 2);
  await screen.findByText('PEOPLE SEEKING LEAGUES');
  await set(false, 1);
  await screen.findByText('Open league to public');
});
