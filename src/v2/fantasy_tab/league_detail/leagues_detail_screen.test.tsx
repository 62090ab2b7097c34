/*
 * Opens league screens against a demo session and checks which notices, tabs and messages come up.
 * The tests share one session and one store, so leagues that are changed or deleted stay that way
 * for those that follow. Notices are caught on the message bus as they are requested; withSettings
 * arranges a league's rules without asking the server.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import {
  getOverUnderLeagues,
  type League,
  onDeleteLeague,
  onLeagueUpdated,
  reloadTeams,
} from '@/state/league';
import type { SlideDownRequest } from '@/state/native_ui';
import { updatePreferences } from '@/state/preference';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { FantasySlideDownNotifications } from './arrival/fantasy_slide_down_notifications';
import { LeaguesDetailScreen } from './leagues_detail_screen';
import { NflNbaPostdraftTeamTab } from './tabs/team_tabs';

let session: DemoSandbox;
let notices: string[] = [];
beforeAll(async () => {
  // Set before the session starts, so that code which asks for the app's state finds it in the
  // foreground.
  AppState.currentState = 'active';
  session = await startDemoSession();
  messageStream
    .filter(({ type, action }) => type === 'slide_down_notification_handler' && action === 'open')
    .subscribe(({ data }) => {
      notices.push(data.notificationType);
      // Answers as if the notice had appeared, so that the notices that come once are marked as
      // seen.
      data.onShow?.();
    });
});
beforeEach(() => {
  // The subscriber reads the variable at each message, so it goes on filling the new array.
  notices = [];
});
afterAll(() => session.stop());

const open = (leagueId: string) => renderScreen(<LeaguesDetailScreen leagueId={leagueId} />);

/** Changes a league on this device only. */
function withSettings(name: string, settings: League['settings']) {
  // The given settings are laid over the held ones, so a test names just the rules it cares about.
  const held = findLeague(name);
  const league = { ...held, settings: { ...held.settings, ...settings } };
  appStore.dispatch({ type: 'league/GET_LEAGUE_COMPLETED', league, isListed: true });
  return league.league_id;
}
const thisWeek = () => appStore.getState().sportInfo.nfl.week;

it('raises the handed-over notice once, and after it one reminder a visit, each only once', async () => {
  // Playoffs that begin next week make the playoffs reminder due.
  const leagueId = withSettings('Back Porch Bowl', { playoff_week_start: thisWeek() + 1 });
  const triggerConfirmation: SlideDownRequest = { notificationType: 'join_matchmaking_league' };
  const visit = (props: { triggerConfirmation?: SlideDownRequest }) => {
    renderScreen(<FantasySlideDownNotifications isAllowed leagueId={leagueId} {...props} />);
    // Hands back what has gathered and empties the list, so each visit is judged by its own
    // notices.
    return notices.splice(0);
  };
  // This visit isn't allowed to speak. Had it raised a notice, that would turn up in the list of
  // the next line.
  renderScreen(<FantasySlideDownNotifications isAllowed={false} leagueId={leagueId} />);
  expect(visit({ triggerConfirmation })).toEqual(['join_matchmaking_league', 'playoffs_reminder']);
  // The playoffs reminder has been seen, which lets the next one in line through.
  expect(visit({})).toEqual(['sms_reminder']);
  // The card that invites friends must stay in sight.
  expect(visit({})).toEqual([]);
  // Fills the league on the demo server; the store learns of it through reloadTeams.
  await act(() => session.control('fill', { league: 'Back Porch Bowl' }));
  await act(() => appStore.dispatch(reloadTeams(leagueId)));
  // A full league alone isn't enough: the reminder about channels comes once the list of channels
  // has arrived, even an empty one.
  expect(visit({})).toEqual([]);
  act(() => void appStore.dispatch({ type: 'channel/MY_CHANNELS_COMPLETED', channels: [] }));
  expect(visit({})).toEqual(['channels_reminder']);
  expect(visit({})).toEqual([]);
  await act(() => new Promise(requestAnimationFrame));
});

it('announces no playoffs in a season that is over', () => {
  const leagueId = withSettings('Finders Keepers', { playoff_week_start: thisWeek() + 1 });
  // The playoffs are still set for next week, so it is the status that has to hold the reminder
  // back.
  appStore.dispatch(onLeagueUpdated({ ...findLeague('Finders Keepers'), status: 'complete' }));
  renderScreen(<FantasySlideDownNotifications isAllowed leagueId={leagueId} />);
  expect(notices).not.toContain('playoffs_reminder');
});

