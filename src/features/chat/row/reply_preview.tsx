import { StyleSheet } from 'react-native';
import { regexReplacePointedAngleBracketsAroundUserNames } from '@/rules/messages';
import type { CachedComment } from '@/state/comment';
import type { Poll } from '@/state/poll';
import { IconButton, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { Fonts, useGetTheme } from '@/ui/theme';
import { capitalize, decodeMessage } from '@/utils/text';
import type { OpenMenu } from '../menu/open_menu';
import { ChatText } from './chat_text';

export const INLINE_LOCATION = 'inline';
export const INPUT_HEADER_LOCATION = 'input_header';

const LONGEST_PREVIEW = 100;
const ELLIPSIS = '...';

/** What a reply carries of the message that it answers. */
export type ReplyData = { displayName?: string; text: string; messageId?: string };

function getPreview({ text, attachment }: CachedComment): string {
  const whole = text ?? '';
  // Half of an emoji is no character that a server would take.
  const start = whole.slice(0, LONGEST_PREVIEW - ELLIPSIS.length).replace(/[\uD800-\uDBFF]$/, '');
  const preview = regexReplacePointedAngleBracketsAroundUserNames(
    whole.length > LONGEST_PREVIEW ? start + ELLIPSIS : whole,
  );
  if (!attachment) return preview;
  const { type, data } = attachment;
  if (type === 'poll') return `Poll: ${(data as Poll | undefined)?.prompt ?? ''}`;
  if (type === 'share') return `Share: ${preview}`;
  return preview || `${capitalize(type)} Message`;
}

export const getReplyDataFromComment = (comment: CachedComment): ReplyData => ({
  ...(!comment.author_is_bot && { displayName: comment.author_display_name }),
  text: getPreview(comment),
  messageId: comment.message_id,
});

function Quote({ displayName, text }: ReplyData) {
  const theme = useGetTheme();
  return (
    <FlexFill style={styles.quote}>
      {!!displayName && (
        <Row style={styles.author}>
          <Icon color={theme.secondaryTextColor} name="arrow-undo" size={13} />
          <ChatText isQuiet look="label" numberOfLines={1} style={Fonts.Styles.Overline}>
            {displayName}
          </ChatText>
        </Row>
      )}
      <ChatText look="detail" numberOfLines={1}>
        {decodeMessage(text)}
      </ChatText>
    </FlexFill>
  );
}

interface ReplyPreviewProps {
  location: typeof INLINE_LOCATION | typeof INPUT_HEADER_LOCATION;
  replyData: ReplyData | null | undefined;
  onPress?: () => void;
  onLongPress?: OpenMenu;
  onCancel?: () => void;
}

/** The answered message: in a reply's row, or above the composer while the reply is written. */
export function ReplyPreview({ location, replyData, onCancel, ...presses }: ReplyPreviewProps) {
  const theme = useGetTheme();
  if (!replyData) return null;
  if (location === INLINE_LOCATION) {
    return replyData.text ? (
      <Touchable {...presses} style={styles.inline}>
        <Quote {...replyData} />
      </Touchable>
    ) : null;
  }
  return (
    <Row style={[styles.header, { backgroundColor: theme.secondaryBackgroundColor }]}>
      <Quote {...replyData} />
      <IconButton
        color={theme.secondaryTextColor}
        label="Cancel reply"
        name="close"
        onPress={() => onCancel?.()}
        size={24}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  quote: { paddingLeft: 8, borderLeftWidth: 4, borderLeftColor: '#5F708B' },
  author: { gap: 4 },
  inline: { flexDirection: 'row', marginVertical: 2 },
  header: {
    height: 48,
    paddingLeft: 16,
    paddingRight: 4,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
});
