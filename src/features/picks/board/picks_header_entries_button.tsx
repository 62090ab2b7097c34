/*
 * Draws the header button that leads to the user's entries: a ticket with the number of pending
 * ones, or a plain ticket icon when there are none. The count comes straight from the store.
 */
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const MOST_SHOWN = 9;

/** Opens the user's entries; on it stands how many are still open. */
export function PicksHeaderEntriesButton() {
  const { white } = useAppTheme();
  const styles = themed.useThemedStyles();
  // The selector returns a number, so the button renders again only when the count changes, though
  // the filter builds a new array each time. An id whose parlay isn't in the map yet is not
  // counted.
  const count = useAppSelector(
    ({ dfs }) => dfs.myParlayIds.filter((id) => dfs.parlaysMap[id]?.status === 'pending').length,
  );
  // 9 stays "9", while 10 becomes "9+", which keeps the text within the fixed width of the ticket.
  const text = count > MOST_SHOWN ? `${MOST_SHOWN}+` : String(count);
  return (
    <Touchable
      accessibilityLabel={count > 0 ? `My picks, ${text} open` : 'My picks'}
      hitSlop={8}
      onPress={() => navigateMain('PicksEntriesModal')}
      style={styles.button}
    >
      {count > 0 ? (
        <View style={styles.ticket}>
          <View style={[styles.notch, styles.left]} />
          <View style={[styles.notch, styles.right]} />
          <AppText allowFontScaling={false} style={styles.count}>
            {text}
          </AppText>
        </View>
      ) : (
        <Icon color={white} name="ticket-outline" size={24} />
      )}
    </Touchable>
  );
}

/**
 * A notch of 6 in a height of 24 is centred by a top of (24 - 6) / 2 = 9. Half of it hangs out by
 * 3 and is clipped, which leaves a half-round bite.
 */
const themed = createThemedStyleSheet((theme) => ({
  button: { minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  ticket: {
    width: 38,
    height: 24,
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: theme.white,
  },
  notch: {
    position: 'absolute',
    top: 9,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: theme.backgroundBase,
  },
  left: { left: -3 },
  right: { right: -3 },
  count: { fontFamily: Fonts.INTER_BOLD, fontSize: 13, color: theme.dark },
}));
