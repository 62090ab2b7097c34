/*
 * Asks for one day in a calendar sheet, between an earliest and a latest day. The chosen day is
 * the one piece of state that the calendar holds: the month on show is derived from it, so
 * stepping by month or year moves the choice itself, and pressing a day replaces it. Nothing
 * reaches the owner until the button is pressed, which reports the day and then closes the sheet.
 * Each opening gives the calendar a new key, and with it a fresh start.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { dayjs, getNow } from '@/utils/dates';
import { GradientButton, IconButton } from '../buttons';
import { DragScrollView } from '../drag';
import { OptionPressable } from '../options';
import { SheetCard, SwipeModal } from '../sheets';
import { AppText, FixedTextSize } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

interface DatePickerModalProps {
  isVisible: boolean;
  title: string;
  /** Both may be chosen themselves. */
  earliest: Date;
  /**
   * The time of day in either limit is dropped, so a latest of 15:00 today still lets today be
   * chosen.
   */
  latest: Date;
  /** Gets the first moment of the day, in the device's zone. */
  onConfirm: (day: Date) => void;
  /**
   * Called after a confirmation as well as when the sheet is dismissed, so it doesn't tell the
   * owner that nothing was chosen.
   */
  onClose: () => void;
}

/**
 * Begins on Sunday because day() counts from 0 for Sunday, and listCells takes its gaps from that
 * number. Letters repeat, which is why the headings are keyed by position.
 */
const WEEKDAYS = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];

/** Asks for a day. It starts on today, or on the nearest day to it that may be chosen. */
export function DatePickerModal({ isVisible, ...calendar }: DatePickerModalProps) {
  // Counts the openings. The value of isVisible from the last render is kept beside the count so
  // that a change can be noticed.
  const [opening, setOpening] = useState({ isVisible, count: 0 });
  if (opening.isVisible !== isVisible) {
    // Setting state while rendering makes React render again at once, before the old calendar is
    // drawn. The condition above is false by then, which ends the loop. Opening adds 1 and closing
    // adds 0, so the key stays the same while the sheet slides away and the calendar doesn't jump
    // back to today in sight of the user.
    setOpening({ isVisible, count: opening.count + Number(isVisible) });
  }
  return (
    <SwipeModal
      isBottomAlign
      isFluidHeight
      label={calendar.title}
      onClose={calendar.onClose}
      visible={isVisible}
    >
      {/* It can be opened again while it still closes, and then begins anew. */}
      <Calendar key={opening.count} {...calendar} />
    </SwipeModal>
  );
}

/** The weeks of a month as they stand in a calendar, with gaps before its first day. */
function listCells(month: dayjs.Dayjs): (dayjs.Dayjs | undefined)[] {
  // Needs the first day of the month. 1 September 2026 is a Tuesday, so day() is 2 and two gaps
  // put it in the third column; with the 30 days that makes 32 cells.
  const gaps = Array.from({ length: month.day() }, () => undefined);
  const days = Array.from({ length: month.daysInMonth() }, (_, day) => month.add(day, 'day'));
  return [...gaps, ...days];
}

function Calendar({
  title,
  earliest,
  latest,
  onConfirm,
  onClose,
}: Omit<DatePickerModalProps, 'isVisible'>) {
  const styles = themed.useThemedStyles();
  // Cut to the start of the day, like every day they are compared with. Otherwise a limit at 15:00
  // would count as later than its own day's cell, and the earliest day would be disabled.
  const [first, last] = [dayjs(earliest).startOf('day'), dayjs(latest).startOf('day')];
  // Runs once for each mounting, and the key in DatePickerModal decides when that is. With a
  // latest day of last week the calendar starts there, and with an earliest day of next week it
  // starts on that.
  const [chosen, setChosen] = useState(() => {
    const today = getNow().startOf('day');
    return today.isAfter(last) ? last : today.isBefore(first) ? first : today;
  });
  // Not state of its own, so the grid can't show a month other than that of the chosen day.
  const month = chosen.startOf('month');

  return (
    <SheetCard
      footer={
        <GradientButton
          onPress={() => {
            // The owner gets the day before it is asked to close the sheet.
            onConfirm(chosen.toDate());
            onClose();
          }}
          text={localize(KEYS.common.Confirm).toUpperCase()}
        />
      }
      onClose={onClose}
      title={title}
    >
      <DragScrollView contentContainerStyle={styles.content} style={styles.shrinking}>
        {/* Enlarged, they would push each other out of the sheet. */}
        <FixedTextSize>
          <View style={styles.steppers}>
            <Stepper
              first={first}
              last={last}
              chosen={chosen}
              setChosen={setChosen}
              text={month.format('MMMM')}
              unit="month"
            />
            <Stepper
              first={first}
              last={last}
              chosen={chosen}
              setChosen={setChosen}
              text={month.format('YYYY')}
              unit="year"
            />
          </View>
        </FixedTextSize>
        <View aria-hidden style={styles.grid}>
          {WEEKDAYS.map((name, day) => (
            <AppText key={day} style={[styles.cell, styles.weekday]}>
              {name}
            </AppText>
          ))}
        </View>
        <View accessibilityRole="radiogroup" aria-label={title} style={[styles.grid, styles.days]}>
          {listCells(month).map((day, cell) => {
            // A gap still takes up a cell, as the days after it would otherwise slide into the
            // wrong weekday's column.
            if (!day) return <View key={cell} style={styles.cell} />;
            const isChosen = day.isSame(chosen, 'day');
            // Both limits are themselves allowed, since a day is neither before nor after itself.
            const isOut = day.isBefore(first) || day.isAfter(last);
            return (
              <OptionPressable
                accessibilityLabel={day.format('MMMM D, YYYY')}
                disabled={isOut}
                key={cell}
                onPress={() => setChosen(day)}
                selected={isChosen}
                style={styles.cell}
              >
                <View style={[styles.day, isChosen && styles.chosen]}>
                  <AppText
                    style={[styles.number, isOut && styles.out, isChosen && styles.chosenNumber]}
                  >
                    {day.date()}
                  </AppText>
                </View>
              </OptionPressable>
            );
          })}
        </View>
      </DragScrollView>
    </SheetCard>
  );
}

