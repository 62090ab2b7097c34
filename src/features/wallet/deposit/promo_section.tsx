import { View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { DepositMatchPromoBanner } from '@/features/contests/promotions/deposit_match_promo_banner';
import type { DepositMatch } from '@/features/contests/promotions/find_deposit_match';
import { formatMoney, getPromoCap } from '@/rules/wallet';
import type { PromoDetail } from '@/state/dfs';
import { CloseIconButton, Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { LabelTooltip } from '@/ui/inputs/label_tooltip';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface PromoSectionProps {
  promo?: Partial<PromoDetail>;
  depositMatch: DepositMatch | null;
  onSelectPromo: (promo: PromoDetail) => void;
  onClearPromo: () => void;
}

/** In dollars, where the promotion doesn't say. */
const REFERRAL_BONUS = 10;

const NO_EXTRAS = { date: '', isFTD: false, hasAffiliateRedeemCode: false };

const PLAYTHROUGH =
  'For this promo, the full deposit (initial deposit and any bonus credits) won’t be withdrawable until played through.';

/** What the promotion brings, a line each; nothing for those that come without a match. */
function describePromo(promo: Partial<PromoDetail>): string[] {
  const { type, promoId, amount } = promo;
  if (type === 'refer_a_friend_deposit') {
    const bonus = formatMoney(amount || REFERRAL_BONUS);
    return [`New VUZER User Bonus - ${bonus}`, promoId ?? ''];
  }
  const cap = getPromoCap(promo);
  return cap ? [`1:1 Deposit Match – up to ${formatMoney(cap)} (${promoId})`] : [];
}

/** The promotion that goes with the deposit, or the way to one. */
export function PromoSection({ promo, depositMatch, ...props }: PromoSectionProps) {
  const { onSelectPromo, onClearPromo } = props;
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const enterCode = () =>
    openGlobalModal({
      modal: 'wallet_promo_code_entry',
      modalParams: { onUpdatePromo: onSelectPromo },
    });

  if (!promo?.type) {
    return (
      <>
        <DepositMatchPromoBanner
          disableClose
          found={depositMatch}
          onPress={(promoId, type, amount) =>
            onSelectPromo({ ...NO_EXTRAS, promoId, type, amount })
          }
        />
        <Touchable onPress={enterCode} style={[styles.box, styles.empty]}>
          <Icon color={theme.mint} name="add-circle" size={32} />
          <AppText style={styles.title}>Add promo code</AppText>
        </Touchable>
      </>
    );
  }
  const lines = describePromo(promo);
  return (
    <View style={[styles.box, styles.applied]}>
      <Icon color={theme.green} name="gift" size={32} />
      <View style={styles.texts}>
        {lines.length > 0 ? (
          <View style={styles.heading}>
            <AppText style={styles.title}>Promotions</AppText>
            <LabelTooltip
              tooltipContent={<AppText style={styles.note}>{PLAYTHROUGH}</AppText>}
              tooltipHeight={112}
            />
          </View>
        ) : (
          <AppText style={styles.title}>{promo.promoId}</AppText>
        )}
        {lines.map((line) => (
          <AppText key={line} style={styles.line}>
            {line}
          </AppText>
        ))}
        {promo.hasAffiliateRedeemCode && (
          <AppText style={styles.line}>Deposit and receive a redemption code afterwards.</AppText>
        )}
      </View>
      <CloseIconButton
        color={theme.secondaryText}
        onPress={onClearPromo}
        size={20}
        style={styles.close}
      />
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
  },
  empty: { borderWidth: 2, borderStyle: 'dashed', borderColor: theme.gray600 },
  applied: { paddingRight: 44, backgroundColor: theme.backgroundCard },
  texts: { flex: 1, gap: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  line: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  note: { ...Fonts.Styles.Body3, padding: 12, lineHeight: 16, color: theme.white },
  close: { position: 'absolute', top: 8, right: 0 },
}));
