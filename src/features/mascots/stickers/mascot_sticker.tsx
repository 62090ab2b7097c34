import { getStillUrl } from '@/rules/mascots';
import { Picture } from '@/ui/images';

interface MascotStickerProps {
  assetsUrl: string | undefined;
  mood: string;
  width: number;
}

/** A mood at rest, as it is offered among others. */
export const MascotSticker = ({ assetsUrl, mood, width }: MascotStickerProps) => (
  <Picture
    contentFit="contain"
    size={width}
    source={assetsUrl && getStillUrl({ assets_url: assetsUrl }, mood)}
  />
);
