/*
 * Drives the scoring and roster forms as a user would, against a live session, and checks what the
 * league holds after saving. A test picks a demo league, prepares it through store actions,
 * renders a screen, presses its controls and then reads the league again through readSaved. The
 * recorded message bus stands between them: it shows the toasts and gives access to the modal that
 * a row opens. Saves are asynchronous, so a test awaits the save or its toast before it reads.
 */
import { seedLolLeagues } from '@sandbox/leagues/seeds';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getPresetScoring, getScoringRowsOf } from '@/rules/scoring';
import {
  getLeague,
  getUsersInLeague,
  updateRosterPositions,
  updateScoringSettings,
} from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { EditLeagueRosterSettingsScreen } from '../slots/edit_league_roster_settings_screen';
import { EditLeagueScoringSettingsScreen } from './edit_league_scoring_settings_screen';

/**
 * The last scoring test seeds its leagues into this session's world, and finds them there again.
 */
const session = liveSession();
const { lastPosted, toasts } = recordBus();

/**
 * Fetches the league again before it reads the store, so that expectations meet the saved league
 * and not the form's unsaved edits.
 */
async function readSaved(leagueId: string) {
  await appStore.dispatch(getLeague(leagueId, true));
  return appStore.getState().league.leaguesMap[leagueId];
}

/** Presses a row's box, and answers its question. */
function enter(name: string, text: string) {
  fireEvent.press(screen.getByLabelText(name));
  // The press posts a modal request on the bus; its callback is called here directly, in place of
  // typing into a modal. It runs outside an event of the testing library, so act is needed to
  // flush the state it sets.
  const { modalParams } = lastPosted('global_modal') as unknown as {
    modalParams: { onUpdateValue(text: string): void };
  };
  act(() => modalParams.onUpdateValue(text));
}

it('saves what was typed, and leaves the decimals of all else', async () => {
  const { league_id: id, scoring_settings } = findLeague('Sunday Supper Club');
  // An odd value that the test never types over. 1 / 0.15 is about 6.67, and 1 / 6.67 isn't
  // exactly 0.15, so a form that wrote its rounded figures back would fail here.
  await appStore.dispatch(updateScoringSettings(id, { ...scoring_settings, rush_yd: 0.15 }));
  renderScreen(<EditLeagueScoringSettingsScreen leagueId={id} />);
  // Passing yards are typed as yards per point, so 20 is saved as 1 / 20 = 0.05.
  enter('Passing Yards', '20');
  // The exponent is refused with a toast, and the 20 entered before it must survive that.
  enter('Passing TD', '1e3');
  expect(toasts().at(-1)).toBe('Invalid entry');
  await press('SAVE');
  const saved = await readSaved(id);
  expect(saved.scoring_settings).toMatchObject({ pass_yd: 0.05, rush_yd: 0.15 });
});

it('replaces the whole scoring by a preset, once it is saved', async () => {
  const { league_id: id, scoring_settings } = findLeague('Sunday Supper Club');
  // A tackle score in a league whose rows have no defenders: no row shows it, yet it would count.
  // The preset has to remove it.
  await appStore.dispatch(updateScoringSettings(id, { ...scoring_settings, idp_tkl: 3 }));
  renderScreen(<EditLeagueScoringSettingsScreen leagueId={id} />);
  press(/^ESPN/);
  expect(toasts().at(-1)).toBe('Settings preset to ESPN. Click save once you are done!');
  // Choosing a preset changes the form alone, so the saved league still has its 3 until SAVE is
  // pressed.
  expect((await readSaved(id)).scoring_settings.idp_tkl).toBe(3);
  press('SAVE');
  // Reading before this toast could still find the old scoring.
  await waitFor(() => expect(toasts().at(-1)).toBe('Saved!'));
  const saved = (await readSaved(id)).scoring_settings;
  expect(saved.idp_tkl).toBeUndefined();
  expect(saved.rec).toBe(getPresetScoring(getScoringRowsOf({ sport: 'nfl' }), 'espn').rec);
});

it('gives defenders their points back with the standard, and keeps them from other leagues', async () => {
  const { league_id: id, roster_positions: positions } = findLeague('Sunday Supper Club');
  // One DL slot is enough to bring the defenders' rows into what getScoringRowsOf returns; a bare
  // football league, as in the last expectation, has none of them.
  await appStore.dispatch(updateRosterPositions(id, [...positions, 'DL']));
  const league = await readSaved(id);
  const rows = getScoringRowsOf(league);
  expect(getPresetScoring(rows, 'standard').idp_sack).toBeGreaterThan(0);
  expect(getPresetScoring(rows, 'espn').idp_sack).toBeGreaterThan(0);
  expect(getScoringRowsOf({ sport: 'nfl' }).some(({ grouping }) => grouping === 'IDP')).toBe(false);
});

it('takes the Fast Five’s bonuses away with it, and keeps what another tab has changed', async () => {
  // Seeded first, because the league is then looked up in the world by its name.
  seedLolLeagues(session.world);
  const { league } = [...session.world.leagues.values()].find(
    (state) => state.league.name === 'Back Porch Rift',
  )!;
  const id = league.league_id;
  await appStore.dispatch(getUsersInLeague(id));
  await readSaved(id);
  renderScreen(<EditLeagueScoringSettingsScreen defaultTab="Bonus" leagueId={id} />);
  // A heading can have its switch's name.
  const turnOff = (name: string) =>
    fireEvent(screen.getAllByLabelText(name).at(-1)!, 'valueChange', false);
  // One label for each of the five roles, at 5 points, shows that the bonuses are there before the
  // switch goes off.
  expect(screen.getAllByLabelText(/^(TOP|JUN|MID|BOT|SUP): 5$/)).toHaveLength(5);
  turnOff('Fast Five');
  // Moves to the other tab before saving, so the Fast Five edit has to outlive the change of tab
  // and go out in the same save.
  press('PICK/BAN', 'radio');
  turnOff('Automatic picks and bans');
  press('SAVE');
  await waitFor(() => expect(toasts().at(-1)).toBe('Saved!'));
  const { settings, scoring_settings: scoring } = await readSaved(id);
  // Both settings are worded as "disable", so a switch turned off is saved as 1.
  expect(settings).toMatchObject({ disable_fast_five: 1, disable_auto_picks: 1 });
  // The role bonuses drop to 0 with their switch, while scores that the test never touched keep
  // their values.
  expect(scoring).toMatchObject({ ff_top: 0, ff_sup: 0, kill: 3, pick_bonus: 1.5 });
});

it('saves slots in their order, and "no limit" in the server’s words', async () => {
  const { league_id: id } = findLeague('Sunday Supper Club');
  renderScreen(<EditLeagueRosterSettingsScreen leagueId={id} />);
  await press('Less: Quarterback (QB)');
  await press('More: Running Back (RB)');
  await press('POSITION LIMITS', 'tab');
  await press('Quarterback (QB): NO LIMIT');
  await press('More: Quarterback (QB)');
  await press('SAVE');
  await waitFor(() => expect(toasts().at(-1)).toBe('Saved!'));
  const { roster_positions, settings } = await readSaved(id);
  // With one quarterback less and one running back more, the new RB stands beside the other two.
  // Had it been appended, it would be missing from these first four.
  expect(roster_positions.slice(0, 4)).toEqual(['RB', 'RB', 'RB', 'WR']);
  // Leaving "no limit" and pressing More once ends at a limit of 2.
  expect(settings.position_limit_qb).toBe(2);
});
