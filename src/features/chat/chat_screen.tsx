import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ChatHeader, DefaultHeader, LEAGUE_HEADER_HEIGHT, useAppNavigation } from '@/navigation';
import { getTopicData } from '@/rules/messages';
import { getChannel } from '@/state/channel';
import { setRecentActivitySearch } from '@/state/search';
import { resetIsOpenFromPush } from '@/state/ui';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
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
  const isFocused = useIsFocused();

  useEffect(() => {
    dispatch(setRecentActivitySearch(chatType, parentId));
    return () => {
      dispatch(resetIsOpenFromPush());
    };
  }, [dispatch, chatType, parentId]);

  return (
    <View style={styles.screen}>
      {chatType === 'dm' ? (
        <ChatHeader.Dm
          dmId={parentId}
          rightContent={<DmSettingsButton dmId={parentId} />}
          {...(leagueChatPanelId && IN_PANEL)}
        />
      ) : (
        <TopicHeader {...place} />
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

/** The channel's name, and under it what is being discussed. */
function TopicHeader({ parentId, channelId }: ChatPlace) {
  const styles = themed.useThemedStyles();
  const navigation = useAppNavigation();
  const { backgroundCard } = useAppTheme();
  const name = useAppSelector((state) => getChannel(state, channelId ?? '')?.name);
  const topic = useAppSelector((state) => state.topic.topicsMap[parentId]);
  return (
    <>
      <DefaultHeader.Component
        backgroundColor={backgroundCard}
        leftContent={<DefaultHeader.BackButton navigation={navigation} />}
        rightContent={<DefaultHeader.ContentPlaceholder />}
        title={name ?? 'Chat'}
      />
      {topic && (
        <View style={styles.topic}>
          <AppText numberOfLines={3} style={styles.topicTitle}>
            {getTopicData(topic).parsedText}
          </AppText>
        </View>
      )}
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  topic: { paddingHorizontal: 16, paddingBottom: 12, backgroundColor: theme.backgroundCard },
  topicTitle: { ...Fonts.Styles.Body2Bold, lineHeight: 20, color: theme.gray100 },
}));
