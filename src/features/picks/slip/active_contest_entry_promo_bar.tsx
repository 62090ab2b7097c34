import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Promotion } from '@/state/dfs';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { hexToRbgWithOpacity } from '@/utils/colors';
import { getServerTime } from '@/utils/server_time';
import { useAvailablePromosForUser } from '../lines/picks_hooks';
import { toAmount } from './contest_entry_payment_footer';
import type { Slip } from './entry_slip';
import { useSlip } from './slip_context';

const readAmount = ({ wagerAmount }: Slip) => wagerAmount;
const readPromoId = ({ promoId }: Slip) => promoId;
const readSetter = ({ setSlipState }: Slip) => setSlipState;

/** The first protected pick that covers the whole amount. */
const findProtectedPick = (promos: readonly Promotion[], amount: number, now: number) =>
  promos.find(
    ({ type, amount: most, expires_at: end }) =>
      type === 'protected_pick' && Number(most) >= amount && !(Number(end) < now),
  );

/** Protects the entry by itself when the user may have that, and says so. */
export function ActiveContestEntryPromoBar({ style }: { style?: StyleProp<ViewStyle> }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const amount = useSlip(readAmount);
  const heldId = useSlip(readPromoId);
  const setSlipState = useSlip(readSetter);
  const { availablePromos, refreshAvailablePromosForUser: refresh } = useAvailablePromosForUser();
  useEffect(refresh, [refresh]);

  const promo = findProtectedPick(availablePromos, toAmount(amount), getServerTime());
  const promoId = promo?.promo_id ?? null;
  // Whatever empties the slip takes the promotion away as well.
  useEffect(() => {
    if (heldId !== promoId) setSlipState({ promoId });
  }, [heldId, promoId, setSlipState]);

  if (!promo) return null;
  const legible = toLegible(theme.lilac, theme.backgroundDark);
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.side}>
        <Icon color={theme.primaryText} name="pricetag" size={16} />
        <AppText style={styles.word}>Promo</AppText>
      </View>
      <View style={styles.side}>
        <Icon color={legible} name="shield-checkmark" size={16} />
        <AppText style={[styles.word, { color: legible }]}>
          {`Protected Pick up to $${promo.amount}`}
        </AppText>
      </View>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 36,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 42,
    borderColor: hexToRbgWithOpacity(theme.lilac, 0.5),
    backgroundColor: hexToRbgWithOpacity(theme.lilac, 0.1),
  },
  side: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { ...Fonts.Styles.Body3, fontFamily: Fonts.INTER_SEMIBOLD, color: theme.primaryText },
}));
