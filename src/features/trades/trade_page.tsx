import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { DefaultHeader, useAppNavigation } from '@/navigation';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { useDismissRequest, useScrollOffset } from '@/ui/hooks';
import { Row, SafeAreaBottomContainer } from '@/ui/layout';
import { AppText, AutoShrinkText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export const PAGE_MARGIN = 16;
/** Of a page that is read rather than looked through. */
export const READING_WIDTH = 760;

export interface TradePageProps {
  title: string;
  /** It has a back arrow in place of the close icon. */
  isAllowGoBack?: boolean;
  /** A wider window has the page in its middle. */
  maxWidth?: number;
  /** In place of one step back. */
  onLeave?: () => void;
  headerRight?: ReactNode;
  titleRight?: ReactNode;
  /** Stays below the page. */
  footer?: ReactNode;
  /** Lies over the top of the page. */
  renderOverlay?: (scrollY: Animated.Value) => ReactNode;
  children?: ReactNode;
}

/** The frame of the trade center's screens: a large title that moves into the header row. */
export function TradePage({
  title,
  isAllowGoBack,
  maxWidth = READING_WIDTH,
  ...props
}: TradePageProps) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const { offset, onScroll } = useScrollOffset('y');
  const opacity = offset.interpolate({
    inputRange: [39, 40],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  useDismissRequest(useIsFocused(), props.onLeave ?? (() => navigation.goBack()));
  const Leave = isAllowGoBack ? DefaultHeader.BackButton : DefaultHeader.CloseButton;
  return (
    <View style={[styles.screen, { maxWidth }]}>
      <DefaultHeader.Component
        centerContent={
          <Animated.View aria-hidden style={{ opacity }}>
            <AppText numberOfLines={1} style={styles.smallTitle}>
              {title}
            </AppText>
          </Animated.View>
        }
        leftContent={<Leave navigation={navigation} onPress={props.onLeave} />}
        rightContent={props.headerRight ?? <DefaultHeader.ContentPlaceholder />}
      />
      <View style={styles.page}>
        <Animated.ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          onScroll={onScroll}
          scrollEventThrottle={16}
          tabIndex={0}
        >
          <Row style={styles.titleRow}>
            <AutoShrinkText key={title} role="heading" style={styles.title} text={title} />
            {props.titleRight}
          </Row>
          {props.children}
        </Animated.ScrollView>
        {props.renderOverlay?.(offset)}
      </View>
      {props.footer}
    </View>
  );
}

/** Holds a page's button above the edge of the screen. */
export function TradeFooter({ children }: { children: ReactNode }) {
  const styles = themed.useThemedStyles();
  useToastClearance(useIsFocused() ? FOOT_BUTTON_HEIGHT : 0);
  return <SafeAreaBottomContainer style={styles.footer}>{children}</SafeAreaBottomContainer>;
}

const themed = createThemedStyleSheet((theme) => ({
  screen: {
    flex: 1,
    width: '100%',
    alignSelf: 'center',
    backgroundColor: theme.backgroundBase,
  },
  page: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1, paddingBottom: 32 },
  titleRow: { gap: 12, paddingHorizontal: PAGE_MARGIN, paddingBottom: 12 },
  title: { ...Fonts.Styles.H3, flex: 1, color: theme.primaryText },
  smallTitle: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  footer: {
    width: '100%',
    maxWidth: READING_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: PAGE_MARGIN,
    paddingTop: 10,
    paddingBottom: 12,
  },
}));
