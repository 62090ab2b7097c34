/*
 * Puts a search bar above lists and slides it away as they scroll. A list reports its scroll
 * events through the context, and the provider writes their offset into one animated value, from
 * which both the shift and the fade follow without a new render. A press on the bar opens the
 * search modal. Whoever switches between lists has to call resetScroll, or the bar keeps the place
 * that the last list gave it.
 */
import { createContext, type ReactNode, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { navigateMain } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * Serves both as the bar's height and as the distance of scrolling over which it disappears.
 */
export const FULL_HEIGHT_SEARCH_BAR = 52;

/**
 * The defaults do nothing, so a list without a provider above it can still report its scrolling.
 */
const Context = createContext({
  onScrollChildren: (_event: NativeSyntheticEvent<NativeScrollEvent>) => {},
  resetScroll: () => {},
});

/** Looks like a search field; the typing is done in the search that it opens. */
function PlayerSearchBarComponent() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.field}>
      <Icon color={useAppTheme().white} name="search" size={20} />
      <AppText style={styles.placeholder}>Search for a player</AppText>
    </View>
  );
}

function Provider({
  children,
  ...search
}: {
  leagueId?: string;
  sport: string;
  children: ReactNode;
}) {
  const styles = themed.useThemedStyles();
  // The initialiser runs once, so the same value lasts through later renders.
  const [headerCollapseOffset] = useState(() => new Animated.Value(0));
  // At an offset of 26, half of 52, the shift is -26 and the opacity 0.5. The clamp holds the
  // ends: past 52, or below 0 when a list is pulled down, nothing changes further.
  const fall = (from: number, to: number) =>
    headerCollapseOffset.interpolate({
      inputRange: [0, FULL_HEIGHT_SEARCH_BAR],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });
  const onScrollChildren = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    headerCollapseOffset.setValue(nativeEvent.contentOffset.y);

  return (
    <Context value={{ onScrollChildren, resetScroll: () => headerCollapseOffset.setValue(0) }}>
      <View style={styles.area}>
        <Animated.View
          style={[styles.mover, { transform: [{ translateY: fall(0, -FULL_HEIGHT_SEARCH_BAR) }] }]}
        >
          <Animated.View style={[styles.bar, { opacity: fall(1, 0) }]} testID="player-search-bar">
            <Touchable
              onPress={() => navigateMain('PlayersSearchModal', search)}
              style={styles.button}
            >
              <PlayerSearchBarComponent />
            </Touchable>
          </Animated.View>
          <View style={styles.lists}>{children}</View>
        </Animated.View>
      </View>
    </Context>
  );
}

/**
 * A bar above lists, which gives way as they scroll. The lists move up with it and reach that much
 * beyond the lower edge: a new height at each step would make them jerk.
 */
export const PlayerSearchBar = { Provider, Context };

/**
 * With its bottom at -52, the mover's lower edge meets the area's exactly when it has moved up by
 * the full 52.
 */
const themed = createThemedStyleSheet((theme) => ({
  area: { flex: 1, overflow: 'hidden' },
  mover: { ...StyleSheet.absoluteFill, bottom: -FULL_HEIGHT_SEARCH_BAR },
  bar: { height: FULL_HEIGHT_SEARCH_BAR },
  lists: { flex: 1 },
  button: { paddingHorizontal: 12, paddingVertical: 6 },
  field: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  placeholder: { ...Fonts.Styles.Body1, color: theme.gray300 },
}));
