/*
 * Lets the user press options on a sheet and reports the chosen values, after each press and again
 * on confirming. The choice lives in a local copy tied to the sheet's visibility and the joined
 * initial values, and the sheet's button stays disabled while that copy is empty.
 */
import { StyleSheet } from 'react-native';
import { DragScrollView } from '../drag';
import { useLocalCopy } from '../hooks/use_local_copy';
import { type Option, type OptionValue, RadioSelectGroup } from '../options';
import { SelectionSheet, type SelectionSheetProps } from './selection_sheet';

interface RadioSelectionModalProps<Value extends OptionValue> extends SelectionSheetProps {
  items: readonly Option<Value>[];
  allowMultiselect?: boolean;
  initialSelection?: Value[];
  /** Two columns. */
  wrap?: boolean;
  onSelectionUpdated?: (values: Value[]) => void;
  onConfirm?: (values: Value[]) => void;
}

/** Asks for one or several options, which it names in the order in which they were pressed. */
export function RadioSelectionModal<Value extends OptionValue>({
  items,
  allowMultiselect = false,
  initialSelection = [],
  wrap,
  onSelectionUpdated,
  onConfirm,
  ...sheet
}: RadioSelectionModalProps<Value>) {
  // What isn't confirmed goes with the sheet.
  const [chosen, setChosen] = useLocalCopy(
    initialSelection,
    `${sheet.isVisible} ${initialSelection.join()}`,
  );

  const toggle = (value: Value) => {
    // Without multiselect a press starts from an empty list, so another option replaces the chosen
    // one, and a press on the chosen one clears it.
    const others = allowMultiselect ? chosen.filter((other) => other !== value) : [];
    // With several allowed, pressing a in [a, b] leaves [b], and pressing it again gives [b, a].
    const next = chosen.includes(value) ? others : [...others, value];
    setChosen(next);
    onSelectionUpdated?.(next);
  };

  return (
    <SelectionSheet {...sheet} canConfirm={chosen.length > 0} onConfirm={() => onConfirm?.(chosen)}>
      <DragScrollView style={styles.list}>
        <RadioSelectGroup
          items={items}
          onSelected={toggle}
          paddingHorizontal={0}
          selectedValues={chosen}
          wrap={wrap}
        />
      </DragScrollView>
    </SelectionSheet>
  );
}

const styles = StyleSheet.create({ list: { marginVertical: 15 } });
