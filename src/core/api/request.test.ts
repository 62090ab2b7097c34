/*
 * Exercises queries and mutations end to end: what they post reaches a local server, which runs
 * the text and variables through graphql-js against a small schema. A wrong argument type or
 * malformed text therefore comes back as a real GraphQL error. Resolvers echo their arguments, and
 * the server's record of requests shows what was sent and how often. Tests that need odd or
 * delayed answers replace the answering function, which is set anew before each test.
 */
import '@/test/browser_network';
import { waitFor } from '@testing-library/react-native';
import { buildSchema, graphql as execute } from 'graphql';
import { type RecordingServer, startRecordingServer } from '@/test/recording_server';
import { encodeKeyValueLists } from '@/utils/key_value_lists';
import { abandonRequests, field, mutation, query, sendQuery } from '.';

const schema = buildSchema(`
  scalar Map
  type Leg { roster_id: Int, starters: [String] }
  type Query {
    legs(league_id: String!, round: Int!): [Leg]
    is_eligible(league_id: String!): Boolean
    sports: [String]
  }
  type Mutation {
    save_leg(league_id: String!, starters: [String], games: Map, force: Boolean): Leg
    save_settings(league_id: String!, k_settings: [String], v_settings: [Float]): String
  }
`);

/**
 * Keyed by league and round. "league-2/6" is absent on purpose: its lookup gives undefined, which
 * the server sends as null.
 */
const LEGS: Record<string, object[]> = {
  'league-1/5': [{ roster_id: 1, starters: ['qb', '0'] }],
  'league-2/5': [{ roster_id: 9, starters: [] }],
};

// Resolvers hand their arguments back, so that the answer shows what arrived.
const resolvers = {
  legs: ({ league_id, round }: { league_id: string; round: number }) =>
    LEGS[`${league_id}/${round}`],
  is_eligible: () => true,
  sports: () => ['nfl'],
  save_leg: (args: object) => ({ roster_id: 1, starters: [JSON.stringify(args)] }),
  save_settings: (args: object) => JSON.stringify(args),
};

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
});

beforeEach(() => {
  // Emptied in place, so that `requests[0]` and the counts below concern the current test alone.
  server.requests.length = 0;
  server.answer(async ({ body }) => {
    const { query: source, variables, operationName } = JSON.parse(body);
    const settings = { schema, source, rootValue: resolvers, operationName };
    return { body: await execute({ ...settings, variableValues: variables }) };
  });
});

afterAll(() => server.close());

interface Leg {
  roster_id: number;
  starters: string[];
}

const LEG = 'roster_id starters';

const saveLeg = mutation<
  { league_id: string; starters: string[]; games?: Record<string, string>; force?: boolean },
  Leg
>('save_leg', { league_id: 'String!', starters: '[String]', games: 'Map', force: 'Boolean' }, LEG, {
  name: 'save_lineup',
});

it('sends what is given, under the name of the operation', async () => {
  const { data, errors } = await saveLeg({ league_id: 'league-1', starters: ['qb', '0'] });
  expect(errors).toBeUndefined();
  expect(JSON.parse(data?.starters[0] ?? '')).toEqual({
    league_id: 'league-1',
    starters: ['qb', '0'],
  });
  const { operationName, query: text } = JSON.parse(server.requests[0].body);
  expect(operationName).toBe('save_lineup');
  // Arguments left undefined are neither declared nor passed; the server would otherwise receive
  // null for them.
  expect(text).not.toMatch(/games|force/);
});

it('sends maps as JSON text, or as lists of keys and values', async () => {
  const games = { 'player-1': 'game-7' };
  const leg = await saveLeg({ league_id: 'league-1', starters: [], games });
  // The outer parse undoes only the resolver's echo. `games` is still a string after it, because a
  // `Map` is encoded before it becomes a variable.
  expect(JSON.parse(leg.data?.starters[0] ?? '').games).toBe(JSON.stringify(games));

  const saveSettings = mutation<
    { league_id: string; k_settings?: string[]; v_settings?: number[] },
    string
  >('save_settings', { league_id: 'String!', k_settings: '[String]', v_settings: '[Float]' });
  const settings = encodeKeyValueLists('settings', { taxi_slots: 2, rec: 0.5 });
  const { data } = await saveSettings({ league_id: 'league-1', ...settings });
  expect(JSON.parse(data ?? '')).toMatchObject({
    k_settings: ['taxi_slots', 'rec'],
    v_settings: [2, 0.5],
  });
});

it('reads fields without arguments or selection', async () => {
  // Empty parentheses or braces are syntax errors in GraphQL, so both must be left out of the text
  // entirely.
  expect(await query<object, string[]>('sports', {})()).toMatchObject({ data: ['nfl'] });
});

