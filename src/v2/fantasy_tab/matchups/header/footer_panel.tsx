/*
 * Draws the panel at the foot of a matchup's card and holds either a spinner or what it is given,
 * which may be nothing. It reads no matchup itself; `MatchupFooterProps` describes the one that a
 * footer is for.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { Touchable } from '@/ui/buttons';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

export interface MatchupFooterProps {
  leagueId: string;
  week: number;
  rosterId1: number;
  rosterId2: number;
}

/**
 * Panel and notches share this colour, or the lower half of each notch would show up on the panel.
 */
const GROUND = '#3B3F5E';

/** The panel that continues a matchup's card, with a notch that points at each team. */
export function FooterPanel({
  isLoading,
  onPress,
  children,
}: {
  isLoading?: boolean;
  onPress?: () => void;
  children?: ReactNode;
}) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  // Without `onPress` the panel is a plain view and doesn't pose as a button; the spread then adds
  // no prop either.
  const Frame = onPress ? Touchable : View;
  return (
    <Frame {...(onPress && { onPress })} style={styles.panel}>
      <View style={[styles.notch, styles.leftNotch]} />
      <View style={[styles.notch, styles.rightNotch]} />
      {isLoading ? (
        <ActivityIndicator
          accessibilityLabel={localize(KEYS.feedback.loading)}
          color={primaryText}
        />
      ) : (
        children
      )}
    </Frame>
  );
}

const themed = createThemedStyleSheet((theme) => {
  // The added `33` is the opacity, 51 of 255 or 20%, so `lavender` has to be a six-digit hex
  // colour.
  const borderColor = `${theme.lavender}33`;
  // A notch is a square turned by 45 degrees. Only its top and left borders are drawn, the two
  // sides that point upwards after the turn.
  return {
    panel: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor,
      borderBottomLeftRadius: 16,
      borderBottomRightRadius: 16,
      backgroundColor: GROUND,
    },
    notch: {
      position: 'absolute',
      top: -7,
      width: 12,
      height: 12,
      borderTopWidth: 1,
      borderLeftWidth: 1,
      borderColor,
      backgroundColor: GROUND,
      transform: [{ rotate: '45deg' }],
    },
    leftNotch: { left: 20 },
    rightNotch: { right: 20 },
  };
});
