import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { toPointNumber } from '@/utils/numbers';
import { Fonts, useAppTheme } from '../theme';
import { PrefixedTextInput } from './prefixed_text_input';

type Field = ComponentProps<typeof PrefixedTextInput>;

interface DollarInputProps
  extends Pick<Field, 'label' | 'labelColor' | 'subText' | 'placeholder' | 'autoFocus'> {
  /** Digits, or nothing while it is being typed. */
  value: string;
  onChangeText: (text: string) => void;
  /** A larger entry is cut down to it. */
  max: number;
  /** What a field that is left empty becomes. */
  min?: number;
}

/** Whatever is typed or pasted, only its leading digits count. */
function toWholeDollars(entry: string, max: number): string {
  const digits = /^\d+/.exec(toPointNumber(entry).trim())?.[0];
  return digits ? `${Math.min(Number(digits), max)}` : '';
}

/** A field for whole dollars out of a budget. */
export function DollarInput({ value, onChangeText, max, min = 0, ...field }: DollarInputProps) {
  const { mint, secondaryText } = useAppTheme();
  return (
    <PrefixedTextInput
      labelColor={secondaryText}
      {...field}
      inputMode="numeric"
      inputPrefix="$"
      inputPrefixStyle={[styles.sign, { color: secondaryText }]}
      mainColor={mint}
      onBlur={() => value === '' && onChangeText(`${min}`)}
      onChangeText={(entry) => onChangeText(toWholeDollars(entry, max))}
      onFocus={() => value === '0' && onChangeText('')}
      returnKeyType="done"
      style={styles.amount}
      type="dark"
      value={value}
    />
  );
}

const styles = StyleSheet.create({
  sign: { fontFamily: Fonts.INTER_SEMIBOLD, marginRight: 4 },
  amount: { fontFamily: Fonts.INTER_BOLD, fontSize: 28 },
});
