import { ImageManipulator } from 'expo-image-manipulator';
import { createVideoPlayer } from 'expo-video';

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
    const [frame] = await player.generateThumbnailsAsync(Math.min(1, player.duration / 2), limits);
    const picture = await ImageManipulator.manipulate(frame).renderAsync();
    return (await picture.saveAsync()).uri;
  } finally {
    player.release();
  }
}
