/*
 * Checks the matchup views against a demo session that is started once and shared by the tests, as
 * is the app's store. A test usually opens a league by name, which loads its current week into the
 * store, then renders a view and compares the figures on screen with the store or with the rules'
 * own functions. Because both session and store outlive a test, changes made to them carry over to
 * the next one.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { appStore } from '@/core/store';
import { getLegPoints } from '@/rules/matchups';
import { formatPoints } from '@/rules/scoring';
import {
  getLeagueDetail,
  getMatchupsInLeague,
  getMyRosterId,
  getRosterMatchup,
  getTeamOwner,
  onLeagueMatchupLegUpdated,
} from '@/state/league';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { pressFirst } from '@/test/user';
import { LeagueMatchupHeader } from './header/league_matchup_header';
import { LeagueMatchups } from './league_matchups';
import { MatchTab } from './match_tab';
import { MatchupOverviewTeamLeaders } from './overview/matchup_overview_team_leaders';
import { RosterMatchup } from './roster_matchup';
import { MatchupScheduleList } from './schedule/matchup_schedule_list';
import { ScheduleWeekPicker } from './weeks/schedule_week_picker';
import { useRosterSchedule } from './weeks/use_roster_schedule';
import { postWeekSelected, useSelectedWeek } from './weeks/week_events';

const { dispatch, getState } = appStore;
/**
 * Assigned in beforeAll, so it can be used inside tests and hooks but not while the tests are
 * being declared.
 */
let session: DemoSandbox;
beforeAll(async () => {
  AppState.currentState = 'active';
  session = await startDemoSession();
});
afterAll(() => session.stop());

/**
 * Loads a league with its current week and gathers what the tests need of it. The place object
 * holds the props that the views share, ready to be spread. getLegs reads the store anew at each
 * call, so it also sees weeks that a view has fetched since.
 */
async function openLeague(name = 'Sunday Supper Club') {
  const { league_id: leagueId, sport, settings } = findLeague(name);
  const week = settings.leg!;
  await dispatch(getLeagueDetail(leagueId, [week], false, sport));
  // The own roster is looked up in the store, which is why the league's detail is awaited first.
  const rosterId1 = getMyRosterId(getState(), leagueId)!;
  const getLegs = (ofWeek = week) => getRosterMatchup(getState(), leagueId, ofWeek, rosterId1);
  return { place: { leagueId, week, rosterId1 }, leagueId, week, sport, settings, getLegs };
}

/**
 * Reads the number at the start of each matching text, in the order on screen. The children may be
 * one string or an array, so they are flattened first; parseFloat then drops what follows the
 * number, making 57 of "57%".
 */
const readFigures = (testID: string) =>
  screen.getAllByTestId(testID).map(({ props }) => Number.parseFloat([props.children].flat()[0]));
/**
 * The bench heading serves as the sign that the lineup has been drawn.
 */
const findRows = () => screen.findByText('Bench');

it.each(['Sunday Supper Club', 'Set and Forget', 'Hardwood Social'])(
  'adds up the players of %s to the points and projections that the server holds',
  async (name) => {
    // Between the first figure and the last no game may go on.
    await session.control('play', { speed: 0 });
    const { place, getLegs } = await openLeague(name);
    // Read before the dispatches below, which spread each leg into a new object. These keep the
    // server's projections, so the view's own sums can be held against them.
    const legs = Object.values(getLegs()).map((leg) => leg!);
    // Figures that the view can't take from the server, but has to work out.
    for (const leg of legs)
      dispatch(onLeagueMatchupLegUpdated(place.leagueId, { ...leg, proj_points: 1 }));
    renderScreen(<RosterMatchup {...place} hideTooltips />);
    await findRows();
    // The projections are worked out after rendering, hence the wait. With 0 digits closeTo
    // accepts a difference below 0.5, so a leftover projection of 1 would fail against any real
    // one.
    await waitFor(() =>
      expect(readFigures('team-projection')).toEqual(
        legs.map((leg) => expect.closeTo(leg.proj_points!, 0)),
      ),
    );
    // Points are held to a closer limit than projections: one digit allows a difference below
    // 0.05.
    expect(readFigures('team-score')).toEqual(legs.map((leg) => expect.closeTo(leg.points!, 1)));
    const [own, other] = readFigures('win-chance');
    // The chances must agree as they are shown: 63 and 37 pass, whereas 63 and 38 from separate
    // rounding would not.
    expect(own + other).toBe(100);
    const isOwnAhead = legs[0].proj_points! > legs[1].proj_points!;
    // A narrow lead may still be shown as 50, so the team ahead needs at least that and not more.
    expect(isOwnAhead ? own : other).toBeGreaterThanOrEqual(50);
    // The session is shared, so the games have to go on for the tests that follow.
    await session.control('play', { speed: 1 });
  },
);

