/*
 * Renders avatars and checks what they load, which letters stand in for a picture, how a stack
 * counts the people it leaves out, and who wears the crown. The first tests need no state and
 * render bare. The last one starts a demo session, loads a league into the shared store and passes
 * `wrapper`, because the crown is looked up in that store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { View } from 'react-native';
import { getNFLLogosList, MASCOT_AVATARS } from '@/assets/catalogues/built_in_avatars';
import config from '@/core/config';
import { appStore } from '@/core/store';
import { getUsersAndRostersInLeague, onLeagueUpdated } from '@/state/league';
import { findLeague, startDemoSession } from '@/test/demo_session';
import { wrapper } from '@/test/wrapper';
import { Avatar, AvatarInitial, type AvatarProps, AvatarStack, RosterOwnersAvatar } from '.';

/**
 * The letter and the crown are hidden from screen readers or may be, and the queries pass over
 * such elements unless told otherwise.
 */
const HIDDEN = { includeHiddenElements: true };
const pictures = () => screen.UNSAFE_queryAllByType(Image);
/**
 * Cuts off the configured asset host, so the expected values hold for whichever host is set. It
 * needs each picture found to have a string as its source.
 */
const addresses = () =>
  pictures().map(({ props }) => props.source.replace(config.app.asset_url, ''));
const [mascot] = MASCOT_AVATARS;

// The widths 20 and 21 lie on either side of the limit for mascot thumbnails. The slash in `../a`
// has to come out as `%2F`, so that the id stays one segment of the path.
test.each<[string, AvatarProps, string[]]>([
  ['a built-in picture from nowhere', { avatar: getNFLLogosList()[0] }, []],
  ['an address as it is', { avatar: 'https://example.com/a.png' }, ['https://example.com/a.png']],
  ['an id as a thumbnail, whatever it holds', { avatar: '../a' }, ['/avatars/thumbs/..%2Fa']],
  ['a tiny mascot as a thumbnail', { avatar: mascot, width: 20 }, [`/avatars/thumbs/${mascot}`]],
  ['a larger mascot in full size', { avatar: mascot, width: 21 }, [`/avatars/${mascot}`]],
])('loads %s', (_case, props, expected) => {
  render(<Avatar {...props} />);
  expect(addresses()).toEqual(expected);
});

test('shows initials for a picture that fails', () => {
  render(<Avatar avatar="gone" displayName="Ada Byron" />);
  // No request has to fail for this: the event alone makes the picture give way to its fallback.
  fireEvent(pictures()[0], 'error');
  expect(screen.getByText('AB', HIDDEN)).toBeTruthy();
});

test('the letter of a picture that is missing is seen, but not read out before the name', () => {
  render(<AvatarInitial name="Dice" />);
  expect(screen.getByText('D', HIDDEN)).toBeTruthy();
  // The same query without hidden elements must find nothing, which proves that the letter is kept
  // from screen readers.
  expect(screen.queryByText('D')).toBeNull();
});

test('a stack counts and names those it leaves out', () => {
  const users = ['Ann', 'Bo', 'Cy', 'Di', 'Ed'].map((display_name) => ({ display_name }));
  // Five users against the default limit of three leave 5 - 3 = 2 for both the circle and the
  // text.
  render(<AvatarStack users={users} showExtraCount showNames />);
  expect(screen.getByText('+2')).toBeTruthy();
  expect(screen.getByText('Ann, Bo, Cy and 2 more')).toBeTruthy();
});

test('the crown goes to the owner and co-owner of the latest winner, not to their other teams', async () => {
  const session = await startDemoSession();
  const { league_id: leagueId } = findLeague('The Long Haul');
  await appStore.dispatch(getUsersAndRostersInLeague(leagueId));
  const { rostersInLeague, userIdsInLeague } = appStore.getState().league;
  // A team with a co-owner is needed, since two people must then get the crown for one roster.
  const { roster_id, owner_id } = rostersInLeague[leagueId].find(
    ({ co_owners }) => co_owners?.length,
  )!;
  appStore.dispatch(
    onLeagueUpdated({
      league_id: leagueId,
      metadata: { latest_league_winner_roster_id: `${roster_id}` },
    }),
  );
  const crowns = () => screen.queryAllByTestId('champion-crown', HIDDEN);

  // No `rosterId` is given here, so the user alone decides. The stranger belongs to no team and
  // must stay without a crown.
  render(
    <View>
      {[...userIdsInLeague[leagueId], 'stranger'].map((userId) => (
        <Avatar
          key={userId}
          displayName="Somebody"
          leagueId={leagueId}
          userId={userId}
          showLatestWinnerIndicator
        />
      ))}
    </View>,
    { wrapper },
  );
  expect(crowns()).toHaveLength(2);

  screen.rerender(
    <RosterOwnersAvatar leagueId={leagueId} rosterId={roster_id} showLatestWinnerIndicator />,
  );
  const owners = screen.UNSAFE_getAllByType(Avatar);
  // Both owners are drawn, yet the team as a whole wears a single crown.
  expect([crowns().length, owners.length]).toEqual([1, 2]);

  // The same owner, now standing for another roster, must lose the crown that the user id alone
  // would give.
  screen.rerender(
    <Avatar
      displayName="Somebody"
      leagueId={leagueId}
      rosterId={roster_id + 1}
      userId={owner_id}
      showLatestWinnerIndicator
    />,
  );
  expect(crowns()).toHaveLength(0);
  await act(() => session.stop());
});
