export type { Option, OptionValue } from './choice';
export { HorizontalOptionSelector } from './horizontal_option_selector';
export { HorizontalSelectGroup, HorizontalSelectGroupItem } from './horizontal_select_group';
export { OptionPressable, type OptionPressableProps } from './option_pressable';
export { RadioSelectGroup, RadioSelectGroupItem } from './radio_select_group';
