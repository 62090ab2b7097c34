/*
 * Puts a `CellSetting` and a switch side by side, where the cell alone would place its control
 * underneath. The remaining properties pass to the cell, while `style` goes to the outer row. The
 * value is controlled: a press only reports through `onValueChange`, and the owner must hand the
 * new value back.
 */
import { View } from 'react-native';
import { ThemedSwitch } from '../switches';
import { createThemedStyleSheet, useAccent, useAppTheme } from '../theme';
import { CellSetting, type CellSettingProps } from './cell_setting';

interface CellSettingSwitchProps
  extends Pick<
    CellSettingProps,
    'title' | 'titleColor' | 'description' | 'icon' | 'iconStyle' | 'tooltipText' | 'style'
  > {
  value: boolean;
  /** Without it there is nothing to switch. */
  onValueChange?: (value: boolean) => void;
  /** Of the switch, when it is on. */
  selectedColor?: string;
}

/** A setting that is on or off. */
export function CellSettingSwitch({
  value,
  onValueChange,
  selectedColor,
  style,
  ...cell
}: CellSettingSwitchProps) {
  const styles = themed.useThemedStyles();
  const { gray500 } = useAppTheme();
  const accent = useAccent();
  return (
    <View style={[styles.row, style]}>
      <CellSetting {...cell} style={styles.cell} />
      {onValueChange && (
        <ThemedSwitch
          accessibilityLabel={cell.title}
          onValueChange={onValueChange}
          trackColor={{ true: selectedColor ?? accent, false: gray500 }}
          value={value}
        />
      )}
    </View>
  );
}

/**
 * The row takes over the margin of 28, so the cell's own is set to 0; otherwise the switch would
 * be centred against a cell with empty space on top.
 */
const themed = createThemedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 28, paddingRight: 16 },
  cell: { flex: 1, marginTop: 0 },
}));
