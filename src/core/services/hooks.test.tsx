/*
 * Draws the services' hooks against a demo session, and checks what they give and what they leave
 * in the query cache or in the sandbox's world. One session and one cache serve all the tests, so
 * what a test saves or fetches is still there for the next; a test that needs a first request
 * takes a team or season of its own, or removes the entry beforehand. The helper show waits until
 * a hook has succeeded, and demo.control makes a chosen operation refuse or hang. A test that
 * replaces fetch or a time limit has to put it back itself.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { ApiClient, getBaseApiUrl, setQueryCachePresence } from '@/core/api';
import { requestTimeLimits } from '@/core/api/request_client';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { holdAnswer } from '@/test/hold_answer';
import {
  AppService,
  IapService,
  PlayerService,
  RequestService,
  ScheduleService,
  StatService,
  type Team,
  TeamService,
  WalletService,
} from '.';

let demo: DemoSandbox;

beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

/** Draws a hook, and gives its result once that has come. */
async function show<Result extends { isSuccess: boolean; data: unknown }>(useHook: () => Result) {
  // Spreading reads every field of the result. React Query redraws only for fields that have been
  // read, so without this a change that a test waits for could go unseen.
  const shown = await renderHook(() => ({ ...useHook() }));
  await waitFor(() => expect(shown.result.current.isSuccess).toBe(true));
  // This data is the value at the first success. What comes later has to be read from
  // result.current.
  return { ...shown, data: shown.result.current.data as NonNullable<Result['data']> };
}

it("picks a team's players and injuries, and the same ones at the next drawing", async () => {
  const { Hooks } = PlayerService;
  const [injured] = Object.values((await show(() => Hooks.usePlayerInjuriesBySport('nfl'))).data);
  const team = injured.team!;
  const squad = await show(() => Hooks.usePlayersBySportAndTeam('nfl', team));
  // Comparing sets demands exactly this one team, and also fails for an empty squad, whose set
  // would be empty.
  expect(new Set(Object.values(squad.data).map((player) => player.team))).toEqual(new Set([team]));
  await squad.rerender({});
  // Identity, not equality: a selection built anew at each drawing would have the same content and
  // still fail here.
  expect(squad.result.current.data).toBe(squad.data);

  const injuries = (await show(() => Hooks.usePlayerInjuriesBySportAndTeam('nfl', team))).data;
  expect(Object.keys(injuries)).toContain(injured.player_id);
  // Each injured id must also be in the squad, so an injury from another team would be left over
  // in this list.
  expect(Object.keys(injuries).filter((id) => !squad.data[id])).toEqual([]);
});

it('tells an unknown player from a sport without players', async () => {
  const { Hooks, Cache } = PlayerService;
  expect((await show(() => Hooks.usePlayerBySportAndId('nfl', 'x'))).data).toBeUndefined();
  // Undefined means that the sport has players but not this one; null means that the sport has
  // none at all. For injuries, in the line after, null stands for a player without one.
  expect((await show(() => Hooks.usePlayerBySportAndId('curling', 'x'))).data).toBeNull();
  expect((await show(() => Hooks.usePlayerInjuryBySportAndId('nfl', 'x'))).data).toBeNull();

  expect((await show(() => Hooks.usePlayerInjuriesBySportAndTeam('nba'))).data).toEqual({});
  // Without a team the hook has to answer with an empty record and not load the sport's players
  // for it. The check holds only as long as no earlier test here has loaded those of the NBA.
  expect(ApiClient.Client.getQueryData(Cache.Keys.getPlayersBySportKey('nba'))).toBeUndefined();
});

it('shows a favourite team at once, and not one that was refused', async () => {
  const { Hooks } = TeamService;
  const { teams, teamsMap } = (await show(() => Hooks.useTeamsBySport('nba'))).data;
  // The other tests have favourites among the first four.
  const [{ team }, other] = teams.slice(4);
  expect(teamsMap[team].metadata?.abbr).toBe(team);
  const { result } = await renderHook(() => ({
    bySport: Hooks.useTeamsBySportsMap(['nba', 'nfl']),
    isFavorite: Hooks.useIsFavoriteTeam('nba', team).data,
    favorites: Hooks.useFavoriteTeams().data,
    add: Hooks.useAddFavoriteTeam().mutateAsync,
    remove: Hooks.useRemoveFavoriteTeam().mutateAsync,
  }));
  await waitFor(() => expect(result.current.bySport.nfl).toHaveLength(32));

  await act(() => result.current.add({ sport: 'nba', team }));
  await waitFor(() => expect(result.current.isFavorite).toBe(true));
  // Set only after the first add has gone through, so that the refusal meets the second team.
  await demo.control('refuse', { operation: 'add_favorite_team', message: 'Not now.' });
  await act(() => expect(result.current.add(other)).rejects.toThrow('Not now.'));
  await act(() => result.current.remove({ sport: 'nba', team }));
  await waitFor(() => expect(result.current.isFavorite).toBe(false));
  // Team codes repeat across sports, ATL for example, so the sport is narrowed down before codes
  // are compared. If the list were missing, the result would be undefined and not the empty array
  // expected below.
  const favorites = result.current.favorites?.filter(({ sport }) => sport === 'nba');
  expect(favorites?.filter((one) => [team, other.team].includes(one.team))).toEqual([]);
});

