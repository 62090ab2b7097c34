import { StyleSheet, type ViewStyle } from 'react-native';
import { openGlobalFullModal } from '@/core/message_bus';
import { IconButton, Pill } from '@/ui/buttons';
import { Icon, type IconName } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText } from '@/ui/text';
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
          <LinkText color={color} link={link} />
          <Icon color={color} name="copy-outline" size={18} />
        </Pill>
      );
    }
    if (props.onRetry) {
      return (
        <Pill height={HEIGHT} onPress={props.onRetry} style={pillStyle}>
          <AppText color={color} numberOfLines={1} style={styles.failure}>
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

/** Where there is no room for the whole link, its middle goes: links differ at their ends. */
function LinkText({ link, color }: { link: string; color: string }) {
  const address = link.replace(/^https?:\/\//, '');
  const split = address.lastIndexOf('/');
  return (
    <Row style={styles.link}>
      <AppText color={color} mayEnd numberOfLines={1} style={styles.host}>
        {address.slice(0, split)}
      </AppText>
      <AppText color={color} numberOfLines={1} style={styles.code}>
        {address.slice(split)}
      </AppText>
    </Row>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  pill: { flex: 1, gap: 8, paddingHorizontal: 16, borderWidth: 2, borderStyle: 'dashed' },
  link: { flex: 1, minWidth: 0 },
  failure: { ...Fonts.Styles.Body2, flex: 1 },
  host: { ...Fonts.Styles.Body2, flexShrink: 1, textAlign: 'right' },
  code: { ...Fonts.Styles.Body2, flexShrink: 0, maxWidth: '75%' },
});