it('before the draft counts down, says who is in, and keeps a closed tutorial away', async () => {
  const { league_id: leagueId } = findLeague('Back Porch Bowl');
  open(leagueId);
  await screen.findByText('Ready to draft?');
  expect(screen.getByRole('tab', { name: 'DRAFT' })).toBeSelected();
  expect(screen.getByText('SECS')).toBeOnTheScreen();
  // The numbers are left open, as the demo data decides them.
  expect(screen.getByText(/^\d+ of \d+ teams joined$/)).toBeOnTheScreen();
  // Opening the league also puts it first among the recent searches.
  expect(appStore.getState().search.recentActivitySearch[0]).toBe(`league_${leagueId}`);

  fireEvent.press(screen.getByRole('button', { name: 'Close: Ready to draft?' }));
  await waitFor(() => expect(screen.queryByText('Ready to draft?')).not.toBeOnTheScreen());
  // Closing marks the tutorial that was shown; the one for auction drafts keeps its own flag.
  expect(appStore.getState().nativePopup).toMatchObject({
    hasSeenDraftVideoTutorial: true,
    hasSeenDraftAuctionVideoTutorial: false,
  });
});

it.each([
  [{ deadline: 1, playoffs: 0, disable_trades: 1 }, []],
  [{ deadline: 1, playoffs: 2 }, ['Trade']],
  [{ deadline: 0, playoffs: 1 }, ['A']],
  [{ deadline: 2, playoffs: 0 }, []],
])('warns the team only in the last week: %o', ({ deadline, playoffs, ...rules }, firstWords) => {
  // Week 8 is the last one scored, so a deadline of 8 + 1 = 9 falls in the current week and brings
  // the trade note, unless trades are disabled. 8 + 0 has passed and 8 + 2 is too far off. The
  // friendly reminder comes when the playoffs start next week, with playoffs at 1, but not at 0 or
  // 2.
  const leagueId = withSettings('The Long Haul', {
    disable_trades: 0,
    ...rules,
    last_scored_leg: 8,
    trade_deadline: 8 + deadline,
    playoff_week_start: thisWeek() + playoffs,
  });
  renderScreen(<NflNbaPostdraftTeamTab leagueId={leagueId} />);
  const notes = screen.queryAllByText(/^Trade deadline is this week|^A friendly reminder/);
  // The first word tells the notes apart: 'Trade' for the deadline, 'A' for the friendly reminder.
  expect(notes.map(({ children }) => String(children[0]).split(' ')[0])).toEqual(firstWords);
});

it('speaks of squads only to whoever wants to hear of picks', async () => {
  const { dispatch, getState } = appStore;
  // Playoffs five weeks away keep their reminder out of this test.
  const leagueId = withSettings('The Long Haul', { playoff_week_start: thisWeek() + 5 });
  // One such league is enough to silence the notice about squads, so they are removed first.
  for (const squad of getOverUnderLeagues(getState())) dispatch(onDeleteLeague(squad));
  const appInfo = { enable_feature: { create_squad_promo_50_29991231: true } };
  dispatch({ type: 'preference/GET_APP_INFO_COMPLETE', appInfo });
  const visitWith = async (value: 'on' | 'off') => {
    const preference = { name: 'dfs_marketing_pn', value };
    // The preference has to be in place before the screen is drawn, since the notice is chosen
    // from the store at that time.
    await dispatch(updatePreferences([preference], getState().auth.user!.user_id));
    renderScreen(<FantasySlideDownNotifications isAllowed leagueId={leagueId} />);
    return notices.splice(0);
  };
  // The offer is already running here, so the preference alone makes the difference between the
  // two visits.
  expect(await visitWith('off')).toEqual([]);
  expect(await visitWith('on')).toEqual(['create_squad_promo_reminder']);
});

it('says so when the league disappears while it is open', async () => {
  const league = findLeague('Third Floor Rivals');
  open(league.league_id);
  // Waiting for a tab proves that the league was held before it is deleted, which is the case
  // under test.
  await screen.findByRole('tab', { name: 'TEAM' });
  act(() => void appStore.dispatch(onDeleteLeague(league)));
  await screen.findByText(/isn’t here any more/);
});

it('offers to try again only while nobody answers', async () => {
  // The first request goes unanswered and leads to the button. The second try gets an answer
  // without a league, so the button gives way to the message.
  await session.control('drop', { operation: 'get_league' });
  open('404');
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText(/isn’t here any more/);
});
