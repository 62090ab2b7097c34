import { seasonOf } from '@sandbox/sport/sports';
import { waitFor } from '@testing-library/react-native';
import { type Failure, sendingOnce } from '@/core/api';
import { appStore } from '@/core/store';
import { formatPickTrade, getPickHolder, getPickKey } from '@/rules/league';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import * as league from '.';

const session = liveSession();
const { dispatch, getState } = appStore;

/** A demo league as ada has it open, with live events unless she is `away`. */
async function open(name: string, { away = false } = {}) {
  const { league_id: id, settings, season } = findLeague(name);
  const week = settings.leg ?? 1;
  const load = () => dispatch(league.getLeagueDetail(id, [week], false, 'nfl'));
  await Promise.all([load(), dispatch(league.getLeagueDraftPicks(id))]);
  if (!away) await Promise.all([session.followLeague(id), session.followOwnTopic()]);
  const [ada, ben] = ['ada', 'ben'].map(
    (who) => league.getUserRosterId(getState(), id, session.idOf(who))!,
  );
  const team = (rosterId: number) => getState().league.rostersInLeagueMap[id][rosterId];
  const benchOf = (rosterId: number) => {
    const { players, starters, reserve, taxi } = team(rosterId);
    return players!.filter((player) => ![starters, reserve, taxi].flat().includes(player));
  };
  const free = [...seasonOf(session.world, { sport: 'nfl' })!.players.values()]
    .filter(
      ({ position, player_id }) =>
        position === 'WR' && !league.getIsPlayerOwned(getState(), id, player_id),
    )
    .map(({ player_id }) => player_id);
  const trades = (...statuses: string[]) =>
    league.getLeagueTransactionsForRoster(getState(), id, ada, 'trade', statuses);
  const asBen = (field: string, args: string) =>
    session.askAs('ben', `mutation { done: ${field}(league_id: "${id}", ${args}) { league_id } }`);
  const decide = (field: string, { transaction_id, leg }: league.Transaction) =>
    asBen(field, `transaction_id: "${transaction_id}", leg: ${leg}`);
  return { id, week, season, ada, ben, team, benchOf, free, trades, load, asBen, decide };
}

/** The demo teams are full, and a team without room can't take a player for nothing. */
const makeRoom = (leagueId: string) =>
  session.world.leagues.get(leagueId)!.league.roster_positions.push('BN');

it('adds a free agent for a dropped player, who then waits on waivers', async () => {
  const { id, week, ada, team, benchOf, free } = await open('Sunday Supper Club');
  const [dropped, ...others] = benchOf(ada);
  const drops = { [dropped]: ada, [others[0]]: ada };
  const { transaction } = await dispatch(
    league.addAndDropPlayers(id, 'free_agent', { [free[0]]: ada }, drops),
  );
  expect(transaction?.status).toBe('complete');
  await waitFor(() =>
    expect(getState().league.leaguePlayersWaiverStatusMap[id]?.[dropped]).toBeDefined(),
  );
  await waitFor(() => expect(team(ada).players).toContain(free[0]));
  expect(league.getIsOwnerOfPlayer(getState(), id, free[0], session.idOf('ada'))).toBe(true);
  expect(league.getIsPlayerOwned(getState(), id, dropped)).toBe(false);

  await dispatch(league.getMultipleMatchupLegs(id, [week - 1]));
  const { rosterPlayersSentAndReceived1: since } = league.getRosterPlayersSentAndReceived(
    getState(),
    id,
    week - 1,
    ada,
  );
  expect(since).toEqual({
    receivedPlayersMap: { [free[0]]: true },
    sentAwayPlayersMap: { [dropped]: true, [others[0]]: true },
  });

  const back = await dispatch(league.addAndDropPlayers(id, 'free_agent', { [dropped]: ada }, {}));
  expect(back.errors?.[0]).toMatch(/is on waivers/);
  const { transactions } = await dispatch(league.getTransactionsByPlayer(id, dropped));
  expect(transactions?.[0].transaction_id).toBe(transaction?.transaction_id);
});

