import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { useEntryName } from '../entry_name';

interface BracketCardNameProps {
  leagueId: string;
  rosterId?: number;
}

/** Under an entry's card. */
export function BracketCardName({ leagueId, rosterId }: BracketCardNameProps) {
  const styles = themed.useThemedStyles();
  const name = useEntryName(leagueId, rosterId);
  if (!name) return null;
  return (
    <AppText numberOfLines={1} style={styles.name}>
      {name}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  name: {
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 14,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: theme.primaryText,
  },
}));
