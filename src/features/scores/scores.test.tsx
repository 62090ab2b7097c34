/*
 * Exercises score rows, the breakdown, tutorial tooltips and live listeners against the app's own
 * store, which is filled by dispatching the loaders the app exports. Before each test the players
 * and games of a demo league's week are loaded, and `now` is set to that week for the finders and
 * the rendered components. Live changes arrive in two ways: as actions dispatched straight to the
 * store, or through the session, whose clock and connection a test can control. Each `render`
 * makes `screen` point at the newest tree, so later queries don't see the earlier ones.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { mainSocket } from '@/core/realtime';
import { type PlayerStatLine, ScoreService, StatService } from '@/core/services';
import { appStore } from '@/core/store';
import { getTeamsOfGame } from '@/rules/games';
import {
  getScheduleBySeason,
  getWeeklyProjectionsByPositions,
  getWeeklyStatsByPositions,
  loadPlayerDatabase,
} from '@/state/player';
import { type Game, getAllScores, getScoresForRound } from '@/state/score';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { wrapper } from '@/test/wrapper';
import { ScoreBreakdown } from './breakdown/score_breakdown';
import {
  BoxScoreTutorialTooltip,
  ScoreBreakdownTutorialTooltip,
} from './breakdown/tutorial_tooltips';
import { GameScheduleScoreByWeek } from './game_lines/game_schedule_score_by_week';
import { PossessionIndicator } from './game_lines/possession_indicator';
import { ScoreChannelListener } from './live/score_channel_listener';
import { useScoreListener } from './live/use_score_listener';
import { StatsAndProjectionsDataManager } from './loaders/stats_and_projections_data_manager';
import { PlayerScoreAndProjection } from './player_points/player_score_and_projection';
import { PlayerScoreText } from './player_points/player_score_text';

const { dispatch, getState } = appStore;
const { lastPosted } = recordBus();
const session = liveSession();
/**
 * Spread into most of the components as it is, so its keys have to match their props.
 */
let now: { leagueId: string; sport: string; season: string; week: number };

/**
 * The tests count on the demo week having a game in each status they ask for; the `!` only quiets
 * the type check.
 */
const findGame = (status: string) =>
  getScoresForRound(getState(), now).find((game) => game.status === status)!;

/**
 * Takes the first quarterback listed for the first team of the game, the one that the drive test
 * below calls home. The player database has to be loaded by then.
 */
const findQuarterback = (game: Game) =>
  Object.values(getState().player.playerInfoMap.nfl).find(
    ({ team, position }) => position === 'QB' && team === getTeamsOfGame(game)[0],
  )!;

/** As live news, newer than the answer that a row which shows a running game is waiting for. */
const changeGame = (game: Game, metadata: Game['metadata']) =>
  act(() => {
    // The stamp lies a minute ahead of the present.
    const dated = { ...game, last_updated: Date.now() + 60_000 };
    // Built from the `game` passed in and not from the store, so a second call doesn't carry over
    // the metadata that the first one set.
    const score = { ...dated, metadata: { ...game.metadata, ...metadata } };
    dispatch({ type: 'score/ON_SCORES_UPDATED', scores: [{ score }] });
  });

beforeEach(async () => {
  // Both loads are awaited because the finders read the store at once and don't wait for anything.
  const { league_id: leagueId, sport, season, settings } = findLeague('Sunday Supper Club');
  now = { leagueId, sport, season, week: settings.leg! };
  await dispatch(loadPlayerDatabase(sport));
  await dispatch(getAllScores(sport, 'regular', season, now.week));
});

it('asks for a player’s points, and explains the same points when they are pressed', async () => {
  // A finished game gives points to show, while one that hasn't begun leaves only the "-" expected
  // below.
  const [played, waiting] = ['complete', 'pre_game'].map((status) =>
    findQuarterback(findGame(status)),
  );
  render(
    <>
      <StatsAndProjectionsDataManager />
      <PlayerScoreText {...now} isHideProjection playerId={played.player_id} />
      <PlayerScoreText
        {...now}
        interactable={false}
        isHideProjection
        playerId={waiting.player_id}
      />
    </>,
    { wrapper },
  );
  // Nothing in this test dispatches the stats, so the points can only appear if the rendered
  // components ask for them. The pattern takes two decimals and nothing else, which leaves out the
  // dash of the waiting player.
  const points = (await screen.findByText(/^\d+\.\d\d$/)).props.children;
  screen.getByText('-');
  // `getByRole` fails on more than one match, so this also proves that the row with
  // `interactable={false}` is no button.
  fireEvent.press(screen.getByRole('button'));

  // The press is observed as a message on the bus. Its parameters are then given to the breakdown
  // by hand, which shows that they suffice to arrive at the same points.
  const { modal, modalParams } = lastPosted('global_modal')!;
  expect(modal).toBe('score_breakdown');
  render(<ScoreBreakdown {...modalParams} onClose={jest.fn()} />, { wrapper });
  for (const text of [`Week ${now.week}`, `${played.first_name} ${played.last_name}`, points])
    screen.getByText(text);
});

