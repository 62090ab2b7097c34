import type { Parlay } from '@/rules/picks';
import { getUniqueIdForLineGroup, type LineGroup } from '@/rules/picks';
import { sumBy } from '@/utils/numbers';
import { DAY, HOUR, MINUTE } from '../clock';
import type { Person } from '../domain';
import { DOMAINS } from '../domains';
import { nextThursday } from '../fixtures/thursday';
import { createRandom } from '../random';
import { rescheduleGame } from '../sport/reschedule_game';
import { balancesOf, book, ledgerOf } from '../wallet/ledger';
import { createWorld } from '../world';
import { placeEntry } from './entries';
import { changeLine, linesOf, linesOfGame } from './market';
import { playEntries } from './samples';
import { startSquads } from './squads';

interface Told {
  topic: string;
  event: string;
  payload: object;
}

function start(setup = {}) {
  const told: Told[] = [];
  const handle = createWorld(DOMAINS, (topic, event, payload) => {
    told.push({ topic, event, payload });
  });
  handle.reset({ now: nextThursday(), ...setup });
  const [ada, ...others] = handle.world.people.values();
  return { ...handle, told, ada, others };
}

const location = { region: 'CA', country: 'US' };
const START = 100_000;

const teamOf = ({ options }: LineGroup) => options[0].subject?.team;

test('200 entries over two sports are settled, and the ledger agrees with every one', () => {
  const { world, moveClock, others, stop } = start();
  const random = createRandom('entries');
  const lines = [...linesOf(world, 'nfl'), ...linesOf(world, 'nba')];
  const players = others.slice(0, 20);
  const gift = { action: 'marketing', type: 'gift', id: 'start', cents: START };
  for (const { user_id } of players) book(world, user_id, gift);

  const place = (person: Person, index: number) => {
    const picked = new Map<string | undefined, LineGroup>();
    while (picked.size < 2 + (index % 4)) {
      const line = lines[Math.floor(random() * lines.length)];
      picked.set(teamOf(line), line);
    }
    const line_ids = [...picked.values()].map(
      ({ options }) => options[random() < 0.5 ? 0 : 1].line_id,
    );
    const amount = 1 + (index % 10) / 4;
    const input = { amount, currency_type: 'USD', line_ids, location, expected_payout: 0 };
    return placeEntry(world, person, { ...input, client_id: `slip ${index}` });
  };
  const entries = Array.from({ length: 200 }, (_, index) =>
    place(players[index % players.length], index),
  );

  moveClock(world.now() + 9 * DAY);

  const counts = { pending: 0, won: 0, lost: 0, canceled: 0 } as Record<string, number>;
  for (const parlay of entries) {
    counts[parlay.status] += 1;
    const results = parlay.legs!.map(({ status }) => status);
    if (parlay.status === 'won') expect(results).not.toContain('lost');
    if (parlay.status === 'lost') expect(results).toContain('lost');
    const booked = ledgerOf(world, parlay.user_id).filter(({ id }) => id === parlay.parlay_id);
    expect(booked.map(({ action, cents }) => [action, cents])).toEqual(expectedOf(parlay));
  }
  expect(counts.pending).toBe(0);
  expect(Math.min(counts.won, counts.lost)).toBeGreaterThan(10);
  for (const { user_id } of players) {
    const own = entries.filter((parlay) => parlay.user_id === user_id);
    const moved = sumBy(own, (parlay) => sumBy(expectedOf(parlay), ([, cents]) => cents));
    expect(balancesOf(world, user_id).total).toBe(START + moved);
  }
  stop();
});

/** What the ledger must hold of an entry that is over. */
function expectedOf({ status, currency_amount, max_payout }: Parlay): [string, number][] {
  const fee = Math.round(100 * currency_amount);
  const endings: Record<string, [string, number][]> = {
    won: [['won', Math.round(100 * (max_payout ?? 0))]],
    canceled: [['cancel', fee]],
  };
  return [['create', -fee], ...(endings[status] ?? [])];
}

