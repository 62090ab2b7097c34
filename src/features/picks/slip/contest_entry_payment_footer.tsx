import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { WalletBalanceText } from '@/features/wallet/balance/wallet_balance_text';
import {
  getBettingAmountMaximum,
  getBettingAmountPresets,
  MAX_PAYOUT,
  PARLAY_TYPES,
} from '@/rules/picks';
import { formatMoney, toCents } from '@/rules/wallet';
import { useWalletBalance } from '@/state/wallet';
import { Icon } from '@/ui/icons';
import { HorizontalSelectGroup } from '@/ui/options';
import { SwipeModal } from '@/ui/sheets';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, toLegible, useAppTheme } from '@/ui/theme';
import { PicksTooltipSequenceNumber, SequentialTabTooltip, Tooltip } from '@/ui/tooltips';
import {
  BORDER_COLOR,
  ContestEntryCardFrame,
  DARK_BACKGROUND_COLOR,
} from '../entries/contest_entry_card_frame';
import { formatMultiplier } from '../format_multiplier';
import { PicksService } from '../lines/picks_service';
import { entrySlip, type Slip } from './entry_slip';
import { useSlip } from './slip_context';
import { SquadCustomAmountModal } from './squad_custom_amount_modal';
import { priceSlip, useSlipLines } from './use_slip_lines';

const OTHER = 'OTHER';
const readAmount = ({ wagerAmount }: Slip) => wagerAmount;
const readRecent = ({ recentWagerAmounts }: Slip) => recentWagerAmounts;
const readSetter = ({ setSlipState }: Slip) => setSlipState;

export const toAmount = (text: string) => Number.parseFloat(text) || 0;

/** What the entry costs, and what it would pay. */
export function ContestEntryPaymentFooter({ onOtherAmount }: { onOtherAmount: () => void }) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const lines = useSlipLines();
  const text = useSlip(readAmount);
  const amount = toAmount(text);
  const { multiplier, payout } = priceSlip(lines, amount);
  const balance = useWalletBalance();
  const missing = balance === undefined ? 0 : (toCents(amount) - toCents(balance)) / 100;

  return (
    <ContestEntryCardFrame.Footer style={styles.footer}>
      <View style={styles.row}>
        <AppText style={styles.title}>Entry Amount</AppText>
        <View style={styles.balance}>
          <AppText style={styles.quiet}>Current Balance: </AppText>
          <WalletBalanceText
            symbolColor={theme.primaryText}
            symbolStyle={styles.money}
            textStyle={styles.money}
            type="USD"
          />
        </View>
      </View>
      <AmountSelector
        amount={amount}
        isOverBalance={missing > 0}
        onOther={onOtherAmount}
        text={text}
      />
      {missing > 0 && (
        <View style={styles.warning}>
          <Icon color={theme.yellow} name="alert-circle" size={18} />
          <AppText style={styles.exceeds}>
            {'Selected amount exceeds balance by'}
            <AppText inheritStyles style={styles.strong}>
              {` ${formatMoney(missing, { decimals: 'always' })}`}
            </AppText>
          </AppText>
        </View>
      )}
      <View style={styles.row}>
        <Tooltip
          accessibilityLabel="About the multiplier"
          height={142}
          tooltipContent={<MultiplierWords />}
          tooltipPlacement="top"
          tooltipTitle="Multiplier"
          useModalTooltipWrapper
          width={260}
        >
          <Label text="Multiplier" />
        </Tooltip>
        <AppText style={styles.multiplier}>{formatMultiplier(multiplier)}</AppText>
      </View>
      <View style={styles.row}>
        <SequentialTabTooltip
          accessibilityLabel="About the potential payout"
          allowForceOpen
          delay={750}
          height={108}
          tooltipKey="picks"
          tooltipPlacement="top"
          tooltipSequenceNumber={PicksTooltipSequenceNumber.PotentialPayout}
          tooltipText="Win the total payout if you get all the picks in your contest correct, this includes your entry amount"
          tooltipTitle="Potential Payout"
          useModalTooltipWrapper
          width={260}
        >
          <Label text="Potential Payout" />
        </SequentialTabTooltip>
        <AppText numberOfLines={1} style={styles.payout}>
          {formatMoney(payout)}
        </AppText>
      </View>
    </ContestEntryCardFrame.Footer>
  );
}

function Label({ text }: { text: string }) {
  const { secondaryText } = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.label}>
      <AppText style={styles.words}>{text}</AppText>
      <Icon color={secondaryText} name="information-circle-outline" size={16} />
    </View>
  );
}

