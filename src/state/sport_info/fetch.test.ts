import { appStore } from '@/core/store';
import { startDemoSession } from '@/test/demo_session';
import { getActiveSports, simulateSportInfo, sportInfo } from '.';

it('takes only a new calendar, and none that the server lacks', async () => {
  const demo = await startDemoSession();
  const { dispatch, getState } = appStore;
  const load = () => dispatch(sportInfo('nba', { staleTime: 60_000, cacheTime: 60_000 }));
  const { info } = await load();
  dispatch(simulateSportInfo('nba', { ...info!, season_type: 'off' }));

  expect((await load()).info).toEqual(info);
  expect(getActiveSports(getState())).not.toContain('nba');
  expect((await dispatch(sportInfo('curling'))).type).toBe('sport/GET_SPORT_INFO_ERROR');
  expect(getState().sportInfo).not.toHaveProperty('curling');
  await demo.stop();
});
