/*
 * Provides a titled card and the text field that goes inside it, with colours taken from the
 * theme.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RowTextInput } from '@/ui/inputs';
import { SectionHeaderRow } from '@/ui/rows';
import { useAppTheme } from '@/ui/theme';

/** Fields on one card, under their title. */
export function FieldGroup({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <SectionHeaderRow containerStyle={{ paddingHorizontal: 0, paddingTop: 0 }} title={title} />
      <View style={styles.card}>{children}</View>
    </View>
  );
}

/**
 * The caller's props are spread last, so they override the defaults here, even when one is passed
 * as `undefined`.
 */
export function Field(props: ComponentProps<typeof RowTextInput>) {
  const { backgroundCard, secondaryText } = useAppTheme();
  return (
    <RowTextInput
      backgroundColor={backgroundCard}
      hideBottomBorder
      maxLength={255}
      placeholderTextColor={secondaryText}
      submitBehavior="submit"
      {...props}
    />
  );
}

/**
 * Clipping lets the outer fields follow the card's rounded corners. The gap of 1 leaves a thin
 * line between neighbours.
 */
const styles = StyleSheet.create({
  card: { gap: 1, borderRadius: 12, overflow: 'hidden' },
});
