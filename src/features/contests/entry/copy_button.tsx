/*
 * Draws the pill that starts a copy, either with a label or as a bare icon, and changes its fill
 * and colours for a popular entry. It keeps no state: the caller owns the request, passes loading
 * while it runs and decides what a press does.
 */
import { LoadingDots, Pill } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { TurningGlow } from './turning_glow';

interface CopyButtonProps {
  mode: 'default' | 'icon';
  accentColor: string;
  isPopular: boolean;
  loading: boolean;
  onPress: () => void;
}

/** Copies an entry. What many have copied draws the eye. */
export function CopyButton({ mode, accentColor, isPopular, loading, onPress }: CopyButtonProps) {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  const isIcon = mode === 'icon';
  // Navy is for the labelled pill, which has the glow behind it. The icon pill has no glow, only
  // the lilac background, and takes white. The loading dots use the same colour, so they stay
  // visible on either.
  const color = !isPopular ? accentColor : isIcon ? white : ColorsV2.APP_NAVY;
  // The label for screen readers is given here because the icon mode draws no text. A height of 32
  // with 6 added above and below makes 44 points to press.
  return (
    <Pill
      accessibilityLabel="COPY"
      fill={isPopular && !isIcon && <TurningGlow />}
      height={32}
      hitSlop={6}
      loader={<LoadingDots color={color} dotSize={5} />}
      loading={loading}
      onPress={onPress}
      style={[styles.button, isIcon && styles.icon, isPopular && styles.popular]}
    >
      <Icon color={color} name="copy-outline" size={16} />
      {!isIcon && (
        <AppText color={color} style={styles.label}>
          COPY
        </AppText>
      )}
    </Pill>
  );
}

/**
 * Hidden overflow keeps the glow inside the pill. The icon style comes later in the list of
 * styles, so its minWidth of 32 replaces the 92.
 */
const themed = createThemedStyleSheet((theme) => ({
  button: {
    minWidth: 92,
    gap: 8,
    paddingHorizontal: 14,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  icon: { minWidth: 32, paddingHorizontal: 8 },
  popular: { backgroundColor: theme.lilac },
  label: Fonts.Styles.ButtonSmall,
}));
