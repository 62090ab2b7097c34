/*
 * Checks the league's invitation views on two levels: the arithmetic of one row as a plain
 * function, then whole cards and screens rendered against a live session that can be told to hang,
 * refuse or lose an operation. The rendered cases share the app's store and a league id that is
 * looked up before each of them. A press that needs consent is followed by a yes through the bus,
 * and the outcome is read from the screen, the toasts or the session's own records.
 */
import { SEEDED } from '@sandbox/channels/seeds';
import { screen, waitFor } from '@testing-library/react-native';
import { appStore } from '@/core/store';
import { getUsersInLeague } from '@/state/league';
import { loadTopics } from '@/state/topic';
import { findLeague } from '@/test/demo_session';
import { liveSession } from '@/test/live_session';
import { recordBus } from '@/test/record_bus';
import { renderScreen } from '@/test/render_screen';
import { press, typeInto } from '@/test/user';
import { RecruitLeagueMembersScreen } from '../recruit_league_members_screen';
import { InviteFriendsCard } from './invite_friends_card';
import { LolLeagueInviteSection } from './lol_league_invite_section';
import { PendingInvitationModal } from './pending_invitation_modal';
import { fillRow, type Person } from './tiles';

/**
 * Ids are indexes as text, so the invited and the friends made here overlap. That doesn't matter
 * to the row, which is filled by counts alone.
 */
const people = (count: number): Person[] =>
  Array.from({ length: count }, (_, index) => ({
    userId: String(index),
    name: `p${index}`,
    avatar: null,
  }));

// The columns are window width, invited, friends, and the result as "shown +rest suggested". At
// 412 points there is room for 4 beside the inviting tile: five invited exceed it, so 3 are shown
// and 2 counted, while one invited leaves 3 places for friends. The room is the same from 371
// points up; at 370 it is 3, so four invited become 2 and a count of 2.
it.each([
  [412, 4, 6, '4 +0 0'],
  [412, 5, 6, '3 +2 0'],
  [412, 1, 6, '1 +0 3'],
  [371, 0, 6, '0 +0 4'],
  [370, 3, 6, '3 +0 0'],
  [370, 4, 6, '2 +2 0'],
])('a window of %i points shows of %i invited and %i friends: %s', (width, asked, friends, row) => {
  const { pending, moreCount, suggested } = fillRow(
    { pending: people(asked), suggested: people(friends) },
    width,
  );
  expect(`${pending.length} +${moreCount} ${suggested.length}`).toBe(row);
});

describe('in a league with free teams', () => {
  const session = liveSession();
  const bus = recordBus();
  let leagueId: string;
  beforeEach(async () => {
    leagueId = findLeague('Back Porch Bowl').league_id;
    // useInvitees reads the members from the store but doesn't load them, so they have to be there
    // before a card is drawn.
    await appStore.dispatch(getUsersInLeague(leagueId));
  });

  const tile = (name: RegExp) => screen.findByRole('button', { name });
  const withdrawal = /^Withdraw the invitation of carlawinslow/;

  it('asks a friend, and brings a refused withdrawal back', async () => {
    await renderScreen(<InviteFriendsCard leagueId={leagueId} sport="nfl" />);
    await tile(withdrawal);
    // The friend is whoever comes first, and the name is read back from the label, so the case
    // doesn't depend on the order of the suggestions.
    const [friend] = await screen.findAllByRole('button', { name: /^Invite / });
    const name = friend.props.accessibilityLabel.replace('Invite ', '');
    await session.control('hang', { operation: 'send_request' });
    press(`Invite ${name}`);
    await bus.sayYes();
    await screen.findByRole('button', { name: `Invite ${name}`, busy: true });
    // The busy tile alone doesn't show that the held operation was reached, so the release waits
    // until the session has no fault waiting.
    await waitFor(() => expect(session.isFaultWaiting()).toBe(false));
    await session.control('release', {});
    await tile(new RegExp(`^Withdraw .* ${name}$`));

    // A refusal must leave the invitation in place: the toast carries the server's message, and
    // the withdrawing tile is found again.
    await session.control('refuse', { operation: 'cancel_request', message: 'Not now.' });
    press(withdrawal);
    await bus.sayYes();
    await waitFor(() => expect(bus.toasts().at(-1)).toMatch('Not now.'));
    await tile(withdrawal);
  });

  it('shows a League of Legends commissioner the way to the recruiting post', async () => {
    const { dispatch, getState } = appStore;
    const channelId = SEEDED.trades;
    const { topics } = await dispatch(loadTopics(channelId));
    // The section takes the league as a prop, so a changed copy is enough and the store keeps its
    // own. The two ids in the metadata are what turns the recruiting button into the viewing one.
    const league = {
      ...getState().league.leaguesMap[leagueId],
      sport: 'lck',
      metadata: { recruit_topic_id: topics![0].topic_id, recruit_channel_id: channelId },
    };
    await renderScreen(<LolLeagueInviteSection isCommish league={league} onInvite={jest.fn()} />);
    await tile(/VIEW/);
  });

  it('posts an invitation for strangers once, though the league hears of it at the second try', async () => {
    await renderScreen(<RecruitLeagueMembersScreen leagueId={leagueId} sport="lcs" />);
    typeInto('Your words', 'One chair is free.');
    // POST stays disabled until the invite link has loaded and there is a channel to post in.
    await waitFor(() => expect(screen.getByRole('button', { name: 'POST' })).toBeEnabled());
    await session.control('lose', { operation: 'create_topic' });
    await session.control('refuse', { operation: 'league_update_metadata', message: 'Not now.' });
    press('POST');
    // This text appears only if the first press got as far as the league's update. The topic
    // exists by then, and the second press has to reuse it.
    await screen.findByText('Not now.');
    press('POST');
    await waitFor(() => expect(bus.toasts().at(-1)).toBe('Your invitation is posted'));

    // The title is the typed words with the link behind them, hence the comparison by its
    // beginning.
    const posts = [...session.world.topics.values()].filter(({ title }) =>
      title.startsWith('One chair is free.'),
    );
    expect(posts).toHaveLength(1);
    const [{ topic_id, channel_id, title_map: cards }] = posts;
    // Arrays must agree in length here, so this also proves that the post holds a single card.
    expect(Object.values(cards!)).toMatchObject([{ data: { type_id: leagueId } }]);
    expect(session.world.leagues.get(leagueId)!.league.metadata).toMatchObject({
      recruit_topic_id: topic_id,
      recruit_channel_id: channel_id,
    });
    screen.unmount();
    await renderScreen(<InviteFriendsCard isCommish leagueId={leagueId} sport="lcs" />);
    await tile(/^VIEW/);
  });

  it('closes the list of the invited with its last row', async () => {
    // The withdrawal is carried out by the session, so the id has to be that of a real user there.
    const carla = { userId: session.idOf('carlawinslow'), name: 'carlawinslow', avatar: null };
    const onClose = jest.fn();
    await renderScreen(
      <PendingInvitationModal leagueId={leagueId} onClose={onClose} pendingInvites={[carla]} />,
    );
    press('WITHDRAW carlawinslow');
    await bus.sayYes();
    await waitFor(() => expect(onClose).toHaveBeenCalled());
  });
});
