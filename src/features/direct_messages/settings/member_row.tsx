/*
 * Draws one member with a picture, a name and at most one tag, and a spinner while their
 * invitation is under way. The status is set by `useDmSettings`, for people invited on this visit.
 */
import { ActivityIndicator } from 'react-native';
import { Avatar } from '@/ui/avatars';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import type { Member } from './use_dm_settings';

/**
 * Loading has no word because the spinner stands for it.
 */
const STATUS_TAGS = { loading: undefined, done: 'INVITED!', error: 'ERROR' };

export function MemberRow({ member, isGroup }: { member: Member; isGroup: boolean }) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  const { avatar, display_name: name, status } = member;
  // An invitation's status goes before ownership. Without a status, an owner is tagged in a group
  // only: in a single chat this is false, and no tag is drawn.
  const tag = status ? STATUS_TAGS[status] : isGroup && member.is_owner && 'OWNER';
  return (
    <Row style={styles.row}>
      <Avatar avatar={avatar} displayName={name} width={40} />
      <AppText numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
      {!!tag && <AppText style={styles.tag}>{tag}</AppText>}
      {status === 'loading' && <ActivityIndicator accessibilityLabel="Inviting" color={mint} />}
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 12, minHeight: 64, paddingHorizontal: 16 },
  name: { flex: 1, fontFamily: Fonts.POPPINS_SEMIBOLD, fontSize: 15, color: theme.primaryText },
  tag: { fontFamily: Fonts.INTER_BOLD, fontSize: 11, color: theme.secondaryText },
}));
