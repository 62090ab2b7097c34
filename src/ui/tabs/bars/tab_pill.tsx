/*
 * Wraps `TabButton` as a rounded pill with icon, text and an optional chevron. It compares the
 * route's index with the bar's to learn whether it is selected, and that decides fill, colour and
 * icon together.
 */
import type { ComponentProps } from 'react';
import { Icon } from '../../icons';
import { Picture } from '../../images';
import { AppText } from '../../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../../theme';
import { TabButton } from './bar_parts';

interface TabPillProps extends ComponentProps<typeof TabButton> {
  /** In place of the tab's title, and followed by a mark that says that there are others. */
  choice?: string;
}

/** A tab as a pill, which is filled while it is selected. */
export function TabPill({ choice, style, ...button }: TabPillProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const { title, index, meta = {} } = button.route;
  const isSelected = index === button.bar.navigationState.index;
  const restingColor = meta.inactive ? theme.secondaryText : theme.primaryText;
  // Selection outweighs `meta.inactive`: on the filled pill the text takes the background's
  // colour, and the dimmer one applies just at rest.
  const color = isSelected ? theme.backgroundBase : restingColor;

  // `style` is taken out of the props to be merged after the pill's own, while the spread lets a
  // caller replace `hitSlop`. The slop makes a pill of 32 respond over 48.
  return (
    <TabButton
      hitSlop={{ top: 8, bottom: 8 }}
      style={[styles.pill, isSelected && styles.selected, style]}
      {...button}
    >
      <Picture size={16} source={(isSelected && meta.activeIcon) || meta.icon} tintColor={color} />
      <AppText color={color} numberOfLines={1} style={styles.text}>
        {choice ?? title}
      </AppText>
      {!!choice && <Icon color={color} name="chevron-down" size={16} />}
    </TabButton>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  pill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  text: { ...Fonts.Styles.ButtonSmall, textTransform: 'uppercase' },
  selected: { backgroundColor: theme.primaryText },
}));
