export type OptionValue = string | number;

export interface Option<Value extends OptionValue = OptionValue> {
  value: Value;
  name: string;
  description?: string;
  footer?: string;
}

/** The owner holds the choice, and decides whether a press adds to it, replaces it or undoes it. */
export interface ChoiceProps<Value extends OptionValue> {
  items: readonly Option<Value>[];
  selectedValue?: Value | null;
  selectedValues?: readonly Value[];
  onSelected?: (value: Value) => void;
}

export interface ChoiceItemProps<Value extends OptionValue> {
  item: Option<Value>;
  selected: boolean;
  kind?: 'radio' | 'checkbox';
  onSelected?: (value: Value) => void;
}

/** What a group hands to one of its options. */
export function choiceOf<Value extends OptionValue>(
  item: Option<Value>,
  { selectedValue, selectedValues, onSelected }: ChoiceProps<Value>,
): ChoiceItemProps<Value> {
  return {
    item,
    onSelected,
    selected: item.value === selectedValue || !!selectedValues?.includes(item.value),
    kind: selectedValues ? 'checkbox' : 'radio',
  };
}
