import { GIFEncoder, nearestColorIndex, quantize } from 'gifenc';
import type { Art } from './art';
import { createCanvas } from './canvas';

/** Of a frame, in milliseconds: the moods' times are whole numbers of it. */
const FRAME_TIME = 70;
/** The side of the square that everything is drawn on. */
const GRID = 200;
/** Of the white edge, as a share of the side. */
const EDGE = 0.019;
/** One more is for what is clear. */
const COLORS = 31;
const COLOR_DEPTH = 5;
const SAMPLES = 4;

const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

/** A loop of drawings as a GIF of so many pixels; other requests get their turn between frames. */
export async function writeLoop(
  frames: readonly (readonly Art[])[],
  size: number,
): Promise<Buffer> {
  const draw = createCanvas(size);
  const pictures: Uint32Array[] = [];
  for (const art of frames) {
    pictures.push(draw(art, size / GRID, size * EDGE));
    await nextTurn();
  }

  const { palette, toIndexes } = choosePalette(pictures);
  const gif = GIFEncoder();
  let time = 0;
  for (const [index, picture] of pictures.entries()) {
    time += FRAME_TIME;
    const next = pictures[index + 1];
    // What the next frame repeats is written once, for the time of both.
    if (next && !Buffer.compare(bytesOf(next), bytesOf(picture))) continue;
    gif.writeFrame(toIndexes(picture), size, size, {
      palette,
      colorDepth: COLOR_DEPTH,
      transparent: true,
      transparentIndex: 0,
      delay: time,
    });
    time = 0;
    await nextTurn();
  }
  gif.finish();
  return Buffer.from(gif.bytes());
}

const bytesOf = (picture: Uint32Array) => Buffer.from(picture.buffer);

/** The pixels that aren't clear. */
function takeSolid(picture: Uint32Array): Buffer {
  const solid = new Uint32Array(picture.length);
  let count = 0;
  for (let at = 0; at < picture.length; at++) if (picture[at]) solid[count++] = picture[at];
  return bytesOf(solid).subarray(0, count * 4);
}

/** The colours for all frames, after one for what is clear, and what turns a picture into their numbers. */
function choosePalette(pictures: readonly Uint32Array[]) {
  // Some colours show in a few frames only.
  const step = Math.ceil(pictures.length / SAMPLES);
  const samples = pictures.filter((_, index) => index % step === 0);
  const colors = quantize(Buffer.concat(samples.map(takeSolid)), COLORS);

  const known = new Map([[0, 0]]);
  const findIndex = (pixel: number): number => {
    const found = known.get(pixel);
    if (found !== undefined) return found;
    const color = [pixel & 255, (pixel >> 8) & 255, (pixel >> 16) & 255];
    const index = nearestColorIndex(colors, color) + 1;
    known.set(pixel, index);
    return index;
  };
  const toIndexes = (picture: Uint32Array) => {
    const indexes = new Uint8Array(picture.length);
    let [last, index] = [0, 0];
    for (let at = 0; at < picture.length; at++) {
      const pixel = picture[at];
      if (pixel !== last) {
        last = pixel;
        index = findIndex(pixel);
      }
      indexes[at] = index;
    }
    return indexes;
  };
  return { palette: [[0, 0, 0], ...colors], toIndexes };
}
