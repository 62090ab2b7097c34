/*
 * Shows the selected week's name between two arrows and opens the full list on a press. Dates are
 * added to the items first, and both the label and the list draw from that result. The arrows
 * report a position in `items`, while the list reports a week's value, so an owner must handle the
 * two differently. Nothing changes on screen until the owner passes a new `selectedValue`.
 */
import { StyleSheet, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { openGlobalModal } from '@/core/message_bus';
import { Touchable } from '../buttons';
import { Icon } from '../icons';
import { Row } from '../layout';
import { AppText } from '../text';
import { ColorsV2, Fonts, useGetTheme } from '../theme';
import { type WeekCalendar, type WeekItem, type WeekValue, withWeekDates } from './week_dates';

export interface WeekSelectorProps<Value extends WeekValue> extends WeekCalendar<Value> {
  /**
   * Without a list nothing is drawn; an empty list still draws the row, with no name or arrows.
   */
  items?: readonly WeekItem<Value>[];
  /** The first week, unless given. */
  selectedValue?: Value;
  /** A week was chosen from the list that a press on the name opens. */
  onSelect?: (value: Value) => void;
  /** These two are given the neighbour's position in `items`. */
  onPrevPress?: (position: number) => void;
  onNextPress?: (position: number) => void;
  headerText?: string;
  minimumModalHeight?: number;
  disallowModal?: boolean;
  /** The short name, without arrows. */
  isMinimal?: boolean;
  /**
   * Blank columns take the place of the arrows, so the name keeps its position; `isMinimal` drops
   * the columns too.
   */
  isHideNextAndPrev?: boolean;
  showDownArrow?: boolean;
  /**
   * Dims and disables the arrows only: the list can still be opened.
   */
  loading?: boolean;
  isDark?: boolean;
  textColor?: string;
  textSize?: number;
  /** Of the arrows. */
  tintColor?: string;
}

/**
 * The keys are also the names of the props to call, which is how `props[handler]` finds the
 * callback for an arrow.
 */
const arrows = {
  onPrevPress: { step: -1, icon: 'chevron-back', label: KEYS.leagueDetail.previousWeek },
  onNextPress: { step: 1, icon: 'chevron-forward', label: KEYS.leagueDetail.nextWeek },
} as const;

/** Steps through the weeks of a season. It only asks: its owner changes `selectedValue`. */
export function WeekSelector<Value extends WeekValue>(props: WeekSelectorProps<Value>) {
  // Comes before the early return because hooks must run in the same order on every render, with
  // or without `items`.
  const { primaryTextColor } = useGetTheme();
  if (!props.items) return null;

  const { sport, currentWeekValue, isMinimal, textSize = 16 } = props;
  // The values stay as they were, so positions and selections in the dated copies also hold for
  // the owner's own list.
  const items = withWeekDates(props.items, props);
  // A missing value and '' both fall back to the first week. A plain truth test would also send
  // week 0 there.
  const selectedValue = (props.selectedValue ?? '') === '' ? items[0]?.value : props.selectedValue;
  // A value that isn't in the list gives -1, and then `week` is undefined and the name stays
  // empty.
  const position = items.findIndex(({ value }) => value === selectedValue);
  const week: WeekItem | undefined = items[position];
  const color = props.isDark ? ColorsV2.APP_WHITE : primaryTextColor;
  // The caret beside the name takes this colour too, whereas `textColor` reaches the name alone.
  const tint = props.tintColor ?? color;

  // Where the list has a nameless entry, the arrows step from the current week instead.
  const hasBlank = items.some(({ value }) => value === '');
  // The fallback matters only when the selected value isn't in the list. It uses the current
  // week's number as a position, which fits a list with one blank entry before week 1: in '', 1,
  // 2, 3, 4 with week 3 current, the arrows lead to weeks 2 and 4. NaN finds no neighbour on
  // either side, so both arrows go.
  const origin = position >= 0 ? position : hasBlank ? Number(currentWeekValue) : Number.NaN;

  const renderArrow = (handler: keyof typeof arrows) => {
    const { step, icon, label } = arrows[handler];
    if (isMinimal) return null;
    // At the first week the step back looks up position -1, which is undefined, so an empty column
    // of the same width keeps the name centred.
    if (props.isHideNextAndPrev || !items[origin + step]) return <View style={styles.column} />;
    return (
      <Touchable
        aria-label={localize(label)}
        disabled={props.loading}
        hitSlop={10}
        onPress={() => props[handler]?.(origin + step)}
        style={[styles.column, props.loading && styles.waiting]}
      >
        <Icon color={tint} name={icon} size={18} />
      </Touchable>
    );
  };

  const openList = () =>
    openGlobalModal({
      modal: 'scores_week_selection',
      modalPosition: 'bottom',
      modalParams: {
        items,
        selectedValue,
        currentWeekValue,
        sport,
        headerText: props.headerText,
        minimumHeight: props.minimumModalHeight,
        // The cast holds because the list offers only the values of `items`, which are of type
        // `Value`.
        onSelect: (value: WeekValue) => props.onSelect?.(value as Value),
      },
    });

  return (
    <Row style={styles.selector}>
      {renderArrow('onPrevPress')}
      <Touchable disabled={props.disallowModal} onPress={openList} style={styles.middle}>
        <Row style={styles.label}>
          <AppText
            aria-live="polite"
            color={props.textColor ?? color}
            numberOfLines={1}
            style={[styles.name, { fontSize: textSize }]}
          >
            {isMinimal ? (week?.short ?? week?.name) : week?.name}
          </AppText>
          {props.showDownArrow && <Icon color={tint} name="caret-down" size={12} />}
        </Row>
        {sport === 'nba' && !!week?.weekTextDates && (
          <AppText style={styles.dates}>{week.weekTextDates.toUpperCase()}</AppText>
        )}
      </Touchable>
      {renderArrow('onNextPress')}
    </Row>
  );
}

const styles = StyleSheet.create({
  selector: { justifyContent: 'center' },
  column: { width: 24, height: 44, alignItems: 'center', justifyContent: 'center' },
  waiting: { opacity: 0.4 },
  middle: {
    flexShrink: 1,
    minHeight: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { gap: 4, maxWidth: '100%' },
  name: { flexShrink: 1, fontFamily: Fonts.POPPINS_SEMIBOLD },
  dates: { fontSize: 10, color: ColorsV2.APP_LIGHT_GREY_BLUE },
});
