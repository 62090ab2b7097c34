/*
 * Drives the player's sheet and a league's bundle footer through the app store and a demo world.
 * The tests share one session, and each dispatches getAppInfo before it renders anything. Entries
 * of other people are written straight into the world by shareEntry, which has to happen before
 * the screen that depends on them is rendered. The first two tests look at what is on screen,
 * while the last reads the slip itself and answers a question posted on the message bus.
 */
import { buildEntry } from '@sandbox/picks/entries';
import { linesOf } from '@sandbox/picks/market';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import type { Demo } from '@/navigation';
import { findOption, type LineGroup } from '@/rules/picks';
import { getMyRosterId, getUsersInLeague } from '@/state/league';
import { setProxiedLocation } from '@/state/location';
import { getAppInfo } from '@/state/preference';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press } from '@/test/user';
import { entrySlip } from '../slip/entry_slip';
import { OverUnderTeamBundlePromoFooter } from './over_under_team_bundle_promo_footer';
import { PicksPlayerProjection } from './picks_player_projection';
import { pickedPlayer } from './screens.tour';

const session = liveSession();
const { lastPosted } = recordBus();

/** Ben plays that line, and tells the league. */
function shareEntry(leagueId: string, group: LineGroup) {
  const { world, person } = session;
  const picks = { amount: 10, created: world.now() };
  // Only the first option of the group is played, so the entry holds a single pick.
  const entry = buildEntry(world, person('ben'), [group.options[0]], picks);
  // The league id goes onto a copy, which is filed under the entry's own id. Without a league_id
  // the entry wouldn't be tied to this league.
  world.parlays.set(entry.parlay_id, { ...entry, league_id: leagueId });
}

it('leaves the side to the user, who can take it back and choose another line', async () => {
  await appStore.dispatch(getAppInfo());
  const player = await pickedPlayer('nfl', 'QB')(appStore as unknown as Demo);
  await renderScreen(<PicksPlayerProjection {...player} onClose={() => {}} />);
  await screen.findByRole('checkbox', { name: 'OVER' });
  expect(screen.queryByText('PLAY THIS LINE')).toBeNull();
  const isChosen = (side: string) =>
    screen.getByRole('checkbox', { name: side }).props.accessibilityState?.checked;

  press('OVER', 'checkbox');
  press('UNDER', 'checkbox');
  // The two boxes act as one choice: pressing UNDER after OVER unchecks OVER, without a second
  // press on it.
  expect([isChosen('OVER'), isChosen('UNDER')]).toEqual([false, true]);
  expect(screen.getByText('PLAY THIS LINE')).toBeOnTheScreen();
  // A press on the side that is already chosen takes it back, and the play button goes with it.
  press('UNDER', 'checkbox');
  expect(screen.queryByText('PLAY THIS LINE')).toBeNull();

  // Going to another line must not bring a side along: the button stays away until a side of the
  // new line is pressed.
  press(/Rush Yds$/);
  expect(screen.queryByText('PLAY THIS LINE')).toBeNull();
  press('UNDER', 'checkbox');
  expect(screen.getByText('PLAY THIS LINE')).toBeOnTheScreen();
});

it('shows who else in the league has a line', async () => {
  const { dispatch } = appStore;
  await dispatch(getAppInfo());
  const demo = appStore as unknown as Demo;
  const player = await pickedPlayer('nfl', 'QB')(demo);
  const { world } = session;
  // The shared entry has to be on a line of the very player whose sheet is opened, so the lines of
  // all others are left out.
  const groups = linesOf(world, 'nfl').filter(({ subject_id }) => subject_id === player.playerId);
  const ben = session.idOf('ben');
  // Whichever league has Ben as a member will do, but the demo world must hold at least one.
  const league = [...world.leagues.values()].find(({ members }) => members.has(ben))!;
  const leagueId = league.league.league_id;
  shareEntry(leagueId, groups[0]);
  await dispatch(getUsersInLeague(leagueId));

  await renderScreen(<PicksPlayerProjection {...player} leagueId={leagueId} onClose={() => {}} />);
  await screen.findByRole('checkbox', { name: 'OVER' });
  // The choice of a side makes way for the row of lines.
  fireEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1)!);
  expect(await screen.findByLabelText('Who has this pick')).toBeOnTheScreen();
});

it('makes an entry of eight of the user’s own team, where its league shares entries', async () => {
  // By night, the days of which lines are shown leave out two of the team.
  await session.startOnThursday();
  const { dispatch, getState } = appStore;
  await dispatch(getAppInfo());
  dispatch(setProxiedLocation('CA_US'));
  const { league_id: leagueId } = findLeague('Sunday Supper Club');
  // The first NFL line is enough, whoever it is about: the league only needs an entry that is
  // shared.
  shareEntry(leagueId, linesOf(session.world, 'nfl')[0]);

  await renderScreen(<OverUnderTeamBundlePromoFooter leagueId={leagueId} sport="nfl" />);
  await screen.findByText(/^GO 8 \/ 8, WIN [\d.]+X!$/);
  press('GO!');
  await waitFor(() => expect(entrySlip.read().numPlayers).toBe(8));
  const { lineGroupsMap, lineIdsMap } = entrySlip.read();
  const { players } =
    getState().league.rostersInLeagueMap[leagueId][getMyRosterId(getState(), leagueId)!];
  // Each line on the slip must be about a player of the user's own roster and carry the id of its
  // over option.
  for (const [key, group] of Object.entries(lineGroupsMap)) {
    expect(players).toContain(group.subject_id);
    expect(lineIdsMap[key]).toBe(findOption(group, 'over')?.line_id);
  }

  // What is on the slip already gives way only after a yes.
  const [[key, lineId]] = Object.entries(lineIdsMap);
  // Cuts the slip down to one of the eight lines, so that the next press finds it neither empty
  // nor full. The count must stay at 1 until the question is answered.
  const one = { lineGroupsMap: { [key]: lineGroupsMap[key] }, lineIdsMap: { [key]: lineId } };
  entrySlip.read().setSlipState(one);
  press('GO!');
  expect(entrySlip.read().numPlayers).toBe(1);
  // The yes is given by calling onConfirm of the last posted modal. It runs inside act so that the
  // updates it sets off are done before the slip is read again.
  await act(async () => lastPosted('global_modal')!.modalParams.onConfirm());
  expect(entrySlip.read().numPlayers).toBe(8);
});
