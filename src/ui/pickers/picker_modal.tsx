/*
 * Asks for one value in a sheet, in two ways. On iOS a wheel changes the local choice and a button
 * reports it; on other platforms a press on a row reports its value at once. Closing after an
 * answer is left to the owner.
 */
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SheetCard } from '../sheets';
import { AppText } from '../text';
import { useGetTheme } from '../theme';
import { ChoiceList } from './choice_list';
import { Wheel } from './wheel';
import { WheelForm } from './wheel_form';

export interface PickerModalProps {
  modalTitle?: string;
  /**
   * Values should be unique. The wheel's position is found again from the value, so turning to a
   * second row with the same value would lead back to the first.
   */
  pickerData: readonly { value: string; label: string }[];
  selectedValue?: string;
  /** Under the wheel of iOS; elsewhere a press on a row chooses. */
  buttonText?: string;
  /** Closes the sheet too. */
  onValueChange: (value: string) => void;
  /**
   * For closing without an answer; choosing a value doesn't call it.
   */
  onClose?: () => void;
}

/** Asks for one of some labelled values. */
export function PickerModal({ modalTitle, pickerData, onValueChange, ...props }: PickerModalProps) {
  const theme = useGetTheme();
  // Read from the props on mounting and changed by the wheel alone. A value that isn't in the data
  // gives -1, which the next step raises to 0, the first row. With no data there is no row 0
  // either, and the button then answers with an empty text.
  const [current, setCurrent] = useState(props.selectedValue ?? '');
  // A wheel always shows a value, so its button never answers with none.
  const index = Math.max(
    0,
    pickerData.findIndex(({ value }) => value === current),
  );

  return (
    <SheetCard onClose={props.onClose} title={modalTitle}>
      {Platform.OS === 'ios' ? (
        <WheelForm
          buttonText={props.buttonText}
          onConfirm={() => onValueChange(pickerData[index]?.value ?? '')}
        >
          <Wheel
            index={index}
            items={pickerData.map(({ label }) => label)}
            label={modalTitle ?? 'Value'}
            onChange={(row) => setCurrent(pickerData[row].value)}
          />
        </WheelForm>
      ) : (
        <ChoiceList
          hasDividers={false}
          items={pickerData.map(({ value, label }) => ({ value, name: label }))}
          onSelect={onValueChange}
          renderItem={({ name }, isSelected) => (
            <AppText
              color={isSelected ? theme.primaryTextColor : theme.secondaryTextColor}
              numberOfLines={1}
              style={styles.row}
            >
              {name}
            </AppText>
          )}
          selectedValue={current}
          style={styles.list}
        />
      )}
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 210, marginTop: 9, marginBottom: 24 },
  row: { minHeight: 30, lineHeight: 30, paddingHorizontal: 24, fontSize: 20, textAlign: 'center' },
});