it('keeps a claim sealed, lets its bid change, and charges the winner', async () => {
  // The two bids of this test are to be the only ones.
  session.world.leagues.get(findLeague('Sunday Supper Club').league_id)!.transactions = [];
  const { id, week, ada, ben, team, benchOf, free, asBen } = await open('Sunday Supper Club');
  await asBen(
    'submit_waiver_claim',
    `k_adds: ["${free[0]}"], v_adds: [${ben}], k_drops: ["${benchOf(ben)[0]}"], v_drops: [${ben}], k_settings: ["waiver_bid"], v_settings: [10]`,
  );
  const { transaction: claim } = await sendingOnce(() =>
    dispatch(
      league.claimWaiver(id, { [free[0]]: ada }, { [benchOf(ada)[0]]: ada }, { waiver_bid: 5 }),
    ),
  );
  await dispatch(league.getAllLeagueTransactions(id));
  const pending = () =>
    [ada, ben].map((rosterId) =>
      league.getNumberOfPendingWaiversForRoster(getState(), id, rosterId),
    );
  expect(pending()).toEqual([1, 0]);

  const bid = (waiver_bid: number) =>
    dispatch(league.updateWaiver(id, claim!.transaction_id, week, { waiver_bid, priority: 0 }));
  expect((await bid(101)).errors).toEqual(['There is only $100 left to bid.']);
  await bid(11);
  await session.control('waivers', { league_id: id });
  await waitFor(() =>
    expect(
      league.getLeagueTransactionsForRoster(getState(), id, ben, 'waiver', ['failed']),
    ).toHaveLength(1),
  );
  expect(pending()).toEqual([0, 0]);
  expect(team(ada).players).toContain(free[0]);
  expect(team(ada).settings).toMatchObject({ waiver_budget_used: 11, waiver_position: 12 });
});

it('carries a trade of a player, a pick and budget from offer through review to both teams', async () => {
  // The trade of this test is to be the only one.
  session.world.leagues.get(findLeague('The Long Haul').league_id)!.transactions = [];
  const { id, ada, ben, season, team, benchOf, trades, decide } = await open('The Long Haul');
  makeRoom(id);
  const [player] = benchOf(ada).slice(-1);
  const pick = { roster_id: ben, season: `${Number(season) + 1}`, round: 2 };
  await dispatch(league.addPlayerOrPickTradeBlock(id, player));
  const { transaction: offer } = await sendingOnce(() =>
    dispatch(
      league.proposeTrade(
        id,
        { [player]: ben },
        { [player]: ada },
        [formatPickTrade(pick, ada, ben)],
        [`${ben},${ada},15`],
      ),
    ),
  );
  await decide('accept_trade', offer!);
  await waitFor(() => expect(trades('pending')).toHaveLength(1));
  expect(team(ada).players).toContain(player);

  await decide('process_transaction', offer!);
  await waitFor(() => expect(trades('complete')).toHaveLength(1));
  expect(league.getLeagueOwnedPlayers(getState(), id)[player].user_id).toBe(session.idOf('ben'));
  expect(getPickHolder(getState().league.draftPickTradesInLeague[id], pick)).toBe(ada);
  expect([ada, ben].map((one) => team(one).settings?.waiver_budget_used)).toEqual([-15, 15]);
  expect(
    league.getAllTradeBlockPlayers(getState(), id).map(({ player_id }) => player_id),
  ).not.toContain(player);
});

it('takes an offer off the list at once, and puts it back when the server refuses', async () => {
  const { id, trades } = await open('Sunday Supper Club');
  const [{ transaction_id, leg }] = trades('proposed');
  await session.control('refuse', { operation: 'reject_trade' });
  const answer = dispatch(league.rejectTrade(transaction_id, id, leg));
  expect(trades('proposed')).toEqual([]);
  expect((await answer).errors).toHaveLength(1);
  expect(trades('proposed')).toHaveLength(1);
});

it('makes a counter-offer whichever of its two requests comes first', async () => {
  const { id, ada, ben, benchOf, trades } = await open('Sunday Supper Club');
  makeRoom(id);
  const [{ transaction_id, leg }] = trades('proposed');
  const [wanted] = benchOf(ben);
  const answers = await Promise.all([
    sendingOnce(() =>
      dispatch(
        league.proposeTrade(
          id,
          { [wanted]: ada },
          { [wanted]: ben },
          [],
          [],
          undefined,
          transaction_id,
          leg,
        ),
      ),
    ),
    dispatch(league.rejectTrade(transaction_id, id, leg)),
  ]);
  expect(answers.map(({ errors }) => errors)).toEqual([undefined, undefined]);
  expect([trades('proposed').length, trades('rejected').length]).toEqual([1, 1]);
});

it.each([
  ['accept_trade', 'lose', league.acceptTrade, 'pending', undefined],
  ['accept_trade', 'drop', league.acceptTrade, 'proposed', true],
  ['reject_trade', 'lose', league.rejectTrade, 'rejected', undefined],
  ['reject_trade', 'drop', league.rejectTrade, 'proposed', true],
] as const)(
  'takes the end of a trade from the server when %s meets "%s"',
  async (operation, fault, decide, status, isLost) => {
    const { id, trades } = await open('Sunday Supper Club', { away: true });
    const [{ transaction_id, leg }] = trades('proposed');
    await session.control(fault, { operation });
    const ended = await dispatch<Promise<Partial<Failure>>>(decide(transaction_id, id, leg));
    expect(ended.isLost).toBe(isLost);
    expect(getState().league.transactionsMap[transaction_id].status).toBe(status);
  },
);

