import { StyleSheet } from 'react-native';
import { LoadingDots, Pill } from '@/ui/buttons';
import { AppText } from '@/ui/text';
import { ColorsV2, Fonts } from '@/ui/theme';
import { counted } from '@/utils/text';
import { CookieAmount } from './cookie_amount';

interface PriceButtonProps {
  /** What it buys, for screen readers. */
  name: string;
  price?: number;
  loading: boolean;
  onPress: () => void;
}

/** The small button that says what a mascot costs. */
export const PriceButton = ({ name, price, loading, onPress }: PriceButtonProps) => (
  <Pill
    accessibilityLabel={`${counted(price ?? '-', 'cookie')} for ${name}`}
    height={32}
    loader={<LoadingDots dotSize={5} />}
    loading={loading}
    onPress={onPress}
    style={[styles.pill, styles.price]}
  >
    <CookieAmount cookies={price ?? '-'} size={16} textStyles={styles.number} />
  </Pill>
);

/** Stands in the place of the price. */
export const OwnedMark = () => (
  <Pill aria-disabled disabled height={32} style={[styles.pill, styles.owned]}>
    <AppText style={styles.ownedText}>OWNED</AppText>
  </Pill>
);

const styles = StyleSheet.create({
  // The gifts beside them stand in one column.
  pill: { width: 76 },
  price: { backgroundColor: ColorsV2.APP_NAVY },
  number: { color: '#ffffff', fontVariant: ['tabular-nums'] },
  owned: { backgroundColor: ColorsV2.APP_GREY_200 },
  ownedText: { ...Fonts.Styles.ButtonSmall, color: ColorsV2.APP_GREY_500 },
});
