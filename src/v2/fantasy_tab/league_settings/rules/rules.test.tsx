/*
 * Tests the rule screens against a live session: settings are changed through the controls, saved,
 * and read back after a fresh load. `createLeague` prepares a league, `operate` works one control,
 * and the main test compares what was saved with what `writeSetting` gives for the same values.
 * Toasts, alerts and prompts are observed on the recorded bus.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { LEAGUE_TYPE } from '@/constants/league';
import { appStore } from '@/core/store';
import { createNewLeague } from '@/features/league_creation';
import { navigateMain } from '@/navigation';
import { loadCustomDailyWaivers } from '@/rules/waivers';
import { getLeague, getLeagueDetail, type League } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { go, renderMainStack } from '@/test/main_stack';
import { recordBus } from '@/test/record_bus';
import { renderScreenWithLayers } from '@/test/render_screen';
import { press } from '@/test/user';
import {
  type ControlRow,
  describeSetting,
  isSwitchedOn,
  readSetting,
  type SettingRow,
  writeSetting,
} from '../form/setting_row';
import { SettingRows } from '../form/setting_rows';
import { leagueSettingsScreens } from '../screens';
import { listBasketballRows } from './basketball';
import { EditLeagueGeneralSettingsScreen } from './edit_league_general_settings_screen';
import { EditPlayoffSettingsScreen } from './edit_playoff_settings_screen';
import { listFootballRows } from './football';
import { listLolRows } from './league_of_legends';
import { listPlayoffRows } from './playoffs';
import { EditWaiverPositionScreen } from './waiver_positions/edit_waiver_position_screen';

const session = liveSession();
const { lastPosted, toasts } = recordBus();

/** The league as its commissioner's other device has it. */
async function readSaved(leagueId: string): Promise<League> {
  await appStore.dispatch(getLeague(leagueId, true));
  return appStore.getState().league.leaguesMap[leagueId];
}

/**
 * Gives the session's own object, not a copy; `createLeague` relies on this when it assigns to it.
 */
const storedOf = (leagueId: string) => session.world.leagues.get(leagueId)!.league;

async function createLeague(sport: string, settings: Partial<League['settings']>) {
  const { league } = await appStore.dispatch(createNewLeague({ sport, name: 'Rule Book' }));
  const stored = storedOf(league!.league_id);
  // Settings are merged, so a test names only what it needs and the new league's other values
  // stay.
  Object.assign(stored, {
    previous_league_id: '1',
    settings: { ...stored.settings, ...settings },
  });
  // With its members: a commissioner is one of them.
  await appStore.dispatch(getLeagueDetail(stored.league_id, [], false, sport));
  return readSaved(stored.league_id);
}

async function save() {
  press('SAVE');
  await waitFor(() => expect(toasts().at(-1)).toBe('Saved!'));
}

/**
 * Pressing the field posts a modal on the bus, and the text is passed straight to its callback
 * instead of being typed.
 */
function typeIntoPrompt(name: string, text: string) {
  fireEvent.press(screen.getByLabelText(name));
  const { modalParams } = lastPosted('global_modal') as unknown as {
    modalParams: { onUpdateValue(text: string): void };
  };
  act(() => modalParams.onUpdateValue(text));
}

/** Gives a setting another value, as its user does, and tells which. */
function operate(row: ControlRow<League>, league: League): string | number {
  const held = readSetting(row, league);
  if (row.control === 'switch') {
    const isOn = !isSwitchedOn(row, held);
    fireEvent(screen.getByLabelText(row.title), 'valueChange', isOn);
    return Number(isOn);
  }
  if (row.control === 'number') {
    typeIntoPrompt(row.title, '7');
    return 7;
  }
  const options = row.options!(league);
  const others = options.filter(({ value }) => value !== held);
  // "None" would do as well, but a rule that is off shows less.
  const chosen = others.find(({ value }) => Number(value)) ?? others[0] ?? options[0];
  const group = screen.getByLabelText(row.title);
  // Radios are found by position, so they must be drawn in the order of `options`. With 0, 1 and 2
  // offered and 1 held, 0 is passed over, 2 is chosen and the third radio is pressed.
  fireEvent.press(within(group).getAllByRole('radio')[options.indexOf(chosen)]);
  return chosen.value;
}

