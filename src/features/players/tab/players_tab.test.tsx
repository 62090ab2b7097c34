/*
 * Tests the players tab with its rankings, trends and search against one demo session that all the
 * tests share. The session starts and one league's details load before the first test, so a test
 * may read that league from the store at once. Some tests call the ranking's functions directly,
 * while others render a screen and drive it by its texts, labels and roles. Failed or empty
 * answers come from replacing fetch for a while, and the replacement has to be undone before a
 * retry can succeed.
 */
import '@/test/measured_lists';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getLeagueDetail, getLeagueOwnedPlayers, getMyRosterId } from '@/state/league';
import { loadPlayerDatabase } from '@/state/player';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreenWithLayers } from '@/test/render_screen';
import { PlayerListTab } from '../list/player_list_tab';
import { getDefaultSettings, getListScoring } from '../list/ranking/list_inputs';
import { loadLines } from '../list/ranking/load_lines';
import { filterLines, valueLines } from '../list/ranking/rank_lines';
import { PlayersSearchModal } from '../search/players_search_modal';
import { TrendingPlayerList } from '../trending/trending_player_list';
import { formatNumber } from '../trending/trending_player_row';
import { SportPlayersTab } from './sport_players_tab';

const { dispatch, getState } = appStore;
/**
 * Both are set in beforeAll, so neither can be read while the tests are being declared. The table
 * of it.each therefore holds league names, which are turned into ids inside the test.
 */
let demo: DemoSandbox;
let leagueId: string;

const idOf = (name: string) => findLeague(name).league_id;
/**
 * Waits until the text is there, then presses the first match, since the same text may stand in
 * several places.
 */
const press = async (text: string) => fireEvent.press((await screen.findAllByText(text))[0]);
const pressLabel = async (label: string) => fireEvent.press(await screen.findByLabelText(label));
/**
 * Reports a scroll within a window 600 high. The default content leaves 400 to scroll; a test that
 * goes further passes a greater height.
 */
const scrollTo = (y: number, height = 1000) =>
  fireEvent.scroll(screen.getByTestId('ranking'), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { height },
      layoutMeasurement: { height: 600 },
    },
  });
/**
 * Answers the requests whose address contains the path and passes the others on. The former fetch
 * is kept beforehand, because calling globalThis.fetch inside the mock would call the mock again
 * without end. Each request gets a new Response, as a body can be read only once. The caller gets
 * the spy, to restore it.
 */
const answerRequests = (path: string, body: string, status: number) => {
  const send = globalThis.fetch;
  return jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((url, init) =>
      String(url).includes(path)
        ? Promise.resolve(new Response(body, { status }))
        : send(url, init),
    );
};
/**
 * The tests count on a 404 leading to a button to try again, unlike a 200 with an empty list,
 * which is a valid answer.
 */
const failRequests = (path: string) => answerRequests(path, '', 404);
/** The figures of the rows' cells with that label, from the top. */
const readCells = (label: string) =>
  screen
    .getAllByRole('button', { name: new RegExp(`^${label}`) })
    .filter((button) => !button.props.accessibilityLabel)
    .map((cell) => Number(cell.props.children.at(-1)));

// The league's details are awaited here because some tests read owned players and rosters from the
// store without opening a screen that would load them.
beforeAll(async () => {
  demo = await startDemoSession();
  leagueId = idOf('Sunday Supper Club');
  await dispatch(getLeagueDetail(leagueId, [], false, 'nfl'));
});
afterAll(() => demo.stop());

