/*
 * Turns one set of matchmaking preferences into a strip of chips, each of which opens a picker for
 * its own wish. The options are rebuilt from `filters` on every render, so a chip's text follows
 * the caller's record and no draft is kept here. The only state is the key of the option whose
 * picker is open; pressing a chip sets it, and closing or confirming clears it. A confirmed choice
 * goes up through `onChange` as a partial record, which the caller merges and stores.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import {
  getCustomTagList,
  getDefaultMatchmakingPreferences,
  getTagList,
  labelChoice,
  type MatchmakingPreferences,
  type MatchmakingTags,
  type TagGroup,
} from '@/rules/matchmaking';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { chipStyles } from '@/ui/options';
import { MultiSliderModal, RadioSelectionModal } from '@/ui/pickers';
import { AppText } from '@/ui/text';
import { getMainColorForSport, useAppTheme } from '@/ui/theme';

interface LobbyFiltersProps {
  filters: MatchmakingPreferences;
  onChange: (changes: Partial<MatchmakingPreferences>) => void;
}

/**
 * An option without a `group` has no list to choose from: that is the buy-in, which the slider
 * serves instead of a radio modal.
 */
interface Option {
  key: string;
  label: string;
  group?: TagGroup;
  field: 'tags' | 'custom_tags';
}

/**
 * Equal ends are written once: 20 and 20 give "Buy in: $20", while 0 and 50 give "Buy in: $0-50".
 * With both ends unset they are equal too, and the text is "Buy in: $0".
 */
function labelDues({ commitment_low: low, commitment_high: high }: MatchmakingPreferences) {
  const range = low === high ? `${high ?? 0}` : `${low ?? 0}-${high ?? 0}`;
  return `Buy in: $${range}`;
}

function listOptions(filters: MatchmakingPreferences): Option[] {
  const { sport } = filters;
  // Takes the field first, so that the inner function can be handed to `map` for either list and
  // each option remembers which record its choice belongs to.
  const optionOf =
    (field: Option['field']) =>
    (group: TagGroup): Option => {
      const chosen = (filters[field] as MatchmakingTags)?.[group.value];
      // When `labelChoice` has nothing to say, the group's own value stands in, so "a_b" is shown
      // as "a b" before the chip puts it in capitals.
      const label = labelChoice(group, chosen) ?? group.value.replace('_', ' ');
      return { key: group.value, label, group, field };
    };
  // A sport whose default upper limit is missing or 0 gets no buy-in chip, and the slider would
  // have no range there.
  const hasDues = !!getDefaultMatchmakingPreferences(sport).commitment_max;
  return [
    ...(hasDues ? [{ key: 'commitment', label: labelDues(filters), field: 'tags' as const }] : []),
    ...getTagList(sport).map(optionOf('tags')),
    ...getCustomTagList(sport).map(optionOf('custom_tags')),
  ];
}

/** A chip for each wish, which says what is wanted and leads to the choice. */
export function LobbyFilters({ filters, onChange }: LobbyFiltersProps) {
  const { sport } = filters;
  const { primaryText } = useAppTheme();
  const { chip, label: labelStyle } = chipStyles.useThemedStyles();
  // One key rather than a flag for each picker, so choosing another option also hides the one
  // before.
  const [selectedOption, setSelectedOption] = useState<string>();
  const options = listOptions(filters);
  const borderColor = getMainColorForSport(sport);
  const close = () => setSelectedOption(undefined);
  // Closing without confirming goes through `close` alone and leaves the preferences as they were.
  const change = (changes: Partial<MatchmakingPreferences>) => {
    close();
    onChange(changes);
  };

  return (
    <>
      <ScrollView
        contentContainerStyle={styles.chips}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
      >
        {options.map(({ key, label }) => (
          <Touchable
            hitSlop={6}
            key={key}
            onPress={() => setSelectedOption(key)}
            style={[chip, styles.chip, { borderColor }]}
          >
            <AppText color={primaryText} style={labelStyle}>
              {label.toUpperCase()}
            </AppText>
            <Icon color={primaryText} name="chevron-down" size={12} />
          </Touchable>
        ))}
      </ScrollView>
      <MultiSliderModal
        initValues={[filters.commitment_low ?? 0, filters.commitment_high ?? 0]}
        isVisible={selectedOption === 'commitment'}
        maxValue={getDefaultMatchmakingPreferences(sport).commitment_max ?? 0}
        onClose={close}
        onConfirm={([commitment_low, commitment_high]) =>
          change({ commitment_low, commitment_high })
        }
        sport={sport}
        title="Buy in"
      />
      {options.map(
        ({ key, group, field }) =>
          group && (
            <RadioSelectionModal
              allowMultiselect
              initialSelection={[...((filters[field] as MatchmakingTags)?.[key] ?? [])]}
              isVisible={selectedOption === key}
              items={group.list}
              key={key}
              onClose={close}
              onConfirm={(values) => change({ [field]: { ...filters[field], [key]: values } })}
              subTitle={group.subTitle}
              title={group.title}
            />
          ),
      )}
    </>
  );
}

/**
 * A React Native ScrollView grows by default, so without `flexGrow: 0` the strip would take spare
 * height from what stands below it.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  chip: { gap: 6 },
});
