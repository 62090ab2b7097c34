/** An address, or what `require` gives for a packaged file. */
export type SoundSource = string | number;

export interface SoundPlayer {
  /** Rejects when the sound cannot be had. */
  loaded: Promise<void>;
  /**
   * Resolves when the sound has ended, whether by itself, by `stop` or because the device has paused
   * it. Rejects when it breaks off.
   */
  play(isLoop: boolean): Promise<void>;
  /** The next start is from the beginning. */
  stop(): Promise<void>;
  release(): void;
}
