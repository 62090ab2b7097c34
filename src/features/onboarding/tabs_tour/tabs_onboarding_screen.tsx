/*
 * Shows the tour one page at a time: a heading, a carousel of cards and a row of icons, which
 * follow one index. The clip in front moves that index on when it ends, wrapping after the last
 * page: with four pages, (3 + 1) % 4 is 0. The carousel and the icons set it directly, and the
 * clips not in front are paused.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { setDismissedMap } from '@/state/native_popup';
import { isDisableDfs } from '@/state/preference';
import { CloseIconButton, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { PageCarousel } from '@/ui/onboarding';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { listTourPages } from './pages';
import { TabVideo } from './tab_video';
import { useTabVideoDimensions } from './use_tab_video_dimensions';

/** Presents the main tabs, round and round, until it is left; only then does it count as seen. */
export function TabsOnboardingScreen() {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { top: paddingTop, bottom: paddingBottom } = useSafeAreaInsets();
  // The card is at most 260 by 496 and shrinks in proportion. A window 390 wide and 667 high with
  // a top inset of 20 and none below leaves 667 - 20 - 208 = 439 for the height, so the scale is
  // 439 / 496, about 0.885, and the card about 230 by 439.
  const { adjustedWidth, adjustedHeight, gutterSize } = useTabVideoDimensions(260, 496);
  // Worked out anew on each render, so a change of the preference takes effect while the tour is
  // open.
  const pages = listTourPages(useAppSelector(isDisableDfs));
  // The page last asked for, which may lie past the end once a page has gone: with 3 kept here and
  // three pages left, `index` becomes 2. Read `index`, not this, for what is shown.
  const [turnedTo, setIndex] = useState(0);
  // The preferences may arrive, and take a page away, while the tour shows.
  const index = Math.min(turnedTo, pages.length - 1);
  const { title, subtitle, color } = pages[index];
  // Marks nothing itself. The cleanup below does, so leaving by another way, such as the system's
  // back, counts too.
  const leave = () => navigation.goBack();

  // Nothing happens on mount; the work is in the returned cleanup. That would also run whenever a
  // dependency changed, so adding one that changes would mark the tour as seen while it still
  // shows.
  useEffect(
    () => () => {
      dispatch(setDismissedMap('hasSeenTabTutorial'));
    },
    [dispatch],
  );

  return (
    <View style={[styles.screen, { paddingTop, paddingBottom }]}>
      <View style={styles.top}>
        <CloseIconButton onPress={leave} />
        {index === pages.length - 1 && (
          <Touchable hitSlop={8} onPress={leave} style={styles.done}>
            <AppText style={styles.doneText}>DONE</AppText>
          </Touchable>
        )}
      </View>
      <View style={styles.middle}>
        <AppText color={theme[color]} role="heading" style={Fonts.Styles.H2}>
          {title}
        </AppText>
        <AppText style={styles.subtitle}>{subtitle}</AppText>
        <PageCarousel
          index={index}
          onIndexChange={setIndex}
          style={styles.carousel}
          testID="tabs-tour"
          width={adjustedWidth + gutterSize}
        >
          {pages.map((page, place) => (
            <TabVideo
              color={theme[page.color]}
              height={adjustedHeight}
              icon={page.activeIcon}
              isFocus={place === index}
              key={page.title}
              onEnd={() => setIndex((place + 1) % pages.length)}
              video={page.video}
              width={adjustedWidth}
            />
          ))}
        </PageCarousel>
        <View role="radiogroup" style={styles.icons}>
          {pages.map((page, place) => {
            // The title stands under the current icon and a space under the others, so the line
            // keeps its height and the icons do not jump.
            const isCurrent = place === index;
            return (
              <OptionPressable
                accessibilityLabel={page.title}
                key={page.title}
                onPress={() => setIndex(place)}
                selected={isCurrent}
                style={styles.icon}
              >
                <Icon
                  color={isCurrent ? theme[color] : theme.gray300}
                  name={isCurrent ? page.activeIcon : page.inactiveIcon}
                  size={32}
                />
                <AppText
                  color={theme[color]}
                  style={[styles.iconTitle, { textShadowColor: theme[color] }]}
                >
                  {isCurrent ? title : ' '}
                </AppText>
              </OptionPressable>
            );
          })}
        </View>
      </View>
    </View>
  );
}

/**
 * The carousel lets its cards overflow, and the screen's own `overflow: 'hidden'` cuts them off at
 * its edges.
 */
const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.backgroundDark },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingLeft: 8,
    paddingRight: 16,
  },
  done: {
    paddingHorizontal: 16,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: theme.primaryText,
  },
  doneText: { ...Fonts.Styles.ButtonSmall, color: theme.dark },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 16 },
  subtitle: {
    ...Fonts.Styles.Body1,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: theme.gray200,
  },
  // The neighbours peep in from both sides.
  carousel: { overflow: 'visible', paddingTop: 16, paddingBottom: 8 },
  icons: { flexDirection: 'row', marginTop: 12 },
  icon: { width: 64, alignItems: 'center', gap: 4 },
  iconTitle: { ...Fonts.Styles.Overline, textShadowRadius: 8 },
}));
