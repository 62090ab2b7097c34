import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { openExternalLink } from '@/core/prompts';
import type { EmbedData } from '@/rules/messages';
import { Touchable } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { FlexFill } from '@/ui/layout';
import { decodeMessage } from '@/utils/text';
import type { OpenMenu } from '../../menu/open_menu';
import { ChatText } from '../../row/chat_text';
import { useCardStyle, useMediaWidth } from '../card_frame';
import type { DataProps } from '../types';

interface OutsideCardProps {
  url?: string | null;
  onLongPress?: OpenMenu;
  children: ReactNode;
}

/** A card that leads out of the app. */
export function OutsideCard({ url, onLongPress, children }: OutsideCardProps) {
  const style = [useCardStyle(), styles.card, { width: useMediaWidth() + 10 }];
  return (
    <Touchable
      accessibilityRole="link"
      onLongPress={onLongPress}
      onPress={() => openExternalLink(url ?? '')}
      style={style}
    >
      {children}
    </Touchable>
  );
}

export function CommentEmbedLink(props: DataProps<EmbedData>) {
  const { url, hostname, thumbnail, info } = props.data;
  return (
    <OutsideCard onLongPress={props.showReactionsOnLongPress} url={url}>
      <Picture contentFit="contain" size={60} source={thumbnail?.url} />
      <FlexFill style={styles.texts}>
        {!!info?.title && <ChatText look="title">{decodeMessage(info.title)}</ChatText>}
        {!!info?.description && (
          <ChatText look="detail" numberOfLines={4}>
            {decodeMessage(info.description)}
          </ChatText>
        )}
        <ChatText isQuiet look="note" numberOfLines={1}>{`(${hostname})`}</ChatText>
      </FlexFill>
    </OutsideCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, maxWidth: '100%' },
  texts: { gap: 2 },
});