it('asks several fields at once and gives their answers under the keys of the caller', async () => {
  const legs = (league_id: string, round: number) =>
    field<Leg[]>('legs', { league_id: ['String!', league_id], round: ['Int!', round] }, LEG);
  // Neither "2021-spring" nor the key with braces is a valid GraphQL name. The fields travel under
  // aliases such as `p0`, and the answers are put back under these keys.
  const { data, errors } = await sendQuery('mixed', {
    '2021-spring': legs('league-1', 5),
    'league-2) { sports }': legs('league-2', 5),
    noLegs: legs('league-2', 6),
    isEligible: field<boolean>('is_eligible', { league_id: ['String!', 'league-1'] }),
  });
  expect(errors).toBeUndefined();
  expect(data).toEqual({
    '2021-spring': LEGS['league-1/5'],
    'league-2) { sports }': LEGS['league-2/5'],
    noLegs: undefined,
    isEligible: true,
  });
  const { variables } = JSON.parse(server.requests[0].body);
  // Four fields need only four variables: "league-1" and 5 are each used twice and shared, while
  // "league-2" and 6 get numbered names such as `league_id_1` and `round_1`.
  expect(Object.values(variables).sort()).toEqual([5, 6, 'league-1', 'league-2']);
});

it('gives what arrived beside the errors', async () => {
  const { data, errors } = await sendQuery('half', {
    sports: field<string[]>('sports'),
    legs: field<Leg[]>('legs', { league_id: ['String!', 'league-1'], round: ['Int!', 5] }, 'x'),
  });
  // `Leg` has no field "x", so validation refuses the whole operation before a resolver runs, and
  // the valid `sports` gets no data either.
  expect(data).toBeUndefined();
  expect(errors).toEqual([expect.stringContaining('Cannot query field "x"')]);
});

it.each([{}, { data: null }, { data: {} }])('takes %j for no answer', async (body) => {
  server.answer(() => ({ body }));
  expect(await saveLeg({ league_id: 'league-1', starters: [] })).toMatchObject({
    errors: ['Network Error'],
  });
});

it('lets changes of one record leave in turn, and none after the session', async () => {
  const arrived: (() => void)[] = [];
  const savedAs = ({ starters }: { starters: string[] }) => ({ data: { save_leg: { starters } } });
  // Each request is held open until the test calls its entry in `arrived`, whose length thus tells
  // how many changes have reached the server.
  server.answer(({ body }) => {
    const { variables } = JSON.parse(body);
    const [starters] = Object.values<string[]>(variables).filter(Array.isArray);
    return new Promise((resolve) => arrived.push(() => resolve({ body: savedAs({ starters }) })));
  });
  const save = (leagueId: string, starter: string) =>
    saveLeg({ league_id: leagueId, starters: [starter] });

  const first = save('league-1', 'first');
  const second = save('league-1', 'second');
  const third = save('league-1', 'third');
  const other = save('league-2', 'other');
  // Only "first" and "other" arrive: the two later changes of league-1 wait for the first, while
  // league-2 has a turn of its own.
  await waitFor(() => expect(arrived).toHaveLength(2));
  for (const answer of arrived) answer();
  expect((await first).data?.starters).toEqual(['first']);
  expect((await other).data?.starters).toEqual(['other']);
  await waitFor(() => expect(arrived).toHaveLength(3));
  // At this point "second" is under way and "third" still waits. Both must end with an error, and
  // the unchanged count shows that "third" never left.
  abandonRequests();
  expect((await second).errors).toHaveLength(1);
  expect((await third).errors).toHaveLength(1);
  expect(arrived).toHaveLength(3);
});

it('sends a shared change once, whoever asks for it while it is on its way', async () => {
  const types = { league_id: 'String!' } as const;
  const remove = mutation<{ league_id: string }, Leg>('save_leg', types, LEG, { isShared: true });
  await Promise.all(['1', '1', '2'].map((id) => remove({ league_id: id })));
  expect(server.requests).toHaveLength(2);
  // Sharing lasts only while the request is under way. The two simultaneous calls for "1" made one
  // request; this later one makes its own.
  await remove({ league_id: '1' });
  expect(server.requests).toHaveLength(3);
});

it('has a browser finish beyond its page’s end no more than it takes of all changes together', async () => {
  const sent = jest.spyOn(globalThis, 'fetch');
  // Three bytes each.
  const save = (id: number) => saveLeg({ league_id: `${id}`, starters: ['한'.repeat(3000)] });
  // Different leagues, so that all seven are under way together. Each body exceeds 9,000 bytes:
  // five fit the allowance, and a sixth would bring the sum above 54,000. Counted in characters,
  // all seven would come to little over 21,000.
  await Promise.all([1, 2, 3, 4, 5, 6, 7].map(save));
  // The earlier changes have finished and given back their share, so this one may outlast the page
  // again.
  await save(8);
  const outlasting = sent.mock.calls.map(([, settings]) => settings?.keepalive);
  expect(outlasting).toEqual([true, true, true, true, true, false, false, true]);
  sent.mockRestore();
});

it('takes null for an answer', async () => {
  // Here the field's key is present and holds null, which is a result; in the bodies refused above
  // the key is missing.
  server.answer(() => ({ body: { data: { save_leg: null } } }));
  expect((await saveLeg({ league_id: 'league-1', starters: [] })).errors).toBeUndefined();
});
