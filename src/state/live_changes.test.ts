/*
 * Checks that live events survive answers that were requested earlier but arrive later. The usual
 * pattern is to start a load with its answer held back, let another user or device change
 * something on the sandbox server, wait until the store shows the event, then deliver the old
 * answer and look again. The signed-in user is ada; requests made through askAs bypass the app's
 * own operations, so the store learns of them only by live events or later loads. The order of
 * these steps is the point of each test and can't be rearranged freely.
 */
import { seasonOf } from '@sandbox/sport/sports';
import { waitFor } from '@testing-library/react-native';
import { appStore, keepingLiveChanges, noteLiveChange, type Operation } from '@/core/store';
import { findLeague } from '@/test/demo_session';
import { holdAnswer } from '@/test/hold_answer';
import { liveSession } from '@/test/live_session';
import { initializeApp } from './bootstrap';
import { getIsDmUnread, hideDm, listDms } from './dm';
import { getIsFriend, listMyFriends } from './friend';
import * as league from './league';
import { onLeagueJoinedReceived, onLeagueRosterUpdated } from './league/events';
import { getProfile } from './profile';
import { endSession } from './session';
import { blockUser } from './user';

const session = liveSession();
const { dispatch, getState } = appStore;

/**
 * Loads the league first and follows its topic afterwards, so that changes made by others reach
 * the store as events. The roster id it returns is ben's, not the signed-in user's, and can be
 * looked up only once the detail has been loaded.
 */
async function openLeague() {
  const { league_id: id, settings } = findLeague('Sunday Supper Club');
  const week = settings.leg!;
  await dispatch(league.getLeagueDetail(id, [week], false, 'nfl'));
  await session.followLeague(id);
  const rosterId = league.getUserRosterId(getState(), id, session.idOf('ben'))!;
  return { id, week, rosterId };
}

// Each row is a load whose answer can carry the old lineup. A new load that brings rosters or
// matchups belongs here too.
it.each<[string, (id: string, week: number) => Operation<Promise<unknown>>]>([
  ['the detail', (id, week) => league.getLeagueDetail(id, [week], false, 'nfl')],
  ['the week', (id, week) => league.getMatchupLegs(id, week, true)],
  ['several weeks', (id, week) => league.getMultipleMatchupLegs(id, [week])],
  ['the rosters', (id) => league.getLeagueRosters(id)],
  ['the standings', (id) => league.getUsersAndRostersInLeague(id)],
  ['the start', () => initializeApp(true)],
])('keeps a league mate’s new lineup that overtakes the answer for %s', async (_, load) => {
  const { id, week, rosterId } = await openLeague();
  // The store holds the lineup twice, in the roster and in the week's matchup, and a load may
  // overwrite either. Reading through getState each time avoids comparing a stale snapshot.
  const readStarters = () => [
    getState().league.rostersInLeagueMap[id][rosterId].starters!,
    getState().league.matchupsInLeagueMap[id][week][rosterId].starters!,
  ];
  const [before] = readStarters();
  const football = seasonOf(session.world, { sport: 'nfl' })!;
  // Looks for a place that isn't '0' yet, so that the new lineup really differs, and whose player
  // hasn't played this week. With '0' put at place 1, ['11', '22'] becomes ['11', '0']; with()
  // copies, so the array in the store is left untouched.
  const place = before.findIndex((player) => player !== '0' && !football.hasPlayed(player, week));
  const starters = before.with(place, '0');

  // The load starts here and its answer waits for deliver, so it still holds the lineup from
  // before ben's change.
  const deliver = await holdAnswer(() => dispatch(load(id, week)));
  await session.askAs(
    'ben',
    `mutation ($id: String!, $rosterId: Int!, $starters: [String]) {
      roster_update_starters(league_id: $id, roster_id: $rosterId, starters: $starters) { roster_id }
    }`,
    { id, rosterId, starters },
  );
  // The event has to be in the store before the answer is let through; otherwise the two would
  // arrive in the ordinary order and the test would prove nothing.
  await waitFor(() => expect(readStarters()).toEqual([starters, starters]));
  await deliver();
  expect(readStarters()).toEqual([starters, starters]);
});

