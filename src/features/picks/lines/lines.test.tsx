/*
 * Runs the hooks and cache writers of PicksService against one demo session that the whole file
 * shares. Most tests here first wait until a hook has data, then publish a live update, write to
 * the query cache or dispatch to the store, and check what the mounted hooks give next. The query
 * cache of ApiClient.Client and appStore are module-wide objects, which the tests read and change
 * directly beside the hooks. Because answers and updates arrive asynchronously, expectations on
 * them sit in waitFor; a bare expect marks something that must hold at that very moment.
 */
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { ApiClient } from '@/core/api';
import { appStore } from '@/core/store';
import { getUniqueIdForLineGroup, type LineGroup } from '@/rules/picks';
import { scoresForDFS } from '@/state/dfs';
import type { Roster } from '@/state/league';
import { setProxiedLocation } from '@/state/location';
import { getAppInfo } from '@/state/preference';
import type { Game } from '@/state/score';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { sampleLine } from '@/test/picks_samples';
import { renderScreen } from '@/test/render_screen';
import { wrapper } from '@/test/wrapper';
import { InGameOverUnderDataHandler } from './in_game_over_under_data_handler';
import { PicksService } from './picks_service';
import { PreGameOverUnderDataHandler } from './pre_game_over_under_data_handler';

const { Cache, Hooks } = PicksService;
const TOPIC = 'dfs:line_group_updates.pre_game.v1:all';

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

/** Draws a hook, and gives its result once it has data. */
async function show<Result extends { data?: unknown }>(useHook: () => Result) {
  // Only data is handed on, so a test cannot come to depend on other fields of the hook's result.
  const shown = await renderHook(() => ({ data: useHook().data }) as Pick<Result, 'data'>, {
    wrapper,
  });
  // Null and undefined keep this waiting, while an empty list or record passes. A test that needs
  // entries has to check for them itself.
  await waitFor(() => expect(shown.result.current.data).toBeTruthy());
  // A function instead of a value, since result.current is replaced by later renders: each call of
  // read gives the data of the latest one.
  return { ...shown, read: () => shown.result.current.data as NonNullable<Result['data']> };
}

/** How often each player's card has been drawn. */
const drawings = new Map<string, number>();

function Card({ playerId }: { playerId: string }) {
  const { data } = Hooks.usePreGameLineGroupsForPlayer('nfl', playerId);
  // Renders before the lines have arrived are not counted, so a card stands at 1 after its first
  // render with data.
  if (data) drawings.set(playerId, (drawings.get(playerId) ?? 0) + 1);
  return null;
}

/**
 * React Native's AppState listens for this native event, so emitting it moves the app to the
 * background or the front without a device.
 */
const setAppState = (app_state: string) =>
  act(() => DeviceEventEmitter.emit('appStateDidChange', { app_state }));

/**
 * The copy is one tick newer than the group it is made from. The change is spread last, so a test
 * can also set updated_at itself.
 */
const move = (group: LineGroup, change: Partial<LineGroup> = {}): LineGroup => ({
  ...group,
  updated_at: Number(group.updated_at) + 1,
  ...change,
});

it('draws again only the cards whose own lines a batch has changed', async () => {
  const { read } = await show(() => Hooks.useSortedPopularPlayerIdsWithLineGroups('nfl'));
  // With 100 players, the even places 0 to 98 make 50 moved cards, and moved[49] below is the last
  // of them.
  const players = read().slice(0, 100);
  await render(
    <>
      <PreGameOverUnderDataHandler />
      {players.map(({ playerId }) => (
        <Card key={playerId} playerId={playerId} />
      ))}
    </>,
    { wrapper },
  );
  await waitFor(() => expect(drawings.size).toBe(players.length));
  // Joining the topic loads the lines once more, and an answer without news draws nobody.
  const key = Cache.Keys.getLinesForSportKey('nfl');
  // The query client raises this count whenever data is written to the query, be it an answer or a
  // direct write, so it shows that something arrived even if no card is drawn.
  const countAnswers = () => ApiClient.Client.getQueryState(key)!.dataUpdateCount;
  await waitFor(() => expect(countAnswers()).toBeGreaterThan(1));
  // The set of all counts is exactly {1}: a single card drawn twice would make it {1, 2} and fail.
  expect(new Set(drawings.values())).toEqual(new Set([1]));

  const moved = players.filter((_, index) => index % 2 === 0);
  const answers = countAnswers();
  for (const { lineGroups } of moved) {
    // The list has empty slots for closed lines, hence the search for the first one that is
    // filled.
    const group = lineGroups.find(Boolean)!;
    demo.sandbox.world.publish(TOPIC, 'line.updated', move(group, { status: 'suspended' }));
  }
  await waitFor(() => expect(countAnswers()).toBeGreaterThan(answers));
  const movedIds = new Set(moved.map(({ playerId }) => playerId));
  // The wait is for the last card to be moved; by then the loop below can hold all cards to their
  // exact count, 2 for an even place and 1 for an odd one.
  await waitFor(() => expect(drawings.get(moved[49].playerId)).toBe(2));
  for (const [playerId, count] of drawings) expect(count).toBe(movedIds.has(playerId) ? 2 : 1);
});

