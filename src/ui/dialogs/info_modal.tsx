/*
 * Draws a card that explains one term of the wallet, with the texts picked from a fixed table by
 * `type`. Each paragraph is cut at its stars into plain and bold pieces as it is drawn. The term
 * for uncleared funds also gets a made-up deposit beneath its texts, to show where the date
 * stands. The card holds no state, and closing is left to whoever shows it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { CloseIconButton } from '../buttons';
import { DragScrollView } from '../drag';
import { Icon } from '../icons';
import { SafeAreaBottomContainer } from '../layout';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';

/** What stands between stars is bold. */
const TERMS = {
  wallet_playthrough_credit: {
    title: 'Playthrough Credit',
    paragraphs: [
      'Playthrough credit are promotional and bonus cash that cannot be withdrawn, and can only be used for contests.',
      'All rewards and winnings from contests are redeemable for real cash.',
    ],
  },
  wallet_uncleared_funds: {
    title: 'Uncleared Funds',
    paragraphs: [
      'Credit card and Apple Pay payments typically clear the fastest, often immediately or same-day.',
      'Bank deposits take *7 days to clear for withdrawal*, but sometimes more. Deposited funds can typically be used immediately, but it and any subsequent transactions cannot be withdrawn until cleared.',
      "View a deposit's *clear-by date* in transactions:",
    ],
  },
  wallet_withdrawable_balance: {
    title: 'Withdrawable Balance',
    paragraphs: [
      'Withdrawable balance may differ from your total balance, as part of your total balance may not have cleared or is play-through credit.',
      'Deposited funds and subsequent transactions can take 7 days, and occasionally longer, to clear before they may be withdrawn. Review balance in your wallet.',
      'Promotional and bonus cash *cannot* be withdrawn, and can only be used for contests. All rewards from contests are redeemable for real cash.',
    ],
  },
};

/** Explains a term of the wallet. */
export function InfoModal({ type, onClose }: { type: keyof typeof TERMS; onClose: () => void }) {
  // A `type` that is not in the table, which the compiler can't rule out for values from outside,
  // gives a card with no title and no text that can still be closed.
  const { title, paragraphs } = TERMS[type] ?? { title: '', paragraphs: [] };
  // Splitting at the stars puts the bold pieces at odd places: 'take *7 days*, but' gives 'take ',
  // '7 days' and ', but', of which number 1 is bold. Stars must come in pairs, or the rest of the
  // paragraph turns bold. The texts serve as keys, so no two paragraphs of a term, and no two
  // pieces of a paragraph, may be the same. The sample comes after the last paragraph, which for
  // uncleared funds ends in a colon and leads up to it.
  return (
    <SafeAreaBottomContainer style={styles.shrinks}>
      <LinearGradient
        colors={['rgb(118, 71, 140)', 'rgb(78, 37, 140)']}
        end={{ x: 1, y: 1 }}
        start={{ x: 0, y: 0 }}
        style={[styles.shrinks, styles.card]}
      >
        <View style={styles.row}>
          <Icon color="#ffffff" name="information-circle-outline" />
          <AppText role="heading" style={styles.title}>
            {title}
          </AppText>
          <CloseIconButton color="#A1B4CA" onPress={onClose} size={20} style={styles.close} />
        </View>
        <DragScrollView contentContainerStyle={styles.paragraphs}>
          {paragraphs.map((paragraph) => (
            <AppText key={paragraph} style={styles.text}>
              {paragraph.split('*').map((piece, index) => (
                <AppText inheritStyles key={piece} style={index % 2 === 1 && styles.bold}>
                  {piece}
                </AppText>
              ))}
            </AppText>
          ))}
          {type === 'wallet_uncleared_funds' && <SampleDeposit />}
        </DragScrollView>
      </LinearGradient>
    </SafeAreaBottomContainer>
  );
}

/**
 * The row counts as a single picture for screen readers, which read its label in place of the
 * texts inside. Otherwise the sample amount and date could be taken for a deposit of the user's
 * own.
 */
const SampleDeposit = () => (
  <View
    accessible
    aria-label="A deposit, with its clear-by date beneath"
    role="img"
    style={[styles.row, styles.deposit]}
  >
    <Icon color={ColorsV2.APP_LIGHT_GREY_BLUE} name="business" />
    <View style={styles.depositTexts}>
      <AppText style={[styles.text, styles.bold]}>Bank deposit</AppText>
      <AppText color={ColorsV2.APP_ORANGE} style={styles.text}>
        Clears by Sep 21
      </AppText>
    </View>
    <AppText color={ColorsV2.APP_VERY_LIGHT_GREEN} style={[styles.text, styles.bold]}>
      +$50.00
    </AppText>
  </View>
);

/**
 * `shrinks` is on both the outer container and the card, because views don't shrink by default in
 * React Native: without it a long text would push the card past the space it has instead of
 * scrolling. The deposit gets its height from its width, so 343 wide gives 82 high.
 */
const styles = StyleSheet.create({
  shrinks: { flexShrink: 1 },
  card: { margin: 16, padding: 15, gap: 12, borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...Fonts.Styles.Title, flex: 1, color: '#ffffff' },
  close: { minWidth: 32, minHeight: 32, backgroundColor: '#7144A190' },
  paragraphs: { gap: 18 },
  text: { fontSize: 14, lineHeight: 18, color: ColorsV2.APP_GREY_200 },
  bold: { fontFamily: Fonts.INTER_BOLD },
  deposit: {
    aspectRatio: 686 / 164,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: ColorsV2.APP_DARK,
  },
  depositTexts: { flex: 1, gap: 2 },
});