// Both loads can say whether ben is a friend, one through his profile and the other through the
// whole list.
it.each<[string, (userId: string) => Operation<Promise<unknown>>]>([
  ['the other’s profile', (userId) => getProfile(userId)],
  ['the friends', () => listMyFriends()],
])('lets a friendship end that ended before the answer for %s came', async (_, load) => {
  const ben = session.idOf('ben');
  await session.followOwnTopic();
  await dispatch(getProfile(ben));
  expect(getIsFriend(getState(), ben)).toBe(true);

  const deliver = await holdAnswer(() => dispatch(load(ben)));
  const end = 'mutation ($id: String!) { remove_friend(friend_id: $id) }';
  // Ben ends the friendship, so the app hears of it only through ada's own topic, followed above.
  await session.askAs('ben', end, { id: session.idOf('ada') });
  await waitFor(() => expect(getIsFriend(getState(), ben)).toBe(false));
  await deliver();
  expect(getIsFriend(getState(), ben)).toBe(false);
});

it('keeps the last messages, and what has been read, that overtake the answers', async () => {
  const { id } = await openLeague();
  await session.followOwnTopic();
  const { dms } = await dispatch(listDms());
  // A group may include ben as well, so the type is checked along with the members.
  const dm = dms!.find(({ dm_type, recent_users }) => {
    const ids = recent_users?.map((user) => user.user_id);
    return dm_type === 'single' && ids?.includes(session.idOf('ben'));
  })!;
  const write = (type: string, parentId: string, text: string) =>
    session.askAs(
      'ben',
      `mutation { create_message(parent_type: "${type}", parent_id: "${parentId}", text: "${text}", client_id: "${text}") { message_id } }`,
    );
  const readTexts = () => [
    getState().league.leaguesMap[id].last_message_text,
    getState().dm.dmsMap[dm.dm_id].last_message_text,
  ];

  // Kept for the end of the test, where deleting the new message must bring this text back.
  const [textBefore] = readTexts();

  // All four loads begin before either message is written, so none of their answers knows of them.
  // Three are delivered after the messages; deliverLate is kept until the league message has been
  // deleted again.
  const deliverLeague = await holdAnswer(() => dispatch(league.getLeague(id)));
  const deliverDms = await holdAnswer(() => dispatch(listDms()));
  const deliverLate = await holdAnswer(() => dispatch(league.getLeague(id, true)));
  const deliverHidden = await holdAnswer(() => dispatch(hideDm(dm.dm_id)));
  await write('league', id, 'To all');
  await write('dm', dm.dm_id, 'To you');
  await waitFor(() => expect(readTexts()).toEqual(['To all', 'To you']));
  // Read only after the message has arrived, so that the receipt covers 'To you' and not the
  // message before it.
  const { last_message_id: lastId } = getState().dm.dmsMap[dm.dm_id];
  const read =
    'mutation ($dm: String!, $id: String!) { send_read_receipt(parent_type: "dm", parent_id: $dm, message_id: $id) { type } }';
  // Sent past the app, as if ada had read the message on another device. The unread mark must
  // therefore go by way of an event, and the older answers must not bring it back.
  await session.askAs('ada', read, { dm: dm.dm_id, id: lastId });
  await waitFor(() => expect(getIsDmUnread(getState(), dm.dm_id)).toBe(false));
  await deliverLeague();
  await deliverDms();
  await deliverHidden();
  expect(readTexts()).toEqual(['To all', 'To you']);
  expect(getIsDmUnread(getState(), dm.dm_id)).toBe(false);

  const { last_message_id: leagueMessageId } = getState().league.leaguesMap[id];
  // Asked for while 'To all' is still the last message, so this answer carries the very text that
  // is about to be deleted.
  const deliverOutdated = await holdAnswer(() => dispatch(league.getLeague(id, true)));
  const remove =
    'mutation ($id: String!, $messageId: String!) { delete_message(parent_id: $id, message_id: $messageId) }';
  await session.askAs('ben', remove, { id, messageId: leagueMessageId });
  await waitFor(() => expect(readTexts()[0]).toBe(textBefore));
  // This load has been under way since before 'To all', so it has heard both the message and its
  // removal. Made again in that order, they must end at the former text.
  await deliverLate();
  expect(readTexts()[0]).toBe(textBefore);
  await deliverOutdated();
  await waitFor(() => expect(readTexts()[0]).toBe(textBefore));
});

