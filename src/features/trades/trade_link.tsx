/*
 * Draws a pressable row of mint text, with an optional icon before it in the same tint. The
 * wording goes through TradeText for its size and weight, and a press is handed straight to the
 * caller's `onPress`; nothing is kept here.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/buttons';
import { Picture, type PictureSource } from '@/ui/images';
import { useAppTheme } from '@/ui/theme';
import { TradeText } from './trade_text';

interface TradeLinkProps {
  text: string;
  icon?: PictureSource;
  onPress: () => void;
}

/** A word in mint that leads on, for cards and empty lists. */
export function TradeLink({ text, icon, onPress }: TradeLinkProps) {
  const { mint } = useAppTheme();
  return (
    <Touchable hitSlop={6} onPress={onPress} style={styles.link}>
      {icon && <Picture size={16} source={icon} tintColor={mint} />}
      <TradeText color={mint} look="item">
        {text}
      </TradeText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32 },
});
