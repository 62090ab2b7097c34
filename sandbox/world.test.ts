import { DAY, HOUR } from './clock';
import type { Domain } from './domain';
import { DOMAINS } from './domains';
import { createControl } from './server/control';
import { Faults } from './server/faults';
import { buildDomainSchema } from './server/graphql';
import { createRouter } from './server/routes';
import { createWorld } from './world';

const start = () => createWorld(DOMAINS, () => undefined);

test('a domain is seeded when it is first read, with the same ids whatever came before', () => {
  const { world, reset, stop } = start();
  expect(world.pictures.size).toBe(0);
  const leagueIds = [...world.leagues.keys()];
  const userIds = [...world.people.keys()];

  reset({ now: world.now() + 40 * DAY });
  world.nextId();
  expect([...world.people.keys()]).toEqual(userIds);
  expect([...world.leagues.keys()]).toEqual(leagueIds);
  expect(new Set(userIds.map((id) => id.slice(-9))).size).toBe(userIds.length);
  stop();
});

test('ids have 18 digits, follow the time and leave gaps', () => {
  const { world } = start();
  const [seeded] = world.people.keys();
  const fresh = [world.nextId(), world.nextId()];
  const earlier = world.now() - HOUR;
  const ids = [seeded, world.idAt(earlier), world.idAt(earlier), ...fresh];
  for (const [index, id] of ids.entries()) {
    expect(id).toMatch(/^\d{18}$/);
    expect(BigInt(id) - BigInt(ids[index - 1] ?? 0)).toBeGreaterThan(50n);
  }
});

test('appointments are kept in order and at their own time, also those made on the way', async () => {
  const { world, moveClock, stop } = createWorld([], () => undefined);
  const begin = world.now();
  const kept: number[] = [];
  const note = () => kept.push(Math.round((world.now() - begin) / HOUR));
  world.at(begin + 5 * HOUR, note);
  world.at(begin + HOUR, () => world.at(begin + 2 * HOUR, note));
  world.at(begin + 3 * HOUR, note)();
  world.at(begin + DAY, note);

  moveClock(begin + 6 * HOUR);
  await new Promise<void>((resolve) => world.at(world.now() + 20, resolve));
  expect(kept).toEqual([2, 5]);
  stop();
});

const answer = () => true;

test.each<[string, Partial<Domain>, (domains: Domain[]) => unknown]>([
  ['record', { records: { people: () => new Map() } }, (all) => createWorld(all, answer)],
  ['route', { routes: { '/players/:other': answer } }, createRouter],
  [
    'command',
    { commands: { reset: answer } },
    (all) => createControl(all, start(), new Faults(), answer),
  ],
])('a %s that is declared twice stops the start', (_kind, claim, build) => {
  const intruder = { directory: __dirname, resolvers: {}, ...claim };
  expect(() => build([...DOMAINS, intruder])).toThrow('declared twice');
});

test('so does a resolver', () => {
  const [first, ...others] = DOMAINS.filter(({ resolvers }) => Object.keys(resolvers).length > 0);
  const resolvers = { ...first.resolvers, Query: { ...first.resolvers.Query, scores: answer } };
  expect(() => buildDomainSchema([{ ...first, resolvers }, ...others])).toThrow('declared twice');
});