it('asks for a whole sport after an update of one that nobody has loaded, and only then', async () => {
  const { read } = await show(() => Hooks.useLineGroupsMapForSport('nba'));
  const lines = read();
  const [group] = Object.values(lines);
  const key = Cache.Keys.getLinesForSportKey('nba');
  const { Client } = ApiClient;
  // Reads the flag that the query client sets when a query is marked for loading again.
  const isAskedAnew = () => Client.getQueryState(key)!.isInvalidated;

  // The sport is loaded at this point, so the update can be merged into it and must not cause
  // another request.
  act(() => Cache.onLineGroupUpdates({ nba: [move(group)] }));
  expect(isAskedAnew()).toBe(false);
  // Removal and update share one act, so that no render of the mounted hook comes between them and
  // the update meets an empty cache.
  act(() => {
    Client.removeQueries({ queryKey: key });
    Cache.onLineGroupUpdates({ nba: [move(group)] });
  });
  expect(isAskedAnew()).toBe(true);
  // A second update must not make the first few lines pass for all of them.
  Cache.onLineGroupUpdates({ nba: [move(group, { updated_at: 9 })] });
  const again = await show(() => Hooks.useLineGroupsMapForSport('nba'));
  // The count from before the removal is the measure: a cache holding just the updated line would
  // give 1 here.
  await waitFor(() => expect(Object.keys(again.read())).toHaveLength(Object.keys(lines).length));
  // The 9 from the update must survive the full answer, which is loaded after it.
  expect(again.read()[getUniqueIdForLineGroup(group)].updated_at).toBe(9);
});

it('puts the lines on better terms in place of the usual ones, for whom they are offered', async () => {
  ApiClient.Client.clear();
  // The half second makes the loading phase long enough to be seen; an instant answer would let a
  // wrong isLoading pass unnoticed.
  await demo.control('delay', { operation: 'available_line_promotions', ms: 500 });
  const promoted = await renderHook(
    () => {
      const { data, isLoading } = Hooks.useSortedActivePromoLinesData();
      return { lines: data.lineGroups, isLoading };
    },
    { wrapper },
  );
  // Whoever shows something else where nothing is offered must not begin with that.
  await waitFor(() => expect(promoted.result.current.isLoading).toBe(false));
  // Deliberately without waitFor: the lines have to be there in the same render in which isLoading
  // turns false.
  expect(promoted.result.current.lines).not.toHaveLength(0);
  const [better] = promoted.result.current.lines;
  const { read } = await show(() => Hooks.useLineGroupsByGameId('nfl', better.game_id));
  // toContain compares by identity, so the list of the game must hold the very object that the
  // promo hook gave, not an equal copy.
  await waitFor(() => expect(read()).toContain(better));
  const latest = await show(() => Hooks.useLatestLineGroupsMapForLineGroups([better]));
  await waitFor(() => expect(latest.read()).toEqual({ [getUniqueIdForLineGroup(better)]: better }));

  // Without a connection the scores stay as they were, also once a game's time has come.
  await appStore.dispatch(scoresForDFS({ sports: ['nfl'] }));
  const games = Object.values(appStore.getState().dfs.scoresForDfs.nfl);
  const startAt = (start_time: number) =>
    act(async () => {
      // Only the game of the promoted line gets a new start and empty metadata; the other games
      // stay the same objects.
      const changed = games.map((game) =>
        game.game_id === better.game_id ? { ...game, start_time, metadata: {} } : game,
      );
      const type = 'dfs/GET_SCORES_FOR_DFS_COMPLETED';
      appStore.dispatch({ type, games: changed, sports: ['nfl'] });
    });
  // One minute in the past takes the line off the list, and one minute in the future brings it
  // back, without any new answer for the lines.
  await startAt(Date.now() - 60_000);
  await waitFor(() => expect(promoted.result.current.lines).not.toContain(better));
  await startAt(Date.now() + 60_000);
  await waitFor(() => expect(promoted.result.current.lines).toContain(better));

  await appStore.dispatch(getAppInfo());
  const everywhere = promoted.result.current.lines;
  const fantasyPoints = everywhere.filter(({ wager_type }) => wager_type === 'fantasy_points');
  // Each row is a place and the exact list expected there, order included. The last row expects
  // the full list again, so a place may hide lines but not lose them.
  for (const [place, offered] of [
    ['CO_US', fantasyPoints],
    ['WA_US', []],
    ['', everywhere],
  ] as const) {
    await act(async () => appStore.dispatch(setProxiedLocation(place)));
    await waitFor(() => expect(promoted.result.current.lines).toEqual(offered));
  }
});

