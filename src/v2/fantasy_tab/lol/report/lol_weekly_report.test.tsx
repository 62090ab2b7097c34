/*
 * Tests the League of Legends weekly report, first from its card to the full screen and then with
 * parts of the report taken away. Both tests begin with openReport, which seeds a league, fills
 * the store and returns the props that the card and the screen share. The first compares the
 * points on screen with those in the report and in the store's matchups. The second renders the
 * full report once and measures each reduced one against it.
 */
import { seedLolLeagues } from '@sandbox/leagues/seeds';
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { navigateMain } from '@/navigation';
import type { LolWeeklyReport as LolReport } from '@/rules/reports';
import { formatPoints } from '@/rules/scoring';
import {
  getLeague,
  getLeagueDetail,
  getLeagueWeeklyReport,
  getMatchupsInLeague,
} from '@/state/league';
import { loadPlayerDatabase } from '@/state/player';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { readReport } from '../../reports/report_record';
import { LolWeeklyReport } from './lol_weekly_report';
import { LolWeeklyReportScreen } from './lol_weekly_report_screen';

// The rest of the module stays real. Just navigateMain is replaced, so that a press can be checked
// by its arguments without going anywhere.
jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation'),
  navigateMain: jest.fn(),
}));

const session = liveSession();
const { dispatch, getState } = appStore;

/**
 * The store is filled before anything is rendered. The report is asked for with the same 3 that
 * the first test reads the matchups with, and the two must stay equal for the points to agree.
 */
async function openReport(name = 'Back Porch Rift') {
  seedLolLeagues(session.world);
  const { league } = [...session.world.leagues.values()].find((one) => one.league.name === name)!;
  const { league_id: leagueId, sport } = league;
  await dispatch(getLeague(leagueId, true));
  await dispatch(getLeagueDetail(leagueId, [4], false, sport));
  await dispatch(loadPlayerDatabase(sport));
  const answer = await dispatch(getLeagueWeeklyReport(leagueId, 3));
  return { leagueId, sport, report: readReport(answer) as object as LolReport };
}

const titles = () => screen.getAllByRole('header').map(({ props }) => props.children);

it('leads from its card to the whole week, with the points that the matchups have', async () => {
  const props = await openReport();
  renderScreen(<LolWeeklyReport {...props} />);
  // The first scorer is skipped because the card shows just the second and third place.
  const [, second, third] = props.report.top_scorers!;
  for (const { points } of [second, third]) screen.getByText(formatPoints(points!));
  fireEvent.press(screen.getByText('BEST OF THE LEAGUE THIS WEEK'));
  expect(navigateMain).toHaveBeenCalledWith('LolWeeklyReportScreen', props);
  screen.unmount();

  renderScreen(<LolWeeklyReportScreen {...props} />);
  await screen.findByText('MATCHUPS');
  const section = screen.getByTestId('lol-report-matchups');
  await waitFor(() => expect(within(section).getAllByText(/^\(base\) /)).toHaveLength(8));
  for (const { points } of getMatchupsInLeague(getState(), props.leagueId, 3)) {
    // Throws on no match and on several, so each side's score must be in the section exactly once.
    within(section).getByText(formatPoints(points!));
  }
});

it('leaves out what the report lacks, and keeps the rest', async () => {
  const { report, ...league } = await openReport();
  // Each report field with the titles that must go when it is missing. An empty list means that
  // all titles stay: without blowout, for instance, the other awards still hold up their section.
  const parts: [keyof LolReport, missing: string[]][] = [
    ['stars', ['BEST OF THE WEEK']],
    ['best_pick', ['BEST PICK']],
    ['best_ban', ['BEST BAN']],
    ['tavolen_picks', ['POPULAR PICKS']],
    ['tavolen_bans', ['POPULAR BANS']],
    ['blowout', []],
    ['highest_scorer', []],
    ['fast_five', []],
    ['roster_user_map', ['LEAGUE AWARDS']],
    ['week', ['MATCHUPS']],
  ];
  const readTitles = async (shown: LolReport) => {
    renderScreen(<LolWeeklyReportScreen {...league} report={shown} />);
    await screen.findByText('Standings');
    return titles();
  };
  const all = await readTitles(report);
  screen.getByText('BIGGEST WIN');
  screen.getByLabelText('Fast Five');
  for (const [part, missing] of parts) {
    screen.unmount();
    // The field's name is on both sides so that a failure tells which one it was. Since filter
    // keeps the order, the order of the sections is checked too.
    expect([part, await readTitles({ ...report, [part]: undefined })]).toEqual([
      part,
      all.filter((title) => !missing.includes(title)),
    ]);
  }
  screen.unmount();
  await readTitles({});
  // These are the highest and the lowest score, whose cards are drawn even for an empty report.
  expect(screen.getAllByText('0.00')).toHaveLength(2);
  expect(screen.queryByText('BIGGEST WIN')).toBeNull();
  expect(screen.queryByLabelText('Fast Five')).toBeNull();
});
