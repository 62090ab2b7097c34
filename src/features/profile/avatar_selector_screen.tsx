/*
 * Shows the current avatar above a photo upload and sections of ready-made pictures. Everything
 * chosen, whether uploaded or picked, goes through the one `choose` function, which saves to the
 * team's league preferences or to the user's account depending on `leagueId`. The value it returns
 * alongside, `current`, feeds both the preview and the tick on the matching choice.
 */
import { ActivityIndicator, View } from 'react-native';
import { getDefaultAvatarList, getHelmetAvatarList } from '@/assets/catalogues/built_in_avatars';
import { showToast } from '@/core/message_bus';
import { IapService } from '@/core/services';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { AccountPage } from '@/features/account';
import { usePhotoUpload } from '@/features/photo_upload';
import { updateUserAvatar } from '@/state/auth';
import { getLeagueMembers, updateLeaguePreferences } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { OutlineButton } from '@/ui/buttons';
import { useSavedValue } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Center } from '@/ui/layout';
import { OptionPressable } from '@/ui/options';
import { SettingsSection } from '@/ui/settings';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';

const PHOTO_SIDE = { own: 700, team: 400 };
/**
 * Also the size of the box around the spinner, so the layout doesn't jump when an upload begins.
 */
const PREVIEW_WIDTH = 120;
const CHOICE_WIDTH = 74;

/**
 * `avatar` is the value that gets saved, and it also serves as the React key and is compared with
 * the current one, so it should be unique within a section. `name` is what a screen reader says.
 */
interface Choice {
  avatar: string;
  name: string;
}

/**
 * Counts from 1, so the avatar at index 1 of the helmets is called "Helmet 2".
 */
const numbered = (kind: string, avatars: readonly string[]): Choice[] =>
  avatars.map((avatar, index) => ({ avatar, name: `${kind} ${index + 1}` }));

/**
 * Goes through the item types, not the items, so owning two of one type still gives one choice.
 * Types without an `assets_url` are skipped because no picture address could be built. Both lists
 * count as empty until their data arrives.
 */
function useOwnedMascots(): Choice[] {
  const { data: items = [] } = IapService.Hooks.useMyItems();
  const { data: types = [] } = IapService.Hooks.useItemTypes();
  return types.flatMap(({ id, name, config }) =>
    config.assets_url && items.some((item) => item.item_type_id === id)
      ? { name, avatar: `${config.assets_url}/avatar_active.png` }
      : [],
  );
}

/** Chooses the user's picture or, with a league, that of their team there. A choice is saved at once. */
export function AvatarSelectorScreen({ leagueId }: { leagueId?: string }) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.user);
  // Undefined without a league, and also when the user isn't among the loaded members or has set
  // no team avatar.
  const teamAvatar = useAppSelector(
    (state) =>
      leagueId &&
      getLeagueMembers(state, leagueId).find((member) => member.user_id === user?.user_id)?.metadata
        ?.avatar,
  );
  // A team without its own avatar shows the user's. `||` is used so that an empty string falls
  // through as well. With a league the choice goes to that league's preferences and the account is
  // left alone.
  const [current, choose] = useSavedValue(teamAvatar || user?.avatar || '', (avatar) =>
    leagueId
      ? dispatch(updateLeaguePreferences(leagueId, { avatar }))
      : dispatch(updateUserAvatar(avatar)),
  );
  const { choosePhoto, isUploading, cancelUpload } = usePhotoUpload(
    PHOTO_SIDE[leagueId ? 'team' : 'own'],
  );
  // The sections appear in the order written here, and empty ones are dropped. `useOwnedMascots`
  // is a hook called inside the literal, so this statement must run on every render, before any
  // early return.
  const sections = Object.entries({
    'Your mascots': useOwnedMascots(),
    Characters: numbered('Character', getDefaultAvatarList()),
    Helmets: numbered('Helmet', getHelmetAvatarList()),
  }).filter(([, choices]) => choices.length > 0);

  // Without an address nothing is saved. `choose` stands before the `leagueId` test on purpose:
  // the user's own photo has to be saved too, just without the message, and a team's message waits
  // for a successful save.
  async function takePhoto() {
    const address = await choosePhoto();
    if (address && (await choose(address)) && leagueId)
      showToast({ icon: 'success', text: 'Your team avatar is saved!' });
  }

  // One button both starts and cancels an upload. When the current avatar is in none of the
  // sections, as with an uploaded photo, no choice is ticked.
  return (
    <AccountPage title={leagueId ? 'Team Avatar' : 'Your Avatar'}>
      <Center style={styles.preview}>
        {isUploading ? (
          <Center style={styles.uploading}>
            <ActivityIndicator aria-label="Uploading" color={theme.mint} />
          </Center>
        ) : (
          <Avatar avatar={current} displayName={user?.display_name} highRes width={PREVIEW_WIDTH} />
        )}
        <OutlineButton
          borderColor={theme.mint}
          height={44}
          onPress={isUploading ? cancelUpload : takePhoto}
          style={styles.upload}
          text={isUploading ? 'CANCEL UPLOAD' : 'UPLOAD A PHOTO'}
        />
      </Center>
      {sections.map(([title, choices]) => (
        <SettingsSection key={title} title={title}>
          <View aria-label={title} role="radiogroup" style={styles.choices}>
            {choices.map(({ avatar, name }) => (
              <OptionPressable
                accessibilityLabel={name}
                key={avatar}
                onPress={() => choose(avatar)}
                selected={avatar === current}
                style={styles.choice}
              >
                <Avatar
                  avatar={avatar}
                  backgroundColor={theme.backgroundCard}
                  width={CHOICE_WIDTH}
                />
                {avatar === current && (
                  <View style={styles.ring}>
                    <Center style={styles.check}>
                      <Icon color={theme.dark} name="checkmark" size={16} />
                    </Center>
                  </View>
                )}
              </OptionPressable>
            ))}
          </View>
        </SettingsSection>
      ))}
    </AccountPage>
  );
}

/**
 * The ring is 74 + 2 = 76 wide. Its radius of 74 is more than half of that, which makes it a
 * circle. It is positioned absolutely, so ticking a choice doesn't move its neighbours.
 */
const themed = createThemedStyleSheet((theme) => ({
  preview: { gap: 16, paddingVertical: 8 },
  uploading: { width: PREVIEW_WIDTH, height: PREVIEW_WIDTH },
  upload: { minWidth: 200 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 16 },
  choice: { width: '25%', alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  ring: {
    position: 'absolute',
    width: CHOICE_WIDTH + 2,
    height: CHOICE_WIDTH + 2,
    borderRadius: CHOICE_WIDTH,
    borderWidth: 2,
    borderColor: theme.white,
  },
  check: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: theme.white,
  },
}));
