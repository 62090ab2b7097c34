import { icon, plate, token } from '../art/marks';
import { badge } from '../art/prizes';
import { banner, scene } from '../art/scenes';

/** The lock-in and game-pick screens of basketball. */
export const basketballImages = {
  arrowLeftFill: icon('caret-back'),
  arrowRightFill: icon('caret-forward'),
  emptyPickDark: icon('add-circle-outline', 'slate'),
  emptyPickLight: icon('add-circle-outline', 'gray'),
  iconBasketball: token('basketball', 'orange'),
  iconBasketballTrimmed: icon('basketball', 'yellow'),
  liveIndicatorDark: plate('LIVE', 'red'),
  liveIndicatorLight: plate('LIVE', 'salmon'),
  nbaCreateLeague: scene(badge('basketball', 'orange'), 'orange', { mark: ['add', 'mint'] }),
  nbaInviteEmpty: icon('ellipse-outline', 'gray'),
  nbaInviteSelected: icon('checkmark-circle', 'yellow'),
  nba_tooltip: icon('information-circle', 'yellow'),
  pickCta: token('add', 'orange'),
  pointIndicatorLeft: icon('caret-back', 'yellow', 12),
  pointIndicatorRight: icon('caret-forward', 'yellow', 12),
  researchBanner: banner('stats-chart', 'orange'),
} as const;
