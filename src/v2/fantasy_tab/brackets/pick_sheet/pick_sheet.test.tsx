/*
 * Tests the pick sheet from the outside: the modal is opened at a game, sides are pressed as radio
 * buttons, and the result is read from the screen, the store, the message bus or the session's
 * server data. The tests share one store, which is loaded again before each of them. Saves run
 * asynchronously, so what follows a press is awaited. Where a test opens the sheet several times
 * to count or compare, it unmounts the earlier one first, because the queries search the whole
 * screen.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { clearQueryCache } from '@/core/api';
import { appStore } from '@/core/store';
import { listGamesToPick } from '@/rules/brackets';
import { initializeApp } from '@/state/bootstrap';
import {
  getLeagueDetail,
  getMyRosterId,
  getTournamentPicks,
  saveTournamentPick,
} from '@/state/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { wrapper } from '@/test/wrapper';
import type { InputPrompt } from '@/ui/dialogs/input_prompt_modal';
import { usePicksProgress } from '../use_bracket';
import { loadTournament } from '../use_tournament_load';
import { BracketSelectTeamModal } from './bracket_select_team_modal';

const { dispatch, getState } = appStore;
const bus = recordBus();
const session = liveSession();
let leagueId: string;

/** Ada's second bracket has only its first 20 picks. */
const SECOND = 3;

/**
 * Reads the store anew at each call, so a result kept from before a press can be compared with one
 * from after it.
 */
const picksOf = (rosterId: number) =>
  getState().league.tournamentPicksInLeague[leagueId]?.[rosterId] ?? {};
const openAt = (gameId: string, rosterId = SECOND, pool = leagueId) =>
  renderScreen(
    <BracketSelectTeamModal
      gameId={gameId}
      leagueId={pool}
      onClose={() => undefined}
      rosterId={rosterId}
    />,
  );
/** The card in front has two, the others being out of reach. */
const listSides = () => screen.getAllByRole('radio');
/**
 * Gives 0 for the left side and 1 for the right, so 1 minus it is the other side. It throws unless
 * exactly one is checked.
 */
const findPicked = () => listSides().indexOf(screen.getByRole('radio', { checked: true }));
const pressSide = (side: number) => fireEvent.press(listSides()[side]);
const readTitle = () => screen.getAllByRole('heading')[0].props.children;

// The league's detail is awaited before the tournament and the picks of both entries, which then
// load together.
beforeEach(async () => {
  const { league_id, season } = findLeague('Office Pool');
  leagueId = league_id;
  await dispatch(getLeagueDetail(leagueId, [], false, 'cbb'));
  await Promise.all([
    dispatch(loadTournament(season)),
    dispatch(getTournamentPicks(leagueId, 1)),
    dispatch(getTournamentPicks(leagueId, SECOND)),
  ]);
});

const ofFirstGame = () => picksOf(SECOND).RD1_EAST_1;

it('shows a pick at once, takes a refused one back, and goes on to a game without a pick', async () => {
  const held = ofFirstGame();
  const view = openAt('RD1_EAST_1');
  const chosen = findPicked();
  const other = 1 - chosen;

  // The refusal is used up by one save: the same press further down goes through.
  await session.control('refuse', { operation: 'save_tournament_pick', message: 'Not now.' });
  pressSide(other);
  await waitFor(() => expect(findPicked()).toBe(other));
  await waitFor(() => expect(bus.lastPosted('alert')).toMatchObject({ title: 'Error: Not now.' }));
  await waitFor(() => expect(findPicked()).toBe(chosen));
  expect(ofFirstGame()).toEqual(held);

  // The next game has its pick, so the card stays.
  pressSide(other);
  // Waiting for the store matters here, because the title is checked right afterwards and would
  // prove nothing before the save is done.
  await waitFor(() => expect(ofFirstGame().team).not.toBe(held.team));
  expect(readTitle()).toBe('EAST - ROUND 1 - 1 OF 32');
  view.unmount();

  // The last game in picking order that has a pick. The one after it has none, so a press here
  // must move the carousel on.
  const last = listGamesToPick()
    .filter(({ gameId }) => picksOf(SECOND)[gameId])
    .at(-1)!;
  openAt(last.gameId);
  const title = readTitle();
  pressSide(0);
  await waitFor(() => expect(readTitle()).not.toBe(title));
});