it('marks an estimate that leaves the projection behind, but only while it is live', async () => {
  await dispatch(getWeeklyProjectionsByPositions('nfl', now.season, now.week, 'regular', ['QB']));
  const { player_id: playerId, team } = findQuarterback(findGame('in_game'));
  const place = { sport: 'nfl', season: now.season, season_type: 'regular', week: now.week };
  // In this league ten `rush_td` come to 60.00, 6 for each, which is the figure checked below and
  // lies far from any usual projection.
  const stat = {
    ...place,
    player_id: playerId,
    team,
    stats: { rush_td: 10 },
    seasonParams: { ...now, seasonType: 'regular' },
  };
  dispatch({ type: 'score/ON_STAT_UPDATED_RECEIVED', stats: [{ stat }] });
  // Texts are found in the order of the tree: the points come first and the projection second. The
  // stats stay the same between the two calls, so only `enableDynamicProj` can account for the
  // change of colour.
  const readProjection = (enableDynamicProj: boolean) => {
    render(
      <PlayerScoreAndProjection
        {...now}
        playerId={playerId}
        team={team}
        enableDynamicProj={enableDynamicProj}
        week={now.week}
      />,
      { wrapper },
    );
    const [points, projection] = screen.getAllByText(/\d/);
    expect(points).toHaveTextContent('60.00');
    return projection;
  };
  expect(readProjection(false)).toHaveStyle({ color: '#a3bbd3' });
  expect(readProjection(true)).toHaveStyle({ color: '#00ceb8' });
});

it('tells a drive from each side', async () => {
  const game = findGame('in_game');
  const [home, away] = getTeamsOfGame(game);
  render(
    <>
      <PossessionIndicator {...now} team={home} />
      <PossessionIndicator {...now} team={away} />
      <GameScheduleScoreByWeek {...now} team={home} />
      <GameScheduleScoreByWeek {...now} team={away} />
    </>,
    { wrapper },
  );
  // The yard line of 0 has to pass as a value and not as a missing one, since the text expected
  // next ends in that 0.
  changeGame(game, {
    possession: home,
    down: 4,
    distance: 0,
    yard_line: 0,
    yard_line_territory: away,
    red_zone: true,
  });
  // `findByText` accepts exactly one match, so the drive may be told only once although both teams
  // are on screen; the other side reads as defending.
  await screen.findByText(`End zone @ ${away} 0`);
  screen.getByText(`${away} on Defense`);
  screen.getByText('RZ');
  // At the half the two sides no longer differ, hence two equal texts.
  changeGame(game, { quarter: 'HALF' });
  await waitFor(() => expect(screen.getAllByText('HALF')).toHaveLength(2));
});

it('leads a newcomer to the breakdown, and then to the game', async () => {
  const { player_id: id, ...player } = findQuarterback(findGame('complete'));
  await dispatch(getWeeklyStatsByPositions('nfl', now.season, now.week, 'regular', ['QB']));
  // A roster of one starter leaves no doubt about whose row the tooltips point to, and whose team
  // `onPress` must receive.
  const matchupRoster = { starters: [id], player_map: { [id]: { ...player, player_id: id } } };
  const onPress = jest.fn();
  render(
    <>
      <ScoreBreakdownTutorialTooltip {...now} isFirst matchupRoster={matchupRoster} />
      <BoxScoreTutorialTooltip
        {...now}
        matchupRoster={matchupRoster}
        onPress={onPress}
        rowHeight={90}
      />
    </>,
    { wrapper },
  );
  // The second tooltip is awaited, not read at once, because it is due only after the first has
  // been answered.
  fireEvent.press(screen.getByText('OK'));
  fireEvent.press(await screen.findByText('live box score'));
  expect(onPress).toHaveBeenCalledWith(player.team);
  // `queryByText` returns null where `getByText` would throw, so the disappearance can be waited
  // for.
  await waitFor(() => expect(screen.queryByText('Tap here to see')).not.toBeOnTheScreen());
});

