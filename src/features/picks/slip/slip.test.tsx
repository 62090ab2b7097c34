import { changeLine, linesOfGame } from '@sandbox/picks/market';
import { promotedPairs } from '@sandbox/picks/promoted_lines';
import { findSport, presentSeason } from '@sandbox/sport/sports';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { ApiClient } from '@/core/api';
import config, { buildSettings } from '@/core/config';
import { appStore } from '@/core/store';
import { pretend } from '@/platform/pretend';
import { getUniqueIdForLineGroup, isSamePlayer, type LineGroup } from '@/rules/picks';
import { myParlays, scoresForDFS } from '@/state/dfs';
import { setProxiedLocation } from '@/state/location';
import { getAppInfo } from '@/state/preference';
import type { Game } from '@/state/score';
import { myCurrenciesAndTransactions } from '@/state/wallet';
import { liveSession } from '@/test/live_session';
import { sampleLine } from '@/test/picks_samples';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import { LayerOutlet, LayerProvider } from '@/ui/sheets';
import { PicksLineSelector } from '../board/picks_line_selector';
import { PicksService } from '../lines/picks_service';
import { PreGameOverUnderDataHandler } from '../lines/pre_game_over_under_data_handler';
import { entrySlip } from './entry_slip';
import { EntrySlipSheet } from './entry_slip_sheet';
import { selectLine } from './select_line';
import { SoloOverUnderProvider, useSlip } from './slip_context';
import { useSlipLines } from './use_slip_lines';

const SAN_DIEGO = { latitude: 32.7, longitude: -117.2 };

const session = liveSession();
const { answering, lastPosted, toasts } = recordBus();
let lines: readonly LineGroup[] = [];
const onPlaced = jest.fn();

const entriesOnServer = () => session.world.parlays.size;
const nameOf = ({ options: [{ subject }] }: LineGroup) =>
  `${subject?.first_name} ${subject?.last_name}`;

/** Plays the part of the picks' tab. */
function Picks() {
  const { data } = PicksService.Hooks.useLineGroupsMapForSport('nfl');
  lines = Object.values(data ?? {});
  return (
    <>
      <PreGameOverUnderDataHandler />
      <EntrySlipSheet isVisible onClose={jest.fn()} onPlaced={onPlaced} />
    </>
  );
}

/** One line outside the picks' tab, as on a player's card. */
function Card() {
  const { lineGroupsMap, lineIdsMap } = useSlip((slip) => slip);
  const [key] = Object.keys(lineGroupsMap);
  return (
    <PicksLineSelector
      lineGroup={sampleLine()}
      selectedLineGroup={lineGroupsMap[key]}
      selectedLineId={lineIdsMap[key]}
    />
  );
}

beforeEach(async () => {
  onPlaced.mockClear();
  const outside = `${config.app.base_api_url}/outside`;
  buildSettings.locationVerification = { url: `${outside}/location/verify`, key: 'test' };
  buildSettings.addressEchoes = [`${outside}/address/text`];
  pretend({ permissions: { LOCATION: 'granted' }, position: SAN_DIEGO });
  await appStore.dispatch(getAppInfo());
  appStore.dispatch(setProxiedLocation('CA_US'));
  await appStore.dispatch(myCurrenciesAndTransactions());
});
afterEach(() => pretend());

/** Two players of two teams, on their better side. */
async function fillSlip() {
  await renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <LayerProvider>
        <Picks />
        <LayerOutlet />
      </LayerProvider>
    </SoloOverUnderProvider>,
  );
  await waitFor(() => expect(lines).not.toHaveLength(0));
  const open = lines.filter(({ status }) => status === 'active');
  const teamOf = ({ options }: LineGroup) => options[0].subject?.team;
  const [first] = open;
  const second = open.find(
    (group) => !isSamePlayer(group, first) && teamOf(group) !== teamOf(first),
  )!;
  await act(async () => {
    for (const selectedLineGroup of [first, second])
      appStore.dispatch(selectLine({ selectedLineGroup, outcome: 'over' }));
  });
  return [first, second];
}

/** The slip's button is ready only once its face has been seen. */
const findReady = (name: string) => screen.findByRole('button', { name, disabled: false });

