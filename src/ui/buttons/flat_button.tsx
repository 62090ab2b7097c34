/*
 * Turns a text, an optional icon and a few colours into a Pill with slightly rounded corners. The
 * fill is settled first, the label colour follows from the fill, and the text, icon and spinner
 * take that colour unless the caller or the disabled state decides otherwise. Pill swaps the
 * content for the spinner while loading.
 */
import {
  ActivityIndicator,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Picture, type PictureSource } from '../images';
import { AppText } from '../text';
import { ColorsV2, Fonts, getLabelColor } from '../theme';
import { GRAYED } from './label_colors';
import { Pill } from './pill';

export interface FlatButtonProps {
  text: string;
  onPress: () => void;
  textSize?: number;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  textIcon?: PictureSource;
  textIconStyle?: StyleProp<ImageStyle>;
  height?: number;
  backgroundColor?: string;
  /** Makes it an outline without a fill. */
  borderColor?: string;
  borderRadius?: number;
  loading?: boolean;
  loadingColor?: string;
  disable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A solid or outlined button that fills its row. It takes no presses while it is loading. */
export function FlatButton({
  textSize = 14,

  height = 53,
  backgroundColor = ColorsV2.APP_MINT,
  borderRadius = 6,

  ...props
}: FlatButtonProps) {
  const { text, textIcon, borderColor, loading, disable } = props;
  const fill = disable ? GRAYED.fill : backgroundColor;
  // A bordered button draws no fill, so the label colour must suit what lies behind it and not
  // `backgroundColor`.
  const labelColor = getLabelColor(borderColor ? 'transparent' : fill);
  // A colour from the caller wins even while the button is disabled; the grey label is just the
  // fallback.
  const textColor = props.textColor ?? (disable ? GRAYED.label : labelColor);
  // Later styles win: the radius of 6 replaces the 26.5 that Pill derives from a height of 53, and
  // the outline clears the fill set just before it.
  return (
    <Pill
      accessibilityLabel={text}
      disabled={disable}
      height={height}
      loader={<ActivityIndicator aria-hidden color={props.loadingColor ?? labelColor} />}
      loading={loading}
      onPress={loading ? undefined : props.onPress}
      style={[
        styles.button,
        { borderRadius, backgroundColor: fill },
        !!borderColor && { backgroundColor: 'transparent', borderWidth: 1, borderColor },
        props.style,
      ]}
    >
      {!!textIcon && (
        <Picture size={20} source={textIcon} style={props.textIconStyle} tintColor={textColor} />
      )}
      <AppText
        numberOfLines={2}
        style={[styles.label, { color: textColor, fontSize: textSize }, props.textStyle]}
      >
        {text}
      </AppText>
    </Pill>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', gap: 8, paddingHorizontal: 12 },
  label: {
    ...Fonts.Styles.ButtonLarge,
    textAlign: 'center',
    textTransform: 'uppercase',
    flexShrink: 1,
  },
});
