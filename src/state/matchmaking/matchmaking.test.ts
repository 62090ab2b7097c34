import { findLeague as findState } from '@sandbox/leagues/state';
import { findRequests } from '@sandbox/requests/state';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getGameKey, wasRequestSentToday } from '@/rules/matchmaking';
import { getUsersInLeague } from '@/state/league';
import { acceptRequest, cancelRequest, getAllRequests } from '@/state/request';
import { blockUser } from '@/state/user';
import { liveSession } from '@/test/live_session';
import * as matchmaking from '.';

const session = liveSession();
const { dispatch, getState } = appStore;
const held = () => getState().matchmaking;

const leagueNamed = (name: string) =>
  [...session.world.leagues.values()].find(({ league }) => league.name === name)!.league;
const ownLeague = () => leagueNamed('Back Porch Bowl');
const football = () => ({ sport: 'nfl', season: ownLeague().season, season_type: 'regular' });
const shownLobbies = () => matchmaking.getLobbySearchResults(getState()).map(({ title }) => title);

const send = (
  kind: 'matchmaking_request' | 'matchmaking_invite',
  userId: string,
  lobbyId: string,
) =>
  dispatch(
    matchmaking.sendMatchmakingRequest(
      userId,
      lobbyId,
      kind,
      lobbyId,
      'nfl',
      'regular',
      football().season,
    ),
  );

const applyAs = (name: string, lobbyId: string) =>
  session.askAs(
    name,
    'mutation ($o: String, $l: String) { send_matchmaking_request(request_type: "matchmaking_request", requestee_id: $o, type_id: $l, lobby_id: $l) { created } }',
    { o: session.idOf('ada'), l: lobbyId },
  );

it('keeps one record of preferences a game, and hides those of past seasons', async () => {
  const save = (changes: Partial<matchmaking.MatchmakingPreferences>) =>
    dispatch(matchmaking.setUserMatchmakingPreferences({ ...football(), ...changes }));
  const squads = { sport: 'lounge', season: 'lounge', season_type: 'lounge' };
  await save({ is_open: true, commitment_low: 0, tags: { type: ['keeper'] } });
  await save({ ...squads, custom_tags: { preferred_sport: ['mlb', 'nfl'] } });
  await save({ season: '2001' });
  await save({ message: 'Hello', commitment_low: 0, tags: { type: ['dynasty'] } });
  expect((await save({ message: 'x'.repeat(121) })).errors).toBeDefined();

  const saved = held().sortedUserPreferences;
  expect(matchmaking.getVisibleUserPreferences(getState())).toMatchObject([
    {
      ...football(),
      is_open: true,
      message: 'Hello',
      commitment_low: null,
      tags: { type: ['dynasty'] },
    },
    { ...squads, custom_tags: { preferred_sport: ['nfl', 'mlb'] } },
  ]);
  await dispatch(matchmaking.getUserMatchmakingPreferences());
  expect(held().sortedUserPreferences).toEqual(saved);
});

it('searches lobbies by tags and dues, page by page, and starts over after an empty one', async () => {
  const filters = { ...football(), tags: { type: ['redraft', 'keeper'] }, commitment_high: 30 };
  const pages = [];
  for (let turn = 0; turn < 3; turn += 1) {
    await dispatch(
      matchmaking.searchMatchmakingLeagues(filters, held().lobbySearchResultsTargetPage, 2),
    );
    pages.push([
      held().lobbySearchResultsCurrentPage,
      held().lobbySearchResultsTargetPage,
      shownLobbies(),
    ]);
  }
  expect(pages).toEqual([
    [0, 1, ['Lakeside Lineups', 'Open Field Society']],
    [1, 2, ['Keepers of the Couch']],
    [2, 0, []],
  ]);
  // Another search begins at the front, wherever the last one was.
  await dispatch(matchmaking.searchMatchmakingLeagues(filters, 1, 2));
  await dispatch(matchmaking.searchMatchmakingLeagues(filters, 0, 2));
  expect(held().lobbySearchResultsTargetPage).toBe(1);
});

