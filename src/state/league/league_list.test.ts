/*
 * Runs the league list against a session's server world: the user's requests go through the
 * store's dispatch, other changes are made with askAs, and the assertions read the store. News of
 * an askAs change arrives as an event at some later moment, so a test follows a topic first and
 * wraps what the event should bring in waitFor. Back Porch Bowl is deleted in one test and drafted
 * in the next, so the tests count on starting from the same world.
 */
import { waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { syncMyLeaguesCache } from '@/state/bootstrap';
import * as drafts from '@/state/draft';
import { endSession } from '@/state/session';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import * as league from '.';
import { onLeagueJoinedReceived } from './events';

const session = liveSession();
const { dispatch, getState } = appStore;

const listed = () => league.getSortedActiveLeagues(getState()).map(({ league_id }) => league_id);
/**
 * Gives the server's own record, not the store's copy, so writing to it changes what the next
 * request is answered. A misspelt name gives undefined and fails at the first property read.
 */
const onServer = (name: string) =>
  [...session.world.leagues.values()].find((state) => state.league.name === name)!;

it('shows a league to somebody who could join it, and lists it only once she has', async () => {
  const { league_id: id } = onServer('Lakeside Lineups').league;
  const { league: visited } = await dispatch(league.getLeague(id));
  expect(visited).toMatchObject({ name: 'Lakeside Lineups', last_message_id: null });
  expect((await dispatch(league.getUsersInLeague(id))).users).toHaveLength(5);
  expect((await dispatch(drafts.getDraftsByLeagueId(id))).drafts).toHaveLength(1);
  expect((await dispatch(league.getLeagueRosters(id))).errors).toBeDefined();
  expect(listed()).not.toContain(id);

  await session.followOwnTopic();
  await session.askAs('ada', 'mutation { use_code(code: "lakeside") { code } }');
  await waitFor(() => expect(listed()).toContain(id));
  // She has been told nothing of its chat, though it was asked for just now.
  await dispatch(league.getLeague(id));
  expect(getState().league.leaguesMap[id].last_message_id).toBeTruthy();
});

it('shows a league before sign-in only while a link to it is open', async () => {
  const [linked, closed] = ['Lakeside Lineups', 'Open Field Society'].map(
    (name) => onServer(name).league.league_id,
  );
  // From here on the requests carry no user, so the league alone decides the answer: one is shown,
  // the other refused.
  await endSession(dispatch);
  expect((await dispatch(league.getLeague(linked))).league?.name).toBe('Lakeside Lineups');
  expect((await dispatch(league.getLeague(closed))).errors).toBeDefined();
});

it('puts a league that a mate renews in the place of its last season, which can be looked at and comes back', async () => {
  const { league_id: id, season, settings } = findLeague('The Long Haul');
  // Changes the server's record in place; the store learns of it through the getLeague call below,
  // made with true.
  Object.assign(onServer('The Long Haul').league, {
    status: 'complete',
    settings: { ...settings, trade_deadline: 99, offseason_adds: 1 },
  });
  await dispatch(league.getLeague(id, true));
  // Read twice: both rights hold while the finished season is the latest one, and both are gone
  // once it has a successor.
  const readRights = () => [
    league.getIsShowLeagueTrade(getState(), id),
    league.getIsAllowPickupPlayers(getState(), id),
  ];
  expect(readRights()).toEqual([true, true]);
  await session.followOwnTopic();
  // Ben renews it outside the store's own dispatch, so the new league has to reach the list as an
  // event.
  const renew = () =>
    session.askAs(
      'ben',
      `mutation { continue_league(league_id: "${id}", type: 2, owner_ids: ["${session.idOf('ada')}"]) { league_id } }`,
    );
  const next = (await renew()).data.continue_league.league_id;
  await waitFor(() => expect(listed()).toContain(next));
  // mergeLeague leaves out each id that another league names as its previous_league_id, so the
  // arrival of the new season is enough to push the old one out.
  expect(listed()).not.toContain(id);
  // A form that was open all the while makes no second one.
  const late = await dispatch(league.continueLeague(id, 2, []));
  expect(late.league?.league_id).toBe(next);
  // So do all leagues come when they are put in order on another device.
  dispatch(onLeagueJoinedReceived(getState().league.leaguesMap[id]));
  expect(listed()).not.toContain(id);

  await dispatch(league.getLeague(id, true));
  await dispatch(syncMyLeaguesCache());
  expect(listed()).not.toContain(id);
  // Unlisted does not mean dropped: the old record stays readable under its own id, with its own
  // season.
  expect(getState().league.leaguesMap[id].season).toBe(season);
  await dispatch(league.getLeagueRosters(id));
  expect(readRights()).toEqual([false, false]);
  const { leagues } = await dispatch(league.getPreviousLeagueChain(next));
  expect(leagues.map(({ league_id }) => league_id)).toEqual([next, id]);

  await session.askAs('ben', `mutation { delete_league(league_id: "${next}") { league_id } }`);
  // removeLeague only takes an id out of the list, so the old season's return is a change of its
  // own to wait for.
  await waitFor(() => expect(listed()).toContain(id));
  expect(listed()).not.toContain(next);
});

it('brings a league that is founded on another device with its teams', async () => {
  await session.followOwnTopic();
  const { data } = await session.askAs(
    'ada',
    'mutation { create_league(name: "Porch Light", sport: "nfl", k_settings: ["num_teams"], v_settings: [4]) { league_id } }',
  );
  const { league_id: id } = data.create_league;
  // Until the teams arrive the entry is undefined, which fails the matcher and makes waitFor try
  // again.
  await waitFor(() => expect(getState().league.rostersInLeague[id]).toHaveLength(4));
});

it('gives a keeper league its players to choose from, and a whole draft', async () => {
  const { league_id: id, season } = findLeague('Sunday Supper Club');
  const ada = session.idOf('ada');
  // A function, because the offer is read before and after the renewal: a league that has its next
  // season must not be offered again.
  const renewable = () => league.getPreviousSeasonLeagues(getState(), season, ada);
  expect(renewable()).toContainEqual(expect.objectContaining({ league_id: id }));
  const { league: renewal } = await dispatch(league.continueLeague(id, 1, []));
  const next = renewal?.league_id ?? '';
  expect(listed()).not.toContain(id);
  expect(renewable()).not.toContainEqual(expect.objectContaining({ league_id: id }));

  await dispatch(league.importLeagueUsers(id, next, [session.idOf('ben')]));
  const { users, rosters } = await dispatch(league.getUsersAndRostersInLeague(next));
  expect(users).toHaveLength(2);
  expect(rosters?.[0].players).not.toHaveLength(0);
  const [draft] = (await dispatch(drafts.getDraftsByLeagueId(next))).drafts!;
  expect(draft).toMatchObject({ type: 'snake', settings: { rounds: 15 } });

  await dispatch(league.updateLeagueMetadata(next, { keeper_deadline: '2' }));
  await dispatch(drafts.updateDraftTime('nfl', draft.draft_id, new Date(2099, 0, 10).getTime()));
  // The deadline is counted in days back from the draft: 10 January less 2 days is 8 January. Both
  // dates are built in local time.
  expect(league.getKeeperDeadline(getState(), next)?.toDate()).toEqual(new Date(2099, 0, 8));
});

it('orders, archives, leaves and deletes leagues, and hears of the end of an archived one', async () => {
  const [supper, haul, rivals, porch] = [
    'Sunday Supper Club',
    'The Long Haul',
    'Third Floor Rivals',
    'Back Porch Bowl',
  ].map((name) => findLeague(name).league_id);
  await session.followOwnTopic();
  // Porch at 0 and supper at 1 lead; haul gets no number and so sorts as infinity, behind them;
  // rivals at -1 leaves the active list and counts as archived.
  await dispatch(league.updateLeagueOrdering({ [porch]: 0, [supper]: 1, [rivals]: -1 }));
  expect(listed().slice(0, 3)).toEqual([porch, supper, haul]);
  const archived = () => league.getLeaguesAndArchivedData(getState()).archivedLeagues;
  expect(archived()).toMatchObject([{ league_id: rivals }]);
  await session.askAs('ben', `mutation { delete_league(league_id: "${rivals}") { league_id } }`);
  await waitFor(() => expect(archived()).toEqual([]));

  expect((await dispatch(league.leaveLeague(supper))).errors?.[0]).toMatch(/another commissioner/);
  expect((await dispatch(league.deleteLeague(haul))).errors?.[0]).toMatch(/Only a commissioner/);
  await dispatch(league.leaveLeague(haul));
  await dispatch(league.deleteLeague(porch));
  const left = league.getSortedActiveLeaguesForSport(getState(), 'nfl').map((one) => one.league_id);
  // Supper stays because leaving it was refused; haul was left, rivals deleted by Ben, and porch
  // deleted just above. The filter keeps other leagues out of the comparison.
  expect([supper, haul, rivals, porch].filter((id) => left.includes(id))).toEqual([supper]);
});

it('gives a league its matchups when its draft ends, and forgets them when it starts over', async () => {
  const { league_id: id, draft_id: draftId } = findLeague('Back Porch Bowl');
  const weeks = () => Object.keys(getState().league.matchupsInLeagueMap[id] ?? {});
  await session.followLeague(id);
  await dispatch(drafts.randomizeDraftOrder(draftId!, 'nfl'));
  await dispatch(drafts.updateDraftStatus(draftId!, 'nfl', 'drafting'));
  await dispatch(drafts.draftCpuPick('nfl', draftId!, 1));
  await dispatch(drafts.updateDraftStatus(draftId!, 'nfl', 'complete'));
  await waitFor(() => expect(findLeague('Back Porch Bowl').status).toBe('in_season'));
  expect(weeks()).toHaveLength(1);
  expect(Object.keys(league.getLeagueOwnedPlayers(getState(), id))).toHaveLength(1);

  // The league goes from in_season back to pre_draft with no week scored, the case in which
  // foldLeague clears its weeks.
  expect((await dispatch(league.resetToStartupDraft(id))).errors).toBeUndefined();
  await waitFor(() => expect(weeks()).toEqual([]));
  expect(league.getLeagueOwnedPlayers(getState(), id)).toEqual({});
});
