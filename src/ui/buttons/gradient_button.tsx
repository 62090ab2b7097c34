import { LinearGradient } from 'expo-linear-gradient';
import type { ReactElement, ReactNode } from 'react';
import { useState } from 'react';
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from '../text';
import { Fonts, type Gradient, type GradientPoint, getButtonGradientForSport } from '../theme';
import { LoadingDots } from './loading_dots';

export interface GradientButtonProps {
  onPress: () => void;
  onLongPress?: () => void;
  text?: ReactNode;
  /** Takes the place of `text`. */
  textComponent?: ReactElement;
  textStyles?: StyleProp<TextStyle>;
  textIcon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  iconComponent?: ReactElement;
  /** Takes the place of the label and its icon. */
  renderPrimaryComponent?: () => ReactNode;
  numberOfLines?: number;
  height?: number;
  size?: 'regular' | 'small';
  isForSmallScreen?: boolean;
  /** The width of a small button. */
  maxWidth?: number;
  gradient?: Gradient;
  start?: GradientPoint;
  end?: GradientPoint;
  shadowHeight?: number;
  /** The tone of the label. */
  type?: 'light' | 'dark';
  loading?: boolean;
  loadingColor?: string;
  disable?: boolean;
  showDisableGrayBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

const SMALL_HEIGHT = 30;
const GRAY_FILL = '#566176';
const GRAY_LABEL = '#A3BBD3';
const labelColors = { light: '#ffffff', dark: '#102131' };

/** What a disabled button is drawn with: greyed altogether, or a faded version of itself. */
function getLook(isDisabled: boolean, isGray: boolean) {
  if (!isDisabled) return { fillOpacity: 1, labelStyle: undefined };
  return isGray
    ? { fillOpacity: 0, labelStyle: { color: GRAY_LABEL } }
    : { fillOpacity: 0.3, labelStyle: { opacity: 0.5 } };
}

/** The filled pill of nearly every call to action. */
export function GradientButton({
  height = 48,
  size = 'regular',
  isForSmallScreen = false,
  shadowHeight = 7,
  gradient = getButtonGradientForSport(),
  start = { x: 0, y: 0.5 },
  end = { x: 1, y: 0.5 },
  type = 'light',
  disable = false,
  showDisableGrayBackground = false,
  loading = false,
  ...props
}: GradientButtonProps) {
  const isSmall = size === 'small';
  const [pillHeight] = useState(isSmall ? SMALL_HEIGHT : height - (isForSmallScreen ? 12 : 0));
  const isGray = disable && showDisableGrayBackground;
  const { fillOpacity, labelStyle } = getLook(disable, isGray);
  const labelColor: ColorValue = labelColors[type];
  const rounded = { borderRadius: pillHeight / 2 };
  const fixedWidth = isSmall && props.maxWidth;
  // The label's view is gone while the dots show, so the button names itself.
  const spokenLabel =
    props.accessibilityLabel ?? (typeof props.text === 'string' ? props.text : undefined);

  const label = props.textComponent ?? (
    <AppText
      numberOfLines={props.numberOfLines}
      style={[
        styles.label,
        isSmall && styles.smallLabel,
        { color: labelColor },
        props.textStyles,
        labelStyle,
      ]}
    >
      {props.text}
    </AppText>
  );

  return (
    <View style={[{ height: pillHeight + shadowHeight }, props.style]}>
      <Pressable
        key={String(showDisableGrayBackground)}
        accessibilityRole="button"
        accessibilityLabel={spokenLabel}
        aria-busy={loading}
        disabled={disable}
        hitSlop={Math.max(0, (44 - pillHeight) / 2)}
        onPress={props.onPress}
        onLongPress={props.onLongPress}
        android_ripple={{ color: '#ffffff33', foreground: true }}
        testID={props.testID}
        style={({ pressed }) => [
          styles.pill,
          rounded,
          {
            height: pillHeight,
            paddingHorizontal: fixedWidth ? 0 : isSmall ? 16 : 20,
            width: fixedWidth || undefined,
            opacity: pressed && !disable ? 0.9 : 1,
            backgroundColor: isGray ? GRAY_FILL : undefined,
            boxShadow: disable
              ? undefined
              : `0 ${shadowHeight}px ${shadowHeight}px ${gradient[0]}59`,
          },
          props.buttonStyles,
        ]}
      >
        {!isGray && (
          <LinearGradient
            colors={gradient}
            start={start}
            end={end}
            style={[StyleSheet.absoluteFill, rounded, { opacity: fillOpacity }]}
          />
        )}
        {loading ? (
          <LoadingDots color={props.loadingColor ?? labelColor} />
        ) : (
          <>
            {props.iconComponent}
            <View style={styles.row}>
              {props.renderPrimaryComponent?.() ?? (
                <>
                  {props.textIcon && <Image source={props.textIcon} style={props.iconStyle} />}
                  {label}
                </>
              )}
            </View>
          </>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    // The frame of the focus would not be seen on the fill.
    outlineOffset: 2,
  },
  label: { ...Fonts.Styles.ButtonLarge, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  smallLabel: { fontSize: 12 },
});
