/*
 * Draws a Pill over a gradient fill, inside an outer view that leaves room for the glow beneath.
 * Two flags hold presses back: `disable` is passed on as really disabled, while `isSettling` only
 * removes `onPress` and announces the state. Either one goes through `getLook`, which decides how
 * strong the fill is and what overrides the label's style. The label colour comes from the
 * gradient and is shared by the text, a glyph icon and the loading dots, so these stay in step.
 */
import type { ReactElement, ReactNode } from 'react';
import { useState } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { Picture, type PictureSource } from '../images';
import { AppText } from '../text';
import { Fonts, type Gradient, type GradientPoint, useAccentGradient } from '../theme';
import { GradientBox } from './gradient_box';
import { FADED_LABEL, GRAYED, getButtonLabelColor } from './label_colors';
import { LoadingDots } from './loading_dots';
import { Pill } from './pill';

export interface GradientButtonProps {
  onPress: () => void;
  onLongPress?: () => void;
  text?: ReactNode;
  /** Takes the place of `text`. */
  textComponent?: ReactElement;
  textStyles?: StyleProp<TextStyle>;
  textIcon?: PictureSource;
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
  /**
   * Serves as the offset and the blur of the glow, and as the height kept free below the pill.
   */
  shadowHeight?: number;
  /** The tone of the label. */
  type?: 'light' | 'dark';
  loading?: boolean;
  loadingColor?: string;
  disable?: boolean;
  /** Disabled for a moment only: it keeps the keyboard's focus. */
  isSettling?: boolean;
  showDisableGrayBackground?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

const SMALL_HEIGHT = 30;

/** What a disabled button is drawn with: greyed altogether, or a faded version of itself. */
function getLook(isDisabled: boolean, isGray: boolean) {
  // An undefined style leaves the label's own colours alone; the other two looks replace them.
  if (!isDisabled) return { fillOpacity: 1, labelStyle: undefined };
  return isGray
    ? { fillOpacity: 0, labelStyle: { color: GRAYED.label } }
    : { fillOpacity: 0.3, labelStyle: FADED_LABEL };
}

/** The filled pill of nearly every call to action. */
export function GradientButton({
  height = 48,
  size = 'regular',
  isForSmallScreen = false,
  shadowHeight = 7,
  type = 'light',
  disable = false,
  isSettling = false,
  showDisableGrayBackground = false,
  loading = false,
  ...props
}: GradientButtonProps) {
  const accent = useAccentGradient();
  const { gradient = accent } = props;
  const isSmall = size === 'small';
  // Settled on the first render, so later changes of `height`, `size` or `isForSmallScreen` do not
  // resize a mounted button. The default of 48 becomes 36 on a small screen; a small button is 30
  // whatever `height` says.
  const [pillHeight] = useState(isSmall ? SMALL_HEIGHT : height - (isForSmallScreen ? 12 : 0));
  // Grey needs `disable` itself: a button that is merely settling fades its gradient even when the
  // grey background is asked for.
  const isGray = disable && showDisableGrayBackground;
  const { fillOpacity, labelStyle } = getLook(disable || isSettling, isGray);
  const labelColor = getButtonLabelColor(type, gradient);
  // A glyph is part of the label; a drawing keeps its colours.
  const iconTint = typeof props.textIcon === 'object' &&
    'icon' in props.textIcon && { tintColor: labelStyle?.color ?? labelColor };
  // Taken from the gradient's first colour, so the glow follows the fill.
  const glow = `0 ${shadowHeight}px ${shadowHeight}px ${hexToRbgWithOpacity(gradient[0], 0.35)}`;
  // Regular buttons ignore `maxWidth`. A small one without it, or with 0, is as wide as its
  // content plus padding.
  const fixedWidth = isSmall && props.maxWidth;
  // The label's view is gone while the dots show, so the button names itself.
  const spokenLabel =
    props.accessibilityLabel ?? (typeof props.text === 'string' ? props.text : undefined);

  // `labelStyle` stands last so that the disabled look also beats colours given in `textStyles`.
  const label = (
    <AppText
      numberOfLines={props.numberOfLines ?? (isSmall ? 1 : 2)}
      style={[
        styles.label,
        isSmall && styles.smallLabel,
        { color: labelColor },
        props.textStyles,
        labelStyle,
      ]}
    >
      {props.textComponent ?? props.text}
    </AppText>
  );

  // With the defaults the outer view is 55 high: 48 for the pill and 7 for the glow. The key
  // changes with `showDisableGrayBackground`, which makes React mount a fresh Pill instead of
  // updating the old one. `GradientBox` fills in its own direction where `start` or `end` is
  // undefined.
  return (
    <View style={[{ height: pillHeight + shadowHeight }, props.style]}>
      <Pill
        accessibilityLabel={spokenLabel}
        activeOpacity={0.9}
        android_ripple={{ color: '#ffffff33', foreground: true }}
        aria-disabled={disable || isSettling}
        disabled={disable || undefined}
        fill={
          !isGray && (
            <GradientBox
              end={props.end}
              gradient={gradient}
              start={props.start}
              style={[StyleSheet.absoluteFill, { opacity: fillOpacity }]}
            />
          )
        }
        height={pillHeight}
        key={String(showDisableGrayBackground)}
        loader={<LoadingDots color={labelStyle?.color ?? props.loadingColor ?? labelColor} />}
        loading={loading}
        onLongPress={props.onLongPress}
        onPress={isSettling ? undefined : props.onPress}
        style={[
          styles.pill,
          fixedWidth ? { width: fixedWidth } : { paddingHorizontal: isSmall ? 16 : 20 },
          isGray && { backgroundColor: GRAYED.fill },
          !disable && { boxShadow: glow },
          props.buttonStyles,
        ]}
        testID={props.testID}
      >
        {props.iconComponent && <View>{props.iconComponent}</View>}
        <View style={styles.row}>
          {props.renderPrimaryComponent?.() ?? (
            <>
              {!!props.textIcon && (
                <Picture size={20} source={props.textIcon} style={[iconTint, props.iconStyle]} />
              )}
              {label}
            </>
          )}
        </View>
      </Pill>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { overflow: 'hidden', gap: 8 },
  label: {
    ...Fonts.Styles.ButtonLarge,
    textAlign: 'center',
    textTransform: 'uppercase',
    flexShrink: 1,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 1,
    gap: 8,
  },
  smallLabel: { fontSize: 12 },
});
