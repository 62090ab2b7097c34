/*
 * Builds the tutorial's slides once, when the module loads, and hands out a list of them by
 * experience. Each slide pairs a picture with a function that renders its text from pieces, plain
 * or bold, and perhaps a gem at the end.
 */
import { View } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import type { TutorialPage } from '@/features/tutorials';
import { BettingTier, getBettingAmountMinimum } from '@/rules/picks';
import { Icon } from '@/ui/icons';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/**
 * A strong piece is keyed by its own words, so the same strong words may not occur twice in one
 * slide.
 */
type Piece = string | { strong: string };

/** A slide's text, of which some words stand out. */
function Description({ pieces, hasGem }: { pieces: readonly Piece[]; hasGem?: boolean }) {
  const { lilac } = useAppTheme();
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.place}>
      <AppText style={styles.text}>
        {pieces.map((piece) =>
          typeof piece === 'string' ? (
            piece
          ) : (
            <AppText inheritStyles key={piece.strong} style={styles.strong}>
              {piece.strong}
            </AppText>
          ),
        )}
        {hasGem && <Icon color={lilac} name="diamond" size={16} />}
      </AppText>
    </View>
  );
}

const slide = (
  imageSource: TutorialPage['imageSource'],
  pieces: readonly Piece[],
  hasGem?: boolean,
): TutorialPage => ({
  imageSource,
  // Returns an element rather than text, because theme and styles come from hooks, which can't run
  // while the module loads.
  renderDescription: () => <Description hasGem={hasGem} pieces={pieces} />,
});

/**
 * Two decimals, so a minimum of 1 reads "1.00".
 */
const leastAmount = getBettingAmountMinimum(BettingTier.BP).toFixed(2);

const CHOOSE = slide(picksImages.tutorial_choose, [
  'Select more or less on 2+ players\nand win up to 100x your money!',
]);
const WIN = slide(picksImages.tutorial_win, [
  'Win real cash if all your picks are correct. Tavolen provides fast payouts and 24/7 support.',
]);
/**
 * The spaces within the strong piece separate it from its neighbours, as pieces are joined with
 * nothing between them.
 */
const BEGINNERS = slide(picksImages.tutorial_beginners, [
  'For your first 50 contests, you’ll have exclusive access to',
  { strong: ` $${leastAmount} contests ` },
  'only for beginners!',
]);
/**
 * The text ends in a space because the gem follows directly in the same line.
 */
const EXPERTS = slide(
  picksImages.tutorial_experts,
  [
    'Players who have entered 1,000+ contests ',
    { strong: 'OR' },
    ' won 3+ contests of $1,000+ are identified as highly experienced with a special gem ',
  ],
  true,
);

/**
 * Beginners get one slide more, third of four; the others are shared.
 */
export const listTutorialSlides = (isBeginner: boolean): readonly TutorialPage[] =>
  isBeginner ? [CHOOSE, WIN, BEGINNERS, EXPERTS] : [CHOOSE, WIN, EXPERTS];

const themed = createThemedStyleSheet((theme) => ({
  place: { minHeight: 72, justifyContent: 'center', paddingHorizontal: 24 },
  text: { ...Fonts.Styles.Body2, textAlign: 'center', color: theme.gray100 },
  strong: { fontFamily: Fonts.INTER_BOLD, color: theme.white },
}));