it('protects an entry by itself, once and up to the amount of the promotion', async () => {
  await fillSlip();
  await screen.findByText('Protected Pick up to $10');
  await act(async () => entrySlip.read().setSlipState({ wagerAmount: '10.01' }));
  expect(entrySlip.read().promoId).toBeNull();
  await act(async () => entrySlip.read().setSlipState({ wagerAmount: '10', promoId: null }));
  await findReady('Place $10 entry');
  await session.control('lose', { operation: 'create_parlay' });
  press('Place $10 entry');
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
  expect(Object.values(appStore.getState().dfs.parlaysMap)).toContainEqual(
    expect.objectContaining({
      currency_amount: 10,
      display_data: expect.objectContaining({ promo_id: expect.any(String) }),
    }),
  );
  await waitFor(() => expect(screen.queryByText('Protected Pick up to $10')).toBeNull());

  const readBalance = () => appStore.getState().wallet.currencies.USD;
  await appStore.dispatch(myCurrenciesAndTransactions());
  const paid = readBalance()!;
  await session.control('entries', { step: 'settle', as: 'lost' });
  await appStore.dispatch(myCurrenciesAndTransactions());
  expect(readBalance()).toBe(paid + 10);
});

it('places an entry without the promotion that another device has spent, once that is said', async () => {
  await fillSlip();
  await screen.findByText('Protected Pick up to $10');
  await session.control('promotion', { type: 'protected_pick', state: 'ended' });
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await waitFor(() => expect(screen.queryByText('Protected Pick up to $10')).toBeNull());
  expect(screen.getByText('This promotion does not protect the entry.')).toBeVisible();
  await findReady('Try again');
  press('Try again');
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
});

it('tells whoever has closed the slip in a toast why his entry was refused', async () => {
  await fillSlip();
  await findReady('Place $1 entry');
  await session.control('hang', { operation: 'create_parlay' });
  await session.control('refuse', { operation: 'create_parlay', message: 'Not today.' });
  press('Place $1 entry');
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  screen.unmount();
  await session.control('release', {});
  await waitFor(() => expect(toasts()).toContain('Not today.'));
});

it('pays once for a double press', async () => {
  await fillSlip();
  const before = entriesOnServer();
  await findReady('Place $1 entry');
  press('Place $1 entry');
  press('Place $1 entry');
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
  expect(entriesOnServer()).toBe(before + 1);
  await waitFor(() => expect(entrySlip.read().numPlayers).toBe(0));
  expect(entrySlip.read()).toMatchObject({
    recentWagerAmounts: [1],
    contestAnalytics: { region: 'CA', country: 'US' },
  });
  expect(entrySlip.attempt.phase).toBe('idle');
});

it('looks a lost entry up, and does not place it again', async () => {
  await fillSlip();
  const before = entriesOnServer();
  await session.control('lose', { operation: 'create_parlay' });
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
  expect(entriesOnServer()).toBe(before + 1);
});

it('asks about an entry whose answer was lost before it places a changed slip', async () => {
  await fillSlip();
  const before = entriesOnServer();
  await session.control('lose', { operation: 'create_parlay' });
  await session.control('refuse', { operation: 'my_parlays' });
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await screen.findByRole('button', { name: 'Try again' });
  // More than there is: the way to the wallet must not hide that the first entry may be in.
  await act(async () => entrySlip.read().setSlipState({ wagerAmount: '499' }));
  // The slip still says that nobody knows, also when the app has heard of the entry since.
  await act(async () => appStore.dispatch(myParlays()));
  await findReady('Try again');
  await answering(0, async () => press('Try again'));
  expect(lastPosted('alert')?.title).toMatch(/^Your \$1 entry may still be on its way/);
  await findReady('Try again');
  screen.getByText(/^No answer came/);
  expect(onPlaced).not.toHaveBeenCalled();

  // It is found as what it is, also by an app that was restarted meanwhile.
  await act(async () => entrySlip.read().setSlipState({ wagerAmount: '1' }));
  await findReady('Try again');
  press('Try again');
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
  expect(entriesOnServer()).toBe(before + 1);
});

