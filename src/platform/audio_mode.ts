import { type AudioMode, setAudioModeAsync } from 'expo-audio';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { wait } from '@/utils/wait';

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

interface Use {
  use: AudioUse;
  /** Ends what is only listened to, for whatever comes next. */
  makeWay?: () => void;
}

const uses = new Set<Use>();

const isUsedFor = (wanted: AudioUse) => [...uses].some(({ use }) => use === wanted);

/** Effects sound right only after the first call of this. */
export function restoreAudio(): Promise<void> {
  const use = (Object.keys(MODES) as AudioUse[]).find(isUsedFor) ?? 'effects';
  return setAudioModeAsync(MODES[use]);
}

const isInCall = () => isUsedFor('call');

export const isMicrophoneInUse = () => isInCall() || isUsedFor('recording');

/** On iOS a note that has ended puts the whole app's sound to sleep a moment later. */
const TIME_TO_SLEEP = 200;

async function endListening(next: Use): Promise<void> {
  const listening = [...uses].filter((one) => one !== next && one.makeWay);
  for (const { makeWay } of listening) makeWay?.();
  if (listening.length && Platform.OS === 'ios') await wait(TIME_TO_SLEEP);
}

/** Resolves once the phone is ready for it. In a call nothing else changes how the phone sounds. */
export async function startUsingAudio(
  use: AudioUse,
  makeWay?: () => void,
): Promise<() => Promise<void>> {
  const own: Use = { use, makeWay };
  const wasInCall = isInCall();
  const stopUsing = async () => {
    if (uses.delete(own) && !isInCall()) await restoreAudio();
  };
  uses.add(own);
  try {
    await endListening(own);
    if (!wasInCall) await restoreAudio();
  } catch (error) {
    uses.delete(own);
    throw error;
  }
  return stopUsing;
}

/** On iOS each video makes the whole app sound as suits a film, unless a microphone is in use. */
export const useAudioBesideVideo = () =>
  useEffect(
    () => () => {
      if (Platform.OS === 'ios' && !isMicrophoneInUse()) restoreAudio().catch(() => undefined);
    },
    [],
  );
