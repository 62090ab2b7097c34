/*
 * Checks how plays are grouped, credited and listed, using small made-up plays. The builders
 * number each play as it is made, so the order of the calls in a test is the order of play,
 * whatever the order in the array.
 */
import type { Play, PlayDetails } from '@/core/services';
import { describeScorer, groupScoringPlays, listNewestFirst } from './plays';

const CLOCK = { time_remaining_minutes: 4, time_remaining_seconds: 5, description: 'Text' };

let sequence = 0;
/**
 * The given metadata is spread last, so an explicit undefined wipes out the default clock or text.
 */
const play = (metadata: PlayDetails, sport = 'nfl') =>
  ({ play_id: ++sequence, sequence, sport, metadata: { ...CLOCK, ...metadata } }) as Play;

const score = (quarter_name: string, type = 'Rush') =>
  play({ quarter_name, type, is_scoring_play: true });

it('lists the scores by quarter, each touchdown with its try', () => {
  // Made first and so played first, yet expected last: an object's entries begin with whole-number
  // keys such as '1' and '4'.
  const overtime = score('OT', 'FieldGoal');
  const [late, extra] = [score('4'), score('4', 'ExtraPoint')];
  const [first, kickoff] = [score('1', 'FieldGoal'), play({ quarter_name: '1', type: 'Kickoff' })];
  const latest = score('4');
  const groups = groupScoringPlays([latest, kickoff, overtime, extra, late, first]);
  expect(groups).toEqual([
    ['1', [{ play: first }]],
    ['4', [{ play: late, tryPlay: extra }, { play: latest }]],
    ['OT', [{ play: overtime }]],
  ]);
});

it.each([
  ['Rush', {}, { label: 'Touchdown', team: 'PHI', isHome: false }],
  ['PassIntercepted', {}, { label: 'Pick Six', team: 'OAK', isHome: true }],
  ['Rush', { short_description: 'Team Safety' }, { label: 'Safety', team: 'OAK', isHome: true }],
  ['Lateral', {}, { label: 'Lateral', team: 'PHI', isHome: false }],
])('credits a %s with %j', (type, details, expected) => {
  // PHI has the ball and OAK is at home, so a turnover or a safety must flip both the team and
  // isHome.
  const teams = { possession: 'PHI', opponent: 'OAK', team: 'PHI' };
  expect(describeScorer({ type, ...teams, ...details }, 'OAK')).toEqual(expected);
});

it('leaves out plays that are still being written down, and the list that it was given as it is', () => {
  const plays = [
    play({ description: undefined }, 'mlb'),
    play({ time_remaining_seconds: undefined }, 'mlb'),
    play({ time_remaining_seconds: undefined }, 'nfl'),
    play({}),
  ];
  // Sorting works in place, so it takes a copy made beforehand to notice a changed order.
  const given = [...plays];
  expect(listNewestFirst(plays)).toEqual([plays[3], plays[1]]);
  expect(plays).toEqual(given);
});
