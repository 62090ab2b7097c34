/*
 * Draws the foot as three layers: the outer one hides it when the screen is cramped, the middle
 * one adds the bottom inset, and the inner one keeps the content in a centred column.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '../feedback/toast_clearance';
import { createThemedStyleSheet } from '../theme';
import { GivesWay } from './gives_way';
import { SafeAreaBottomContainer } from './safe_area_bottom_container';

/** Holds a page's main button, and what has to be known before it is pressed. It doesn't scroll. */
export function PageFoot({ children }: { children: ReactNode }) {
  const styles = themed.useThemedStyles();
  useToastClearance(FOOT_BUTTON_HEIGHT);
  return (
    <GivesWay>
      <SafeAreaBottomContainer style={styles.foot}>
        <View style={styles.content}>{children}</View>
      </SafeAreaBottomContainer>
    </GivesWay>
  );
}

/**
 * SafeAreaBottomContainer reads `paddingVertical` from this style and adds the inset to it: 12
 * with an inset of 34 gives 46 below. With 16 on either side, the content stops growing once the
 * foot is 760 wide.
 */
const themed = createThemedStyleSheet((theme) => ({
  foot: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: theme.backgroundCard,
    backgroundColor: theme.backgroundDark,
  },
  content: { gap: 12, width: '100%', maxWidth: 728, alignSelf: 'center' },
}));
