/**
 * Declares the types of the gifenc calls that reduce colours and write GIF frames.
 */
declare module 'gifenc' {
  type Palette = number[][];
  export function quantize(rgba: Uint8Array, maxColors: number): Palette;
  export function nearestColorIndex(palette: Palette, color: number[]): number;
  export function GIFEncoder(): {
    writeFrame(
      index: Uint8Array,
      width: number,
      height: number,
      options: {
        palette?: Palette;
        colorDepth?: number;
        transparent?: boolean;
        transparentIndex?: number;
        /**
         * In milliseconds.
         */
        delay?: number;
      },
    ): void;
    /**
     * Writes the GIF's end marker, so it comes after the last frame and before `bytes`.
     */
    finish(): void;
    bytes(): Uint8Array;
  };
}
