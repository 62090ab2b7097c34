/*
 * Shows a league's picture beside its name, as plain text with the number of teams for readers and
 * as fields for whoever may edit. The two parts travel separately: a typed name goes to the caller
 * through `change`, while a press on the picture goes to the picture hook and bypasses the form's
 * edits.
 */
import { View } from 'react-native';
import { LONGEST_LEAGUE_NAME } from '@/rules/league';
import type { League } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { IDENTITY_PICTURE, IdentityFields } from './identity_fields';
import { getNameTexts } from './name_texts';
import { useLeaguePicture } from './use_league_picture';

interface LeagueIdentityProps {
  league: League;
  /**
   * Receives the text as typed, untrimmed and even when too long; the field merely marks the
   * excess.
   */
  change: (edit: { name: string }) => void;
  isEditable: boolean;
}

/** What a league is known by: its name, and its picture, which is saved as soon as it is chosen. */
export function LeagueIdentity({ league, change, isEditable }: LeagueIdentityProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const texts = getNameTexts(league);
  const { league_id: leagueId, name, total_rosters: teams } = league;
  // Called before the early return below, because hooks must run in the same order even if
  // `isEditable` changes between renders.
  const { changePicture, isUploading } = useLeaguePicture(leagueId);
  const picture = <AvatarLeague {...league} width={IDENTITY_PICTURE} />;
  if (!isEditable)
    return (
      <View style={styles.row}>
        {picture}
        <View style={styles.texts}>
          <AppText style={styles.name}>{name}</AppText>
          <AppText color={secondaryText}>{counted(teams, 'team')}</AppText>
        </View>
      </View>
    );

  return (
    <IdentityFields
      isUploading={isUploading}
      longest={LONGEST_LEAGUE_NAME}
      name={name}
      onChangeName={(text) => change({ name: text })}
      onPressPicture={changePicture}
      picture={picture}
      pictureLabel="Change the league’s picture"
      title={texts.title}
      tooLong={texts.tooLong}
    />
  );
}

/**
 * `row` and `texts` serve the read-only form and repeat the measures in `IdentityFields`, so both
 * forms line up.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
  name: { ...Fonts.Styles.H4, color: theme.primaryText },
}));
