import type { StyleProp, TextStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface RosterOwnerNamesProps {
  leagueId: string;
  rosterId: number;
  /** The name that stands first. */
  owner?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A team's owner and those of its co-owners who are still in the league, on one line. */
export function RosterOwnerNames({ leagueId, rosterId, owner, textStyle }: RosterOwnerNamesProps) {
  const styles = themed.useThemedStyles();
  const names = useAppSelector(({ league }) => {
    const coOwnerIds = league.rostersInLeagueMap[leagueId]?.[rosterId]?.co_owners ?? [];
    const coOwners = coOwnerIds.map((id) => league.usersInLeagueMap[leagueId]?.[id]?.display_name);
    return [owner, ...coOwners].filter(Boolean).join(', ');
  });
  return (
    <AppText numberOfLines={1} style={[styles.names, textStyle]}>
      {names}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  names: { ...Fonts.Styles.Body3Bold, flexShrink: 1, color: theme.primaryText },
}));
