import type { EmbedData } from '@/rules/messages';
import { Icon } from '@/ui/icons';
import { FlexFill } from '@/ui/layout';
import { useGetTheme } from '@/ui/theme';
import { humanFileSize } from '@/utils/numbers';
import { ChatText } from '../../row/chat_text';
import type { DataProps } from '../types';
import { OutsideCard } from './link_card';
import { CommentEmbedPhoto } from './picture_cards';

interface FileData extends EmbedData {
  filename?: string;
  filesize?: number | string;
  mimetype?: string | null;
}

export function EmbedUpload(props: DataProps<FileData>) {
  const { url, filename, filesize, mimetype } = props.data;
  const theme = useGetTheme();
  if (mimetype?.startsWith('image/')) return <CommentEmbedPhoto {...props} />;
  return (
    <OutsideCard onLongPress={props.showReactionsOnLongPress} url={url}>
      <Icon color={theme.actionTextColor} name="document-text" size={30} />
      <FlexFill>
        <ChatText look="title" numberOfLines={2}>
          {filename}
        </ChatText>
        <ChatText isQuiet look="note">{`(${humanFileSize(Number(filesize) || 0)})`}</ChatText>
      </FlexFill>
      <Icon color={theme.secondaryTextColor} name="download-outline" size={22} />
    </OutsideCard>
  );
}
