import { StyleSheet } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import type { LeagueUser } from '@/state/league';
import { Avatar } from '@/ui/avatars';
import { Icon } from '@/ui/icons';
import { Row } from '@/ui/layout';
import { useAppTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { ChatText } from '../../row/chat_text';
import { CardFrame } from '../card_frame';
import { listOf } from '../sent_data';
import type { CardProps } from '../types';

export function CommentEmbedDraftOrder({ data }: CardProps<unknown>) {
  const slots = listOf<LeagueUser | null>(data).map((user, index) => ({ user, place: index + 1 }));
  if (slots.length === 0) return null;
  return (
    <CardFrame>
      <ChatText look="title" style={styles.header}>
        {localize(KEYS.commentEmbedDraftOrder.header, { numTeams: slots.length })}
      </ChatText>
      {slots.map(({ user, place }) => (
        <Row key={place} style={styles.slot}>
          <ChatText isQuiet look="detail" style={styles.place}>{`${place}.`}</ChatText>
          {user && <Avatar avatar={user.avatar} displayName={user.display_name} width={20} />}
          <ChatText isQuiet={!user} look={user ? 'title' : 'detail'} numberOfLines={1}>
            {user ? user.display_name : localize(KEYS.common.Empty)}
          </ChatText>
        </Row>
      ))}
    </CardFrame>
  );
}

export function CommentEmbedDraftTime({ data }: CardProps<{ start_time?: number | string }>) {
  const { mint } = useAppTheme();
  const start = Number(data.start_time);
  if (!start) return null;
  return (
    <CardFrame style={styles.time}>
      <Icon color={mint} name="calendar" size={18} />
      <ChatText look="title">{dayjs(start).locale('en').format('ddd, MMM Do @ hh:mm A')}</ChatText>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 4 },
  slot: { height: 26, gap: 6 },
  place: { width: 24, flexShrink: 0 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
