import type { ReactNode } from 'react';
import { Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface ChampionLineProps {
  team: string;
  logo: ReactNode;
  /** It has lost, and can't win any more. */
  isOut: boolean;
  /** Stands behind the name. */
  note?: string;
  /** Further figures of the entry. */
  children?: ReactNode;
}

/** Under an entry's right picks: whom it has picked to win it all. */
export function ChampionLine({ team, logo, isOut, note = '', children }: ChampionLineProps) {
  const styles = themed.useThemedStyles();
  return (
    <FixedTextSize>
      <Row style={styles.line}>
        <Row
          accessibilityLabel={`Champion: ${team}${note}${isOut ? ', out' : ''}`}
          accessible
          style={styles.champion}
        >
          {logo}
          <AppText style={styles.name}>
            <AppText inheritStyles style={isOut && styles.out}>
              {team}
            </AppText>
            {note}
          </AppText>
        </Row>
        {children}
      </Row>
    </FixedTextSize>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  line: { justifyContent: 'flex-end', gap: 4, marginTop: 4 },
  champion: { gap: 4 },
  name: { ...Fonts.Styles.Body3, fontSize: 11, lineHeight: 14, color: theme.primaryText },
  out: { color: theme.secondaryText, textDecorationLine: 'line-through' },
}));
