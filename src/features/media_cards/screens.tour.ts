/*
 * Gives sample params for the photo and video modals, with addresses built on the configured asset
 * URL.
 */
import config from '@/core/config';
import type { TourSamples } from '@/navigation';
import type { mediaCardScreens } from './screens';

export const mediaCardSamples = {
  photo: () => ({ url: `${config.app.asset_url}/photos/watch-party.jpg` }),
  video: () => ({ videoUrl: `${config.app.asset_url}/videos/highlight.mp4` }),
} satisfies TourSamples<typeof mediaCardScreens>;