it('shows a favourite that was added before the first list had come', async () => {
  const { Hooks, Cache } = TeamService;
  const { teams } = (await show(() => Hooks.useTeamsBySport('nba'))).data;
  const { sport, team } = teams[2];
  // Earlier tests may have left the list in the cache. Without it, the hooks drawn below have to
  // ask for it anew.
  ApiClient.Client.removeQueries({ queryKey: Cache.Keys.getFavoriteTeamsKey() });
  let shown!: Awaited<ReturnType<typeof follow>>;
  const follow = () =>
    renderHook(() => ({
      isFavorite: Hooks.useIsFavoriteTeam(sport, team).data,
      add: Hooks.useAddFavoriteTeam().mutateAsync,
    }));
  const deliver = await holdAnswer(async () => {
    shown = await follow();
  });
  // The add is complete before the held answer is delivered, so a list that was asked for earlier
  // arrives later. It must not wipe out the new favourite.
  await act(() => shown.result.current.add({ sport, team }));
  await act(deliver);
  jest.restoreAllMocks();
  await waitFor(() => expect(shown.result.current.isFavorite).toBe(true));
});

it('saves a favourite until the list has it, even if another is added meanwhile', async () => {
  const { Hooks, Cache } = TeamService;
  const [first, second] = (await show(() => Hooks.useTeamsBySport('nba'))).data.teams;
  // Fills the cache first, since list reads the entry with a non-null assertion and would throw
  // without one.
  await show(() => Hooks.useFavoriteTeams());
  const { result } = await renderHook(() => Hooks.useAddFavoriteTeam().mutateAsync);
  const queryKey = Cache.Keys.getFavoriteTeamsKey();
  const list = () =>
    ApiClient.Client.getQueryData<{ data: { teams: Team[] } }>(queryKey)!.data.teams;

  // The list fetched after the first add is held up, which leaves time to add the second team
  // meanwhile.
  await demo.control('hang', { operation: 'my_favorite_teams' });
  let saving!: Promise<Team[]>;
  await act(async () => {
    // The list is read at the very moment the first add resolves. Read any later, it could hide
    // that the promise had resolved before the list contained the team.
    saving = result.current(first).then(list);
  });
  // The second add must not start until the fetch that follows the first is under way, or the two
  // would not overlap.
  await waitFor(() => expect(ApiClient.Client.isFetching({ queryKey })).toBe(1));
  await act(() => result.current(second));
  expect((await saving).map(({ team }) => team)).toContain(first.team);
});

it('leaves a favourite as it was chosen last, however slow the first change is', async () => {
  const { Hooks } = TeamService;
  const team = (await show(() => Hooks.useTeamsBySport('nba'))).data.teams[3];
  const { result } = await renderHook(() => ({
    add: Hooks.useAddFavoriteTeam().mutateAsync,
    remove: Hooks.useRemoveFavoriteTeam().mutateAsync,
  }));
  await demo.control('hang', { operation: 'add_favorite_team' });
  let changes!: Promise<void>[];
  await act(async () => {
    // Both changes start without waiting for each other: the add hangs at the server while the
    // removal is already wanted.
    changes = [result.current.add(team), result.current.remove(team)];
  });
  // The fault stops waiting once a request has met it, so from here on the add is known to be
  // hanging and can be released.
  await waitFor(() => expect(demo.sandbox.isFaultWaiting()).toBe(false));
  await act(async () => {
    await demo.control('release', {});
    await Promise.all(changes);
  });
  // Looks at what the sandbox has saved, not at the cache, which could show the right state while
  // the server kept the wrong one.
  const saved = [...demo.sandbox.world.favoriteTeams.values()].flat();
  expect(saved.map(({ name }) => name)).not.toContain(team.name);
});

