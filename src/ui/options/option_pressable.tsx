import { Touchable, type TouchableProps } from '../buttons';

export interface OptionPressableProps extends TouchableProps {
  selected: boolean;
  /** One of several, any of several, or a section of the screen. */
  kind?: 'radio' | 'checkbox' | 'tab';
}

/** One option of any picker: it says what it is and whether it is chosen; the picker draws it. */
export function OptionPressable({ selected, kind = 'radio', ...props }: OptionPressableProps) {
  const state = kind === 'tab' ? { 'aria-selected': selected } : { 'aria-checked': selected };
  return <Touchable accessibilityRole={kind} {...state} {...props} />;
}
