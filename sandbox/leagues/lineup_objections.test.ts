/*
 * Each case arranges one obstacle in a fresh world, makes one move as Ben and compares the
 * refusal, or its absence, with what the table expects. `prepare` builds the scene: the league,
 * the team, a spare runner and functions that send the requests. Small helpers then change the
 * scene or make the move, so a row of the table reads as a sentence. The requests pass through the
 * mutations, so the rules are tested together with the code that calls them.
 */
import { createTestWorld, teamOf } from '../fixtures/world';
import { seasonOf } from '../sport/sports';
import { benchOf } from './seeds/transactions';
import { EMPTY } from './slots';

/**
 * Hides Jest's own `test`, which is why the cases are declared with `it`.
 */
let test: ReturnType<typeof createTestWorld>;
beforeEach(() => {
  test = createTestWorld();
});
afterEach(() => test.stop());

/**
 * Index of the first of two neighbouring runner slots; the second is RB + 1.
 */
const RB = 1;

/** Ben's team in a league that ada runs. Nobody has played, and a spare runner is on the bench. */
function prepare() {
  const state = test.league('Sunday Supper Club');
  const { league } = state;
  const team = teamOf(state, test.ben);
  const season = seasonOf(test.world, league)!;
  // Fixed to false so that no refusal comes from a game of the sample season; a case that needs
  // played games turns the spy to true.
  const hasPlayed = jest.spyOn(season, 'hasPlayed').mockReturnValue(false);
  const isSpare = (id: string) => ![...team.starters, ...team.reserve].includes(id);
  const spare = team.players.find(
    (id) => isSpare(id) && season.players.get(id)?.position === 'RB',
  )!;
  const place = `league_id: "${league.league_id}", roster_id: ${team.roster_id}`;
  // `call` arrives with its parenthesis still open, and the list is added as the last argument
  // before it is closed. The result is the first error's message, or undefined when the move was
  // accepted.
  const send = async (call: string, list: string, ids: string[]) => {
    const text = `mutation ($ids: [String]) { ${call}, ${list}: $ids) { roster_id } }`;
    return (await test.ask(test.ben, text, { ids })).errors?.[0].message;
  };
  return {
    league,
    team,
    spare,
    hasPlayed,
    player: (id: string) => season.players.get(id)!,
    // The default week is read from the settings at each call.
    start: (ids: string[], week = league.settings.leg) =>
      send(`update_matchup_leg(${place}, leg: ${week}, round: ${week}`, 'starters', ids),
    rest: (list: 'reserve' | 'taxi', ids: string[]) =>
      send(`roster_update_${list}(${place}`, list, ids),
  };
}

type Scene = ReturnType<typeof prepare>;

/**
 * Shortens the league's positions in place by the last three. The removed entries come back as an
 * array, which is truthy, so a further step can be chained with `&&`.
 */
const overfill = ({ league }: Scene) => league.roster_positions.splice(-3);
const hurt = ({ player, spare }: Scene) => Object.assign(player(spare), { injury_status: 'IR' });
const substitute = ({ start, team, spare }: Scene) => start(team.starters.with(RB, spare));
const toReserve = ({ rest, spare }: Scene) => rest('reserve', [spare]);
const toTaxi = ({ rest, spare }: Scene) => rest('taxi', [spare]);
/**
 * The two runners swap slots. Nobody enters or leaves the lineup, yet both places count as
 * changed.
 */
const exchangeRunners = ({ start, team: { starters } }: Scene) =>
  start(starters.with(RB, starters[RB + 1]).with(RB + 1, starters[RB]));

/**
 * With `taxi_years` at 2, a player of 2 years is admitted and one of 3 is not. It returns nothing,
 * so it cannot stand before an `&&`.
 */
function withTaxi({ league, player, spare }: Scene, years: number) {
  Object.assign(league.settings, { taxi_slots: 1, taxi_years: 2 });
  player(spare).years_exp = years;
}

// A row holds a name, the arrangement, the move and the expected reason; a row without a reason
// expects the move to succeed.
it.each<[string, (scene: Scene) => unknown, (scene: Scene) => Promise<unknown>, RegExp?]>([
  ['over its size, a substitution', overfill, substitute, /too many players/],
  ['over its size, a change of slots', overfill, exchangeRunners, /too many players/],
  [
    'over its size, filling a gap from the bench',
    async (scene) => {
      // The gap is made while the team still has its proper size. The spare runner comes from the
      // bench and is not in transit, so filling it is no step of an exchange and the lock applies.
      await scene.start(scene.team.starters.with(RB, EMPTY));
      overfill(scene);
    },
    substitute,
    /too many players/,
  ],
  ['over its size, a move to the reserve', (scene) => overfill(scene) && hurt(scene), toReserve],
  [
    'over its size in a keeper league, a substitution',
    (scene) => overfill(scene) && Object.assign(scene.league.settings, { type: 1 }),
    substitute,
  ],
  [
    'during the draft, a substitution',
    ({ league }) => Object.assign(league, { status: 'drafting' }),
    substitute,
    /draft is not over/,
  ],
  [
    'after his game, another slot for a starter',
    ({ hasPlayed }) => hasPlayed.mockReturnValue(true),
    exchangeRunners,
    /already played/,
  ],
  [
    'next week, a starter from the reserve',
    (scene) => hurt(scene) && toReserve(scene),
    ({ start, team, spare, league }) =>
      start(team.starters.with(RB, spare), league.settings.leg + 1),
    /is on the reserve/,
  ],
  [
    'a doubtful player on the reserve',
    ({ player, spare }) => Object.assign(player(spare), { injury_status: 'Doubtful' }),
    toReserve,
    /can't be on the reserve/,
  ],
  [
    'a reserve without places',
    (scene) => hurt(scene) && Object.assign(scene.league.settings, { reserve_slots: 0 }),
    toReserve,
    /is full/,
  ],
  [
    'from a reserve that has lost its places, one of two',
    ({ league, team, spare }) => {
      // Two players on a reserve without places: the move sends only the spare runner, so the
      // other one leaves and nobody enters.
      team.reserve = [spare, benchOf(team).find((id) => id !== spare)!];
      league.settings.reserve_slots = 0;
    },
    toReserve,
  ],
  [
    'after the season, a move to the reserve',
    (scene) => hurt(scene) && Object.assign(scene.league, { status: 'complete' }),
    toReserve,
    /season is over/,
  ],
  [
    'with a veteran left on the taxi squad, a move to the reserve',
    (scene) => {
      // The veteran locks the reserve even for a request that puts nobody on it.
      withTaxi(scene, 3);
      scene.team.taxi = [scene.spare];
    },
    ({ rest }) => rest('reserve', []),
    /no longer eligible in Taxi/,
  ],
  ['a young player on the taxi squad', (scene) => withTaxi(scene, 2), toTaxi],
  ['a veteran on the taxi squad', (scene) => withTaxi(scene, 3), toTaxi, /can't be on the taxi/],
])('%s', async (...[, arrange, move, reason]) => {
  const scene = prepare();
  // Awaited because some arrangements send requests themselves, which must be finished before the
  // move.
  await arrange(scene);
  // Without a reason the expected value is undefined, which is what an accepted move returns.
  expect(await move(scene)).toEqual(reason && expect.stringMatching(reason));
});