it('learns on opening a league that an offer was withdrawn meanwhile', async () => {
  const { trades, decide, load } = await open('Sunday Supper Club', { away: true });
  await decide('reject_trade', trades('proposed')[0]);
  await load();
  expect([trades('proposed').length, trades('rejected').length]).toEqual([0, 1]);
});

it('moves an offer to the past when it lapses, although the store stays the same', async () => {
  const { id, ada, ben, benchOf, trades } = await open('Sunday Supper Club');
  makeRoom(id);
  const [wanted] = benchOf(ben);
  const expiresAt = Math.floor(Date.now() / 1000) + 3600;
  await sendingOnce(() =>
    dispatch(league.proposeTrade(id, { [wanted]: ada }, { [wanted]: ben }, [], [], expiresAt)),
  );
  expect(trades('proposed')).toBe(trades('proposed'));
  expect(league.getNumberOfActiveTradesForRoster(getState(), id, ada, true)).toBe(2);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(expiresAt * 1000);
  expect([trades('proposed').length, trades('rejected').length]).toEqual([1, 1]);
  clock.mockRestore();
});

it('tells owners of interest, and the league of notes and moved picks', async () => {
  const { id, ada, ben, season, benchOf, asBen } = await open('Sunday Supper Club');
  const pick = { roster_id: ada, season: `${Number(season) + 1}`, round: 1 };
  const likes = (key: string, owner: number) =>
    league.getPlayerStatusLikesData(getState(), id, key, owner, ada);
  await asBen('like_league_player', `player_id: "${getPickKey(pick)}"`);
  await waitFor(() => expect(likes(getPickKey(pick), ada).numInterested).toBe(1));

  const [player] = benchOf(ben);
  await dispatch(league.likePlayerOrPick(id, player));
  await dispatch(league.addLeaguePlayerNote(id, player, 'Kept in round 4'));
  expect(likes(player, ben)).toEqual({ numInterested: 0, isInterested: true });
  expect(getState().league.leaguePlayersStatusMap[id][player].metadata?.note).toBe(
    'Kept in round 4',
  );
  await dispatch(league.unlikePlayerOrPick(id, player));
  expect(likes(player, ben).isInterested).toBe(false);

  const rows = () => getState().league.draftPickTradesInLeague[id];
  await dispatch(league.assignRosterDraftPick(id, formatPickTrade(pick, ben, ada)));
  await waitFor(() => expect(rows()).toEqual([{ ...pick, owner_id: ben }]));
  await dispatch(league.unassignRosterDraftPick(id, ada, pick.season, 1));
  await waitFor(() => expect(rows()).toEqual([]));
});

it('withdraws a claim for good, and lets a commissioner stop a trade under review', async () => {
  const { id, week, ada, team, benchOf, free, trades } = await open('Sunday Supper Club');
  const { transaction: claim } = await sendingOnce(() =>
    dispatch(league.claimWaiver(id, { [free[0]]: ada }, { [benchOf(ada)[0]]: ada })),
  );
  await dispatch(league.cancelWaiver(id, week, claim!.transaction_id));
  await session.control('waivers', {});

  const [{ transaction_id, leg }] = trades('proposed');
  await dispatch(league.acceptTrade(transaction_id, id, leg));
  await dispatch(league.forceCancelTrade(transaction_id, id, leg));
  await dispatch(league.getLeagueRosters(id));
  expect(trades('rejected')[0].metadata?.rejecter_id).toBe(session.idOf('ada'));
  expect(team(ada).players).not.toContain(free[0]);
});

it('lists the latest offer first, and carries out one under review at the commissioner’s word', async () => {
  const { id, ada, ben, team, benchOf, trades, decide } = await open('Sunday Supper Club');
  makeRoom(id);
  await dispatch(league.updateLeagueSettings(id, { trade_review_days: 2 }));
  const offer = async (player: string) =>
    (
      await sendingOnce(() =>
        dispatch(league.proposeTrade(id, { [player]: ben }, { [player]: ada })),
      )
    ).transaction!;
  const [first, second] = benchOf(ada);
  await offer(first);
  const latest = await offer(second);
  expect(trades('proposed')[0].transaction_id).toBe(latest.transaction_id);
  await decide('accept_trade', latest);
  await dispatch(league.processTransaction(latest.transaction_id, id, latest.leg));
  await waitFor(() => expect(team(ben).players).toContain(second));
});
