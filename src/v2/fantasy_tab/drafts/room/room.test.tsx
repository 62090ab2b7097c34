import { seasonOf } from '@sandbox/sport/sports';
import { act, render, waitFor } from '@testing-library/react-native';
import { appStore, noteLiveChange } from '@/core/store';
import {
  type Draft,
  getDraftedPlayers,
  getDraftKeepersDataForDraftboard,
  selectDraft,
  updateDraftQueue,
  updateDraftStatus,
} from '@/state/draft';
import { getLeague, getLeagueDraftPicks } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { findBestPlayers, mockDrafts, waitForBen } from '@/test/mock_draft';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { wrapper } from '@/test/wrapper';
import { useCellMenu } from '../board/cell_menu';
import { QueueProvider, useQueuedIds } from '../queue/queue_provider';
import { tellRoom, useCommishPick, useGonePlayers, useIsOwnTurn, useMakePick, useRoom } from '.';
import { loadRoom } from './load_room';
import { RoomProvider } from './room_provider';
import { RoomUpkeep } from './room_upkeep';
import { useDraftLoad } from './use_draft_load';

const live = liveSession();
const { openMock, benPicks } = mockDrafts(live);
const { postedAs } = recordBus();
const { dispatch, getState } = appStore;

const room = {} as ReturnType<typeof useMakePick> &
  ReturnType<typeof useRoom> & {
    isOwnTurn: boolean;
    filled: ReturnType<typeof useCommishPick>;
    onPressCell: ReturnType<typeof useCellMenu>;
    gone: ReturnType<typeof useGonePlayers>;
  };

function Visitor() {
  Object.assign(room, useRoom(), { pendingId: undefined }, useMakePick(), {
    isOwnTurn: useIsOwnTurn(),
    filled: useCommishPick(),
    onPressCell: useCellMenu(),
    gone: useGonePlayers(),
  });
  return null;
}

let queue: readonly string[];

function Queue() {
  queue = useQueuedIds();
  return null;
}

function Room({ draftId }: { draftId: string }) {
  const { isReady } = useDraftLoad({ draftId, sport: 'nfl' });
  return (
    <RoomProvider draftId={draftId} isReady={isReady} sport="nfl">
      <Visitor />
      <QueueProvider>
        <Queue />
      </QueueProvider>
    </RoomProvider>
  );
}

async function startDraft() {
  const players = await findBestPlayers();
  const id = await openMock({ rounds: 3 });
  await render(<Room draftId={id} />, { wrapper });
  await waitFor(() => expect(room).toMatchObject({ isReady: true, slot: 1, isCommish: true }));
  await waitForBen(id);
  expect(room.isOwnTurn).toBe(false);
  await act(() => dispatch(updateDraftStatus(id, 'nfl', 'drafting')));
  await waitFor(() => expect(room.isOwnTurn).toBe(true));
  const board = () => selectDraft(getState(), id)?.draftPicks?.map((pick) => pick?.player_id ?? '');
  return { id, board, players };
}

it('brings the players and the watch list of a sport in which the user has no league', async () => {
  const [id] = seasonOf(live.world, { sport: 'nba' })!.players.keys();
  await live.askAs(
    'ada',
    `mutation { watch_player(sport: "nba", player_id: "${id}") { player_id } }`,
  );
  renderScreen(
    <RoomProvider draftId="none" isReady={false} sport="nba">
      <RoomUpkeep />
    </RoomProvider>,
  );
  await waitFor(() => {
    const { player, watchlist } = getState();
    expect(player.playerInfoMap.nba).toBeDefined();
    expect(watchlist.watchlistPlayerIdsMap.nba).toEqual({ [id]: id });
  });
});

