import { startUsingAudio } from './audio_mode';
import { askForHeadset } from './headset_permission';
import {
  LEVEL_INTERVAL,
  type VoiceCall,
  type VoiceListener,
  type VoiceRoom,
} from './voice_room_types';

export type * from './voice_room_types';

const SMOOTHING = 3;

/** Needs the permission "RECORD_AUDIO". Rejects where the app was built without the voice service. */
export async function joinVoiceRoom(room: VoiceRoom, listener: VoiceListener): Promise<VoiceCall> {
  if (!room.appId) throw new Error('The voice service has no application id.');
  await askForHeadset();
  const stopUsingAudio = await startUsingAudio('call');
  try {
    const { leave, ...call } = await callRoom(room, listener);
    return {
      ...call,
      leave() {
        leave();
        stopUsingAudio().catch(() => undefined);
      },
    };
  } catch (error) {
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
  engine.initialize({ appId });
  engine.registerEventHandler({
    // The device's own user is reported as 0.
    onAudioVolumeIndication: (_connection, speakers) =>
      onLevels(speakers.map(({ uid, volume = 0 }) => ({ voiceId: uid || voiceId, volume }))),
    onConnectionStateChanged(_connection, _state, reason) {
      const { ConnectionChangedBannedByServer } = service.ConnectionChangedReasonType;
      if (reason === ConnectionChangedBannedByServer) onClosed();
    },
  });
  engine.disableVideo();
  engine.enableAudio();
  engine.muteLocalAudioStream(isMuted);
  engine.setDefaultAudioRouteToSpeakerphone(true);
  engine.enableAudioVolumeIndication(LEVEL_INTERVAL, SMOOTHING, true);
  // Everybody talks: without these, they would be an audience.
  engine.joinChannel('', room, voiceId, {
    channelProfile: service.ChannelProfileType.ChannelProfileCommunication,
    clientRoleType: service.ClientRoleType.ClientRoleBroadcaster,
  });
  return {
    meet: () => undefined,
    hear: () => undefined,
    mute: (isOff) => engine.muteLocalAudioStream(isOff),
    setSpeaker: (isOn) => engine.setEnableSpeakerphone(isOn),
    leave() {
      engine.leaveChannel();
      engine.release();
    },
  };
}
