/*
 * Draws a card with an avatar disc straddling its top edge, then an optional one-line name and the
 * caller's children. Disc and card are siblings, and a single constant sets the disc's size, the
 * card's upward shift and its top padding, so the three stay in step.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

export const CARD_AVATAR_WIDTH = 120;

interface PersonCardProps {
  /** Stands over the card's top edge. */
  avatar: ReactNode;
  name?: string;
  children: ReactNode;
}

/** Somebody's picture and name, above what can be done with them. */
export function PersonCard({ avatar, name, children }: PersonCardProps) {
  const styles = themed.useThemedStyles();
  return (
    <View>
      <View style={styles.avatar}>{avatar}</View>
      <View style={styles.card}>
        {!!name && (
          <AppText numberOfLines={1} role="heading" style={styles.name}>
            {name}
          </AppText>
        )}
        {children}
      </View>
    </View>
  );
}

const RIM = 4;
/**
 * Half the disc's width: 120 / 2 + 4 = 64. The disc is thus 128 wide, the card moves up by 64, and
 * its content starts 64 + 12 = 76 below its edge, clear of the disc.
 */
const OVERLAP = CARD_AVATAR_WIDTH / 2 + RIM;

const themed = createThemedStyleSheet((theme) => ({
  avatar: {
    zIndex: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 2 * OVERLAP,
    height: 2 * OVERLAP,
    borderRadius: OVERLAP,
    backgroundColor: theme.backgroundDark,
  },
  card: {
    marginTop: -OVERLAP,
    marginHorizontal: 16,
    paddingTop: OVERLAP + 12,
    paddingBottom: 12,
    borderRadius: 20,
    backgroundColor: theme.backgroundCard,
  },
  name: { ...Fonts.Styles.H3, color: theme.white, textAlign: 'center', paddingHorizontal: 16 },
}));