it('makes up for picks that it did not hear', async () => {
  const { id, board, players } = await startDraft();
  await act(async () => room.pick(players[0]));
  await waitFor(() => expect(room.isOwnTurn).toBe(false));

  const deaf = jest.spyOn(live.world, 'publish').mockImplementation(() => undefined);
  await act(() => benPicks(id, 2, players[1]));
  deaf.mockRestore();
  expect(board()?.[1]).toBe('');
  await act(() => benPicks(id, 3, players[2]));
  await waitFor(() => expect(board()?.slice(0, 3)).toEqual(players.slice(0, 3)));
  await waitFor(() => expect(room.isOwnTurn).toBe(true));
});

it('moves nobody up in the lists while the user may pick', async () => {
  const { id, players } = await startDraft();
  const expectGone = (count: number) =>
    waitFor(() => expect(Object.keys(room.gone).sort()).toEqual(players.slice(0, count).sort()));
  await act(async () => room.pick(players[0]));
  await expectGone(1);
  await act(() => benPicks(id, 2, players[1]));
  await expectGone(2);
  await act(() => benPicks(id, 3, players[2]));
  await waitFor(() => expect(room.isOwnTurn).toBe(true));
  await expectGone(2);

  // Nor does anybody come back when the turn begins anew.
  await act(() => dispatch(updateDraftStatus(id, 'nfl', 'paused')));
  await expectGone(3);
  await act(() => dispatch(updateDraftStatus(id, 'nfl', 'drafting')));
  await waitFor(() => expect(room.isOwnTurn).toBe(true));
  await expectGone(3);

  await act(async () => room.pick(players[3]));
  await waitFor(() => expect(room.pendingId).toBeUndefined());
  expect(room.isOwnTurn).toBe(true);
  await expectGone(3);
  await act(async () => room.pick(players[4]));
  await expectGone(5);
});

it('shows the queue as another device has left it during a break', async () => {
  const { id, players } = await startDraft();
  const wanted = players.slice(0, 2);
  // Nobody follows ada's own topic here, which would tell of it.
  await act(() => dispatch(updateDraftQueue(id, wanted)));
  expect(queue).toEqual([]);
  await live.control('cut', { name: 'ada', seconds: 0 });
  await waitFor(() => expect(queue).toEqual(wanted));
});

it('sends one pick at a time, never twice, and says only what went wrong', async () => {
  const { board, players } = await startDraft();
  await live.control('lose', { operation: 'draft_pick_player' });
  await act(async () => {
    room.pick(players[0]);
    room.pick(players[1]);
  });
  expect(room.pendingId).toBe(players[0]);
  await waitFor(() => expect(room.pendingId).toBeUndefined());
  expect(board()?.slice(0, 2)).toEqual([players[0], '']);
  expect(postedAs('alert')).toEqual([]);

  await act(async () => room.pick(players[0]));
  await waitFor(() => expect(postedAs('alert')).toHaveLength(1));
  expect(postedAs('alert')[0].title).toBe('This player has already been drafted.');
});

it('lets the user pick again as soon as the clock has made the pick that hangs', async () => {
  const { id, board, players } = await startDraft();
  await live.control('hang', { operation: 'draft_pick_player' });
  await act(async () => room.pick(players[0]));
  live.world.drafts.get(id)!.queues.set(live.idOf('ada'), [players[3]]);
  const atPick = `sport: "nfl", draft_id: "${id}", pick_no: 1`;
  await act(() => live.askAs('ada', `mutation { draft_cpu_pick_player(${atPick}) { pick_no } }`));
  await waitFor(() => expect(room.pendingId).toBeUndefined());
  await act(() => benPicks(id, 2, players[4]));
  await act(() => benPicks(id, 3, players[5]));
  await waitFor(() => expect(room.isOwnTurn).toBe(true));
  await act(async () => room.pick(players[0]));
  await waitFor(() => expect(board()?.[3]).toBe(players[0]));
  await live.control('release', {});
});

