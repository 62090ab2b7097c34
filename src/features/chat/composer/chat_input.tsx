/*
 * Draws the bar at the foot of a chat and joins what is done in it: typing, replying, sending,
 * recording and attaching. The text lives in useComposerText and the room below the bar in
 * useComposerPanel; the reply and the recording are held here. Rows and suggestions reach the
 * input through 'chat_input_text' events for the same chat. Sending empties the field and hands
 * text and reply to the host, which does the submitting. Which buttons stand beside the field
 * follows from the text, the chat type, the permissions and the keyboard.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, type TextInput, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { messageStream } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { FloatieButton } from '@/features/floaties';
import { ChatStickerPanel } from '@/features/mascots/stickers/chat_sticker_panel';
import type { PickedMedia } from '@/platform/media_picker';
import type { CachedComment } from '@/state/comment';
import { getPermissions, getWritingRight } from '@/state/role';
import { IconButton, RowButton, Touchable } from '@/ui/buttons';
import { type BusHandlers, useFirstFocus } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AndroidBackHandler } from '@/ui/layout';
import { useAnimatedTo } from '@/ui/motion';
import { darkTheme, useAppTheme } from '@/ui/theme';
import { useChatEvents } from '../chat_events';
import { getReplyDataFromComment, INPUT_HEADER_LOCATION, ReplyPreview } from '../row/reply_preview';
import type { ChatPlace, SubmitMessage } from '../types';
import { ChatCommandPanel } from './chat_command_panel';
import { ChatTextField } from './chat_text_field';
import { replaceLastWord } from './typed_text';
import { useComposerPanel } from './use_composer_panel';
import { useComposerText } from './use_composer_text';
import { askForMicrophone, VoiceNoteBar } from './voice_note_bar';

interface Props extends ChatPlace {
  isFocused: boolean;
  /**
   * While this is false, sending does nothing and the text stays in the field.
   */
  isReadyToSubmit: boolean;
  isBottomTabBarPresent?: boolean;
  triggerSubmit: SubmitMessage;
  onPanelUpdate?: (isOpen: boolean) => void;
  onPressUploadMedia: () => void;
  onPressShowGiphy: () => void;
  onPasteFile: (file: PickedMedia) => void;
  onSendTypingIndicator: () => void;
  ref?: Ref<{ triggerOnFocus(): void }>;
}

const TURN_DURATION = 100;

/** The draft room is dark whatever the theme. */
function usePalette(isDraft: boolean) {
  // The theme is read for a draft too, since a hook has to run on each render. The field's colour
  // gets "1a" appended as its alpha, about a tenth, so lavender has to be a six-digit hex colour.
  const theme = useAppTheme();
  return isDraft
    ? {
        ground: darkTheme.chatInputContainerBackgroundColor,
        circle: darkTheme.backgroundColor7,
        icon: darkTheme.secondaryTextColor,
        field: darkTheme.chatInputTextBackgroundColor,
      }
    : {
        ground: theme.backgroundCard,
        circle: theme.gray300,
        icon: theme.backgroundCard,
        field: `${theme.lavender}1a`,
      };
}

