/*
 * Draws the bars at the top of chats, in two kinds. A direct conversation gets an ordinary header
 * with a back button and the people in it. The chats of a league and of a squad get a bar that is
 * one large button, and a press on it opens or closes the chat depending on whether its screen has
 * the focus. Both kinds pass their remaining props on to the plain header, so a caller can replace
 * most of what is set here.
 */
import { StyleSheet, View } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { getDmById, getDmTitle, pickShownUsers } from '@/state/dm';
import { getNumberUnreadOverUnderLeagues } from '@/state/league';
import { Avatar, AvatarPair } from '@/ui/avatars';
import { BarePressable } from '@/ui/buttons';
import { formatUnread } from '@/ui/indicators';
import { Row } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { navigateMain } from '../navigation_service';
import { useAppNavigation } from '../routes/use_app_navigation';
import { AutoBackButton, BackButton, ContentPlaceholder } from './header_buttons';
import { type DefaultHeaderProps, HEADER_HEIGHT, PlainHeader } from './plain_header';

const AVATAR_WIDTH = 32;

/**
 * The caller's props are spread before the centre, so they may replace the sides and the
 * background but never the people.
 */
function DmHeader({ dmId, ...header }: DefaultHeaderProps & { dmId: string }) {
  const styles = themed.useThemedStyles();
  const { backgroundCard } = useAppTheme();
  const navigation = useAppNavigation();
  const dm = useAppSelector((state) => getDmById(state, dmId));
  const ownId = useAppSelector((state) => state.auth.user?.user_id);
  // The user's own id goes in so that the others are shown. The list may come out empty, hence the
  // optional reads of its first entry below.
  const users = pickShownUsers(dm.recent_users, ownId);

  const people = (
    <Row style={styles.people}>
      {dm.dm_type === 'group' ? (
        <AvatarPair backgroundBorderColor={backgroundCard} users={users} width={AVATAR_WIDTH} />
      ) : (
        <Avatar
          avatar={users[0]?.avatar}
          displayName={users[0]?.display_name}
          useGradient
          width={AVATAR_WIDTH}
        />
      )}
      <AutoShrinkText
        accessibilityRole="header"
        leastScale={0.75}
        style={styles.title}
        text={getDmTitle(dm, ownId)}
      />
    </Row>
  );

  // Without an id there is no conversation to name, and the centre stays blank. Both sides take
  // 15% of the width, which keeps the centre in the middle and leaves it 70%.
  return (
    <PlainHeader
      backgroundColor={backgroundCard}
      leftContent={<BackButton navigation={navigation} />}
      leftContentStyle={styles.dmSide}
      rightContent={<ContentPlaceholder />}
      rightContentStyle={[styles.dmSide, styles.atEnd]}
      {...header}
      centerContent={dm.dm_id ? people : <ContentPlaceholder />}
    />
  );
}

interface HandleProps extends DefaultHeaderProps {
  /**
   * Read out by screen readers only; the title that is seen comes with the left content.
   */
  name: string;
  onPress: () => void;
}

/** The header of a chat that lies over a screen: a press anywhere but on a button opens or closes it. */
function Handle({ name, onPress, leftContentStyle, rightContentStyle, ...header }: HandleProps) {
  // The button fills the whole bar behind the sides. These take 70% and 30%, so together they
  // cover it entirely, and a press gets through only because they are "box-none": they let go of
  // whatever their children don't catch. Text in them must therefore refuse touches itself.
  const styles = themed.useThemedStyles();
  return (
    <PlainHeader
      centerContent={
        <BarePressable
          accessibilityLabel={name}
          accessibilityRole="button"
          onPress={onPress}
          style={styles.handle}
        />
      }
      centerContentStyle={styles.behindSides}
      disableSafeArea
      {...header}
      // Whatever their width, the buttons at the sides stay above the handle.
      leftContentStyle={[sides.wide, leftContentStyle]}
      rightContentStyle={[sides.narrow, styles.atEnd, rightContentStyle]}
    />
  );
}

type LeagueHeaderProps = DefaultHeaderProps & { leagueId: string };

function LeagueHeader({ leagueId, style, ...header }: LeagueHeaderProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // The focus is read at the press and not while drawing, so the bar needs no redraw when the chat
  // opens or closes.
  const toggle = () =>
    navigation.isFocused()
      ? navigation.goBack()
      : navigateMain('LeaguesDetailScreen:ChatModal', { leagueId });

  return (
    <Handle
      leftContent={
        <AppText style={[styles.title, styles.untouched, styles.indented]}>Chat</AppText>
      }
      name="Chat"
      onPress={toggle}
      style={[style, styles.ruled]}
      {...header}
    />
  );
}

function SquadHeader({ leagueId, style, ...header }: LeagueHeaderProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  // Covers a league that isn't in the store as well as one with an empty name.
  const name = useAppSelector((state) => state.league.leaguesMap[leagueId]?.name) || 'Squad';
  // The selector is given no league id, so the count does not depend on which squad is shown.
  const unread = useAppSelector(getNumberUnreadOverUnderLeagues);
  // Unlike the league's header, this one does not go back by itself: it only sends a message, and
  // whoever listens for it has to close the chat. Opening names no league either.
  const toggle = () =>
    navigation.isFocused()
      ? messageStream.onNext({
          type: 'league_chat_modal',
          action: 'close',
          data: { isPicks: true },
        })
      : navigateMain('PicksIndexScreen:ChatModal');

  // Of these only the back button takes a press; the count and the name let it fall through to the
  // handle.
  const squad = (
    <>
      <AutoBackButton hitSlop={{ right: 20 }} navigation={navigation} />
      {unread > 0 && (
        <View style={[styles.unread, styles.untouched]}>
          <AppText style={styles.unreadText}>{formatUnread(unread)}</AppText>
        </View>
      )}
      <AppText numberOfLines={1} style={[styles.title, styles.untouched]}>
        {name}
      </AppText>
    </>
  );
  return (
    <Handle
      leftContent={squad}
      name={name}
      onPress={toggle}
      style={[styles.ruled, style]}
      {...header}
    />
  );
}

export const ChatHeader = {
  Height: HEADER_HEIGHT,
  Dm: DmHeader,
  League: LeagueHeader,
  Squad: SquadHeader,
};

// Browsers understand "box-none" only in a sheet that was made this way.
const sides = StyleSheet.create({
  wide: { width: '70%', zIndex: 1, pointerEvents: 'box-none' },
  narrow: { width: '30%', zIndex: 1, pointerEvents: 'box-none' },
});

/**
 * The "1a" after the lavender is its opacity in hex, 26 of 255 or about 10%, so that theme colour
 * must be written as six hex digits. The unread mark is a circle of 16 for one digit, and longer
 * counts widen it into a pill, as 16 is only its least width.
 */
const themed = createThemedStyleSheet((theme) => ({
  title: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 16, flexShrink: 1, color: theme.white },
  people: { gap: 8, maxWidth: '100%' },
  dmSide: { width: '15%' },
  atEnd: { justifyContent: 'flex-end' },
  behindSides: { ...StyleSheet.absoluteFill, alignItems: 'stretch' },
  handle: { flex: 1 },
  untouched: { pointerEvents: 'none' },
  indented: { marginLeft: 8 },
  ruled: {
    paddingTop: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: `${theme.lavender}1a`,
  },
  unread: {
    minWidth: 16,
    height: 16,
    marginRight: 8,
    paddingHorizontal: 3,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.salmon,
  },
  unreadText: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, color: theme.backgroundBase },
}));
