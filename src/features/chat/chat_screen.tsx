import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppStore } from '@/core/store';
import { TopicHeaderCard } from '@/features/topics/header/topic_header_card';
import { ChatHeader, DefaultHeader, LEAGUE_HEADER_HEIGHT, useAppNavigation } from '@/navigation';
import { setRecentActivitySearch } from '@/state/search';
import { getTopic } from '@/state/topic';
import { resetIsOpenFromPush } from '@/state/ui';
import { Icon } from '@/ui/icons';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ChatContainer } from './chat_container';
import type { ChatPlace } from './types';

interface Props extends ChatPlace {
  /** A message to open at. */
  messageId?: string;
  hasBotomTabs?: boolean;
  /** Set inside a league's chat panel. */
  leagueChatPanelId?: string;
  /** The league of a conversation between its members. */
  leagueId?: string;
}

const IN_PANEL = { disableSafeArea: true, style: { height: LEAGUE_HEADER_HEIGHT } };

function DmSettingsButton({ dmId }: { dmId: string }) {
  const navigation = useAppNavigation();
  const { primaryText } = useAppTheme();
  const open = () =>
    navigation.navigate('DmSettingsScreen', { dmId, onLeave: () => navigation.goBack() });
  return (
    <DefaultHeader.Button label="Chat settings" onPress={open}>
      <Icon color={primaryText} name="settings-outline" size={22} />
    </DefaultHeader.Button>
  );
}

/** A conversation or a topic's discussion, as a page of its own. */
export function ChatScreen({
  messageId,
  hasBotomTabs,
  leagueChatPanelId,
  leagueId,
  ...place
}: Props) {
  const { chatType, parentId, channelId } = place;
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    dispatch(setRecentActivitySearch(chatType, parentId));
    return () => {
      dispatch(resetIsOpenFromPush());
      // The lists beneath were told of no more than the latest of its messages.
      if (chatType === 'topic' && channelId && getState().auth.user)
        dispatch(getTopic(channelId, parentId));
    };
  }, [dispatch, getState, chatType, parentId, channelId]);

  return (
    <View style={styles.screen}>
      {chatType === 'dm' ? (
        <ChatHeader.Dm
          dmId={parentId}
          rightContent={<DmSettingsButton dmId={parentId} />}
          {...(leagueChatPanelId && IN_PANEL)}
        />
      ) : (
        <TopicHeaderCard {...place} key={parentId} onPressBack={() => navigation.goBack()} />
      )}
      <ChatContainer
        channelId={channelId}
        chatType={chatType}
        deepLinkMessageId={messageId}
        isBottomTabBarPresent={hasBotomTabs}
        isFocused={isFocused}
        leagueDmLeagueId={leagueId}
        parentId={parentId}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
}));
