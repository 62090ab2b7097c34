import { seasonOf } from '@sandbox/sport/sports';
import { requestTimeLimits } from '@/core/api';
import config from '@/core/config';
import { KEYS, localize } from '@/core/localisation';
import { appStore } from '@/core/store';
import { login } from '@/state/auth';
import { initializeApp } from '@/state/bootstrap';
import { getLeagueDetail, getUserRosterId, onLeagueMatchupLegUpdated } from '@/state/league';
import { updateNetworkState } from '@/state/network';
import { type DemoSandbox, findLeague, loadApp, startDemoSession } from '@/test/demo_session';
import { getRoster, getShownLeg } from '../roster_sections';
import { type EditedTeam, saveMove } from './save_move';

const { dispatch, getState } = appStore;
let demo: DemoSandbox;

const footballSeason = () => seasonOf(demo.sandbox.world, { sport: 'nfl' })!;

/** A team of a league that ada runs: its flex player is hurt, a spare receiver is on the reserve. */
async function prepareTeam(isOthers = false) {
  const { league_id: leagueId, settings, sport } = findLeague('Sunday Supper Club');
  const week = settings.leg!;
  const ownId = getUserRosterId(getState(), leagueId, getState().auth.user?.user_id)!;
  const rosterId = isOthers ? (ownId % 12) + 1 : ownId;
  const team: EditedTeam = { leagueId, rosterId, week, isCommishForceUpdate: isOthers };

  const football = footballSeason();
  const { leagues } = demo.sandbox.world;
  const roster = leagues.get(leagueId)!.rosters.get(rosterId)!;
  const before = roster.starters;
  const spare = (position: string) =>
    roster.players.find(
      (id) => !before.includes(id) && football.players.get(id)?.position === position,
    )!;
  const [hurt, returning] = [before[FLEX], spare('WR')];
  for (const id of [hurt, returning]) football.players.get(id)!.injury_status = 'IR';
  roster.reserve = [returning];
  jest.spyOn(football, 'hasPlayed').mockReturnValue(false);
  await dispatch(getLeagueDetail(leagueId, [week], false, sport));

  return {
    team,
    before: { starters: before, reserve: [returning] },
    hurt,
    returning,
    substitute: spare('QB'),
    exchange: () => dispatch(saveMove(team, place('FLEX', hurt, FLEX), place('IR', returning))),
    substituteQuarterback: () =>
      dispatch(saveMove(team, place('QB', before[0]), place('BN', spare('QB')))),
    onServer: () => ({ starters: roster.starters, reserve: roster.reserve }),
    shown: () => ({
      starters: getShownLeg(getState(), team)?.starters,
      reserve: getRoster(getState(), team)?.reserve,
    }),
  };
}

/** Gives the names of the operations that have been sent since. */
function watchRequests() {
  const send = jest.spyOn(globalThis, 'fetch').mockClear();
  return () => {
    const names = send.mock.calls.map(([, sent]) => JSON.parse(String(sent?.body)).operationName);
    send.mockRestore();
    return names;
  };
}

const [STARTERS, RESERVE] = ['update_matchup_leg', 'roster_update_reserve'];
const FLEX = 6;
const place = (slotPosition: string, playerId: string, slotIndex = 0) => ({
  slotPosition,
  playerId,
  slotIndex,
});

beforeAll(async () => {
  demo = await startDemoSession();
});
beforeEach(async () => {
  config.app.base_api_url = demo.sandbox.urls.api;
  await demo.control('reset', {});
  // The new world's offers have other ids than those that the store still holds.
  dispatch({ type: 'bootstrap/SYNC_MY_LEAGUES_COMPLETED', leagues: [] });
  await loadApp();
});
afterAll(() => demo.stop());

describe('a move of several requests', () => {
  it('is taken back whole when the second is refused', async () => {
    const { before, exchange, onServer, shown } = await prepareTeam();
    await demo.control('refuse', { operation: 'roster_update_reserve', message: 'Not now.' });
    expect(await exchange()).toBe('Not now.');
    expect([shown(), onServer()]).toEqual([before, before]);
  });

  it('is taken back whole when the last is refused', async () => {
    const { before, returning, exchange, onServer, shown } = await prepareTeam();
    jest.spyOn(footballSeason(), 'hasPlayed').mockImplementation((id) => id === returning);
    const getSent = watchRequests();
    expect(await exchange()).toMatch(/^[\w ]+ has already played/);
    // Back the way it came: the hurt player leaves the reserve before he starts again.
    expect(getSent()).toEqual([STARTERS, RESERVE, STARTERS, RESERVE, STARTERS]);
    expect([shown(), onServer()]).toEqual([before, before]);
  });

  it('says so when it can’t be taken back', async () => {
    const { before, exchange, onServer, shown } = await prepareTeam();
    await demo.control('refuse', { operation: 'roster_update_reserve', message: 'Not now.' });
    jest
      .spyOn(footballSeason(), 'hasPlayed')
      .mockImplementation(() => onServer().starters[FLEX] === '0');
    expect(await exchange()).toBe('Only part of the move was saved. Not now.');
    const half = { ...before, starters: before.starters.with(FLEX, '0') };
    expect([shown(), onServer()]).toEqual([half, half]);
  });

  it('keeps a move that is made meanwhile', async () => {
    const { before, hurt, returning, substitute, ...roster } = await prepareTeam();
    const problems = await Promise.all([roster.exchange(), roster.substituteQuarterback()]);
    expect(problems).toEqual([undefined, undefined]);
    const starters = before.starters.with(0, substitute).with(FLEX, returning);
    const after = { starters, reserve: [hurt] };
    expect([roster.shown(), roster.onServer()]).toEqual([after, after]);
  });

  it('keeps what another device changes meanwhile', async () => {
    const { team, before, returning, substitute, exchange, onServer } = await prepareTeam();
    const send = globalThis.fetch;
    jest
      .spyOn(globalThis, 'fetch')
      .mockImplementationOnce(send)
      .mockImplementationOnce((...request) => {
        const leg = getShownLeg(getState(), team)!;
        const starters = leg.starters?.with(0, substitute);
        dispatch(onLeagueMatchupLegUpdated(team.leagueId, { ...leg, starters }));
        return send(...request);
      });
    await exchange();
    expect(onServer().starters).toEqual(before.starters.with(0, substitute).with(FLEX, returning));
  });

  it('can be made by a commissioner for somebody else', async () => {
    const { before, hurt, returning, exchange, onServer } = await prepareTeam(true);
    expect(await exchange()).toBeUndefined();
    expect(onServer()).toEqual({
      starters: before.starters.with(FLEX, returning),
      reserve: [hurt],
    });
  });
});