// Zero is the telling case: a check for truthiness would take it for "not set" and show the points
// that were scored.
it('shows the points that a commissioner has set, also when he took them all', async () => {
  const { place, getLegs } = await openLeague('Third Floor Rivals');
  renderScreen(<LeagueMatchupHeader {...place} />);
  // The change arrives after the first render, so the header has to follow the store and not just
  // read it once. The own team is rosterId1, whose score is the first on screen.
  act(
    () =>
      void dispatch(
        onLeagueMatchupLegUpdated(place.leagueId, { ...getLegs().leg!, custom_points: 0 }),
      ),
  );
  await waitFor(() => expect(screen.getAllByTestId('team-score')[0]).toHaveTextContent('0.00'));
});

// Goes through three cases in one view: the own matchup of the current week, another matchup of
// that week, and the week before.
it('lets only the own lineup be changed, and only in a week that is not over', async () => {
  const { leagueId, week } = await openLeague();
  // A press on a move button shows up as a message on the stream, so the test listens there
  // instead of looking for the modal on screen.
  const heard = jest.fn();
  const subscription = messageStream.subscribe(heard);
  renderScreen(<MatchTab leagueId={leagueId} />);
  await findRows();
  // Before the first move the swiper builds one card, so the two texts belong to its two teams.
  expect(screen.getAllByText(/^Yet to play \(\d+\)$/)).toHaveLength(2);
  pressFirst(/^Move /);
  expect(heard).toHaveBeenCalledWith(
    expect.objectContaining({ modal: 'league_roster_player_switch' }),
  );
  subscription.dispose();

  // Turns the swiper to a matchup of other teams, where no player may be moved.
  pressFirst('Next matchup');
  expect(screen.queryByRole('button', { name: /^Move / })).not.toBeOnTheScreen();

  // Selects a week under another type, which must leave this tab alone: one press back from the
  // current week still has to lead to week - 1, not to somewhere before week 1.
  act(() => postWeekSelected('league', 1));
  pressFirst('Previous week');
  screen.getByText(`WEEK ${week - 1}`);
  await screen.findByRole('button', { name: /Gravy Train Express/ });
  // One label for each team of the card in front. The swiper passes showMaxPoints as false to the
  // cards beside it.
  expect(screen.getAllByText('Max PF')).toHaveLength(2);
  expect(screen.getAllByLabelText('Winner')).toHaveLength(1);
  expect(screen.queryByRole('button', { name: /^Move / })).not.toBeOnTheScreen();
});

// openLeague loads the current week alone, so the averages can't be right until the view has
// fetched the others itself.
it('fetches the earlier weeks for the averages of a matchup that is still to come', async () => {
  const { place, week, getLegs } = await openLeague('The Long Haul');
  renderScreen(<RosterMatchup {...place} week={week + 1} />);
  await screen.findByText('AVG. FPTS');
  // Covers the weeks that are over: if the current week is 5, the indexes 0 to 3 read weeks 1 to
  // 4. It runs after the wait above, since the legs must be in the store by then.
  const scores = Array.from({ length: week - 1 }, (_, index) =>
    getLegPoints(getLegs(index + 1).leg),
  );
  // The sum has no initial value, so the league needs at least one week behind it.
  screen.getByText(formatPoints(scores.reduce((sum, score) => sum + score) / scores.length));
});

/**
 * Plays the host: RosterMatchup takes its week as a prop, so a press on its selector has an effect
 * only if somebody passes the selected week back in. The week comes after the spread and therefore
 * replaces the one in props.
 */
const MatchupOfSelectedWeek = (props: { leagueId: string; week: number }) => (
  <RosterMatchup {...props} isShowWeekSelector week={useSelectedWeek('matchup', props.week)} />
);

it('has a week selector beside the starters if its host wants one', async () => {
  const { place, week } = await openLeague('The Long Haul');
  renderScreen(<MatchupOfSelectedWeek {...place} week={week} />);
  fireEvent.press(await screen.findByRole('button', { name: 'Previous week' }));
  await screen.findByText(`WEEK ${week - 1}`);
});

it('offers to try again when a week does not load', async () => {
  const { place, week } = await openLeague('Third Floor Rivals');
  // Set after openLeague, whose own loading must succeed, and before the render that asks for a
  // week not yet loaded. The test never lifts the refusal, so it counts on the second try getting
  // through.
  await session.control('refuse', { operation: 'matchup_legs' });
  renderScreen(<RosterMatchup {...place} week={week + 2} />);
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Starters');
});

// Uses the week before the current one, as its scores are final. Half of the teams beat the
// median, so a league of 12 has to show 6 marks.
it('marks the better half of a week against the median, and withholds playoffs to come', async () => {
  const { leagueId, sport, week, settings } = await openLeague('Finders Keepers');
  const view = renderScreen(<LeagueMatchups leagueId={leagueId} week={week - 1} sport={sport} />);
  await waitFor(() =>
    expect(screen.getAllByLabelText('Beat the league median')).toHaveLength(
      settings.num_teams! / 2,
    ),
  );
  view.unmount();

  renderScreen(
    <LeagueMatchups leagueId={leagueId} week={settings.playoff_week_start!} sport={sport} />,
  );
  // Read without waiting: the notice must be there from the first render.
  screen.getByText('League matchups will be finalized pending any');
});

