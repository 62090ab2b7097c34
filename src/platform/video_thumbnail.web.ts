/*
 * Turns a video's address into a JPEG data URL: a video element that is never put on the page
 * loads it and seeks, then a canvas copies the frame.
 */
import { withinTime } from '@/utils/within_time';

const WIDTH = 720;
const TIME_LIMIT = 20_000;

export async function createThumbnail(videoUrl: string): Promise<string> {
  const video = document.createElement('video');
  const loading = new Promise((onseeked, onerror) => {
    // A canvas gives back only what its host has allowed this page to read.
    const settings = { crossOrigin: 'anonymous', preload: 'auto', muted: true, src: videoUrl };
    Object.assign(video, { onseeked, onerror }, settings);
    video.onloadeddata = () => {
      // Half the length keeps the seek inside short clips: 0.8 seconds gives 0.4, while 60 gives
      // 1.
      video.currentTime = Math.min(1, video.duration / 2);
    };
  });
  try {
    await withinTime(loading, TIME_LIMIT);
    const height = (WIDTH * video.videoHeight) / video.videoWidth;
    const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height });
    canvas.getContext('2d')?.drawImage(video, 0, 0, WIDTH, height);
    return canvas.toDataURL('image/jpeg');
  } finally {
    // Ends the download.
    video.removeAttribute('src');
    video.load();
  }
}