it('finds an entry whose answer was lost though its line has moved since', async () => {
  const [first] = await fillSlip();
  const before = entriesOnServer();
  await session.control('lose', { operation: 'create_parlay' });
  await session.control('refuse', { operation: 'my_parlays' });
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await findReady('Try again');
  const move = { player: nameOf(first), wager: first.wager_type, do: 'move', by: 2 };
  await session.control('line', move);
  await screen.findByText(`Was ${first.options[0].outcome_value}`);
  await findReady('Try again');
  press('Try again');
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
  expect([entriesOnServer(), lastPosted('alert')]).toEqual([before + 1, undefined]);
});

it('is ready for the next entry though the slip was changed while a lost one was looked up', async () => {
  await fillSlip();
  await session.control('lose', { operation: 'create_parlay' });
  await session.control('refuse', { operation: 'my_parlays' });
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await findReady('Try again');
  await session.control('hang', { operation: 'my_parlays' });
  press('Try again');
  await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
  await act(async () => entrySlip.read().setSlipState({ wagerAmount: '2' }));
  await session.control('release', {});
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(entrySlip.attempt.phase).toBe('idle'));
});

it('places nothing once the slip has been changed on the way', async () => {
  await fillSlip();
  const before = entriesOnServer();
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await act(async () => entrySlip.read().resetStateContext());
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(entriesOnServer()).toBe(before);
});

it('places a moved line only at the value that the user has accepted', async () => {
  const [first] = await fillSlip();
  const value = first.options[0].outcome_value;
  const before = entriesOnServer();
  await session.control('line', {
    player: nameOf(first),
    wager: first.wager_type,
    do: 'move',
    by: 2,
  });
  await screen.findByText(`Was ${value}`);
  await findReady('Accept new line');
  press('Accept new line');
  // The second half of a double press would land there.
  expect(screen.getByRole('button', { name: 'Place $1 entry' })).toBeDisabled();
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
  expect(entriesOnServer()).toBe(before + 1);
  const legs = onPlaced.mock.calls[0][0].parlay.legs;
  const key = getUniqueIdForLineGroup(first);
  const leg = legs.find(({ line }: { line: LineGroup }) => getUniqueIdForLineGroup(line) === key);
  expect(leg.line.outcome_value).not.toBe(value);
});

it('tells the usual value of a promoted line, and places it also when it has moved', async () => {
  const [first] = await fillSlip();
  const teamOf = ({ options: [{ subject }] }: LineGroup) => subject?.team;
  const { usual, better } = promotedPairs(session.world).find(
    (pair) => teamOf(pair.usual) !== teamOf(first),
  )!;
  await act(async () => {
    entrySlip.read().resetStateContext();
    for (const selectedLineGroup of [first, better])
      appStore.dispatch(selectLine({ selectedLineGroup, outcome: 'over' }));
  });
  await screen.findByText(`Usually ${usual.options[0].outcome_value}`);

  // Nobody is told of it.
  await findReady('Place $1 entry');
  await act(async () => void changeLine(session.world, usual, 'suspend'));
  press('Place $1 entry');
  await screen.findByText('Paused');
  await act(async () => void changeLine(session.world, usual, 'reopen'));
  await findReady('Try again');
  await act(async () => void changeLine(session.world, usual, 'move', 5));
  press('Try again');
  await screen.findByText(`Was ${better.options[0].outcome_value}`);
  await findReady('Accept new line');
  press('Accept new line');
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await waitFor(() => expect(onPlaced).toHaveBeenCalledTimes(1));
});

it('shows where the line of a running game moves', async () => {
  await fillSlip();
  const season = presentSeason(session.world, findSport('nba')!);
  const [line] = season.games
    .filter(({ status }) => status === 'in_game')
    .flatMap((game) => linesOfGame(session.world, season, game));
  await appStore.dispatch(scoresForDFS({ sports: ['nfl', 'nba'] }));
  await act(
    async () => void appStore.dispatch(selectLine({ selectedLineGroup: line, outcome: 'over' })),
  );
  await session.control('line', { player: nameOf(line), wager: line.wager_type, by: 2 });
  await screen.findByText(`Was ${line.options[0].outcome_value}`);
});

