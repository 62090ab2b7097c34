import type { LeagueHistoryReport } from '@/rules/history';
import { getTopThreeBracketWinner } from '@/rules/playoffs';
import { chatOf } from '../chat/state';
import { DAY } from '../clock';
import type { Person } from '../domain';
import { createTestWorld, teamOf } from '../fixtures/world';

let platform: ReturnType<typeof createTestWorld>;
beforeEach(() => {
  platform = createTestWorld();
});
afterEach(() => platform.stop());

const askHistory = (person: Person, name: string) =>
  platform.ask(
    person,
    'query ($key: String) { metadata(type: "league_history", key: $key) { data } }',
    { key: platform.league(name).league.league_id },
  );

const readHistory = async (name: string): Promise<Required<LeagueHistoryReport>> =>
  (await askHistory(platform.ada, name)).data.metadata.data;

const championIn = ({ seasons }: Required<LeagueHistoryReport>) =>
  getTopThreeBracketWinner(seasons[0].bracket).firstPlaceRosterId;

test('earlier seasons are played unnoticed when first asked for, and won by who wears the crown', async () => {
  const { events, league, ben } = platform;
  const history = await readHistory('Finders Keepers');
  expect(events).toEqual([]);
  expect([history.lineage.length, history.seasons.length]).toEqual([3, 2]);
  expect(championIn(history)).toBe(teamOf(league('Finders Keepers'), ben).roster_id);
  // Two seasons of ten weeks, each against an opponent and the median.
  for (const { wins = 0, losses = 0, ties = 0 } of history.standings) {
    expect(wins + losses + ties).toBe(40);
  }
});

test('a history is for its league’s members', async () => {
  const { world, league } = platform;
  const { members } = league('Finders Keepers');
  const stranger = [...world.people.values()].find(({ user_id }) => !members.has(user_id))!;
  expect((await askHistory(stranger, 'Finders Keepers')).errors).toHaveLength(1);
});

test('when a season ends it enters the history, its champion is crowned and the chat is told', async () => {
  const { world, league, moveClock } = platform;
  const { league: record } = league('Set and Forget');
  expect((await readHistory(record.name)).seasons).toEqual([]);
  moveClock(world.now() + 70 * DAY);
  const history = await readHistory(record.name);
  expect(record.metadata.latest_league_winner_roster_id).toBe(`${championIn(history)}`);
  const { messages } = chatOf(world, record.league_id);
  expect(messages.filter(({ attachment }) => attachment?.type === 'trophy')).toHaveLength(1);
});
