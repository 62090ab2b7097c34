import { icon, token } from '../art/marks';

/** The auction draft room. */
export const auctionImages = {
  auction_arrow: icon('caret-down', 'gray', 16),
  auction_arrow_self: icon('caret-down', 'mint', 16),
  auction_bid_circle_minus: token('remove', 'slate', 32),
  auction_bid_circle_plus: token('add', 'mint', 32),
  auction_nominate_dark: icon('auction'),
  auction_nominate_light: icon('auction', 'navy'),
} as const;
