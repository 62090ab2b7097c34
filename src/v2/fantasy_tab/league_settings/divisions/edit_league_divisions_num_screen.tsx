import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { SettingsPage } from '../form/settings_page';
import { DivisionCountSelector } from './division_count_selector';
import { saveDivisionCount } from './save_divisions';

export function EditLeagueDivisionsNumScreen({ leagueId }: { leagueId: string }) {
  const { secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const isEditable = useIsCommish(leagueId);
  const settings = useLeagueValue(leagueId, (league) => league?.settings);
  const present = settings?.divisions ?? 0;
  const [chosen, setChosen] = useState<number>();
  const count = chosen ?? (present < 2 ? 0 : present);
  return (
    <SettingsPage
      // The present number can be saved too: that deals the teams out anew.
      canSave
      isChanged={chosen !== undefined}
      isEditable={isEditable}
      isGone={!settings}
      save={() => dispatch(saveDivisionCount(leagueId, count))}
      title="Number of Divisions"
    >
      <DivisionCountSelector
        numOfTeamsInLeague={settings?.num_teams ?? 0}
        onSelect={setChosen}
        selectedNum={count}
      />
      {isEditable && (
        <AppText color={secondaryText} style={styles.hint}>
          Saving deals the teams out anew, and clears the divisions’ names and pictures.
        </AppText>
      )}
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ hint: { ...Fonts.Styles.Body3, margin: 16 } });
