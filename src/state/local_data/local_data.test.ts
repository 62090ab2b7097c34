/*
 * Tests the syncing of blocks, bans, preferences and the token against the sandbox server. Most
 * tests sync once to fill the stored copies, then change something on the server, in storage or
 * through the app, and check what the next sync asks for or what the store shows.
 */
import { markUpdated } from '@sandbox/accounts/own_record';
import { waitFor } from '@testing-library/react-native';
import { accountCache } from '@/core/storage';
import { appStore } from '@/core/store';
import { keyValueStorage } from '@/platform/storage';
import { logout } from '@/state/auth';
import { initializeApp } from '@/state/bootstrap';
import { getUserPreferences, isDisableDfsMarketing, updatePreferences } from '@/state/preference';
import { liveSession } from '@/test/live_session';
import { syncLocalData } from '.';

const { dispatch, getState } = appStore;
const demo = liveSession();

/** The root fields that a sync asks for. */
async function syncAndListFields(): Promise<string[]> {
  // Calls still go through to the real fetch. The spy may be left from an earlier use, so its
  // calls are cleared first.
  const send = jest.spyOn(globalThis, 'fetch').mockClear();
  await dispatch(syncLocalData());
  const texts = send.mock.calls.map(([, request]) => JSON.parse(String(request?.body)).query);
  // Takes names that follow exactly two spaces at the start of a line, without an alias: "  p0:
  // bans" gives "bans", while deeper fields are indented further and don't match.
  return [...texts.join('').matchAll(/^ {2}(?:p\d: )?(\w+)/gm)].map(([, name]) => name);
}

const write = (name: string, value: string) =>
  dispatch(updatePreferences([{ name, value }], demo.idOf('ada')));

it('asks only for what has changed or is lost, and keeps no token in the clear', async () => {
  // The first sync has no copies and asks for all five parts; the second finds each copy up to
  // date.
  expect(await syncAndListFields()).toHaveLength(5);
  expect(await syncAndListFields()).toEqual([]);

  // Two reasons to ask again: bans get a newer stamp, which the start brings in, and the copy of
  // the blockers becomes unreadable.
  markUpdated(demo.world, demo.person('ada'), 'bans');
  await dispatch(initializeApp(true));
  await accountCache.setItem('blockers_data', '{broken');
  expect(await syncAndListFields()).toEqual(['blockers', 'my_channel_bans']);

  const readStorage = async () => keyValueStorage.multiGet(await keyValueStorage.getAllKeys());
  expect(JSON.stringify(await readStorage())).not.toContain(getState().auth.token);
  await dispatch(logout());
  expect(await readStorage()).toEqual([]);
});

it('keeps its lists when the server refuses, and asks again the next time', async () => {
  await write('show_images', 'on');
  await demo.control('refuse', { operation: 'sync_local_data' });
  expect(await dispatch(syncLocalData())).toHaveProperty('errors');
  expect(getUserPreferences(getState()).show_images).toBe(true);
  // The refused sync left no copies behind, so all parts are asked for once more.
  expect(await syncAndListFields()).toHaveLength(5);
});

it('hears of blocks, bans and preferences from elsewhere, however fast its own clock is', async () => {
  // The clock runs an hour ahead during the sync only. Were copies stamped by it, the changes
  // below would look older than the copies and be ignored.
  const fastClock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  await dispatch(syncLocalData());
  fastClock.mockRestore();
  await demo.followOwnTopic();
  const [ada, channelId] = [demo.idOf('ada'), '250000000000000002'];

  await demo.askAs('ben', `mutation { block_user(blocked_user_id: "${ada}") { user_id } }`);
  await demo.askAs(
    'ben',
    `mutation { ban_channel_user(ban_user_id: "${ada}", channel_id: "${channelId}") { expires } }`,
  );
  await demo.askAs(
    'ada',
    `mutation { update_preferences(names: ["dfs_marketing_pn"], values: ["off"], type_id: "${ada}") }`,
  );

  await waitFor(() => expect(isDisableDfsMarketing(getState())).toBe(true));
  await waitFor(() =>
    expect(getState().localData).toMatchObject({
      blockerIds: { [demo.idOf('ben')]: demo.idOf('ben') },
      myBannedChannelIds: { [channelId]: expect.any(Number) },
    }),
  );
});

it('writes preferences in their places, and no old copy brings the former values back', async () => {
  await write('allow_email', 'on');
  await write('allow_sms', 'on');
  await dispatch(syncLocalData());
  await write('allow_email', 'off');
  // The email entry was written last but stays ahead of the SMS one, because it was in the list
  // first.
  const expected = [
    { name: 'allow_pn', value: 'on' },
    { name: 'allow_email', value: 'off' },
    { name: 'allow_sms', value: 'on', type_id: demo.idOf('ada') },
  ];
  expect(getState().localData.preferences).toMatchObject(expected);

  await dispatch(syncLocalData());
  expect(getState().localData.preferences).toMatchObject(expected);
});

// The flag is what the server holds afterwards: a lost answer means that the write itself went
// through, so only there is the preference off.
it.each([
  ['refuse', true],
  ['drop', true],
  ['lose', false],
])('shows what the server holds after a "%s" of a written preference', async (fault, isOn) => {
  await demo.control(fault, { operation: 'update_preferences' });
  expect(await write('allow_email', 'off')).toHaveProperty('errors');
  expect(getUserPreferences(getState()).allow_email).toBe(isOn);
});
