export type { Option, OptionValue } from './choice';
export { HorizontalOptionPicker } from './horizontal_option_picker';
export { HorizontalOptionSelector } from './horizontal_option_selector';
export { HorizontalSelectGroup, HorizontalSelectGroupItem } from './horizontal_select_group';
export { OptionPressable, type OptionPressableProps } from './option_pressable';
export { RadioSelectGroup, RadioSelectGroupItem } from './radio_select_group';
export { VerticalOptionList } from './vertical_option_list';
