/*
 * Fills the `control` slot of a `SettingsMenuItem` with a switch named after the row's title. The
 * slot lies outside the row's pressable body, so an `onPress` for the row and the switch work
 * separately.
 */
import { ThemedSwitch } from '../switches';
import { SettingsMenuItem, type SettingsMenuItemProps } from './settings_menu_item';

interface SwitchItemProps extends Omit<SettingsMenuItemProps, 'control'> {
  value: boolean;
  disabled?: boolean;
  onValueChange: (value: boolean) => void;
}

/** A row for what is on or off. */
export function SwitchItem({ value, disabled, onValueChange, ...item }: SwitchItemProps) {
  const control = (
    <ThemedSwitch
      accessibilityLabel={item.title}
      disabled={disabled}
      onValueChange={onValueChange}
      value={value}
    />
  );
  return <SettingsMenuItem {...item} control={control} />;
}
