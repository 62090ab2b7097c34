import { createContext, type ReactNode, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { navigateMain } from '@/navigation';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FlexFill } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const FULL_HEIGHT_SEARCH_BAR = 52;

/** Near a list's end the bar stays as it is: the room that it frees would scroll the list back. */
const END_ZONE = 20;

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
  const [headerCollapseOffset] = useState(() => new Animated.Value(0));
  const shrink = (full: number) =>
    headerCollapseOffset.interpolate({
      inputRange: [0, FULL_HEIGHT_SEARCH_BAR],
      outputRange: [full, 0],
      extrapolate: 'clamp',
    });
  const onScrollChildren = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - END_ZONE) return;
    headerCollapseOffset.setValue(contentOffset.y);
  };

  return (
    <Context value={{ onScrollChildren, resetScroll: () => headerCollapseOffset.setValue(0) }}>
      <Animated.View
        style={[styles.bar, { height: shrink(FULL_HEIGHT_SEARCH_BAR), opacity: shrink(1) }]}
        testID="player-search-bar"
      >
        <Touchable onPress={() => navigateMain('PlayersSearchModal', search)} style={styles.button}>
          <PlayerSearchBarComponent />
        </Touchable>
      </Animated.View>
      <FlexFill>{children}</FlexFill>
    </Context>
  );
}

/** A bar above lists, which collapses as they scroll. */
export const PlayerSearchBar = { Provider, Context };

const themed = createThemedStyleSheet((theme) => ({
  bar: { overflow: 'hidden', justifyContent: 'flex-end' },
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
