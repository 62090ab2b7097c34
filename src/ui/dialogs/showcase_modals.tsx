/*
 * Shows one thing large over a half-transparent veil, with a close button at the top left.
 * `Showcase` supplies the veil, the button and the placing, and the avatar and QR code modals only
 * fill it. None of them keeps state: closing is a call to `onClose`, and the caller must then
 * remove the modal.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { Avatar } from '../avatars';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import { QrCode } from '../images/qr_code';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';

interface Closable {
  onClose: () => void;
}

/** A veil over the whole screen, on which one thing is shown large. */
export function Showcase({ onClose, children }: Closable & { children: ReactNode }) {
  // Keeps the close button clear of the status bar and the notch, while the veil still reaches the
  // top.
  const paddingTop = useAppSelector((state) => state.device.statusBarHeightIncludingNotch);
  return (
    <View style={[styles.layer, { paddingTop }]}>
      <Touchable
        accessibilityLabel={localize(KEYS.common.Close)}
        onPress={onClose}
        style={styles.close}
      >
        <Icon color="#ffffff" name="close" size={24} />
      </Touchable>
      <View style={styles.stage}>{children}</View>
    </View>
  );
}

interface UserAvatarModalProps extends Closable {
  avatar: string | null | undefined;
  /** Whoever has no picture is drawn from their name. */
  displayName?: string;
}

/**
 * The '?' stands in only for a missing name; an empty one is passed on as it is.
 */
export function UserAvatarModal({ avatar, displayName = '?', onClose }: UserAvatarModalProps) {
  return (
    <Showcase onClose={onClose}>
      <Avatar avatar={avatar} displayName={displayName} highRes useGradient width={220} />
    </Showcase>
  );
}

/**
 * The link goes into the code unchanged. The code is centred in the card, with 77 free above and
 * below it, and the caption is placed absolutely in the lower part so that it doesn't push the
 * code up.
 */
export function QRCodeModal({ link, onClose }: Closable & { link: string }) {
  return (
    <Showcase onClose={onClose}>
      <AppText style={styles.title}>Show the QR code</AppText>
      <AppText style={styles.title}>to your friends</AppText>
      <View style={styles.card}>
        <QrCode size={176} text={link} />
        <AppText style={styles.caption}>Scan code to join</AppText>
      </View>
    </Showcase>
  );
}

/**
 * The veil's colour is made by adding '80', an alpha of about one half, so `APP_NAVY` must be a
 * hex colour of six digits.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: `${ColorsV2.APP_NAVY}80` },
  close: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
  stage: { marginTop: 80, alignItems: 'center' },
  title: { ...Fonts.Styles.H4, color: '#ffffff' },
  card: {
    width: 240,
    height: 330,
    marginTop: 24,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#334053',
  },
  caption: { ...Fonts.Styles.Body2Bold, position: 'absolute', bottom: 28, color: '#A3ADBB' },
});