/** The bar at the foot of one chat: another chat needs another `key`. */
export function ChatInput({ ref, chatType, parentId, channelId, ...host }: Props) {
  const theme = useAppTheme();
  const palette = usePalette(chatType === 'draft');
  const input = useRef<TextInput>(null);
  // A topic is there to be read first.
  const firstFocus = useFirstFocus(
    chatType === 'topic' ? undefined : 'New message',
    host.isFocused,
  );
  // Held apart from the text: dropping the reply removes the preview and the reply data, but
  // leaves the mention in the field.
  const [commentBeingRepliedTo, setCommentBeingRepliedTo] = useState<CachedComment>();
  const dropReply = () => setCommentBeingRepliedTo(undefined);
  const { text, write, addressTo, onChangeText, noteKey } = useComposerText(
    parentId,
    host.onSendTypingIndicator,
  );
  // The reply is dropped when the keyboard goes away, so opening a panel over the keyboard drops
  // it as well.
  const panel = useComposerPanel({ ...host, onKeyboardHidden: dropReply });
  const turn = useAnimatedTo(panel.panel === 'attachments' ? 1 : 0, TURN_DURATION);
  // At 45 degrees the plus sign becomes a cross, which shows that another press closes the
  // attachments.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] });
  // Only topics ask for the permission; in other chats attaching is open to everyone. It governs
  // the attach, GIF and sticker buttons and also pasted files.
  const canAttach = useAppSelector(
    (state) => chatType !== 'topic' || Boolean(getPermissions(state, channelId).message_attach),
  );
  const mustJoin = useAppSelector((state) => getWritingRight(state, channelId) === 'after joining');
  const replyData = commentBeingRepliedTo && getReplyDataFromComment(commentBeingRepliedTo);

  // Blanks count as text here. Three blanks bring up the send button in place of the others,
  // although send() then refuses them.
  const offersSend = text !== '';
  const offersSticker = canAttach && !offersSend;
  const offersGif = canAttach && !panel.isShowKeyboard && !offersSend;
  const offersFloatie = chatType === 'topic' && !offersSend;
  const offersMicrophone = chatType !== 'topic' && !offersSend;
  // Losing the focus resets this while rendering. React starts the render over with false, the
  // condition fails then, and so there is no loop. Coming back to the chat does not resume the
  // recording.
  const [isRecording, setIsRecording] = useState(false);
  // Nobody is recorded by a chat that they have left.
  if (isRecording && !host.isFocused) setIsRecording(false);

  const triggerOnFocus = () => input.current?.focus();
  // The host gets this one method and not the text input itself.
  useImperativeHandle(ref, () => ({ triggerOnFocus }));

  // With the keyboard up the field has no need of another focus call.
  function focusIfNeeded() {
    if (!panel.isShowKeyboard) triggerOnFocus();
  }

  function writeAndFocus(written: string) {
    write(written);
    focusIfNeeded();
  }

  // Rebuilt on each render, since updateText works on the text of that render.
  const handlers: BusHandlers<'chat_input_text'> = {
    replace: (event) => writeAndFocus(event.text),
    // The comment feeds the preview and the reply data, while addressTo exchanges an earlier
    // reply's mention for the new one and keeps the typed words behind it.
    reply: ({ replacementText, originalComment }) => {
      setCommentBeingRepliedTo(originalComment);
      addressTo(replacementText);
      focusIfNeeded();
    },
    updateText: (event) => writeAndFocus(replaceLastWord(text, event.text)),
    // dismissPanel hides the keyboard too. Without the check, this event would take the keyboard
    // from somebody who is typing with no panel open.
    closePanel: () => panel.isShowPanel && panel.dismissPanel(),
  };
  // The same chat may be open beneath, with other words in it.
  useChatEvents('chat_input_text', parentId, host.isFocused ? handlers : {});

  // Serves the send button, the JOIN button and Enter in browsers alike. The text goes out
  // untrimmed; trimming only decides whether there is anything to send.
  function send() {
    if (!host.isReadyToSubmit || !text.trim()) return;
    // Emptying the field first loses nothing: `text` and `replyData` are constants of this render
    // and still hold the old values when they are submitted below.
    writeAndFocus('');
    dropReply();
    host.triggerSubmit(text, replyData && { type: 'reply', data: { ...replyData } });
  }

  async function record() {
    panel.dismissPanel();
    // A refusal leaves the recording bar closed. If the chat has lost the focus before the answer
    // comes, the check above sets a late true back to false.
    setIsRecording(await askForMicrophone());
  }

  function onFocus() {
    // closePanel and not dismissPanel, which would hide the very keyboard that this focus brings
    // up.
    panel.closePanel();
    if (chatType !== 'draft') return;
    messageStream.onNext({ type: 'draftboard_panel', action: 'expand', draftId: parentId });
  }

  // During a recording the bar is hidden by style and not unmounted, so the text field and its
  // paste watcher live on. The box at the end has its height even when empty, because it holds the
  // keyboard's place. A panel is drawn in it only once the keyboard is down: togglePanel sets the
  // panel while the keyboard may still be showing.
  return (
    <View {...firstFocus} style={[styles.composer, { backgroundColor: palette.ground }]}>
      {replyData && panel.hasRoomForReply && (
        <ReplyPreview location={INPUT_HEADER_LOCATION} onCancel={dropReply} replyData={replyData} />
      )}
      {isRecording && (
        <VoiceNoteBar
          fieldColor={palette.field}
          onClose={() => setIsRecording(false)}
          onSubmit={host.triggerSubmit}
        />
      )}
      <View style={[styles.bar, canAttach && styles.withButton, isRecording && styles.away]}>
        {canAttach && (
          <Touchable
            accessibilityLabel="Attach"
            aria-expanded={panel.panel === 'attachments'}
            onPress={() => panel.togglePanel('attachments')}
            style={styles.button}
          >
            <Animated.View
              style={[styles.circle, { backgroundColor: palette.circle, transform: [{ rotate }] }]}
            >
              <Icon color={palette.icon} name="add" size={18} />
            </Animated.View>
          </Touchable>
        )}
        <ChatTextField
          onChangeText={onChangeText}
          onFocus={onFocus}
          onKey={noteKey}
          onPasteFile={(file) => canAttach && host.onPasteFile(file)}
          onSend={send}
          placeholderTextColor={theme.gray300}
          ref={input}
          style={{ backgroundColor: palette.field, color: theme.gray100 }}
          value={text}
        />
        {offersGif && (
          <Touchable accessibilityLabel="GIF" onPress={host.onPressShowGiphy} style={styles.button}>
            <Picture size={28} source={AppImages.gif_button} />
          </Touchable>
        )}
        {offersSticker && (
          <Touchable
            accessibilityLabel="Stickers"
            aria-expanded={panel.panel === 'stickers'}
            onPress={() => panel.togglePanel('stickers')}
            style={styles.button}
          >
            <Icon
              color={panel.panel === 'stickers' ? theme.mint : theme.gray300}
              name="happy"
              size={24}
            />
          </Touchable>
        )}
        {offersFloatie && (
          <FloatieButton
            accessibilityLabel="Cheers"
            channelId={channelId}
            component={<Picture size={24} source={AppImages.beer_button2} />}
            parentId={parentId}
            parentType={chatType}
            style={styles.button}
          />
        )}
        {offersMicrophone && (
          <IconButton
            color={theme.gray300}
            label="Record a voice note"
            name="mic"
            onPress={record}
            size={24}
            style={styles.button}
          />
        )}
        {offersSend && mustJoin && (
          <View style={styles.join}>
            <RowButton accessibilityLabel="JOIN the channel and send" onPress={send} text="JOIN" />
          </View>
        )}
        {offersSend && !mustJoin && (
          <IconButton
            color={theme.mint}
            label="Send"
            name="send"
            onPress={send}
            size={24}
            style={styles.button}
          />
        )}
      </View>
      <View style={[styles.panel, { height: panel.height }]}>
        {panel.panel === 'stickers' && !panel.isShowKeyboard && (
          <ChatStickerPanel
            chatType={chatType}
            onClose={panel.dismissPanel}
            onSubmit={host.triggerSubmit}
            parentId={parentId}
          />
        )}
        {panel.panel === 'attachments' && !panel.isShowKeyboard && (
          <ChatCommandPanel
            channelId={channelId}
            chatType={chatType}
            parentId={parentId}
            onPressShowGiphy={host.onPressShowGiphy}
            onClose={panel.dismissPanel}
            onPressUploadMedia={host.onPressUploadMedia}
          />
        )}
      </View>
      <AndroidBackHandler
        handleBack={panel.isShowPanel && host.isFocused}
        name="backhandler-giphy-panel"
        onBackTriggered={panel.closePanel}
      />
    </View>
  );
}

/**
 * The attach button is 48 wide around a circle of 24, which leaves 12 blank on either side. The
 * bar's left padding therefore shrinks from 12 to 2 when the button is there.
 */
const styles = StyleSheet.create({
  // On a turned phone a panel gets what the bar leaves.
  composer: { flexShrink: 1 },
  panel: { flexShrink: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: 2,
  },
  withButton: { paddingLeft: 2 },
  away: { display: 'none' },
  button: { width: 48, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  join: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 10 },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
