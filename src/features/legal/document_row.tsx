import { StyleSheet, View } from 'react-native';
import type { LegalDocument } from '@/state/legal';
import { BarePressable, IconButton } from '@/ui/buttons';
import { RoundCheckbox } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { DOCUMENT_ROWS } from './documents';

interface DocumentRowProps {
  document: LegalDocument;
  isChecked: boolean;
  onToggle: () => void;
  onOpen: () => void;
}

export function DocumentRow({ document, isChecked, onToggle, onOpen }: DocumentRowProps) {
  const theme = useAppTheme();
  const { name, requirement } = DOCUMENT_ROWS[document];
  const color = isChecked ? theme.primaryText : theme.secondaryText;
  return (
    // Only a larger target for the thumb: keys and screen readers have the checkbox.
    <BarePressable accessible={false} onPress={onToggle} tabIndex={-1}>
      <View style={styles.head}>
        <RoundCheckbox accessibilityLabel={name} onChange={onToggle} value={isChecked} />
        <AppText color={color} style={styles.name}>
          {name}
          <AppText color={color} style={Fonts.Styles.Body3}>{` (${requirement})`}</AppText>
        </AppText>
        <IconButton
          color={theme.mint}
          label={`Read the ${name}`}
          name="chevron-forward"
          onPress={onOpen}
          size={20}
          style={styles.caret}
        />
      </View>
      <AppText color={color} style={styles.text}>
        {`I have read and agree to the Tavolen ${name} and have read, understand, and agree to each set of terms presented, and shall abide by them.`}
      </AppText>
    </BarePressable>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { ...Fonts.Styles.Body1Bold, flex: 1 },
  caret: { marginRight: -12 },
  text: { ...Fonts.Styles.Body3, lineHeight: 18, marginLeft: 36 },
});
