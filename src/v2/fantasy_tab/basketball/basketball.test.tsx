/*
 * Tests how a basketball game is picked or locked for a player, and what screens, store and
 * simulated server hold afterwards. The session starts anew before each test; a test then usually
 * opens a league by name and acts through rendered components or dispatched operations. Reading
 * the store's matchup beside the server's own leg tells a change that is merely shown from one
 * that is saved. Faults are set by naming an operation, and must be set before the request they
 * are meant to hit.
 */
import { pointsIn } from '@sandbox/leagues/scoring';
import { Faults } from '@sandbox/server/faults';
import { seasonOf } from '@sandbox/sport/sports';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { abandonRequests, requestTimeLimits } from '@/core/api';
import { appStore } from '@/core/store';
import { loadLines } from '@/features/players/list/ranking/load_lines';
import { ScoreBreakdown } from '@/features/scores/breakdown/score_breakdown';
import type { PlayerGame } from '@/rules/basketball/counted_game';
import {
  getLeagueDetail,
  getLeaguePlayersStatus,
  getMyRosterId,
  getPlayerGames,
  getRosterTotalProjection,
  updateMatchupLeg,
} from '@/state/league';
import { areGamesHeld, getGameStatsRest } from '@/state/score';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { sumOf } from '@/utils/numbers';
import { RosterMatchup } from '../matchups/roster_matchup';
import { loadWeek } from '../matchups/weeks/use_league_week';
import { LeagueUserRoster } from '../rosters/league_user_roster';
import { LeagueSelectableRosterDrop } from '../rosters/pickers/league_selectable_roster_drop';
import { NbaPlayerGameStatText } from './nba_player_game_stat_text';
import { NbaPlayerPickGameModal } from './pick_sheet/nba_player_pick_game_modal';
import { saveGameChoice } from './save_game_choice';
import { NbaGamePickTutorial } from './tutorial/nba_game_pick_tutorial';

const session = liveSession();
const { dispatch, getState } = appStore;
const { posted } = recordBus();

beforeEach(() => session.startOnThursday());

/**
 * Texts of the toasts shown so far, oldest first. The list grows during a test, so a later
 * expectation repeats the earlier texts.
 */
const toasts = () =>
  posted
    .filter(({ type, action }) => type.startsWith('toast') && action === 'show')
    .map(({ text }) => text);
/**
 * Presses the first match, as several players can have a button of the same name. With no match
 * getAllByRole throws, so a missing button fails the test.
 */
const press = (name: string | RegExp, role = 'button') =>
  fireEvent.press(screen.getAllByRole(role as 'button', { name })[0]);

/**
 * Loads the league's current week into the store and returns two readers, one for the store and
 * one for the server. Both look afresh at each call, so a value needed for a later comparison has
 * to be kept before acting.
 */
async function open(name: string) {
  const { league_id: leagueId, settings } = findLeague(name);
  const week = settings.leg!;
  await dispatch(getLeagueDetail(leagueId, [week], false, 'nba'));
  const rosterId = getMyRosterId(getState(), leagueId)!;
  // Gives undefined for a week whose matchups the store has not loaded.
  const shown = (ofWeek = week) =>
    getState().league.matchupsInLeagueMap[leagueId][ofWeek]?.[rosterId];
  const saved = (ofWeek = week) =>
    session.world.leagues.get(leagueId)!.legs.get(ofWeek)!.get(rosterId)!;
  return { leagueId, week, rosterId, shown, saved };
}

