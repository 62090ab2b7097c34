import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import type { usePhotoUpload } from '@/features/photo_upload';
import { useAppNavigation } from '@/navigation';
import { Avatar } from '@/ui/avatars';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { ColorsV2, redesignDarkTheme } from '@/ui/theme';
import { TextLink } from '../form/text_link';

interface AvatarChoiceProps {
  /** An uploaded picture's address, or the id of a built-in one. */
  avatar: string;
  onChange: (avatar: string) => void;
  upload: ReturnType<typeof usePhotoUpload>;
  size: number;
}

const trackStep = (step: string) =>
  AnalyticsTracker.trackOnboarding({ onboardingType: 'signup', step });

/** The picture of the account to be: a photo, or one of ours. */
export function AvatarChoice({ avatar, onChange, upload, size }: AvatarChoiceProps) {
  const navigation = useAppNavigation();
  const { choosePhoto, isUploading, cancelUpload } = upload;

  const uploadPhoto = async () => {
    Keyboard.dismiss();
    trackStep('set_avatar_start');
    const address = await choosePhoto();
    if (address) onChange(address);
  };
  const onSelectAvatar = (chosen: string) => {
    // It would take the place of this later choice.
    cancelUpload();
    onChange(chosen);
    trackStep('set_avatar_done');
  };

  const label = avatar ? 'Change photo' : 'Add a photo';
  const picture = avatar ? (
    <Avatar avatar={avatar} noBorder width={size} />
  ) : (
    <Icon color={ColorsV2.APP_LIGHT_GREY_BLUE} name="person" size={size / 2} />
  );
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel={isUploading ? 'Cancel upload' : label}
        onPress={isUploading ? cancelUpload : uploadPhoto}
        style={[styles.circle, { width: size, height: size }]}
      >
        {isUploading ? (
          <ActivityIndicator aria-label="Uploading" color={ColorsV2.APP_MINT} />
        ) : (
          picture
        )}
        <View style={[styles.circle, styles.badge]}>
          <Icon color={ColorsV2.APP_NAVY} name={isUploading ? 'close' : 'camera'} size={14} />
        </View>
      </Touchable>
      <View style={styles.link}>
        <TextLink
          onPress={() => navigation.navigate('SignupAvatarScreen', { onSelectAvatar })}
          text={localize(KEYS.createAccount.orAvatar)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: ColorsV2.APP_DARK_GREY_BLUE,
  },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 28,
    height: 28,
    borderWidth: 2,
    borderColor: redesignDarkTheme.backgroundDark,
    backgroundColor: ColorsV2.APP_MINT,
  },
  link: { flexShrink: 1 },
});
