export type { IconName } from '@/assets';
export { Icon, type IconProps } from './icon';
export { getSportIcon } from './sport_icons';
