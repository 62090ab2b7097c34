/*
 * Runs a small settings form in front of a live session and follows edits from a press or typed
 * text to the league that is read back. `ROWS` is a short table that covers tiles, a switch, typed
 * numbers and cards; `Form` joins it to the edits hook and the page. What the app posts on its
 * message bus is read through `lastPosted` and `toasts`, and `readSaved` fetches the league again,
 * so a test compares what was stored and not what the form shows.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getLeague, type League } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { LeagueIdentity } from './league_identity';
import type { SettingRow } from './setting_row';
import { SettingRows } from './setting_rows';
import { SettingsPage } from './settings_page';
import { useLeagueEdits } from './use_league_edits';

const session = liveSession();
const { lastPosted, toasts } = recordBus();

/**
 * The values 0, 1 and 2 are named "None", "1" and "2", so a press on "None" chooses 0.
 */
const DAYS = [0, 1, 2].map((value) => ({ value, name: value ? String(value) : 'None' }));
const ROWS: SettingRow<League>[] = [
  {
    key: 'trade_review_days',
    title: 'Review',
    control: 'tiles',
    options: () => DAYS,
    // With 0 days the edit becomes `{ trade_review_days: 0, veto_auto_poll: 0 }`; with 2 it holds
    // the days alone.
    alsoChanges: (days) => (days ? {} : { veto_auto_poll: 0 }),
  },
  {
    key: 'veto_auto_poll',
    title: 'Vetoes',
    control: 'switch',
    isShown: ({ settings }) => !!settings.trade_review_days,
  },
  { key: 'waiver_budget', title: 'Budget', control: 'number', number: { min: 0, prefix: '$' } },
  { key: 'max_keepers', title: 'Keepers', control: 'number', fallback: 1 },
  {
    key: 'keeper_deadline',
    place: 'metadata',
    title: 'Deadline',
    control: 'cards',
    // The value is the text '7' because metadata is saved as text, and a reader's option is found
    // with `===`, which a number 7 would fail.
    options: () => [{ value: '7', name: 'A week', description: 'Before the draft' }],
  },
];

function Form({ leagueId, isEditable = true }: { leagueId: string; isEditable?: boolean }) {
  // The identity and the rows share one `league` and one `change`; the rest of what the hook
  // returns goes to the page.
  const { league, change, ...form } = useLeagueEdits(leagueId, ROWS);
  const view = { change, isEditable };
  return (
    <SettingsPage {...form} isEditable={isEditable} title="Rules">
      {league && <LeagueIdentity {...view} league={league} />}
      {league && <SettingRows {...view} rows={ROWS} subject={league} />}
    </SettingsPage>
  );
}

/** The league as its commissioner's other device has it. */
async function readSaved(leagueId: string) {
  await appStore.dispatch(getLeague(leagueId, true));
  return appStore.getState().league.leaguesMap[leagueId];
}

/**
 * Answers the modal posted last, so two answers in a row go to the same prompt. It throws if none
 * has been posted.
 */
const answerPrompt = (text: string) =>
  act(async () => lastPosted('global_modal')!.modalParams.onUpdateValue(text));

it('saves what was changed, and leaves alone what somebody else has changed meanwhile', async () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  renderScreen(<Form leagueId={leagueId} />);
  expect(screen.getByRole('button', { name: 'SAVE' })).toBeDisabled();

  // Chosen before the switch is touched, since "Vetoes" is drawn only while the days are not 0.
  press('2', 'radio');
  fireEvent(screen.getByLabelText('Vetoes'), 'valueChange', true);
  press(/Budget/);
  // -5 is below the row's minimum of 0: it ends in a toast and doesn't reach the edits.
  await answerPrompt('-5');
  expect(toasts()).toEqual(['Invalid entry']);
  await answerPrompt('250');
  press(/A week/, 'radio');

  // Changed behind the form's back, then fetched into the store while the edits are still unsaved.
  // Saving must send the edits alone, or 13 would be overwritten.
  session.world.leagues.get(leagueId)!.league.settings.trade_deadline = 13;
  await readSaved(leagueId);
  press('SAVE');
  await waitFor(() => expect(toasts()).toContain('Saved!'));
  expect(await readSaved(leagueId)).toMatchObject({
    name: 'Sunday Supper Club',
    settings: {
      trade_review_days: 2,
      veto_auto_poll: 1,
      waiver_budget: 250,
      trade_deadline: 13,
      max_keepers: 1,
    },
    metadata: { keeper_deadline: '7' },
  });

  press('None', 'radio');
  expect(screen.queryByLabelText('Vetoes')).not.toBeOnTheScreen();
  press('SAVE');
  // Fetches until the values match: the first save has already left a "Saved!", so that toast
  // can't tell when this one is done.
  await waitFor(async () =>
    expect((await readSaved(leagueId)).settings).toMatchObject({
      trade_review_days: 0,
      veto_auto_poll: 0,
    }),
  );
});

it('keeps what was typed when it can’t be saved, and says why', async () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  renderScreen(<Form leagueId={leagueId} />);
  typeInto('League name', 'x'.repeat(51));
  press('SAVE');
  // Read without waiting, as the page's own check refuses before anything is sent.
  expect(lastPosted('alert')!.message).toBe('The name is over 50 characters');

  // The refusal holds for one attempt; the second "SAVE" below sends the same name and succeeds.
  await session.control('refuse', { operation: 'league_update_name', message: 'Not now.' });
  typeInto('League name', 'Monday Leftovers');
  press('SAVE');
  await waitFor(() => expect(lastPosted('alert')!.message).toBe('Not now.'));
  expect(screen.getByLabelText('League name')).toHaveProp('value', 'Monday Leftovers');
  press('SAVE');
  // Exactly one toast: neither refused attempt may have announced a save.
  await waitFor(() => expect(toasts()).toEqual(['Saved!']));
  expect((await readSaved(leagueId)).name).toBe('Monday Leftovers');
});

it('tells everybody else the values in words', () => {
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  renderScreen(<Form isEditable={false} leagueId={leagueId} />);
  // "$100" is the budget's prefix and its value, joined by the row's wording for readers.
  for (const text of ['Only a commissioner can change them', 'Sunday Supper Club', '$100'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('SAVE')).not.toBeOnTheScreen();
  expect(screen.queryAllByRole('radio')).toEqual([]);
});
