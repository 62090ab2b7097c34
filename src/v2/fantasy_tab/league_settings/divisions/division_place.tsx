import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { LeagueRosterTeamHeader } from '../../rosters/league_roster_team_header';

interface DivisionPlaceProps {
  leagueId: string;
  /** Without one the place is free. */
  rosterId?: number | null;
  /** At the right: what a press does. */
  mark?: ReactNode;
}

/** One place of a division, with the team that holds it. */
export function DivisionPlace({ leagueId, rosterId, mark }: DivisionPlaceProps) {
  const { secondaryText } = useAppTheme();
  return (
    <Row style={styles.place}>
      <View style={styles.team}>
        {rosterId ? (
          <LeagueRosterTeamHeader
            avatarSize={32}
            interactable={false}
            leagueId={leagueId}
            rosterId={rosterId}
          />
        ) : (
          <AppText color={secondaryText} style={Fonts.Styles.Body2}>
            Empty
          </AppText>
        )}
      </View>
      {mark}
    </Row>
  );
}

const styles = StyleSheet.create({
  place: { gap: 12, minHeight: 60, paddingHorizontal: 16, paddingVertical: 4 },
  team: { flex: 1 },
});
