/*
 * Draws one row with an icon, a title and, if asked for, an action that can be pressed. The title
 * takes all the width that is left, which pushes the action to the right edge.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Picture, type PictureSource } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface ScoreSectionHeaderProps extends Omit<ViewProps, 'style'> {
  text: string;
  icon?: PictureSource;
  /**
   * This alone decides whether the action is drawn. A label or a handler without it has no effect.
   */
  ctaEnabled?: boolean;
  ctaLabel?: string;
  onPressCta?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Heads a section of games; at its right may stand the way to more of them. */
export function ScoreSectionHeader({
  text,
  icon,
  ctaEnabled = false,
  ctaLabel,
  onPressCta,
  style,
  ...view
}: ScoreSectionHeaderProps) {
  const styles = themed.useThemedStyles();
  const { gray200 } = useAppTheme();
  // The caller's style comes after the row's own and wins where both set the same property: a
  // paddingHorizontal of 16 replaces the 8 here. The other view props go to the row as they are.
  return (
    <View {...view} style={[styles.header, style]}>
      <Picture size={16} source={icon} tintColor={gray200} />
      <AppText accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {text}
      </AppText>
      {ctaEnabled && (
        <Touchable hitSlop={16} onPress={onPressCta}>
          <AppText style={styles.action}>{ctaLabel}</AppText>
        </Touchable>
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: 4,
    paddingBottom: 12,
    paddingHorizontal: 8,
  },
  title: { ...Fonts.Styles.Subhead, flex: 1, color: theme.gray200 },
  action: {
    ...Fonts.Styles.ButtonSmall,
    color: theme.white,
    textShadowColor: theme.salmon,
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 0 },
  },
}));
