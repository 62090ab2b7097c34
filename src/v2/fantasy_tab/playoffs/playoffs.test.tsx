/*
 * Tests the playoff dates and bracket columns as plain calculations, then the bracket screen
 * against a sandbox server. The calculations run from tables of cases; the screen tests share one
 * session, started before the first and stopped after the last.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { drawPlayoffBrackets, getBracketRounds, type PlayoffBracketMatch } from '@/rules/playoffs';
import { getLeagueDetail } from '@/state/league';
import { type DemoSandbox, findLeague, startDemoSession } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import { sumOf } from '@/utils/numbers';
import { PlayoffBracket } from './playoff_bracket';
import { getPlayoffStartTime } from './playoff_start';

// Months count from 0 in Date, so 11 is December. The nba case begins on a Tuesday: 21 weeks later
// is Tuesday 19 March, and one day back gives Monday the 18th. The last case begins on a Sunday,
// which belongs to the week of the Monday six days earlier, 23 October.
test.each([
  ['nfl', '2023-09-07', 15, new Date(2023, 11, 14)],
  ['nba', '2023-10-24', 22, new Date(2024, 2, 18)],
  ['lcs', '2023-06-15', 8, new Date(2023, 7, 1)],
  ['nba', '2023-10-29', 1, new Date(2023, 9, 23)],
])('%s, begun on %s, opens week %i on its own weekday', (sport, start, week, expected) => {
  expect(getPlayoffStartTime(sport, start, week)).toBe(expected.getTime());
});

const drawn = (teams: number) => drawPlayoffBrackets({ playoff_teams: teams }).bracket;

/** As the server sends a re-seeded bracket: its second round doesn't say where teams come from. */
const RESEEDED: (PlayoffBracketMatch | null)[] = [
  { r: 1, m: 1, t1: 4, t2: 5 },
  { r: 1, m: 2, t1: 3, t2: 6 },
  null,
  { r: 2, m: 3, t1: 1, t2: 6 },
  { r: 2, m: 4, t1: 2, t2: 4 },
  { r: 2, m: 5, t1: 3, t2: 5 },
  { r: 3, m: 6, p: 1, t1_from: { w: 3 }, t2_from: { w: 4 } },
];

// In the expected text a bar parts the columns, a dash the two sides of a box, a slash the teams
// that may still fill a side, and brackets mark an extra match.
test.each([
  ['four teams', drawn(4), 0, '1-4 2-3 | 1/4-2/3 (1/4-2/3)'],
  ['five teams', drawn(5), 0, '1-BYE 4-5 2-BYE 3-BYE | 1-4/5 2-3 | TBD-2/3 (TBD-2/3)'],
  ['re-seeding', RESEEDED, 1, '1-BYE 3-6 2-BYE 4-5 | 1-6 2-4 (3-5) | TBD-TBD'],
])('the columns of %s', (_name, matches, seedType, expected) => {
  const columns = getBracketRounds(matches, false, { playoff_seed_type: seedType }).map((column) =>
    column.map(({ team1, team2, isExtraMatch }) => {
      // The most definite thing known about a side is written: its team, else its possible teams,
      // else its status.
      const sides = [team1, team2]
        .map((slot) => slot.rosterId ?? slot.possibleOpponents?.join('/') ?? slot.status)
        .join('-');
      return isExtraMatch ? `(${sides})` : sides;
    }),
  );
  expect(columns.map((column) => column.join(' ')).join(' | ')).toBe(expected);
});

describe('against the sandbox', () => {
  let session: DemoSandbox;
  beforeAll(async () => {
    session = await startDemoSession();
  });
  afterAll(() => session.stop());

  test("a finished league's final adds up its two weeks", async () => {
    const { league_id: leagueId } = findLeague('Harvest Sprint');
    await appStore.dispatch(getLeagueDetail(leagueId, [], false, 'nfl'));
    render(<PlayoffBracket leagueId={leagueId} />, { wrapper });
    const weeks = await screen.findAllByText(/^\d+ \+ \d+$/);

    const { playoffsInLeague, matchupsInLeagueMap } = appStore.getState().league;
    const champion = playoffsInLeague[leagueId].bracket.find(({ p }) => p === 1)!.w!;
    const [first, second] = [7, 8].map((week) => matchupsInLeagueMap[leagueId][week][champion]);
    const total = first.points! + second.points!;
    screen.getByText(total.toFixed(2));
    // The two whole numbers shown must add up to the rounded total. Rounding each alone could miss
    // it: 100.4 and 100.4 would show as 100 + 100, though their sum of 200.8 rounds to 201.
    const sums = weeks.map(({ props }) => sumOf(props.children.split(' + ').map(Number)));
    expect(sums).toContain(Math.round(total));
    for (const text of ['(Week 7-8)', '🏆 Championship', '💩 King (Last Place)', /^7th Place/]) {
      screen.getByText(text);
    }
    // The explanation is not rendered until the press, so finding it proves that the heading
    // opened.
    fireEvent.press(screen.getByText('THE TOILET BOWL'));
    screen.getByText(/gets flushed/);
  });

  test('before the draft the brackets are a preview', async () => {
    render(<PlayoffBracket leagueId={findLeague('Back Porch Bowl').league_id} />, { wrapper });
    await screen.findByText('Bracket preview');
  });
});
