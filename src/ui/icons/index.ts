export type { IconName } from './glyphs';
export { Icon, type IconProps } from './icon';