interface StepperProps {
  text: string;
  unit: 'month' | 'year';
  chosen: dayjs.Dayjs;
  setChosen: (day: dayjs.Dayjs) => void;
  first: dayjs.Dayjs;
  last: dayjs.Dayjs;
}

/** Takes the chosen day along, so that it is always in sight, up to the first or last one. */
function Stepper({ text, unit, chosen, setChosen, first, last }: StepperProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const step = (by: 1 | -1) => {
    // A day that the new month lacks becomes that month's last: 31 January plus a month is 28
    // February, or the 29th in a leap year. Stepping back from there gives 28 January, not the
    // 31st.
    const wanted = chosen.add(by, unit);
    // Stops at the limit instead of refusing the step. If the last day is 10 June, a month on from
    // 20 May would be 20 June and becomes 10 June.
    setChosen(wanted.isBefore(first) ? first : wanted.isAfter(last) ? last : wanted);
  };
  const button = (by: 1 | -1) => {
    // Compares months for the year buttons too. With a last day of 10 June 2026 and 20 August 2025
    // chosen, a full year doesn't fit, yet the button stays enabled and leads to 10 June 2026. It
    // is disabled once the chosen day lies in the month of the limit.
    const isEnd = chosen.isSame(by === 1 ? last : first, 'month');
    return (
      <IconButton
        color={isEnd ? theme.gray500 : theme.primaryText}
        disabled={isEnd}
        label={`${by === 1 ? 'Next' : 'Previous'} ${unit}`}
        name={by === 1 ? 'chevron-forward' : 'chevron-back'}
        onPress={() => step(by)}
        size={20}
      />
    );
  };
  return (
    <View style={styles.stepper}>
      {button(-1)}
      <AppText style={[styles.period, { minWidth: unit === 'month' ? 92 : 44 }]}>{text}</AppText>
      {button(1)}
    </View>
  );
}

/**
 * Cells are a seventh of the width, so the grid wraps after seven. The 264 of the days is six rows
 * of 44: a month of 31 days that starts on a Saturday needs 6 + 31 = 37 cells, more than five rows
 * hold.
 */
const themed = createThemedStyleSheet((theme) => ({
  shrinking: { flexGrow: 0, flexShrink: 1 },
  content: { width: '100%', maxWidth: 420, alignSelf: 'center', paddingHorizontal: 12 },
  steppers: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 },
  stepper: { flexDirection: 'row', alignItems: 'center' },
  period: { ...Fonts.Styles.Subhead, textAlign: 'center', color: theme.primaryText },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  // Six weeks, so that the sheet keeps its height.
  days: { minHeight: 264 },
  cell: { width: `${100 / 7}%`, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  weekday: {
    ...Fonts.Styles.Body3Bold,
    minHeight: 24,
    textAlign: 'center',
    color: theme.secondaryText,
  },
  day: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: theme.mint },
  number: { ...Fonts.Styles.Body1, fontVariant: ['tabular-nums'], color: theme.primaryText },
  out: { color: theme.gray500 },
  chosenNumber: { fontFamily: Fonts.INTER_BOLD, color: theme.backgroundDark },
}));
