import { IconButton, Pill } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { copyInviteLink, type Invitation, shareInviteLink } from './invitation';

interface InviteLinkBlockProps {
  invitation: Invitation;
  /** After a copy or a share. */
  callback?: () => void;
}

/** An invitation's link, to copy or to share. */
export function InviteLinkBlock({ invitation, callback }: InviteLinkBlockProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const press = (pass: typeof copyInviteLink) => () => {
    pass(invitation);
    callback?.();
  };
  return (
    <Row style={styles.block}>
      <Pill
        accessibilityLabel={`Copy ${invitation.inviteLink}`}
        height={44}
        onPress={press(copyInviteLink)}
        style={styles.pill}
      >
        <AppText numberOfLines={1} style={styles.link}>
          {invitation.inviteLink}
        </AppText>
        <Icon color={theme.mint} name="copy-outline" size={18} />
      </Pill>
      <IconButton
        color={theme.dark}
        label="Share invite link"
        name="share-social"
        onPress={press(shareInviteLink)}
        size={20}
        style={styles.share}
      />
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  block: { gap: 12, paddingHorizontal: 24, paddingTop: 16 },
  pill: {
    flex: 1,
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.gray400,
    backgroundColor: theme.backgroundDark,
  },
  link: { ...Fonts.Styles.Body2, flex: 1, color: theme.gray200 },
  share: { backgroundColor: theme.mint },
}));
