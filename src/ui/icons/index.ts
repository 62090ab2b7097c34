export type { IconName } from '@/assets';
export { Icon, type IconProps } from './icon';
