import { icon } from '../art/marks';

/** The buttons that add, drop, trade, claim and watch a player. */
export const playerActionImages = {
  icon_add_player: icon('add-circle', 'mint'),
  icon_close_player: icon('close-circle', 'gray'),
  icon_drop_player: icon('remove-circle', 'salmon'),
  icon_plus: icon('add', 'mint'),
  icon_plus_disabled: icon('add', 'slate'),
  icon_trade_player: icon('swap-horizontal', 'aqua'),
  icon_unwatch_player: icon('star', 'yellow'),
  icon_unwatch_player2: icon('eye', 'yellow'),
  icon_waiver_player: icon('time', 'yellow'),
  icon_watch_player: icon('star-outline', 'gray'),
  icon_watch_player2: icon('eye-outline', 'gray'),
  icon_watch_player_white: icon('star-outline'),
} as const;
