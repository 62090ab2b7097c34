import { getExclusiveKey } from '@/rules/lol/exclusive';
import type { LolWeeklyReport } from '@/rules/reports';
import { chatOf } from '../chat/state';
import { createTestWorld, teamOf } from '../fixtures/world';
import { seasonOf } from '../sport/sports';
import { followCorrection } from './corrections';
import { playoffBrackets } from './playoffs';
import { matchupOf } from './state';

const { world, ada, ask, league, stop } = createTestWorld({ hasLolLeagues: true });
afterAll(stop);

const CHOOSE = (choice: 'pick' | 'ban') => `
  mutation ($league: String!, $roster: Int!, $week: Int!, $position: String!) {
    add_matchup_leg_${choice}(
      league_id: $league, round: $week, leg: $week, roster_id: $roster
      position: $position, hero_id: "pip"
    ) { picks bans }
  }`;

test.each(['pick', 'ban'] as const)(
  'a %s stands from the first match of its player on',
  async (choice) => {
    const state = league('Back Porch Rift');
    const season = seasonOf(world, state.league)!;
    const week = state.league.settings.leg;
    const { roster_id: roster } = teamOf(state, ada);
    const legs = matchupOf(state, week, roster);
    const { starters } = legs[choice === 'pick' ? 0 : 1];
    const choose = (playerId: string) =>
      ask(ada, CHOOSE(choice), {
        league: state.league.league_id,
        roster,
        week,
        position: season.players.get(playerId)!.position,
      });
    const early = starters.find((id) => season.hasPlayed(id, week))!;
    const late = starters.find((id) => !season.hasPlayed(id, week))!;

    expect((await choose(late)).errors).toBeUndefined();
    expect((await choose(early)).errors?.[0].message).toMatch(/first match has begun/);
  },
);

test('a week’s report names its champions, and who was the fastest', async () => {
  const state = league('Back Porch Rift');
  const key = `${state.league.league_id}_${state.league.settings.last_scored_leg}`;
  const query = 'query ($key: String!) { metadata(type: "league_report", key: $key) { data } }';
  const report: LolWeeklyReport = (await ask(ada, query, { key })).data.metadata.data;

  const positions = ['TOP', 'JUN', 'MID', 'ADC', 'SUP'];
  expect(report.stars?.map(({ position }) => position)).toEqual(positions);
  expect(report.fast_five?.map(({ position }) => position)).toEqual(positions);
  expect(report.tavolen_picks).toHaveLength(5);
  expect(report.best_pick?.points).toBeGreaterThan(0);
  expect(report.best_ban?.points).toBeLessThan(0);
  const posted = chatOf(world, state.league.league_id).messages.find(
    ({ attachment }) => attachment?.type === 'league_report',
  );
  expect(posted?.attachment?.data).toEqual(report);
  const [leader] = report.standings!;
  expect(state.rosters.get(leader.roster_id)?.settings.total_picks).toBeGreaterThan(0);
  expect(report.highest_scorer).toEqual(
    expect.objectContaining({
      points: report.top_scorers?.[0].points,
      base_points: expect.any(Number),
    }),
  );
});

test('after a corrected semifinal, the bans of the new opponents count in the final', async () => {
  const state = league('Spring Sprint');
  const { league_id: id, settings } = state.league;
  const final = settings.leg;
  const [one, other] = matchupOf(state, final - 1, playoffBrackets(state).bracket[0].w!);
  expect(one.points).toBeGreaterThan(other.points);
  other.custom_points = one.points + 1;
  followCorrection(world, state, final - 1);

  const legs = [...state.legs.get(final)!.values()];
  const points = legs.map((leg) => leg.points);
  const recalculate = `recalculate_matchup_scoring(league_id: "${id}", round: ${final})`;
  expect((await ask(ada, `mutation { ${recalculate} }`)).errors).toBeUndefined();
  expect(points).toEqual(legs.map((leg) => leg.points));
});

test('whoever comes to a team without a bench takes the place of the one who goes', async () => {
  const state = league('Back Porch Rift');
  const season = seasonOf(world, state.league)!;
  const { leg: week } = state.league.settings;
  const roster = teamOf(state, ada);
  const keyOf = (id: string) => getExclusiveKey(season.players.get(id)!);
  const owned = [...state.rosters.values()].flatMap(({ players }) => players.map(keyOf));
  const isFree = (id: string) => !season.hasPlayed(id, week);
  const going = roster.starters.find(isFree)!;
  const { position } = season.players.get(going)!;
  const coming = [...season.players.values()].find(
    (one) =>
      one.position === position && !owned.includes(keyOf(one.player_id)) && isFree(one.player_id),
  )!.player_id;
  const place = roster.starters.indexOf(going);

  const { errors } = await ask(
    ada,
    `mutation ($league: String!, $adds: [String], $drops: [String], $rosters: [Int]) {
      league_create_transaction(
        league_id: $league, type: "free_agent"
        k_adds: $adds, v_adds: $rosters, k_drops: $drops, v_drops: $rosters
      ) { status }
    }`,
    {
      league: state.league.league_id,
      adds: [coming],
      drops: [going],
      rosters: [roster.roster_id],
    },
  );
  expect(errors).toBeUndefined();
  const leg = state.legs.get(week)!.get(roster.roster_id)!;
  expect([roster.starters[place], leg.starters[place]]).toEqual([coming, coming]);
});
