export { GradientButton, type GradientButtonProps } from './gradient_button';
export { IconButton } from './icon_button';
export { LoadingDots } from './loading_dots';
export { OutlineButton, type OutlineButtonProps } from './outline_button';
export { Pill, type PillProps } from './pill';
export { Touchable, type TouchableProps } from './touchable';
