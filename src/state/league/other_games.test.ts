/*
 * Drives league operations through the app's store against a sandbox world, then checks both the
 * answers and the state that they leave behind. The tests of pools and of champions make a league
 * of their own with `create`, while the others look up demo leagues or drafts. Some reach into
 * `session.world` to prepare the server's side directly, which the store learns of only by loading
 * or by following the league. Where a change arrives by itself, the test waits for it instead of
 * reading at once.
 */
import { drawSchedule } from '@sandbox/leagues/weeks';
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import * as league from '.';

/**
 * `session.world` is the server's side and `getState` the app's. A test that alters the first must
 * still load or await the second.
 */
const session = liveSession();
const { dispatch, getState } = appStore;

/** Further ahead than any tournament that the sandbox has begun. */
const SEASON = '2099';

/**
 * The template is spread last and replaces whole fields. A test that passes its own `settingsMap`
 * therefore loses `type`, `max_rosters` and `is_public` from the one below.
 */
async function create(template: Partial<league.LeagueTemplate>) {
  const { league: created } = await dispatch(
    league.createLeague({
      name: 'Office Pool',
      sport: 'cbb',
      season: SEASON,
      seasonType: 'post',
      rosterPositions: [],
      scoringSettingsMap: {},
      settingsMap: { type: 1, num_teams: 10000, max_rosters: 2, is_public: 1 },
      ...template,
    }),
  );
  const id = created!.league_id;
  // Both must be done before a test goes on: the selectors read the loaded rosters, and somebody
  // else's joining reaches the store without a request from the test.
  await Promise.all([dispatch(league.getUsersAndRostersInLeague(id)), session.followLeague(id)]);
  return id;
}

it('fills, copies, resets and deletes the brackets of a pool', async () => {
  const id = await create({});
  const teams = (rosterId: number) =>
    Object.values(getState().league.tournamentPicksInLeague[id][rosterId]).map(({ team }) => team);
  // The three saves run side by side, and the count of 3 below shows that no answer wipes out
  // another's pick.
  await Promise.all([
    dispatch(league.saveTournamentPick(id, 1, 1, 'RD1_EAST_1', 'OAK', 1, 'EAST')),
    dispatch(league.saveTournamentPick(id, 1, 2, 'RD2_EAST_1', 'OAK', 1, 'EAST')),
    dispatch(league.saveTournamentPick(id, 1, 1, 'RD1_WEST_1', 'ELM', 1, 'WEST')),
  ]);
  expect(league.getBracketPicksProgressData(getState(), id, 1, 0)).toEqual({
    currentNumPicked: 3,
    currentTotalPicks: 63,
  });

  const { roster } = await dispatch(league.createBracket(id));
  // `max_rosters` is 2 and roster 1 exists already, so the first call makes roster 2 and this one
  // is refused.
  expect((await dispatch(league.createBracket(id))).errors).toHaveLength(1);
  await dispatch(league.cloneTournamentPicks(id, 1, roster!.roster_id));
  // The copy holds OAK in both eastern games and ELM in the west. ASH replaces OAK in round 1, and
  // OAK's pick in round 2 goes with it because it built on that win, which leaves ELM and ASH.
  await dispatch(league.saveTournamentPick(id, 2, 1, 'RD1_EAST_1', 'ASH', 16, 'EAST'));
  expect(teams(2)).toEqual(['ELM', 'ASH']);

  await dispatch(league.getTournamentPicksCount(SEASON));
  // One record for each round, counted over both brackets: ELM stands in two of them, OAK in
  // roster 1's and ASH in roster 2's. In round 2 only roster 1 still has OAK. The request names a
  // season and no league, so brackets of other pools in `SEASON` would upset these numbers.
  expect(getState().league.tournamentPicksCount[SEASON]).toEqual([
    { OAK: 1, ELM: 2, ASH: 1 },
    { OAK: 1 },
  ]);
  await dispatch(league.getTournamentGlobalStandings('cbb', SEASON, 'post', 1));
  expect(getState().league.tournamentGlobalStandings[`cbb__${SEASON}__post`]).toHaveLength(2);

  await dispatch(league.resetBracket(id, 2));
  expect(teams(2)).toEqual([]);
  await dispatch(league.deleteBracket(id, 2));
  await waitFor(() => expect(getState().league.rosterIdsInLeague[id]).toEqual([1]));
});

it('shows who joins a pool at once, and his picks only when the games have begun', async () => {
  const id = await create({});
  // GraphQL runs the fields of a mutation one after another, so roster 2 exists by the time its
  // pick is saved.
  await session.askAs(
    'ben',
    `mutation ($id: String!) {
      join_public_league(league_id: $id) { league_id }
      save_tournament_pick(league_id: $id, roster_id: 2, round: 1, game_id: "RD1_EAST_1", team: "OAK") { team }
    }`,
    { id },
  );
  const table = () => league.getBracketStandingsData(getState(), id, session.idOf('ada'));
  await waitFor(() => expect(table().others).toEqual([{ order: 2, rank: 'T1', rosterId: 2 }]));
  // The pick was saved, yet the answer is an empty list and not an error.
  expect((await dispatch(league.getTournamentPicks(id, 2))).picks).toEqual([]);
  // Both rosters are named with empty records, so roster 2's hidden pick looks the same as roster
  // 1's having none.
  expect((await dispatch(league.getAllTournamentPicks(id))).picks).toEqual({ 1: {}, 2: {} });
  // Roster 2 is not ada's, so her attempt to pick for it is refused.
  expect(
    (await dispatch(league.saveTournamentPick(id, 2, 1, 'RD1_EAST_1', 'ELM'))).errors,
  ).toHaveLength(1);
});