it('shows picks at once beside the others, saves two quick ones, and takes a refused one back', async () => {
  const { leagueId, week, rosterId, shown, saved } = await open('Hardwood Social');
  renderScreen(<LeagueUserRoster leagueId={leagueId} rosterId={rosterId} week={week} />);
  await screen.findAllByText(/^Final [WL] /);
  const before = shown();
  const countChoices = () => Object.keys(shown().starters_games!).length;
  // Takes an index as `at` does: 0 is the first starter's button and -1 the last one's.
  const pick = (index: number) => fireEvent.press(screen.getAllByTestId('open-game').at(index)!);

  // The refusal is spent on one request: the two picks further down go through without lifting it.
  await session.control('refuse', { operation: 'update_matchup_leg', message: 'Not now' });
  pick(0);
  // Nothing is awaited between the press and this line, so the pick has to be in the store before
  // the server answers.
  expect(shown().starters_games).not.toEqual(before.starters_games);
  // A pick may replace a choice or add one, but the choices of the other starters must not vanish
  // meanwhile.
  expect(countChoices()).toBeGreaterThanOrEqual(Object.keys(before.starters_games!).length);
  await waitFor(() => expect(toasts()).toEqual(['Not now']));
  expect(shown()).toEqual(before);

  // The second pick follows without waiting for the first to be answered. Were each save to send
  // only what the server had confirmed, or each answer to overwrite the store, one of the two
  // would be lost.
  pick(0);
  pick(-1);
  const wanted = shown().starters_games;
  await waitFor(() => expect(toasts()).toEqual(['Not now', 'Pick Saved!', 'Pick Saved!']));
  expect([shown().starters_games, saved().starters_games]).toEqual([wanted, wanted]);
  expect(saved().starters).toEqual(before.starters);

  const player = shown().player_map![before.starters![0]];
  const clubs = getPlayerGames(getState(), { leagueId, week, player }).games.map(
    ({ team }) => team,
  );
  // This starter changed clubs within the week: his first game was for another club than his
  // present one, his second for the present one. Both belong in his list.
  expect(clubs.map((club) => club === player.team).slice(0, 2)).toEqual([false, true]);
});

it('never touches the lineup with a pick that comes before it, or whose answer is lost', async () => {
  const { leagueId, week, rosterId, shown, saved } = await open('Hardwood Social');
  const { starters } = shown();
  const playerId = starters![1];
  // Two weeks ahead, a leg that the store does not hold yet, as the check below confirms.
  const ahead = week + 2;
  const place = { leagueId, rosterId, week: ahead, playerId };
  const season = seasonOf(session.world, findLeague('Hardwood Social'))!;
  const [first, second] = season.gamesOf(playerId, ahead).map(({ fixture }) => fixture.gameId);
  expect(shown(ahead)).toBeUndefined();

  // The save has to read the leg before it can write it. With that read refused it gives up and
  // returns false, and the server's choices stay empty.
  await session.control('refuse', { operation: 'matchup_legs' });
  expect(await dispatch(saveGameChoice(place, first))).toBe(false);
  expect(saved(ahead).starters_games).toEqual({});

  expect(await dispatch(saveGameChoice(place, first))).toBe(true);
  // Here the update reaches the server and only its answer goes missing. The result of the save is
  // therefore left unchecked, and what counts is that store and server both end up with the second
  // game and the untouched lineup.
  await session.control('lose', { operation: 'update_matchup_leg' });
  await dispatch(saveGameChoice(place, second));
  for (const leg of [shown(ahead), saved(ahead)]) {
    expect(leg).toMatchObject({ starters, starters_games: { [playerId]: second } });
  }
});

it('leaves the lineup as the server has it: after a refused move, an unheard one, and in silence', async () => {
  const { leagueId, week, rosterId, shown, saved } = await open('Hardwood Social');
  const starters = [...saved().starters];
  const playerId = starters[1];
  const season = seasonOf(session.world, findLeague('Hardwood Social'))!;
  const { gameId } = season.gamesOf(playerId, week).at(-1)!.fixture;
  const pick = () => dispatch(saveGameChoice({ leagueId, rosterId, week, playerId }, gameId));
  const expectLineup = (ids: string[]) =>
    expect([shown().starters, saved().starters]).toEqual([ids, ids]);
  // A lineup that differs in one place: '0' replaces the first starter without a chosen game. Some
  // starter must lack a choice, since an index of -1 would make `with` replace the last one.
  const moved = starters.with(
    starters.findIndex((id) => !saved().starters_games[id]),
    '0',
  );

  // The move is not awaited, so the pick starts while the store may still show a lineup that the
  // server is about to refuse. The pick must not carry that lineup along.
  await session.control('refuse', { operation: 'update_matchup_leg' });
  dispatch(updateMatchupLeg(leagueId, rosterId, week, week, moved));
  expect(await pick()).toBe(true);
  expectLineup(starters);

  // Changes the server's own leg behind the store's back, like a move made elsewhere that was
  // never heard of. The next pick has to keep it and bring it into the store.
  saved().starters = moved;
  expect(await pick()).toBe(true);
  expectLineup(moved);

  // The limits live in one shared object that is changed in place, so a copy is kept to put them
  // back for the tests that follow.
  const limits = { ...requestTimeLimits };
  Object.assign(requestTimeLimits, { POST: 2000, patient: 2000 });
  // Silence is tried at both steps of a save, first when the lineup is read and then when the
  // update is sent. Either way the pick reports false and the lineup stays as it was.
  for (const operation of ['matchup_legs_raw', 'update_matchup_leg']) {
    await session.control('hang', { operation });
    expect(await pick()).toBe(false);
    expectLineup(moved);
  }
  Object.assign(requestTimeLimits, limits);
});

