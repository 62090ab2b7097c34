import type { SoundPlayer, SoundSource } from './sound_player_types';

/** A page's sounds always do. */
export const mixWithOtherAudio = async (): Promise<void> => {};

export function createSoundPlayer(source: SoundSource): SoundPlayer {
  // In the browser build a packaged file is an address, too.
  const audio = new Audio(String(source));
  return {
    loaded: new Promise((resolve, reject) => {
      audio.oncanplaythrough = () => resolve();
      audio.onerror = () => reject(audio.error);
    }),
    play: (isLoop) =>
      new Promise((resolve, reject) => {
        // Comes before the end, too.
        audio.onpause = () => resolve();
        audio.onerror = () => reject(audio.error);
        audio.loop = isLoop;
        // Browsers refuse until the user has touched the page.
        audio.play().catch(reject);
      }),
    async stop() {
      audio.pause();
      audio.currentTime = 0;
    },
    release: () => audio.pause(),
  };
}
