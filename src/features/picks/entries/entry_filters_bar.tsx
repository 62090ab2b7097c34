/*
 * Shows the current filters as a row of chips and reports each change as a complete new record;
 * the parent owns that record and has to pass it back for the chips to change. Simple chips flip a
 * flag at once, while those with a chevron open a global modal whose callback delivers the choice
 * later. Both ways end in the same change helper. The colour for chips on a tinted bar travels by
 * context, so the single chips need no prop for it.
 */
import { createContext, type ReactNode, use, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { getSportText, type Parlay } from '@/rules/picks';
import { formatMoney } from '@/rules/wallet';
import { Icon } from '@/ui/icons';
import { Chip } from '@/ui/options';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import type { EntryFilters } from './entry_filters';
import type { SquadmatesFilter } from './squadmates_filter_modal';

interface EntryFiltersBarProps {
  filters: EntryFilters;
  /** Takes the whole new record. */
  onFiltersChanged: (filters: EntryFilters) => void;
  /** All that could be shown: only their sports are offered. */
  parlays: readonly Parlay[];
  /** Of the user's own lists; a squad's holds both kinds of entries. */
  type?: 'active' | 'completed';
  /**
   * Both hide flags only remove a chip: a filter already set in the record stays set.
   */
  hidePopular?: boolean;
  hideAmount?: boolean;
  /** Offers a choice of members. */
  squadmates?: Omit<SquadmatesFilter, 'onUpdateFilters'>;
  filterBackgroundColor?: string;
}

/** What narrows a list of entries, in one row that scrolls. */
export function EntryFiltersBar(props: EntryFiltersBarProps) {
  const { filters, onFiltersChanged, parlays, type, squadmates } = props;
  // Keys that are passed with undefined still overwrite the old ones, which is how an amount gets
  // cleared; keys left out keep their value.
  const change = (changed: Partial<EntryFilters>) => onFiltersChanged({ ...filters, ...changed });
  // Legs without a line add nothing, and the set keeps the order of first appearance: nfl, nba,
  // nfl gives nfl, nba.
  const sports = useMemo(
    () => [
      ...new Set(
        parlays.flatMap(({ legs }) => (legs ?? []).flatMap(({ line }) => line?.sport ?? [])),
      ),
    ],
    [parlays],
  );
  // A sport stored as false doesn't count as chosen, so the keys alone wouldn't do.
  const chosen = Object.keys(filters.sports).filter((sport) => filters.sports[sport]);

  const openSports = () =>
    openGlobalModal({
      modal: 'entry_chip_filter',
      modalPosition: 'bottom',
      modalParams: {
        title: 'Sport',
        items: sports.map((sport) => ({
          value: sport,
          text: getSportText(sport),
          selected: chosen.includes(sport),
        })),
        // The record is built anew from the selected values and not merged with the old one, so
        // deselected sports vanish. Selecting nfl and nba gives { nfl: true, nba: true };
        // selecting none gives an empty record, which lets all sports through.
        onUpdateFilters: (values) =>
          change({ sports: Object.fromEntries(values.map((sport) => [sport, true])) }),
      },
    });
  const openAmounts = () =>
    openGlobalModal({
      modal: 'entry_amount_filter',
      modalPosition: 'bottom',
      modalParams: {
        min: filters.amountMin,
        max: filters.amountMax,
        // Both bounds are replaced together, so one that comes back undefined is removed.
        onUpdateFilters: (amountMin, amountMax) => change({ amountMin, amountMax }),
      },
    });
  // The caller's settings are spread first and the callback is added here, which is why the prop's
  // type leaves it out.
  const openMembers = () =>
    squadmates &&
    openGlobalModal({
      modal: 'squadmates_filter',
      modalPosition: 'bottom',
      modalParams: { ...squadmates, onUpdateFilters: (members) => change({ members }) },
    });

  // Only a tinted bar gives its chips a ground of their own; otherwise the context holds no colour
  // and the chips keep their usual look.
  const { filterBackgroundColor: ground } = props;
  const { backgroundDark } = useAppTheme();
  // Without a type, the chips for running, unstarted and won entries all appear, but HIDE LOSSES
  // needs "completed". LIVE and NOT STARTED switch each other off, because no entry can have a
  // game in play while all its games are still ahead.
  return (
    <ChipGround value={ground && backgroundDark}>
      <View style={{ backgroundColor: ground }}>
        <ScrollView
          contentContainerStyle={styles.bar}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
        >
          {type !== 'completed' && (
            <>
              <Filter
                isSet={filters.live}
                onPress={() => change({ live: !filters.live, pregame: false })}
                text="LIVE"
              />
              <Filter
                isSet={filters.pregame}
                onPress={() => change({ pregame: !filters.pregame, live: false })}
                text="NOT STARTED"
              />
            </>
          )}
          {type !== 'active' && (
            <Filter
              isSet={filters.winsOnly}
              onPress={() => change({ winsOnly: !filters.winsOnly })}
              text="WINS"
            />
          )}
          {!props.hidePopular && (
            <Filter
              isSet={filters.popular}
              onPress={() => change({ popular: !filters.popular })}
              text="POPULAR"
            />
          )}
          {sports.length > 0 && (
            <Filter isSet={chosen.length > 0} onPress={openSports} opensSheet>
              {chosen.length > 1
                ? `${chosen.length} SPORTS`
                : chosen.map(getSportText)[0] || 'SPORT'}
            </Filter>
          )}
          {!props.hideAmount && (
            <Filter
              isSet={!!(filters.amountMin || filters.amountMax)}
              onPress={openAmounts}
              opensSheet
            >
              {describeAmounts(filters)}
            </Filter>
          )}
          {squadmates && (
            <Filter isSet={filters.members.length > 0} onPress={openMembers} opensSheet>
              {filters.members.length > 0 ? `SQUADMATES (${filters.members.length})` : 'SQUADMATES'}
            </Filter>
          )}
          {type === 'completed' && (
            <Filter
              isSet={filters.hideLosses}
              onPress={() => change({ hideLosses: !filters.hideLosses })}
              text="HIDE LOSSES"
            />
          )}
        </ScrollView>
      </View>
    </ChipGround>
  );
}

/**
 * A bound of 0 counts as no bound, as it does when the entries are filtered: a minimum of 0 with a
 * maximum of 20 reads as "UP TO".
 */
function describeAmounts({ amountMin, amountMax }: EntryFilters): string {
  if (amountMin && amountMax) return `${formatMoney(amountMin)} - ${formatMoney(amountMax)}`;
  if (amountMin) return `FROM ${formatMoney(amountMin)}`;
  return amountMax ? `UP TO ${formatMoney(amountMax)}` : 'AMOUNT';
}

/** On a tinted bar the usual chips could not be told from it. */
const ChipGround = createContext<string | undefined>(undefined);

interface FilterProps {
  isSet: boolean;
  onPress: () => void;
  text?: string;
  opensSheet?: boolean;
  children?: ReactNode;
}

/**
 * A chip that opens a sheet is announced as a button, and one that toggles as a checkbox with its
 * state. If both text and children are given, text wins.
 */
function Filter({ isSet, onPress, text, opensSheet, children }: FilterProps) {
  const { white, gray300 } = useAppTheme();
  const ground = use(ChipGround);
  return (
    <Chip
      accessibilityRole={opensSheet ? 'button' : 'checkbox'}
      aria-checked={opensSheet ? undefined : isSet}
      onPress={onPress}
      selected={isSet}
      sport="lounge"
      style={[styles.chip, !!ground && { borderColor: ground, backgroundColor: ground }]}
    >
      <AppText color={white} style={styles.label}>
        {text ?? children}
      </AppText>
      {opensSheet && <Icon color={gray300} name="chevron-down" size={14} />}
    </Chip>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  chip: { gap: 4 },
  label: { ...Fonts.Styles.Menu },
});