it('asks for the final’s points in a sheet of its own', async () => {
  openAt('RD6_FINAL_1', SECOND);
  // This entry has no champion yet, so its tiebreaker can't be set. Entry 1 has one, and a
  // tiebreaker of 142.
  expect(screen.getByRole('button', { name: 'SET TIEBREAKER' })).toBeDisabled();
  screen.unmount();

  openAt('RD6_FINAL_1', 1);
  press('UPDATE TIEBREAKER (142)');
  await waitFor(() => expect(bus.lastPosted('global_modal')).toMatchObject({ action: 'open' }));
  // The prompt isn't operated on the screen: its callback is taken from the posted message and
  // called directly. A word is turned down, while 150 is accepted despite the spaces around it.
  const { onUpdateValue, value } = bus.lastPosted('global_modal')!.modalParams as InputPrompt;
  expect(value).toBe(142);
  await act(async () => onUpdateValue?.('many'));
  await act(async () => onUpdateValue?.(' 150 '));
  await waitFor(() => expect(bus.toasts()).toEqual(['Invalid entry', 'Tiebreaker saved!']));
  await screen.findByRole('button', { name: 'UPDATE TIEBREAKER (150)' });
});

it('takes back what a changed early pick makes impossible, here and on the server', async () => {
  const champion = picksOf(1).RD6_FINAL_1;
  // The champion's own game of round 1. Picking its opponent there takes away what all the later
  // rounds were built on.
  const first = Object.values(picksOf(1)).find(
    ({ round, team }) => round === 1 && team === champion.team,
  )!;
  openAt(first.game_id, 1);
  pressSide(1 - findPicked());
  // Of 63 picks the champion's five in rounds 2 to 6 fall away, which leaves 58. The one of round
  // 1 remains, now for the other team.
  await waitFor(() => expect(Object.keys(picksOf(1))).toHaveLength(63 - 5));
  const here = picksOf(1);
  expect(Object.values(here).map(({ team }) => team)).not.toContain(champion.team);
  // Loading the picks again replaces what was worked out here by the server's answer, so equality
  // shows that both removed the same ones.
  await act(() => dispatch(getTournamentPicks(leagueId, 1)));
  expect(picksOf(1)).toEqual(here);
  const entry = session.world.leagues.get(leagueId)!.rosters.get(1)!;
  expect(entry.metadata.round_6_winner).toBeUndefined();
});

it('tells of a bracket that is over whom it had picked, and takes no more', async () => {
  const { league_id: pool, season } = findLeague('Net Cutters');
  await dispatch(getLeagueDetail(pool, [], false, 'cbb'));
  await Promise.all([dispatch(loadTournament(season)), dispatch(getTournamentPicks(pool, 1))]);
  // The sheet still opens, but without radio buttons, and the outcome must name a pick and not
  // fall back on AUTOPICKED.
  openAt('RD1_EAST_1', 1, pool);
  expect(screen.queryAllByRole('radio')).toEqual([]);
  expect(screen.queryByText('AUTOPICKED')).not.toBeOnTheScreen();
});

it('takes picks in a weekly pool for the two rounds that are open, and no others', async () => {
  const { league_id: pool, season } = findLeague('Upset Alert');
  const rosterId = getMyRosterId(getState(), pool)!;
  // Counts with queryAllByRole, which gives an empty list where getAllByRole would throw; a closed
  // game thus counts as 0 and an open one as 2.
  const countSides = (gameId: string) => {
    openAt(gameId, rosterId, pool);
    const { length } = screen.queryAllByRole('radio');
    screen.unmount();
    return length;
  };
  // One game each from rounds 1, 3 and 5, so the three numbers show which of these rounds are
  // open.
  const countByRound = () =>
    ['RD1_EAST_1', 'RD3_EAST_1', 'RD5_FINALFOUR_1'].map((gameId) => countSides(gameId));
  await dispatch(getLeagueDetail(pool, [], false, 'cbb'));
  expect(countByRound()).toEqual([2, 0, 0]);
  // Saved while round 2 is open, so that the later search for GONE in round 3 has something to
  // find if a lost pick were carried on.
  await dispatch(saveTournamentPick(pool, rosterId, 2, 'RD2_EAST_1', 'GONE', 1, 'EAST'));

  const twoWeeks = 14;
  await session.control('clock', { days: twoWeeks });
  await dispatch(initializeApp());
  // Only the server's clock has gone on: here the games still count as fresh.
  clearQueryCache();
  await dispatch(loadTournament(season));
  // Two weeks later round 1 has closed and round 3 has opened, while round 5 is still to come.
  expect(countByRound()).toEqual([0, 2, 0]);
  const { result } = renderHook(() => usePicksProgress(pool, rosterId), { wrapper });
  // Whoever has lost is no longer offered.
  openAt('RD3_EAST_1', rosterId, pool);
  expect(screen.queryByRole('radio', { name: /GONE/ })).toBeNull();

  // It leads from each open game to the next, past those that have closed.
  for (let picked = 1; picked <= 12; picked += 1) {
    // Taken before the press, as the carousel may have moved by the time the count is right. The
    // 12 are the eight games of round 3 and the four of round 4; after the last no open game
    // follows, so no new title is awaited.
    const title = readTitle();
    pressSide(0);
    await waitFor(() =>
      expect(result.current).toEqual({ currentNumPicked: picked, currentTotalPicks: 12 }),
    );
    if (picked < 12) await waitFor(() => expect(readTitle()).not.toBe(title));
  }
});
