import { type AudioMode, setAudioModeAsync } from 'expo-audio';
import { useEffect } from 'react';
import { Platform } from 'react-native';

const MICROPHONE = {
  allowsRecording: true,
  playsInSilentMode: true,
  interruptionMode: 'mixWithOthers',
} as const;

/** A phone has one way of sounding for the whole app. The most demanding use decides it. */
const MODES = {
  /** The voices of a room. They may be joined by a voice note that is being recorded. */
  call: MICROPHONE,
  recording: MICROPHONE,
  /** Somebody wants to hear it: on a silenced phone too, and neither over music nor over a ringing call. */
  listening: { playsInSilentMode: true, interruptionMode: 'doNotMix' },
  /** Effects sound over the user's music, and obey the silent switch. */
  effects: { playsInSilentMode: false, interruptionMode: 'mixWithOthers' },
} satisfies Record<string, Partial<AudioMode>>;

type AudioUse = keyof typeof MODES;

const uses = new Set<{ use: AudioUse }>();

const isUsedFor = (wanted: AudioUse) => [...uses].some(({ use }) => use === wanted);

/** Effects sound right only after the first call of this. */
export function restoreAudio(): Promise<void> {
  const use = (Object.keys(MODES) as AudioUse[]).find(isUsedFor) ?? 'effects';
  return setAudioModeAsync(MODES[use]);
}

export const isInCall = () => isUsedFor('call');

/** Resolves once the phone is ready for it. In a call nothing else changes how the phone sounds. */
export async function startUsingAudio(use: AudioUse): Promise<() => Promise<void>> {
  const own = { use };
  const wasInCall = isInCall();
  const stopUsing = async () => {
    if (uses.delete(own) && !isInCall()) await restoreAudio();
  };
  uses.add(own);
  try {
    if (!wasInCall) await restoreAudio();
  } catch (error) {
    uses.delete(own);
    throw error;
  }
  return stopUsing;
}

/** For a video's view: on iOS each makes the whole app sound as suits a film, in a call too. */
export const useAudioAfterVideo = () =>
  useEffect(
    () => () => {
      if (Platform.OS === 'ios') restoreAudio().catch(() => undefined);
    },
    [],
  );
