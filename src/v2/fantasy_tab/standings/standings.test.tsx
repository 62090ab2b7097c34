/*
 * Tests the standings card, the grid and the score editor against a demo session whose leagues can
 * be changed directly. The session is started once and shared, as are the app's store and the
 * recorded bus, so the order of the tests matters: the first one corrects week 1 of a league, and
 * the last one overrides a score in the same week. Tests that read a league from the store load it
 * before they render.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { appStore } from '@/core/store';
import {
  getLeagueDetail,
  getLeagueRosters,
  getLeagueStandings,
  getTeamOwner,
  type Roster,
} from '@/state/league';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { recordBus } from '@/test/record_bus';
import { wrapper } from '@/test/wrapper';
import { LayerOutlet, LayerProvider } from '@/ui/sheets';
import { LeagueStandingsCard } from './league_standings_card';
import { LeagueStandingsGrid } from './league_standings_grid';
import { EditRosterWeekScoreRow } from './score_edit/edit_roster_week_score_row';

const { dispatch, getState } = appStore;
let session: DemoSandbox;
const { posted, lastPosted } = recordBus();

async function loadLeague(name: string) {
  const league = findLeague(name);
  await dispatch(getLeagueDetail(league.league_id, [1], false, league.sport));
  return { league, leagueId: league.league_id };
}

/**
 * The query gives an empty list where nothing matches, so a missing text fails in the comparison
 * and not with a throw here. The order found is that of the screen, which the tests rely on.
 */
const textsLike = (pattern: RegExp) =>
  screen.queryAllByText(pattern).map(({ props }) => String(props.children));

beforeAll(async () => {
  session = await startDemoSession();
});
afterAll(() => session.stop());

test('the table says how far each team has moved since the week before', async () => {
  const { league, leagueId } = await loadLeague('Sunday Supper Club');
  const { standingsAfter } = await import('@sandbox/leagues/standings');
  const state = session.sandbox.world.leagues.get(leagueId)!;
  // Works out the moves without the component: a team's index in the standings of the week before,
  // less its index now. From index 4 to index 2 gives 2. Teams that stayed give 0 and are filtered
  // out, as the table draws no mark for them.
  const listChanges = () => {
    const before = standingsAfter(state, league.settings.last_scored_leg! - 1);
    return getLeagueStandings(getState(), leagueId)
      .rosters.map(
        ({ roster_id }, now) => before.findIndex((row) => row.roster_id === roster_id) - now,
      )
      .filter(Boolean);
  };
  const changes = listChanges();

  render(<LeagueStandingsCard leagueId={leagueId} />, { wrapper });
  await screen.findAllByText(/^\+\d+$/);
  // Number reads "+2" as 2, so the marks compare directly with the differences, team by team from
  // the top.
  expect(textsLike(/^[+-]\d+$/).map(Number)).toEqual(changes);
  expect(textsLike(/^\$\d+ \(\d+\)$/)).toHaveLength(12);

  // The commissioner corrects the first week: the last team has won it.
  const { followCorrection } = await import('@sandbox/leagues/corrections');
  const last = getLeagueStandings(getState(), leagueId).rosters.at(-1)!;
  state.legs.get(1)!.get(last.roster_id)!.custom_points = 999;
  followCorrection(session.sandbox.world, state, 1);
  // The correction was made in the sandbox alone, and the store learns of it through this fetch.
  await act(() => dispatch(getLeagueRosters(leagueId, true)));
  const corrected = listChanges();
  // Without this, the last check could pass on a table that had never changed.
  expect(corrected).not.toEqual(changes);
  await waitFor(() => expect(textsLike(/^[+-]\d+$/).map(Number)).toEqual(corrected));
});

test('a league past its first playoff week opens on the brackets', async () => {
  render(<LeagueStandingsCard {...(await loadLeague('Harvest Sprint'))} />, { wrapper });
  await screen.findByText('🏆 Championship');
  // The card has opened on the brackets, so the table must be chosen before its leader's star can
  // be found.
  fireEvent.press(screen.getByRole('button', { name: 'Standings' }));
  screen.getByText('1*');
});

test('the grid sorts highest first, then the other way, and equal teams keep their order', () => {
  const league = findLeague('Sunday Supper Club');
  // Teams 1 and 3 are level at 98.50 points, while team 2 has 0.07, from 0 whole points and 7
  // hundredths. The points against differ, so they can settle the order of the level teams. The
  // 120 spent by the first team comes out as $0, never as a sum below zero.
  const rosters = [
    { fpts: 98, fpts_decimal: 50, fpts_against: 1, waiver_budget_used: 120, waiver_position: 4 },
    { fpts: 0, fpts_decimal: 7, fpts_against: 2 },
    { fpts: 98, fpts_decimal: 50, fpts_against: 3 },
  ].map((settings, index) => ({ roster_id: 101 + index, settings }) as unknown as Roster);
  render(<LeagueStandingsGrid league={league} rosters={rosters} />, { wrapper });
  for (const text of ['0.07', '$0 (4)']) screen.getByText(text);

  // The first press on PF puts the level teams 1 and 3 before 2: 132. The second turns it round,
  // yet 1 stays before 3: 213. PA then gives 321. PF starts again with the highest, and 3 now
  // comes before 1 because PA left them so: 312.
  const orders = ['PF', 'PF', 'PA', 'PF'].map((column) => {
    fireEvent.press(screen.getByText(column));
    return textsLike(/^Team /)
      .map((name) => name.at(-1))
      .join('');
  });
  expect(orders).toEqual(['132', '213', '321', '312']);
});

test('a commissioner overrides a score with a decimal number only, and the chat hears of it', async () => {
  const { leagueId } = await loadLeague('Sunday Supper Club');
  const withSheets = ({ children }: { children: ReactNode }) =>
    wrapper({
      children: (
        <LayerProvider>
          {children}
          <LayerOutlet />
        </LayerProvider>
      ),
    });
  render(<EditRosterWeekScoreRow leagueId={leagueId} rosterId={1} week={1} />, {
    wrapper: withSheets,
  });
  async function enter(text: string) {
    // Empties the record, so that the last toast and alert found belong to this entry and not to
    // an earlier one.
    posted.length = 0;
    fireEvent.press(screen.getByText(/^\d+\.\d\d$/));
    fireEvent.changeText(await screen.findByLabelText('Enter score'), text);
    fireEvent.press(screen.getByText('SUBMIT'));
  }

  // Number alone would accept "Infinity" and "0x10", so these two make sure that the reading is
  // stricter than that.
  for (const text of ['12a', '1,5,5', 'Infinity', '0x10', '.']) {
    await enter(text);
    // A refused text must not get as far as the confirmation, hence no alert.
    expect([lastPosted('toast')?.text, lastPosted('alert')]).toEqual(['Invalid score', undefined]);
  }
  await enter('');
  const name = getTeamOwner(getState(), leagueId, 1)!.display_name;
  expect(lastPosted('alert')!.message).toContain(`${name}'s score for week 1 to be 0.`);
  // The spy has to be in place before the alert is answered, as the chat message follows from that
  // answer.
  const told = jest.spyOn(session.sandbox.world, 'tell');
  await act(async () => lastPosted('alert')!.resolve(1));
  await screen.findByText('0.00');
  await waitFor(() => expect(lastPosted('toast')?.text).toBe('Saved!'));
  expect(told).toHaveBeenCalledWith('message_posted', expect.anything());
});
