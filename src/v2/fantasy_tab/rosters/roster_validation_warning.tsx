import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { validateRoster } from '@/rules/lineup';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface RosterValidationWarningProps {
  leagueId: string;
  rosterId: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Says what is wrong with a roster, if anything is. */
export function RosterValidationWarning({
  leagueId,
  rosterId,
  containerStyle,
}: RosterValidationWarningProps) {
  const styles = themed.useThemedStyles();
  const { yellow } = useAppTheme();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const roster = useAppSelector((state) => state.league.rostersInLeagueMap[leagueId]?.[rosterId]);
  const { message } = validateRoster(league, roster);
  if (!message) return null;
  return (
    <View accessibilityRole="alert" style={[styles.card, containerStyle]}>
      <Icon name="warning" size={20} color={yellow} />
      <AppText style={styles.text}>{message}</AppText>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: `${theme.yellow}80`,
    backgroundColor: `${theme.yellow}1a`,
  },
  text: { ...Fonts.Styles.Body2, flex: 1, lineHeight: 19, color: theme.primaryText },
}));
