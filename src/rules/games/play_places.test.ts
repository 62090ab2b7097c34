/*
 * Checks the places that `findFootballPath` and `findCourtSpot` give to plays. Part of each
 * drawing is random but seeded by the play's id, so exact numbers are expected only where nothing
 * is drawn, and bounds elsewhere.
 */
import type { Play, PlayDetails } from '@/core/services';
import { findCourtSpot, findFootballPath } from './play_places';

const snap = (metadata: PlayDetails) =>
  ({
    play_id: '42',
    metadata: {
      possession: 'PHI',
      opponent: 'OAK',
      yard_line: 45,
      yard_line_territory: 'PHI',
      ...metadata,
    },
  }) as Play;

// The hosts run to the left: on PHI's 45 they have 45 yards to go, so 5 gained lead from 45 to 40.
// The extra point ignores its yard line of 0 and starts 15 yards out, at 85; the kick carries 15 +
// 10 yards, to 110.
it.each<[string, PlayDetails, object]>([
  ['a run', { type: 'Rush', yards_gained: 7 }, { from: 45, to: 52, isLeftToRight: true }],
  ['a sack', { type: 'Sack', yards_gained: -7 }, { from: 45, to: 38 }],
  ['a catch', { type: 'PassCompleted', yards_gained: 31 }, { from: 45, to: 76 }],
  ['a miss', { type: 'PassIncomplete' }, { from: 45, to: 45, returnedTo: undefined }],
  ['the hosts’ run', { type: 'Rush', possession: 'OAK', yards_gained: 5 }, { from: 45, to: 40 }],
  ['a field goal', { type: 'FieldGoal', yard_line_territory: 'OAK' }, { from: 55, kickedTo: 110 }],
  ['an extra point', { type: 'ExtraPoint', yard_line: 0 }, { from: 85, kickedTo: 110 }],
])('draws %s from where it began to where it ended', (_name, details, expected) => {
  expect(findFootballPath(snap(details), 'PHI')).toMatchObject(expected);
});

it('brings a ball that was lost back the other way', () => {
  for (const type of ['PassIntercepted', 'Fumble', 'Punt']) {
    // Without a known next spot the return is drawn. A punt's may be 0 yards, which leaves
    // `returnedTo` undefined, so this case depends on what id 42 draws.
    const { to, returnedTo } = findFootballPath(snap({ type, yards_gained: 3 }), 'PHI')!;
    expect(returnedTo).toBeLessThan(to);
  }
});

it('ends a punt where the receivers then have the ball', () => {
  const punt = snap({ type: 'Punt' });
  // The ball at 70 lies 25 yards beyond the snap at 45. The drawn return is added to the kick, so
  // that coming back ends at 70.
  expect(findFootballPath(punt, 'PHI', 70)).toMatchObject({ from: 45, returnedTo: 70 });
  expect(findFootballPath(punt, 'PHI', 70)?.kickedTo).toBeGreaterThanOrEqual(70);
});

it('keeps every shot on its half of the court, three-pointers beyond the line', () => {
  for (let id = 0; id < 200; id += 1) {
    const play = { play_id: id } as Play;
    const far = findCourtSpot(play, 'threepointmade', 'left')!;
    // Turns the shares back into feet from the basket; 0.056, 94 and 50 must match `BASKET` and
    // `COURT_FEET`.
    const feet = Math.hypot((far.along - 0.056) * 94, (far.across - 0.5) * 50);
    expect(feet).toBeGreaterThan(23);
    expect(findCourtSpot(play, 'twopointmiss', 'right')!.along).toBeGreaterThan(0.5);
  }
  expect(findCourtSpot({ play_id: 1 } as Play, 'turnover', 'left')).toBeUndefined();
});
