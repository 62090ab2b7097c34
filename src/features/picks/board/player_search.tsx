import { View } from 'react-native';
import { OutlineButton, Touchable } from '@/ui/buttons';
import { EmptyView } from '@/ui/feedback';
import { Icon } from '@/ui/icons';
import { SearchField } from '@/ui/search';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';

export const SEARCH_HEIGHT = 64;

interface PlayerSearchProps {
  text: string;
  onChange: (text: string) => void;
  onClose: () => void;
}

/** Takes the place of all that stands over the players. */
export function PlayerSearch({ text, onChange, onClose }: PlayerSearchProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.bar}>
      <SearchField
        autoFocus
        onChangeText={onChange}
        placeholder="Search players"
        selectionColor={theme.lilac}
        style={styles.field}
        value={text}
      />
      <Touchable hitSlop={12} onPress={onClose}>
        <AppText style={styles.cancel}>CANCEL</AppText>
      </Touchable>
    </View>
  );
}

interface NothingFoundProps {
  searchText: string;
  onClear: () => void;
}

/** Why there is no player in the list. */
export function NoPlayersFound({ searchText, onClear }: NothingFoundProps) {
  const { secondaryText, lilac } = useAppTheme();
  const styles = themed.useThemedStyles();
  if (!searchText) {
    return (
      <EmptyView
        icon="flash-outline"
        message="New lines open a few days before the games."
        title="No lines right now"
      />
    );
  }
  return (
    <View style={styles.nothing}>
      <Icon color={secondaryText} name="search" size={24} />
      <AppText numberOfLines={2} style={styles.text}>
        {`No player called “${searchText}”`}
      </AppText>
      <OutlineButton
        borderColor={lilac}
        height={36}
        onPress={onClear}
        style={styles.clear}
        text="CLEAR"
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: SEARCH_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: theme.backgroundBase,
  },
  field: { flex: 1 },
  cancel: { ...Fonts.Styles.Menu, color: toLegible(theme.lilac, theme.backgroundBase) },
  nothing: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  clear: { width: 96 },
  text: { ...Fonts.Styles.Body2, flex: 1, color: theme.primaryText },
}));
