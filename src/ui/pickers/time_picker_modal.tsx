import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayjs } from '@/utils/dates';
import { SheetCard } from '../sheets';
import { AppText } from '../text';
import { useGetTheme } from '../theme';
import { Wheel } from './wheel';
import { WheelForm } from './wheel_form';

export interface TimePickerModalProps {
  modalTitle?: string;
  modalDescription?: string;
  /** Now, unless given. Its day is kept. */
  selectedValue?: Date;
  buttonText?: string;
  onValueChange?: (time: Date) => void;
  onClose: () => void;
}

const HOURS = Array.from({ length: 12 }, (_, hour) => String(hour || 12));
const MINUTES = Array.from({ length: 60 }, (_, minute) => String(minute).padStart(2, '0'));
const HALVES = ['AM', 'PM'];

/** Asks for a time of day, in the device's zone. */
export function TimePickerModal({ modalTitle, modalDescription, ...props }: TimePickerModalProps) {
  const { secondaryTextColor } = useGetTheme();
  const [start] = useState(() => dayjs(props.selectedValue));
  const [hour, setHour] = useState(start.hour() % 12);
  const [minute, setMinute] = useState(start.minute());
  const [half, setHalf] = useState(Math.floor(start.hour() / 12));

  const confirm = () => {
    const time = start.hour(half * 12 + hour).minute(minute);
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
      <WheelForm buttonText={props.buttonText} onConfirm={confirm}>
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
