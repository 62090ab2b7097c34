import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeaderRow } from '../rows';
import { AppText } from '../text';
import { Fonts, useAppTheme } from '../theme';
import { RowTextInput } from './row_text_input';

interface FieldGroupProps {
  title: string;
  /** One quiet line below the fields. */
  hint?: string;
  children: ReactNode;
}

/** Fields on one card, under their title. */
export function FieldGroup({ title, hint, children }: FieldGroupProps) {
  const { secondaryText } = useAppTheme();
  return (
    <View>
      <SectionHeaderRow containerStyle={styles.label} title={title} />
      <View style={styles.card}>{children}</View>
      {!!hint && (
        <AppText color={secondaryText} style={styles.hint}>
          {hint}
        </AppText>
      )}
    </View>
  );
}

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

const styles = StyleSheet.create({
  label: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 8 },
  hint: { ...Fonts.Styles.Body3, marginTop: 8 },
  card: { gap: 1, borderRadius: 12, overflow: 'hidden' },
});
