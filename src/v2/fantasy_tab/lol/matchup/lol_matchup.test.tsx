/*
 * Renders the matchup, schedule, starter card and standings against a sandbox world, and compares
 * what they show with that world's own data. openLeague seeds the leagues, loads one of them into
 * the real app store and returns handles to both sides. Tests then change the sandbox, through
 * session.control or directly, and look for the effect on screen. A direct change reaches the app
 * only after another fetch, so the order of changing, loading and rendering matters.
 */
import { objectToChampion } from '@sandbox/leagues/champions';
import { seedLolLeagues } from '@sandbox/leagues/seeds';
import { seasonOf } from '@sandbox/sport/sports';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { formatPoints } from '@/rules/scoring';
import {
  getLeague,
  getMatchupLegs,
  getMyRosterId,
  getUsersAndRostersInLeague,
} from '@/state/league';
import { loadPlayerDatabase } from '@/state/player';
import { liveSession } from '@/test/live_session';
import { renderScreen } from '@/test/render_screen';
import { LeagueMatchupScreen } from '../../matchups/league_matchup_screen';
import { loadWeek } from '../../matchups/weeks/use_league_week';
import { StandingsTable } from '../league/standings_table';
import { LolMatchupScheduleScreen } from './lol_matchup_schedule_screen';
import { LolStarterCard } from './lol_starter_card';

const session = liveSession();
const { dispatch, getState } = appStore;

/**
 * Finds the league by its name and loads what the screens expect to be in the store. An unknown
 * name throws at once, because nothing is found to read from.
 */
async function openLeague(name: string) {
  seedLolLeagues(session.world);
  const state = [...session.world.leagues.values()].find(({ league }) => league.name === name)!;
  const { league_id: leagueId, sport, settings } = state.league;
  await dispatch(getLeague(leagueId, true));
  await dispatch(getUsersAndRostersInLeague(leagueId));
  await dispatch(loadPlayerDatabase(sport));
  // Looked up in the store, so the league and its rosters have to be loaded before this line.
  const rosterId = getMyRosterId(getState(), leagueId)!;
  // Reads the sandbox anew at each call. A value stored once would miss what the clock changes
  // later.
  const readPoints = () => formatPoints(state.legs.get(settings.leg)!.get(rosterId)!.points);
  return { state, leagueId, rosterId, week: settings.leg, readPoints };
}

it('follows a running match, and the schedule tells the same points', async () => {
  const { leagueId, rosterId, week, readPoints } = await openLeague('Back Porch Rift');
  const view = await renderScreen(
    <LeagueMatchupScreen leagueId={leagueId} rosterId1={rosterId} week={week} />,
  );
  await screen.findByText('Ward Games');
  // The same points can stand in several places, so one match or more is enough.
  await waitFor(() => expect(screen.getAllByText(readPoints())).not.toEqual([]));
  await screen.findAllByText('LIVE');

  const before = readPoints();
  await act(() => session.control('clock', { minutes: 8 }));
  // Makes sure that the clock did change the points. Otherwise the next check could pass on the
  // old text.
  expect(readPoints()).not.toBe(before);
  await waitFor(() => expect(screen.getAllByText(readPoints())).not.toEqual([]));
  // Removed first, so that the points found below can only come from the schedule.
  view.unmount();

  await renderScreen(<LolMatchupScheduleScreen leagueId={leagueId} rosterId={rosterId} />);
  await screen.findByText(`Week ${week} (current)`);
  screen.getByText(readPoints());
});

it('says that a week didn’t come, and claims nothing about its players', async () => {
  // Keeps the errors expected here out of the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const { leagueId, rosterId, week } = await openLeague('Best of Three');
  // The legs are loaded before any answer is emptied, so the screen knows the starters while their
  // scores and champions are missing.
  await dispatch(getMatchupLegs(leagueId, week));
  for (const operation of ['/scores', '/heroes/lck']) {
    await session.control('empty', { operation, times: 50 });
  }
  await renderScreen(<LeagueMatchupScreen leagueId={leagueId} rosterId1={rosterId} week={week} />);
  await screen.findByText(/The latest scores didn’t load/);
  // The positions are drawn one after the other.
  await waitFor(() => expect(screen.getAllByLabelText(/^Pick: /)).toHaveLength(10));
  // An absent answer must not be read as a week without matches.
  expect(screen.queryAllByText('No match')).toEqual([]);
  // The ten pick tiles are there, but none is a button: without scores it isn't known whether a
  // choice is still open.
  expect(screen.queryAllByRole('button', { name: /^(Pick|Ban): / })).toEqual([]);
});

