/*
 * Draws an ellipsis button whose menu has a row for each entry, and runs the open function of the
 * entry that is chosen.
 */
import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/ui/icons';
import { ContextMenuDefault } from '@/ui/menus';
import { useAppTheme } from '@/ui/theme';

interface PreferencesMenuProps {
  /**
   * The value ties a chosen row back to its entry. It should be unique, because the first match is
   * opened; a value that matches nothing does nothing.
   */
  entries: readonly { value: string; text: string; icon: IconName; open: () => void }[];
  /**
   * Tints the ellipsis only, while iconColor tints the icons in the rows; each falls back to a
   * theme colour.
   */
  color?: string;
  iconColor?: string;
}

/** Stands at the right of a tab's title: where to change what the tab shows. */
export function PreferencesMenu({ entries, color, iconColor }: PreferencesMenuProps) {
  const { primaryText, gray300 } = useAppTheme();
  return (
    <ContextMenuDefault
      accessibilityLabel="Manage preferences"
      contentContainerStyle={styles.button}
      onSelect={(chosen) => entries.find(({ value }) => value === chosen)?.open()}
      options={entries.map(({ value, text, icon }) => ({
        value,
        text,
        iconComponent: <Icon color={iconColor ?? gray300} name={icon} size={18} />,
      }))}
      title="MANAGE PREFERENCES"
    >
      <Icon color={color ?? primaryText} name="ellipsis-vertical" size={22} />
    </ContextMenuDefault>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
