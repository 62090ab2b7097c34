/*
 * Drives the player card through `PlayerModal` against a sandbox league, pressing what a user
 * would press. `openLeague` loads that league and the football players, then hands each test the
 * players and lookups it needs. Results are checked in three places: on the screen, in the
 * sandbox's own records, which show what a request really changed, and among the messages posted
 * on the bus. A test that alters the sandbox directly must do so before the card loads that data,
 * or dispatch the loading itself.
 */
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LEAGUE_TYPE } from '@/constants/league';
import { closeGlobalModal } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { getPlayerName } from '@/rules/players';
import { getDraft } from '@/state/draft';
import {
  getLeague,
  getLeagueDetail,
  getLeagueOwnedPlayers,
  getLeagueRosters,
  getOwnRoster,
  getSortedActiveLeaguesForSport,
} from '@/state/league';
import { loadPlayerDatabase } from '@/state/player';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { PlayerModal } from './player_modal';

/**
 * One session serves the whole file, and its `world` is the sandbox that the tests read and alter.
 */
const session = liveSession();
const { dispatch, getState } = appStore;
/**
 * Questions, alerts and newly opened sheets leave the card as bus messages. `lastPosted` reads the
 * latest of a kind, and `sayYes` gives the answer that a pending question waits for.
 */
const { lastPosted, sayYes } = recordBus();

/** Doesn't wait for the handler, which may itself wait for an answer to its question. */
const press = async (name: string | RegExp, role = 'button') =>
  void fireEvent.press(await screen.findByRole(role, { name }));

/**
 * Reads the store directly, so the football players must be loaded first, as `openLeague` does.
 * The `!` only quiets the type checker: for a club without a quarterback the result is undefined,
 * and the test fails where it uses it.
 */
const findQuarterback = (club?: string | null) =>
  Object.values(getState().player.playerInfoMap.nfl).find(
    ({ team, position }) => team === club && position === 'QB',
  )!;

/**
 * Both loads must be finished before anything below runs, since the own roster, the owners and the
 * two running backs are all looked up in the store.
 */
async function openLeague() {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  await Promise.all([
    dispatch(getLeagueDetail(leagueId, [], false, 'nfl')),
    dispatch(loadPlayerDatabase('nfl')),
  ]);
  // This is the sandbox's record, not a copy in the app's store. What a test writes to it reaches
  // the card only through a request.
  const stored = findSandboxLeague(session.world, leagueId);
  const { roster_id: rosterId } = getOwnRoster(getState(), leagueId)!;
  const owners = getLeagueOwnedPlayers(getState(), leagueId);
  const statusOf = (id: string) => stored.players.find(({ player_id }) => player_id === id);
  // Takes the first running back who is on a roster, the user's or somebody else's as asked, and
  // of whom the sandbox holds no status yet. A test can therefore expect `statusOf` to be
  // undefined until its own action has gone through.
  const find = (isOwn: boolean) =>
    Object.values(getState().player.playerInfoMap.nfl).find(
      ({ player_id: id, position }) =>
        position === 'RB' &&
        owners[id] &&
        (owners[id].roster_id === rosterId) === isOwn &&
        !statusOf(id),
    )!;
  // The given props come last, so a test can replace the league and the close handler, or take the
  // league away with `leagueId: undefined`.
  const show = (playerId: string, props = {}) =>
    renderScreen(
      <PlayerModal leagueId={leagueId} onClose={jest.fn()} playerId={playerId} {...props} />,
    );
  return {
    leagueId,
    rosterId,
    stored,
    owners,
    statusOf,
    own: find(true),
    rival: find(false),
    show,
  };
}

it('puts an own player on the block after asking, and takes him off without', async () => {
  const { own, rosterId, statusOf, show } = await openLeague();
  show(own.player_id);
  await press('Place on trade block');
  // The question is still open here, so nothing may have been sent yet.
  expect(statusOf(own.player_id)).toBeUndefined();
  await sayYes();
  await screen.findByRole('button', { name: 'Take off the trade block' });
  // `otb` holds the id of the roster that offers him, not a plain yes or no.
  expect(statusOf(own.player_id)?.settings.otb).toBe(rosterId);
  await press('Take off the trade block');
  await screen.findByRole('button', { name: 'Place on trade block' });

  // The hint counts as seen when the card goes away, not when it appears, hence the same check
  // before and after unmounting. An own player's card marks the trade block hint alone and leaves
  // the one about interest for later.
  expect(getState().nativePopup.hasSeenPlayerCardTradeBlockTooltip).toBeFalsy();
  screen.unmount();
  expect(getState().nativePopup.hasSeenPlayerCardTradeBlockTooltip).toBe(true);
  expect(getState().nativePopup.hasSeenPlayerCardInterestTooltip).toBeFalsy();
});