it('keeps a pick and a ban on the leg, and finds them from either side', async () => {
  const id = await create({
    sport: 'lcs',
    season: `${SEASON}-spring`,
    seasonType: 'regular',
    rosterPositions: ['TOP', 'MID'],
    settingsMap: { num_teams: 2, playoff_week_start: 3 },
  });
  const state = session.world.leagues.get(id)!;
  state.league.settings.leg = 1;
  drawSchedule(session.world, state);
  // The legs have to be in the store before the pick and the ban: the reducer puts their answers
  // only into a leg that it already holds.
  await dispatch(league.getMatchupLegs(id, 1));
  await dispatch(league.pickChampion(id, 1, 1, 1, 'MID', '7'));
  await dispatch(league.banChampion(id, 1, 1, 1, 'MID', '9'));
  const seen = (isPick: boolean) =>
    league.getPickAndBanForUserMatchup(getState(), id, 1, session.idOf('ada'), isPick, 'MID');
  // Seen as a pick, the entry carries '7' and the opponent. Seen as a ban, it carries '9' and the
  // roster whose pick it concerns, which is roster 2 both times.
  expect(seen(true)).toMatchObject({ pick: '7', ban: undefined, opponentRoster: { roster_id: 2 } });
  expect(seen(false)).toMatchObject({ pick: undefined, ban: '9', pickRoster: { roster_id: 2 } });
  expect((await dispatch(league.pickChampion(id, 1, 1, 2, 'MID', '7'))).errors).toHaveLength(1);
});

it('takes a league back to a draft, but not to its first once weeks are played', async () => {
  const { league_id: id } = findLeague('Sunday Supper Club');
  await session.followLeague(id);
  expect((await dispatch(league.resetToStartupDraft(id))).errors).toEqual([
    'The season has already begun.',
  ]);
  // The same league that was refused its startup draft accepts a supplemental one, and its status
  // goes back to `pre_draft`.
  expect((await dispatch(league.createSupplementalDraft(id))).status).toBe('pre_draft');
  await waitFor(() => expect(findLeague('Sunday Supper Club').status).toBe('pre_draft'));
});

it('finds the memberships of the present season for the alert settings', async () => {
  const { users, rosters } = await dispatch(
    league.getLeagueUserAndRosterByUserForNotifications(session.idOf('ada')),
  );
  expect(users?.map(({ league_id }) => league_id)).toContain(findLeague('The Long Haul').league_id);
  // One roster comes with each membership, so the two lists have equal length.
  expect(rosters).toHaveLength(users!.length);
});

it('makes a league of a finished mock draft, in which every team has its picks', async () => {
  // A mock draft is one without a league, and it must be complete for its teams to be full.
  const { draft } = [...session.world.drafts.values()].find(
    (state) => !state.draft.league_id && state.draft.status === 'complete',
  )!;
  const { league: made } = await dispatch(league.createLeagueFromDraft(draft));
  const { rosters } = await dispatch(league.getLeagueRosters(made!.league_id));
  expect(made?.status).toBe('in_season');
  // Expects as many entries as the draft had teams, each with one player for every roster
  // position.
  expect(rosters?.map(({ players }) => players?.length)).toEqual(
    Array(draft.settings.teams).fill(made?.roster_positions.length),
  );
});

it('lets somebody into a contest only once he has accepted its rules', async () => {
  const { league: contest, members } = session.world.leagues.get(
    findLeague('Back Porch Bowl').league_id,
  )!;
  // Changes the contest in the sandbox itself: open to the public, with rules to accept, and
  // without ada, so that she has something to join.
  contest.settings.is_public = 1;
  contest.metadata.opt_in_url = 'https://rules.example';
  members.delete(session.idOf('ada'));
  // A function and not a promise, because the same request is sent twice, before and after the
  // rules are accepted.
  const join = () => dispatch(league.joinPublicLeague(contest.league_id));
  expect((await join()).errors).toEqual(['Accept the official rules first.']);
  await dispatch(league.acceptOptIn(contest.league_id));
  expect((await join()).league?.name).toBe('Back Porch Bowl');
});

it("reads a tournament's teams, what is said about them, and players' projections", async () => {
  const { league_id: id, season, settings } = findLeague('Sunday Supper Club');
  const [{ team }] = (await dispatch(league.getTournamentTeams('nfl', season, 'regular'))).teams!;
  await dispatch(league.getTournamentTeamNews('nfl', team, season, 'regular'));
  // The key is spelled out in the form that `getTournamentKey` builds, with the team as its last
  // part.
  const [{ metadata }] = getState().league.tournamentTeamNews[`nfl__${season}__regular__${team}`];
  expect(metadata).toMatchObject({ 'Team Abbreviation': team, Pro1: expect.any(String) });
  const [playerId] = session.world.leagues.get(id)!.rosters.get(1)!.players;
  const { stats } = await dispatch(
    league.getPlayerProjectionsForRoster(id, settings.leg!, [playerId, 'no-body'], 'nfl', season),
  );
  expect(Object.keys(stats!)).toEqual([playerId, 'no-body']);
  // An unknown player gets an empty record, so a caller finds an entry for whatever id it asked
  // for.
  expect(stats!['no-body']).toEqual({});
});
