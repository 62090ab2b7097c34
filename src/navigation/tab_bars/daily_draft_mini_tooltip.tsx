/*
 * Draws a banner with two presses, one that leads on and one that dismisses it. It shows while the
 * store offers it and a flag of its own is still set. Both presses clear the flag first and leave
 * their real work to a timer. The flag is lost when the banner unmounts, whereas the dismissal
 * stays in the store and holds for later mounts too.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { setDismissedMap } from '@/state/native_popup';
import { isDisableDfs } from '@/state/preference';
import { GradientBox, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FlexFill } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const PURPLE = ['#3B2A9C', '#5B45D1'] as const;

/**
 * Without a user or bundles the chain ends in undefined, which counts as no offer. A dismissal or
 * switched-off picks outweigh the bundle.
 */
const isOffered = (state: RootState) =>
  !!state.auth.user?.async_bundles?.includes('daily_drafts:nfl') &&
  !state.nativePopup.dismissedMap.dailyDraftMiniTooltip &&
  !isDisableDfs(state);

interface Props {
  /** Leads to the minis, whose first screen keeps the banner away from then on. */
  onOpen: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Points from above the bottom bar to the daily drafts among the minis. */
export function DailyDraftMiniTooltip({ onOpen, style }: Props) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const dispatch = useAppDispatch();
  const [isVisible, setIsVisible] = useState(true);
  // The selector stands on the left because it is a hook: behind `isVisible` it would be skipped
  // once the flag is false, and React needs the same hooks at every render.
  const isShown = useAppSelector(isOffered) && isVisible;
  if (!isShown) return null;

  // The timer gives React a chance to take the banner away before navigation or the dispatch
  // starts. It is not cancelled on unmounting, so `next` still runs if the banner has gone by
  // then.
  const hideThen = (next: () => void) => () => {
    setIsVisible(false);
    setTimeout(next, 0);
  };

  // The cross comes after the card so that it lies over it and gets its own presses.
  return (
    <View pointerEvents="box-none" style={[styles.banner, style]}>
      <Touchable onPress={hideThen(onOpen)} style={styles.card}>
        <GradientBox gradient={PURPLE} style={styles.ground}>
          <Icon color={white} name="american-football" size={28} />
          <FlexFill>
            <AppText numberOfLines={1} style={styles.title}>
              Daily Drafts are here
            </AppText>
            <AppText numberOfLines={1} style={styles.text}>
              Draft a new team every day in Minis
            </AppText>
          </FlexFill>
          <Icon color={white} name="chevron-forward" size={20} />
        </GradientBox>
      </Touchable>
      <Touchable
        accessibilityLabel={localize(KEYS.common.Close)}
        onPress={hideThen(() => dispatch(setDismissedMap('dailyDraftMiniTooltip')))}
        style={styles.close}
      >
        <View style={styles.closeCircle}>
          <Icon color={white} name="close" size={14} />
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The height follows from the width: 375 points wide gives 375 × 251 / 1125, about 84, of which
 * the padding leaves 64 for the card. The cross takes presses on 28 points, its circle of 16 and 6
 * on each side.
 */
const themed = createThemedStyleSheet((theme) => ({
  banner: {
    width: '100%',
    aspectRatio: 1125 / 251,
    paddingTop: 12,
    paddingBottom: 8,
    paddingHorizontal: 20,
  },
  card: { flex: 1 },
  ground: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  title: { fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 15, color: theme.white },
  text: { ...Fonts.Styles.Body2, fontSize: 12, color: theme.white },
  close: { position: 'absolute', top: 0, left: 10, padding: 6 },
  closeCircle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#968BE4',
  },
}));
