import { createVideoPlayer } from 'expo-video';
import { renderPicture } from './render_picture';

const LONGEST_SIDE = 720;

/**
 * The address of a still from a second into a video, since many begin in black. It rejects if the
 * video can't be read.
 */
export async function createThumbnail(videoUrl: string): Promise<string> {
  const player = createVideoPlayer(null);
  try {
    await player.replaceAsync(videoUrl);
    const limits = { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE };
    // How long the video is, Android knows only later.
    const [frame] = await player
      .generateThumbnailsAsync(1, limits)
      .catch(() => player.generateThumbnailsAsync(0, limits));
    const picture = await renderPicture(frame).finally(() => frame.release());
    return (await picture.saveAsync().finally(() => picture.release())).uri;
  } finally {
    player.release();
  }
}
