/*
 * Draws one player as a checkbox row: the name over the position and team, with a check mark at
 * the right end. The row keeps no state of its own. A press hands the whole item to onPress, and
 * the mark changes only when the owner passes a new isSelected.
 */
import { View } from 'react-native';
import { getPlayerName, type PlayerRow } from '@/rules/players';
import { Icon } from '@/ui/icons';
import { OptionPressable } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getTextForPosition } from '@/utils/position_names';

interface SelectablePlayerSearchRowProps<Item> {
  player: Item;
  isSelected: boolean;
  onPress: (item: Item) => void;
}

/**
 * The type stays generic so that onPress gets the owner's own kind of row back, extra fields
 * included. An item without a player is still drawn, and a missing or empty team reads FA.
 */
export function SelectablePlayerSearchRow<Item extends PlayerRow>({
  player: item,
  isSelected,
  onPress,
}: SelectablePlayerSearchRowProps<Item>) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <OptionPressable
      kind="checkbox"
      onPress={() => onPress(item)}
      selected={isSelected}
      style={styles.row}
      underlayColor={theme.backgroundCard}
    >
      <View style={styles.lines}>
        <AppText numberOfLines={1} style={styles.name}>
          {getPlayerName(item.player ?? {})}
        </AppText>
        <AppText style={styles.role}>
          {`${getTextForPosition(item.player?.position ?? '')} - ${item.team || 'FA'}`}
        </AppText>
      </View>
      <View style={styles.mark}>
        {isSelected && <Icon color={theme.mint} name="checkmark-circle" size={18} />}
      </View>
    </OptionPressable>
  );
}

/**
 * The mark's box is 24 wide even while it is empty, so the name keeps its room when the icon of 18
 * comes or goes.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
  },
  lines: { flex: 1, gap: 2 },
  name: { fontFamily: Fonts.INTER_BOLD, fontSize: 13, color: theme.primaryText },
  role: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  mark: { width: 24, alignItems: 'center' },
}));
