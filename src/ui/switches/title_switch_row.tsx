/*
 * Lays out a title, an optional description and an `AppIconSwitch` that is off at index 0 and on
 * at index 1. Two states meet here: the knob has a local copy that moves on a press, while the
 * frame's colours are read straight from `selected`. With `followsValue` the local copy is brought
 * back in line with `selected` when that changes or when a returned promise settles.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { AppText } from '../text';
import { createThemedStyleSheet, useAppTheme } from '../theme';
import { AppIconSwitch } from './app_icon_switch';
import type { ConfirmSwitch } from './knob_switch';

interface TitleSwitchRowProps {
  title: string;
  description?: string;
  /**
   * Left out, it counts as off.
   */
  selected?: boolean;
  /** Return the request: if `selected` has not changed by its end, the knob goes back. */
  onSelectedChange?: (selected: boolean) => unknown;
  /**
   * Colours the frame, not the knob. It must be a six-digit hex colour, because `30` is appended
   * as its alpha: 0x30 / 255, about 19 %.
   */
  selectedColor?: string;
  /**
   * When given, a press moves nothing until the function calls the `toggle` it receives.
   */
  confirmationFunction?: ConfirmSwitch;
  /**
   * Goes to the whole row; the switch has its own frame style.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A setting that is on or off. The knob moves at once; the frame waits for the owner's word. */
export function TitleSwitchRow({
  title,
  description,
  selected,
  onSelectedChange,
  ...props
}: TitleSwitchRowProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const color = props.selectedColor ?? theme.aqua;
  // The icon off the knob is hidden, so just the cross or just the tick is seen, and no inactive
  // colour is needed.
  const icon = { hideIconInactive: true, colorIconActive: theme.backgroundDark };
  return (
    <View style={[styles.row, props.containerStyle]}>
      <View style={styles.texts}>
        <AppText style={styles.title}>{title}</AppText>
        {!!description && <AppText style={styles.description}>{description}</AppText>}
      </View>
      <AppIconSwitch
        accessibilityLabel={title}
        confirmationFunction={props.confirmationFunction}
        containerStyle={{
          borderWidth: 1,
          borderColor: selected ? color : theme.gray300,
          backgroundColor: selected ? `${color}30` : `${theme.backgroundDark}10`,
        }}
        // A change that the owner takes back must not go on looking saved.
        followsValue
        height={24}
        onChange={(index) => onSelectedChange?.(index === 1)}
        options={[
          {
            ...icon,
            icon: AppImages.close,
            iconStyle: styles.icon,
            colorToggleActive: theme.gray200,
          },
          {
            ...icon,
            icon: AppImages.checkmark,
            iconStyle: styles.icon,
            colorToggleActive: theme.white,
          },
        ]}
        value={selected ? 1 : 0}
        width={48}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: theme.backgroundDark,
  },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 16, color: theme.primaryText },
  description: { fontSize: 12, color: theme.secondaryText },
  icon: { width: 11.5, height: 11.5 },
}));
