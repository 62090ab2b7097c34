import type { WeeklyReport } from '@/rules/reports';
import { chatOf } from '../chat/state';
import { DAY } from '../clock';
import { createTestWorld } from '../fixtures/world';

const QUERY = 'query ($key: String!) { metadata(type: "league_report", key: $key) { data } }';

test.each([
  ['Sunday Supper Club', ['DEF', 'K', 'QB', 'RB', 'TE', 'WR'], 'bench'],
  ['Hardwood Social', ['C', 'PF', 'PG', 'SF', 'SG'], 'top_free_agents'],
] as const)('%s gets a week’s report when the week is over', async (name, positions, extra) => {
  const { world, ada, ask, league, moveClock, stop } = createTestWorld();
  const state = league(name);
  const { league_id: leagueId, settings } = state.league;
  const week = settings.leg;
  const fetchReport = async (asked: number, viewer = ada): Promise<WeeklyReport | undefined> =>
    (await ask(viewer, QUERY, { key: `${leagueId}_${asked}` })).data?.metadata?.data;
  const listPosted = () =>
    chatOf(world, leagueId).messages.flatMap(({ attachment }) =>
      attachment?.type === 'league_report' ? (attachment.data as WeeklyReport) : [],
    );
  expect(await fetchReport(1)).toMatchObject({ week: 1 });
  expect(await fetchReport(week)).toBeUndefined();
  const stranger = [...world.people.values()].find(({ user_id }) => !state.members.has(user_id));
  expect(await fetchReport(1, stranger)).toBeUndefined();

  moveClock(world.now() + 7 * DAY);
  stop();

  const report = (await fetchReport(week))!;
  expect(listPosted().map((posted) => posted.week)).toEqual([week - 1, week]);
  expect(listPosted()[1]).toEqual(report);
  const legs = state.legs.get(week)!;
  const scores = [...legs.values()].map(({ points }) => points);
  expect(report.highest_scorer?.points).toBe(Math.max(...scores));
  expect(report.lowest_scorer?.points).toBe(Math.min(...scores));
  expect(report.highest_loser?.points_1).toBeLessThan(report.highest_loser!.points_2!);
  expect(Object.keys(report.stars!).sort()).toEqual(positions);
  for (const { roster_id, player } of Object.values(report.stars!)) {
    expect(legs.get(roster_id)?.starters).toContain(player?.player_id);
  }
  expect(Object.keys(report[extra]!).length).toBeGreaterThan(2);
  const [leader] = report.standings!;
  const { settings: record, metadata } = state.rosters.get(leader.roster_id)!;
  expect(leader).toMatchObject({ wins: record.wins, streak: metadata.streak });
});

const OVERRIDE = `mutation ($league_id: String!, $round: Int!, $roster_id: Int!) {
  update_matchup_leg_custom_points(
    league_id: $league_id, round: $round, leg: $round, roster_id: $roster_id, custom_points: 999
  )
}`;

test('a corrected score shows in its week’s report, and in the table of a later one in the chat', async () => {
  const { world, ada, ask, league, stop } = createTestWorld();
  stop();
  const { league_id } = league('Sunday Supper Club').league;
  const fetchFirst = async (): Promise<WeeklyReport> =>
    (await ask(ada, QUERY, { key: `${league_id}_1` })).data?.metadata?.data;
  const { roster_id } = (await fetchFirst()).lowest_scorer!;

  expect((await ask(ada, OVERRIDE, { league_id, round: 1, roster_id })).errors).toBeUndefined();

  expect((await fetchFirst()).highest_scorer).toEqual({ roster_id, points: 999 });
  const posted = chatOf(world, league_id).messages.find(
    ({ attachment }) => attachment?.type === 'league_report',
  )?.attachment?.data as WeeklyReport;
  expect(posted.standings?.find((row) => row.roster_id === roster_id)?.points).toBeGreaterThan(999);
});
