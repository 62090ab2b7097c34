/*
 * Checks how lineups of different weeks affect each other, with the app's store on one side and
 * the sandbox server's world on the other. Each case starts from `prepareNextWeek`, which arranges
 * the world, loads the present and the next week, and returns a team that points to the next one.
 * Moves are then made through the store or directly on the server, and the result is read from
 * whichever side the case is about.
 */
import { changeLineup } from '@sandbox/leagues/lineup';
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { upToDate } from '@sandbox/leagues/weeks';
import { findPlayer, seasonOf } from '@sandbox/sport/sports';
import { act, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { appStore } from '@/core/store';
import { getLeagueDetail, getMatchupLegs, getMyRosterId } from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { LeagueUserRoster } from './league_user_roster';
import { getShownLeg } from './roster_sections';
import { saveMove } from './slot_move/save_move';

const session = liveSession();
const { dispatch, getState } = appStore;
/**
 * Index of the flex slot in `starters`, which counts from 0.
 */
const FLEX = 6;

/** ada's team, with next week's lineup in the store and nobody locked by his game. */
async function prepareNextWeek() {
  const { league_id: leagueId, settings, sport } = findLeague('Sunday Supper Club');
  const { world } = session;
  const week = settings.leg!;
  const rosterId = getMyRosterId(getState(), leagueId)!;
  const league = findSandboxLeague(world, leagueId);
  const roster = league.rosters.get(rosterId)!;
  // The world is arranged before the store loads it below. No game counts as played, the flex
  // starter is given the status `IR`, and the reserve is emptied so that its place 0 is free for
  // him.
  jest.spyOn(seasonOf(world, { sport })!, 'hasPlayed').mockReturnValue(false);
  const flex = roster.starters[FLEX];
  findPlayer(world, flex)!.injury_status = 'IR';
  roster.reserve = [];
  await dispatch(getLeagueDetail(leagueId, [week], false, sport));
  await dispatch(getMatchupLegs(leagueId, week + 1));
  return {
    team: { leagueId, rosterId, week: week + 1 },
    roster,
    flex,
    spare: roster.players.find(
      (id) => !roster.starters.includes(id) && findPlayer(world, id)?.position === 'QB',
    )!,
    setPresent: (starters: string[]) => changeLineup(world, league, roster, week, starters),
    // Goes through `upToDate`, so that the leg is brought up to date with the world before it is
    // read.
    nextOnServer: () => upToDate(world, league, league.legs.get(week + 1)!.get(rosterId)!).starters,
  };
}

it('shows next week’s lineup as it has followed the present one since the last look', async () => {
  const { team, roster, spare, setPresent } = await prepareNextWeek();
  const [usual] = roster.starters;
  // `with` returns a copy, so the roster's own array is not changed by this call itself.
  setPresent(roster.starters.with(0, spare));
  // The spy must be in place before the render, or the listeners added on mount would not be
  // recorded.
  const listen = jest.spyOn(AppState, 'addEventListener');
  renderScreen(<LeagueUserRoster {...team} />);
  const readPasser = () => getShownLeg(getState(), team)?.starters?.[0];
  await waitFor(() => expect(readPasser()).toBe(spare));

  setPresent(roster.starters.with(0, usual));
  // Plays a trip to the background and back by calling each recorded listener, as no real change
  // of state happens in a test. The return is what has to fetch the lineup again.
  for (const state of ['background', 'active'] as const)
    act(() => {
      for (const [, tell] of listen.mock.calls) tell(state);
    });
  await waitFor(() => expect(readPasser()).toBe(usual));
  screen.unmount();
});

it('leaves no gap in the present lineup by a move made in another week', async () => {
  const { team, roster, flex } = await prepareNextWeek();
  const from = { slotPosition: 'FLEX', playerId: flex, slotIndex: FLEX };
  const to = { slotPosition: 'IR', playerId: '0', slotIndex: 0 };
  // The dispatch resolves to the reason for the refusal, which names the present week, one before
  // the team's. The next line makes sure that the server still has him in his slot.
  expect(await dispatch(saveMove(team, from, to))).toMatch(`starts in week ${team.week - 1}.`);
  expect(roster.starters[FLEX]).toBe(flex);
});

it('keeps the rest of a planned lineup when one of its starters goes on the reserve', async () => {
  const { team, roster, flex, spare, nextOnServer } = await prepareNextWeek();
  const place = (slotPosition: string, playerId: string, slotIndex = 0) => ({
    slotPosition,
    playerId,
    slotIndex,
  });
  // The spare is a quarterback from outside the lineup, so he fits slot 0. This makes next week's
  // lineup differ from the present one.
  await dispatch(saveMove(team, place('QB', roster.starters[0]), place('BN', spare)));
  const planned = nextOnServer();
  expect(planned[0]).toBe(spare);

  const present = { ...team, week: team.week - 1 };
  await dispatch(saveMove(present, place('FLEX', flex, FLEX), place('IR', '0')));
  // Exactly one place may change: the flex slot becomes `0`, the id of an empty place, while the
  // planned quarterback stays. Had the present lineup been copied over whole, slot 0 would hold
  // the usual starter again.
  expect(nextOnServer()).toEqual(planned.with(FLEX, '0'));
});
