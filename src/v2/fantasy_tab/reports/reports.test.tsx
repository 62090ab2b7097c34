/*
 * Runs the report cards, the modal and the award lists against a demo session and the real app
 * store. Most tests load a league and its report through loadReport and then render, waiting for
 * what the sections fetch on their own. The award tests need no league: they pass small hand-made
 * reports straight to the list functions. Since the store is shared by the whole file, data loaded
 * or changed by one test is still there for the next.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { type MessageBusEvent, messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import type { WeeklyReport } from '@/rules/reports';
import {
  getLeagueDetail,
  getLeagueWeeklyReport,
  getMultipleMatchupLegs,
  getRosterStandings,
  updateMatchupLegCustomPoints,
} from '@/state/league';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { getTeamTotals } from '../matchups/totals/matchup_totals';
import { useLeagueWeek } from '../matchups/weeks/use_league_week';
import { calcScoreOnce, getPlayerWeek } from '../rosters/player_week';
import { LeagueWeeklyReportCard } from './cards/league_weekly_report_card';
import { LeagueWeeklyReportSummaryCard } from './cards/league_weekly_report_summary_card';
import { REPORT_CARDS } from './cards/weekly_report_view';
import { readReport } from './report_record';
import { listBasketballAwards, listFootballAwards } from './sections/awards';
import { WeeklyReportModal } from './weekly_report_modal';

const { dispatch } = appStore;
/**
 * One session serves all the tests and is stopped after the last of them.
 */
let session: DemoSandbox;
beforeAll(async () => {
  AppState.currentState = 'active';
  session = await startDemoSession();
});
afterAll(() => session.stop());

/**
 * Loads the league's detail before its report. The result has the shape of the modal's props,
 * including a mock onClose, so a test can spread it straight into WeeklyReportModal.
 */
async function loadReport(name: string, week = 2) {
  const { league_id: leagueId, sport, settings } = findLeague(name);
  await dispatch(getLeagueDetail(leagueId, [settings.leg!], false, sport));
  const report = readReport(await dispatch(getLeagueWeeklyReport(leagueId, week)))!;
  return { leagueId, sport, report, onClose: jest.fn() };
}

/**
 * Works because a header's child is its bare title string, so the result can be compared with a
 * list of texts.
 */
const listTitles = () => screen.getAllByRole('header').map(({ props }) => props.children);

it('opens a past week’s report from its card', async () => {
  const { leagueId, sport, report } = await loadReport('Sunday Supper Club');
  const events: MessageBusEvent[] = [];
  // Listening starts before the press so that the event can't be missed. The array match below
  // also checks the length, so a second event would fail the test.
  const subscription = messageStream.subscribe((event) => events.push(event));
  renderScreen(<LeagueWeeklyReportCard leagueId={leagueId} sport={sport} week={2} />);
  fireEvent.press(await screen.findByText('WEEK 2 REPORT'));
  subscription.dispose();
  expect(screen.queryByText(/Tap to view/)).not.toBeOnTheScreen();
  expect(events).toMatchObject([{ modal: 'weekly_report', modalParams: { sport, report } }]);
});

it('follows a score that is corrected while the card shows', async () => {
  const { leagueId, sport, report } = await loadReport('Sunday Supper Club', 1);
  // The week's legs are in the store before the card renders, so the new score has to reach a card
  // that is already showing.
  await dispatch(getMultipleMatchupLegs(leagueId, [1]));
  renderScreen(<LeagueWeeklyReportCard leagueId={leagueId} sport={sport} week={1} />);
  await screen.findByText('WEEK 1 REPORT');
  await act(async () => {
    // Gives the week's lowest scorer 999 points, then loads the same legs again to bring the
    // correction into the store.
    await dispatch(
      updateMatchupLegCustomPoints(leagueId, 1, 1, report.lowest_scorer!.roster_id, 999),
    );
    await dispatch(getMultipleMatchupLegs(leagueId, [1]));
  });
  await screen.findByText('999.00');
});

const FOOTBALL = ['PLAYERS OF THE WEEK', 'BENCHWARMERS OF THE WEEK', 'LEAGUE AWARDS'];
const BASKETBALL = ['HIGHEST SCORING PICKS', 'LEAGUE AWARDS', 'TOP FREE AGENTS (AVG FPTS)'];

// The last column is a text that appears once a section's own data has arrived. Titles are
// compared only after that, because basketball's matchup sections are absent until there are
// matchups. The second league expects no TEAM PERFORMANCE, the section that football leaves out
// for best ball.
it.each([
  ['Sunday Supper Club', [...FOOTBALL, 'TEAM PERFORMANCE'], / MAX$/],
  ['Set and Forget', FOOTBALL, /^(vs|@) [A-Z]{2,3}$/],
  ['Hardwood Social', [...BASKETBALL, 'TEAM MATCHUPS & MVP', 'PICK PERFORMANCE'], 'MVP'],
])('shows the sections of %s, with what they load themselves', async (name, titles, loaded) => {
  renderScreen(<WeeklyReportModal {...(await loadReport(name))} />);
  await screen.findAllByText(loaded);
  expect(listTitles()).toEqual([
    'Weekly Report',
    'BEST TEAM',
    'WORST TEAM',
    ...titles,
    'STANDINGS',
  ]);
});

/**
 * Draws nothing; it is there to run the hook, which needs a component to live in.
 */