it('follows running games in the cached lists, and in the store only when asked', async () => {
  const { sport, season, week } = now;
  const game = findGame('in_game');
  // A function, so that every check reads the present state and not the one from the start of the
  // test.
  const readStore = () => getState().score.scoresMap[game.game_id].last_updated;
  const { result } = renderHook(
    () => {
      useScoreListener(sport);
      return ScoreService.Hooks.useScoreForGame(sport, 'regular', season, game.game_id, { week })
        .data;
    },
    { wrapper },
  );
  // What happens before the channel is joined is not told again, so the clock moves until it shows.
  const playUntil = (check: () => void) =>
    waitFor(() => session.control('clock', { minutes: 2 }).then(check), { interval: 400 });
  await playUntil(() => expect(result.current?.last_updated).toBeGreaterThan(game.last_updated));
  // Up to here only the hook is listening: the cached answer has moved on while the store must
  // still hold the old stamp. The component rendered next is what brings the store up to date.
  expect(readStore()).toBe(game.last_updated);

  const onStatUpdated = jest.fn();
  render(<ScoreChannelListener onStatUpdated={onStatUpdated} sport={sport} />, { wrapper });
  await playUntil(() => expect(readStore()).toBeGreaterThan(game.last_updated));
  expect(onStatUpdated).toHaveBeenCalledWith(expect.anything(), sport, season, week, 'regular');
});

it('learns after a break what players have done in it', async () => {
  const { sport, season } = now;
  const { game_id: gameId } = findGame('in_game');
  const { result } = renderHook(
    () => {
      useScoreListener(sport);
      return StatService.Hooks.useStatsByGameId(sport, 'stats', 'regular', season, gameId).data;
    },
    { wrapper },
  );
  // The test joins the sport's channel itself to learn when a join is through. Cutting earlier
  // would leave no connection to lose, and without a first answer there would be no lines to
  // renew.
  const joined = jest.fn();
  const channel = mainSocket.openChannel(`score:${sport}`);
  channel.on('topic_joined', joined);
  channel.join();
  await waitFor(() => expect(joined).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(result.current).toBeDefined());

  // The order matters: the clock moves on after the cut, so that things happen which the channel
  // doesn't deliver.
  await session.control('cut', { name: 'ada', seconds: 1 });
  await session.control('clock', { minutes: 20 });
  const path = `/stats/${sport}/game/${gameId}?season_type=regular&season=${season}`;
  // Asked of the server directly, as the measure for what the hook has to catch up with. It may
  // hold further lines, but none of these may be missing.
  const lines: PlayerStatLine[] = await (await fetch(session.world.apiUrl + path)).json();
  await waitFor(() => expect(result.current?.data).toEqual(expect.arrayContaining(lines)));
  channel.leave();
});

it('names the opponent of a game that a player played for his former team', async () => {
  // Early in a week nobody has changed clubs yet.
  await session.startOnThursday();
  const { league_id: leagueId, sport, season, settings } = findLeague('Paint Job');
  const week = settings.leg! - 1;
  await dispatch(loadPlayerDatabase(sport));
  await dispatch(getAllScores(sport, 'regular', season, week));
  const { data } = await dispatch(
    getWeeklyStatsByPositions(sport, season, week, 'regular', ['PG', 'SG', 'SF', 'PF', 'C']),
  );
  const { player, score } = getState();
  // Picks a line whose team isn't the player's present one and was the first team of its game.
  // That is why the opponent is read from index 1 and the text starts with "vs.".
  const line = data!.find(
    ({ player_id, team, game_id }) =>
      team !== player.playerInfoMap.nba[player_id].team &&
      team === getTeamsOfGame(score.scoresMap[game_id!])[0],
  )!;
  const game = { sport, leagueId, week, playerId: line.player_id, gameId: line.game_id! };
  render(<ScoreBreakdown {...game} isIneligibleForLockIn onClose={jest.fn()} />, { wrapper });
  screen.getByText(new RegExp(`^vs. ${getTeamsOfGame(score.scoresMap[game.gameId])[1]} `));
  screen.getByText('GAME IS INELIGIBLE FOR LOCK-IN');

  // A game whose score isn't held stands in the schedule.
  await act(() => dispatch(getScheduleBySeason(season, sport, 'regular')));
  const { team } = player.playerInfoMap.nba[line.player_id];
  // The state is read again because the schedule arrived after `player` and `score` were taken
  // from it.
  const weeks = getState().player.scheduleByTeam[sport]![season]!.regular![team!];
  // The list starts at 0, so the week before `week` stands at `week - 2`: for week 5 that is week
  // 4, at index 3. An entry may be one game or several, and `flat` makes a list of either.
  const [played] = [weeks[week - 2]].flat();
  const earlier = { ...game, week: week - 1, gameId: played?.game_id };
  screen.rerender(<ScoreBreakdown {...earlier} onClose={jest.fn()} />);
  screen.getByText(/^(vs\.|@) [A-Z]+ \d+\/\d+$/);
});
