import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Chip } from '@/ui/options';
import { SectionHeaderRow } from '@/ui/rows';
import { toggleItem } from '@/utils/lists';
import { FilterSheet } from './filter_sheet';

interface ChipFilterModalProps {
  title: string;
  items: readonly { value: string; text: string; selected: boolean }[];
  /** The chosen values, in the order in which they were chosen. */
  onUpdateFilters: (values: readonly string[]) => void;
  onClose: () => void;
}

/** Any number of values of one category. */
export function ChipFilterModal({ title, items, onUpdateFilters, onClose }: ChipFilterModalProps) {
  const [selected, setSelected] = useState(() =>
    items.filter((item) => item.selected).map(({ value }) => value),
  );
  const toggle = (value: string) => setSelected(toggleItem(selected, value));
  return (
    <FilterSheet
      onApply={() => onUpdateFilters(selected)}
      onClose={onClose}
      title={`Filter ${title}`}
    >
      <SectionHeaderRow containerStyle={styles.label} title={title} />
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
      >
        {items.map(({ value, text }) => (
          <Chip
            key={value}
            kind="checkbox"
            onPress={() => toggle(value)}
            selected={selected.includes(value)}
            sport="lounge"
            text={text}
          />
        ))}
      </ScrollView>
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  label: { paddingHorizontal: 16 },
  strip: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});
