/*
 * Lays out the season form as one scrolling column: heading with the year, trophies, standings,
 * notes and the delete row. It keeps nothing itself. Each editor starts from its part of `record`,
 * and every change goes up through `onChange` under the key of that part, for the owner to merge.
 */
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leagueMenuImages } from '@/assets/catalogues/league_menu';
import type { ManualLeagueHistory } from '@/rules/history';
import { Picture } from '@/ui/images';
import { Row } from '@/ui/layout';
import { SettingsMenuItem } from '@/ui/settings';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { NotesEditor } from './notes_editor';
import { StandingsEditor } from './standings_editor';
import { TrophiesEditor } from './trophies_editor';

interface EditorContainerProps {
  /** Read once: from then on each editor holds what is typed. */
  record: ManualLeagueHistory;
  /**
   * Shows the trophies and standings editors. The delete row needs this and `isEdit` together, so
   * a season played here offers no deletion, and neither does a typed one that is still being
   * added.
   */
  isManual?: boolean;
  isEdit?: boolean;
  /**
   * Carries one key at a time, such as `{ league_notes }`. The receiver has to merge it into the
   * record, as replacing the record with it would drop the year and the other parts.
   */
  onChange: (part: Partial<ManualLeagueHistory>) => void;
  /**
   * Called straight from the press, without a question. Asking for confirmation is up to the
   * owner.
   */
  onDelete: () => void;
}

/** The fields of a season: all of a typed one, only the notes of one that was played here. */
export function EditorContainer({
  record,
  isManual,
  isEdit,
  onChange,
  onDelete,
}: EditorContainerProps) {
  const styles = themed.useThemedStyles();
  const { salmon } = useAppTheme();
  // The inset is added to the padding, so with an inset of 34 the content ends 58 above the bottom
  // edge and its last row can be scrolled clear of it.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <Row style={styles.heading}>
        <AppText accessibilityRole="header" style={styles.title}>
          {`${isEdit ? 'Edit' : 'Add'} Season`}
        </AppText>
        <AppText style={styles.year}>{record.season}</AppText>
      </Row>
      {isManual && (
        <>
          <TrophiesEditor
            onChangeTopStandings={(top_standings) => onChange({ top_standings })}
            topStandings={record.top_standings}
          />
          <StandingsEditor
            onChangeSeasonStandings={(season_standings) => onChange({ season_standings })}
            seasonStandings={record.season_standings}
          />
        </>
      )}
      <NotesEditor
        leagueNotes={record.league_notes}
        onChangeLeagueNotes={(league_notes) => onChange({ league_notes })}
      />
      {isEdit && isManual && (
        <SettingsMenuItem
          description="Cannot be undone."
          mark={<Picture size={24} source={leagueMenuImages.trash} tintColor={salmon} />}
          onPress={onDelete}
          tintColor={salmon}
          title="Delete Season"
        />
      )}
    </ScrollView>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { gap: 16 },
  heading: { gap: 12, paddingHorizontal: 16 },
  title: { ...Fonts.Styles.H2, color: theme.primaryText },
  year: {
    ...Fonts.Styles.Body1Bold,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: theme.backgroundCard,
    color: theme.primaryText,
  },
}));
