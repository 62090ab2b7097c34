/*
 * Spacing shared by the steps' input fields.
 */
import { StyleSheet } from 'react-native';

export const fieldStyles = StyleSheet.create({
  fields: { gap: 24, marginTop: 32 },
});
