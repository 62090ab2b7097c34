/*
 * Wraps a picture in a pressable with a round badge on its lower right corner. The badge shows a
 * camera, or a spinner while a photo is uploading, and the press is disabled for that time. The
 * badge's measures and its icon's size follow from `badgeSize`.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

interface PhotoButtonProps {
  /** For screen readers: whose picture is changed. */
  label: string;
  isUploading?: boolean;
  onPress: () => void;
  badgeSize?: number;
  /**
   * Applied last, so it can override the computed place and size.
   */
  badgeStyle?: StyleProp<ViewStyle>;
  /** The picture itself. */
  children: ReactNode;
}

/** A picture that a press replaces by a photo of the user's; a badge on its corner says so. */
export function PhotoButton({
  label,
  isUploading,
  onPress,
  badgeSize = 28,
  badgeStyle,
  children,
}: PhotoButtonProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // At the default 28 the badge hangs 5.6 over the right and bottom edges and has a radius of 14;
  // its icon is 28 * 0.57, rounded to 16.
  const badge = {
    right: -badgeSize / 5,
    bottom: -badgeSize / 5,
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
  };
  return (
    <Touchable accessibilityLabel={label} disabled={isUploading} onPress={onPress}>
      {children}
      <Center style={[styles.badge, badge, badgeStyle]}>
        {isUploading ? (
          <ActivityIndicator
            accessibilityLabel={localize(KEYS.feedback.loading)}
            color={primaryText}
            size="small"
          />
        ) : (
          <Icon color={primaryText} name="camera" size={Math.round(badgeSize * 0.57)} />
        )}
      </Center>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  badge: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: theme.backgroundDark,
    backgroundColor: theme.gray600,
  },
}));
