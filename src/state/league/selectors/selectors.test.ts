/*
 * Checks the league selectors against the app's own store, filled by dispatching the same
 * operations that the league module exports. The tests read the state anew after each load or
 * change and compare the answers with figures the server sent or with known facts of the demo
 * leagues. Some alter a roster, a leg or an item type in between to see which answers follow.
 */
import { appStore } from '@/core/store';
import { getDraftsByLeagueId } from '@/state/draft';
import { getItemTypes } from '@/state/iap';
import { getWeeklyProjectionsByPositions, getWeeklyStatsByPositions } from '@/state/player';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import * as league from '..';

const session = liveSession();
const { dispatch, getState } = appStore;

async function loadScoredWeek(name: string) {
  const { league_id: id, season, settings } = findLeague(name);
  const week = settings.last_scored_leg!;
  const positions = ['QB', 'RB', 'WR', 'TE'];
  await dispatch(league.getMatchupLegs(id, week));
  await dispatch(getWeeklyStatsByPositions('nfl', season, week, 'regular', positions));
  await dispatch(getWeeklyProjectionsByPositions('nfl', season, week, 'regular', positions));
  // The legs are read last, from a fresh `getState()`, since a state taken before the loads would
  // not hold what they brought.
  return { id, week, legs: league.getMatchupsInLeague(getState(), id, week) };
}

it('comes to the same projections as the server', async () => {
  const { id, week, legs } = await loadScoredWeek('The Long Haul');
  // Without this check an empty week would skip the loop and pass with nothing compared.
  expect(legs).toHaveLength(12);
  for (const { starters, proj_points: projected } of legs) {
    const total = league.getRosterTotalProjection(getState(), id, starters, week);
    // One digit allows a difference below 0.05, so 101.23 agrees with 101.2.
    expect(total).toBeCloseTo(projected!, 1);
  }
});

it('comes to the same best lineup as the server, where everybody could have been started', async () => {
  const { id, week, legs } = await loadScoredWeek('Set and Forget');
  expect(legs).toHaveLength(6);
  for (const leg of legs) {
    const best = league.getSortedBestballRoster(getState(), id, leg, week);
    expect(best.startersScoreTotal).toBeCloseTo(leg.max_points!, 1);
    // An empty slot still adds an entry to the starters, while players on reserve or taxi are in
    // neither list; either one alone would throw this sum off.
    expect(best.starters.length + best.bench.length).toBe(leg.players!.length);
  }
});

it('lists each pairing once, the own one first, and the same list while only points change', async () => {
  const { league_id: id, settings } = findLeague('Third Floor Rivals');
  const week = settings.leg!;
  const own = league.getMyRosterId(getState(), id)!;
  await dispatch(league.getMatchupLegs(id, week));
  const ids = league.getSortedRosterIdForMatchupsInLeague(getState(), id, week, own);
  expect([ids.length, ids[0]]).toEqual([6, own]);
  dispatch(league.onLeagueMatchupLegUpdated(id, { roster_id: own, round: week, points: 999 }));
  // `toBe` asks for the very same list; a new one with equal ids would fail.
  expect(league.getSortedRosterIdForMatchupsInLeague(getState(), id, week, own)).toBe(ids);
});

it('counts a co-owner neither as a team nor as somebody without one, unless the team has no owner', async () => {
  const { league_id: id } = findLeague('The Long Haul');
  expect(league.getNumberOfLeagueUsersExcludingCoOwners(getState(), id)).toBe(12);
  expect(league.getUsersWithoutRoster(getState(), id)).toEqual([]);
  const shared = getState().league.rostersInLeague[id].find((team) => team.co_owners?.length)!;
  // Noted before the loop clears the owner, as the updated roster no longer names him.
  const free = [shared.owner_id, ...shared.co_owners!, session.idOf('ada')];
  // The list is built once, before the first update, so the signed-in user's team is looked up
  // while it still has its owner.
  for (const rosterId of [shared.roster_id, league.getMyRosterId(getState(), id)!]) {
    dispatch(league.onLeagueRosterUpdated(id, { roster_id: rosterId, owner_id: null }));
  }
  const offered = league.getUsersWithoutRoster(getState(), id).map(({ user_id }) => user_id);
  expect(offered.sort()).toEqual(free.sort());
  expect(league.getIsShowLeagueTrade(getState(), id)).toBe(false);
});

it("shows a member's mascot and mood in the week for which he chose them", async () => {
  const { league_id: id } = findLeague('Sunday Supper Club');
  const { itemTypes } = await dispatch(getItemTypes());
  const chosen = itemTypes!.find((type) => type.id === 'otter')!;
  const own = [...session.world.items.values()].find(
    ({ owner_id }) => owner_id === session.idOf('ada'),
  );
  // Gives the item type a known address for its assets, against which `baseUrl` is checked below.
  const otter = { ...chosen, config: { assets_url: 'https://content.example/otter' } };
  dispatch({ type: 'iap/GET_ITEM_TYPES_COMPLETED', itemTypes: [otter] });
  const unowned = await dispatch(league.updateLeagueMascot(id, 9, '', 'idle', chosen.id));
  expect(unowned.errors).toBeDefined();
  await dispatch(league.updateLeagueMascot(id, 9, own?.item_id, 'idle_happy'));
  const inWeek = (week: number) =>
    league.getMascotStarterData(getState(), id, week, session.idOf('ada'));
  expect(inWeek(9)).toMatchObject({ baseUrl: otter.config.assets_url, mood: 'idle_happy' });
  // The choice was made for week 9 alone, so the next week shows the default mascot.
  expect(inWeek(10)).toMatchObject({
    baseUrl: expect.stringContaining('default'),
    mood: 'idle',
  });
});

it('offers the picks that a team holds, its own and others, in the order in which they are made', async () => {
  const { league_id: id } = findLeague('The Long Haul');
  await Promise.all([dispatch(league.getLeagueDraftPicks(id)), dispatch(getDraftsByLeagueId(id))]);
  const [ada, ben] = ['ada', 'ben'].map(
    (who) => league.getUserRosterId(getState(), id, session.idOf(who))!,
  );
  const [next, ...later] = league.getPicksAvailableToTradeForRoster(getState(), id, ada, ben);
  expect(later.map(({ picks }) => picks.length)).toEqual([3, 3]);
  // With ada's team as 3, ben's as 7 and the season 2030, the two strings are 3,2030,1,7,3 and
  // 7,2030,1,7,3: only the team the pick came from differs.
  expect(next.picks.map(({ pickTradeFormat }) => pickTradeFormat).sort()).toEqual(
    [ada, ben].map((from) => `${from},${next.season},1,${ben},${ada}`).sort(),
  );
  // `map` made a new list for the sorting above, so `next.picks` still has the selector's own
  // order.
  expect(next.picks[0].pickDraftOrder).toBeLessThan(next.picks[1].pickDraftOrder!);
});