/** Every rule shows that a league can have. */
const ALL_ON = {
  waiver_type: 2,
  daily_waivers: 1,
  trade_review_days: 1,
  veto_auto_poll: 1,
  pick_trading: 1,
  reserve_slots: 1,
  taxi_slots: 1,
  taxi_years: 0,
};

/**
 * Rows with a `View` of their own have no standard control for `operate` to work.
 */
const isControl = (row: SettingRow<League>): row is ControlRow<League> => !row.View;

const General = EditLeagueGeneralSettingsScreen;
const Playoffs = EditPlayoffSettingsScreen;

const { KEEPER, DYNASTY, REDRAFT } = LEAGUE_TYPE;

it.each([
  ['football, with keepers', 'nfl', KEEPER, General, listFootballRows],
  ['football, for years', 'nfl', DYNASTY, General, listFootballRows],
  ['basketball', 'nba', KEEPER, General, listBasketballRows],
  ['League of Legends', 'lck', REDRAFT, General, listLolRows],
  ['football playoffs', 'nfl', REDRAFT, Playoffs, listPlayoffRows],
  ['basketball playoffs', 'nba', REDRAFT, Playoffs, listPlayoffRows],
] as const)(
  'saves every rule, and tells it to the members: %s',
  async (_name, sport, type, Screen, listRows) => {
    const league = await createLeague(sport, { ...ALL_ON, type });
    const leagueId = league.league_id;
    const rows = listRows().filter(isControl);
    renderScreenWithLayers(<Screen leagueId={leagueId} />);
    // Follows the league as the edits should leave it, one row at a time, without looking at the
    // screen's own state.
    let expected = league;
    // From the last to the first: a rule can hide those below it.
    for (const row of rows.toReversed()) {
      // Asked of `expected`, so a row hidden by an edit already made is skipped; its control
      // wouldn't be on the screen.
      if (row.isShown && !row.isShown(expected, true)) continue;
      // `operate` runs first, as an argument, and works the control; `writeSetting` then tells
      // which settings and metadata follow from the value it returns.
      const { settings, metadata } = writeSetting(row, expected, operate(row, expected));
      expected = {
        ...expected,
        settings: { ...expected.settings, ...settings },
        metadata: { ...expected.metadata, ...metadata } as League['metadata'],
      };
    }
    await save();
    const { settings, metadata } = await readSaved(leagueId);
    // Compares only the expected fields; the saved league may hold more.
    expect(settings).toMatchObject(expected.settings);
    expect(metadata).toMatchObject(expected.metadata ?? {});

    screen.unmount();
    renderScreenWithLayers(
      <SettingRows change={jest.fn()} isEditable={false} rows={rows} subject={expected} />,
    );
    // Asked with false, as some rows show to the commissioner only.
    for (const row of rows.filter(({ isShown }) => !isShown || isShown(expected, false))) {
      const { text } = describeSetting(row, expected);
      // A missing value would surface as "undefined", "NaN", an empty text or a lone dash.
      expect(text).not.toMatch(/undefined|NaN|^-?$/);
      expect(screen.getByText(row.title)).toBeOnTheScreen();
      expect(screen.getAllByText(text).length).toBeGreaterThan(0);
    }
  },
);

it('refuses what would not work, before anything is sent', async () => {
  const { league_id: id } = await createLeague('nfl', { waiver_type: 2, taxi_slots: 0, type: 2 });
  const general = renderScreenWithLayers(<General leagueId={id} />);
  typeIntoPrompt('Minimum bid', '150');
  expect(toasts().at(-1)).toBe('Minimum bid cannot be greater than the budget');
  // The bid loses its fraction, 12.7 becoming 12, while the budget keeps 99.5.
  typeIntoPrompt('Minimum bid', '12.7');
  typeIntoPrompt('Budget', '99.5');
  // Going from no taxi slots to 3 also brings values for `taxi_deadline` and `taxi_years`, checked
  // below though no control was pressed for them.
  fireEvent.press(within(screen.getByLabelText('Taxi squad slots')).getByText('3'));
  await save();
  expect((await readSaved(id)).settings).toMatchObject({
    waiver_bid_min: 12,
    waiver_budget: 99.5,
    taxi_slots: 3,
    taxi_deadline: 4,
    taxi_years: 1,
  });
  general.unmount();

  renderScreenWithLayers(<Playoffs leagueId={id} />);
  // The week can be picked; it is refused only on SAVE, together with the number of teams held,
  // and with an alert instead of a toast.
  fireEvent.press(within(screen.getByLabelText('Playoff start week')).getByText('17'));
  press('SAVE');
  expect(lastPosted('alert')!.message).toBe('Sorry, only 4 team playoffs may begin on Week 17.');
});

