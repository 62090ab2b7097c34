/*
 * Renders up to two small texts in a fragment, so they become direct children of the field that
 * uses them. An empty or missing text leaves no element and no margin, and the error is announced
 * as an alert.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '../text';
import { ColorsV2 } from '../theme';
import { fieldColors } from './field_colors';

interface FieldNotesProps {
  subText?: string;
  error?: string;
  textAlign?: 'left' | 'center';
}

/** What stands beneath a text field: a hint, and what is wrong. */
export function FieldNotes({ subText, error, textAlign = 'left' }: FieldNotesProps) {
  return (
    <>
      {!!subText && <AppText style={[styles.subText, { textAlign }]}>{subText}</AppText>}
      {!!error && (
        <AppText style={[styles.error, { textAlign }]} accessibilityRole="alert">
          {error}
        </AppText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  subText: { fontSize: 12, marginTop: 4, color: ColorsV2.APP_LIGHT_GREY_BLUE },
  error: { fontSize: 12, marginTop: 2, color: fieldColors.error },
});