it('says what keeps an entry back, and loses no pick', async () => {
  const [first] = await fillSlip();
  await screen.findByRole('button', { name: 'Place $1 entry' });
  pretend({ permissions: { LOCATION: 'blocked' }, position: SAN_DIEGO });
  await findReady('Place $1 entry');
  press('Place $1 entry');
  await screen.findByText('Please grant location permission to proceed');
  expect(screen.getByRole('button', { name: 'Allow location' })).toBeOnTheScreen();
  expect(entrySlip.read().numPlayers).toBe(2);

  await session.control('line', { player: nameOf(first), wager: first.wager_type, do: 'close' });
  await findReady('Remove closed line');
  press('Remove closed line');
  await waitFor(() => expect(entrySlip.read().numPlayers).toBe(1));
});

it('takes a line at once when it is pressed before the picks have been opened', async () => {
  await renderScreen(
    <SoloOverUnderProvider disablePersistence>
      <Card />
    </SoloOverUnderProvider>,
  );
  const [more] = screen.getAllByRole('checkbox');
  await fireEvent.press(more);
  expect(more).toBeChecked();
  await fireEvent.press(more);
  expect(more).not.toBeChecked();
  expect(entrySlip.waiting).toEqual([]);
});

it('takes a line that can’t raise the payout only once the user has agreed', async () => {
  const [first, second, last] = ['1', '2', '3'].map((subject_id) =>
    sampleLine({ subject_id, multipliers: [60, 60] }),
  );
  const take = (selectedLineGroup: LineGroup, isOverCapAllowed?: boolean) =>
    appStore.dispatch(selectLine({ selectedLineGroup, outcome: 'over' }, isOverCapAllowed));
  entrySlip.read().resetStateContext();
  for (const line of [first, second]) take(line);
  take(last);
  const told = () => entrySlip.waiting?.map(({ action, data }) => [action, data]);
  await waitFor(() =>
    expect(told()).toEqual([
      ['toggle_max_payout_modal', { selectedLineGroup: last, outcome: 'over' }],
    ]),
  );
  expect(entrySlip.read().numPlayers).toBe(2);
  take(last, true);
  expect(entrySlip.read().numPlayers).toBe(3);
  entrySlip.read().resetStateContext();
});

it('takes no line for closed while those of its running game can’t be had', async () => {
  const { dispatch, getState } = appStore;
  const appInfo = { enable_feature: { enable_nfl_in_game_dfs: true } };
  dispatch({ type: 'preference/GET_APP_INFO_COMPLETE', appInfo });
  const { season, season_type: seasonType } = getState().sportInfo.nfl;
  const game = { sport: 'nfl', game_id: 'live', status: 'pre_game' } as Game;
  dispatch({ type: 'dfs/GET_SCORES_FOR_DFS_COMPLETED', games: [game], sports: ['nfl'] });
  const score: Game = { ...game, status: 'in_game' };
  dispatch({ type: 'score/ON_SCORES_UPDATED', scores: [{ score }] });
  const held = sampleLine({ sport: 'nfl', season, season_type: seasonType, game_id: 'live' });
  const key = getUniqueIdForLineGroup(held);

  const withSlip = ({ children }: { children: ReactNode }) =>
    wrapper({
      children: <SoloOverUnderProvider disablePersistence>{children}</SoloOverUnderProvider>,
    });
  const { result } = await renderHook(useSlipLines, { wrapper: withSlip });
  const slip = { lineGroupsMap: { [key]: held }, lineIdsMap: { [key]: held.options[0].line_id } };
  await act(async () => entrySlip.read().setSlipState(slip));
  expect(result.current[0].state).toBe('loading');

  const operation = `/line_groups/in_game/nfl/${seasonType}/${season}/game/live`;
  await session.control('refuse', { operation });
  const query = PicksService.QueryGenerators.getInGameLineGroupsForGameQuery({
    sport: 'nfl',
    season,
    seasonType,
    gameId: 'live',
  });
  await expect(ApiClient.query(query)).rejects.toBeTruthy();
  await waitFor(() => expect(result.current[0].state).toBe('same'));
});
