/*
 * Runs the mini slice on the real store against a live test session: fetching and caching,
 * escaping of ids, the bundle switches and the choice of content host. The tests dispatch the
 * public operations and then look at the slice or at the resolved action.
 */
import config, { buildSettings } from '@/core/config';
import { appStore } from '@/core/store';
import { getUsersInLeague } from '@/state/league';
import { getAppInfo } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import * as mini from '.';

const session = liveSession();
const { dispatch, getState } = appStore;
/**
 * Reads the slice anew at each call, since the reducer replaces it and a kept reference would go
 * stale.
 */
const held = () => getState().mini;

it('fetches a user once while he is fresh, and takes the members of a league', async () => {
  const ben = session.idOf('ben');
  const fetchBen = () => dispatch(mini.getUser(ben, { staleTime: 60_000, cacheTime: 60_000 }));
  expect(await fetchBen()).toMatchObject({ type: 'mini/FETCH_USER_COMPLETED' });
  // Nothing is dispatched for an answer from the cache, so undefined shows that the second call
  // was served from there.
  expect(await fetchBen()).toBeUndefined();
  expect(held().userMap[ben].username).toBe('ben');

  // Nobody fetched this user for a mini; the entry comes from the league's member list alone.
  await dispatch(getUsersInLeague(getState().league.leagues[0]));
  expect(held().userMap[session.idOf('ada')].display_name).toBe('ada');
});

it('lets no id from a mini lead to another path', async () => {
  // Joined unescaped, the dots would climb out of the user path and reach a public article, which
  // would then count as a user.
  const outcome = await dispatch(mini.getUser('../../legal/articles/general_terms'));
  expect(outcome?.type).toBe('mini/FETCH_USER_ERROR');
});

it("fetches a draft's picks in their order", async () => {
  // A draft without picks would let the comparison below pass with two empty lists.
  const { draft, picks } = [...session.world.drafts.values()].find((one) => one.picks.size > 0)!;
  await dispatch(mini.getDraftPicks(draft.draft_id));
  const numbers = held().draftPicksInDraftMap[draft.draft_id].map((pick) => pick.pick_no);
  expect(numbers).toEqual(Array.from({ length: picks.size }, (_, index) => index + 1));
});

it('lets every bundle load that the server has not switched off', async () => {
  const may = (name: string) => mini.isBundleEnabled(name);
  // The demo has no daily drafts, by either name.
  expect(['coin_toss', 'daily_drafts', 'dailyDrafts'].map(may)).toEqual([true, false, false]);
  // These switches take the place of the demo's own, so coin_toss goes off while the daily drafts
  // come on.
  await session.control('app_info', { disable_feature: { async_bundle_coin_toss: true } });
  await dispatch(getAppInfo());
  expect(['coin_toss', 'dailyDrafts'].map(may)).toEqual([false, true]);

  const { auth, localData } = getState();
  // The server allows the daily drafts by now, so only this preference of the user can turn the
  // answer to false.
  const preferencesMap = { [`${auth.user?.user_id}_show_picks_tab`]: { value: 'off' } };
  const state = { ...getState(), localData: { ...localData, preferencesMap } };
  expect(mini.isBundleEnabled('dailyDrafts', state as never)).toBe(false);
});

it('marks the minis of the chosen content host as seen', async () => {
  // The ordinary host is made unreachable, so the first view resolves to nothing. Only after the
  // toggle does the list come from the session's content host.
  config.app.asset_url = 'http://localhost:1';
  buildSettings.testAssetUrl = session.world.contentUrl;
  expect(await dispatch(mini.viewAllMinis())).toBeUndefined();

  await dispatch(mini.toggleMiniTestCDN());
  await dispatch(mini.viewAllMinis());
  expect(held().viewedMiniVersions).toMatchObject({ 'tavolen-players': 1 });
});
