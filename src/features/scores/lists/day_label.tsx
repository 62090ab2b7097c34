/*
 * Names a date by its distance in days from today, with today's label in a colour of its own.
 */
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs, getNow } from '@/utils/dates';

const NEXT_DAYS = ['TODAY', 'TOMORROW'];

/** "TODAY", "TOMORROW" or the weekday of a date. */
export function DayLabel({ date }: { date: string }) {
  const styles = themed.useThemedStyles();
  const day = dayjs(date).startOf('day');
  // Rounded to a whole number to serve as an index: today is 0, tomorrow 1. Yesterday is -1, finds
  // no entry and falls back to its weekday.
  const days = Math.round(day.diff(getNow().startOf('day'), 'day', true));
  return (
    <AppText numberOfLines={1} style={[styles.label, days === 0 && styles.today]}>
      {NEXT_DAYS[days] ?? day.format('dddd').toUpperCase()}
    </AppText>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  label: { ...Fonts.Styles.Overline, color: theme.secondaryText },
  today: { color: theme.salmon },
}));
