import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { usePhotoUpload } from '@/features/photo_upload';
import { LONGEST_LEAGUE_NAME } from '@/rules/league';
import { type League, updateLeagueAvatar } from '@/state/league';
import { AvatarLeague } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Field, FieldGroup } from '@/ui/inputs';
import { Center } from '@/ui/layout';
import { CenteredLoader } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

const PICTURE = 72;
/** From this length on the name's room is counted. */
const NEARLY_FULL = 40;

/** The league's picture; a new one is saved at once. */
function LeaguePictureButton({ league }: { league: League }) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const { choosePhoto, isUploading } = usePhotoUpload();
  const change = async () => {
    const address = await choosePhoto();
    if (!address) return;
    const { errors } = await dispatch(updateLeagueAvatar(league.league_id, address));
    if (errors) showToast({ icon: 'error', text: errors[0] });
  };
  return (
    <Touchable
      accessibilityLabel="Change the league’s picture"
      disabled={isUploading}
      onPress={change}
    >
      <AvatarLeague {...league} width={PICTURE} />
      <Center style={styles.badge}>
        {isUploading ? <CenteredLoader /> : <Icon color={primaryText} name="camera" size={16} />}
      </Center>
    </Touchable>
  );
}

interface LeagueIdentityProps {
  league: League;
  change: (edit: { name: string }) => void;
  isEditable: boolean;
}

/** What a league is known by: its picture and its name. */
export function LeagueIdentity({ league, change, isEditable }: LeagueIdentityProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const { name, total_rosters: teams } = league;
  if (!isEditable)
    return (
      <View style={styles.row}>
        <AvatarLeague {...league} width={PICTURE} />
        <View style={styles.texts}>
          <AppText style={styles.name}>{name}</AppText>
          <AppText color={secondaryText}>{`${teams} teams`}</AppText>
        </View>
      </View>
    );
  const { length } = name.trim();
  const isTooLong = length > LONGEST_LEAGUE_NAME;
  const title = localize(KEYS.leagueSettings.leagueName.title);
  return (
    <View style={styles.row}>
      <LeaguePictureButton league={league} />
      <View style={styles.texts}>
        <FieldGroup title={title}>
          <Field
            accessibilityLabel={title}
            autoFocus={false}
            error={
              isTooLong ? localize(KEYS.leagueSettings.validate.leagueName.tooLong) : undefined
            }
            onChangeText={(text) => change({ name: text })}
            value={name}
          />
        </FieldGroup>
        {length >= NEARLY_FULL && (
          <AppText style={[styles.count, isTooLong && styles.tooLong]}>
            {`${length} / ${LONGEST_LEAGUE_NAME}`}
          </AppText>
        )}
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingHorizontal: 16 },
  badge: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: theme.backgroundDark,
    backgroundColor: theme.gray600,
  },
  texts: { flex: 1, gap: 4 },
  name: { ...Fonts.Styles.H4, color: theme.primaryText },
  count: { ...Fonts.Styles.Body3, textAlign: 'right', color: theme.secondaryText },
  tooLong: { color: theme.salmon },
}));
