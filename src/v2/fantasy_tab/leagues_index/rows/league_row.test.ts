/*
 * Checks the row that a league's card shows, by running the real selector on a small handmade
 * state. One helper builds that state from a few overrides, so each case names only what differs
 * from a running league in week 3. The cases cover team names, points over one and two weeks, the
 * record, the end of a matchup, open transactions and unread messages.
 */
import type { RootState } from '@/core/store';
import type { League, LeagueUser, Matchup, Roster } from '@/state/league';
import { createLeagueRowSelector } from './league_row';

/**
 * What a case changes. The league's fields are laid over the default record one by one, so a given
 * settings object replaces the default one as a whole.
 */
interface Facts {
  league?: Partial<League>;
  owner?: Partial<LeagueUser>;
  opponent?: Partial<LeagueUser>;
  isFirstWeekMissing?: boolean;
}

const LEAGUE = {
  league_id: '1',
  name: 'Friends',
  sport: 'nfl',
  season: '2026',
  status: 'in_season',
  settings: { leg: 3, num_teams: 10 },
  scoring_settings: { rec: 0.5 },
  matchup_legs: [
    { roster_id: 1, team_name: 'Named A' },
    { roster_id: 2, team_name: 'Named B', team_avatar: 'picture-b' },
  ],
} as unknown as League;

/** User 7 owns roster 1 and meets roster 2 of user 8 in week 3. */
function getRow({ league, owner, opponent, isFirstWeekMissing }: Facts) {
  // Only roster 1 has a win-loss record, and roster 3 has no owner.
  const rosters = [
    { roster_id: 1, owner_id: '7', settings: { wins: 7, losses: 5, ties: 0 } },
    { roster_id: 2, owner_id: '8' },
    { roster_id: 3, owner_id: null },
  ] as Roster[];
  // Week 3. The opponent's custom 60 must win over the earned 40, and the user's projection of 90
  // differs from the 50 points so that the two can't be mixed up.
  const legs = {
    1: { roster_id: 1, round: 3, points: 50, proj_points: 90 },
    2: { roster_id: 2, points: 40, custom_points: 60 },
  } as unknown as Record<number, Matchup>;
  // Week 2, which counts only if a case makes the playoff round last two weeks.
  const earlierLegs = {
    1: { roster_id: 1, round: 2, points: 5 },
    2: { roster_id: 2, round: 2, points: 7 },
  };
  const state = {
    auth: { user: { user_id: '7' } },
    sportInfo: { nfl: { season: '2026', leg: 3 } },
    league: {
      leaguesMap: { 1: { ...LEAGUE, ...league } },
      rostersInLeague: { 1: rosters },
      userRosterInLeagueMap: { 1: { 7: 1, 8: 2 } },
      usersInLeagueMap: { 1: { 7: owner, 8: opponent } },
      matchupsInLeagueMap: { 1: { 2: isFirstWeekMissing ? undefined : earlierLegs, 3: legs } },
      rosterMatchupInLeagueMap: { 1: { 2: { 1: 2, 2: 1 }, 3: { 1: 2, 2: 1 } } },
    },
  } as unknown as RootState;
  // A new selector for each call, so no case can get the memoized row of another.
  return createLeagueRowSelector()(state, '1')!;
}

const named = (team_name?: string) => ({
  display_name: 'person',
  metadata: team_name ? { team_name } : {},
});

// The order of precedence, one step a case: the team name the owner set, then the person, then the
// name in the league's record, then a dash. For the user's own side the person is skipped as long
// as the league's record has an entry, hence 'Named A' beside 'person'.
it.each<[string, Facts, [string, string]]>([
  ['their own names', { owner: named('Mine'), opponent: named('Theirs') }, ['Mine', 'Theirs']],
  [
    'the person for the opponent only',
    { owner: named(), opponent: named() },
    ['Named A', 'person'],
  ],
  ['the names of the league record', {}, ['Named A', 'Named B']],
  [
    'their people right after a draft',
    { league: { matchup_legs: null }, owner: named(), opponent: named() },
    ['person', 'person'],
  ],
  ['a dash without any name', { league: { matchup_legs: null } }, ['-', '-']],
])('calls the teams by %s', (_, facts, names) => {
  expect(getRow(facts).matchup.map(({ teamName }) => teamName)).toEqual(names);
});

it("shows the commissioner's points in place of the earned ones", () => {
  expect(getRow({}).matchup.map(({ points }) => points)).toEqual([50, 60]);
});

// A round of two weeks that starts in week 2 covers weeks 2 and 3: 5 + 50 = 55 for the user and 7
// + 60 = 67 for the opponent.
it('adds up both weeks of a playoff round that lasts two', () => {
  const settings = { leg: 3, playoff_week_start: 2, playoff_round_type: 2, playoff_teams: 4 };
  const { matchup, weeks } = getRow({ league: { settings } });
  expect([weeks, matchup.map(({ points }) => points)]).toEqual([
    [2, 3],
    [55, 67],
  ]);
});

// The user's 95 is 5 earned in week 2 plus 90 projected for week 3. The opponent's 67 is 7 plus
// the custom 60, which counts as settled although its week is still running. Without week 2 no
// half sum is shown: the points stay undefined and the row names the week to load.
it('counts the first of two weeks with what it has brought, and waits until it is here', () => {
  const settings = { leg: 3, playoff_week_start: 2, playoff_round_type: 2, playoff_teams: 4 };
  const { matchup } = getRow({ league: { settings } });
  expect(matchup.map(({ projection }) => projection)).toEqual([95, 67]);
  const half = getRow({ league: { settings }, isFirstWeekMissing: true });
  expect(half.missingWeek).toBe(2);
  expect(half.matchup.map(({ points }) => points)).toEqual([undefined, undefined]);
});

it("shows the user's record from the draft on", () => {
  expect(getRow({}).record).toBe('7-5');
  expect(getRow({ league: { status: 'drafting' } }).record).toBe('');
});

// The state puts the sport at week 3 of 2026, so a league is over if its own week or season lies
// before that.
it.each<[string, Partial<League>, boolean]>([
  ['this week', {}, false],
  ['an earlier week', { settings: { leg: 2 } }, true],
  ['an earlier season', { season: '2025' }, true],
])('knows whether the matchup of %s is over', (_, league, isOver) => {
  expect(getRow({ league }).isMatchupComplete).toBe(isOver);
});

it.each<[string, number, boolean]>([
  ['a dynasty league', 2, true],
  ['a redraft league', 0, false],
])('counts the open trades and claims of %s after its season: %s', (_, type, isCounted) => {
  const league = { status: 'complete', settings: { leg: 3, type } } as const;
  expect(getRow({ league }).hasTransactions).toBe(isCounted);
});

// The long ids differ only in their last digit, beyond what a JavaScript number holds exactly:
// compared as numbers they would be equal. A message without any read mark counts as unread, and
// no message at all doesn't.
it.each<[string | null, string | null, boolean]>([
  ['1000000000000000001', '1000000000000000000', true],
  ['1000000000000000001', '1000000000000000001', false],
  ['5', null, true],
  [null, null, false],
])('marks message %s as unread after %s: %s', (last_message_id, last_read_id, isUnread) => {
  expect(getRow({ league: { last_message_id, last_read_id } }).isUnread).toBe(isUnread);
});