describe('a ranking', () => {
  // Projections open on a single week, whose number depends on the session, so any number will do.
  // The other kinds open on the season's total.
  it.each([
    ['Sunday Supper Club', 'available', 'proj', expect.any(Number)],
    ['Sunday Supper Club', 'leaders', 'stats', 'season_total'],
    ['Back Porch Bowl', 'leaders', 'adp', 'season_total'],
    ['Harvest Sprint', 'available', 'adp', 'season_total'],
  ] as const)('of %s opens %s on %s', (name, listType, statType, period) => {
    const place = { listType, sport: 'nfl', leagueId: idOf(name) };
    expect(getDefaultSettings(getState(), place)).toMatchObject({ statType, period });
  });

  it('goes by the chosen types where it has no league', () => {
    // These choices alone decide the result: the league type and the scoring type are joined to
    // "adp" in the key for the order, and half_ppr also gives 0.5 for rec.
    const chosen = {
      statType: 'adp',
      period: 1,
      season: '',
      scoringType: 'half_ppr',
      leagueType: 'dynasty',
    } as const;
    expect(getListScoring(getState(), { listType: 'leaders', sport: 'nfl' }, chosen)).toMatchObject(
      {
        orderBy: 'adp_dynasty_half_ppr',
        scoringSettings: { rec: 0.5 },
      },
    );
  });

  it('falls back one week, and no further', async () => {
    const { season, week } = getState().sportInfo.nfl;
    const load = (period: number) =>
      dispatch(
        loadLines(
          { listType: 'leaders', sport: 'nfl' },
          { statType: 'stats', period, season },
          true,
        ),
      );
    // The week after the current one has no lines, so the load steps back to the current week.
    // From two weeks ahead, one step reaches that same empty week, and there it ends with no
    // lines.
    expect((await load(week + 1)).settings.period).toBe(week);
    expect(await load(week + 2)).toMatchObject({ lines: [], settings: { period: week + 1 } });
  });

  it('hides owned players until a roster is asked for, and the watch list overrides filters', async () => {
    const place = { listType: 'available', sport: 'nfl', leagueId } as const;
    const { lines, settings } = await dispatch(
      loadLines(place, getDefaultSettings(getState(), place)),
    );
    const ownedPlayers = getLeagueOwnedPlayers(getState(), leagueId);
    const rosterFilter = getMyRosterId(getState(), leagueId);
    const valued = valueLines(lines, { sport: 'nfl', settings, scoringType: 'ppr' });
    // Filters the lines and reduces those kept to the distinct rosters that own them. An undefined
    // in the result stands for players whom nobody owns.
    const ownersOf = (filters: object) => {
      const kept = filterLines(valued, {
        ...place,
        ownedPlayers,
        positionFilter: 'ALL',
        ...filters,
      });
      return [...new Set(kept.map((line) => ownedPlayers[line.player_id]?.roster_id))];
    };
    // The first line without an owner; the owned one below is its counterpart. Both cases are
    // needed to show that the watch list overrides the roster filter as well as the hiding of
    // owned players.
    const free = valued.find((line) => !ownedPlayers[line.player_id])!.player_id;
    expect(ownersOf({})).toEqual([undefined]);
    expect(ownersOf({ rosterFilter })).toEqual([rosterFilter]);
    // The roster filter alone would drop this player, as he is on no roster, yet he is kept
    // because he is watched.
    expect(ownersOf({ rosterFilter, watched: { [free]: free } })).toEqual([undefined]);
    const taken = valued.find((line) => ownedPlayers[line.player_id])!.player_id;
    expect(ownersOf({ watched: { [taken]: taken } })).toEqual([ownedPlayers[taken].roster_id]);
  });

  it('is sorted by a pressed statistic, and keeps its filter when the settings change', async () => {
    renderScreenWithLayers(<PlayerListTab leagueId={leagueId} listType="leaders" sport="nfl" />);
    await press('K');
    await press('XPM');
    await screen.findByLabelText('Stop sorting by XPM');
    const figures = readCells('XPM');
    // Without a figure above zero the next check would prove little, since a column of zeros is in
    // order too.
    expect(figures[0]).toBeGreaterThan(0);
    // The copy matters: sort works in place, so sorting the figures themselves would compare the
    // array with itself and pass in any order.
    expect(figures).toEqual([...figures].sort((first, second) => second - first));

    await press(`${getState().sportInfo.nfl.season} Stats`);
    await press('Wk 2');
    await press('APPLY');
    await screen.findByText('Week 2 Stats');
    await screen.findAllByText('XPM');
    // No passing column has come back, so the filter for K has outlived the new settings. The
    // sorting by XPM has not.
    expect(screen.queryByText('PASS YD')).not.toBeOnTheScreen();
    expect(screen.queryByLabelText(/Stop sorting/)).not.toBeOnTheScreen();
  });

  it('shows only names while it flies past, and whole rows at a jump or at rest', async () => {
    renderScreenWithLayers(<PlayerListTab leagueId={leagueId} listType="leaders" sport="nfl" />);
    await screen.findAllByText('FPTS');
    // One leap to 1500 keeps the whole rows. A second event straight after it counts as flying
    // past, and the figures give way to bare names.
    scrollTo(1500, 20_000);
    screen.getAllByText('FPTS');
    scrollTo(3000, 20_000);
    expect(screen.queryByText('FPTS')).not.toBeOnTheScreen();
    // A bare row reads as its rank and then the name, so cutting off the leading digits and spaces
    // leaves the name to look for in the whole row.
    const passing = await screen.findByText(/^32 /);
    const name = passing.props.children.replace(/^\d+ +/, '');
    // No further scroll event is sent: the whole row has to return by itself once the list is at
    // rest. The pattern leaves out labels that begin with Watch, which belong to the watch
    // buttons.
    await screen.findByLabelText(new RegExp(`^(?!Watch)[A-Z].* ${name}`));
    await waitFor(() => expect(screen.queryAllByText(/^\d+ {4}/)).toHaveLength(0));
  });

  it('brings a new filter to the rows out of sight too', async () => {
    renderScreenWithLayers(<PlayerListTab leagueId={leagueId} listType="leaders" sport="nfl" />);
    const rows = await screen.findAllByText('FPTS');
    // A height of 200 puts rows that were already drawn out of sight. The XPM cells must then be
    // at least as many as the FPTS cells were before, so the hidden rows have to take the filter
    // as well.
    fireEvent(screen.getByTestId('ranking'), 'layout', {
      nativeEvent: { layout: { height: 200 } },
    });
    await press('K');
    await waitFor(() => expect(readCells('XPM').length).toBeGreaterThanOrEqual(rows.length));
    expect(screen.queryByText('PASS YD')).not.toBeOnTheScreen();
  });

  it('finds those for the injured reserve, who are not projected for the week', async () => {
    const league = idOf('The Long Haul');
    await dispatch(getLeagueDetail(league, [], false, 'nfl'));
    renderScreenWithLayers(<PlayerListTab leagueId={league} listType="available" sport="nfl" />);
    await screen.findByText(/^Week \d+ Projections$/);
    await press('IR');
    // The title now holds a year in place of a week: choosing IR has moved the list to the
    // season's projections.
    await screen.findByText(/^\d{4} Projections$/);
    await screen.findAllByText('PROJ');
    expect(screen.queryByText('No players found')).not.toBeOnTheScreen();

    // Whoever is watched shows in the week's list as well.
    await dispatch(loadPlayerDatabase('nfl'));
    // The pattern skips the "Watch list" button, so the label is "Watch " and a player's name.
    // Cutting off the first word gives the name that must show in the week's list.
    const label: string = screen.getAllByLabelText(/^Watch (?!list)/)[0].props.accessibilityLabel;
    await pressLabel(label);
    await pressLabel('Watch list');
    await screen.findByText(/^Week \d+ Projections$/);
    await screen.findByText(label.replace('Watch ', ''));
  });

  it('saves its columns only while every position has one', async () => {
    renderScreenWithLayers(<PlayerListTab leagueId={leagueId} listType="available" sport="nfl" />);
    await pressLabel('Stat columns');
    fireEvent.press(screen.getAllByRole('radio', { name: 'K' }).at(-1)!);
    // The boxes are gathered before the first press, so the loop unchecks those that were checked
    // at the start and leaves K without a column.
    for (const box of screen.getAllByRole('checkbox', { checked: true })) fireEvent.press(box);
    await screen.findByText('Choose at least one player stat for K.');
    // This press must leave the store as it was. The second one, with a single box checked, writes
    // just that field.
    await press('SAVE');
    expect(getState().localPreference.playerGridStatFields).toEqual({});
    fireEvent.press(screen.getByRole('checkbox', { name: 'XP MISS' }));
    await press('SAVE');
    expect(getState().localPreference.playerGridStatFields.view_available.K?.player).toEqual([
      'xpmiss',
    ]);
  });

  it('offers to try again when its lines don’t come', async () => {
    const sent = failRequests('/stats/nba');
    renderScreenWithLayers(
      <PlayerListTab leagueId={idOf('Hardwood Social')} listType="leaders" sport="nba" />,
    );
    const retry = await screen.findByRole('button', { name: 'Try again' });
    // Requests have to go through again before the button is pressed, or the retry would fail as
    // well.
    sent.mockRestore();
    fireEvent.press(retry);
    await screen.findAllByText('REB');
    expect(screen.queryByLabelText('Table view')).not.toBeOnTheScreen();
  });
});

