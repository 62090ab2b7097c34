import { linesOf } from '@sandbox/picks/market';
import { appStore } from '@/core/store';
import { getSquadSports, type LineGroup } from '@/rules/picks';
import { type DemoSandbox, startDemoSession } from '@/test/demo_session';
import { holdAnswer } from '@/test/hold_answer';
import {
  cancelParlay,
  getEnabledPicksSports,
  getInGameSquadSports,
  getLeagueParlaysQuery,
  getParlay,
  getParlayUsersInLeagueByPlayerIdAndType,
  getPickPercentageKey,
  leagueParlays,
  myParlays,
  type NewParlay,
  onMyParlayStatusUpdated,
  overUnderOdds,
  pickPercentageForLineByGame,
  placeParlay,
  recentOutcomesByPlayer,
  recommendedLinesForSports,
  scoresForDFS,
  updateParlay,
} from '.';

const { dispatch } = appStore;
const read = () => appStore.getState().dfs;

let demo: DemoSandbox;
beforeAll(async () => {
  demo = await startDemoSession();
});
afterAll(() => demo.stop());

it('lets every sport be picked that has lines', () => {
  const offered = getSquadSports().filter((key) => linesOf(demo.sandbox.world, key).length > 0);
  expect(offered).toContain('nhl');
  expect(getEnabledPicksSports(appStore.getState())).toEqual(offered);
});

/** The most popular lines of two clubs. */
async function chooseLines(): Promise<LineGroup[]> {
  await dispatch(recommendedLinesForSports({ sports: ['nfl'], forceRefresh: true }));
  const lines = read().recommendedLineGroups.nfl;
  const teamOf = ({ options }: LineGroup) => options[0].subject?.team;
  const [first] = lines;
  return [first, lines.find((line) => teamOf(line) !== teamOf(first))!];
}

let slips = 0;
async function fillSlip(): Promise<NewParlay> {
  slips += 1;
  const lineIds = (await chooseLines()).map(({ options }) => options[0].line_id);
  const location = { region: 'CA', country: 'US' };
  return { amount: 5, lineIds, location, expectedPayout: 0, clientId: `slip ${slips}` };
}

const place = (entry: NewParlay) =>
  dispatch(placeParlay({ amount: entry.amount, picks: [] }, async () => entry));

it('places an entry at the price that both sides reckon, and gives the money back', async () => {
  const { parlay, errors } = await place(await fillSlip());
  expect(errors).toBeUndefined();
  const { parlay_id: id, max_multiplier: multiplier, max_payout: payout } = parlay!;
  expect(payout).toBeCloseTo(5 * multiplier!, 2);
  expect(read().myParlayIds[0]).toBe(id);

  await dispatch(cancelParlay(id));
  expect(read().parlaysMap[id].status).toBe('canceled');
  // A settlement is told by an event, which names no more than what has changed.
  const deliverOlder = await holdAnswer(() => dispatch(getParlay(id)));
  dispatch(onMyParlayStatusUpdated(null, { parlay_id: id, status: 'won' }));
  await deliverOlder();
  expect(read().parlaysMap[id]).toMatchObject({ status: 'won', max_payout: payout });
});

it('takes no entry that would pay less than was seen, or that is gone', async () => {
  const slip = await fillSlip();
  const codeOf = async (change: Partial<NewParlay>) => {
    const { errors_with_code } = await place({ ...slip, ...change });
    return errors_with_code?.[0].code;
  };
  expect(await codeOf({ expectedPayout: 1e6 })).toBe('parlay_price_changed');
  expect(await codeOf({ lineIds: ['old', slip.lineIds[0]] })).toBe('parlay_line_expired');
  expect(await codeOf({ location: { region: 'WA', country: 'US' } })).toBe('ineligible_location');
  expect(await codeOf({ lineIds: slip.lineIds.slice(1) })).toBe('parlay_invalid');
});

it('lists what members share in a league under the lines that they have picked', async () => {
  const [leagueId] = appStore.getState().league.leagues;
  const { parlay } = await place(await fillSlip());
  await dispatch(updateParlay(parlay!.parlay_id, { leagueId }));
  await dispatch(leagueParlays({ leagueId, forceRefresh: true }));
  const [{ line }] = parlay!.legs!;
  const users = getParlayUsersInLeagueByPlayerIdAndType(appStore.getState(), { leagueId });
  const key = [line!.game_id, line!.subject_id, line!.wager_type, 'over'].join('__');
  expect(Object.values(users[key])).toEqual([
    { user: expect.anything(), parlays: new Set([parlay!.parlay_id]) },
  ]);
  expect(getLeagueParlaysQuery(leagueId).queryKey).toEqual(
    getLeagueParlaysQuery(leagueId).queryKey,
  );
});

it('loads what the board shows beside the lines, and only when it is no longer fresh', async () => {
  await dispatch(scoresForDFS({ sports: ['nba', 'nfl'] }));
  expect(Object.keys(read().scoresForDfs)).toEqual(['nba', 'nfl']);
  expect(await dispatch(scoresForDFS({ sports: ['nfl'] }))).toBeUndefined();

  await dispatch(overUnderOdds());
  expect(read().odds.all_in_pick_8).toEqual({ 8: 100 });

  const [line] = await chooseLines();
  const { sport, season, season_type: seasonType, game_id: gameId } = line;
  await dispatch(pickPercentageForLineByGame({ sport, season, seasonType, gameId }));
  const key = getPickPercentageKey({
    sport,
    season,
    gameId,
    wagerType: line.wager_type,
    subjectId: line.subject_id,
  });
  const { over, under } = read().pickPercentageForLineInGame[key].pick_percentage;
  expect(over + under).toBe(100);

  await dispatch(recentOutcomesByPlayer(line.subject_id, sport, line.wager_type));
  expect(Object.values(read().recentOutcomesByPlayerId)[0]).not.toHaveLength(0);
});

it('offers live lines where they are switched on, and settles it once for the session', async () => {
  const switchOn = (feature: string) =>
    dispatch({
      type: 'preference/GET_APP_INFO_COMPLETE',
      appInfo: { ...appStore.getState().preference.appInfo, enable_feature: { [feature]: true } },
    });
  const moveTo = (location: string) =>
    dispatch({ type: 'location/SET_PROXIED_LOCATION', location });
  switchOn('enable_nba_in_game_dfs');
  moveTo('VT_US');
  expect(getInGameSquadSports()).toEqual([]);
  moveTo('CA_US');
  expect(getInGameSquadSports()).toEqual(['nba']);
  switchOn('enable_nfl_in_game_dfs');
  expect(getInGameSquadSports()).toEqual(['nba']);
});

it('asks for the games of a new day however fresh the held ones are', async () => {
  const askForGames = () => dispatch(scoresForDFS({ sports: ['nfl'] }));
  await askForGames();
  expect(await askForGames()).toBeUndefined();
  await demo.control('clock', { days: 1 });
  // Its answer tells the time.
  await dispatch(myParlays());
  expect(await askForGames()).toHaveProperty('games');
});
