import { StyleSheet, type ViewStyle } from 'react-native';
import { openGlobalFullModal } from '@/core/message_bus';
import { IconButton, Pill } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText, AutoShrinkText } from '@/ui/text';
import { Fonts, getLabelColor, getMainColorForSport, useAccent } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { copyInviteLink, type Invitation, shareInviteLink } from './invitation';

const HEIGHT = 44;

interface InviteLinkBlockProps {
  /** Its link may still be on its way. */
  invitation: Invitation;
  style?: ViewStyle;
  /** After a copy or a share. */
  callback?: () => void;
  /** Given once the link could not be had. */
  onRetry?: () => void;
}

/** An invitation's link: to copy, to share, or to be scanned by whoever sits beside one. */
export function InviteLinkBlock({ invitation, style, ...props }: InviteLinkBlockProps) {
  const { inviteLink: link, sport } = invitation;
  const accent = useAccent();
  const color = sport ? getMainColorForSport(sport) : accent;
  const pass = (hand: typeof copyInviteLink) => () => {
    hand(invitation);
    props.callback?.();
  };
  const renderButton = (label: string, name: IconName, onPress: () => void) => (
    <IconButton
      color={getLabelColor(color)}
      disabled={!link}
      label={label}
      name={name}
      onPress={onPress}
      size={20}
      style={{ backgroundColor: color }}
    />
  );
  const pillStyle = [
    styles.pill,
    { borderColor: color, backgroundColor: hexToRbgWithOpacity(color, 0.1) },
  ];
  const renderLink = () => {
    if (link) {
      return (
        <Pill
          accessibilityLabel={`Copy ${link}`}
          height={HEIGHT}
          onPress={pass(copyInviteLink)}
          style={pillStyle}
        >
          <AutoShrinkText
            shorter={link.slice(link.lastIndexOf('/') + 1)}
            style={[styles.link, { color }]}
            text={link.replace(/^https?:\/\//, '')}
          />
          <Icon color={color} name="copy-outline" size={18} />
        </Pill>
      );
    }
    if (props.onRetry) {
      return (
        <Pill height={HEIGHT} onPress={props.onRetry} style={pillStyle}>
          <AppText color={color} numberOfLines={1} style={styles.link}>
            No link yet. Try again
          </AppText>
          <Icon color={color} name="refresh" size={18} />
        </Pill>
      );
    }
    return (
      <FlexFill>
        <ShimmerPlaceholder borderRadius={HEIGHT / 2} height={HEIGHT} />
      </FlexFill>
    );
  };
  return (
    <Row style={[styles.block, style]}>
      {renderLink()}
      {renderButton('Share invite link', 'share-social', pass(shareInviteLink))}
      {renderButton('Show QR code', 'qr-code', () => {
        if (link) openGlobalFullModal({ modal: 'qr_code', modalParams: { link } });
      })}
    </Row>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  pill: { flex: 1, gap: 8, paddingHorizontal: 16, borderWidth: 2, borderStyle: 'dashed' },
  // Where there is no room for the whole link, its end tells it from others.
  link: { ...Fonts.Styles.Body2, flex: 1 },
});
