/*
 * Draws a name as a pill, with an optional picture before it. Given `onRemove`, the whole pill is
 * a button ending in a cross; without it, the pill is a plain view that takes no press.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * The corner radius is half of this, 40 / 2 = 20, which keeps the ends half circles if the height
 * changes.
 */
export const CHIP_HEIGHT = 40;
export const CHIP_PICTURE_WIDTH = 20;

interface ChipProps {
  name: string;
  picture?: ReactNode;
  onRemove?: () => void;
}

/** Somebody, or some chat, that a message will go to. */
export function PersonChip({ name, picture, onRemove }: ChipProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const content = (
    <>
      {picture && <View aria-hidden>{picture}</View>}
      <AppText numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
    </>
  );
  if (!onRemove) return <View style={styles.chip}>{content}</View>;
  // The label says what a press does, since the visible text is only the name.
  return (
    <Touchable accessibilityLabel={`Remove ${name}`} onPress={onRemove} style={styles.chip}>
      {content}
      <Icon color={theme.secondaryText} name="close" size={16} />
    </Touchable>
  );
}

/**
 * A long name gives way, not the cross: of 260 at most, 24 go to padding, 8 to the gap and 16 to
 * the cross, which leaves 212 for the name when there is no picture.
 */
const themed = createThemedStyleSheet((theme) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: 260,
    height: CHIP_HEIGHT,
    paddingHorizontal: 12,
    borderRadius: CHIP_HEIGHT / 2,
    backgroundColor: theme.backgroundCard,
  },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, lineHeight: 20, color: theme.primaryText },
}));
