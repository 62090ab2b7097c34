/*
 * Lays a circular fill behind an arrow or a custom icon in a Pill as wide as it is high. The fill
 * is a flat colour or a gradient, and the tone of the arrow and dots is worked out from whichever
 * is used. Disabling fades the fill, switches the arrow to the faded label look and removes the
 * glow.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { Icon } from '../icons';
import { type Gradient, getButtonGradientForSport } from '../theme';
import { GradientBox } from './gradient_box';
import { FADED_LABEL, getButtonLabelColor } from './label_colors';
import { LoadingDots } from './loading_dots';
import { Pill } from './pill';

export interface RoundIconButtonProps {
  onPress?: () => void;
  /** The diameter. */
  height?: number;
  isForSmallScreen?: boolean;
  gradient?: Gradient;
  /** Takes the place of the gradient. */
  backgroundColor?: string;
  /** No fill at all. */
  showOutline?: boolean;
  borderColor?: string;
  hideShadow?: boolean;
  shadowHeight?: number;
  shadowColor?: string;
  /** The tone of the arrow and the dots. */
  type?: 'light' | 'dark' | 'none';
  showBackArrow?: boolean;
  iconColor?: string;
  /** Takes the place of the arrow; say then in `accessibilityLabel` what the button does. */
  renderIcon?: () => ReactNode;
  loading?: boolean;
  loadingColor?: string;
  disable?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** The round button that leads on to the next step, or back. */
export function RoundIconButton({
  height = 56,
  gradient = getButtonGradientForSport(),
  shadowHeight = 10,
  type = 'light',
  disable = false,
  ...props
}: RoundIconButtonProps) {
  const { backgroundColor, borderColor, showBackArrow } = props;
  // Read once on mount: 56 becomes 52 on a small screen, and later changes of `height` have no
  // effect on a mounted button.
  const [diameter] = useState(height - (props.isForSmallScreen ? 4 : 0));
  const fills = backgroundColor ? [backgroundColor] : gradient;
  // An outlined button has no fill to contrast with, hence the empty list. A `type` of 'none'
  // hides the arrow but still gives the dots a tone, the dark one.
  const tone = disable
    ? FADED_LABEL.color
    : getButtonLabelColor(type, props.showOutline ? [] : fills);
  // The fill rounds its own corners, because the Pill here is not told to clip what it contains.
  const fillStyle = [
    StyleSheet.absoluteFill,
    { borderRadius: diameter / 2, opacity: disable ? 0.3 : 1 },
  ];
  const fill = backgroundColor ? (
    <View style={[fillStyle, { backgroundColor }]} />
  ) : (
    <GradientBox gradient={gradient} style={fillStyle} />
  );
  // Without a `shadowColor` the glow follows the gradient, even where `backgroundColor` has
  // replaced it as the fill.
  const glow = hexToRbgWithOpacity(props.shadowColor ?? gradient[0], 0.5);

  // `iconColor` gives way to the faded tone while the button is disabled. An icon from
  // `renderIcon` gets neither colour nor fading from here.
  const arrow = type !== 'none' && (
    <Icon
      color={(!disable && props.iconColor) || tone}
      name={showBackArrow ? 'arrow-back' : 'arrow-forward'}
      style={disable && FADED_LABEL}
    />
  );

  return (
    <View style={{ height: diameter + shadowHeight }}>
      <Pill
        accessibilityLabel={
          props.accessibilityLabel ??
          localize(showBackArrow ? KEYS.navigation.back : KEYS.common.next)
        }
        disabled={disable}
        fill={!props.showOutline && fill}
        height={diameter}
        loader={<LoadingDots color={props.loadingColor ?? tone} />}
        loading={props.loading}
        onPress={props.onPress}
        style={[
          { width: diameter },
          !!borderColor && { borderWidth: 2, borderColor },
          !props.hideShadow && !disable && { boxShadow: `0 0 ${shadowHeight}px ${glow}` },
        ]}
        testID={props.testID}
      >
        <View>{props.renderIcon ? props.renderIcon() : arrow}</View>
      </Pill>
    </View>
  );
}