function MultiplierWords() {
  const styles = themed.useThemedStyles();
  return (
    <AppText style={styles.quiet}>
      {'The multiplier is used to calculate your potential payout and is capped at 100x.\n\nRead '}
      <AppText
        accessibilityRole="link"
        inheritStyles
        onPress={() => presentIntercomContent(IntercomArticles.GAME_RULES)}
        style={styles.link}
      >
        game rules
      </AppText>
      {' for more details.'}
    </AppText>
  );
}

interface SelectorProps {
  text: string;
  amount: number;
  isOverBalance: boolean;
  onOther: () => void;
}

/** The usual amounts, and a way to any other. */
function AmountSelector({ text, amount, isOverBalance, onOther }: SelectorProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const setSlipState = useSlip(readSetter);
  const recent = useSlip(readRecent);
  const tier = useAppSelector(({ auth }) => auth.user?.metadata?.betting_tier);
  const lines = useSlipLines();
  const { data: promotions } = PicksService.Hooks.useMyPromoLinesMap();

  const groups = lines.map(({ latest, held }) => latest ?? held);
  const isTooHigh = amount > getBettingAmountMaximum(PARLAY_TYPES.ALL_IN, groups, promotions);
  const presets = getBettingAmountPresets(tier, recent);
  const isPreset = presets.includes(amount);
  const nameOf = (preset: number | string) => {
    if (preset !== OTHER) return `$${preset}`;
    return isPreset || !text ? OTHER : `$${text}`;
  };
  const choose = (value: string) => {
    // The entry that is being placed costs what the button said.
    if (entrySlip.attempt.phase !== 'idle') return;
    if (value === OTHER) onOther();
    else setSlipState({ wagerAmount: value });
  };

  return (
    <FixedTextSize>
      <View style={[styles.selector, isOverBalance && { borderColor: theme.lilac }]}>
        <HorizontalSelectGroup
          contentContainerStyle={styles.options}
          itemHeight={36}
          itemMinWidth={0}
          itemSelectedBackgroundColor={isTooHigh ? theme.red : theme.lilac}
          itemSelectedBorderColor="transparent"
          items={presets.map((preset) => ({ value: String(preset), name: nameOf(preset) }))}
          itemStyle={styles.option}
          label="Entry Amount"
          onSelected={choose}
          selectedTitleStyle={{ color: isTooHigh ? theme.white : theme.dark }}
          selectedValue={isPreset ? String(amount) : (text && OTHER) || undefined}
          titleStyle={styles.amount}
        />
      </View>
    </FixedTextSize>
  );
}

/** Stands beside the footer, which a turn of the phone moves, and so builds anew. */
export function OtherAmountSheet({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const setSlipState = useSlip(readSetter);
  const { multiplier } = priceSlip(useSlipLines(), toAmount(useSlip(readAmount)));
  return (
    <FixedTextSize>
      <SwipeModal
        isBottomAlign
        isFluidHeight
        label="Enter custom amount"
        onClose={onClose}
        visible={visible}
      >
        <SquadCustomAmountModal
          maxPayout={MAX_PAYOUT}
          onClose={onClose}
          onUpdateCustomAmount={(value) => setSlipState({ wagerAmount: String(value) })}
          parlayOdds={multiplier}
        />
      </SwipeModal>
    </FixedTextSize>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  footer: { gap: 8, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { ...Fonts.Styles.Body2Bold, color: theme.primaryText },
  balance: { flexDirection: 'row', alignItems: 'center' },
  quiet: { ...Fonts.Styles.Body3, color: theme.gray300 },
  money: { fontFamily: Fonts.INTER_BOLD, fontSize: 12 },
  selector: {
    height: 44,
    justifyContent: 'center',
    padding: 3,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: BORDER_COLOR,
    backgroundColor: DARK_BACKGROUND_COLOR,
  },
  options: { flexGrow: 1, gap: 0 },
  option: {
    flex: 1,
    paddingHorizontal: 0,
    borderColor: 'transparent',
    backgroundColor: 'transparent',
  },
  amount: { fontSize: 13, letterSpacing: 0, fontVariant: ['tabular-nums'] },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  exceeds: { ...Fonts.Styles.Body3, flexShrink: 1, color: theme.primaryText },
  strong: { fontFamily: Fonts.INTER_BOLD },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { ...Fonts.Styles.Body2, color: theme.gray300 },
  multiplier: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    fontVariant: ['tabular-nums'],
    color: toLegible(theme.lilac, DARK_BACKGROUND_COLOR),
  },
  payout: {
    flexShrink: 1,
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 28,
    lineHeight: 32,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  link: { textDecorationLine: 'underline' },
}));
