/*
 * Checks the play-by-play screen against a demo league, and the functions behind it on small
 * made-up data. The setup loads one week into the app's store and builds the modal's parameters
 * from it, which the later tests share. The first test renders the whole modal and presses a pill.
 * The others call putViewerFirst, findFantasyPlays, the sort orders and formatDownAndDistance
 * directly.
 */
import '@/test/measured_lists';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { appStore } from '@/core/store';
import { formatDownAndDistance } from '@/rules/games';
import { getLeagueDetail, getMyRosterId, getRosterMatchup } from '@/state/league';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { renderScreen } from '@/test/render_screen';
import { findFantasyPlays, SORTS } from './fantasy_plays';
import { getPlayByPlayParams, type PlayByPlayParams, putViewerFirst } from './matchup_params';
import { PlayByPlayMatchupModal } from './play_by_play_matchup_modal';

const { dispatch, getState } = appStore;
let session: DemoSandbox;
let params: PlayByPlayParams;
beforeAll(async () => {
  AppState.currentState = 'active';
  session = await startDemoSession();
  const { league_id: leagueId, sport, settings } = findLeague('Sunday Supper Club');
  const week = settings.leg! - 1;
  // The league's week must be in the store before the next lines, which look up the viewer's
  // roster and his opponent's leg there.
  await dispatch(getLeagueDetail(leagueId, [week], false, sport));
  const rosterId2 = getMyRosterId(getState(), leagueId)!;
  const rosterId1 = getRosterMatchup(getState(), leagueId, week, rosterId2).opponentLeg!.roster_id;
  // The viewer's roster goes in second on purpose for the checks below: the first test can then
  // see that his team is moved to the front.
  params = getPlayByPlayParams(getState(), { leagueId, week, rosterId1, rosterId2 });
});
afterAll(() => session.stop());

it('puts the viewer’s team first, and leaves one player’s plays at a press on his pill', async () => {
  renderScreen(<PlayByPlayMatchupModal {...params} />);
  // teamName2 is the viewer's team, so it is expected right after ALL although it was passed
  // second.
  const titles = ['ALL', params.teamName2, params.teamName1];
  for (const [index, tab] of screen.getAllByRole('tab').entries()) {
    expect(tab).toHaveTextContent(titles[index].toUpperCase());
  }
  await screen.findAllByTestId('play');

  const { leagueId, week, matchupRoster2: own } = params;
  const { leg } = getRosterMatchup(getState(), leagueId, week, own.roster_id);
  // The viewer's team leads, so the first pill is expected to belong to his first starter, whose
  // full name is read from the leg's player map.
  const { first_name, last_name } = leg!.player_map![own.starters![0]];
  // Each team starts one defence, which has no plays.
  expect(screen.getAllByRole('checkbox')).toHaveLength(2 * (own.starters!.length - 1));
  // After the press each remaining card must name that player, in the colour PlayDescription gives
  // to the viewer's own.
  fireEvent.press(screen.getAllByRole('checkbox')[0]);
  for (const card of await screen.findAllByTestId('play')) {
    expect(within(card).getByText(`${first_name} ${last_name}`)).toHaveStyle({ color: '#ffae58' });
  }
});

it.each([
  [false, 'nobody', [1, ['10'], false]],
  [true, 'nobody', [1, ['10', '11'], false]],
  [false, 'second', [2, [], true]],
])('best ball %s, seen by %s', (isBestball, viewerId, expected) => {
  // The second team has neither starters nor players, which covers the fallback to an empty list.
  // LV and SF are team codes and must vanish from the first team's ids, with best ball and
  // without.
  const matchup = {
    ...params,
    matchupRoster1: { roster_id: 1, starters: ['10', 'LV'], players: ['10', '11', 'LV', 'SF'] },
    matchupRoster2: { roster_id: 2 },
    userId2: 'second',
  };
  const [{ rosterId, playerIds, isOwn }] = putViewerFirst(matchup, viewerId, isBestball);
  expect([rosterId, playerIds, isOwn]).toEqual(expected);
});

it('scores a play by the followed players’ parts, and knows where its drive began', () => {
  const runner = { player_id: '1', first_name: 'Al', last_name: 'Ames', team: 'KC' };
  // Sequence, time and id are the same number, so the results can be read by id alone. The stat
  // line names the runner in every play, even where the description speaks of somebody else.
  const run = (id: number, possession: string, yard_line: number, rush_yd: number) => ({
    ...{ play_id: id, sequence: id, time: id, game_id: 'a', week: 1 },
    ...{ sport: 'nfl', season: '2026', season_type: 'regular' },
    metadata: {
      ...{ possession, yard_line, yard_line_territory: 'KC' },
      description: possession === 'KC' ? 'Al Ames runs' : 'Somebody else runs',
      play_stats: [{ player_id: '1', stats: { rush_yd } }],
    },
  });
  // The plays come newest first, so the function has to sort them. Plays 1 and 2 share the drive
  // from 20. Play 3 has no part for the runner and is left out, yet its change of possession ends
  // that drive, so play 4 starts a new one at 10.
  const plays = [
    run(4, 'KC', 10, 5),
    run(3, 'SF', 40, 1),
    run(2, 'KC', 23, 20),
    run(1, 'KC', 20, 3),
  ];
  const found = findFantasyPlays(plays, [runner], { rush_yd: 1 });
  expect(found.map(({ points, driveStart }) => [points, driveStart])).toEqual([
    [3, 20],
    [20, 20],
    [5, 10],
  ]);
  // At one point a yard the plays 1, 2 and 4 bring 3, 20 and 5 points, so from high to low they
  // read 2, 4, 1. Each order sorts a copy, since sort works in place.
  const orders = SORTS.map(({ order }) =>
    [...found]
      .sort(order)
      .map(({ play }) => play.play_id)
      .join(''),
  );
  expect(orders).toEqual(['421', '124', '241', '142']);
});

it.each([
  [{ down: 3, distance: 7, yard_line: 35, yard_line_territory: 'SF' }, '3rd & 7 @ SF\u00a035'],
  [{ down: 1, distance: 5, yard_line: 5, yard_line_territory: 'SF' }, '1st & Goal @ SF\u00a05'],
  [{ down: 1, distance: 5, yard_line: 5, yard_line_territory: 'KC' }, '1st & 5 @ KC\u00a05'],
  [{ down: 0, distance: 5 }, '-'],
])('words the down of %j', (field, text) => {
  // KC has the ball in each case. First and 5 at the SF 5 reaches the goal line and reads "Goal";
  // at KC's own 5 the same numbers are an ordinary first down.
  expect(formatDownAndDistance({ ...field, possession: 'KC' })).toBe(text);
});