it('counts an application once, and takes it back unless the server refuses that', async () => {
  const { lobbies = [] } = await dispatch(matchmaking.searchMatchmakingLeagues(football(), 0));
  const [{ lobby_id: lobbyId, owner_id: ownerId = '', title }] = lobbies;
  const count = () => held().dailyRequestsCountMap[getGameKey(football())];
  const cancel = () => dispatch(cancelRequest('matchmaking_request', ownerId, lobbyId));
  await dispatch(getAllRequests());
  await send('matchmaking_request', ownerId, lobbyId);
  await send('matchmaking_request', ownerId, lobbyId);
  expect(count()).toBe(1);
  await dispatch(getAllRequests());
  expect(count()).toBe(1);
  expect(shownLobbies()).not.toContain(title);
  expect(
    matchmaking.getOutboundRequestsForSport(getState(), 'nfl', football().season, 'regular'),
  ).toHaveLength(1);

  await session.control('refuse', { operation: 'cancel_request' });
  await cancel();
  expect(count()).toBe(1);
  await cancel();
  expect([count(), held().requestsSentMap]).toEqual([0, {}]);
});

it('goes by the day in Los Angeles', () => {
  const lateEvening = { created: Date.parse('2026-01-10T23:30:00-08:00') };
  expect(wasRequestSentToday(lateEvening, Date.parse('2026-01-10T00:10:00-08:00'))).toBe(true);
  expect(wasRequestSentToday(lateEvening, Date.parse('2026-01-11T00:30:00-08:00'))).toBe(false);
});

it('joins only a lobby that lets people straight in', async () => {
  const join = (name: string) =>
    dispatch(
      matchmaking.joinMatchmakingLeague(
        leagueNamed(name).league_id,
        'nfl',
        'regular',
        football().season,
      ),
    );
  expect((await join('Lakeside Lineups')).errors).toBeDefined();
  await join('Open Field Society');
  expect(getState().league.leagues).toContain(leagueNamed('Open Field Society').league_id);
  const { league_id: othersLeague } = leagueNamed('Lakeside Lineups');
  expect(
    (await dispatch(matchmaking.setLeagueMatchmaking({ lobby_id: othersLeague }))).errors,
  ).toBeDefined();
});

it('lets a commissioner open a lobby, invite people and accept one application of several', async () => {
  const { league_id: id } = ownLeague();
  await session.followOwnTopic();
  const { league_id: closed } = leagueNamed('Sunday Supper Club');
  expect((await dispatch(matchmaking.getMatchmakingLeague(closed))).league?.sport).toBe('');
  await dispatch(matchmaking.setLeagueMatchmaking({ lobby_id: id, is_open: true, commitment: 10 }));
  expect(held().matchmakingLeagueMap[id]).toMatchObject({
    ...football(),
    owner_id: session.idOf('ada'),
  });
  expect(
    (await dispatch(matchmaking.getMatchmakingLeagueActivity(id))).activity?.since,
  ).toBeDefined();

  await Promise.all([dispatch(getAllRequests()), dispatch(getUsersInLeague(id))]);
  await dispatch(matchmaking.searchMatchmakingLeagueUsers(id, 0));
  const shown = () => matchmaking.getUserSearchResults(getState(), id);
  const [blocked, invited, accepted, waiting, ...rest] = shown();
  const onAnotherDevice =
    'mutation ($id: String!) { block_user(blocked_user_id: $id) { user_id } }';
  await session.askAs('ada', onAnotherDevice, { id: blocked.user_id });
  const suggestion = matchmaking.suggestMatchmakingUser(
    invited.user_id,
    id,
    'nfl',
    football().season,
    'regular',
  );
  expect((await dispatch(suggestion)).errors).toBeUndefined();
  await send('matchmaking_invite', invited.user_id, id);
  expect(held().dailyInvitesCountMap).toEqual({ [getGameKey(football())]: 1 });
  for (const { username = '' } of [accepted, waiting]) await applyAs(username, id);
  await waitFor(() => expect(shown()).toEqual(rest));

  await dispatch(acceptRequest('matchmaking_request', accepted.user_id, id));
  expect(findState(session.world, id).members.has(accepted.user_id)).toBe(true);
  const open = findRequests(session.world, { request_type: 'matchmaking_request' });
  const asked = [waiting.user_id, session.idOf('zoewhitcombe')];
  expect(open.map((request) => request.requester_id)).toEqual(asked);
  const listAsking = () => matchmaking.getInboundRequestsForLobbyId(getState(), id);
  expect(listAsking()).toMatchObject(open);
  await dispatch(blockUser(waiting.user_id));
  expect(listAsking()).toMatchObject([{ requester_id: asked[1] }]);

  await session.askAs(
    invited.username ?? '',
    `mutation { accept_request(request_type: "matchmaking_invite", requester_id: "${session.idOf('ada')}", type_id: "${id}") }`,
  );
  expect(findState(session.world, id).members.has(invited.user_id)).toBe(true);
});
