/*
 * Shows one past season as a pressable row with a cup, the year and the name of its champion. The
 * champion comes from the same hook as in the trophy card, and the press is left to the caller, so
 * the row itself knows nothing of where it leads.
 */
import { View } from 'react-native';
import type { PastSeason } from '@/rules/history';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { PLACES } from '../place_trophies';
import { useChampion } from './use_champion';

interface SeasonSummaryCardProps {
  currentLeagueId: string;
  data: PastSeason;
  onPress: () => void;
}

/** A season and who won it, as the way to all of it. */
export function SeasonSummaryCard({ currentLeagueId, data, onPress }: SeasonSummaryCardProps) {
  const styles = themed.useThemedStyles();
  // Only the name is needed here. Without one, the text below says that no champion is on record,
  // though the cup is drawn all the same.
  const champion = useChampion(currentLeagueId, data).display_name;
  // The icon's colour calls a hook inside the JSX. That works because nothing returns before it;
  // an early return added above would change the order of the hooks between renders.
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Picture size={36} source={PLACES[0].cup} />
      <View style={styles.texts}>
        <AppText style={styles.season}>{`${data.season} Season`}</AppText>
        <AppText numberOfLines={1} style={styles.champion}>
          {champion ? `Won by ${champion}` : 'No champion on record'}
        </AppText>
      </View>
      <Icon color={useAppTheme().gray300} name="chevron-forward" size={18} />
    </Touchable>
  );
}

/**
 * The texts take the space between cup and arrow and may shrink below their content, so a long
 * champion's name is cut to one line and the arrow stays in view.
 */
const themed = createThemedStyleSheet((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: theme.backgroundCard,
  },
  texts: { flex: 1, minWidth: 0 },
  season: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  champion: { ...Fonts.Styles.Body3, color: theme.secondaryText },
}));
