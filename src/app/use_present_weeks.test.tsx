import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { onLeagueTopicJoined } from '@/state/league/events';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { wrapper } from '@/test/wrapper';
import { usePresentWeeks } from './use_present_weeks';

const session = liveSession();
const { dispatch, getState } = appStore;
const PLAYED = { 'Sunday Supper Club': 'nfl', 'Hardwood Social': 'nba' };

const readWeeks = () =>
  Object.entries(PLAYED).map(([name, sport]) => [
    findLeague(name).settings.leg,
    getState().sportInfo[sport].week,
  ]);

it('learns of a week that turned before the leagues’ topics were joined', async () => {
  const weeks = readWeeks();
  renderHook(usePresentWeeks, { wrapper });
  await session.control('clock', { days: 7 });
  act(() => {
    for (const id of getState().league.sortedActiveLeagues) dispatch(onLeagueTopicJoined(id));
  });
  await waitFor(() =>
    expect(readWeeks()).toEqual(weeks.map((pair) => pair.map((week) => week! + 1))),
  );
});

it('turns the sport’s week with that of a league', async () => {
  const [[week]] = readWeeks();
  renderHook(usePresentWeeks, { wrapper });
  await session.followLeague(findLeague('Sunday Supper Club').league_id);
  await session.control('clock', { days: 7 });
  await waitFor(() => expect(readWeeks()[0]).toEqual([week! + 1, week! + 1]));
});
