/*
 * Draws the weeks as a list of choices in a sheet whose height follows their number. A choice goes
 * through `closeThen`, which gets the close callback, the report of the value and the delay
 * between them. The caller owns the selected value, as nothing is kept here.
 */
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { ChoiceList, getChoiceSheetHeight } from '../pickers';
import { closeThen, SheetCard } from '../sheets';
import { useAppTheme } from '../theme';
import type { WeekItem, WeekValue } from './week_dates';
import { WeekRow } from './week_row';

export interface ScoreWeekSelectorModalProps {
  items: readonly WeekItem[];
  selectedValue?: WeekValue;
  /**
   * Adds a suffix to its row, apart from the selection: one row may be both current and selected.
   */
  currentWeekValue?: WeekValue;
  headerText?: string;
  /**
   * Dates appear for 'nba' alone, even where the items of another sport carry them.
   */
  sport?: string;
  minimumHeight?: number;
  onSelect: (value: WeekValue) => void;
  onClose: () => void;
}

/** The sheet has left before the screen behind it draws another week. */
const REPORT_DELAY = 300;

/** The list that a `WeekSelector` opens. */
export function ScoreWeekSelectorModal({ items, ...props }: ScoreWeekSelectorModalProps) {
  const { aqua } = useAppTheme();
  // This limit beats `minimumHeight` too: on a device height of 800, a wanted 900 becomes 730.
  const room = useAppSelector((state) => state.device.height) - 70;
  const wanted = Math.max(getChoiceSheetHeight(items.length), props.minimumHeight ?? 0);
  const { currentWeek, selectWeek } = KEYS.common.weekSelector;

  return (
    <SheetCard
      onClose={props.onClose}
      style={{ height: Math.min(wanted, room) }}
      title={props.headerText ?? localize(selectWeek)}
    >
      <ChoiceList
        items={items}
        onSelect={(value) => closeThen(props.onClose, () => props.onSelect(value), REPORT_DELAY)}
        renderItem={({ name, value, weekTextDates }, isSelected) => (
          <WeekRow
            accent={isSelected ? aqua : undefined}
            dates={props.sport === 'nba' ? weekTextDates : undefined}
            name={name}
            suffix={value === props.currentWeekValue ? localize(currentWeek) : undefined}
          />
        )}
        selectedValue={props.selectedValue}
      />
    </SheetCard>
  );
}