describe('the tab', () => {
  // The count makes a surplus tab fail the test too, and the tabs other than the selected one are
  // checked to be unselected.
  const expectTabs = (names: string[], selected: string) => {
    expect(screen.getAllByRole('tab')).toHaveLength(names.length);
    for (const name of names) {
      screen.getByRole('tab', { name: new RegExp(name), selected: name === selected });
    }
  };

  it('opens on the trends, and stays there when the search is pressed', async () => {
    renderScreenWithLayers(<SportPlayersTab leagueId={leagueId} />);
    // Matches counts such as +999 or +1.5K, so the trends have arrived before the search is
    // pressed.
    await screen.findAllByText(/^\+[\d.]+K?$/);
    await press('Search');
    expectTabs(['Search', 'Trend', 'Available', 'Leaders', 'Trade'], 'Trend');
  });

  it('goes on to those available while there are no trends', async () => {
    // An empty list that came successfully is what sends the user on; a failed request offers a
    // retry instead.
    const sent = answerRequests('/trending/', '[]', 200);
    const jumpTo = jest.fn();
    renderScreenWithLayers(<TrendingPlayerList isFocused jumpTo={jumpTo} sport="nhl" />);
    await waitFor(() => expect(jumpTo).toHaveBeenCalledWith('available'));
    sent.mockRestore();
  });

  it('doesn’t call trends that failed to come "No Results"', async () => {
    const sent = failRequests('/trending/');
    renderScreenWithLayers(<SportPlayersTab leagueId={idOf('Hardwood Social')} />);
    const retry = await screen.findByRole('button', { name: 'Try again' });
    sent.mockRestore();
    fireEvent.press(retry);
    await screen.findAllByText('Rostered');
  });

  it('has no trades before the draft of a league that keeps nobody', async () => {
    renderScreenWithLayers(<SportPlayersTab leagueId={idOf('Back Porch Bowl')} />);
    await screen.findAllByText('Rostered');
    expectTabs(['Search', 'Trend', 'Available', 'Leaders'], 'Trend');
  });

  it('opens on the rankings in a mini, whose search bar gives way until the sub-tab changes', async () => {
    renderScreenWithLayers(<SportPlayersTab isMini />);
    await waitFor(() => expect(screen.getAllByText('FPTS')[0]).toBeOnTheScreen());
    expectTabs(['Trending', 'Rankings', 'Watchlist'], 'Rankings');

    const bar = screen.getByTestId('player-search-bar');
    // 26 is half of the bar's 52, which leaves half of its opacity. Changing the sub-tab sets the
    // offset back to 0, and the bar is whole again.
    scrollTo(26);
    expect(bar).toHaveStyle({ opacity: 0.5 });
    await press('Watchlist');
    expect(bar).toHaveStyle({ opacity: 1 });
  });

  it('suggests players to search for, and then finds them by name', async () => {
    renderScreenWithLayers(<PlayersSearchModal leagueId={leagueId} />);
    await screen.findAllByLabelText(/^Watch/);
    // Lower case and an unfinished surname must be enough to leave a single row.
    fireEvent.changeText(screen.getByPlaceholderText('Search players'), 'wendell whit');
    await waitFor(() => expect(screen.queryAllByLabelText(/^Watch/).length).toBe(1));
    screen.getByLabelText('DROP Wendell Whitlock');
  });

  it('shortens the counts', () => {
    // A missing count reads as 0 and 999 stays whole. 1500 is divided by 1000 to give 1.5K, and a
    // million keeps its decimal as 1.0M.
    expect([undefined, 999, 1500, 1e6].map((count) => formatNumber('+', count))).toEqual([
      '+0',
      '+999',
      '+1.5K',
      '+1.0M',
    ]);
  });
});
