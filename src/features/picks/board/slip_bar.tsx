import { StyleSheet } from 'react-native';
import { GradientBox, Touchable } from '@/ui/buttons';
import { useAppTheme } from '@/ui/theme';
import type { Slip } from '../slip/entry_slip';
import { useSlip } from '../slip/slip_context';
import { SoloOverUnderShoppingCartButtonContent } from '../slip/solo_over_under_shopping_cart_button_content';
import { priceSlip, useSlipLines } from '../slip/use_slip_lines';

const readPlayers = ({ numPlayers }: Slip) => numPlayers;

/** Follows the slip over the board. Without a pick there is none. */
export function SlipBar({ onPress }: { onPress: () => void }) {
  const players = useSlip(readPlayers);
  return players > 0 ? <Bar onPress={onPress} players={players} /> : null;
}

function Bar({ players, onPress }: { players: number; onPress: () => void }) {
  const { gradients } = useAppTheme();
  const { multiplier } = priceSlip(useSlipLines(), 0);
  return (
    <Touchable onPress={onPress} style={styles.bar}>
      <GradientBox gradient={gradients.lilac} style={styles.face}>
        <SoloOverUnderShoppingCartButtonContent
          buttonText={players > 1 ? 'View slip' : 'Add one more'}
          currentDisplayedOdds={multiplier}
          numPlayers={players}
        />
      </GradientBox>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, boxShadow: '0 4px 16px #9139ff80', borderRadius: 28 },
  face: { height: 56, borderRadius: 28, paddingHorizontal: 14, flexDirection: 'row' },
});