it('opens the latest match of several games by itself, and another at a press', async () => {
  const { leagueId, rosterId, week } = await openLeague('Best of Three');
  // The week before the league's current leg.
  await renderScreen(
    <LeagueMatchupScreen leagueId={leagueId} rosterId1={rosterId} week={week - 1} />,
  );
  const [match] = await screen.findAllByRole('button', { expanded: false });
  // Counts lines such as "3/1/7", which are drawn only for started games in view. Rows of a
  // collapsed series aren't rendered, so the number rises when one opens.
  const countLines = () => screen.queryAllByText(/^\d+\/\d+\/\d+$/).length;
  const before = countLines();
  // Lines are visible before any press, which shows that something was open from the start.
  expect(before).toBeGreaterThan(1);
  await fireEvent.press(match);
  expect(countLines()).toBeGreaterThan(before);
});

it('tells of a postponed match, and keeps the pick open until another begins', async () => {
  const { state, leagueId, rosterId, week } = await openLeague('Back Porch Rift');
  const season = seasonOf(session.world, state.league)!;
  const leg = state.legs.get(week)!.get(rosterId)!;
  // A starter who hasn't played yet this week, as the pick has to be open still.
  const playerId = leg.starters.find((id) => !season.hasPlayed(id, week))!;
  const { position } = season.players.get(playerId)!;
  const { gameId: game_id } = season.gamesOf(playerId, week)[0].fixture;
  await session.control('reschedule', { sport: 'lcs', game_id });
  // Loaded after the change, so that the store holds the postponed match before the card is
  // rendered.
  await dispatch(loadWeek(leagueId, week));

  await renderScreen(
    <LolStarterCard
      flipped={false}
      leagueId={leagueId}
      position={position}
      rosterId={rosterId}
      week={week}
    />,
  );
  screen.getByText('Postponed');
  // A started game without stats would read like this, so its absence shows that the match isn't
  // drawn as begun.
  expect(screen.queryByText('0/0/0')).toBeNull();
  // The tile is a button only while it has an onPress, so finding one means that the pick can be
  // made.
  screen.getByRole('button', { name: /^Pick: / });
  // Asks the sandbox's own rule too, so that the card and the sandbox agree about the open pick.
  expect(objectToChampion(session.world, state, leg, 'picks', position)).toBeUndefined();
  await session.control('reschedule', { sport: 'lcs', game_id, to: 0 });
});

it('ranks the teams, for the season and for a week’s report', async () => {
  const { state, leagueId } = await openLeague('Back Porch Rift');
  const [first] = state.rosters.values();
  // Two wins at the end give a streak of 2. The settings below give 7 / 10 = 70.0% and 1 / 3 =
  // 33.3%.
  Object.assign(first.metadata, { record: 'WLWW' });
  Object.assign(first.settings, {
    correct_picks: 7,
    total_picks: 10,
    correct_bans: 1,
    total_bans: 3,
  });
  // The store still holds the rosters from openLeague, so they are fetched again to bring in the
  // new figures.
  await dispatch(getUsersAndRostersInLeague(leagueId));
  const view = await renderScreen(<StandingsTable leagueId={leagueId} value1Title="WAIVER" />);
  screen.getByText('Ward Games');
  screen.getByText('$100 (1)');
  view.unmount();

  await renderScreen(
    <StandingsTable isWeeklyReport leagueId={leagueId} reportWeek={3} showStandingChanges />,
  );
  // "2" is also the rank of the second team, so several matches have to be allowed.
  for (const value of ['2', '70.0%', '33.3%']) {
    expect(screen.getAllByText(value)).not.toEqual([]);
  }
});
