/*
 * Provides a single row for lists of choices: an optional picture, one line of text and a check.
 * It keeps no state; whether it is chosen comes in through `selected`, and a press goes straight
 * to the caller's handler.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/ui/icons';
import { OptionPressable, type OptionPressableProps } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * These three props are passed on to the pressable untouched, so their types are borrowed from it
 * and cannot drift apart.
 */
interface CheckedRowProps extends Pick<OptionPressableProps, 'kind' | 'selected' | 'onPress'> {
  text: string;
  picture?: ReactNode;
}

/** A row of a plain list to choose from, with a check at its right while it is chosen. */
export function CheckedRow({ text, picture, ...option }: CheckedRowProps) {
  const styles = themed.useThemedStyles();
  const { mint, backgroundCard } = useAppTheme();
  return (
    <OptionPressable {...option} style={styles.row} underlayColor={backgroundCard}>
      {picture}
      <AppText numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
      <View style={styles.mark}>
        {option.selected && <Icon color={mint} name="checkmark-circle" size={18} />}
      </View>
    </OptionPressable>
  );
}

/**
 * The mark keeps its width of 24 even without a check, so the text does not shift or get cut
 * differently when the choice changes.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: {
    minHeight: 60,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.backgroundCard,
    backgroundColor: theme.backgroundDark,
  },
  text: { ...Fonts.Styles.Body2Bold, flex: 1, color: theme.primaryText },
  mark: { width: 24, alignItems: 'center' },
}));