test('a market moves with the clock, always forward, and stands still without a pace', () => {
  const { world, told, moveClock, stop } = start({ marketPace: 5 });
  const before = new Map(
    linesOf(world, 'nba').map((line) => [getUniqueIdForLineGroup(line), line]),
  );
  moveClock(world.now() + MINUTE);
  const updates = told.filter(({ event }) => event.startsWith('line.'));
  expect(updates.length).toBeGreaterThan(50);
  for (const { payload } of updates) {
    const line = payload as LineGroup;
    const key = getUniqueIdForLineGroup(line);
    expect(Number(line.updated_at)).toBeGreaterThan(Number(before.get(key)?.updated_at));
    before.set(key, line);
  }
  stop();

  const still = start();
  const [line] = linesOf(still.world, 'nba');
  still.moveClock(still.world.now() + MINUTE);
  expect(linesOf(still.world, 'nba')[0]).toBe(line);
  still.stop();
});

test('a game that was called off comes back with newer lines, and a later one is its club’s last', () => {
  const handle = start();
  const { world, told, stop } = handle;
  const [line] = linesOf(world, 'nba');
  const season = world.markets.get('nba')!.season;
  const game = season.findGame(line.game_id)!;
  const reschedule = (to: 'postponed' | number) =>
    rescheduleGame(world, { sport: 'nba', game_id: line.game_id, to }, handle);
  reschedule('postponed');
  const closed = told.find(({ event }) => event === 'line.closed')?.payload as LineGroup;
  reschedule(0);
  const [back] = linesOfGame(world, season, game);
  expect(Number(back.updated_at)).toBeGreaterThan(Number(closed.updated_at));
  reschedule(7);
  const games = season.gamesOfClub(game.fixture.home, game.week);
  expect(games.at(-1)?.fixture.gameId).toBe(line.game_id);
  stop();
});

test('a start closes the lines of a game and opens its running ones, which a player never passes', () => {
  const { world, moveClock, told, stop } = start();
  const [line] = linesOf(world, 'nba');
  const season = world.markets.get('nba')!.season;
  const game = season.findGame(line.game_id)!;
  moveClock(game.fixture.startTime + HOUR);
  expect(linesOf(world, 'nba')).not.toContainEqual(
    expect.objectContaining({ game_id: line.game_id }),
  );
  const closed = told.filter(
    ({ event, payload }) =>
      event === 'line.closed' && (payload as LineGroup).game_id === line.game_id,
  );
  expect(closed[0].topic).toBe('dfs:line_group_updates.pre_game.v1:all');

  const running = linesOfGame(world, season, game);
  expect(running.length).toBeGreaterThan(0);
  for (const { subject_id, wager_type, options } of running) {
    const points = season.statsIn(game, subject_id, 'stat')?.pts ?? 0;
    if (wager_type === 'points') expect(options[0].outcome_value).toBeGreaterThan(points);
  }
  stop();
});

test('a line that is halted takes no entry, and one that has moved only under its new id', () => {
  const { world, ada, stop } = start();
  const [first, ...rest] = linesOf(world, 'nfl');
  const other = rest.find((line) => teamOf(line) !== teamOf(first))!;
  const place = (line: LineGroup) =>
    placeEntry(world, ada, {
      amount: 1,
      currency_type: 'USD',
      line_ids: [line, other].map(({ options }) => options[0].line_id),
      location,
      expected_payout: 0,
      client_id: `${line.updated_at}`,
    });
  const halted = changeLine(world, first, 'suspend');
  expect(() => place(halted)).toThrow(expect.objectContaining({ code: 'parlay_line_suspended' }));
  const moved = changeLine(world, halted, 'move');
  expect(() => place(first)).toThrow(expect.objectContaining({ code: 'parlay_line_expired' }));
  expect(place(moved).status).toBe('pending');
  stop();
});

test('the made-up entries stand as planned, and squads tell theirs in their chats', () => {
  const { world, ada, told, stop } = start();
  expect(playEntries(world, ada).map(({ status }) => status)).toEqual([
    'won',
    'lost',
    'pending',
    'pending',
  ]);
  const [squad] = startSquads(world);
  const cards = told.filter(
    ({ topic, event }) => topic === `league:${squad.league_id}` && event === 'message_created',
  );
  expect(cards).toHaveLength(3);
  stop();
});
