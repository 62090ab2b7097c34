import config from '@/core/config';
import type { MascotConfig } from './catalogue';

/** The sizes that pictures come in, from 360 pixels to 160. */
export type SizeSuffix = '-mobile' | '-mobile-small' | '-mobile-smallest';

/** Which of a mascot's files is asked for. */
export interface PictureInputs {
  config?: MascotConfig | null;
  urlSuffix?: SizeSuffix;
  format?: 'gif' | 'webp';
  isSticker?: boolean;
}

/** The address of a moving picture; empty without a mascot. All mascots share the effects. */
export function getUrl(
  { config: mascot, urlSuffix = '-mobile', format = 'gif', isSticker }: PictureInputs,
  name: string,
  isEffect = false,
): string {
  const file = `${name}${urlSuffix}.${format}`;
  if (isEffect) return `${config.app.asset_url}/images/effects/${file}`;
  if (!mascot) return '';
  return `${mascot.assets_url}${isSticker ? '/stickers/animations' : ''}/${file}`;
}

/** The most telling moment of a mood, at rest. */
export const getStillUrl = (mascot: MascotConfig | null | undefined, mood: string): string =>
  mascot ? `${mascot.assets_url}/stickers/${mood}-mobile.webp` : '';
