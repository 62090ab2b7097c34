import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

export const CARD_WIDTH = 270;

interface TwoBandCardProps {
  /** Who or what the card is about. */
  subject: string;
  /** What a press beside the buttons leads to. */
  onPress?: () => void;
  onDecline: () => void;
  isBusy?: boolean;
  /** Beside the cross that declines. */
  children: ReactNode;
  /** The way to say yes, and what stands beside it. */
  footer: ReactNode;
}

/** Somebody's request or invitation, to be answered. */
export function TwoBandCard({ subject, onPress, onDecline, isBusy, ...card }: TwoBandCardProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  return (
    <View style={styles.card}>
      {onPress && (
        // Beneath the content, since a button can't hold others.
        <Touchable
          accessibilityLabel={`Show ${subject}`}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Row style={styles.upper}>
        {card.children}
        <Touchable
          accessibilityLabel={`Decline ${subject}`}
          disabled={isBusy}
          hitSlop={8}
          onPress={onDecline}
          style={styles.decline}
        >
          <Icon color={theme.secondaryText} name="close" size={16} />
        </Touchable>
      </Row>
      <Row style={styles.lower}>{card.footer}</Row>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    width: CARD_WIDTH,
    minHeight: 120,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  upper: {
    flexGrow: 1,
    alignItems: 'flex-start',
    gap: 8,
    padding: 12,
    paddingBottom: 8,
    pointerEvents: 'box-none',
  },
  decline: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.gray600,
  },
  lower: {
    minHeight: 44,
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderTopWidth: 1,
    borderTopColor: theme.gray600,
    pointerEvents: 'box-none',
  },
}));
