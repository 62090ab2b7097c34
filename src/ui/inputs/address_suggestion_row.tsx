/*
 * One suggestion as a pressable line of fixed height. It knows nothing of the address itself: the
 * parent decides what a press does.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons';
import { AppText } from '../text';
import { Fonts, useGetTheme } from '../theme';

/**
 * Exported because the list's height is counted in rows: five of them make 220. A row of another
 * height would break that sum.
 */
export const SUGGESTION_HEIGHT = 44;

interface AddressSuggestionRowProps {
  description?: string;
  onPress: () => void;
}

export function AddressSuggestionRow({ description, onPress }: AddressSuggestionRowProps) {
  const theme = useGetTheme();
  return (
    <Touchable onPress={onPress} style={styles.row} underlayColor={theme.secondaryBackgroundColor}>
      <AppText color={theme.primaryTextColor} numberOfLines={1} style={styles.text}>
        {description || '-'}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: SUGGESTION_HEIGHT, justifyContent: 'center', paddingHorizontal: 8 },
  text: { fontFamily: Fonts.INTER_MEDIUM, fontSize: 14, letterSpacing: -0.25 },
});