it('tells and counts nothing by somebody who is blocked, new or old', async () => {
  const { id } = await openLeague();
  await session.followOwnTopic();
  const { dms } = await dispatch(listDms());
  const { dm_id: groupId } = dms!.find(({ title }) => title === 'Draft night')!;
  // Writes the same text to the league and to the group at once. Each place closes the parent_type
  // value and adds the parent_id, so the two strings fit one mutation.
  const write = (author: string, text: string) =>
    Promise.all(
      [`"league", parent_id: "${id}"`, `"dm", parent_id: "${groupId}"`].map((place) =>
        session.askAs(
          author,
          `mutation { create_message(parent_type: ${place}, text: "${text}") { text } }`,
        ),
      ),
    );
  const read = () => [
    getState().league.leaguesMap[id].last_message_text,
    getState().dm.dmsMap[groupId].last_message_text,
    getState().auth.user?.notifications?.unread_dms,
  ];
  // Counts are compared with this one, not with a fixed number. Of the two messages in each round
  // only the one to the group counts as an unread dm, hence one more and not two.
  const unreadBefore = read()[2];

  await write('ben', 'Spam');
  await waitFor(() => expect(read()).toEqual(['Spam', 'Spam', Number(unreadBefore) + 1]));
  await dispatch(blockUser(session.idOf('ben')));
  // Blocking has to reach back: the group shows its earlier message again, the league anything but
  // the spam, and the count returns to where it was.
  await waitFor(() =>
    expect(read()).toEqual([
      expect.not.stringMatching('Spam'),
      'That explains last season',
      unreadBefore,
    ]),
  );

  // A message by somebody who isn't blocked gives the store new values, which the blocked user's
  // next messages must leave alone.
  await write('carlawinslow', 'News');
  const news = ['News', 'News', Number(unreadBefore) + 1];
  await waitFor(() => expect(read()).toEqual(news));
  await write('ben', 'More spam');
  // Starting again and listing the dms asks the server afresh, so the check covers loaded answers
  // as well as live events.
  await dispatch(initializeApp(true));
  await dispatch(listDms());
  expect(read()).toEqual(news);
});

it('does not reopen an offer whose end overtakes the list', async () => {
  const { id } = await openLeague();
  await session.followOwnTopic();
  // The offer must still be open in the store, for the held answer is to list it as proposed after
  // it has been rejected.
  const { transaction_id: offerId, leg } = Object.values(getState().league.transactionsMap).find(
    ({ league_id, status }) => league_id === id && status === 'proposed',
  )!;
  const readStatus = () => getState().league.transactionsMap[offerId].status;

  const deliver = await holdAnswer(() => dispatch(league.getAllLeagueTransactions(id)));
  // Rejected past the app, so the new status comes by an event and not from an operation of the
  // store.
  await session.askAs(
    'ada',
    `mutation ($id: String!, $offerId: String!, $leg: Int!) {
      reject_trade(league_id: $id, transaction_id: $offerId, leg: $leg) { status }
    }`,
    { id, offerId, leg },
  );
  await waitFor(() => expect(readStatus()).toBe('rejected'));
  await deliver();
  expect(readStatus()).toBe('rejected');
});

it('keeps what was changed while the answer to a save, a whole record, was late', async () => {
  const { id } = await openLeague();
  const rosterId = league.getUserRosterId(getState(), id, session.idOf('ada'))!;
  const { players, starters, reserve } = getState().league.rostersInLeagueMap[id][rosterId];
  // Neither a starter nor in reserve, so dropping this player leaves the lineup as it is.
  const gone = players!.find((player) => ![...starters!, ...(reserve ?? [])].includes(player))!;
  const { settings, scoring_settings: scoring } = getState().league.leaguesMap[id];

  // Two saves are held, one of a roster and one of a league. Each answer is a whole record from
  // before the changes below, so taking it over entirely would bring back the dropped player and
  // the old review days.
  const deliverName = await holdAnswer(() =>
    dispatch(league.updateRosterMetadata(id, rosterId, { [`p_nick_${gone}`]: 'Ace' })),
  );
  const deliverScoring = await holdAnswer(() =>
    dispatch(league.updateScoringSettings(id, { ...scoring, rec: 0.25 })),
  );
  await dispatch(league.addAndDropPlayers(id, 'free_agent', {}, { [gone]: rosterId }));
  // Picks a value that surely differs from the present one: 1 becomes 2, anything else becomes 1.
  const days = settings.trade_review_days === 1 ? 2 : 1;
  await dispatch(league.updateLeagueSettings(id, { ...settings, trade_review_days: days }));
  await deliverName();
  await deliverScoring();

  const { leaguesMap, rostersInLeagueMap } = getState().league;
  // Both halves matter: the late answer must not restore the player, yet the nickname it was asked
  // to save must arrive. The league's settings and scoring are checked in the same way.
  expect(rostersInLeagueMap[id][rosterId].players).not.toContain(gone);
  expect(rostersInLeagueMap[id][rosterId].metadata).toMatchObject({ [`p_nick_${gone}`]: 'Ace' });
  expect(leaguesMap[id].settings.trade_review_days).toBe(days);
  expect(leaguesMap[id].scoring_settings?.rec).toBe(0.25);
});

