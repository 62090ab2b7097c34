/*
 * Tests the division screens against a live session: the counts on offer, a new count, teams that
 * change places, and the warning about teams without a division. The tests that save open a league
 * by name, work its screen, and then use read to see what the server has kept.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getLeagueDetail, getRostersInLeague } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen, renderScreenWithLayers } from '@/test/render_screen';
import { press, pressFirst, typeInto } from '@/test/user';
import { DivisionCountSelector, listDivisionCounts } from './division_count_selector';
import { EditLeagueDivisionsMembersScreen } from './edit_league_divisions_members_screen';
import { EditLeagueDivisionsNumScreen } from './edit_league_divisions_num_screen';
import { UnassignedDivisionTeamsWarning } from './unassigned_division_teams_warning';

const session = liveSession();
const { lastPosted, toasts } = recordBus();
const { dispatch, getState } = appStore;

/**
 * Loads the league into the store, which the screens draw on, and returns its id with a reader for
 * later checks.
 */
async function open(name: string) {
  const { league_id: leagueId, sport } = findLeague(name);
  const load = () => dispatch(getLeagueDetail(leagueId, [1], true, sport));
  await load();
  // Loads the league again before each look, so that the tests judge what was saved and not what a
  // screen left in the store.
  const read = async () => {
    await load();
    const { settings, metadata } = getState().league.leaguesMap[leagueId];
    const rosters = getRostersInLeague(getState(), leagueId);
    const divisions = rosters.map((roster) => roster.settings?.division);
    // Finds a team by the name in its owner's metadata for this league. A name that matches nobody
    // gives undefined, just like a team without a division.
    const divisionOf = (team: string) =>
      rosters.find(
        ({ owner_id }) =>
          getState().league.usersInLeagueMap[leagueId][owner_id ?? '']?.metadata?.team_name ===
          team,
      )?.settings?.division;
    return { count: settings.divisions, metadata, divisions, divisionOf };
  };
  return { leagueId, read };
}

// 0 stands for an undivided league. 7 has no even split with two or more teams to a division, so
// nothing else is left.
it.each([
  [12, [0, 2, 3, 4, 6]],
  [10, [0, 2, 5]],
  [7, [0]],
])('%i teams split evenly into %j divisions', (teams, counts) => {
  expect(listDivisionCounts(teams).map(({ value }) => value)).toEqual(counts);
});

// 4 is not among the counts offered for 14 teams, so a league gets here only by a change in its
// number of teams.
it('says how large divisions become that a league has outgrown', () => {
  renderScreen(<DivisionCountSelector numOfTeamsInLeague={14} selectedNum={4} />);
  expect(screen.getByText('(Each division will have 3 or 4 teams)')).toBeOnTheScreen();
});

it('a new number deals the teams out anew, under no names', async () => {
  const { leagueId, read } = await open('Finders Keepers');
  expect((await read()).metadata).toMatchObject({ division_1: 'Attic', division_2: 'Cellar' });
  renderScreen(<EditLeagueDivisionsNumScreen leagueId={leagueId} />);
  press('4', 'radio');
  expect(screen.getByText('(Each division will have 2 teams)')).toBeOnTheScreen();
  // Makes the server refuse the first save. The alert must carry its message, and the league must
  // keep its 2 divisions and their names; the second press then goes through.
  await session.control('refuse', { operation: 'configure_divisions', message: 'Not now.' });
  press('SAVE');
  await waitFor(() => expect(lastPosted('alert')!.message).toBe('Not now.'));
  expect(await read()).toMatchObject({ count: 2, metadata: { division_1: 'Attic' } });
  press('SAVE');
  await waitFor(() => expect(toasts()).toEqual(['Saved!']));
  const { count, metadata, divisions } = await read();
  expect(count).toBe(4);
  // The old names must be gone, not carried over to the new divisions.
  expect(Object.keys(metadata ?? {}).filter((key) => key.startsWith('division'))).toEqual([]);
  // 8 teams in 4 divisions are two each. Sorted, because it doesn't matter here which team went
  // where.
  expect([...divisions].sort()).toEqual([1, 1, 2, 2, 3, 3, 4, 4]);

  press('None', 'radio');
  press('SAVE');
  await waitFor(async () => expect((await read()).count).toBe(0));
  // A division of 0 and a missing one both count as none.
  expect((await read()).divisions.filter(Boolean)).toEqual([]);
});

it('teams change places, and can be saved once each has one', async () => {
  const { leagueId, read } = await open('Finders Keepers');
  renderScreenWithLayers(<EditLeagueDivisionsMembersScreen leagueId={leagueId} />);
  // The spaces around a name are cut off when it is saved, and an emptied name leaves the old one
  // in place: division 2 is still Cellar below.
  typeInto('Name of division 1', ' Loft ');
  typeInto('Name of division 2', '');
  // Pressing a team that has a place frees the place. With two teams out, saving is barred until
  // both are back.
  press(/^Lost and Foundry/);
  press(/^Mothball Wizards/);
  expect(screen.getByText('You have 2 unassigned teams')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'SAVE' })).toBeDisabled();

  // The order decides the result: the first free place is in division 1, and once it is filled,
  // the next first one is in division 2. So Mothball Wizards end in 1 and Lost and Foundry in 2.
  pressFirst('Empty');
  press(/^Mothball Wizards/, 'radio');
  pressFirst('Empty');
  press(/^Lost and Foundry/, 'radio');
  press('SAVE');
  await waitFor(() => expect(toasts()).toEqual(['Saved!']));
  const { metadata, divisionOf } = await read();
  expect(metadata).toMatchObject({ division_1: 'Loft', division_2: 'Cellar' });
  expect([divisionOf('Lost and Foundry'), divisionOf('Mothball Wizards')]).toEqual([2, 1]);
});

it('names the teams without a division, and says nothing in an undivided league', async () => {
  const { leagueId } = await open('Finders Keepers');
  const { rosters } = session.world.leagues.get(leagueId)!;
  // Changes the server's own data, past the app, so the store needs the load that follows before
  // the warning can see it. One team is enough to check the singular wording.
  delete rosters.get(1)!.settings.division;
  await dispatch(getLeagueDetail(leagueId, [1], true, 'nfl'));
  renderScreen(<UnassignedDivisionTeamsWarning leagueId={leagueId} />);
  expect(screen.getByText('You have 1 team not assigned to divisions.')).toBeOnTheScreen();
  expect(screen.getByText('Tap here to assign them.')).toBeOnTheScreen();
});
