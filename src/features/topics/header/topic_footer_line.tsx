import { StyleSheet, View } from 'react-native';
import { openExternalLink } from '@/core/prompts';
import { FloatieCounter } from '@/features/floaties';
import type { Topic } from '@/state/topic';
import { Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { decodeMessage } from '@/utils/text';
import { TopicMarks, useTopicTag } from '../topic_marks';
import { TopicNewMessageCount } from '../topic_new_message_count';

interface TopicFooterLineProps {
  topic: Topic;
  hasHotTakes: boolean;
  showsSource: boolean;
}

/** How a topic fares. */
export function TopicFooterLine({ topic, hasHotTakes, showsSource }: TopicFooterLineProps) {
  const { topic_id: topicId, title_map: embeds } = topic;
  const { mint, orange, secondaryText } = useAppTheme();
  const { figure, source: sourceText } = themed.useThemedStyles();
  const tag = useTopicTag(topic);
  const source = Object.keys(embeds ?? {}).find((token) => embeds?.[token].type === 'url');
  const sign = (label: string, name: IconName, color = secondaryText) => (
    <View aria-label={label} role="img">
      <Icon color={color} name={name} size={15} />
    </View>
  );
  return (
    <Row style={styles.line}>
      <Row style={styles.marks}>
        <TopicMarks isOnCard tag={tag} topic={topic} />
        {showsSource && source && (
          <Touchable
            accessibilityRole="link"
            hitSlop={12}
            onPress={() => openExternalLink(decodeMessage(source))}
            style={styles.group}
          >
            <Icon color={mint} name="link" size={15} />
            <AppText style={sourceText}>SOURCE</AppText>
          </Touchable>
        )}
      </Row>
      {hasHotTakes && sign('Has hot takes', 'flame', orange)}
      {!!topic.num_messages && (
        <View style={styles.group}>
          {sign('Messages', 'chatbubble-outline')}
          <TopicNewMessageCount count={topic.num_messages} style={figure} topicId={topicId} />
        </View>
      )}
      <View style={styles.group}>
        {sign('Cheers', 'beer-outline')}
        <FloatieCounter style={figure} topicId={topicId} upvotes={topic.upvotes} />
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  line: { gap: 16 },
  marks: { flex: 1, gap: 6 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

const themed = createThemedStyleSheet((theme) => ({
  figure: { fontFamily: Fonts.INTER_BOLD, fontSize: 12, color: theme.secondaryText },
  source: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 11, color: theme.mint },
}));