it('shows what the server holds when a pick reaches it too late, behind a later move', async () => {
  const { leagueId, week, rosterId, shown, saved } = await open('Hardwood Social');
  await session.followLeague(leagueId);
  const starters = [...saved().starters];
  const playerId = starters[1];
  const season = seasonOf(session.world, findLeague('Hardwood Social'))!;
  const { gameId } = season.gamesOf(playerId, week).at(-1)!.fixture;
  // Counts from the end, unlike the test above, to find a starter without a choice whose place is
  // set to '0'.
  const moved = starters.with(
    starters.findLastIndex((id) => !saved().starters_games[id]),
    '0',
  );
  // The pick is held up on its way until the test lets it through.
  let letThrough: (() => void) | undefined;
  // Stands in for the server's fault check. At the first lineup update it restores the real
  // method, so that the later move passes freely, and then keeps this one request waiting. Other
  // requests go on at once.
  const road = jest.spyOn(Faults.prototype, 'meet').mockImplementation(async (names) => {
    if (names.includes('update_matchup_leg')) {
      road.mockRestore();
      await new Promise<void>((resolve) => {
        letThrough = resolve;
      });
    }
    return undefined;
  });

  const choice = dispatch(saveGameChoice({ leagueId, rosterId, week, playerId }, gameId));
  // The pick must have reached the server's side before requests are abandoned; given up any
  // earlier, it would never arrive late.
  await waitFor(() => expect(letThrough).toBeDefined());
  abandonRequests();
  expect(await choice).toBe(false);
  // Saved while the pick is still held up, so for now both sides agree on the newer lineup.
  await dispatch(updateMatchupLeg(leagueId, rosterId, week, week, moved));
  expect([shown().starters, saved().starters]).toEqual([moved, moved]);

  // The late pick now writes the lineup it was sent with, which undoes the move on the server. The
  // store has to follow, in the matchup as well as in the roster, though the client had given that
  // request up.
  letThrough?.();
  await waitFor(() => {
    const roster = getState().league.rostersInLeagueMap[leagueId][rosterId];
    expect([saved().starters, shown().starters, roster.starters]).toEqual([
      starters,
      starters,
      starters,
    ]);
    expect(shown().starters_games).toEqual(saved().starters_games);
  });
});

it('expects nothing of a player in a game that a commissioner chose and that he is not in', async () => {
  const { leagueId, week, saved } = await open('Hardwood Social');
  const state = session.world.leagues.get(leagueId)!;
  const [playerId] = saved().starters;
  const season = seasonOf(session.world, state.league)!;
  const own = season.gamesOf(playerId, week);
  // The week's last game that is not one of his own; choosing it stands for the commissioner's odd
  // choice.
  const other = season.games.findLast((game) => game.week === week && !own.includes(game))!;
  const choices = { [playerId]: other.fixture.gameId };
  expect(pointsIn(session.world, state, week, 'proj', choices)(playerId)).toBe(0);
});

it.each(['Hardwood Social', 'Paint Job'])(
  'projects the starters of %s by the games that count, chosen or not',
  async (name) => {
    const { leagueId, week, rosterId, saved } = await open(name);
    renderScreen(<LeagueUserRoster leagueId={leagueId} rosterId={rosterId} week={week} />);
    const { starters, starters_games: choices } = saved();
    const projected = pointsIn(
      session.world,
      session.world.leagues.get(leagueId)!,
      week,
      'proj',
      choices,
    );
    // Makes sure that some starters have no choice, or the case of unchosen games would go
    // untested.
    expect(Object.keys(choices).length).toBeLessThan(starters.length);
    // The projection is read until it settles. A precision of 1 allows a difference below 0.05,
    // enough for rounding in the sums.
    await waitFor(() =>
      expect(getRosterTotalProjection(getState(), leagueId, starters, week)).toBeCloseTo(
        sumOf(starters.map(projected)),
        1,
      ),
    );
  },
);

