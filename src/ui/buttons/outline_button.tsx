import type { ReactElement } from 'react';
import { useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';
import { LoadingDots } from './loading_dots';

export interface OutlineButtonProps {
  text: string;
  onPress: () => void;
  /** Works on a disabled button too. */
  onLongPress?: () => void;
  textStyles?: StyleProp<TextStyle>;
  height?: number;
  isForSmallScreen?: boolean;
  borderColor?: string;
  loading?: boolean;
  loadingColor?: string;
  disable?: boolean;
  iconComponent?: ReactElement;
  style?: StyleProp<ViewStyle>;
  screenShrink?: number;
  testID?: string;
}

const DISABLED_OPACITY = 0.3;

/** The bordered sibling of the filled button, for what comes second. */
export function OutlineButton({
  text,
  onPress,
  onLongPress,
  textStyles,
  height = 56,
  isForSmallScreen = false,
  borderColor = ColorsV2.APP_AQUAMARINE,
  loading = false,
  loadingColor = ColorsV2.APP_AQUAMARINE,
  disable = false,
  iconComponent,
  style,
  screenShrink = 0,
  testID,
}: OutlineButtonProps) {
  const [pillHeight] = useState(height - (isForSmallScreen ? 12 : 0));
  return (
    <Pressable
      key={String(disable)}
      accessibilityRole="button"
      accessibilityLabel={text}
      aria-busy={loading}
      aria-disabled={disable}
      onPress={disable ? undefined : onPress}
      onLongPress={onLongPress}
      testID={testID}
      style={({ pressed }) => [
        styles.pill,
        {
          height: pillHeight,
          borderRadius: pillHeight / 2,
          borderColor,
          opacity: disable ? DISABLED_OPACITY : pressed ? 0.9 : 1,
        },
        style,
      ]}
    >
      {loading ? (
        <LoadingDots color={loadingColor} />
      ) : (
        <>
          {iconComponent}
          <AppText
            screenShrink={screenShrink}
            style={[styles.label, { color: borderColor }, textStyles]}
          >
            {text}
          </AppText>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    paddingHorizontal: 20,
  },
  label: { ...Fonts.Styles.ButtonLarge, textAlign: 'center' },
});
