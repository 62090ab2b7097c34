import { useState } from 'react';
import { View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getIsFriend } from '@/state/friend';
import { Avatar } from '@/ui/avatars';
import { IconButton, RowButton } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { hasRequests, type Invitation, inviteUser, writeInvitation } from './invitation';
import type { Invitee } from './invite_sections';

interface InviteContactItemProps {
  contact: Invitee;
  avatar: string;
  invitation: Invitation;
  isInvited?: boolean;
  /** Also offers a text message to somebody who has an account. */
  isShowSMS?: boolean;
  /** The ground that it stands on. */
  type?: 'light' | 'dark';
  onSendRequest: (userId: string) => void;
}

/** Somebody to invite: in the app if they have an account, else by a message of the user's own. */
export function InviteContactItem({ contact, invitation, ...props }: InviteContactItemProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);
  const { name, userId, displayName, phone, email } = contact;
  const isBefriending = invitation.inviteType === 'friend_invite' && !!userId;
  const isFriend = useAppSelector((state) => isBefriending && getIsFriend(state, userId));
  const needsLink = !userId || !hasRequests(invitation);
  const [color, quietColor] =
    props.type === 'light' ? [theme.dark, theme.gray500] : [theme.primaryText, theme.secondaryText];
  const detail = userId ? displayName !== name && displayName : phone || email;
  const status = isFriend ? 'FRIEND' : props.isInvited && 'SENT';
  const action = isBefriending ? 'ADD' : 'INVITE';

  async function invite() {
    if (!userId) return writeInvitation(invitation, contact);
    setIsSending(true);
    const { errors } = await dispatch(inviteUser(invitation, userId));
    setIsSending(false);
    if (errors) showToast({ icon: 'error', text: errors[0] ?? 'Unable to send the invite' });
    else props.onSendRequest(userId);
  }

  return (
    <Row style={styles.row}>
      <Avatar avatar={props.avatar} displayName={name} openProfile userId={userId} width={40} />
      <View style={styles.texts}>
        <AppText color={color} numberOfLines={1} style={Fonts.Styles.Body1Bold}>
          {name}
        </AppText>
        {!!detail && (
          <AppText color={quietColor} numberOfLines={1} style={Fonts.Styles.Body3}>
            {detail}
          </AppText>
        )}
      </View>
      {props.isShowSMS && !!phone && !!invitation.inviteLink && (
        <IconButton
          color={quietColor}
          label={`Text ${name}`}
          name="chatbubble-outline"
          onPress={() => writeInvitation(invitation, { phone })}
          size={20}
        />
      )}
      {status ? (
        <AppText color={quietColor} style={styles.label}>
          {status}
        </AppText>
      ) : (
        (!needsLink || !!invitation.inviteLink) && (
          <RowButton loading={isSending} onPress={invite} subject={name} text={action} />
        )
      )}
    </Row>
  );
}

const BUTTON_WIDTH = 80;

const themed = createThemedStyleSheet(() => ({
  row: { gap: 12, minHeight: 64, paddingHorizontal: 24 },
  texts: { flex: 1, gap: 2 },
  label: { ...Fonts.Styles.ButtonSmall, minWidth: BUTTON_WIDTH, textAlign: 'center' },
}));
