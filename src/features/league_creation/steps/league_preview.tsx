import { View } from 'react-native';
import { isBracketLeague } from '@/constants/sports';
import { getLeagueTypeText } from '@/rules/league';
import { LeaguePicture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import type { NewLeague } from '../create_league';

/** "10-Team Redraft": a word more with every choice. */
const describe = ({ sport, seasonType, numTeams, type, isBestball }: NewLeague) =>
  [
    numTeams && `${numTeams}-Team`,
    // Nobody keeps players in a pool.
    type !== undefined && !isBracketLeague(sport, seasonType) && getLeagueTypeText(type),
    isBestball && 'Best Ball',
  ]
    .filter(Boolean)
    .join(' ');

/** The league that takes shape. Its colour follows its name. */
export function LeaguePreview({ league, isNaming }: { league: NewLeague; isNaming?: boolean }) {
  const styles = themed.useThemedStyles();
  const { name, sport } = league;
  return (
    <View style={styles.preview}>
      <LeaguePicture name={name} size={88} sport={sport} />
      {!!name && !isNaming && (
        <AppText numberOfLines={2} style={styles.name}>
          {name}
        </AppText>
      )}
      <AppText style={styles.description}>{describe(league)}</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  preview: { alignItems: 'center', gap: 4 },
  name: { ...Fonts.Styles.H4, marginTop: 12, textAlign: 'center', color: theme.primaryText },
  description: { ...Fonts.Styles.Body2, minHeight: 20, color: theme.secondaryText },
}));
