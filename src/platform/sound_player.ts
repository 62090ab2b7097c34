import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { SoundPlayer, SoundSource } from './sound_player_types';

/** Effects sound over the user's music, and obey the silent switch. */
export const mixWithOtherAudio = (): Promise<void> =>
  setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' });

export function createSoundPlayer(source: SoundSource): SoundPlayer {
  const player = createAudioPlayer(source);
  let onEnd: (() => void) | undefined;
  const loaded = new Promise<void>((resolve, reject) => {
    if (player.isLoaded) resolve();
    player.addListener('playbackStatusUpdate', ({ isLoaded, error, didJustFinish }) => {
      if (error) reject(new Error(error));
      else if (isLoaded) resolve();
      if (didJustFinish) onEnd?.();
    });
  });
  return {
    loaded,
    play: (isLoop) =>
      new Promise((resolve) => {
        onEnd = resolve;
        player.loop = isLoop;
        player.play();
      }),
    async stop() {
      player.pause();
      await player.seekTo(0);
    },
    release: () => player.remove(),
  };
}
