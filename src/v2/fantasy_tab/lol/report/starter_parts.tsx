/*
 * Holds what the report's cards share: a lookup of a player in the store, a line that names an
 * owner, and a strip that scrolls sideways. The lookup only reads and loads nothing, so until the
 * player is in the store his name is empty and his team undefined.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useAppSelector } from '@/core/store';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ReportText } from '../../reports/report_parts';

/** Who a report's entry is about; his position may be missing in it. */
export function useStarter(
  sport: string,
  { player_id: id, position }: { player_id: string; position?: string },
) {
  // The entry's position goes before the stored one, and either is put in lower case: 'JUN'
  // becomes 'jun'. With neither it is an empty string.
  const player = useAppSelector((state) => state.player.playerInfoMap[sport]?.[id]);
  return {
    team: player?.team ?? undefined,
    username: player?.metadata?.username ?? '',
    position: (position ?? player?.position ?? '').toLowerCase(),
  };
}

/** "→ ada": for whom somebody has played. */
export function OwnerLine({ name }: { name?: string | null }) {
  const styles = themed.useThemedStyles();
  const { aqua } = useAppTheme();
  return (
    <Row style={styles.owner}>
      <Icon color={aqua} name="arrow-forward" size={10} />
      <ReportText isQuiet look="small" style={styles.name}>
        {name ?? ''}
      </ReportText>
    </Row>
  );
}

/** Cards that scroll out to the edges of the page. */
export function CardStrip({ children }: { children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <ScrollView
      contentContainerStyle={styles.cards}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      tabIndex={0}
    >
      {children}
    </ScrollView>
  );
}

/**
 * The margin of -16 cancels the page's side padding, and the same 16 inside brings the first card
 * back in line with the sections.
 */
const themed = createThemedStyleSheet(() => ({
  owner: { maxWidth: '100%', gap: 2 },
  name: { flexShrink: 1 },
  strip: { marginHorizontal: -16 },
  cards: { gap: 8, paddingHorizontal: 16 },
}));
