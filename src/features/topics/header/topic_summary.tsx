/*
 * Draws the block that both faces of a topic's header share: a row with the back button and the
 * topic's origin, then its title and footer line, then a promotion strip. Until the topic is
 * there, just the row with the back button is drawn, so the user can leave while it loads. The
 * choice of face is handed down to the title and also decides the footer's source, the strip's
 * width and whether a low window drops the strip.
 */
import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { ChannelPostPromoBanner } from '@/features/contests/promotions/channel_post_promo_banner';
import type { Topic } from '@/state/topic';
import { BarePressable, IconButton } from '@/ui/buttons';
import { useAppWindowDimensions, useIsWindowLow } from '@/ui/hooks';
import { GivesWay, Row } from '@/ui/layout';
import { TopicFooterLine } from './topic_footer_line';
import { TopicTitle } from './topic_title';
import { TopicUserLine } from './topic_user_line';

interface TopicSummaryProps {
  /** Missing while it loads. */
  topic: Topic | undefined;
  /**
   * Also tells the two faces apart in analytics: 'topic_header_closed' against 'topic_header'.
   */
  isCollapsed: boolean;
  hasHotTakes: boolean;
  /** Both faces show the same invitation. */
  luck: number;
  onPressBack: () => void;
  onPressTitle: () => void;
}

/** The top of both faces of a topic's header. */
export function TopicSummary({
  topic,
  isCollapsed,
  hasHotTakes,
  luck,
  ...presses
}: TopicSummaryProps) {
  // The strip is narrower than the window by 60 when collapsed and by 56 when open, up to
  // WIDEST_STRIP: a window of 390 gives 330 and 334, one of 430 gives 350 for both.
  const { width } = useAppWindowDimensions();
  // Matters to the collapsed face alone: the open one keeps its strip on a low window too.
  const isLow = useIsWindowLow();
  return (
    <>
      <Row style={styles.top}>
        <IconButton
          label={localize(KEYS.navigation.back)}
          name="chevron-back"
          onPress={presses.onPressBack}
          size={24}
        />
        {topic && <TopicUserLine topic={topic} />}
      </Row>
      {topic && (
        // Room for the thumb only: keyboards and screen readers have the handle.
        <GivesWay>
          <BarePressable
            accessible={false}
            onPress={presses.onPressTitle}
            style={styles.title}
            tabIndex={-1}
          >
            <TopicTitle isCollapsed={isCollapsed} topic={topic} />
            <TopicFooterLine hasHotTakes={hasHotTakes} showsSource={!isCollapsed} topic={topic} />
          </BarePressable>
        </GivesWay>
      )}
      {/* On a turned phone the messages need the strip's room. */}
      {topic && !(isCollapsed && isLow) && (
        <ChannelPostPromoBanner
          analyticsSource={isCollapsed ? 'topic_header_closed' : 'topic_header'}
          containerStyle={styles.strip}
          luck={luck}
          width={Math.min(width - (isCollapsed ? 60 : 56), WIDEST_STRIP)}
        />
      )}
    </>
  );
}

const WIDEST_STRIP = 350;

const styles = StyleSheet.create({
  top: { height: 56, paddingLeft: 2, paddingRight: 4 },
  title: { gap: 4, paddingHorizontal: 16 },
  strip: { alignItems: 'center', paddingTop: 8 },
});
