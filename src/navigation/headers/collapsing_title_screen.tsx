import { useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useRef } from 'react';
import { Animated, type ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { READING_COLUMN, ReadingWidth, useScrollOffset } from '@/ui/hooks';
import { AboveKeyboard } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { AutoBackButton, ContentPlaceholder } from './header_buttons';
import { PlainHeader } from './plain_header';

/** How far the page has scrolled when its large title is out of sight. */
const TITLE_GONE = 40;

interface CollapsingTitleScreenProps {
  title: string;
  /** Of the large title; without it, all of it shows. */
  titleLines?: number;
  /** What the top bar calls the page, if that is more than its title. */
  barTitle?: string;
  subtitle?: string;
  /** Opposite the large title: explains a mark that the page uses. */
  legend?: ReactNode;
  /** At the right end of the top bar: a `DefaultHeader.TextButton`, or an icon. */
  rightContent?: ReactNode;
  /** Stays below what scrolls: the main button. It keeps clear of the screen's edge by itself. */
  footer?: ReactNode;
  children: ReactNode;
}

const RevealContext = createContext<(view: View) => void>(() => {});

/** Scrolls the page to one of its views, at once. */
export const useRevealOnPage = () => useContext(RevealContext);

/** A page under a large title, which the top bar takes over once it has scrolled away. */
export function CollapsingTitleScreen({
  title,
  titleLines,
  barTitle = title,
  subtitle,
  legend,
  rightContent,
  footer,
  children,
}: CollapsingTitleScreenProps) {
  const styles = themed.useThemedStyles();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { offset, onScroll } = useScrollOffset('y');
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const reveal = (view: View) => {
    if (content.current)
      view.measureLayout(content.current, (_x, y) =>
        page.current?.scrollTo({ y, animated: false }),
      );
  };
  const opacity = offset.interpolate({
    inputRange: [TITLE_GONE - 1, TITLE_GONE],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <AboveKeyboard style={styles.screen}>
      <PlainHeader
        backgroundColor={useAppTheme().backgroundDark}
        centerContent={
          <Animated.View aria-hidden style={{ opacity }}>
            <AppText numberOfLines={1} style={styles.small}>
              {barTitle}
            </AppText>
          </Animated.View>
        }
        leftContent={<AutoBackButton navigation={navigation} />}
        rightContent={rightContent || <ContentPlaceholder />}
      />
      <Animated.ScrollView
        contentContainerStyle={{ flexGrow: 1, paddingBottom: (footer ? 0 : bottom) + 24 }}
        keyboardShouldPersistTaps="handled"
        onScroll={onScroll}
        ref={page}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        tabIndex={0}
      >
        <View ref={content} style={styles.content}>
          <View style={styles.heading}>
            <AppText accessibilityRole="header" numberOfLines={titleLines} style={styles.large}>
              {title}
            </AppText>
            {legend}
          </View>
          {!!subtitle && <AppText style={styles.subtitle}>{subtitle}</AppText>}
          <RevealContext value={reveal}>
            <ReadingWidth>{children}</ReadingWidth>
          </RevealContext>
        </View>
      </Animated.ScrollView>
      {footer}
    </AboveKeyboard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  content: { flexGrow: 1, ...READING_COLUMN },
  small: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, margin: 16, marginTop: 0 },
  large: { ...Fonts.Styles.H2, flex: 1, color: theme.primaryText },
  subtitle: { ...Fonts.Styles.Body2, margin: 16, marginTop: -12, color: theme.secondaryText },
}));
