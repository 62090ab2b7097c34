/*
 * Tests `createNewLeague` against a demo server, from the league and its draft to refusals and
 * lost answers. Results are checked in the server's world where the store alone could mislead,
 * above all when counting leagues. One session serves the whole run, so leagues pile up and a test
 * has to choose a name that no other one uses.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { LEAGUE_TYPE } from '@/constants/league';
import { appStore } from '@/core/store';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { recordBus } from '@/test/record_bus';
import { wrapper } from '@/test/wrapper';
import { createNewLeague, type NewLeague } from '.';
import { useCreation } from './steps/use_creation';

const { toasts } = recordBus();

/**
 * Filled in by `beforeAll`, so helpers may touch it only while a test runs, not while the module
 * loads.
 */
let session: DemoSandbox;
beforeAll(async () => {
  session = await startDemoSession();
});
afterAll(() => session.stop());

/**
 * `copied` is the name of an existing league, looked up at the time of the call.
 */
const create = (choices: NewLeague, copied?: string) =>
  appStore.dispatch(createNewLeague(choices, copied ? findLeague(copied) : undefined));

/**
 * Looks in the server's world. The draft is sent off without being awaited, so it can arrive after
 * the league does and callers have to poll.
 */
function findDraft(name: string) {
  const { world } = session.sandbox;
  const { draft_id } = findLeague(name);
  return world.drafts.get(draft_id ?? '')?.draft;
}

// The columns are name, choices, league to copy, and the expected draft type, teams and rounds.
// 'Porch Light' gives neither type nor size, so it pins the defaults: a snake draft of 10 teams
// and 15 rounds.
it.each([
  ['Porch Light', { sport: 'nfl' }, undefined, 'snake', 10, 15],
  [
    'Long Game',
    { sport: 'nfl', type: LEAGUE_TYPE.DYNASTY, numTeams: 12 },
    undefined,
    'snake',
    12,
    25,
  ],
  ['Hoops', { sport: 'nba', draftType: 'auction', numTeams: 4 }, undefined, 'auction', 4, 14],
  ['Second Helping', { sport: 'nfl' }, 'Sunday Supper Club', 'snake', 12, undefined],
] as const)(
  '%s fills its teams in its draft',
  async (name, choices, copied, type, teams, rounds) => {
    const createdCallback = jest.fn();
    const { league, errors } = await create({ ...choices, name, createdCallback }, copied);
    expect(errors).toBeUndefined();
    expect(createdCallback).toHaveBeenCalledWith(expect.objectContaining({ league }));
    expect(findLeague(name)).toMatchObject({ status: 'pre_draft', total_rosters: teams });
    // A copy names no rounds, so the expected number is the count of roster places in the league
    // it was copied from.
    const settings = { teams, rounds: rounds ?? findLeague(copied!).roster_positions.length };
    await waitFor(() => expect(findDraft(name)).toMatchObject({ type, settings }));
  },
);

it('deals the teams of a copy out to its divisions', async () => {
  const { league } = await create({ sport: 'nfl', name: 'Two Halves' }, 'Finders Keepers');
  const { rosters } = session.sandbox.world.leagues.get(league!.league_id)!;
  // A Map gives its rosters in the order they were added, so the expected list shows teams dealt
  // in turn: eight teams over two divisions, four in each.
  const divisions = [...rosters.values()].map(({ settings }) => settings.division);
  expect(divisions).toEqual([1, 2, 1, 2, 1, 2, 1, 2]);
});

it('says once why there is no league or squad', async () => {
  const { result } = renderHook(useCreation, { wrapper });
  // The two sports take different paths to their message. The refusal is set up anew before each
  // attempt, and the exact list at the end would also show a message that came twice.
  for (const sport of ['nfl', 'lounge']) {
    await session.control('refuse', { operation: 'create_league', message: 'Not today.' });
    await act(() => result.current.create({ sport, name: 'Nope' }));
  }
  expect(toasts()).toEqual(['Error: Not today.', 'Squad creation failed: Not today.']);
});

it('finds a league whose answer was lost, in place of a second one', async () => {
  const chosen = { sport: 'nfl', name: 'Lost and Found' };
  const countMade = () =>
    [...session.sandbox.world.leagues.values()].filter(({ league }) => league.name === chosen.name)
      .length;
  // The server makes the league but its answer goes missing, and the list of leagues that could
  // reveal it is dropped too. The caller therefore gets an error although one league exists.
  await session.control('lose', { operation: 'create_league' });
  await session.control('drop', { operation: 'my_leagues' });
  expect(await create(chosen)).toMatchObject({ errors: [expect.stringMatching(/No answer/)] });
  expect(countMade()).toBe(1);

  // The same choices again, now with the list within reach: the league made before is returned and
  // the count stays at 1.
  expect((await create(chosen)).league).toMatchObject({ name: chosen.name, status: 'pre_draft' });
  expect(countMade()).toBe(1);

  // Once it is found, the same name makes a league of its own.
  await session.control('lose', { operation: 'create_league' });
  // The answer is lost again but the list works, so the new league is found within the same call
  // and no error comes back. The count of 2 shows that the earlier one wasn't taken for it.
  expect((await create(chosen)).errors).toBeUndefined();
  expect(countMade()).toBe(2);
});
