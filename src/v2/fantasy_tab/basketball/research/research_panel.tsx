/*
 * Holds the shared frame of the research panels: a titled section with a rounded card, plus what
 * may fill the card while data loads or when there is none. The table text styles are exported for
 * panels that lay out their own rows, while the card and note styles stay private.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { CARD_INSET, CardSection } from '@/features/player_card/card_section';
import { CenteredLoader } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

/** A title above a card. */
export function ResearchPanel({ title, children }: { title: string; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <CardSection title={title}>
      <View style={styles.card}>{children}</View>
    </CardSection>
  );
}

/**
 * The caller passes the height of the content to come, such as the weekday chart's 160, so that
 * the panel does not change size once it arrives.
 */
export function PanelPlaceholder({ height }: { height: number }) {
  return (
    <View style={{ height }}>
      <CenteredLoader />
    </View>
  );
}

/** Says why a panel has nothing to show. */
export function PanelNote({ text }: { text: string }) {
  return <AppText style={themed.useThemedStyles().note}>{text}</AppText>;
}

/** What the panels' tables have in common. */
export const panelTexts = createThemedStyleSheet((theme) => ({
  label: { ...Fonts.Styles.Caption1Bold, color: theme.secondaryText },
  value: { ...Fonts.Styles.Body3Bold, color: theme.primaryText },
}));

const themed = createThemedStyleSheet((theme) => ({
  card: {
    marginHorizontal: CARD_INSET,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
  },
  note: { ...Fonts.Styles.Body3, padding: 24, textAlign: 'center', color: theme.secondaryText },
}));
