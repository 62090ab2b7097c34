import { View } from 'react-native';
import { showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { openLeague } from '@/navigation';
import { getLeague, type League } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { SectionHeaderRow } from '@/ui/rows';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface PreviousLeaguesListProps {
  lineage: readonly Pick<League, 'league_id' | 'season'>[];
}

/** A league's other seasons. One is opened only once it has been loaded. */
export function PreviousLeaguesList({ lineage }: PreviousLeaguesListProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();

  const open = async (leagueId: string) => {
    const { errors } = await dispatch(getLeague(leagueId, true));
    if (!showNetworkActionFailureToastIfNeeded({ errors })) openLeague(leagueId);
  };

  return (
    <View>
      <SectionHeaderRow title="Previous Leagues" />
      {lineage.map(({ league_id: leagueId, season }) => (
        <Touchable
          key={leagueId}
          onPress={() => open(leagueId)}
          style={styles.row}
          underlayColor={theme.backgroundCard}
        >
          <AppText style={styles.season}>{season}</AppText>
          <Icon color={theme.gray300} name="chevron-forward" size={18} />
        </Touchable>
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  season: { ...Fonts.Styles.Body1Bold, flex: 1, color: theme.primaryText },
}));
