import { useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { messageStream } from '@/core/message_bus';
import { traceFromStartUp } from '@/core/stopwatch';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { FloatieOverlay } from '@/features/floaties';
import { CHAT_KEY, SyncStorage } from '@/state/comment';
import { sendTypingIndicator } from '@/state/ui';
import { IconButton } from '@/ui/buttons';
import { FailedView } from '@/ui/feedback';
import { useTimeout } from '@/ui/hooks';
import { ChatLoadingView } from '@/ui/loading';
import { MessageBanner } from '@/ui/rows';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ClosedComposer, useClosure } from './closed_composer';
import { ChatInput } from './composer/chat_input';
import { DmMemberRefresher } from './dm_member_refresher';
import { GifSheet } from './gifs/gif_sheet';
import { type ChatListHandle, ChatMessageListContainer } from './list/chat_message_list_container';
import { submitMessage } from './list/sending';
import { useMediaUpload } from './media/use_media_upload';
import type { ChatPlace, SubmitMessage } from './types';
import { useParentRecord } from './use_parent_record';

interface Props extends ChatPlace {
  isFocused: boolean;
  deepLinkMessageId?: string;
  /** The league in which a direct conversation was opened. */
  leagueDmLeagueId?: string;
  isBottomTabBarPresent?: boolean;
}

/** Until the first rows stand in their places. */
const REVEAL_DELAY = 100;

/** A whole chat of any kind: its messages above the composer. */
export function ChatContainer(props: Props) {
  // Nothing of one chat, such as the message being answered, may carry over into the next.
  return <Chat key={props.parentId} {...props} />;
}

function Chat({ isBottomTabBarPresent, ...chat }: Props) {
  const { chatType, parentId, channelId, isFocused, leagueDmLeagueId } = chat;
  const place = { chatType, parentId, channelId };
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const dispatch = useAppDispatch();
  const list = useRef<ChatListHandle>(null);
  const { isReadyForChatList, errorMessage, retry } = useParentRecord(place);
  const closure = useClosure(place);
  const shouldLogTTFI = useAppSelector((state) => Boolean(state.sharedNavParams.leagueId));
  const [stopTrace] = useState(() =>
    shouldLogTTFI ? traceFromStartUp('chat_first_load', 'time_to_first_interaction') : undefined,
  );

  // The device's copy is there sooner than a skeleton could fade.
  const [isCached] = useState(
    () => isReadyForChatList && !chat.deepLinkMessageId && SyncStorage.has(CHAT_KEY(parentId)),
  );
  const [phase, setPhase] = useState<'loading' | 'loaded' | 'shown'>('loading');
  useTimeout(
    () => {
      setPhase('shown');
      messageStream.onNext({ type: 'chat_list', action: 'initialLoadingDone', parentId });
      stopTrace?.();
    },
    phase === 'loaded' ? REVEAL_DELAY : null,
  );

  const submit: SubmitMessage = (text, attachment) => {
    const draft = { text, attachment, clientContext: leagueDmLeagueId };
    // An upload may end after the chat was left.
    if (list.current) list.current.submit(draft);
    else dispatch(submitMessage(place, draft));
  };
  const { chooseMedia, sendMedia, upload } = useMediaUpload(submit);
  const [isShowGiphy, setIsShowGiphy] = useState(false);

  if (errorMessage) return <FailedView message={errorMessage} onRetry={retry} />;

  return (
    <View style={styles.chat}>
      <View style={styles.messages}>
        {isReadyForChatList && (
          <ChatMessageListContainer
            {...chat}
            key={chat.deepLinkMessageId}
            onInitialLoadingDone={() => setPhase('loaded')}
            ref={list}
          />
        )}
        <ChatLoadingView
          backgroundColor={theme.backgroundDark}
          triggerFadeOut={isCached || phase !== 'loading'}
        />
        {chatType === 'topic' && <FloatieOverlay topicId={parentId} />}
      </View>
      {upload && (
        <MessageBanner
          backgroundColor={theme.gray600}
          message={`Uploading ${upload.kind}…`}
          rightComponent={
            <>
              <ActivityIndicator accessibilityLabel="Uploading" color={theme.mint} />
              <IconButton
                color={theme.white}
                label="Cancel upload"
                name="close"
                onPress={upload.cancel}
                size={20}
              />
            </>
          }
        />
      )}
      {closure ? (
        <ClosedComposer {...closure} />
      ) : (
        <ChatInput
          {...place}
          isBottomTabBarPresent={isBottomTabBarPresent}
          isFocused={isFocused}
          isReadyToSubmit={isReadyForChatList}
          onPasteFile={sendMedia}
          onPressShowGiphy={() => setIsShowGiphy(true)}
          onPressUploadMedia={chooseMedia}
          onSendTypingIndicator={() =>
            dispatch(sendTypingIndicator(chatType, parentId, channelId ?? ''))
          }
          triggerSubmit={submit}
        />
      )}
      <GifSheet
        chatType={chatType}
        isVisible={isShowGiphy}
        onClose={() => setIsShowGiphy(false)}
        onSubmit={submit}
      />
      {chatType === 'dm' && <DmMemberRefresher dmId={parentId} />}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  chat: { flex: 1, backgroundColor: theme.backgroundDark },
  messages: { flex: 1, overflow: 'hidden' },
}));
