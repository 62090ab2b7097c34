/** An address, or what `require` gives for a packaged file. */
export type SoundSource = string | number;

export interface SoundPlayer {
  /** Rejects when the sound cannot be had. */
  loaded: Promise<void>;
  /** Resolves when the sound has played to its end, which a loop never does. */
  play(isLoop: boolean): Promise<void>;
  /** The next start is from the beginning. */
  stop(): Promise<void>;
  release(): void;
}
