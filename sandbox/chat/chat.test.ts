/*
 * Drives the chat through GraphQL requests and checks the stored messages, the refusals, the
 * events sent out and the news that a league's happenings post. All tests but the last share one
 * world, so messages pile up from test to test; they therefore look at the newest message or count
 * from a length taken beforehand. The last test builds a world of its own.
 */
import type { Person } from '../domain';
import { createTestWorld, teamOf } from '../fixtures/world';
import { joinLeague } from '../leagues/create';
import { settleClaims } from '../transactions/waiver_run';
import { chatOf } from './state';

const { world, ada, ben, ask, league, events, stop } = createTestWorld();
afterAll(stop);

const club = league('Sunday Supper Club');
const leagueId = club.league.league_id;
/**
 * Held once for the whole run: later posts show up in this same array.
 */
const { messages } = chatOf(world, leagueId);
/**
 * Somebody who exists in the world but has not joined the club; the tests take for granted that
 * there is one.
 */
const stranger = [...world.people.values()].find(({ user_id }) => !club.members.has(user_id))!;

/**
 * `more` is spliced into the argument list, for attachments or a client id. A refused mutation
 * gives null, which spreads to nothing, so the result then carries only `error`.
 */
async function say(person: Person, text: string, more = '') {
  const mutation = `mutation ($text: String) { create_message(parent_id: "${leagueId}",
    parent_type: "league", text: $text ${more}) { message_id text text_map } }`;
  const { data, errors } = await ask(person, mutation, { text });
  return { ...data.create_message, error: errors?.[0].message };
}

it.each([
  ['Hi @BEN, and @Ada Marlow!', 'Hi <@BEN>, and <@Ada Marlow>!', ['mention', 'mention']],
  [`@benjamin me@ben @${stranger.display_name}`, `@benjamin me@ben @${stranger.display_name}`, []],
  ['#Wendell Whitlock is #1', '<#Wendell Whitlock> is #1', ['hashtag']],
  ['(https://a.example/?b=1&c=@ben).', '(<https://a.example/?b=1&amp;c=@ben>).', ['url']],
  [
    `https://a.example/roster/${leagueId}/1`,
    `<https://a.example/roster/${leagueId}/1>`,
    ['roster'],
  ],
  ['<b>$& javascript:x http://', '&lt;b&gt;$&amp; javascript:x http://', []],
])('stores %s with its tokens', async (typed, text, types) => {
  const sent = await say(ada, typed);
  const embeds = Object.entries<{ type: string }>(sent.text_map ?? {});
  expect([sent.text, embeds.map(([, { type }]) => type)]).toEqual([text, types]);
  // The keys of `text_map` must match the stored text exactly, escapes included, or a token could
  // not be found again.
  for (const [token] of embeds) expect(sent.text).toContain(`<${token}>`);
});

it('stores a client id once, and lets nobody else use it', async () => {
  const first = await say(ada, 'Once', 'client_id: "one"');
  expect(await say(ada, 'Once', 'client_id: "one"')).toEqual(first);
  expect((await say(ben, 'Mine now', 'client_id: "one"')).error).toMatch(/Another message/);
  // Still the first message, so neither the repeat nor Ben's attempt has added one.
  expect(messages.at(-1)?.message_id).toBe(first.message_id);
});

it.each(['transactions', 'join_league', 'trophy', 'gift', 'trade_dm'])(
  'lets no member of a league speak for the platform with %s',
  async (type) => {
    const { error } = await say(ben, 'A trade has been completed.', `attachment_type: "${type}"`);
    expect(error).toMatch(/kind of attachment/);
  },
);

it("keeps strangers out, and leaves others' messages to the commissioner", async () => {
  const refusalOf = async (person: Person, text: string) =>
    (await ask(person, text)).errors?.[0].message;
  // `rest` closes the argument list. The default suits mutations without a selection, while
  // `edit_message` passes its further argument, the bracket and its selection.
  const change = (name: string, { message_id: id }: { message_id: string }, rest = ')') =>
    `mutation { ${name}(parent_id: "${leagueId}", message_id: "${id}" ${rest} }`;
  const [adas, bens] = [await say(ada, 'Mine'), await say(ben, 'His')];

  expect(await refusalOf(stranger, `{ messages(parent_id: "${leagueId}") { text } }`)).toMatch(
    /not a member/,
  );
  expect((await say(stranger, 'Hi')).error).toMatch(/not a member/);
  expect(await refusalOf(ben, change('pin_message', bens))).toMatch(/may not pin/);
  expect(await refusalOf(ben, change('delete_message', adas))).toMatch(/your own/);
  // The commissioner may delete Ben's message but not reword it. This is tried first, while the
  // message is still there.
  expect(await refusalOf(ada, change('edit_message', bens, 'text: "") { text }'))).toMatch(
    /your own/,
  );
  expect(await refusalOf(ada, change('delete_message', bens))).toBeUndefined();
});

