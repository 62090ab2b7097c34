import {
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
  useSyncExternalStore,
} from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppStateHandler } from '@/ui/conditions';
import { useAppState } from '@/ui/hooks';
import { useAppTheme } from '@/ui/theme';
import { counted } from '@/utils/text';
import { useChatEvents } from '../chat_events';
import { CommentMentionPanel } from '../mentions/comment_mention_panel';
import type { ChatPlace } from '../types';
import { ChatFeed } from './chat_feed';
import { ChatMessageList } from './chat_message_list';
import { JumpButton } from './jump_button';

export type ChatListHandle = Pick<ChatFeed, 'submit'>;

interface Props extends ChatPlace {
  deepLinkMessageId?: string;
  isFocused: boolean;
  leagueDmLeagueId?: string;
  onInitialLoadingDone?: () => void;
  ref?: Ref<ChatListHandle>;
}

/** The messages of one chat, for as long as it is mounted: another chat needs another `key`. */
export function ChatMessageListContainer({ ref, onInitialLoadingDone, ...chat }: Props) {
  const { chatType, parentId, channelId, deepLinkMessageId, isFocused } = chat;
  const { mint } = useAppTheme();
  const [feed] = useState(() => new ChatFeed({ chatType, parentId, channelId }, deepLinkMessageId));
  const state = useSyncExternalStore(feed.subscribe, feed.getState);
  const { isInitialLoading, isRefreshing, commentsWaitingToRenderCount: count } = state;

  useImperativeHandle(ref, () => feed);
  useEffect(() => feed.open(), [feed]);
  const isWatched = useAppState() !== 'background' && isFocused;
  useEffect(() => feed.setFocused(isFocused), [feed, isFocused]);

  const announce = useEffectEvent(() => onInitialLoadingDone?.());
  useEffect(() => {
    if (!isInitialLoading) announce();
  }, [isInitialLoading]);

  useChatEvents('chat_list', parentId, {
    deepLink: (event) => feed.jumpTo(event.deepLinkMessageId),
  });
  const [mentionQuery, setMentionQuery] = useState<string>();
  const hideMentions = () => setMentionQuery(undefined);
  useChatEvents('chat_message_stream', parentId, {
    // The same chat may be open beneath.
    ...(isFocused && {
      showPanel: (event) => setMentionQuery(event.panelQuery),
      updatePanelQuery: (event) => setMentionQuery(event.panelQuery),
      hidePanel: hideMentions,
      jumpToMessage: (event) => feed.jumpTo(event.messageId),
    }),
  });

  const isBehind = state.canPaginateNewer && !state.isScrolledToBottom && !isRefreshing;
  const newComments = counted(count, 'NEW COMMENT');

  return (
    <View style={styles.area}>
      <ChatMessageList {...chat} feed={feed} isWatched={isWatched} state={state} />
      <View style={styles.controls}>
        {isRefreshing && <ActivityIndicator accessibilityLabel="Refreshing" color={mint} />}
        <JumpButton
          isShown={count > 0 || isBehind}
          onPress={feed.jumpToLatest}
          text={count > 0 ? newComments : 'JUMP TO LATEST'}
        />
      </View>
      {mentionQuery !== undefined && (
        <View style={styles.mentions}>
          <CommentMentionPanel
            chatType={chatType}
            comments={state.comments}
            onDone={hideMentions}
            parentId={parentId}
            query={mentionQuery}
          />
        </View>
      )}
      <AppStateHandler onComingBackFromBackground={feed.catchUp} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  mentions: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 14,
    gap: 8,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
