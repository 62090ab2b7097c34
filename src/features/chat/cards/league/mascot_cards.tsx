import { Platform, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getDefaultMascot, type LeagueUser } from '@/state/league';
import { Icon } from '@/ui/icons';
import { Center, Row } from '@/ui/layout';
import { useAppTheme, useGetTheme } from '@/ui/theme';
import { MascotImage } from '../../../mascots/picture/mascot_image';
import { ChatText } from '../../row/chat_text';
import type { CardProps } from '../types';

export function Sticker({
  assetsUrl,
  mood,
  size,
}: {
  assetsUrl?: string;
  mood?: string;
  size: number;
}) {
  const theme = useGetTheme();
  return (
    <Center aria-label="Mascot sticker" role="img" style={{ width: size, height: size }}>
      <MascotImage
        config={assetsUrl ? { assets_url: assetsUrl } : undefined}
        fallback={<Icon color={theme.secondaryTextColor} name="paw" size={size / 2} />}
        format={Platform.OS === 'ios' ? 'webp' : 'gif'}
        isSticker
        // A row of the list may show another message's before.
        keepsLast={false}
        mood={mood || 'idle'}
        size={size}
        urlSuffix="-mobile-small"
      />
    </Center>
  );
}

export function CommentEmbedSticker({ data }: CardProps<{ assets_url?: string; mood?: string }>) {
  return <Sticker assetsUrl={data.assets_url} mood={data.mood} size={100} />;
}

interface Taunt {
  leg?: number;
  league_user?: LeagueUser;
  opponent_league_user?: LeagueUser | null;
  mascot_item_type?: { config?: { assets_url?: string } | null } | null;
}

export function CommentEmbedMascotMessage({ data }: CardProps<Taunt>) {
  const { leg, league_user: member, opponent_league_user: opponent } = data;
  const theme = useGetTheme();
  const { mint } = useAppTheme();
  const usualMascot = useAppSelector((state) => getDefaultMascot(state, member?.user_id));
  const assetsUrl = data.mascot_item_type?.config?.assets_url ?? usualMascot?.config?.assets_url;
  const mood = member?.metadata?.[`mascot_message_emotion_leg_${leg}`] ?? undefined;
  const backgroundColor = theme.mascotChatBubble;
  return (
    <>
      <ChatText>
        <ChatText color={mint} look="strong">{`@${member?.display_name ?? ''} `}</ChatText>
        just taunted
        <ChatText color={mint} look="strong">
          {opponent?.display_name ? ` @${opponent.display_name}` : ' no one'}
        </ChatText>
        :
      </ChatText>
      <Row style={styles.taunt}>
        {!!assetsUrl && <Sticker assetsUrl={assetsUrl} mood={mood} size={80} />}
        <View style={[styles.bubble, { backgroundColor }]}>
          <ChatText color={theme.mascotChatColor}>
            {member?.metadata?.[`mascot_message_leg_${leg}`] || '…'}
          </ChatText>
        </View>
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  taunt: { gap: 8, marginVertical: 5 },
  bubble: { flexShrink: 1, padding: 12, borderRadius: 16, borderBottomLeftRadius: 2 },
});
