// Turns a function that draws on a canvas into pictures and clips. Needs ffmpeg.
import { execFileSync } from 'node:child_process';
import { chromium } from '@playwright/test';
import { installBrowser } from '../machine.mjs';

const FRAME_RATE = 18;

/** `drawFrame([scene, time])` runs in a browser, for times from 0 to 1, and gives a PNG in base 64. */
export async function record(drawFrame, scene, seconds) {
  const browser = await chromium.launch({ executablePath: await installBrowser() });
  const page = await browser.newPage();
  const count = seconds * FRAME_RATE;
  const frames = [];
  for (let frame = 0; frame < count; frame++) {
    frames.push(Buffer.from(await page.evaluate(drawFrame, [scene, frame / count]), 'base64'));
  }
  await browser.close();
  return frames;
}

export const ffmpeg = (input, args) =>
  execFileSync(
    'ffmpeg',
    ['-y', '-v', 'error', '-f', 'image2pipe', '-r', `${FRAME_RATE}`, '-i', '-', ...args],
    { input },
  );

export function writeClip(frames, file) {
  const settings = '-pix_fmt yuv420p -colorspace smpte170m -crf 29 -movflags +faststart';
  ffmpeg(Buffer.concat(frames), [...settings.split(' '), file]);
}
