/*
 * Runs the history screens against a live test session and checks both what is on the screen and
 * what that session holds afterwards. Each test loads a league into the app store through `open`,
 * renders one screen and acts as a user would. Failures are ordered beforehand with `refuse` or
 * `session.control`. Navigation is partly mocked, so closing a screen shows up as a call of
 * `mockGoBack`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { findSeason } from '@/rules/history';
import { getLeagueDetail } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { pressFirst, typeInto } from '@/test/user';
import { LeagueHistoryEditorScreen } from './editor/league_history_editor_screen';
import { LeagueHistoryView } from './league_history_view';
import { LeagueLineageScreen } from './league_lineage_screen';
import { LeagueTrophyCard } from './trophy/league_trophy_card';

const session = liveSession();
const { lastPosted } = recordBus();
/**
 * The `mock` prefix is required: Jest lifts `jest.mock` above these lines and lets its factory
 * refer only to outside variables named like this.
 */
const mockNavigateMain = jest.fn();
const mockGoBack = jest.fn();

jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation'),
  // The wrapper reads `mockNavigateMain` when it is called. Passing the function directly would
  // read it while the module is being mocked, possibly before it has a value.
  navigateMain: (...opening: unknown[]) => mockNavigateMain(...opening),
  useAppNavigation: () => ({ isFocused: () => true, goBack: mockGoBack }),
  useClosing: () => mockGoBack,
}));
// The count has to start at zero for each test, as several of them check that the screen has not
// closed yet or has closed exactly once.
beforeEach(() => mockGoBack.mockClear());

/**
 * Holds for one request: in the tests below the same action succeeds when it is repeated. It must
 * be awaited before the press that is meant to fail.
 */
const refuse = (operation: string) => session.control('refuse', { operation, message: 'Not now.' });

/**
 * Returns the session's own copy of the league as `state`, so a test can compare what was really
 * stored. `yearsAgo` counts back from the league's season and gives text, as the screens expect a
 * year: 3 years before 2024 is "2021".
 */
async function open(name = 'Finders Keepers') {
  const { league_id: leagueId, season, sport } = findLeague(name);
  await appStore.dispatch(getLeagueDetail(leagueId, [1], true, sport));
  const state = session.world.leagues.get(leagueId)!;
  return { leagueId, state, yearsAgo: (years: number) => `${Number(season) - years}` };
}

test('the history leads from all time to a season played here, and to a typed one', async () => {
  const { leagueId, yearsAgo } = await open();
  renderScreen(<LeagueHistoryView isCommish={false} leagueId={leagueId} />);
  await screen.findByText('ALL TIME PLAYER HIGH SCORES');
  expect(screen.queryByText('ADD PAST SEASON')).not.toBeOnTheScreen();

  // The typed season's winner stands among the champions.
  screen.getByText('Spare Keys');

  fireEvent.press(screen.getByText(`${yearsAgo(1)} Season`));
  screen.getByText('THE REMATCH CLAUSE');
  await screen.findByText(/Championship/);

  fireEvent.press(screen.getByRole('tab', { name: yearsAgo(3) }));
  for (const text of ['8-4-1', '76%', 'LEAGUE NOTE']) screen.getByText(text);
});

test('previous leagues that failed to load can be asked for again, and may be none', async () => {
  const { leagueId } = await open('Set and Forget');
  await refuse('metadata');
  renderScreen(<LeagueLineageScreen leagueId={leagueId} />);
  fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  await screen.findByText('This is its first season');
});

