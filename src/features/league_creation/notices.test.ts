/*
 * Runs the start-up reminder against the app's store and checks which slide-down requests reach
 * the recorded bus. The start helper plays one start of the app and returns what was asked for.
 * The count of starts and the prompts already seen live in the store, so the order of calls within
 * a test matters.
 */
import { appStore } from '@/core/store';
import { setLastSeenNewSeasonPromo } from '@/state/native_popup';
import type { SlideDownRequest } from '@/state/native_ui';
import { simulateSportInfo } from '@/state/sport_info';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { remindOfNewLeagues } from './notices';

liveSession();
const { dispatch, getState } = appStore;
const { posted, postedAs } = recordBus();
const start = () => {
  // Emptied so that the result holds only what this one start has posted.
  posted.length = 0;
  dispatch(remindOfNewLeagues);
  return postedAs('slide_down_notification_handler').map(({ data }) => {
    const { notificationType, payload, onShow } = data as SlideDownRequest;
    // Stands in for the notification being shown, which marks its prompt as seen. Without it the
    // tenth start would bring the friends again.
    onShow?.();
    return [notificationType, payload];
  });
};

it('invites to a new league at the fifth and the tenth start, each time with other people', () => {
  // Index 4 is the fifth start and index 9 the tenth. The last two runs show that nothing follows.
  const starts = Array.from({ length: 12 }, start);
  const prompt = (id: string) => ['create_league_motivation', expect.objectContaining({ id })];
  expect(starts[4]).toEqual([prompt('create_league_prompt_friends')]);
  expect(starts[9]).toEqual([prompt('create_league_prompt_coworkers')]);
  expect(starts.flat()).toHaveLength(2);
});

it('promotes a season in which the user has no league yet, until he has enough of it', () => {
  // 86,400,000 ms make one day, so day(-1) and day(1) put the present inside the promotion.
  const day = (offset: number) => new Date(Date.now() + offset * 86_400_000).toISOString();
  const window = { promo_types: ['slider'], promo_start_date: day(-1), promo_end_date: day(1) };
  const promote = (league_create_season: string) => {
    const info = { ...getState().sportInfo.nfl, ...window, league_create_season };
    dispatch(simulateSportInfo('nfl', info as never));
  };
  promote(getState().sportInfo.nfl.season);
  expect(start()).toEqual([]);
  promote('2099');
  expect(start()).toEqual([['new_season_reminder', { sport: 'nfl' }]]);
  // Quiet until tomorrow, so the promotion that has just shown is held back.
  dispatch(setLastSeenNewSeasonPromo('nfl', '2099', '', Date.parse(day(1))));
  expect(start()).toEqual([]);
});