// The final takes two weeks, of which the current one is the second. Each score on screen must
// therefore be a team's points of week - 1 and week together.
it('adds up both weeks of a long final, and gives no trophy for one of them', async () => {
  const { leagueId, week } = await openLeague('Harvest Sprint');
  renderScreen(<RosterMatchup leagueId={leagueId} week={week} />);
  await screen.findAllByText('Max PF');
  // A function, because the earlier week may reach the store only after rendering, and each try of
  // waitFor has to look again.
  const weeks = () => getState().league.matchupsInLeagueMap[leagueId];
  await waitFor(() => {
    // Sums are made for every team of the week, since the test doesn't know which ones are shown.
    // Two decimals as text keep rounding remainders out of the comparison: 101.5 and 98.25 give
    // "199.75".
    const sums = Object.values(weeks()[week]).map((leg) =>
      (getLegPoints(leg) + getLegPoints(weeks()[week - 1][leg.roster_id])).toFixed(2),
    );
    const scores = readFigures('team-score');
    for (const score of scores) expect(sums).toContain(score.toFixed(2));
    const possible = readFigures('max-points');
    expect(possible).toHaveLength(scores.length);
    // Both lists follow the order on screen, so equal indexes mean the same team, which can't have
    // scored more than its best lineup.
    for (const [index, most] of possible.entries()) {
      expect(most).toBeGreaterThanOrEqual(scores[index]);
    }
  });
  expect(screen.queryByLabelText('Winner')).toBeNull();
});

it('names no winner of one week of a long final beside its points', async () => {
  const { leagueId, week, sport } = await openLeague('Harvest Sprint');
  const [{ roster_id: finalist }] = getMatchupsInLeague(getState(), leagueId, week);
  // The picker is told whose schedule to show by user, not by roster, so the finalist's owner is
  // looked up.
  const userId = getTeamOwner(getState(), leagueId, finalist)?.user_id;
  renderScreen(
    <ScheduleWeekPicker
      leagueId={leagueId}
      sport={sport}
      userId={userId}
      onClose={jest.fn()}
      selected={week}
      type="team"
    />,
  );
  const final = within(screen.getByRole('radio', { checked: true }));
  // Waiting for the points first gives the next line its meaning: a missing result can no longer
  // be put down to loading.
  await final.findByText(/^[\d.]+ - [\d.]+$/);
  expect(final.queryByText(/WIN|LOSS|TIE/)).toBeNull();
});

/**
 * Connects the hook to the list, which gets an empty array until the schedule is there.
 */
const Schedule = ({ leagueId, rosterId }: { leagueId: string; rosterId: number }) => (
  <MatchupScheduleList matchups={useRosterSchedule(leagueId, rosterId).schedule ?? []} />
);

it('lists a team’s opponents by week, in the picker and in its schedule', async () => {
  const { place, leagueId, week, sport, settings } = await openLeague();
  renderScreen(
    <>
      <ScheduleWeekPicker
        leagueId={leagueId}
        sport={sport}
        onClose={jest.fn()}
        selected={week}
        type="team"
      />
      <Schedule leagueId={leagueId} rosterId={place.rosterId1} />
    </>,
  );
  await within(screen.getByRole('radio', { checked: true })).findByText('vs Second Helpings');
  // The schedule covers the weeks before the playoffs: if those start in week 15, there are 14
  // headings.
  expect(screen.getAllByText(/^WEEK \d+$/)).toHaveLength(settings.playoff_week_start! - 1);
  // Only the weeks before the current one have a winner.
  expect(screen.getAllByLabelText('Winner')).toHaveLength(week - 1);
  // The team itself stands on the left of each of its matchups.
  const handles = screen.getAllByText(/^@/).map(({ props }) => props.children);
  // The handles come in pairs, so the even indexes are the left sides. The set shrinks to a single
  // handle if the same team stands there each time.
  expect(new Set(handles.filter((_, index) => index % 2 === 0))).toEqual(new Set(['@ada']));
});

it('ranks a team’s leaders by their points, and leaves equal ones in their order', async () => {
  // Ames and Cole are level at 3 points, so their order in the result shows whether the sort keeps
  // equal players as they came.
  const players = Object.entries({ Ames: 3, Birch: 9, Cole: 3 }).map(([name, fpts]) => ({
    player: { player_id: name, first_name: 'Jo', last_name: name },
    sport: 'nfl',
    fpts,
    proj: 1,
  }));
  renderScreen(<MatchupOverviewTeamLeaders leagueId="" players={players} />);
  const names = await screen.findAllByText(/^J\. /);
  expect(names.map(({ props }) => props.children)).toEqual(['J. Birch', 'J. Ames', 'J. Cole']);
});