it('finds the picks of a link, and says so when one of them is gone', async () => {
  const { read } = await show(() => Hooks.useLineGroupsMapForSport('nfl'));
  const group = Object.values(read()).find(({ status }) => status === 'active')!;
  const { sport, subject_id: playerId, wager_type: wagerType } = group;
  const pick = { sport, playerId, wagerType, outcome: 'under' };
  // Mounts the hook afresh for each set of picks and reads it only once loading has ended, as the
  // warning is not settled before.
  const follow = async (picks: (typeof pick)[]) => {
    const shown = await renderHook(() => Hooks.useLinesFromDeepLinkData(picks), { wrapper });
    await waitFor(() => expect(shown.result.current.isLoading).toBe(false));
    return shown.result.current.data;
  };
  // The pick says under, and the id expected for it is that of the second option of the group.
  const lineIdsMap = { [getUniqueIdForLineGroup(group)]: group.options[1].line_id };
  expect(await follow([pick])).toMatchObject({ lineIdsMap, warningMessage: '' });
  // Player x has no line. The pick that can be found must still come through, with the warning
  // beside it.
  expect(await follow([pick, { ...pick, playerId: 'x' }])).toMatchObject({
    lineIdsMap,
    warningMessage: 'Some picks from this entry are no longer available',
  });
});

it('highlights the main line of a player, with what most expect of it', async () => {
  const { season, season_type: seasonType } = appStore.getState().sportInfo.nfl;
  const { read } = await show(() => Hooks.useSortedPopularPlayerIdsWithLineGroups('nfl'));
  const { playerId, lineGroups } = read().find(({ lineGroups: groups }) =>
    groups.some((group) => group?.wager_type === 'passing_yards' && group.status === 'active'),
  )!;
  const main = lineGroups.find((group) => group?.wager_type === 'passing_yards')!;
  const input = {
    playerId,
    sport: 'nfl',
    position: 'QB',
    season,
    seasonType,
    week: appStore.getState().sportInfo.nfl.week,
    gameIds: [main.game_id],
  };
  const shown = await show(() => Hooks.useHighlightedLineForPlayer(input));
  // show is content with any record, also one that is not valid yet, so the highlight itself needs
  // a second wait.
  await waitFor(() => expect(shown.read().isValid).toBe(true));
  const { lineGroup, pickInfo } = shown.read();
  expect(lineGroup).toMatchObject({ subject_id: playerId, wager_type: 'passing_yards' });
  expect(pickInfo.percentage).toBeGreaterThanOrEqual(50);

  const { game_id, sport } = lineGroup!;
  // Sends a score for the game of the highlighted line, leaving the line in the query cache
  // untouched. What changes below can therefore come only from the game's status.
  const tell = (status: string, last_updated: number) => {
    const score = { game_id, sport, season, season_type: seasonType, status, last_updated } as Game;
    appStore.dispatch({ type: 'score/ON_SCORES_UPDATED', scores: [{ score }] });
  };
  const leagueId = 'league';
  const rosters = [{ league_id: leagueId, roster_id: 1, players: [playerId] } as Roster];
  act(() => {
    appStore.dispatch({ type: 'league/GET_LEAGUE_ROSTERS_COMPLETED', leagueId, rosters });
  });
  const ofTeam = await show(() =>
    Hooks.useHighlightedLineForRoster({ ...input, leagueId, rosterId: 1 }),
  );
  const areValid = () => [shown.read().isValid, ofTeam.read().isValid];
  await waitFor(() => expect(areValid()).toEqual([true, true]));
  act(() => tell('postponed', Date.now()));
  await waitFor(() => expect(areValid()).toEqual([false, false]));
  // The added millisecond keeps this score newer than the postponed one, even if both are sent
  // within the same tick of the clock.
  act(() => tell('pre_game', Date.now() + 1));
  await waitFor(() => expect(areValid()).toEqual([true, true]));
});

it('follows a running game’s lines while the app is in front', async () => {
  const { season, season_type: seasonType } = appStore.getState().sportInfo.nfl;
  const appInfo = { enable_feature: { enable_nfl_in_game_dfs: true } };
  appStore.dispatch({ type: 'preference/GET_APP_INFO_COMPLETE', appInfo });
  const game = { sport: 'nfl', season, seasonType, gameId: 'live' };
  const line = sampleLine({ sport: 'nfl', wager_type: 'receptions', game_id: game.gameId });
  const publish = (updated_at: number) =>
    demo.sandbox.world.publish(
      `dfs:line_group_updates.in_game.v2:nfl_${seasonType}_${season}_live`,
      'line.updated',
      { ...line, updated_at },
    );
  // Gives undefined until the cache holds this line, which lets the waits below simply try again.
  const readTime = () =>
    ApiClient.Client.getQueryData<{ data: Record<string, LineGroup> }>(
      Cache.Keys.getInGameLineGroupsForGameKey(game),
    )?.data[getUniqueIdForLineGroup(line)]?.updated_at;

  await renderScreen(<InGameOverUnderDataHandler gameId={game.gameId} sport="nfl" />);
  // Publishing inside the wait repeats the message until the handler has joined its topic; one
  // sent earlier would reach nobody. Repeating it is harmless, as it carries the same time.
  await waitFor(() => {
    publish(2);
    expect(readTime()).toBe(2);
  });
  await setAppState('background');
  publish(3);
  await setAppState('active');
  // Again repeated, now until the handler listens after the return to the front. Nothing is
  // expected of the 3 published in between.
  await waitFor(() => {
    publish(4);
    expect(readTime()).toBe(4);
  });
});