it('lets a starter be dropped until the game that counts for him has begun', async () => {
  const { leagueId, week, shown } = await open('Hardwood Social');
  await dispatch(loadWeek(leagueId, week));
  const onChange = jest.fn();
  const userId = session.idOf('ada');
  renderScreen(
    <LeagueSelectableRosterDrop
      leagueId={leagueId}
      userId={userId}
      onChange={onChange}
      disablePlayedPlayers
      week={week}
    />,
  );
  await screen.findAllByText(/\d+ PTS/);
  // The first has picked a game that has begun; the second has played too, but not in his.
  const rows = await screen.findAllByRole('checkbox');
  for (const row of rows.slice(0, 2)) fireEvent.press(row);
  // Two rows are pressed but a single call is expected, with the second starter alone: the press
  // on the first must not even report an empty selection.
  expect(onChange.mock.calls.map(([ids]) => ids)).toEqual([[shown().starters![1]]]);
});

it('saves a pick of the sheet, unless the sheet closes first', async () => {
  const { leagueId, week, shown, saved } = await open('Hardwood Social');
  const { starters, starters_games: before, player_map } = shown();
  // A starter without a choice, so that whatever gets saved for him comes from this test.
  const playerId = starters!.find((id) => !before![id])!;
  const show = async () => {
    const player = player_map![playerId];
    renderScreen(
      <NbaPlayerPickGameModal
        leagueId={leagueId}
        week={week}
        player={player}
        onClose={jest.fn()}
      />,
    );
    return screen.findAllByRole('radio', { disabled: false });
  };

  // The first tap marks its game at once, but the sheet is unmounted before that pick is saved.
  // Exactly one toast at the end shows that only the tap in the second sheet counted.
  fireEvent.press((await show())[0]);
  screen.getByRole('radio', { checked: true });
  screen.unmount();
  fireEvent.press((await show()).at(-1)!);
  await waitFor(() => expect(toasts()).toEqual(['Pick Saved!']));
  const { games } = getPlayerGames(getState(), { leagueId, week, player: player_map![playerId] });
  expect(saved().starters_games).toEqual({ ...before, [playerId]: games.at(-1)!.gameId });
});

it('locks a played game in a matchup after asking, and explains one that can’t be', async () => {
  const { leagueId, week, rosterId, saved } = await open('Paint Job');
  const locks = Object.keys(saved().starters_games).length;
  // They tell which games of a starter can't be locked; those of the bench are marked without them.
  await dispatch(getLeaguePlayersStatus(leagueId));
  renderScreen(<RosterMatchup hideTooltips leagueId={leagueId} rosterId1={rosterId} week={week} />);
  await screen.findAllByLabelText(/ineligible/);

  // Presses the button of every starter not yet locked: those with a game to lock open the
  // question, the others answer with the toast.
  for (const button of screen.getAllByRole('button', { name: 'LOCK-IN' })) fireEvent.press(button);
  expect(toasts()).toContain('Lock-in after a game is played');
  press('LOCK');
  await waitFor(() => expect(toasts()).toContain('Points Locked!'));
  expect(Object.keys(saved().starters_games)).toHaveLength(locks + 1);
  press('Locked in');
  expect(toasts().at(-1)).toBe('Locked-in games cannot be changed');

  // Closes the questions that are still open. The query variant returns an empty list when there
  // are none, where getAllByRole would throw.
  for (const cancel of screen.queryAllByRole('button', { name: 'CANCEL' })) fireEvent.press(cancel);
  press(/ineligible/, 'tab');
  press('Lock-in ineligible');
  // The breakdown is only announced on the bus and not drawn here, so the test renders it itself
  // with the announced parameters.
  const { modalParams } = posted.findLast(({ type }) => type === 'global_modal')!;
  screen.unmount();
  renderScreen(<ScoreBreakdown {...modalParams} onClose={jest.fn()} />);
  screen.getByText('GAME IS INELIGIBLE FOR LOCK-IN');
});