it('fills the pick that the commissioner has chosen, and then stops', async () => {
  const { id, board, players } = await startDraft();
  await act(async () =>
    tellRoom({
      type: 'draftboard',
      action: 'allowCommishSetPlayer',
      draftId: id,
      pickNumber: 4,
      slot: 0,
    }),
  );
  expect(room.filled).toEqual({ pickNumber: 4, slotIndex: 0 });
  await act(async () => room.pick(players[0]));
  await waitFor(() => expect(room.filled).toBeUndefined());
  expect(board()).toEqual(['', '', '', players[0], '', '']);
});

it('ends its load when the draft is deleted meanwhile', async () => {
  const draftId = await openMock({ rounds: 3 });
  const { draft } = live.world.drafts.get(draftId)!;
  const load = dispatch(loadRoom({ draftId, sport: 'nfl' }));
  dispatch(noteLiveChange({ type: 'draft/ON_DRAFT_DELETED', draft: draft as Draft }));
  expect(await load).toBeUndefined();
  expect(selectDraft(getState(), draftId)).toBeUndefined();
});

it('offers only free agents where a keeper league adds a draft before its first week is scored', async () => {
  const { league_id: leagueId, sport } = findLeague('Finders Keepers');
  const { league, rosters } = live.world.leagues.get(leagueId)!;
  league.settings.last_scored_leg = 0;
  await live.askAs(
    'ada',
    `mutation { create_supplemental_draft(league_id: "${leagueId}") { name } }`,
  );
  await dispatch(getLeague(leagueId, true));
  const draftId = league.draft_id!;
  await dispatch(loadRoom({ draftId, sport }));
  const held = [...rosters.values()].flatMap(({ players }) => players);
  await waitFor(() =>
    expect(Object.keys(getDraftedPlayers(getState(), draftId)).sort()).toEqual(held.sort()),
  );
  const { allKeepersWaitingMap } = getDraftKeepersDataForDraftboard(getState(), draftId, leagueId);
  expect(allKeepersWaitingMap).toEqual({});
});

it('offers the commissioner keepers of the team that holds a pick, and to return one that was traded', async () => {
  const { league_id: leagueId } = findLeague('Finders Keepers');
  const { league, rosters, draftPicks } = live.world.leagues.get(leagueId)!;
  league.settings.last_scored_leg = 0;
  await live.askAs(
    'ada',
    `mutation { create_draft(league_id: "${leagueId}", sport: "nfl", type: "snake", season_type: "regular",
      season: "${league.season}", k_settings: ["teams", "rounds"], v_settings: [8, 15],
      reset_league_draft: true) { draft_id } }`,
  );
  const [adas, bens] = ['ada', 'ben'].map(
    (name) => [...rosters.values()].find(({ owner_id }) => owner_id === live.idOf(name))!,
  );
  const { season } = league;
  const ofRound = { league_id: leagueId, season, round: 2, previous_owner_id: adas.roster_id };
  draftPicks.push({ ...ofRound, roster_id: adas.roster_id, owner_id: bens.roster_id });
  await dispatch(getLeague(leagueId, true));
  await dispatch(getLeagueDraftPicks(leagueId));
  await render(<Room draftId={league.draft_id!} />, { wrapper });
  await waitFor(() => expect(room).toMatchObject({ isReady: true, isCommish: true }));

  const order = live.world.drafts.get(league.draft_id!)!.draft.draft_order!;
  const [adasSlot, bensSlot] = [adas, bens].map(({ owner_id }) => order[owner_id!]);
  const choose = (row: number, title: string) => {
    act(() => room.onPressCell({ pick_no: 1 }, row, adasSlot - 1)?.());
    const options = getState().nativeUI.popUpMenuOptions;
    options.find((option) => option.title === title)?.onPress?.();
    return options.map((option) => option.title);
  };
  expect(choose(0, 'Place a keeper')).toContain('Re-assign pick');
  const titles = choose(1, 'Place a keeper');
  expect(titles).toContain('Return pick');
  expect(titles).not.toContain('Re-assign pick');
  expect(postedAs('global_modal').map(({ modalParams }) => modalParams)).toMatchObject([
    { slot: adasSlot },
    { slot: bensSlot },
  ]);
});
