/*
 * Gives the app's segment control the look of the settings pages. It holds no state: the caller
 * passes the selected index and must change it when `onSelect` reports another.
 */
import { AppSegmentControl } from '@/ui/options';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

interface PageSwitchProps {
  /**
   * The order matters, since a name's index is its segment's value: two names get the values 0 and
   * 1.
   */
  names: readonly string[];
  /** Its place among the names. */
  selected: number;
  onSelect: (index: number) => void;
}

/** Changes between the two halves of a page of settings. */
export function PageSwitch({ names, ...choice }: PageSwitchProps) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, secondaryText, white, dark } = useAppTheme();
  return (
    <AppSegmentControl
      {...choice}
      activeSegmentStyle={styles.pill}
      backgroundColor={backgroundCard}
      borderColor={backgroundCard}
      controls={names.map((name, value) => ({ name, value }))}
      height={40}
      paddingHorizontal={16}
      selectedColor={white}
      selectedTextColor={dark}
      style={styles.tabs}
      textColor={secondaryText}
    />
  );
}

const themed = createThemedStyleSheet(() => ({
  tabs: { marginBottom: 8 },
  pill: { boxShadow: 'none' },
}));
