import { RecordingPresets, useAudioRecorder } from 'expo-audio';
import { useState } from 'react';
import { Platform } from 'react-native';
import { startUsingAudio } from './audio_mode';
import type { LocalFile } from './upload_file';

const FORMAT =
  Platform.OS === 'web'
    ? { type: 'audio/webm', name: 'voice.webm' }
    : { type: 'audio/mp4', name: 'voice.m4a' };

/** In decibels; anything quieter counts as silence. */
const QUIETEST = -60;

/** Android leaves out the address when it was stopped before it had recorded anything. */
const isEmpty = (outcome: unknown) =>
  Platform.OS === 'android' &&
  !(typeof outcome === 'object' && outcome !== null && 'url' in outcome);

export interface VoiceRecorder {
  /** Needs the permission "RECORD_AUDIO". */
  start(): Promise<void>;
  /** How long it has run, and how loud it is now, from 0 to 1. */
  read(): { seconds: number; level: number };
  /** Frees the microphone. Rejects when nothing was recorded. */
  stop(): Promise<LocalFile>;
}

/** One recorder for as long as its view is mounted. */
export function useVoiceRecorder(): VoiceRecorder {
  const options = {
    ...RecordingPresets.HIGH_QUALITY,
    numberOfChannels: 1,
    isMeteringEnabled: true,
  };
  const device = useAudioRecorder(options);
  const [recorder] = useState<VoiceRecorder>(() => {
    let stopUsingAudio = async () => {};
    return {
      async start() {
        stopUsingAudio = await startUsingAudio('recording');
        try {
          await device.prepareToRecordAsync();
          device.record();
        } catch (error) {
          await stopUsingAudio();
          throw error;
        }
      },
      read() {
        const { durationMillis, metering = QUIETEST } = device.getStatus();
        return { seconds: durationMillis / 1000, level: Math.max(0, 1 - metering / QUIETEST) };
      },
      async stop() {
        const outcome: unknown = await device.stop().finally(() => stopUsingAudio());
        if (isEmpty(outcome) || !device.uri) throw new Error('Nothing was recorded.');
        return { uri: device.uri, ...FORMAT };
      },
    };
  });
  return recorder;
}
