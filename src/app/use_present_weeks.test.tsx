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

const render = () => renderHook(() => usePresentWeeks(), { wrapper });

const joinAll = () =>
  act(() => {
    for (const id of getState().league.sortedActiveLeagues) dispatch(onLeagueTopicJoined(id));
  });

it('learns of a week that turned before the leagues’ topics were joined', async () => {
  const weeks = readWeeks();
  render();
  await session.control('clock', { days: 7 });
  joinAll();
  await waitFor(() =>
    expect(readWeeks()).toEqual(weeks.map((pair) => pair.map((week) => week! + 1))),
  );
});

it('turns the sport’s week with that of a league', async () => {
  const [[week]] = readWeeks();
  render();
  await session.followLeague(findLeague('Sunday Supper Club').league_id);
  await session.control('clock', { days: 7 });
  await waitFor(() => expect(readWeeks()[0]).toEqual([week! + 1, week! + 1]));
});

it('learns what has become of the leagues before their topics were joined', async () => {
  const league = 'Back Porch Bowl';
  expect(findLeague(league).status).toBe('pre_draft');
  render();
  await session.control('fill', { league });
  await session.control('draft', { league, to: 181 });
  joinAll();
  await waitFor(() => expect(findLeague(league).status).toBe('in_season'));
});
