/*
 * Drives the two bracket settings screens against a live demo session. Each test presses a row,
 * confirms the question with `sayYes`, and then waits for the store or the message bus to show the
 * outcome. State is read through functions, because a value taken before a request wouldn't show
 * its effect.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getBracketStandingsData, getTournamentPicks } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, pressFirst } from '@/test/user';
import { BracketMemberScreen } from './bracket_member_screen';
import { BracketSettingsScreen } from './bracket_settings_screen';

const session = liveSession();
const { postedAs, lastPosted, toasts, sayYes } = recordBus();

const readEntries = (leagueId: string) =>
  getBracketStandingsData(appStore.getState(), leagueId, session.idOf('ada'));

it('empties a bracket, and says so when it can’t', async () => {
  const { league_id: leagueId } = findLeague('Office Pool');
  await appStore.dispatch(getTournamentPicks(leagueId, 1));
  const readPicks = () => appStore.getState().league.tournamentPicksInLeague[leagueId][1];
  // A full bracket of 64 teams has 32 + 16 + 8 + 4 + 2 + 1 = 63 games, with one pick for each.
  expect(Object.keys(readPicks())).toHaveLength(63);
  await session.followLeague(leagueId);
  renderScreen(<BracketSettingsScreen leagueId={leagueId} rosterId={1} />);
  // The option wasn't passed, so its default of false applies.
  expect(screen.queryByText('Delete Bracket')).not.toBeOnTheScreen();

  // Refuses one request only: the second press below succeeds without the refusal being lifted.
  await session.control('refuse', { operation: 'clear_tournament_picks' });
  press(/^Reset Bracket/);
  await sayYes();
  await waitFor(() => expect(toasts()).toEqual(['There was an error resetting your bracket']));
  expect(Object.keys(readPicks())).toHaveLength(63);

  press(/^Reset Bracket/);
  await sayYes();
  await waitFor(() => expect(toasts()).toContain('Done!'));
  expect(readPicks()).toEqual({});
  // Without its final, nobody is its champion any more.
  await waitFor(() =>
    expect(
      appStore.getState().league.rostersInLeagueMap[leagueId][1].metadata?.round_6_winner,
    ).toBeFalsy(),
  );
});

it('deletes a second bracket and closes it, but never the only one', async () => {
  const { league_id: leagueId } = findLeague('Office Pool');
  // The demo user needs two entries in this pool, or `second` would be undefined.
  const [first, second] = readEntries(leagueId).own.map(({ rosterId }) => rosterId);
  const view = renderScreen(
    <BracketSettingsScreen leagueId={leagueId} rosterId={second} showDeleteOption />,
  );
  press(/^Delete Bracket/);
  await sayYes();
  await waitFor(() => expect(postedAs('bracket_panel')).toMatchObject([{ leagueId }]));
  expect(readEntries(leagueId).own.map(({ rosterId }) => rosterId)).toEqual([first]);
  // Takes the first screen away, so that the next press finds a single "Delete Bracket".
  view.unmount();

  renderScreen(<BracketSettingsScreen leagueId={leagueId} rosterId={first} showDeleteOption />);
  // Now it is the last entry, and the same request is refused.
  press(/^Delete Bracket/);
  await sayYes();
  await waitFor(() =>
    expect(lastPosted('alert')!.title).toBe('Uh oh, this bracket cannot be deleted.'),
  );
});

it('sends a member away together with all his brackets', async () => {
  const { league_id: leagueId } = findLeague('Office Pool');
  const before = readEntries(leagueId).all.length;
  renderScreen(<BracketMemberScreen isCommish leagueId={leagueId} />);
  // His button stands on each of his rows, so the first one is pressed; either would send the same
  // user id.
  pressFirst('Remove carlawinslow');
  await sayYes();
  // One removal, two entries fewer, because this member has two brackets in the demo pool.
  await waitFor(() => expect(readEntries(leagueId).all).toHaveLength(before - 2));
  await waitFor(() => expect(screen.queryByText('carlawinslow')).not.toBeOnTheScreen());
});
