import { createVideoPlayer, type VideoPlayer } from 'expo-video';
import { wait } from '@/utils/wait';
import { renderPicture } from './render_picture';

const LIMITS = { maxWidth: 720, maxHeight: 720 };
const ATTEMPTS = 20;

/** An iPhone's player has the video a moment later than it says, and no pictures until then. */
async function takeFrame(player: VideoPlayer, second: number) {
  for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
    const [frame] = await player.generateThumbnailsAsync(second, LIMITS);
    if (frame) return frame;
    await wait(50);
  }
  throw new Error('The video gives no pictures.');
}

/**
 * The address of a still from a second into a video, since many begin in black. It rejects if the
 * video can't be read.
 */
export async function createThumbnail(videoUrl: string): Promise<string> {
  const player = createVideoPlayer(null);
  try {
    await player.replaceAsync(videoUrl);
    // How long the video is, Android knows only later.
    const frame = await takeFrame(player, 1).catch(() => takeFrame(player, 0));
    const picture = await renderPicture(frame).finally(() => frame.release());
    return (await picture.saveAsync().finally(() => picture.release())).uri;
  } finally {
    player.release();
  }
}
