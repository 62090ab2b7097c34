/*
 * Keeps the state of the connection and of the panel, and joins them to the voice engine.
 * `useInitializeAgora` gets the state with its setter and returns the actions, and both are spread
 * into the panel. The panel opens on a bus message for this channel, or on return to an app that
 * was left while connected.
 */
import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useAppSelector } from '@/core/store';
import { AppStateHandler } from '@/ui/conditions';
import { useBusActions, useMergeState } from '@/ui/hooks';
import { GestureModal, GrabHandle } from '@/ui/sheets';
import {
  useInitializeAgora,
  type VoiceChatProps,
  type VoiceConnection,
} from './use_initialize_agora';
import { VoiceChatPanel } from './voice_chat_panel';

const HEIGHT = 360;

/** Holds the user's place in a voice room, and the panel of those in it, which slides up when asked for. */
export function VoiceChatController(props: VoiceChatProps) {
  const { channelId, sport } = props;
  // The bottom inset is added on top, so an inset of 34 gives 394 and the content keeps its 360.
  const panelHeight = HEIGHT + useAppSelector(({ device }) => device.safeAreaBottom);
  const [expanded, setExpanded] = useState(false);
  // Lives here and not in the panel, so closing the sheet does not discard it.
  const [connection, setConnection] = useMergeState<VoiceConnection>({
    connected: false,
    speakerMode: Platform.OS !== 'android',
  });
  const engine = useInitializeAgora(connection, setConnection, props);
  // A ref, since nothing drawn depends on it. It keeps the state as it was on leaving, so a
  // connection lost in the background still brings the panel back.
  const connectedBeforeBackground = useRef(false);

  useBusActions('voice_chat', 'channelId', channelId, {
    show_voice_chat: () => setExpanded(true),
  });

  return (
    <>
      <AppStateHandler
        onComingBackFromBackground={() => connectedBeforeBackground.current && setExpanded(true)}
        onGoingIntoBackground={() => {
          connectedBeforeBackground.current = connection.connected;
        }}
      />
      <GestureModal
        backdropOpacity={0}
        coverScreen={false}
        label="Voice chat"
        onClose={() => setExpanded(false)}
        visible={expanded}
      >
        <VoiceChatPanel
          channelId={channelId}
          key={channelId}
          panelHeight={panelHeight}
          sport={sport}
          {...connection}
          {...engine}
        />
        <GrabHandle />
      </GestureModal>
    </>
  );
}