it('does not undo a saved lineup, whose own event is late, by an older one', async () => {
  // Unlike openLeague, this doesn't follow the league, so no event of the user's own save comes to
  // put the lineup right.
  const { league_id: id, settings } = findLeague('Sunday Supper Club');
  const week = settings.leg!;
  await dispatch(league.getLeagueDetail(id, [week], false, 'nfl'));
  const rosterId = league.getUserRosterId(getState(), id, session.idOf('ada'))!;
  const readRoster = () => getState().league.rostersInLeagueMap[id][rosterId];
  const before = readRoster().starters!;
  const football = seasonOf(session.world, { sport: 'nfl' })!;
  const place = before.findIndex((player) => player !== '0' && !football.hasPlayed(player, week));
  const starters = before.with(place, '0');

  const deliver = await holdAnswer(() => dispatch(league.getLeagueRosters(id)));
  // Stands for an event heard during the load that still has the old lineup. If the save didn't
  // make the load forget it, it would be made again on top of the answer and undo the save.
  noteLiveChange(onLeagueRosterUpdated(id, readRoster()));
  await dispatch(league.rosterUpdateStarters(id, rosterId, starters));
  await deliver();
  expect(readRoster().starters).toEqual(starters);
});

it.each<[string, (id: string) => Operation<Promise<unknown>>]>([
  ['an answer about something else', () => listDms()],
  ['a failure', (id) => league.getLeague(id, true)],
])(
  'brings no older event back by %s, after a load that has brought newer things',
  async (_, load) => {
    const { league_id: id } = findLeague('Sunday Supper Club');
    await dispatch(league.getLeagueRosters(id));
    const rosterId = league.getUserRosterId(getState(), id, session.idOf('ben'))!;
    const readRoster = () => getState().league.rostersInLeagueMap[id][rosterId];

    // Makes the second row fail; the first row never asks for get_league and gets its answer.
    await session.control('refuse', { operation: 'get_league' });
    const deliver = await holdAnswer(() => dispatch(load(id)));
    // Notes the roster as it is now, without the nickname, while the held load is listening. Made
    // again after the newer load below, it would wipe the nickname out.
    noteLiveChange(onLeagueRosterUpdated(id, readRoster()));
    // During a break nobody hears of this.
    await session.askAs(
      'ben',
      `mutation { roster_update_metadata(league_id: "${id}", roster_id: ${rosterId}, k_metadata: ["p_nick_1"], v_metadata: ["Ace"]) { roster_id } }`,
    );
    // This load begins after the change and is the only one to bring the nickname.
    await dispatch(league.getLeagueRosters(id));
    await deliver();
    expect(readRoster().metadata).toMatchObject({ p_nick_1: 'Ace' });
  },
);

it('repeats nothing into the emptied store when a load ends the session', async () => {
  const joined = findLeague('Sunday Supper Club');
  await dispatch(
    keepingLiveChanges((dispatchInLoad) => {
      // Noted inside the load, once its list of changes is registered, so there is something that
      // could be repeated. If it were repeated after the session's end, the league would turn up
      // in the emptied store.
      noteLiveChange(onLeagueJoinedReceived(joined));
      return endSession(dispatchInLoad);
    }),
  );
  expect(getState().league.leagues).toEqual([]);
});
