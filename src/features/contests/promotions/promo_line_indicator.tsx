import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { PROMO_LINE_THEME_DATA } from '@/assets/catalogues/promo_line';
import { Picture } from '@/ui/images';

interface PromoLineIndicatorProps {
  /** The games whose lines are promoted. */
  gameIds?: readonly string[];
  topPosition?: number;
  rightPosition?: number;
}

const { gameId: THEMED_GAME, iconSmall } = PROMO_LINE_THEME_DATA;

/** Marks the corner of what leads to promoted lines. */
export const PromoLineIndicator = ({
  gameIds = [],
  topPosition: top = -2,
  rightPosition: right = 0,
}: PromoLineIndicatorProps) => (
  <View style={[styles.corner, { top, right }]}>
    <Picture
      size={16}
      source={gameIds.includes(THEMED_GAME) ? iconSmall : AppImages.discount_badge_orange_3}
    />
  </View>
);

const styles = StyleSheet.create({ corner: { position: 'absolute' } });
