/*
 * Draws one activity as a pressable row: the channel, the topic's text, a tag and, where there is
 * text for it, a quote. The activity brings the texts and ids, while the channel's name and
 * picture are looked up in the store. Pressing the row opens the topic's chat, at the comment if
 * the activity is one.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getTopicData, rebuildEmbedText, regexMatchEmbedTokens } from '@/rules/messages';
import { getChannel } from '@/state/channel';
import type { InboxActivity } from '@/state/inbox';
import { AvatarChannel } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText, RelativeTime } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** A topic in its channel and, for a comment, what the user wrote there. */
export function ActivityRow({ activity }: { activity: InboxActivity }) {
  const { created, metadata, type_id: id } = activity;
  const navigation = useAppNavigation();
  const styles = themed.useThemedStyles();
  const channel = useAppSelector((state) => getChannel(state, metadata.channel_id));
  // Has to come after the hooks above, which must run on every render. The list uses the same
  // lookup to decide whether it has rows at all, so the two should change together.
  if (!channel) return null;

  // Only the first tag is shown. A missing or empty list leaves it undefined, and no badge is
  // drawn.
  const [tag] = metadata.channel_tags ?? [];
  const { text, text_map: embeds } = metadata;
  // The tokens are matched in the same text that is rebuilt, and the activity's own map goes with
  // them. An empty result leaves out the whole quote box.
  const quote = rebuildEmbedText(text, regexMatchEmbedTokens(text), embeds);
  // What `type_id` means depends on the type. A comment 'm1' in topic 't1' opens with parent 't1'
  // and message 'm1'; the topic 't1' itself opens with parent 't1' and no message.
  const open = () =>
    navigation.navigate('ChatStack', {
      chatType: 'topic',
      channelId: metadata.channel_id,
      ...(activity.type === 'create_message'
        ? { parentId: metadata.topic_id, messageId: id }
        : { parentId: id }),
    });

  return (
    <Touchable onPress={open} style={styles.row}>
      <AvatarChannel avatar={channel.avatar} name={channel.name} sport={channel.sport} />
      <View style={styles.texts}>
        <Row style={styles.top}>
          <AppText numberOfLines={1} style={styles.channel}>
            {channel.name}
          </AppText>
          <AppText style={styles.age}>
            <RelativeTime since={created} />
          </AppText>
        </Row>
        <AppText style={styles.text}>{getTopicData(metadata).parsedText}</AppText>
        {!!tag && <AppText style={styles.tag}>{tag.toUpperCase()}</AppText>}
        {!!quote && (
          <View style={styles.quote}>
            <AppText style={styles.text}>{quote}</AppText>
            <AppText aria-hidden style={styles.quoteMark}>
              “
            </AppText>
          </View>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The quote mark is a box of 24 by 24 placed 12 above and 8 to the left of the quote's corner. Its
 * background matches `backgroundDark`, so it covers the border there and the line seems to break
 * around the mark. On the tag, the hidden overflow lets the rounded corners clip the background.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 24, paddingVertical: 16 },
  texts: { flex: 1, gap: 6 },
  top: { gap: 8 },
  channel: { ...Fonts.Styles.Body1Bold, flex: 1, color: theme.primaryText },
  age: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.gray200 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 10,
    color: theme.secondaryText,
    backgroundColor: theme.backgroundCard,
  },
  quote: { marginTop: 6, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: theme.gray600 },
  quoteMark: {
    position: 'absolute',
    top: -12,
    left: -8,
    width: 24,
    height: 24,
    overflow: 'hidden',
    fontFamily: Fonts.INTER_BLACK,
    fontSize: 32,
    lineHeight: 40,
    textAlign: 'center',
    color: theme.secondaryText,
    backgroundColor: theme.backgroundDark,
  },
}));
