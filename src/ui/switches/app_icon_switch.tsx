/*
 * Draws two options over the track of a `KnobSwitch`, which keeps the selection, handles presses
 * and moves the knob. The sizes are worked out here from the height and the border, then
 * `KnobSwitch` calls back with the selected index to have both slots drawn. Slot and knob share
 * `knobWidth`, which is what keeps the active icon and text on the knob.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '../images';
import { AppText } from '../text';
import { Fonts } from '../theme';
import { borderWidthOf, KnobSwitch, type SwitchProps } from './knob_switch';

export interface IconSwitchOption {
  icon?: PictureSource;
  /** Takes the place of `icon` while the other option is selected. */
  iconInactive?: PictureSource;
  /**
   * Wins over `iconInactive` as well as over `icon`.
   */
  hideIconInactive?: boolean;
  iconStyle?: StyleProp<ImageStyle>;
  colorIconActive?: string;
  colorIconInactive?: string;
  colorToggleActive?: string;
  /** Stands beside the icon while the option is selected. */
  text?: string;
}

interface AppIconSwitchProps extends SwitchProps {
  /** Off, then on. */
  options: readonly [IconSwitchOption, IconSwitchOption];
  /** The knob's width over its height. */
  aspectRatio?: number;
}

/** A switch with an icon at each end. */
export function AppIconSwitch({
  options,
  height = 32,
  width = 72,
  aspectRatio = 1,
  ...props
}: AppIconSwitchProps) {
  // The border lies inside the given height: 24 with a border of 1 leaves 22, and so a picture of
  // 22 - 12 = 10.
  const innerHeight = height - 2 * borderWidthOf(props.containerStyle);
  // With a height of 32 and a ratio of 2.4 the knob is 76.8 wide. A track of 112 then leaves 35.2,
  // enough for the other slot's 32.
  const knobWidth = innerHeight * aspectRatio;

  const renderOption = (option: IconSwitchOption, isActive: boolean, key: number) => {
    const inactiveIcon = option.hideIconInactive ? undefined : (option.iconInactive ?? option.icon);
    const icon = isActive ? option.icon : inactiveIcon;
    const color = isActive ? option.colorIconActive : option.colorIconInactive;
    // The track's row pushes its two slots to opposite ends, so the active one needs the knob's
    // width to lie exactly over it.
    return (
      <View key={key} style={[styles.slot, { width: isActive ? knobWidth : innerHeight }]}>
        {!!icon && (
          <Picture
            size={innerHeight - 12}
            source={icon}
            style={option.iconStyle}
            tintColor={color}
          />
        )}
        {isActive && !!option.text && (
          <AppText color={color} style={styles.text}>
            {option.text}
          </AppText>
        )}
      </View>
    );
  };

  // The label stands before the spread so that a caller's own wins. By default the "on" option
  // names the switch, since index 1 is what counts as checked.
  return (
    <KnobSwitch
      accessibilityLabel={options[1].text}
      {...props}
      height={height}
      knobWidth={knobWidth}
      options={options}
      renderOptions={(selected) =>
        options.map((option, index) => renderOption(option, index === selected, index))
      }
      width={width}
    />
  );
}

const styles = StyleSheet.create({
  slot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  text: { fontFamily: Fonts.POPPINS_BOLD, fontSize: 10 },
});
