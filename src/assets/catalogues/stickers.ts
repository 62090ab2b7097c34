import { creature } from '../art/creatures';
import { icon, keycap, pair } from '../art/marks';

/** The sticker keyboard and mascot messages. */
export const stickerImages = {
  default_pack: creature('robot', 'gray', 32),
  default_pack_active: creature('robot', 'mint', 32),
  favorite: icon('star-outline', 'gray'),
  favorite_active: icon('star', 'yellow'),
  keyboard_icon: keycap('Aa', 'gray'),
  mascot_icon: icon('paw', 'gray'),
  mascot_message: pair('chatbubble', 'paw', 'gray', 'mint'),
  recent: icon('time-outline', 'gray'),
  recent_active: icon('time', 'mint'),
  recent_icon: icon('time-outline', 'gray'),
  recent2: icon('time', 'gray'),
  shop: icon('storefront-outline', 'gray'),
  shop2: icon('storefront', 'gray'),
  shop_dark: icon('storefront'),
  shop_light: icon('storefront', 'navy'),
  sticker_button: icon('happy-outline', 'gray'),
} as const;
