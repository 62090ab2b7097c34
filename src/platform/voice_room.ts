import { startUsingAudio } from './audio_mode';
import { askForHeadset } from './headset_permission';
import {
  LEVEL_INTERVAL,
  type VoiceCall,
  type VoiceListener,
  type VoiceRoom,
} from './voice_room_types';
import { beginCall } from './voice_service';

export type * from './voice_room_types';

const SMOOTHING = 3;

/** The service throws nothing: what it refuses it answers with a number below zero. */
function demand(answer: number): void {
  if (answer < 0) throw new Error(`The voice service refuses: ${answer}`);
}

/** Needs the permission "RECORD_AUDIO". Rejects where the app was built without the voice service. */
export async function joinVoiceRoom(room: VoiceRoom, listener: VoiceListener): Promise<VoiceCall> {
  if (!room.appId) throw new Error('The voice service has no application id.');
  await askForHeadset();
  const stopUsingAudio = await startUsingAudio('call');
  let endCall = () => {};
  try {
    // First: nobody could leave a room that was joined before this failed.
    endCall = beginCall();
    const { leave, ...call } = await callRoom(room, listener);
    return {
      ...call,
      leave() {
        leave();
        endCall();
        stopUsingAudio().catch(() => undefined);
      },
    };
  } catch (error) {
    endCall();
    await stopUsingAudio();
    throw error;
  }
}

async function callRoom(
  { appId, room, voiceId, isMuted }: VoiceRoom,
  { onLevels, onClosed }: VoiceListener,
): Promise<VoiceCall> {
  const service = await import('react-native-agora');
  const engine = service.createAgoraRtcEngine();
  let isSpeakerOn = true;
  const setSpeaker = (isOn: boolean) => {
    isSpeakerOn = isOn;
    engine.setEnableSpeakerphone(isOn);
  };
  try {
    demand(engine.initialize({ appId }));
    engine.registerEventHandler({
      // Until then the service doesn't heed it.
      onJoinChannelSuccess: () => setSpeaker(isSpeakerOn),
      // The device's own user is reported as 0.
      onAudioVolumeIndication: (_connection, speakers) =>
        onLevels(speakers.map(({ uid, volume = 0 }) => ({ voiceId: uid || voiceId, volume }))),
      onConnectionStateChanged(_connection, state, reason) {
        const { ConnectionChangedBannedByServer } = service.ConnectionChangedReasonType;
        const hasGivenUp = state === service.ConnectionStateType.ConnectionStateFailed;
        if (hasGivenUp || reason === ConnectionChangedBannedByServer) onClosed();
      },
    });
    engine.disableVideo();
    engine.enableAudio();
    engine.muteLocalAudioStream(isMuted);
    engine.setDefaultAudioRouteToSpeakerphone(true);
    engine.enableAudioVolumeIndication(LEVEL_INTERVAL, SMOOTHING, true);
    // Everybody talks: without these, they would be an audience.
    const role = {
      channelProfile: service.ChannelProfileType.ChannelProfileCommunication,
      clientRoleType: service.ClientRoleType.ClientRoleBroadcaster,
    };
    demand(engine.joinChannel('', room, voiceId, role));
  } catch (error) {
    engine.release();
    throw error;
  }
  return {
    meet: () => undefined,
    hear: () => undefined,
    mute: (isOff) => engine.muteLocalAudioStream(isOff),
    setSpeaker,
    leave() {
      engine.leaveChannel();
      engine.release();
    },
  };
}
