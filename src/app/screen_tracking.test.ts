import { trackScreenMobile } from '@/navigation/navigation_service';
import { ScreenTracker } from './screen_tracking';

jest.mock('@/navigation/navigation_service');

const track = jest.mocked(trackScreenMobile);
beforeEach(() => track.mockClear());

const showing = (key: string, params: object) => ({
  index: 0,
  routes: [{ name: 'Some:Screen', key, params }],
});

it('counts another screen or another league as a view, but no other change of params', () => {
  const tracker = new ScreenTracker();
  const views = [
    showing('a', { leagueId: '1', deepLinkTabKey: 'team' }),
    showing('a', { leagueId: '1' }),
    showing('a', { leagueId: '2' }),
    showing('b', { leagueId: '2' }),
  ].map((state) => {
    tracker.onStateChange(state, { isSignedIn: true });
    return track.mock.calls.length;
  });
  expect(views).toEqual([1, 1, 2, 3]);
});

it('tells nothing of what people type while they sign in', () => {
  new ScreenTracker().onStateChange(showing('a', { password: 'secret' }), { isSignedIn: false });
  expect(track.mock.calls).toEqual([['Some_Screen', {}]]);
});