function SecondWeek({ leagueId }: { leagueId: string }) {
  useLeagueWeek(leagueId, 2);
  return null;
}

it.each(['Sunday Supper Club', 'Set and Forget', 'Hardwood Social', 'Paint Job'])(
  'gives the teams and stars of %s the points that its matchups add up to',
  async (name) => {
    const { leagueId, sport, report } = await loadReport(name);
    renderScreen(<SecondWeek leagueId={leagueId} />);
    // The whole comparison is repeated until it holds, since the week's data reaches the store
    // some time after the render.
    await waitFor(() => {
      const state = appStore.getState();
      const { leaguesMap, matchupsInLeagueMap } = state.league;
      for (const { roster_id, points } of report.top_scorers!) {
        expect(getTeamTotals(state, leagueId, 2, roster_id).currentScore).toBeCloseTo(points!);
      }
      // Takes the star's player out of the team's own leg and scores that player's line with the
      // league's settings, so the report's number is checked against an independent sum.
      for (const { roster_id, points, ...star } of Object.values(report.stars!)) {
        const { player_map } = matchupsInLeagueMap[leagueId][2][roster_id];
        const player = player_map?.[star.player!.player_id];
        const { line } = getPlayerWeek(state, { leagueId, week: 2, player });
        const scoring = leaguesMap[leagueId].scoring_settings;
        expect(calcScoreOnce(sport, line?.stats, scoring)).toBeCloseTo(points!);
      }
    });
  },
);

it('marks the places won and lost since the week before', async () => {
  const { report, ...props } = await loadReport('Sunday Supper Club');
  const before = await dispatch(getRosterStandings(props.leagueId, 1));
  const [first, second, third] = before.errors ? [] : before.data;
  // Last week's first three, in reverse. The third rises from place 3 to 1 and should show +2, the
  // second stays at 2 and shows no change, and the first falls from 1 to 3 and shows -2. The
  // records also differ in ties, as 7-3-1 keeps its last figure and 7-3 has none.
  const standings = [
    { roster_id: third.roster_id, wins: 7, losses: 3, ties: 1 },
    { roster_id: second.roster_id, wins: 7, losses: 3, ties: 0 },
    { roster_id: first.roster_id },
  ];
  renderScreen(<WeeklyReportModal {...props} report={{ ...report, standings }} />);
  // The change of place needs the standings of the week before, so the test waits for +2 in the
  // top row before it reads the others.
  await waitFor(() => within(screen.getAllByTestId('standing')[0]).getByText('+2'));
  const [rose, stayed, fell] = screen.getAllByTestId('standing').map(within);
  expect(rose.getByText('7-3-1')).toBeOnTheScreen();
  expect(stayed.getByText('7-3')).toBeOnTheScreen();
  expect(stayed.queryByText(/^[+-]\d/)).not.toBeOnTheScreen();
  expect(fell.getByText('-2')).toBeOnTheScreen();
});

const pair = (points_1: number, points_2: number) => ({
  roster_id_1: 1,
  points_1,
  roster_id_2: 2,
  points_2,
});

// A loser's award goes to side 1 whichever side has more points, while a winner's award goes to
// the higher side: 90 against 100 gives team 2. In a tie neither side is higher, the sides are
// swapped, and team 2 gets it again.
it.each([
  ['highest_loser', pair(90, 100), 1],
  ['highest_loser', pair(100, 90), 1],
  ['blowout', pair(100, 90), 1],
  ['lowest_winner', pair(90, 100), 2],
  ['nailbiter', pair(90, 90), 2],
])('gives football’s %s of %j to team %i', (key, entry, rosterId) => {
  // The other awards come out as undefined halves and the managers as an empty row; flattening and
  // filtering leave just the one under test. With teams 1 and 2 the opponent is 3 minus the
  // winner, so team 1 plays "Team 2".
  const awards = listFootballAwards({ [key]: entry }, false)
    .flat()
    .filter(Boolean);
  expect(awards).toMatchObject([{ rosterId, detail: `vs Team ${3 - rosterId}` }]);
});

// Basketball leaves the first half of the row undefined and fills the second. Football wants both
// managers or neither, so its row is empty.
it('keeps a lone manager’s award in basketball, but not in football', () => {
  const report = { worst_manager: { roster_id: 1, points: 50, max_points: 80 } };
  expect(listBasketballAwards(report)[0]).toMatchObject([undefined, { detailPoints: 80 }]);
  expect(listFootballAwards(report, false)[0]).toEqual([]);
});

it('names the managers where there is no podium, and a team without one by its number', () => {
  const Card = REPORT_CARDS.nfl!;
  // Roster 1 has an owner in the map and roster 2 has none, so the two managers take different
  // paths through the naming.
  const report: WeeklyReport = {
    roster_user_map: { 1: { user_id: '7', display_name: 'ada' } },
    best_manager: { roster_id: 1 },
    worst_manager: { roster_id: 2 },
  };
  renderScreen(<Card leagueId="" report={report} />);
  expect(screen.getByText('BEST MANAGER')).toBeOnTheScreen();
  expect(screen.queryByText('WORST MANAGER')).not.toBeOnTheScreen();

  // A second render makes screen point at the new tree, so these texts are looked for in the
  // summary card alone.
  renderScreen(<LeagueWeeklyReportSummaryCard report={report} week={4} />);
  for (const text of ['Week 4 Report', '🔥 ada 🔥', '🤔 Team 2 🤔']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});