it('offers nobody to a league that plays another sport', async () => {
  const { show } = await openLeague();
  await dispatch(loadPlayerDatabase('nba'));
  // The football league's id is still passed along. `PlayerModal` drops it because the sports
  // differ, and without a league there is neither an owner nor a way to add him.
  show(Object.keys(getState().player.playerInfoMap.nba)[0], { sport: 'nba' });
  // Waiting for a button that does appear keeps the two checks for absence from passing on a card
  // that isn't drawn yet.
  await screen.findByText('WATCH');
  expect(screen.queryByText('ADD')).toBeNull();
  expect(screen.queryByText('Free Agent')).toBeNull();
});

it('says why interest was refused, and sends it at the next try', async () => {
  const { rival, owners, rosterId, statusOf, show } = await openLeague();
  show(rival.player_id);
  // The refusal is used up by one request: the second try below succeeds with no further call to
  // `control`.
  await session.control('refuse', { operation: 'like_league_player', message: 'Not now.' });
  await press('Send trade interest');
  expect(lastPosted('alert')?.message).toContain(`@${owners[rival.player_id].display_name} `);
  await sayYes();
  await screen.findByText('Not now.');
  await press('Send trade interest');
  await sayYes();
  await screen.findByRole('button', { name: 'Withdraw trade interest' });
  // `likes` is text, with the ids of the interested rosters separated by commas. With a single one
  // it is just that id, so for roster 3 it would be "3".
  expect(statusOf(rival.player_id)?.metadata.likes).toBe(String(rosterId));
  // The list of interested managers is for the player's owner, so it stays away from a rival's
  // card even though there is interest now.
  expect(screen.queryByText('INTEREST FROM')).toBeNull();
});

it('shows the owner who else is interested', async () => {
  const { own, rival, owners, leagueId, rosterId, show } = await openLeague();
  // The rival back's owner serves as the other interested manager, because his roster id and
  // display name are already at hand.
  const { roster_id: other, display_name: name } = owners[rival.player_id];
  show(own.player_id);
  await screen.findByText('PROJECTIONS');
  // The user's own roster is put among the interested on purpose. The last check shows that the
  // card leaves the user out of the list and names only the other manager.
  const status = {
    league_id: leagueId,
    player_id: own.player_id,
    metadata: { likes: `${rosterId},${other}` },
  };
  // The action is dispatched from outside the card, so `act` lets React finish the resulting
  // render before the test goes on.
  act(() => {
    const type = 'league/LIKE_LEAGUE_PLAYER_COMPLETED';
    dispatch({ type, leagueId, playerId: own.player_id, leaguePlayerStatus: status });
  });
  await screen.findByText('INTEREST FROM');
  screen.getByRole('button', { name: new RegExp(name) });
  expect(screen.queryByRole('button', { name: /^ada$/ })).toBeNull();
});

it('loads the other leagues only when they are listed, five at a time', async () => {
  const { own, show } = await openLeague();
  const leagues = getSortedActiveLeaguesForSport(getState(), 'nfl');
  // The spy starts after `openLeague`, so the league detail loaded there is not counted.
  const sent = jest.spyOn(globalThis, 'fetch');
  const countAsked = () =>
    sent.mock.calls.filter(([, init]) => String(init?.body).includes('get_league_detail')).length;
  // Without a league the sport has to be given, since there is none to take it from.
  show(own.player_id, { leagueId: undefined, sport: 'nfl' });
  await screen.findByText('PROJECTIONS');
  // The card is drawn by now, so a count of 0 means that opening it asks for no league at all.
  expect(countAsked()).toBe(0);

  await press(/AVAILABILITY/);
  await Promise.all(leagues.slice(0, 5).map(({ name }) => screen.findByText(name)));
  // These two presses close the list and open it again. The total further down would exceed the
  // number of leagues if that made it ask for the first five once more.
  await press(/AVAILABILITY/);
  await press(/AVAILABILITY/);
  await press('LOAD MORE');
  // One press on the button must bring all the remaining leagues, so the sandbox may hold ten at
  // most for this sport.
  await Promise.all(leagues.slice(5).map(({ name }) => screen.findByText(name)));
  expect(countAsked()).toBe(leagues.length);
  expect(screen.queryByText('LOAD MORE')).toBeNull();
});

