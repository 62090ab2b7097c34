import { StackActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Platform, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { type BusEvent, messageStream } from '@/core/message_bus';
import { DataInitializer } from '@/features/data_initializer';
import { onPressCreateSquad } from '@/features/picks/squads/create_squad';
import { SquadInvite } from '@/features/picks/squads/squad_invite';
import { SquadPicker } from '@/features/picks/squads/squad_picker';
import { useIsModalInFront } from '@/navigation';
import { listDms } from '@/state/dm';
import { GradientButton } from '@/ui/buttons';
import { DragFreeArea } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { useHasBeen, useKeyboardHeight, useLoadWhenMissing } from '@/ui/hooks';
import { DeferredFreeze } from '@/ui/tabs';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { ChatContainer } from '../chat_container';
import { useChatEvents } from '../chat_events';
import { LeagueChatHeader, type PanelSubject } from './league_chat_header';
import { useSelectedSquadLeagueId, useSquadInvitation } from './use_selected_squad';
import { useBodySlide, useSnapPoints } from './use_snap_points';

interface Props {
  /** Without it, the chat is the selected squad's. */
  leagueId?: string;
  /** A message to open at. */
  messageId?: string;
  /** The squad that it is of. */
  squadId?: string;
}

const SQUAD_DATA = ['LeagueParlays', 'UsersInLeague', 'LeagueUsersMetadata'] as const;
const FREEZE_DELAY = 50;
/** On a turned phone, the keyboard leaves a squad's chat just its header and the text field. */
const HEIGHT_FOR_PICKER = 240;

/** The first page of a chat panel. */
export function LeagueChatScreen({ leagueId, messageId, squadId }: Props) {
  useLoadWhenMissing('conversations', (dispatch) => dispatch(listDms({ includeRequests: true })));
  if (!leagueId) return <SquadChat messageId={messageId} squadId={squadId} />;
  return <PanelChat isSquad={false} leagueId={leagueId} messageId={messageId} />;
}

function SquadChat(link: Props) {
  const { leagueId } = useSelectedSquadLeagueId();
  const invitation = useSquadInvitation(leagueId);
  return <PanelChat {...link} invitation={invitation} isSquad leagueId={leagueId} />;
}

/** The message that was asked for last, by the route or on the bus. It is of one league only. */
function useDeepLinkMessageId(leagueId: string, { messageId: routeId, squadId = leagueId }: Props) {
  // New with each link that leads here, even if it names the same message.
  const { params } = useRoute();
  const [link, setLink] = useState<{ leagueId: string; params?: object; messageId?: string }>({
    leagueId,
  });
  // A panel that was out of sight may hear of the selected squad only after the route has changed.
  const isNew = link.params !== params && squadId === leagueId;
  if (isNew || link.leagueId !== leagueId) {
    const held = link.leagueId === leagueId ? link.messageId : undefined;
    setLink({
      leagueId,
      params: isNew ? params : link.params,
      messageId: isNew ? (routeId ?? held) : held,
    });
  }
  useChatEvents('chat_message_stream', leagueId, {
    deepLinkLeagueChat({ messageId }) {
      if (messageId !== link.messageId) return setLink({ ...link, messageId });
      if (!messageId) return;
      // The list may have been scrolled since.
      const target = { parentId: leagueId, deepLinkMessageId: messageId };
      messageStream.onNext({ type: 'chat_list', action: 'deepLink', ...target });
    },
  });
  return link.messageId;
}

/** What the pinned messages ask of their chat, such as a reply, is for a chat that is in front. */
function useReturnWhenAsked(leagueId: string) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [asked, setAsked] = useState<BusEvent>();
  function comeBack(event: BusEvent) {
    if (!navigation.getState()?.index) return;
    setAsked(event);
    navigation.dispatch(StackActions.popToTop());
  }
  useChatEvents('chat_input_text', leagueId, {
    reply: (event) => comeBack({ ...event, type: 'chat_input_text', action: 'reply' }),
  });
  useChatEvents('chat_message_stream', leagueId, {
    jumpToMessage: (event) =>
      comeBack({ ...event, type: 'chat_message_stream', action: 'jumpToMessage' }),
  });
  useEffect(() => {
    if (!isFocused || !asked) return;
    setAsked(undefined);
    messageStream.onNext(asked);
  }, [isFocused, asked]);
}

function PanelChat({ leagueId, isSquad, invitation, ...link }: Props & PanelSubject) {
  const styles = themed.useThemedStyles();
  const { gradients } = useAppTheme();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isOpen = useIsModalInFront();
  const deepLinkMessageId = useDeepLinkMessageId(leagueId, link);
  const wasOpened = useHasBeen(isOpen);
  useReturnWhenAsked(leagueId);

  // A page that is not in front takes no touches, but the header that its stack draws does.
  useLayoutEffect(() => {
    const subject = { leagueId, isSquad, invitation };
    const header = () => <LeagueChatHeader key={leagueId} {...subject} />;
    navigation.setOptions({
      headerShown: true,
      headerMode: 'screen',
      gestureEnabled: false,
      header,
    });
  }, [navigation, leagueId, isSquad, invitation]);

  const slide = useBodySlide(isSquad);
  const { height } = useSnapPoints(isSquad);
  const { keyboardHeight } = useKeyboardHeight();
  const hasRoomForPicker = height - keyboardHeight > HEIGHT_FOR_PICKER;

  function renderBody() {
    if (invitation) return <SquadInvite leagueId={leagueId} />;
    if (!leagueId) {
      return (
        <EmptyView icon="people" title="Create a squad to chat with">
          <GradientButton
            gradient={gradients.lilac}
            height={48}
            onPress={onPressCreateSquad}
            style={styles.create}
            text="CREATE SQUAD"
          />
        </EmptyView>
      );
    }
    // A league opens without the cost of its chat.
    if (!wasOpened) return null;
    return (
      <DeferredFreeze
        delayTime={FREEZE_DELAY}
        freeze={Platform.OS === 'ios' && !isFocused}
        showFrozen
      >
        <ChatContainer
          chatType="league"
          deepLinkMessageId={deepLinkMessageId}
          isFocused={isFocused}
          parentId={leagueId}
        />
      </DeferredFreeze>
    );
  }

  return (
    <View style={styles.ground}>
      <Animated.View style={[styles.body, slide]}>
        <DragFreeArea style={styles.body}>
          {isSquad && wasOpened && !!leagueId && hasRoomForPicker && <SquadPicker />}
          {renderBody()}
          {isSquad && wasOpened && !!leagueId && !invitation && (
            <DataInitializer
              excludePlayerInitializers
              excludeScoreListeners
              key={leagueId}
              leagueId={leagueId}
              requests={SQUAD_DATA}
            />
          )}
        </DragFreeArea>
      </Animated.View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: theme.backgroundCard },
  body: { flex: 1, backgroundColor: theme.backgroundDark },
  create: { marginTop: 16, minWidth: 180 },
}));
