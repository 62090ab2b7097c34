import { useState } from 'react';

export type OptionValue = string | number;

export interface Option<Value extends OptionValue = OptionValue> {
  value: Value;
  name: string;
  description?: string;
  footer?: string;
  /** Is shown, but can't be chosen from a list. */
  disable?: boolean;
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

export type OwnChoiceProps<Value extends OptionValue> = Omit<ChoiceProps<Value>, 'selectedValues'>;

/** For a group that keeps the choice itself: `selectedValue` only says where it starts. */
export function useOwnChoice<Value extends OptionValue>(props: OwnChoiceProps<Value>) {
  const [selectedValue, setSelectedValue] = useState(props.selectedValue);
  const onSelected = (value: Value) => {
    setSelectedValue(value);
    props.onSelected?.(value);
  };
  return { items: props.items, selectedValue, onSelected };
}
