import { Platform, StyleSheet } from 'react-native';
import { openGlobalModal, showNetworkActionFailureToastIfNeeded } from '@/core/message_bus';
import { useAppDispatch } from '@/core/store';
import { type Comment, changeMessageText } from '@/state/comment';
import { Touchable } from '@/ui/buttons';
import { useAppFullWindowDimensions, useKeyboardHeight } from '@/ui/hooks';
import { AppTextInput } from '@/ui/inputs';
import { Row } from '@/ui/layout';
import { SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme, useGetTheme } from '@/ui/theme';
import { useKeptText } from '../composer/use_kept_text';
import { ChatText } from '../row/chat_text';
import { getEditableText } from '../row/text_runs';

const IS_IOS = Platform.OS === 'ios';

interface EditCommentModalProps {
  comment: Comment;
  /** What could not be saved a moment ago. */
  unsavedText?: string;
  onClose: () => void;
}

export function EditCommentModal({ comment, unsavedText, onClose }: EditCommentModalProps) {
  const dispatch = useAppDispatch();
  const theme = useGetTheme();
  const { mint } = useAppTheme();
  const { height } = useAppFullWindowDimensions();
  const { maxKeyboardHeight } = useKeyboardHeight();
  const half = height / 2 - 20;
  const [text, setText, drop] = useKeptText(
    `edit ${comment.message_id}`,
    unsavedText ?? getEditableText(comment),
  );

  function close() {
    drop();
    onClose();
  }

  async function save() {
    close();
    const outcome = await dispatch(changeMessageText(comment.message_id, comment.parent_id, text));
    if (showNetworkActionFailureToastIfNeeded(outcome)) {
      openGlobalModal({ modal: 'edit_comment', modalParams: { comment, unsavedText: text } });
    }
  }

  return (
    <SheetCard style={{ height: Math.max(half, IS_IOS ? height - 60 - maxKeyboardHeight : 0) }}>
      <Row style={[styles.header, { borderColor: theme.borderColor2 }]}>
        <Touchable onPress={close} style={styles.button}>
          <ChatText isQuiet>Cancel</ChatText>
        </Touchable>
        <AppText color={theme.primaryTextColor} role="heading" style={Fonts.Styles.Subhead}>
          Edit Comment
        </AppText>
        <Touchable onPress={save} style={[styles.button, styles.right]}>
          <ChatText color={mint} look="strong">
            Save
          </ChatText>
        </Touchable>
      </Row>
      <AppTextInput
        accessibilityLabel="Message"
        autoFocus
        keyboardAppearance={theme.name}
        multiline
        onChangeText={setText}
        placeholder="Enter Message"
        placeholderTextColor={theme.placeholderTextColor}
        style={[styles.input, { color: theme.primaryTextColor }]}
        value={text}
      />
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: StyleSheet.hairlineWidth },
  button: { flex: 1, height: 52, paddingHorizontal: 16, justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  input: { flex: 1, padding: 16, fontSize: 16, textAlignVertical: 'top' },
});
