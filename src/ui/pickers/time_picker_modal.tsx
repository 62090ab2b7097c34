/*
 * Turns a moment into wheel positions and back. The starting moment is fixed on the first render
 * and split into day, hour, minute and half; each wheel then changes its own part. Every render
 * puts the parts together into the time that is checked against the earliest moment and reported
 * on confirming.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayjs, getNow } from '@/utils/dates';
import { SheetCard } from '../sheets';
import { AppText } from '../text';
import { useGetTheme } from '../theme';
import { Wheel } from './wheel';
import { WheelForm } from './wheel_form';

export interface TimePickerModalProps {
  modalTitle?: string;
  modalDescription?: string;
  /** Now, unless given. */
  selectedValue?: Date;
  /** Asks for the day too, from this moment on; otherwise the day is kept. */
  earliest?: Date;
  buttonText?: string;
  onValueChange?: (time: Date) => void;
  onClose: () => void;
}

/**
 * Begins with 12, so that a row's index is the hour modulo 12: row 0 reads 12 and row 3 reads 3.
 */
const HOURS = Array.from({ length: 12 }, (_, hour) => String(hour || 12));
const MINUTES = Array.from({ length: 60 }, (_, minute) => String(minute).padStart(2, '0'));
const HALVES = ['AM', 'PM'];

const DAYS = 366;

const nameDay = (day: dayjs.Dayjs) =>
  day.isSame(getNow(), 'day') ? 'Today' : day.format('ddd MMM D');

/** Asks for a time of day, or for any moment of the coming year, in the device's zone. */
export function TimePickerModal({ modalTitle, modalDescription, ...props }: TimePickerModalProps) {
  const { secondaryTextColor } = useGetTheme();
  const earliest = props.earliest && dayjs(props.earliest);
  // A wanted moment before the earliest gives way to it. Being state, the result ignores later
  // changes of selectedValue.
  const [start] = useState(() => {
    const wanted = dayjs(props.selectedValue);
    return earliest?.isAfter(wanted) ? earliest : wanted;
  });
  // Counts calendar days, not spans of 24 hours: from 23:00 to 01:00 the next night is 1, where
  // the bare moments would give 0.
  const [day, setDay] = useState(() =>
    earliest ? start.startOf('day').diff(earliest.startOf('day'), 'day') : 0,
  );
  const [hour, setHour] = useState(start.hour() % 12);
  const [minute, setMinute] = useState(start.minute());
  const [half, setHalf] = useState(Math.floor(start.hour() / 12));

  // 15:20 was split into hour 3 and half 1, and 1 * 12 + 3 gives 15 again. Seconds are dropped,
  // which is why the check against earliest goes by the minute: at 15:20:30 the minute 15:20 would
  // otherwise count as past.
  const time = (earliest?.add(day, 'day') ?? start)
    .hour(half * 12 + hour)
    .minute(minute)
    .second(0)
    .millisecond(0);
  const confirm = () => {
    props.onValueChange?.(time.toDate());
    props.onClose();
  };

  return (
    <SheetCard onClose={props.onClose} title={modalTitle}>
      {!!modalDescription && (
        <AppText color={secondaryTextColor} style={styles.description}>
          {modalDescription}
        </AppText>
      )}
      <WheelForm
        buttonText={props.buttonText}
        disable={earliest && time.isBefore(earliest, 'minute')}
        onConfirm={confirm}
      >
        {earliest && (
          <Wheel
            index={day}
            items={Array.from({ length: DAYS }, (_, later) => nameDay(earliest.add(later, 'day')))}
            label="Day"
            onChange={setDay}
            width={2.4}
          />
        )}
        <Wheel index={hour} items={HOURS} label="Hour" onChange={setHour} />
        <Wheel index={minute} items={MINUTES} label="Minute" onChange={setMinute} />
        <Wheel index={half} items={HALVES} label="AM or PM" onChange={setHalf} />
      </WheelForm>
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  description: { paddingHorizontal: 24, fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