describe('a move whose answer does not come', () => {
  const RELOADED = localize(KEYS.feedback.answerLostReloaded);

  it.each([
    ['lose', true],
    ['hang', false],
  ])('shows what the server holds after "%s", and is not sent again', async (fault, isSaved) => {
    const { before, substitute, substituteQuarterback, onServer, shown } = await prepareTeam();
    await demo.control(fault, { operation: STARTERS });
    const { patient } = requestTimeLimits;
    // A lost answer breaks off by itself, and its request has to arrive first.
    if (fault === 'hang') requestTimeLimits.patient = 500;
    const getSent = watchRequests();
    const problem = substituteQuarterback();
    requestTimeLimits.patient = patient;

    expect(await problem).toBe(RELOADED);
    expect(getSent()).toEqual([STARTERS, 'get_league_detail']);
    expect(shown().starters?.[0]).toBe(isSaved ? substitute : before.starters[0]);
    expect(shown()).toEqual(onServer());
  });

  it('stops where it is, and takes back none of its earlier steps', async () => {
    const { hurt, exchange, onServer, shown } = await prepareTeam();
    await demo.control('lose', { operation: RESERVE });
    const getSent = watchRequests();
    expect(await exchange()).toBe(RELOADED);
    expect(getSent()).toEqual([STARTERS, RESERVE, 'get_league_detail']);
    expect(shown()).toEqual({ ...onServer(), reserve: [hurt] });
  });

  it('claims nothing when the server can’t be asked either', async () => {
    const { before, substituteQuarterback, shown } = await prepareTeam();
    await demo.control('refuse', { status: 504, times: 2 });
    expect(await substituteQuarterback()).toMatch(/can’t tell yet whether this was saved/);
    expect(shown()).toEqual(before);
  });

  it('asks to check the connection when the device was offline before', async () => {
    const { before, substituteQuarterback, shown } = await prepareTeam();
    await demo.control('refuse', { status: 504, times: 2 });
    dispatch(updateNetworkState({ type: 'none', isInternetReachable: false }));
    expect(await substituteQuarterback()).toBe(localize(KEYS.loginScreen.offline));
    expect(shown()).toEqual(before);
    dispatch(updateNetworkState({ type: 'wifi', isInternetReachable: true }));
  });
});

it('lets a team over its size exchange with the reserve, and make no other move', async () => {
  const { team, before, hurt, returning, ...moves } = await prepareTeam();
  demo.sandbox.world.leagues.get(team.leagueId)!.league.roster_positions.splice(-3);

  expect(await moves.substituteQuarterback()).toMatch(/too many players/);
  expect(moves.onServer()).toEqual(before);
  expect(await moves.exchange()).toBeUndefined();
  expect(moves.onServer()).toEqual({
    starters: before.starters.with(FLEX, returning),
    reserve: [hurt],
  });
});

it('does not save a refused move along with the next one', async () => {
  const { team, before, hurt, substituteQuarterback, onServer, shown } = await prepareTeam();
  await demo.control('refuse', { operation: 'update_matchup_leg', message: 'Not now.' });
  const problems = await Promise.all([
    substituteQuarterback(),
    dispatch(saveMove(team, place('FLEX', hurt, FLEX), place('BN', '0'))),
  ]);
  expect(problems).toEqual(['Not now.', undefined]);
  const after = { ...before, starters: before.starters.with(FLEX, '0') };
  expect([shown(), onServer()]).toEqual([after, after]);
});

it('shows a saved move after a restart without a connection', async () => {
  const { exchange, onServer, shown } = await prepareTeam();
  await exchange();

  dispatch({ type: 'auth/LOGOUT_COMPLETED' });
  await dispatch(login('ada', 'touchdown1'));
  config.app.base_api_url = 'http://localhost:1';
  await dispatch(initializeApp(false, undefined, jest.fn()));
  expect(shown()).toEqual(onServer());
});
