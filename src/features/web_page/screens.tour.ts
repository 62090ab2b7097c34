/*
 * Sample parameters for the web page screen: an address that it opens, and one that it refuses.
 */
import type { TourSamples } from '@/navigation';
import { getImageUrl } from '@/ui/images';
import type { webPageScreens } from './screens';

export const webPageSamples = {
  WebviewScreen: {
    page: () => ({ url: getImageUrl('hero', { sport: 'lcs', id: 'sample' }), title: 'Champion' }),
    refused: () => ({ url: 'javascript:alert(1)' }),
  },
} satisfies TourSamples<typeof webPageScreens>;
