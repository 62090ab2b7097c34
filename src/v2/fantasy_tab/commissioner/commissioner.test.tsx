/*
 * Tests a commissioner's change to the games that count for a starter, and the notice that a
 * co-owner sees. Two states are in play: `appStore` holds what the app knows, and `session.world`
 * is the sandbox that answers its requests. Some tests read or alter the sandbox to set up a case,
 * then look at the result through the store or the screen.
 */
import { findLeague as findSandboxLeague } from '@sandbox/leagues/state';
import { seasonOf } from '@sandbox/sport/sports';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import {
  chooseGames,
  getLeagueDetail,
  getMyRosterId,
  getTeamOwner,
  reloadTeams,
} from '@/state/league';
import { getNbaWeekKey } from '@/state/score';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { CoOwnerNotice } from '../rosters/co_owner_notice';
import { getOfferedGames } from './selected_games/offered_games';
import { EditNbaLeagueSelectedGamePickScreen } from './selected_games/pick_screen';

const session = liveSession();
const { dispatch, getState } = appStore;
const { lastPosted, toasts } = recordBus();

/**
 * Loads the league with its current week, without which the matchups read below would be missing.
 * The league must have a `leg` and the user a team in it, as both are asserted rather than
 * checked.
 */
async function open(name: string) {
  const { league_id: leagueId, settings, sport } = findLeague(name);
  await dispatch(getLeagueDetail(leagueId, [settings.leg!], false, sport));
  return { leagueId, week: settings.leg!, myRosterId: getMyRosterId(getState(), leagueId)! };
}

describe('a starter’s games', () => {
  beforeEach(() => session.startOnThursday());

  // Opens the pick screen for the first starter of a team that isn't the user's: roster 2 if his
  // own is 1, otherwise roster 1. `leg` is a function so that each call reads the store anew after
  // a save.
  async function showGames() {
    const { leagueId, week, myRosterId } = await open('Hardwood Social');
    const rosterId = myRosterId === 1 ? 2 : 1;
    const leg = () => getState().league.matchupsInLeagueMap[leagueId][week][rosterId];
    const [playerId] = leg().starters!;
    const player = leg().player_map![playerId];
    const props = { leagueId, rosterId, playerId, player };
    renderScreen(<EditNbaLeagueSelectedGamePickScreen {...props} />);
    // Waits for rows such as "ABC @ XYZ (01/05)", which also ensures that the games have been
    // drawn before any is pressed.
    const rows = await screen.findAllByText(/^\w+ (vs|@) \w+ \(\d\d\/\d\d\)$/);
    return { leagueId, week, leg, player, rows };
  }

  it('saves any of them for another’s team, once it is confirmed and allowed', async () => {
    const { leagueId, week, leg, player, rows } = await showGames();
    const { starters, starters_games: before } = leg();
    const { current } = getOfferedGames(getState(), leagueId, week, player);
    // Looks for a game other than the one already chosen, so that saving changes something. Its
    // index also serves for `rows`, which relies on the screen listing the current games first and
    // in the same order.
    const place = current.findIndex(({ gameId }) => gameId !== before?.[player.player_id]);
    // Presses the row, then answers the alert it raises by the index of a button: 0 declines and 1
    // confirms.
    const answer = (button: number) => {
      fireEvent.press(rows[place]);
      return act(async () => lastPosted('alert')!.resolve(button));
    };

    // Declining must send nothing. If it did, a toast would stand before "Not now." in the list
    // checked below.
    await answer(0);
    expect(lastPosted('alert')!.message).toBe(
      `${current[place].label}.  This will generate a message in your league chat.`,
    );
    await session.control('refuse', { operation: 'force_update_matchup_leg', message: 'Not now.' });
    await answer(1);
    await waitFor(() => expect(toasts()).toEqual(['Not now.']));
    // A refused save leaves the stored choice as it was.
    expect(leg().starters_games).toEqual(before);

    await answer(1);
    await waitFor(() => expect(toasts()).toEqual(['Not now.', 'Saved!']));
    // The screen closes with it.
    expect(lastPosted('toast')!.stays).toBe(true);
    // Only this starter's game may differ: the lineup and the games of the other starters must
    // come through unchanged.
    expect(leg()).toMatchObject({
      starters,
      starters_games: { ...before, [player.player_id]: current[place].gameId },
    });
  });

  it('may be one that his former club plays without him', async () => {
    const { leagueId, week, myRosterId: rosterId } = await open('Hardwood Social');
    const season = seasonOf(session.world, findLeague('Hardwood Social'))!;
    const [playerId] = getState().league.matchupsInLeagueMap[leagueId][week][rosterId].starters!;
    // The club he belonged to in his first game of the week. Its schedule is read through a player
    // who is on that club now, and the last game of it is chosen.
    const former = season.teamIn(season.gamesOf(playerId, week)[0], season.players.get(playerId)!);
    const mate = [...season.players.values()].find(({ team }) => team === former)!;
    const { gameId } = season.gamesOf(mate.player_id, week).at(-1)!.fixture;
    // Goes straight to the operation, past the screen, so what is tested is whether the choice is
    // accepted.
    const { errors } = await dispatch(
      chooseGames(leagueId, rosterId, week, { [playerId]: gameId }, true),
    );
    expect(errors).toBeUndefined();
  });

  it('are followed by all those of a club that he has left', async () => {
    const { leagueId, week, player } = await showGames();
    const state = getState();
    const weekKey = getNbaWeekKey(findLeague('Hardwood Social').season, week);
    // Takes another club with at least two games that week. With only one, the test couldn't tell
    // "all its games" from "the game he played".
    const [club, gameIds] = Object.entries(state.score.nbaScoreIdsForTeam[weekKey]).find(
      ([team, ids]) => team !== player.team && ids.length > 1,
    )!;
    // Records a single game for the former club. If that club has games A and B, only A is entered
    // here, yet both must come back as `earlier`.
    const nbaPlayerStatsForPreviousTeamMap = {
      [weekKey]: { [player.player_id]: { [gameIds[0]]: club } },
    };
    // A copy with one map replaced, handed directly to the selector, so the store itself stays as
    // it was.
    const traded = { ...state, player: { ...state.player, nbaPlayerStatsForPreviousTeamMap } };
    const { earlier } = getOfferedGames(traded, leagueId, week, player);
    expect(earlier.map(({ gameId }) => gameId)).toEqual(gameIds);
  });
});

it('tells a co-owner, and no owner, whose team it is', async () => {
  const { leagueId, myRosterId } = await open('Sunday Supper Club');
  // While the user still owns a team of his own, the notice must stay away.
  renderScreen(<CoOwnerNotice leagueId={leagueId} />);
  expect(screen.queryByText(/co-owner/)).not.toBeOnTheScreen();

  const { rosters } = findSandboxLeague(session.world, leagueId);
  const otherId = myRosterId === 1 ? 2 : 1;
  // Gives up the user's own team and makes him co-owner of the other. This happens in the sandbox,
  // so the app learns of it only through `reloadTeams`; the notice, already on screen, then has to
  // appear by itself.
  rosters.get(myRosterId)!.owner_id = null;
  rosters.get(otherId)!.co_owners.push(session.idOf('ada'));
  await act(() => dispatch(reloadTeams(leagueId)));
  const owner = getTeamOwner(getState(), leagueId, otherId)!.display_name;
  expect(await screen.findByText(`You are the co-owner for ${owner}'s team.`)).toBeOnTheScreen();
});
