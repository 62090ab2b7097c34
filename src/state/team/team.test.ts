import { appStore } from '@/core/store';
import { getScheduleBySeason } from '@/state/player';
import { liveSession } from '@/test/live_session';
import { getActiveTeamsForSports, getTeams } from '.';
import { buildSchedules } from './schedules';

const { dispatch, getState } = appStore;

it('calls a week without a game a bye, in the regular season only', () => {
  const games = ['complete', 'postponed', 'pre_game', 'canceled'].map((status, index) => ({
    game_id: status,
    date: '',
    week: index + 1,
    status,
    home: { team: 'H' },
    away: { team: 'A' },
  }));
  expect(buildSchedules(games, 'regular').A).toEqual({
    week_1: '@H',
    week_2: 'BYE',
    week_3: '@H',
    bye: 2,
  });
  expect(buildSchedules(games, 'post').H).toEqual({ week_1: 'A', week_3: 'A' });
});

describe('against the sandbox', () => {
  const live = liveSession();

  it('keeps each sport’s teams, also when the server fails, and football’s schedules', async () => {
    await dispatch(getTeams('nfl'));
    await dispatch(getTeams('nba'));
    await live.control('refuse', { operation: 'teams', message: 'Not now.' });
    expect((await dispatch(getTeams('nba', true))).errors).toEqual(['Not now.']);
    const [football, basketball] = getActiveTeamsForSports(getState(), ['nfl', 'nba']);
    expect(basketball).toHaveLength(20);

    await dispatch(getScheduleBySeason('2026', 'nfl'));
    const schedules = getState().team.schedulesMap.nfl['2026_regular'];
    expect(schedules[football[0].team].week_1).toMatch(/^@?[A-Z]+$/);
  });
});
