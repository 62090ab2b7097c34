import { createAudioPlayer } from 'expo-audio';
import { Platform } from 'react-native';
import { isMicrophoneInUse, startUsingAudio } from './audio_mode';
import { onHeadphonesRemoved } from './headphones';
import type { SoundPlayer, SoundSource } from './sound_player_types';

export { restoreAudio as mixWithOtherAudio } from './audio_mode';

/** An effect, or with `isAskedFor` what somebody wants to hear, such as a voice note. */
export function createSoundPlayer(source: SoundSource, isAskedFor = false): SoundPlayer {
  // On iOS the end of a sound would otherwise silence a call, a recording or a video, too.
  const keepAudioSessionActive = !isAskedFor || isMicrophoneInUse();
  const player = createAudioPlayer(source, { keepAudioSessionActive });
  let hasBegun = false;
  let isStopped = false;
  let end = (_error?: Error) => {};

  const loaded = new Promise<void>((resolve, reject) => {
    if (player.isLoaded) resolve();
    player.addListener('playbackStatusUpdate', (status) => {
      if (status.error) {
        reject(new Error(status.error));
        end(new Error(status.error));
      } else if (status.isLoaded) resolve();
      // What it paused when the app was left, the phone plays again at the return, even if stopped since.
      if (status.playing && isStopped) player.pause();
      else if (status.playing) hasBegun = true;
      // The phone pauses it when it rings, or loses its headphones.
      else if (status.didJustFinish || (hasBegun && status.timeControlStatus === 'paused')) end();
    });
  });

  function silence(isNow: boolean) {
    isStopped = isNow;
    player.muted = isNow;
  }

  function pause() {
    end();
    silence(true);
    player.pause();
  }

  async function play(isLoop: boolean) {
    const stopUsing = isAskedFor ? await startUsingAudio('listening', pause) : undefined;
    const stopWatching = isAskedFor ? onHeadphonesRemoved(pause) : undefined;
    try {
      await new Promise<void>((resolve, reject) => {
        hasBegun = false;
        end = (error) => (error ? reject(error) : resolve());
        silence(false);
        player.loop = isLoop;
        player.play();
      });
    } finally {
      stopWatching?.();
      await stopUsing?.();
    }
  }

  return {
    loaded,
    play,
    async stop() {
      pause();
      // What has not loaded stands at its beginning, and iOS ends an app that would rewind it.
      if (Platform.OS !== 'ios' || player.isLoaded) await player.seekTo(0);
    },
    release() {
      player.remove();
      player.release();
    },
  };
}
