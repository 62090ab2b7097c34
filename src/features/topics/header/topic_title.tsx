/*
 * Draws what a topic says, in one of two ways chosen by its type. A topic that is not plain text
 * goes to the media card, which shows the title itself; a text topic gets its image, words and
 * invitation here. In both cases the author's attachment comes last, and only on the open face.
 */
import { StyleSheet, View } from 'react-native';
import { InvitationEmbed } from '@/features/chat/cards/invites/invitation_embed';
import { ChatText } from '@/features/chat/row/chat_text';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { getTopicData, isInvitation } from '@/rules/messages';
import type { Topic } from '@/state/topic';
import { Touchable } from '@/ui/buttons';
import { getTopicImageUrl, getTopicPlayerData, Picture, Silhouette } from '@/ui/images';
import { Fonts, useAppTheme } from '@/ui/theme';
import { TopicAttachment } from '../topic_attachment';
import { TopicMedia } from '../topic_media';

const IMAGE_SIZE = 40;

/** What a topic is: its words, its media, or the draft or invitation that it links. */
export function TopicTitle({ topic, isCollapsed }: { topic: Topic; isCollapsed: boolean }) {
  // Read before the early return below, since a hook has to run on every render, whatever type the
  // topic has.
  const backgroundColor = useAppTheme().gray500;
  const { topicType, parsedText, embedData } = getTopicData(topic);
  // On the collapsed face this is false, which React draws as nothing, so both branches can place
  // it without a check of their own.
  const attachment = !isCollapsed && <TopicAttachment topic={topic} />;
  if (topicType !== 'text')
    return (
      <>
        <TopicMedia isChatHeader isCollapsed={isCollapsed} topic={topic} />
        {attachment}
      </>
    );
  // An invitation stands alone on the collapsed face: the words and the image are left out there,
  // and come back above it when the header is open.
  const hasEmbed = isInvitation(embedData);
  // May be missing although there is an image. The image is then still drawn, but cannot be
  // pressed, is hidden from screen readers and has no silhouette to fall back on.
  const player = getTopicPlayerData(topic);
  const imageUrl = getTopicImageUrl(topic);
  return (
    <View style={styles.stack}>
      {!(hasEmbed && isCollapsed) && (
        <View style={styles.words}>
          {!!imageUrl && (
            <Touchable
              accessibilityLabel="Player card"
              aria-hidden={!player}
              disabled={!player}
              onPress={() => player && openPlayerCard(player)}
              style={[styles.image, { backgroundColor }]}
            >
              <Picture
                fallback={
                  player && (
                    <Silhouette height={IMAGE_SIZE} sport={player.sport} width={IMAGE_SIZE} />
                  )
                }
                size={IMAGE_SIZE}
                source={imageUrl}
              />
            </Touchable>
          )}
          <ChatText numberOfLines={isCollapsed ? 3 : undefined} style={styles.title}>
            {parsedText}
          </ChatText>
        </View>
      )}
      {hasEmbed && <InvitationEmbed embed={embedData} isCollapsed={isCollapsed} />}
      {attachment}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 8, marginVertical: 5 },
  words: { flexDirection: 'row', gap: 10 },
  image: { alignSelf: 'flex-start', borderRadius: 5, overflow: 'hidden' },
  title: { minWidth: 0, fontFamily: Fonts.INTER_MEDIUM, fontSize: 16 },
});