it("lays the newest live line over a game's statistics", async () => {
  const { Hooks, Cache } = StatService;
  const { data: squad } = await show(() =>
    Hooks.useSeasonStatsForTeam('nfl', 'regular', '2026', 'KC'),
  );
  expect(squad.every(({ team, stats }) => team === 'KC' && stats.gp > 0)).toBe(true);

  const game = await show(() =>
    Hooks.useStatsByGameId('nfl', 'stats', 'regular', '2026', '20260111'),
  );
  const line = game.data.data[3];
  // Two lines for the same player and game, with 1 and then 2 rushing yards; the second is the
  // newest and has to win.
  const batch = [1, 2].map((rush_yd) => ({ ...line, stats: { rush_yd } }));
  await act(() => Cache.update(batch));
  await waitFor(() => expect(game.result.current.data?.data).toContain(batch[1]));
  // The live line replaces the one it belongs to. An unchanged length shows that it was not added
  // as a further row.
  expect(game.result.current.data?.data).toHaveLength(game.data.data.length);
});

it('keeps the two balances apart, and makes both stale at once', async () => {
  const { Hooks, Cache } = WalletService;
  const balances = [
    await show(() => Hooks.useMyCurrencies()),
    await show(() => Hooks.useMyCurrencies({ withdrawableOnly: true })),
  ];
  expect(balances[0].data.USD).toBeGreaterThan(balances[1].data.USD);
  // A query that a mounted hook watches is fetched again when it is invalidated, and a successful
  // fetch clears the flag that isStale reads.
  for (const { unmount } of balances) await unmount();
  await Cache.invalidateCurrenciesCacheKeys();
  const isStale = (only: boolean) =>
    ApiClient.Client.getQueryState(Cache.Keys.getMyCurrenciesKey(only))?.isInvalidated;
  expect([isStale(false), isStale(true)]).toEqual([true, true]);
});

it('reads requests, items, dates, depth charts and the switches of the app', async () => {
  const { data } = await ApiClient.query(RequestService.QueryGenerators.getAllRequestsQuery());
  expect(Object.keys(data)).toHaveLength(16);
  expect(data.friend_inbound?.[0]).toMatchObject({ request_type: 'friend' });

  const [item] = (await show(IapService.Hooks.useMyItems)).data;
  const types = (await show(IapService.Hooks.useItemTypes)).data;
  expect(types.map(({ id }) => id)).toContain(item.item_type_id);

  const dates = await show(() =>
    ScheduleService.Hooks.useSeasonScheduleDatesBySport('nba', '2026'),
  );
  expect(dates.data).toHaveLength(24 * 7);
  const chart = await show(() => TeamService.Hooks.useTeamDepthChart('KC', 'nfl'));
  expect(chart.data.data.QB).toHaveLength(2);
  expect((await show(AppService.Hooks.useAppInfo)).data).toHaveProperty('enable_feature');
});

it('caches what a transformer makes of the answer and of the entry before it', async () => {
  const query = ApiClient.QueryBuilder.get<number[]>(
    `${getBaseApiUrl()}/schedule/nba/2026/dates`,
    {},
    {
      queryKey: ['lengths'],
      // The first query finds no earlier entry and caches [168], the number of dates in the
      // season. The second finds that entry and appends its own count, which gives [168, 168].
      transformer: ({ data, ...entry }, getHeld) => ({
        ...entry,
        etag: undefined,
        data: [...(getHeld()?.data ?? []), data.length],
      }),
    },
  );
  await ApiClient.query(query);
  expect((await ApiClient.query(query)).data).toEqual([168, 168]);
});

it('asks a silent server no second time while somebody waits', async () => {
  const { GET } = requestTimeLimits;
  requestTimeLimits.GET = 50;
  // No other test asks for the 2019 season, so no cached answer can stand in for the silent
  // server.
  await demo.control('hang', { operation: '/schedule/nba/2019/dates' });
  const { useSeasonScheduleDatesBySport } = ScheduleService.Hooks;
  // A spy without an implementation lets the calls through and merely counts them. A retry after
  // the time limit would make the count 2.
  const sent = jest.spyOn(globalThis, 'fetch');
  const { result } = await renderHook(() => useSeasonScheduleDatesBySport('nba', '2019'));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(sent).toHaveBeenCalledTimes(1);
  sent.mockRestore();
  requestTimeLimits.GET = GET;
  await demo.control('release', {});
});

it('fails at once without a network, and asks again when that is back', async () => {
  const sent = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  // The hook is drawn while the app counts as offline. It still has to try once and fail, where a
  // paused query would stay pending and never show an error.
  setQueryCachePresence({ isFocused: true, isOnline: false });
  const { result } = await renderHook(() => TeamService.Hooks.useTeamDepthChart('DAL', 'nfl'));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(sent).toHaveBeenCalledTimes(1);
  // The real fetch has to be back before the network is, since the request that this sets off must
  // succeed. Nothing in the test asks for it: the change of presence alone has to.
  sent.mockRestore();
  await act(async () => setQueryCachePresence({ isFocused: true, isOnline: true }));
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
});
