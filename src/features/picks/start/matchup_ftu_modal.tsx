/*
 * Renders a sheet of four swipeable explanatory pages with dots and round buttons below. One index
 * in local state ties them together: a swipe, the back button and the next button all set it, and
 * the carousel and the dots read it. The sport of the given league decides which pictures are
 * taken. Opening the sheet is enough to mark the tutorial as completed in the store, while closing
 * it is left to the caller through onClose.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { picksImages } from '@/assets/catalogues/picks';
import { isBasketball } from '@/constants/sports';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setHasCompletedSquadTutorial } from '@/state/native_popup';
import { RoundIconButton } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture, type PictureSource } from '@/ui/images';
import { PageCarousel, PageDots } from '@/ui/onboarding';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface MatchupFtuModalProps {
  /** The squad or league that it is opened from. */
  leagueId?: string;
  /**
   * Called from the button of the last page only; the sheet has no other way out of its own.
   */
  onClose: () => void;
}

interface Page {
  small?: string;
  /**
   * Also serves as the React key of the page, so no two pages may begin with the same line.
   */
  first: string;
  second?: string;
  picture: PictureSource;
  /**
   * Taken for basketball leagues. A page without it, such as the one about contests, shows its
   * general picture there too.
   */
  basketball?: PictureSource;
}

/**
 * The order here is the order on screen. The number of dots and the place of the closing button
 * follow from the length, so a page can be added or removed without further changes.
 */
const PAGES: readonly Page[] = [
  {
    small: "1ST TIME? HERE'S HOW IT WORKS...",
    first: 'Pick 2+ players!',
    picture: picksImages.explain_players,
    basketball: picksImages.explain_players_nba,
  },
  {
    first: 'Predict over or under',
    second: 'for your players',
    picture: picksImages.explain_sides,
    basketball: picksImages.explain_sides_nba,
  },
  {
    first: 'Choose a contest –',
    second: 'starting as low as $1!',
    picture: picksImages.explain_contest,
  },
  {
    first: 'Win real cash',
    second: 'when you predict correctly!',
    picture: picksImages.explain_cash,
    basketball: picksImages.explain_cash_nba,
  },
];

/** How picks work, in four pages. */
export function MatchupFtuModal({ leagueId = '', onClose }: MatchupFtuModalProps) {
  const dispatch = useAppDispatch();
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const { width } = useAppWindowDimensions();
  const [index, setIndex] = useState(0);
  const hasCompleted = useAppSelector(({ nativePopup }) => nativePopup.hasCompletedSquadTutorial);
  // A league that isn't in the map gives undefined here instead of an error.
  const sport = useAppSelector(({ league }) => league.leaguesMap[leagueId]?.sport);
  // Runs on mount, not at the last page, so a sheet that is closed early counts as seen too. Once
  // the flag is set the effect runs again, and the check keeps it from dispatching a second time.
  useEffect(() => {
    if (!hasCompleted) dispatch(setHasCompletedSquadTutorial());
  }, [dispatch, hasCompleted]);

  // With four pages this is index 3. There the next button turns into a checkmark and closes the
  // sheet, so it can't push the index past the end; the back button is missing at index 0, so that
  // one can't go below the start.
  const isLast = index === PAGES.length - 1;
  return (
    <View style={styles.sheet}>
      <PageCarousel index={index} onIndexChange={setIndex} style={styles.pages} width={width}>
        {PAGES.map(({ small, first, second, picture, basketball }) => (
          <View key={first} style={styles.page}>
            {small && <AppText style={styles.small}>{small}</AppText>}
            <AppText accessibilityRole="header" style={styles.headline}>
              {first}
            </AppText>
            {second && <AppText style={styles.headline}>{second}</AppText>}
            <Picture
              contentFit="contain"
              source={(isBasketball(sport) && basketball) || picture}
              style={styles.picture}
            />
          </View>
        ))}
      </PageCarousel>
      <View style={styles.foot}>
        <PageDots
          color={theme.gray400}
          fillColor={theme.white}
          fillSize={20}
          index={index}
          numItems={PAGES.length}
          size={6}
          spacing={4}
        />
        <View style={styles.buttons}>
          {index > 0 && (
            <RoundIconButton
              gradient={theme.gradients.gray}
              height={48}
              onPress={() => setIndex(index - 1)}
              shadowHeight={0}
              showBackArrow
            />
          )}
          <RoundIconButton
            gradient={theme.gradients.lilac}
            accessibilityLabel={isLast ? 'Done' : undefined}
            height={48}
            renderIcon={
              isLast ? () => <Icon color={theme.dark} name="checkmark" size={24} /> : undefined
            }
            onPress={() => (isLast ? onClose() : setIndex(index + 1))}
            shadowHeight={0}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * At its full height of 475 the sheet gives 88 to the foot and the remaining 387 to the pages,
 * which take whatever is left when it shrinks.
 */
const themed = createThemedStyleSheet((theme) => ({
  sheet: {
    height: 475,
    // Its buttons stay in sight in a low window.
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  pages: { flex: 1 },
  page: { flexGrow: 1, alignItems: 'center', gap: 4, paddingTop: 40, paddingHorizontal: 24 },
  small: { ...Fonts.Styles.Overline, marginBottom: 8, color: theme.secondaryText },
  headline: { ...Fonts.Styles.H4, textAlign: 'center', color: theme.primaryText },
  picture: { width: '100%', maxWidth: 375, height: 200, marginTop: 24 },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 88,
    paddingHorizontal: 24,
  },
  buttons: { flexDirection: 'row', gap: 12 },
}));
