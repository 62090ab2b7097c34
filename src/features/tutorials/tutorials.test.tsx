/*
 * Tests the watch tracker and the choice of clip as plain functions, and the lessons and the pager
 * by rendering them and pressing their buttons by label.
 */
import { screen } from '@testing-library/react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { registerReducers } from '@/core/store';
import { reducer as device } from '@/state/device/reducer';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { HowToPlayModal } from './how_to_play/how_to_play_modal';
import { createWatchTracker, getIntroClip } from './intro_clips';
import { TutorialPager } from './tutorial_pager';

// The components read isSmallScreen from the device state, so its reducer has to be there before
// the first render.
registerReducers({ device });

/**
 * getByRole throws unless it finds exactly one heading, so each use also checks that a single
 * title is in front.
 */
const title = () => screen.getByRole('heading');

it('tells each quarter of an intro once, and none that was jumped over', () => {
  const told = jest.spyOn(AnalyticsTracker, 'trackEventName').mockImplementation();
  const trackWatching = createWatchTracker('nba_intro_video_watch');
  for (const time of [0, 2, 6, 7, 9.6, 6]) trackWatching(time, 10);
  expect(told.mock.calls.flat()).toEqual(['nba_intro_video_watch_2q', 'nba_intro_video_watch_4q']);
});

// 400 / 900 is about 0.44 and counts as tall; 400 / 800 is exactly 0.5 and does not. No clip is
// listed for lec, so it gets the general one.
it.each([
  ['lcs', 900, 'da5975'],
  ['lcs', 800, 'tutorial_lcs_intro_small'],
  ['lec', 900, 'tutorial_lol_intro_small'],
])('chooses the intro of %s for a screen of 400 by %d', (sport, height, name) => {
  expect(getIntroClip(sport, { width: 400, height })).toContain(name);
});

it('welcomes an invited user, and leads forth and back through the lessons', () => {
  const onClose = jest.fn();
  renderScreen(<HowToPlayModal invitedUser leagueName="Owls" onClose={onClose} username="ada" />);
  press('HOW TO PLAY');
  press('Back');
  expect(title()).toHaveTextContent('Welcome ada');
  press('HOW TO PLAY');
  for (let page = 1; page < 6; page++) press('Next');
  expect(title()).toHaveTextContent('Let’s practice');
  expect(screen.getAllByRole('heading', { includeHiddenElements: true })).toHaveLength(2);
  press('DONE');
  expect(onClose).toHaveBeenCalledTimes(1);
});

// Both callbacks write to one array, which shows their order as well as their calls.
it('tells of a skipped tutorial before it closes', () => {
  const calls: string[] = [];
  renderScreen(
    <TutorialPager
      items={[{ header: 'One' }]}
      onClose={() => calls.push('close')}
      onSkip={() => calls.push('skip')}
    />,
  );
  press('Skip');
  expect(calls).toEqual(['skip', 'close']);
});
