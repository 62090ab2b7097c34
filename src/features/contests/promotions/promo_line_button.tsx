import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { PROMO_LINE_THEME_DATA } from '@/assets/catalogues/promo_line';
import { PicksService } from '@/features/picks/lines/picks_service';
import {
  getFlattenedLineGroupInfo,
  getFullLabelFromWagerType,
  getShortLabelFromWagerType,
} from '@/rules/picks';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { getPromoChange } from './promo_change';

interface PromoLineButtonProps {
  sport: string;
  /** The key that the promoted line shares with the usual one. */
  lineGroupId: string;
  isSelected?: boolean;
  isSmall?: boolean;
  isLarge?: boolean;
  noBorder?: boolean;
  /** Only the badge. */
  hideStats?: boolean;
  discountTextColor?: string;
  customBorderColor?: string;
  customBackgroundColor?: string;
}

const SPORTS_IN_FULL = ['mlb', 'nhl'];
const { gameId: THEMED_GAME, iconTextWrapperStyle, ...themedBadge } = PROMO_LINE_THEME_DATA;

/** Badge → its size, and that of its texts: percentage, sign and word; an increase has longer ones. */
const BADGES = {
  large: { size: 40, off: [12, 10, 9], more: [9, 10, 9] },
  middle: { size: 32, off: [9, 9, 8], more: [7, 7, 7] },
  small: { size: 24, off: [7, 7, 7], more: [6, 6, 6] },
} as const;

/** A line on better terms: the usual value, the one that holds, and how much that is. Takes no touch. */
export function PromoLineButton(props: PromoLineButtonProps) {
  const { sport, lineGroupId, isSelected, noBorder } = props;
  const styles = themed.useThemedStyles();
  const { salmon } = useAppTheme();
  const { data: pair } = PicksService.Hooks.usePromoLineGroup(sport, lineGroupId);
  if (!pair?.original?.options[0] || !pair.promo?.options[0]) return null;

  const { outcomeValue: usual = 0, wagerType } = getFlattenedLineGroupInfo(pair.original);
  const { outcomeValue: promoted = 0 } = getFlattenedLineGroupInfo(pair.promo);
  const getLabel = SPORTS_IN_FULL.includes(sport)
    ? getFullLabelFromWagerType
    : getShortLabelFromWagerType;
  const fill = noBorder ? undefined : (props.customBackgroundColor ?? FILL);
  return (
    <FixedTextSize>
      <Row style={noBorder ? styles.wideIndent : styles.indent}>
        {!props.hideStats && (
          <View
            style={[
              styles.pill,
              noBorder ? styles.bare : { borderColor: props.customBorderColor ?? salmon },
              props.isLarge && styles.besideLarge,
              { backgroundColor: isSelected ? salmon : fill },
            ]}
          >
            <Row style={styles.values}>
              <AppText style={styles.usual}>{usual}</AppText>
              <AppText style={[styles.promoted, noBorder && styles.smaller]}>{promoted}</AppText>
            </Row>
            <AppText numberOfLines={1} style={styles.label}>
              {getLabel(sport, wagerType)}
            </AppText>
          </View>
        )}
        <Badge
          {...props}
          isThemed={pair.original.game_id === THEMED_GAME}
          usual={usual}
          promoted={promoted}
        />
      </Row>
    </FixedTextSize>
  );
}

interface BadgeProps extends PromoLineButtonProps {
  usual: number;
  promoted: number;
  isThemed: boolean;
}

function Badge({ usual, promoted, isThemed, isSmall, isLarge, ...props }: BadgeProps) {
  const styles = themed.useThemedStyles();
  const { percent, isMore } = getPromoChange(usual, promoted);
  const kind = isSmall ? 'small' : isLarge || isThemed ? 'large' : 'middle';
  const { size, off, more } = BADGES[kind];
  const [percentSize, signSize, wordSize] = isMore ? more : off;
  const hasOwnText = isThemed && !isSmall;
  const color = hasOwnText ? themedBadge.iconTextColor : (props.discountTextColor ?? TEXT);
  const word = isMore ? 'MORE*' : 'OFF*';
  return (
    <View style={[styles.badge, props.hideStats && styles.alone, { width: size, height: size }]}>
      <Picture size={size} source={isThemed ? themedBadge.icon : AppImages.discount_badge_orange} />
      <Center style={[styles.badgeText, hasOwnText && iconTextWrapperStyle]}>
        <AppText style={[styles.percent, { color, fontSize: percentSize }]}>
          {percent}
          <AppText inheritStyles style={{ fontSize: signSize }}>
            %
          </AppText>
        </AppText>
        <AppText style={[styles.percent, { color, fontSize: wordSize }]}>
          {isSmall ? ' ' : word}
        </AppText>
      </Center>
    </View>
  );
}

const TEXT = '#252942';
const FILL = '#606f8c50';

const themed = createThemedStyleSheet((theme) => ({
  indent: { paddingLeft: 16 },
  wideIndent: { paddingLeft: 24 },
  pill: {
    height: 40,
    justifyContent: 'center',
    paddingLeft: 20,
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 24,
  },
  besideLarge: { paddingLeft: 28 },
  bare: { alignItems: 'flex-end', paddingRight: 0, borderWidth: 0 },
  values: { alignItems: 'baseline', justifyContent: 'center', gap: 4 },
  usual: {
    ...Fonts.Styles.Body3Bold,
    fontVariant: ['tabular-nums'],
    textDecorationLine: 'line-through',
    color: theme.lavender,
  },
  promoted: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 18,
    lineHeight: 21,
    fontVariant: ['tabular-nums'],
    color: theme.gray100,
  },
  smaller: { fontSize: 17 },
  label: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 9,
    lineHeight: 11,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: theme.gray100,
  },
  badge: { position: 'absolute', left: 0 },
  alone: { position: 'relative' },
  badgeText: { position: 'absolute', inset: 0 },
  percent: { fontFamily: Fonts.INTER_BLACK, lineHeight: 12, textAlign: 'center' },
}));
