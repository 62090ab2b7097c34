import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { usePhotoUpload } from '@/features/photo_upload';
import { LONGEST_LEAGUE_NAME } from '@/rules/league';
import { type League, updateLeagueAvatar } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { IDENTITY_PICTURE, IdentityFields } from './identity_fields';

interface LeagueIdentityProps {
  league: League;
  change: (edit: { name: string }) => void;
  isEditable: boolean;
}

/** What a league is known by: its name, and its picture, which is saved as soon as it is chosen. */
export function LeagueIdentity({ league, change, isEditable }: LeagueIdentityProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const { choosePhoto, isUploading } = usePhotoUpload();
  const { league_id: leagueId, name, total_rosters: teams } = league;
  const picture = <AvatarLeague {...league} width={IDENTITY_PICTURE} />;
  if (!isEditable)
    return (
      <View style={styles.row}>
        {picture}
        <View style={styles.texts}>
          <AppText style={styles.name}>{name}</AppText>
          <AppText color={secondaryText}>{`${teams} teams`}</AppText>
        </View>
      </View>
    );

  const changePicture = async () => {
    const address = await choosePhoto();
    if (!address) return;
    const { errors } = await dispatch(updateLeagueAvatar(leagueId, address));
    if (errors) showToast({ icon: 'error', text: errors[0] });
  };
  return (
    <IdentityFields
      isUploading={isUploading}
      longest={LONGEST_LEAGUE_NAME}
      name={name}
      onChangeName={(text) => change({ name: text })}
      onPressPicture={changePicture}
      picture={picture}
      pictureLabel="Change the league’s picture"
      title={localize(KEYS.leagueSettings.leagueName.title)}
      tooLong={localize(KEYS.leagueSettings.validate.leagueName.tooLong)}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
  name: { ...Fonts.Styles.H4, color: theme.primaryText },
}));