describe('the season editor', () => {
  // Waits for SAVE, which appears once the records are loaded, so typing does not start too early.
  // It returns a function rather than the season, so each call reads what is stored at that
  // moment.
  async function edit(yearsBack: number, kind: { isManual?: boolean; isEdit?: boolean }) {
    const { leagueId, state, yearsAgo } = await open();
    const year = yearsAgo(yearsBack);
    renderScreen(<LeagueHistoryEditorScreen {...kind} leagueId={leagueId} year={year} />);
    await screen.findByText('SAVE');
    return () => findSeason(state.history, year);
  }

  test('keeps what was typed when a save is refused, and never saves blank rows', async () => {
    const stored = await edit(9, { isManual: true });
    typeInto('Team name, place 2', 'Owls');
    // The first row stays blank on purpose: the saved standings must hold the second row alone.
    typeInto('Team, row 2', 'Larks');
    typeInto('wins, row 2', '7');
    // Not a digit, so it is read as null, and that is what the saved row must contain.
    typeInto('losses, row 2', 'x');
    // A title alone does not make a note, hence the empty `league_notes` expected below.
    typeInto('title', 'A title without a note');
    await refuse('upsert_league_manual_history');
    pressFirst('SAVE');
    await screen.findByText('Not now.');
    expect(mockGoBack).not.toHaveBeenCalled();

    pressFirst('SAVE');
    await waitFor(() => expect(mockGoBack).toHaveBeenCalledTimes(1));
    expect(stored()).toMatchObject({
      top_standings: { first_place: '', second_place: 'Owls', third_place: '' },
      season_standings: [{ name: 'Larks', wins: 7, losses: null }],
      league_notes: [],
    });
  });

  test('deletes the record of a season played here once its notes are gone', async () => {
    const stored = await edit(1, { isEdit: true });
    expect(screen.queryByText(/TOP 3|Delete Season/)).not.toBeOnTheScreen();
    // Fills the field exactly to its limit, which leaves 0 characters and changes the counter
    // text.
    typeInto('note', 'x'.repeat(256));
    screen.getByText('Max character limit');
    // Removing the only note brings back a blank one, whose REMOVE is disabled. The record then
    // has no notes, so SAVE deletes it instead of storing it.
    pressFirst('REMOVE');
    expect(screen.getByRole('button', { name: 'REMOVE' })).toBeDisabled();
    pressFirst('SAVE');
    await waitFor(() => expect(mockGoBack).toHaveBeenCalled());
    expect(stored()).toBeUndefined();
  });

  test('stays open when a deletion is refused, and closes when only its answer is lost', async () => {
    const stored = await edit(3, { isManual: true, isEdit: true });
    await refuse('delete_manual_league_history');
    fireEvent.press(screen.getByText('Delete Season'));
    // Answers the confirmation, after which the refused deletion posts an alert of its own.
    await act(async () => lastPosted('alert')!.resolve(1));
    await waitFor(() => expect(lastPosted('alert')!.title).toMatch(/cannot be deleted/));
    expect(stored()).toBeDefined();
    expect(mockGoBack).not.toHaveBeenCalled();

    // Here the deletion is carried out and only its answer goes missing. The screen must find the
    // season gone and close, rather than report a failure.
    await session.control('lose', { operation: 'delete_manual_league_history' });
    fireEvent.press(screen.getByText('Delete Season'));
    await act(async () => lastPosted('alert')!.resolve(1));
    await waitFor(() => expect(mockGoBack).toHaveBeenCalledTimes(1));
    expect(stored()).toBeUndefined();
  });
});

test('a saved trophy keeps the league’s other metadata, and a refused one says so', async () => {
  const { leagueId, state } = await open('Harvest Sprint');
  // Copied before anything is saved, to compare with the metadata afterwards.
  const before = { ...state.league.metadata };
  renderScreen(<LeagueTrophyCard isCommish leagueId={leagueId} />);
  screen.getByText('LOWER BRACKET');
  pressFirst('EDIT');
  // Takes the parameters the card passed when opening the trophy editor, so `onSave` can be called
  // without rendering that screen.
  const [, { trophyData, onSave }] = mockNavigateMain.mock.lastCall;
  const save = () => act(() => onSave({ ...trophyData, bannerText: 'Top Gourd' }));

  await refuse('league_update_metadata');
  await save();
  expect(lastPosted('toast')).toMatchObject({ icon: 'error', text: 'Not now.' });
  await save();
  await screen.findByText('Top Gourd');
  // Compares the whole metadata, so a save that dropped or altered another key would fail here.
  expect(state.league.metadata).toEqual({
    ...before,
    trophy_winner: 'winner4',
    trophy_winner_background: 'fireworks',
    trophy_winner_banner_text: 'Top Gourd',
  });
});
