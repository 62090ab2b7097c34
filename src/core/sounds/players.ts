import { logException } from '@/core/crash';
import { createSoundPlayer, mixWithOtherAudio } from '@/platform/sound_player';
import type { SoundPlayer } from '@/platform/sound_player_types';
import { takeTurns } from '@/utils/take_turns';
import { withinTime } from '@/utils/within_time';
import { getSoundSources, type SoundKey } from './sources';

/** A longer sound plays on while the next commands are carried out. */
const LONGEST_WAIT = 500;

/** A sound without a player is silent. */
const players = new Map<string, SoundPlayer>();
const inTurn = takeTurns();

export async function preloadSounds(): Promise<void> {
  mixWithOtherAudio().catch(logException);
  const loads = Object.entries(getSoundSources()).map(async ([key, source]) => {
    players.get(key)?.release();
    try {
      const player = createSoundPlayer(source);
      players.set(key, player);
      await player.loaded;
      return true;
    } catch {
      console.log(`[Sounds] Failed to load sound: ${key}`);
      players.delete(key);
      return false;
    }
  });
  if ((await Promise.all(loads)).every(Boolean)) console.log('[Sounds] All sounds loaded');
}

/** One queue for all, so that a sound's stop is done before its next start. */
function post(key: SoundKey, command: (player: SoundPlayer) => Promise<void>): void {
  inTurn('sounds', async () => {
    const player = players.get(key);
    if (player) await withinTime(command(player), LONGEST_WAIT);
  }).catch(() => console.log(`[Sounds] Failed to play sound: ${key}`));
}

export const stop = (key: SoundKey) => post(key, (player) => player.stop());

export function play(key: SoundKey, { isLoop = false } = {}): void {
  stop(key);
  post(key, (player) => player.play(isLoop));
}