it('sets a day of the daily waivers, and warns of one before the weekly run', async () => {
  const { league_id: id } = await createLeague('nfl', { daily_waivers: 1, waiver_day_of_week: 2 });
  renderScreenWithLayers(<General leagueId={id} />);
  const warned = /Comes before the weekly waivers \(Wed 3am\)/;
  // Wednesday 3am Eastern is midnight Pacific, hour 48 counted from Monday. Monday's and Tuesday's
  // waivers clear before that whatever their hour, as 24 + 23 is 47; Wednesday's start at 48 and
  // get no warning.
  expect(screen.getAllByText(warned)).toHaveLength(2);
  press(/^Tuesday/);
  press(/^Locked/, 'radio');
  press('Cancel');
  expect(screen.getAllByText(warned)).toHaveLength(2);
  press(/^Tuesday/);
  press(/^Locked/, 'radio');
  press('Apply');
  // A locked day has no waivers to clear, so only Monday's warning is left.
  expect(screen.getAllByText(warned)).toHaveLength(1);
  await save();
  // The second digit is Tuesday, now locked.
  expect(loadCustomDailyWaivers((await readSaved(id)).settings).days).toBe('1211111');
});

it('sets the waiver order and the budgets, but for what is no number', async () => {
  const { league_id: id } = findLeague('Sunday Supper Club');
  renderScreenWithLayers(<EditWaiverPositionScreen leagueId={id} />);
  const [first, second] = screen.getAllByLabelText(/^Waiver position/);
  const budgets = screen.getAllByLabelText(/^Budget left/);
  // A position below 1 ends up as 1, as the first team's result shows.
  fireEvent.changeText(first, '-2');
  fireEvent.changeText(second, '7');
  // What is typed is the budget left, while the rosters store what was used. Out of 100, 30 left
  // is stored as 70, 150 as 0 and an empty field as 100; "all" is no number and leaves the fourth
  // team's value alone.
  for (const [index, text] of ['30', '150', '', 'all'].entries())
    fireEvent.changeText(budgets[index], text);
  const { rosters } = session.world.leagues.get(id)!;
  const before = [...rosters.values()].map(({ settings }) => settings.waiver_budget_used ?? 0);
  await save();
  const after = [...rosters.values()].map(({ settings }) => settings);
  expect(after.slice(0, 2).map((team) => team.waiver_position)).toEqual([1, 7]);
  expect(after.map((team) => team.waiver_budget_used ?? 0)).toEqual([
    70,
    0,
    100,
    ...before.slice(3),
  ]);
});

it('keeps what was changed in one league out of another whose rules open over it', async () => {
  const [own, other] = [await createLeague('nfl', {}), await createLeague('nfl', {})];
  const open = ({ league_id: leagueId }: League) =>
    go(() => navigateMain('EditLeagueGeneralSettingsScreen', { leagueId }));
  const container = await renderMainStack(leagueSettingsScreens.GlobalFullscreenModals);
  await open(own);
  fireEvent.press(within(await screen.findByLabelText('Injured reserve slots')).getByText('3'));
  expect(screen.getByRole('button', { name: 'SAVE' })).toBeEnabled();

  await open(other);
  // This page opens over the first league's, whose edit is still unsaved; SAVE is disabled because
  // this league has no edit of its own.
  expect(screen.getByRole('button', { name: 'SAVE' })).toBeDisabled();
  await go(() => container.goBack());
  // Back on the first page, the edit made before is still there to be saved.
  await save();
  expect((await readSaved(own.league_id)).settings.reserve_slots).toBe(3);
  expect((await readSaved(other.league_id)).settings.reserve_slots).not.toBe(3);
});
