/*
 * Draws one topic of a list: corner pictures, a heading, the body, an attachment if there is one,
 * and the buttons. useTopicPresses makes the two actions, open and openMenu, which the row hands
 * down to its parts so that a press does the same on the body as on the area around it. The list
 * gives a row to other topics as it scrolls, so state that belongs to a topic is kept as that
 * topic's id and compared with the present one. TopicButtons works on a deferred topic and can for
 * a moment lag behind the rest of the row.
 */
import { memo, useDeferredValue, useState } from 'react';
import { Platform, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { InvitationEmbed } from '@/features/chat/cards/invites/invitation_embed';
import { FloatieOverlay } from '@/features/floaties';
import { TopicAttachment } from '@/features/topics/topic_attachment';
import { useTopicTag } from '@/features/topics/topic_marks';
import { TopicMedia } from '@/features/topics/topic_media';
import { useAppNavigation } from '@/navigation';
import { triggerHaptic } from '@/platform/haptics';
import { isInvitation } from '@/rules/messages';
import { isAuthorHidden } from '@/state/local_data';
import { createReceipt } from '@/state/read_receipt';
import { getPermissions } from '@/state/role';
import type { Topic } from '@/state/topic';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { getTopicImageUrl, getTopicPlayerData, Picture, Silhouette } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { isLessThan } from '@/utils/ids';
import { readTopic } from './read_topic';
import { TopicFooter } from './topic_footer';
import { ChannelTopicHeading, FeedTopicHeading } from './topic_heading';
import { hasTopicMenu, openTopicMenu } from './topic_menu';

interface TopicListItemProps {
  topic: Topic;
  /** Says which channel it comes from, and offers to join that. */
  isShowChannelFrom?: boolean;
}

const CORNER = 39;
const IMAGE = 44;

/**
 * A topic without a last_read_id is unread. Otherwise the ids decide: read up to '5' with '9' as
 * the newest is unread, and with both at '9' it is read.
 */
const isUnread = ({ last_read_id: read, last_message_id: newest }: Topic) =>
  !read || isLessThan(read, newest);

/** What a press and a long press on a topic do. */
function useTopicPresses(topic: Topic) {
  const { topic_id: topicId, channel_id: channelId } = topic;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return {
    open() {
      // A topic that has no messages and was never read gets its receipt here, with its own id in
      // the place where a message's id would go.
      if (!topic.last_read_id && !topic.num_messages)
        dispatch(createReceipt('topic', topicId, topicId, channelId));
      // A deleted topic has no chat to go to. The receipt above does not depend on this, so it can
      // still be sent.
      if (!topic.deleted)
        navigation.push('ChatScreen', { chatType: 'topic', parentId: topicId, channelId });
    },
    openMenu() {
      triggerHaptic('impactMedium');
      dispatch(openTopicMenu(topic));
    },
  };
}

/** One topic of a list. All of it leads to the topic's chat, and a long press to its menu. */
export const TopicListItem = memo(function TopicListItem(props: TopicListItemProps) {
  // memo compares the two props by identity, so a row renders again for a new topic object or a
  // change that its own hooks report, not each time the list does.
  const { topic, isShowChannelFrom } = props;
  const { topic_id: topicId, channel_id: channelId } = topic;
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const isHidden = useAppSelector((state) =>
    isAuthorHidden(state, topic.author_id, getPermissions(state, channelId)),
  );
  // Read from the store without a subscription: the corner follows a change of user only when
  // something else renders the row again.
  const isOwn = useAppStore().getState().auth.user?.user_id === topic.author_id;
  const tag = useTopicTag(topic);
  const { open, openMenu } = useTopicPresses(topic);
  // Floaties fly once there can be any: others' only come while the topic's chat is open.
  const [cheeredId, setCheeredId] = useState<string>();
  // Must stay below all the hooks above, as an author can become hidden or visible while the row
  // is mounted, and React needs the same hooks on each render.
  if (isHidden) return null;

  return (
    <Touchable {...AREA} onLongPress={openMenu} onPress={open} style={styles.topic}>
      {topic.pinned && <Picture source={AppImages.corner_pinned_topic} style={styles.corner} />}
      {isOwn && <Picture source={AppImages.corner_own_topic} style={styles.corner} />}
      {isShowChannelFrom ? (
        <FeedTopicHeading
          onPressChannel={() => navigation.navigate('ChannelScreen', { channelId })}
          tag={tag}
          topic={topic}
        />
      ) : (
        <ChannelTopicHeading tag={tag} topic={topic} />
      )}
      <TopicBody
        isUnread={isUnread(topic)}
        onLongPress={openMenu}
        onPressChat={open}
        topic={topic}
      />
      {topic.attachment && (
        <TopicAttachment onLongPress={openMenu} onPressChat={open} topic={topic} />
      )}
      <TopicButtons onCheer={setCheeredId} topic={topic} />
      {cheeredId === topicId && <FloatieOverlay topicId={topicId} />}
    </Touchable>
  );
});

interface TopicButtonsProps {
  topic: Topic;
  /**
   * Gets the id of the topic that the buttons show, which may still be the row's former one. The
   * row compares it with its own: a cheer for '4' that comes in after the row has gone to '9' puts
   * up no overlay.
   */
  onCheer: (topicId: string) => void;
}

function TopicButtons({ onCheer, ...props }: TopicButtonsProps) {
  // A row that the list uses again gets its buttons a moment later, or both together cost a frame.
  const topic = useDeferredValue(props.topic);
  // Made from the deferred topic and not taken from the row, so that a press acts on the topic
  // whose count and mug are in sight.
  const { open, openMenu } = useTopicPresses(topic);
  const tag = useTopicTag(topic);
  return (
    <>
      <TopicFooter
        isUnread={isUnread(topic)}
        onLongPress={openMenu}
        onPressCheer={() => onCheer(topic.topic_id)}
        onPressMessages={open}
        tag={tag}
        topic={topic}
      />
      <MenuButton onPress={openMenu} topic={topic} />
    </>
  );
}

/** No button may hold another: for keyboards and screen readers, its messages stand for the topic. */
const AREA = { accessibilityRole: undefined, accessible: false, tabIndex: -1 } as const;

interface TopicBodyProps {
  topic: Topic;
  isUnread: boolean;
  onLongPress: () => void;
  onPressChat: () => void;
}

function TopicBody({ topic, isUnread: isNew, ...press }: TopicBodyProps) {
  const styles = themed.useThemedStyles();
  const { topicType, parsedText, embedData } = readTopic(topic);
  // Every kind but text is drawn by TopicMedia, so what follows deals with words, a small picture
  // and invitations only.
  if (topicType !== 'text') return <TopicMedia {...press} isRead={!isNew} topic={topic} />;
  // Needed only for the fallback, where the silhouette fits the player's sport. Without a player
  // the fallback is a plain gray square.
  const player = getTopicPlayerData(topic);
  const imageUrl = getTopicImageUrl(topic);
  // Without an address this is false, which React draws as nothing, so both branches below can
  // place it unasked.
  const image = !!imageUrl && (
    <Picture
      fallback={
        <View style={styles.image}>
          {player && <Silhouette height={IMAGE} sport={player.sport} width={IMAGE} />}
        </View>
      }
      source={imageUrl}
      style={styles.image}
    />
  );
  // An invitation shows the title within its own card, so it must return before the plain words or
  // the title would have to be drawn there too. The card's button is hidden.
  if (isInvitation(embedData))
    return (
      <>
        {image}
        <InvitationEmbed
          embed={embedData}
          hideBackgroundColor
          hideButton
          showTitle
          title={parsedText}
        />
      </>
    );
  return (
    <View style={styles.words}>
      {image}
      <AppText style={[styles.title, !isNew && styles.read]}>{parsedText}</AppText>
    </View>
  );
}

/** What fingers reach by a long press. It shows only while it has the focus. */
function MenuButton({ topic, onPress }: { topic: Topic; onPress: () => void }) {
  const styles = themed.useThemedStyles();
  // Asks the same list of actions that openTopicMenu builds from, so there is no button where the
  // menu would have nothing in it.
  const isOffered = useAppSelector((state) => hasTopicMenu(state, topic));
  const [isFocused, setIsFocused] = useState(false);
  if (!isOffered) return null;
  return (
    <Touchable
      accessibilityLabel="Topic menu"
      onBlur={() => setIsFocused(false)}
      onFocus={() => setIsFocused(true)}
      onPress={onPress}
      style={[styles.menu, isFocused ? styles.focused : styles.unseen]}
    >
      {isFocused && <Icon name="ellipsis-horizontal" size={20} />}
    </Touchable>
  );
}

/**
 * The corner and the menu button lie over the topic and take no room from its content. In a style
 * list the later entry wins, so read replaces the title's font and colour but keeps its size. An
 * unseen menu button lets touches through to the topic beneath it, yet stays mounted so that the
 * keyboard can reach it.
 */
const themed = createThemedStyleSheet((theme) => ({
  topic: {
    gap: 8,
    marginBottom: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: theme.backgroundDark,
  },
  corner: { position: 'absolute', top: 0, right: 0, width: CORNER, height: CORNER },
  words: { flexDirection: 'row', gap: 10 },
  image: {
    width: IMAGE,
    height: IMAGE,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: theme.gray500,
  },
  title: {
    flex: 1,
    minWidth: 0,
    fontFamily: Fonts.INTER_MEDIUM,
    fontSize: 16,
    lineHeight: 22,
    color: theme.primaryText,
  },
  read: { fontFamily: Fonts.INTER_REGULAR, color: theme.gray200 },
  menu: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 32,
    height: 32,
    padding: 6,
    borderRadius: 16,
  },
  focused: { backgroundColor: theme.backgroundCard },
  // A browser would paint a layer for each button that is there but see-through.
  unseen: { pointerEvents: 'none', ...(Platform.OS !== 'web' && { opacity: 0 }) },
}));
