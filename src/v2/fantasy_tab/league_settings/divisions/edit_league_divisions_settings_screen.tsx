import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { CollapsingTitleScreen, navigateMain } from '@/navigation';
import { getDivisionDataFromLeague } from '@/rules/league';
import { getRostersInLeague } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { SettingsMenuItem, SettingsSection } from '@/ui/settings';
import { createThemedStyleSheet } from '@/ui/theme';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { LeagueGoneView } from '../../league_detail/league_gone_view';
import { DivisionAvatarName } from '../../standings/division_avatar_name';
import { DivisionPlace } from './division_place';

/** The league's divisions and who plays in them. A press leads the commissioner to their editors. */
export function EditLeagueDivisionsSettingsScreen({ leagueId }: { leagueId: string }) {
  const styles = themed.useThemedStyles();
  const isCommish = useIsCommish(leagueId);
  const league = useLeagueValue(leagueId, (held) => held);
  const rosters = useAppSelector((state) => getRostersInLeague(state, leagueId));
  const count = league?.settings.divisions ?? 0;
  const divisions = count < 2 ? [] : getDivisionDataFromLeague(league, rosters);

  const renderDivision = (teams: (typeof divisions)[number]['members'], index: number) => {
    const content = (
      <>
        <DivisionAvatarName divisionNumber={index + 1} leagueId={leagueId} />
        {teams.map((roster, place) => (
          <DivisionPlace key={place} leagueId={leagueId} rosterId={roster?.roster_id} />
        ))}
      </>
    );
    return isCommish ? (
      <Touchable
        key={index}
        onPress={() => navigateMain('EditLeagueDivisionsMembersScreen', { leagueId })}
        style={styles.card}
      >
        {content}
      </Touchable>
    ) : (
      <View key={index} style={styles.card}>
        {content}
      </View>
    );
  };

  return (
    <CollapsingTitleScreen title="League Divisions">
      {league ? (
        <>
          <SettingsSection title="Number of Divisions">
            <SettingsMenuItem
              onPress={
                isCommish
                  ? () => navigateMain('EditLeagueDivisionsNumScreen', { leagueId })
                  : undefined
              }
              title={count < 2 ? 'No Divisions' : `${count} Divisions`}
            />
          </SettingsSection>
          {divisions.length > 0 && (
            <SettingsSection title="Your Divisions">
              <View style={styles.cards}>
                {divisions.map(({ members }, index) => renderDivision(members, index))}
              </View>
            </SettingsSection>
          )}
        </>
      ) : (
        <LeagueGoneView />
      )}
    </CollapsingTitleScreen>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  cards: { gap: 12, paddingHorizontal: 16 },
  card: { paddingVertical: 8, borderRadius: 16, backgroundColor: theme.backgroundCard },
}));