it('takes a week for incomplete until it is known which games can’t be locked', async () => {
  const { leagueId, week } = await open('Paint Job');
  await session.control('refuse', { operation: 'league_players' });
  const load = () => dispatch(loadWeek(leagueId, week));
  // The loads run one after the other: the refused one reports false, and the repeat succeeds
  // because the week was not marked as complete.
  expect([await load(), await load()]).toEqual([false, true]);
});

it('opens the tutorial by itself until it has been gone through', async () => {
  renderScreen(<NbaGamePickTutorial leagueId={findLeague('Paint Job').league_id} />);
  await screen.findByText('First, schedule a draft');
  // Counting the opening step as 0, seven presses lead to step 7. One forward and two back lead to
  // step 6, and six more to step 12, where Done replaces Next.
  for (let step = 0; step < 7; step += 1) press('Next');
  screen.getByText('for each of your starters');
  press('Next');
  press('Back');
  press('Back');
  screen.getByText('important thing...');
  for (let step = 0; step < 6; step += 1) press('Next');
  // The asynchronous act lets the work that Done starts finish before the store is read.
  await act(async () => press('Done'));
  expect(getState().onboarding.hasViewedNbaOnboarding).toBe(true);
});

it('keeps a week’s games while last season’s statistics of that week are looked at', async () => {
  const { leagueId, week, rosterId } = await open('Hardwood Social');
  await dispatch(loadWeek(leagueId, week));
  const [player] = Object.values(
    getState().league.rostersInLeagueMap[leagueId][rosterId].player_map!,
  );
  const listGames = () => getPlayerGames(getState(), { leagueId, week, player: player! }).games;
  const before = listGames();
  // Two empty lists would be equal as well, so the comparison at the end needs games to begin
  // with.
  expect(before.length).toBeGreaterThan(0);

  const { season } = findLeague('Hardwood Social');
  const lastSeason = {
    statType: 'stats',
    period: week,
    season: String(Number(season) - 1),
  } as const;
  await dispatch(loadLines({ listType: 'leaders', sport: 'nba', leagueId }, lastSeason));
  // Waits until last season's games of the same week number are really in the store. Compared any
  // sooner, the lists would agree before anything could have mixed them up.
  await waitFor(() =>
    expect(
      areGamesHeld(getState(), {
        sport: 'nba',
        season: lastSeason.season,
        seasonType: 'regular',
        week,
      }),
    ).toBe(true),
  );
  expect(listGames()).toEqual(before);
});

it('counts none of a player’s present club’s games for a week before he joined it', async () => {
  const { leagueId, week } = await open('Paint Job');
  const season = seasonOf(session.world, findLeague('Paint Job'))!;
  // Players with a game this week for another club than their present one, hence traded during the
  // week.
  const traded = [...season.players.values()].filter(({ player_id: id, team }) =>
    season.gamesOf(id, week).some((game) => season.teamIn(game, season.players.get(id)!) !== team),
  );
  // Without a traded player the loop below would check nothing and still pass.
  expect(traded.length).toBeGreaterThan(0);
  const earlier = week - 3;
  await dispatch(loadWeek(leagueId, earlier));
  for (const player of traded) {
    const { games } = getPlayerGames(getState(), { leagueId, week: earlier, player });
    const own = season.gamesOf(player.player_id, earlier).map(({ fixture }) => fixture.gameId);
    // Compares the order of the games as well as their ids.
    expect(games.map(({ gameId }) => gameId)).toEqual(own);
  }
});

it('says so while a player has done nothing yet in a game that has begun', async () => {
  const { leagueId } = await open('Hardwood Social');
  const { season } = findLeague('Hardwood Social');
  const answer = await session.control('game', { sport: 'nba', to: 0 });
  const { game_id: gameId } = await answer.json();
  const { stats } = await dispatch(getGameStatsRest('nba', 'regular', season, 'stats', gameId));
  // Any player with a line in this game will do, so the first one is taken.
  const [{ player_id: playerId }] = Object.values(stats!);
  // The cast covers a partial object: only the id and the status are filled in.
  const game = { gameId, status: 'in_game' } as PlayerGame;
  await renderScreen(
    <NbaPlayerGameStatText playerId={playerId} leagueId={leagueId} season={season} game={game} />,
  );
  screen.getByText('No stats');
});
