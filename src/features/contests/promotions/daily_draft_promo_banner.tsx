/*
 * Draws a banner that opens the daily drafts and reports the press together with the place it came
 * from. Two conditions guard it: `isAllowDfs` in the store, without which nothing is rendered, and
 * a feature gate around the rest. The height is derived from the width, so a host sets only the
 * latter.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { onAsyncSportOpen } from '@/minis/async_sport/async_sport_interface';
import { isAllowDfs } from '@/state/preference';
import { GradientBox } from '@/ui/buttons';
import { FeatureGate } from '@/ui/conditions';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PromoFrame } from './promo_frame';

interface DailyDraftPromoBannerProps {
  /**
   * Without it the banner is as wide as the window.
   */
  width?: number;
  /** Where it stands, for the analytics. */
  analyticsSource: string;
  /**
   * Stands last in the list of styles, so it wins over the width and height worked out here.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

const GROUND = ['#3B2A9C', '#5B45D1'] as const;
/**
 * Width divided by height: a banner 392 wide becomes 64 high.
 */
const ASPECT = 6.125;
/**
 * Used for the visible title and for the frame's label, so the two can't drift apart.
 */
const TITLE = 'A NEW TEAM EVERY DAY';

/** Leads to the daily drafts, while the server offers them here. */
export function DailyDraftPromoBanner(props: DailyDraftPromoBannerProps) {
  const { width: windowWidth } = useAppWindowDimensions();
  const { width = windowWidth, analyticsSource, containerStyle } = props;
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const open = () => {
    onAsyncSportOpen('daily_drafts', 'nfl', false);
    AnalyticsTracker.trackStartGame('daily_drafts', analyticsSource);
  };
  // The return has to stay below the other hooks. Placed above them, it would change how many run
  // when the preference changes, which React doesn't allow.
  if (!useAppSelector(isAllowDfs)) return null;
  return (
    <FeatureGate featureName="daily_draft_kickoff_promo_banner" isFlipped>
      <FixedTextSize>
        <PromoFrame
          contentStyle={styles.content}
          ground={<GradientBox gradient={GROUND} style={styles.ground} />}
          label={TITLE}
          left={<Icon color={white} name="american-football" size={24} />}
          onPress={open}
          right={<Icon color={white} name="chevron-forward" size={20} />}
          style={[styles.card, { width, height: width / ASPECT }, containerStyle]}
        >
          <AppText numberOfLines={1} style={styles.title}>
            {TITLE}
          </AppText>
        </PromoFrame>
      </FixedTextSize>
    </FeatureGate>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: { borderRadius: 8 },
  ground: { position: 'absolute', inset: 0 },
  content: { gap: 12, paddingHorizontal: 14 },
  title: { fontFamily: Fonts.POPPINS_EXTRABOLD, fontSize: 13, lineHeight: 18, color: theme.white },
}));