it('tells his history from the draft on, the latest five first', async () => {
  const { own, stored, rosterId, leagueId, show } = await openLeague();
  // Five later moves fill the short list exactly, which pushes the draft to sixth place. They lie
  // 1 to 5 milliseconds back, and copying an existing transaction supplies the fields that are not
  // set here.
  for (const day of [1, 2, 3, 4, 5]) {
    stored.transactions.push({
      ...stored.transactions[0],
      transaction_id: session.world.nextId(),
      type: 'commissioner',
      status: 'complete',
      league_id: leagueId,
      created: session.world.now() - day,
      roster_ids: [rosterId],
      adds: { [own.player_id]: rosterId },
      drops: {},
    });
  }
  show(own.player_id);
  await press('Career', 'tab');
  expect(await screen.findAllByText(/by Commissioner/)).toHaveLength(5);
  // The draft is the oldest entry, so it has to stay hidden until the whole history is asked for.
  expect(screen.queryByText('DRAFTED')).toBeNull();
  await press(/View All/);
  // The pick is written as the round, a dot and two digits, such as "3.07".
  screen.getByText(/by ada with pick \d+\.\d\d/);
});

it('goes to a team-mate in place above another sheet, and leaves with that sheet', async () => {
  const { own, show } = await openLeague();
  const onClose = jest.fn();
  const mate = findQuarterback(own.team);
  // `isAboveSheet` selects the variant that keeps the next player in its own state.
  show(own.player_id, { isAboveSheet: true, onClose });
  await press('Team', 'tab');
  await press(new RegExp(getPlayerName(mate)));
  await screen.findByText(mate.last_name!.toUpperCase());
  // No sheet was requested, so the team-mate's card has replaced the first one inside the same
  // sheet.
  expect(lastPosted('global_modal')).toBeUndefined();
  closeGlobalModal();
  expect(onClose).toHaveBeenCalled();
});

it('makes way for the card of a team-mate, in the same league', async () => {
  const { own, leagueId, show } = await openLeague();
  const onClose = jest.fn();
  const mate = findQuarterback(own.team);
  // The injury status is passed in to prove that it is not handed on. It belongs to the first
  // player, and the expected parameters below lack it.
  show(own.player_id, { onClose, playerInjuryStatus: 'Out' });
  await press('Team', 'tab');
  await press(new RegExp(getPlayerName(mate)));
  // Closing comes at once, while the next card is requested only after a delay. That is why
  // nothing is posted yet, and why the check after it has to wait.
  expect(onClose).toHaveBeenCalled();
  expect(lastPosted('global_modal')).toBeUndefined();
  await waitFor(() =>
    expect(lastPosted('global_modal')?.modalParams).toEqual({
      playerId: mate.player_id,
      team: own.team,
      leagueId,
    }),
  );
});

it('keeps a keeper off the block, and on the team, after the deadline', async () => {
  const { own, stored, leagueId, rosterId, statusOf, show } = await openLeague();
  // These lines change only the sandbox. The three dispatches carry the league, the rosters and
  // the draft into the store, and must be done before the card is shown, since it judges the
  // deadline by what the store holds.
  stored.league.status = 'pre_draft';
  stored.league.settings.type = LEAGUE_TYPE.KEEPER;
  stored.league.metadata = { ...stored.league.metadata, keeper_deadline: '1' };
  stored.rosters.get(rosterId)!.keepers = [own.player_id];
  await dispatch(getLeague(leagueId));
  await dispatch(getLeagueRosters(leagueId));
  await dispatch(getDraft('nfl', stored.league.draft_id!));
  show(own.player_id);
  await press('Place on trade block');
  // The press ends in an alert instead of the usual question, so there is nothing to confirm and
  // the sandbox keeps no status for him.
  expect(lastPosted('alert')?.title).toBe('Cannot trade a keeper after the deadline.');
  await press(/^drop/i);
  expect(lastPosted('alert')?.title).toMatch(/^The keeper deadline has passed/);
  expect(statusOf(own.player_id)).toBeUndefined();
});

it('opens for somebody who is not known', async () => {
  const { show } = await openLeague();
  // No player has this id, so the card gets no club for him either and must still draw its tabs.
  show('nobody');
  await press('Team', 'tab');
  await waitFor(() => screen.getByText('No depth chart available. Player is a Free Agent.'));
});

it('loads the names for a depth chart when the players are not there', async () => {
  // A defence goes by its club's code, which is why the same value is both player and team. There
  // is no league here, so the sport is passed as well.
  renderScreen(<PlayerModal onClose={jest.fn()} playerId="BOS" sport="nfl" team="BOS" />);
  await press(/team/i, 'tab');
  await screen.findByText('DEPTH CHART');
});

it('takes the news mark off a defence, whose card lists no news', async () => {
  // The mark must be in the store before the card opens. Opening it is enough to copy the value to
  // `playerNewsLastRead`, since this card has no list of news that could do so.
  const data = { BOS: 5 };
  dispatch({ type: 'player/GET_PLAYER_NEWS_UPDATED_COMPLETED', sport: 'nfl', data });
  await dispatch(loadPlayerDatabase('nfl'));
  renderScreen(<PlayerModal onClose={jest.fn()} playerId="BOS" sport="nfl" />);
  await waitFor(() => expect(getState().nativePopup.playerNewsLastRead.nfl).toEqual(data));
});
