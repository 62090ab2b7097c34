/*
 * Drives the lineup reminder through a demo league in the real store and gathers the payloads of
 * the slide-down notices it asks for. The steps build on each other: a visit with a full lineup, a
 * slot emptied while that screen is open, three states of the league that must stay silent, and
 * two visits in season.
 */
import { act } from '@testing-library/react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { EMPTY_SLOT } from '@/rules/league';
import {
  getLeagueDetail,
  getMatchupLegs,
  getMyRosterId,
  type League,
  onLeagueUpdated,
  updateMatchupLeg,
} from '@/state/league';
import { scoresByWeek } from '@/state/score';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { getShownLeg } from '../../rosters/roster_sections';
import { getPlayedPlayers } from '../../rosters/slot_move/played_players';
import { FantasySlideDownNotifications } from './fantasy_slide_down_notifications';

let session: DemoSandbox;
beforeAll(async () => {
  session = await startDemoSession();
});
afterAll(() => session.stop());

it('tells of an empty slot at the next visit, not while it is emptied, once a week, and only in season', async () => {
  const { dispatch, getState } = appStore;
  const notices: unknown[] = [];
  messageStream
    .filter(({ type, action }) => type === 'slide_down_notification_handler' && action === 'open')
    .subscribe(({ data }) => {
      // Calling onShow plays the part of the notice on screen. It marks the league's week as seen,
      // without which the second visit at the end would raise the reminder again.
      notices.push(data.payload);
      data.onShow?.();
    });
  const { league_id: leagueId, season, settings } = findLeague('Sunday Supper Club');
  const week = settings.leg!;
  await dispatch(getLeagueDetail(leagueId, [week], false, 'nfl'));
  await dispatch(scoresByWeek('nfl', 'regular', season, week));
  const team = { leagueId, rosterId: getMyRosterId(getState(), leagueId)!, week };
  const starters = getShownLeg(getState(), team)!.starters!;
  const played = getPlayedPlayers(getState(), team);
  // The slot to empty belongs to a starter who has no entry among the played players.
  const benched = starters.find((id) => !played[id]);
  const visit = () => renderScreen(<FantasySlideDownNotifications isAllowed leagueId={leagueId} />);
  const becomes = (status: League['status'], best_ball = 0) =>
    act(async () => {
      dispatch(
        onLeagueUpdated({ league_id: leagueId, status, settings: { ...settings, best_ball } }),
      );
      // A league that starts over loses its weeks.
      await dispatch(getMatchupLegs(leagueId, week));
      await new Promise(requestAnimationFrame);
    });

  visit();
  const withHole = starters.map((id) => (id === benched ? EMPTY_SLOT : id));
  await act(async () => {
    await dispatch(updateMatchupLeg(leagueId, team.rosterId, week, week, withHole));
    await new Promise(requestAnimationFrame);
  });
  // The open screen had its one look while the lineup was full, so the hole goes unmentioned.
  expect(notices).toEqual([]);

  // The hole is still there in these rounds, so the silence comes from the status or from
  // best_ball, which findOwnWeek turns away.
  for (const [status, bestBall] of [['drafting'], ['complete'], ['in_season', 1]] as const) {
    await becomes(status, bestBall);
    visit().unmount();
    expect(notices).toEqual([]);
  }
  await becomes('in_season');
  visit();
  visit();
  // One starter was swapped for EMPTY_SLOT, hence emptySlots 1. The second visit finds the week's
  // key already marked and adds nothing.
  expect(notices).toEqual([{ leagueId, week, emptySlots: 1 }]);
  await act(() => new Promise(requestAnimationFrame));
});
