/*
 * Shows each league note as a card of its own, in the order given, with text that can be selected.
 */
import type { LeagueNote } from '@/rules/history';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { HistoryCard } from './history_card';

export function NotesCard({ notes }: { notes?: readonly LeagueNote[] | null }) {
  const styles = themed.useThemedStyles();
  // A null or missing list gives no cards. Titles can be absent, in which case the fallback stands
  // in, or alike, so the index is the key.
  return notes?.map(({ title, description }, index) => (
    <HistoryCard key={index} title={title || 'LEAGUE NOTE'}>
      <AppText selectable style={styles.text}>
        {description}
      </AppText>
    </HistoryCard>
  ));
}

const themed = createThemedStyleSheet((theme) => ({
  text: {
    ...Fonts.Styles.Body2,
    lineHeight: 20,
    marginHorizontal: 16,
    marginBottom: 10,
    color: theme.primaryText,
  },
}));
