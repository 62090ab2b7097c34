import { football } from '@sandbox/sport/football';
import { presentSeason } from '@sandbox/sport/sports';
import { AnonymousRequestClient } from '@/core/api';
import config, { buildSettings } from '@/core/config';
import { appStore } from '@/core/store';
import { getRostersByUser } from '@/state/league';
import { liveSession } from '@/test/live_session';
import * as sync from '.';

const session = liveSession();
const { dispatch, getState } = appStore;
const SEASON = ['nfl', 'regular', football.season] as const;

it('keeps rosters outside of leagues, for their owner alone', async () => {
  const ada = session.idOf('ada');
  const [one, other] = presentSeason(session.world, football).players.keys();
  const fetchHeld = async () => {
    await dispatch(sync.getSyncRosters(...SEASON, ada));
    const { syncRosters, syncRostersMap } = getState().syncRoster;
    return syncRosters.map((id) => syncRostersMap[id]);
  };
  const create = (playerId: string) =>
    dispatch(sync.createSyncRoster(...SEASON, [playerId], [playerId], ['QB', 'BN']));
  expect((await create('nobody')).errors).toBeDefined();
  const { roster_id: id } = (await create(one)).roster!;

  await dispatch(sync.updateSyncRosterPlayers(id, [other], [one, other], ...SEASON));
  expect(await fetchHeld()).toMatchObject([
    { starters: [other], player_map: { [one]: {}, [other]: {} } },
  ]);
  const { syncedRosters } = await dispatch(
    getRostersByUser(football.season, 'regular', 'nfl', ada),
  );
  expect(syncedRosters).toHaveLength(1);

  const byBen = await session.askAs(
    'ben',
    `mutation { delete_user_roster(roster_id: "${id}") { roster_id } }`,
  );
  expect(byBen.errors).toHaveLength(1);
  await dispatch(sync.deleteSyncRoster(id, ...SEASON));
  expect(await fetchHeld()).toEqual([]);
});

it("reads a screenshot with the platform's key, and takes no refusal for an empty picture", async () => {
  const url = `${config.app.base_api_url}/outside/text_detection/annotate`;
  buildSettings.textDetection = { url, key: 'test', iosKey: '' };
  const detect = (platform: string) =>
    dispatch(sync.requestTextDetection(btoa('a picture'), platform));
  expect((await detect('android')).searchTerm).toMatch(/^QB \w+/m);
  expect((await detect('ios')).type).toBe('syncRoster/ROSTER_SEARCH_ERROR');

  const answerWith = (data: object) =>
    jest.spyOn(AnonymousRequestClient, 'post').mockResolvedValueOnce({ data } as never);
  answerWith({
    responses: [{ fullTextAnnotation: { text: 'ab' } }, {}, { fullTextAnnotation: { text: 'cd' } }],
  });
  expect((await detect('android')).searchTerm).toBe('abcd');
  answerWith({ responses: [{ error: { message: 'Bad image data.' } }] });
  expect((await detect('android')).errors).toEqual(['Bad image data.']);
});
