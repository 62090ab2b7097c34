import { View } from 'react-native';
import { Chip, type Option, type OptionValue } from '@/ui/options';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface ChipGroupProps<Value extends OptionValue> {
  title: string;
  sport: string;
  options: readonly Option<Value>[];
  /** With a list, any number of them can be chosen. */
  selected: Value | readonly Value[] | undefined;
  onPress: (value: Value) => void;
}

/** A sheet's choices under their title. */
export function ChipGroup<Value extends OptionValue>(props: ChipGroupProps<Value>) {
  const { title, options, selected } = props;
  const styles = themed.useThemedStyles();
  const isMultiple = Array.isArray(selected);
  if (options.length === 0) return null;
  return (
    <>
      <AppText style={styles.title}>{title}</AppText>
      <View aria-label={title} role={isMultiple ? 'group' : 'radiogroup'} style={styles.chips}>
        {options.map(({ value, name }) => {
          const isSelected = isMultiple ? selected.includes(value) : value === selected;
          return (
            <Chip
              key={value}
              kind={isMultiple ? 'checkbox' : 'radio'}
              onPress={() => props.onPress(value)}
              selected={isSelected}
              sport={props.sport}
              text={name}
            />
          );
        })}
      </View>
    </>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  title: {
    ...Fonts.Styles.Menu,
    marginBottom: 8,
    textTransform: 'uppercase',
    color: theme.secondaryText,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 20 },
}));