it('tells nobody who has chosen what in a private poll', async () => {
  const { data } = await ask(
    ada,
    'mutation { create_poll(prompt: "?", choices: ["a", "b"], k_metadata: ["privacy"], v_metadata: ["private"]) { poll_id choices_order } }',
  );
  const { poll_id: pollId, choices_order: choices } = data.create_poll;
  await say(ada, '', `attachment_type: "poll", attachment_id: "${pollId}"`);
  await ask(
    ben,
    `mutation { poll_vote(poll_id: "${pollId}", choice_id: "${choices[0]}") { votes } }`,
  );

  // The payloads of the votes that would be delivered to this person, judged by each event's own
  // `reaches`.
  const heardBy = (person: Person) =>
    events
      .filter(({ event, reaches }) => event === 'poll_vote' && reaches?.(person))
      .map(({ payload }) => payload);
  // `toEqual` is strict here: a `user_id` in what Ada hears would fail the test. She gets the bare
  // counts, 1 and 0, while Ben's own event names him.
  expect(heardBy(ada)).toEqual([{ poll_id: pollId, votes: { [choices[0]]: 1, [choices[1]]: 0 } }]);
  expect(heardBy(ben)).toMatchObject([{ user_id: ben.user_id }]);
  expect(
    (await ask(ada, `{ list_poll_votes(poll_id: "${pollId}") { name } }`)).errors,
  ).toBeDefined();
});

const team = teamOf(club, ada);
/**
 * The first player who is neither a starter nor in reserve. The last test drops the same player in
 * its claim.
 */
const [playerId] = team.players.filter((id) => ![...team.starters, ...team.reserve].includes(id));
const ownTeam = `roster_id: ${team.roster_id}`;

it.each([
  [
    'team_name_update',
    'update_league_user_metadata',
    'k_metadata: ["team_name"], v_metadata: ["New"]',
  ],
  ['mascot_message', 'set_league_mascot_message', 'leg: 9, message: "Ha"'],
  [
    'player_nickname_update',
    'roster_update_metadata',
    `${ownTeam}, k_metadata: ["p_nick_${playerId}"], v_metadata: ["Ace"]`,
  ],
  [
    'scoring_settings_change',
    'league_update_scoring_settings',
    'k_scoring_settings: ["rec"], v_scoring_settings: [2]',
  ],
  ['trade_block_player', 'add_league_player_trade_block', `player_id: "${playerId}"`],
  ['player_note_added', 'add_league_player_note', `player_id: "${playerId}", note: "Mind him"`],
])('posts one %s', async (type, mutation, args) => {
  const count = messages.length;
  const { errors } = await ask(
    ada,
    `mutation { ${mutation}(league_id: "${leagueId}", ${args}) { __typename } }`,
  );
  expect(errors).toBeUndefined();
  // An array must match in length too, so a second post would fail as surely as none.
  expect(messages.slice(count)).toMatchObject([{ author_is_bot: true, attachment: { type } }]);
});

it('tells of a newcomer, and of claims only once they are settled', async () => {
  const { world, ada, ask, league, stop } = createTestWorld();
  const club = league('Sunday Supper Club');
  // `leagueId`, like `team`, `playerId` and `stranger`, comes from the first world. This works
  // only as long as every test world is built with the same ids.
  const { messages } = chatOf(world, leagueId);
  joinLeague(world, club, world.people.get(stranger.user_id)!);
  expect(messages.at(-1)?.text).toBe(`${stranger.display_name} has joined the league!`);

  const count = messages.length;
  // A player whom the league's first transaction dropped, so that there is somebody to claim.
  const [wanted] = Object.keys(club.transactions[0].drops);
  const move = `k_adds: ["${wanted}"], v_adds: [${team.roster_id}], k_drops: ["${playerId}"], v_drops: [${team.roster_id}]`;
  const { errors } = await ask(
    ada,
    `mutation { submit_waiver_claim(league_id: "${leagueId}", ${move}) { status } }`,
  );
  // Submitting a claim must leave the chat as it was.
  expect([errors, messages.length]).toEqual([undefined, count]);
  // Settles just the newest transaction, which is the claim submitted above.
  settleClaims(world, club, club.transactions.slice(-1));
  const side = { status: 'complete', user: { display_name: 'ada' }, adds: [{ player_id: wanted }] };
  expect(messages.slice(count)).toMatchObject([{ attachment: { type: 'transactions' } }]);
  expect(messages.at(-1)?.attachment?.data).toMatchObject([
    { transactions_by_roster: { [team.roster_id]: side } },
  ]);
  stop();
});
