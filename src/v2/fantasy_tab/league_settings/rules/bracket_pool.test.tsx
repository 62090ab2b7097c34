/*
 * Edits a bracket pool through the general settings screen, as its commissioner and as a member.
 * The first test saves and then loads the league again, so it compares what was kept and not what
 * was typed; the second checks which rows a member gets.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getLeague } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { EditLeagueGeneralSettingsScreen } from './edit_league_general_settings_screen';

liveSession();
const { lastPosted, toasts } = recordBus();

/**
 * Asks for the league again before reading it from the store, so the result isn't just what the
 * screen left there.
 */
async function readSaved(leagueId: string) {
  await appStore.dispatch(getLeague(leagueId, true));
  return appStore.getState().league.leaguesMap[leagueId];
}

/**
 * Pressing the round's row posts a modal for the number. The test calls that modal's onUpdateValue
 * itself, in act because it changes the state of the rendered screen.
 */
async function typePoints(round: string, text: string) {
  press(new RegExp(round));
  await act(async () => lastPosted('global_modal')!.modalParams.onUpdateValue(text));
}

it('saves a pool’s name, entries, secrecy and points, and keeps its kind', async () => {
  // The settings are taken before anything is edited and spread into the expectation below, which
  // proves that the ones not touched, the pool's kind among them, survive the save.
  const { league_id: leagueId, settings } = findLeague('Office Pool');
  renderScreen(<EditLeagueGeneralSettingsScreen leagueId={leagueId} />);
  // A name of nothing but spaces is refused like a missing one.
  typeInto('Bracket Name', '   ');
  press('SAVE');
  expect(lastPosted('alert')!.message).toBe('Please enter a Bracket name');

  typeInto('Bracket Name', 'Corner Office Pool');
  press('5', 'radio');
  fireEvent(screen.getByLabelText(/^Hide everyone's Champion picks/), 'valueChange', true);
  // Points must be whole, so 1.5 brings a toast and isn't taken over. A negative number is fine:
  // -2 is saved as round_3_pts.
  await typePoints('Sweet 16', '1.5');
  expect(toasts()).toEqual(['Invalid entry']);
  await typePoints('Sweet 16', '-2');
  // An emptied field counts as zero, hence round_6_pts: 0 below and not the round's usual points.
  await typePoints('Championship', '');
  press('SAVE');
  await waitFor(() => expect(toasts()).toContain('Saved!'));
  // The switch was given true and is stored as 1; round_2_pts is there to show a round that was
  // left alone.
  expect(await readSaved(leagueId)).toMatchObject({
    name: 'Corner Office Pool',
    settings: { ...settings, max_rosters: 5, hide_final_pick: 1 },
    scoring_settings: { round_2_pts: 2, round_3_pts: -2, round_6_pts: 0 },
  });
});

it('shows a member what he may enter, and nothing to change', () => {
  renderScreen(<EditLeagueGeneralSettingsScreen leagueId={findLeague('Net Cutters').league_id} />);
  expect(screen.getByText('Max Bracket Entries Per User')).toBeOnTheScreen();
  expect(screen.getByText('COPY LEAGUE ID')).toBeOnTheScreen();
  // The save button, the points and the name are held back from a member, though the entries above
  // are shown to him.
  for (const text of ['SAVE', 'Points Per Pick', 'Net Cutters'])
    expect(screen.queryByText(text)).not.toBeOnTheScreen();
});
