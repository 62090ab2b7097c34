import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import {
  ChatHeader,
  LEAGUE_HEADER_HEIGHT,
  navigateMain,
  useAppNavigation,
  useChatModalContext,
  useIsModalInFront,
} from '@/navigation';
import { getLastMessageTextForAttachment } from '@/rules/messages';
import type { Attachment, Comment } from '@/state/comment';
import type { FriendRequest } from '@/state/request';
import { AvatarLeague } from '@/ui/avatars';
import { IconButton } from '@/ui/buttons';
import { useIsWindowLow } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getPlainText } from '../row/text_runs';
import { MostRecentLeagueAvatars } from './most_recent_league_avatars';
import { type LastMessageSnapshot, useLeagueLastMessages } from './use_league_last_messages';
import { readInvitedSquad } from './use_selected_squad';
import { useSnapPoints } from './use_snap_points';

export interface PanelSubject {
  /** Empty for somebody who has no squad. */
  leagueId: string;
  isSquad: boolean;
  /** Into this squad, and not yet answered. */
  invitation?: FriendRequest;
}

/** The preview fades in over the last points of the way down, and the title makes room for it. */
const FADE_WAY = 50;
const TITLE_LIFT = -8;

function describeMessage(message: LastMessageSnapshot): string {
  const { last_message_text: text } = message;
  const embeds = message.last_message_text_map as Comment['text_map'];
  return (
    getPlainText({ text: text ?? null, text_map: embeds }) ||
    getLastMessageTextForAttachment(message.last_message_attachment as Attachment | null) ||
    'New message'
  );
}

/** Who is named before the message: nobody where its own text begins with him. */
function findAuthor(message: LastMessageSnapshot): string | undefined {
  const { last_author_is_bot: isBot, last_author_display_name: name } = message;
  return isBot || !name || describeMessage(message).startsWith(`${name} `) ? undefined : name;
}

/** Whoever has blocked the last writer isn't asked to begin. */
function describeSilence({ leagueId, invitation }: PanelSubject, hasMessages: boolean): string {
  if (invitation) return `Join @${invitation.requester_display_name} in a squad!`;
  if (hasMessages) return 'No new messages';
  return leagueId ? localize(KEYS.dmNav.introMessage) : 'Create a squad to chat with';
}

/** All that shows of a closed chat panel: its title over the latest message. */
export function LeagueChatHeader(props: PanelSubject) {
  const { leagueId, isSquad, invitation } = props;
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const navigation = useAppNavigation();
  const isOpen = useIsModalInFront();
  const isLow = useIsWindowLow();
  const { deltaY } = useChatModalContext();
  const { expanded, collapsed } = useSnapPoints(isSquad);
  const squad = useAppSelector((state) =>
    isSquad ? state.league.leaguesMap[leagueId] : undefined,
  );
  const { name, avatar } = squad ?? readInvitedSquad(invitation);
  const { messages, hasUnreadMessages, hasMessages } = useLeagueLastMessages(leagueId);
  const latest = messages.at(-1);
  const author = latest && findAuthor(latest);
  const Header = isSquad ? ChatHeader.Squad : ChatHeader.League;

  const way = [expanded.y, collapsed.y];
  const lift = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(deltaY.get(), way, [0, TITLE_LIFT], 'clamp') }],
  }));
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(deltaY.get(), [way[1] - FADE_WAY, way[1]], [0, 1], 'clamp'),
  }));

  const title = (
    <Animated.View style={[styles.titleRow, lift]}>
      {isSquad ? (
        <AvatarLeague avatar={avatar} name={name} sport="lounge" width={16} />
      ) : (
        <Icon color={theme.gray300} name="chatbubble-ellipses" size={16} />
      )}
      <AppText numberOfLines={1} style={styles.title}>
        {leagueId ? 'Chat' : 'Create Squad'}
      </AppText>
      {hasUnreadMessages && <View accessibilityLabel="Unread" role="img" style={styles.dot} />}
      <MostRecentLeagueAvatars leagueId={leagueId} />
    </Animated.View>
  );

  function showPinned() {
    if (isSquad) AnalyticsTracker.trackShowPinnedMessages({ leagueId });
    navigation.navigate('PinnedCommentsScreen', { leagueId: isSquad ? null : leagueId });
  }

  const buttons = (
    <>
      <IconButton
        color={theme.gray300}
        disabled={!!invitation}
        label="Pinned messages"
        name="pin"
        onPress={showPinned}
        size={20}
      />
      {isSquad && (
        <>
          <IconButton
            color={theme.gray300}
            disabled={!!invitation}
            label="Squad picks"
            name="ticket-outline"
            onPress={() => navigation.navigate('SquadPicksScreen')}
            size={20}
          />
          <IconButton
            color={theme.gray300}
            disabled={!!invitation}
            label="Squad settings"
            name="settings-outline"
            onPress={() => navigateMain('PicksSquadSettingsScreen', { leagueId })}
            size={20}
          />
        </>
      )}
      {!isSquad && (
        <IconButton
          color={theme.gray300}
          label="Direct messages"
          name="paper-plane"
          onPress={() => navigation.navigate('LeagueDmScreen', { leagueId })}
          size={20}
        />
      )}
    </>
  );

  return (
    <View>
      <Header
        backgroundColor={theme.backgroundCard}
        leagueId={leagueId}
        leftContent={title}
        rightContent={leagueId ? buttons : undefined}
        style={[styles.header, invitation && isOpen && styles.unruled]}
      />
      <View style={styles.grip} />
      {invitation && isOpen && !isLow && (
        <View style={styles.welcome}>
          <AppText style={styles.title}>Ready... Set...</AppText>
          <AppText style={styles.text}>
            Please accept the invite below to explore this squad chat's history
          </AppText>
        </View>
      )}
      {!isOpen && (
        <Animated.View style={[styles.preview, fade]}>
          <AppText
            ellipsizeMode="tail"
            numberOfLines={1}
            style={[styles.text, hasUnreadMessages && styles.unread]}
          >
            {!!author && `@${author}`}
            {!!author && <AppText style={styles.bullet}> • </AppText>}
            {latest ? describeMessage(latest) : describeSilence(props, hasMessages)}
          </AppText>
        </Animated.View>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: { height: LEAGUE_HEADER_HEIGHT, paddingHorizontal: 14 },
  unruled: { borderBottomWidth: 0 },
  grip: {
    position: 'absolute',
    top: 5,
    alignSelf: 'center',
    width: 36,
    height: 4,
    borderRadius: 2,
    pointerEvents: 'none',
    backgroundColor: theme.gray500,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'none' },
  title: { ...Fonts.Styles.Subhead, flexShrink: 1, lineHeight: 22, color: theme.primaryText },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.red },
  welcome: {
    gap: 4,
    paddingHorizontal: 14,
    paddingBottom: 12,
    backgroundColor: theme.backgroundCard,
  },
  preview: { ...StyleSheet.absoluteFill, top: 34, left: 14, right: '30%', pointerEvents: 'none' },
  text: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.gray300 },
  unread: { color: theme.primaryText },
  bullet: { ...Fonts.Styles.Body3Bold, color: theme.gray300 },
}));
