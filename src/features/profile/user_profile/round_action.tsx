import { LoadingDots, Touchable } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

export interface RoundActionProps {
  caption: string;
  icon: IconName;
  /** Of the icon and the caption. */
  color?: string;
  /** The circle has the colour, and the icon is white. */
  isFilled?: boolean;
  /** Its request is under way. */
  loading?: boolean;
  /** Without it, it only tells how things stand. */
  onPress?: () => void;
}

/** One column of a profile's buttons. */
export function RoundAction({
  caption,
  icon,
  color,
  isFilled,
  loading,
  onPress,
}: RoundActionProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const tint = color ?? theme.primaryText;
  return (
    <Touchable disabled={!onPress} onPress={onPress} style={styles.column}>
      <Center style={[styles.circle, isFilled && { backgroundColor: tint }]}>
        {loading ? (
          <LoadingDots color={tint} dotSize={5} />
        ) : (
          <Icon color={isFilled ? theme.white : tint} name={icon} size={22} />
        )}
      </Center>
      <AppText color={tint} style={Fonts.Styles.Menu}>
        {caption}
      </AppText>
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  column: { flex: 1, maxWidth: 120, alignItems: 'center', gap: 8 },
  circle: { width: 48, height: 48, borderRadius: 24, backgroundColor: theme.gray600 },
}));
