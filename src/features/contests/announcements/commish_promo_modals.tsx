/*
 * Shows three promotions with one sheet. Each exported modal hands OfferSheet a constant that
 * holds the texts, the names of the pictures, the destination of the button and the two actions
 * that record the promotion. The sheet dispatches the first action as it opens, and the second too
 * if the start of the app brought it up. Its button reports the offer's flag, closes the sheet and
 * then navigates.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { commissionerImages } from '@/assets/catalogues/changelog';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppDispatch } from '@/core/store';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { navigateMain } from '@/navigation';
import {
  setHasSeenPromoNflCommish100,
  setHasSeenPromoNflCommish100Popup,
  setHasSeenPromoNflMember10,
  setHasSeenPromoNflMember10Popup,
  setHasSeenPromoNflWinner100,
  setHasSeenPromoNflWinner100Popup,
} from '@/state/native_popup';
import { CloseIconButton, GradientButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { Picture } from '@/ui/images';
import { Row, SafeAreaBottomContainer } from '@/ui/layout';
import { closeThen } from '@/ui/sheets';
import { AppText, AutoShrinkText, BALANCED } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

interface SheetProps {
  onClose: () => void;
  /** The start has opened it: it must not come back by itself. */
  setShowedPopup?: boolean;
}

/**
 * Everything in which the promotions differ. Both action creators are typed after the
 * commissioner's, so those of another offer must be callable in the same way. Pictures are limited
 * to the keys of commissionerImages, which lets the compiler catch a wrong name.
 */
interface Offer {
  flag: string;
  title: string;
  text: string;
  rules: readonly { picture: keyof typeof commissionerImages; title: string; text: string }[];
  button: string;
  go: () => void;
  noteSeen: typeof setHasSeenPromoNflCommish100;
  notePopup: typeof setHasSeenPromoNflCommish100Popup;
}

/**
 * Shared by the two offers for people who already play in a league.
 */
const openLeagues = () => navigateMain('FantasyTab');

/**
 * The titles of the rules serve as React keys in the sheet, so they must differ within an offer.
 * The same holds for the two offers below.
 */
const COMMISSIONER: Offer = {
  flag: 'promo_nfl_commish_100_v2',
  title: '$100 for commissioners',
  text: 'A league lives by whoever runs it. Bring yours through the season, and the next pizza is on us.',
  rules: [
    { picture: 'league', title: 'RUN', text: 'Be the commissioner of a football league.' },
    { picture: 'people', title: 'FILL', text: 'Have a manager for every team before the draft.' },
    { picture: 'prize', title: '$100', text: 'Your name goes into the draw for the prize.' },
  ],
  button: 'START A LEAGUE',
  // Leads straight to creating a league, while the other offers lead to the tab with the leagues.
  go: () => navigateMain('CreateFantasyModal'),
  noteSeen: setHasSeenPromoNflCommish100,
  notePopup: setHasSeenPromoNflCommish100Popup,
};

/**
 * The flag is what the analytics receive on a press, so changing it splits the counts of this
 * promotion.
 */
const WINNER: Offer = {
  flag: 'promo_nfl_winner_100_v2',
  title: '$100 for champions',
  text: 'There is more to win this season than the right to talk about it until the next one.',
  rules: [
    { picture: 'league', title: 'PLAY', text: 'Be in a football league that plays to the end.' },
    { picture: 'trophy', title: 'WIN', text: 'Take its title.' },
    { picture: 'prize', title: '$100', text: 'Your name goes into the draw for the prize.' },
  ],
  button: 'TO MY LEAGUES',
  go: openLeagues,
  noteSeen: setHasSeenPromoNflWinner100,
  notePopup: setHasSeenPromoNflWinner100Popup,
};

/**
 * Has its own pair of actions like the others, so having seen one promotion doesn't mark another
 * as seen.
 */
const MEMBER: Offer = {
  flag: 'promo_nfl_member_10_v2',
  title: '$10 for your league',
  text: 'It takes everybody to make a season. This one is for all who play.',
  rules: [
    { picture: 'league', title: 'PLAY', text: 'Be a member of a football league.' },
    { picture: 'people', title: 'SET', text: 'Set your lineup every week.' },
    { picture: 'prize', title: '$10', text: 'Your name goes into the draw for the prize.' },
  ],
  button: 'TO MY LEAGUES',
  go: openLeagues,
  noteSeen: setHasSeenPromoNflMember10,
  notePopup: setHasSeenPromoNflMember10Popup,
};

/**
 * The offer is a constant outside the component. Its identity stays the same between renders, and
 * the effect in OfferSheet, which depends on it, doesn't run again for that reason. An offer
 * written inline here would record the promotion on each render.
 */
export const CommishPromoModal = (props: SheetProps) => (
  <OfferSheet {...props} offer={COMMISSIONER} />
);
export const CommishPromoWinner100Modal = (props: SheetProps) => (
  <OfferSheet {...props} offer={WINNER} />
);
export const CommishPromoMember10Modal = (props: SheetProps) => (
  <OfferSheet {...props} offer={MEMBER} />
);

/**
 * The one layout behind all three modals: the header and the button stay in place while the text,
 * rules and terms scroll between them.
 */
function OfferSheet({ offer, onClose, setShowedPopup }: SheetProps & { offer: Offer }) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  // Records the promotion on opening and not on closing, so it counts as seen even if the app is
  // ended while the sheet is up. The popup action is left out when the user opened the sheet
  // himself.
  useEffect(() => {
    dispatch(offer.noteSeen());
    if (setShowedPopup) dispatch(offer.notePopup());
  }, [dispatch, offer, setShowedPopup]);

  // The press is reported before the sheet starts to close. Navigation is handed to closeThen with
  // a delay of 100 instead of being called here, so it follows the closing and doesn't run into
  // it.
  const go = () => {
    AnalyticsTracker.trackPressedPromo(offer.flag);
    closeThen(onClose, offer.go, 100);
  };
  // The empty view at the left is as wide as the close button, 40 each, which keeps the heading in
  // the middle of the sheet.
  return (
    <SafeAreaBottomContainer style={styles.sheet}>
      <Row style={styles.header}>
        <View style={styles.side} />
        <AutoShrinkText role="heading" style={styles.heading} text={offer.title} />
        <CloseIconButton color={primaryText} onPress={onClose} size={24} style={styles.side} />
      </Row>
      <DragScrollView contentContainerStyle={styles.content}>
        <AppText {...BALANCED} style={styles.text}>
          {offer.text}
        </AppText>
        {offer.rules.map(({ picture, title, text }) => (
          <View key={title} style={styles.rule}>
            <View style={styles.ruleImage}>
              <Picture size={36} source={commissionerImages[picture]} />
            </View>
            <AppText style={styles.ruleTitle}>{title}</AppText>
            <AppText style={styles.ruleText}>{text}</AppText>
          </View>
        ))}
        <AppText style={styles.terms}>
          <AppText inheritStyles style={styles.strong}>
            No purchase necessary.
          </AppText>
          {' Age, state and other restrictions apply. See the '}
          <AppText
            inheritStyles
            onPress={() => presentIntercomContent(IntercomArticles.CONTEST_TERMS)}
            role="link"
            style={styles.link}
          >
            terms
          </AppText>
          .
        </AppText>
      </DragScrollView>
      <View style={styles.footer}>
        <GradientButton onPress={go} text={offer.button} />
      </View>
    </SafeAreaBottomContainer>
  );
}

/**
 * The picture of a rule sits in the margin at its left: the rule is moved in by 40 and the picture
 * back out by 40. It is 36 wide and the words begin at 40 + 12 = 52, which leaves 16 between them.
 * The sheet may shrink, so that on a low screen the middle scrolls and the button stays in view.
 */
const themed = createThemedStyleSheet((theme) => ({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  header: { height: 60, paddingTop: 8, paddingHorizontal: 8 },
  side: { width: 40 },
  heading: {
    flex: 1,
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 20,
    textAlign: 'center',
    color: theme.primaryText,
  },
  content: { gap: 20, paddingTop: 4, paddingBottom: 16, paddingHorizontal: 24 },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, textAlign: 'center', color: theme.secondaryText },
  rule: { marginLeft: 40, paddingLeft: 12 },
  ruleImage: { position: 'absolute', top: 4, left: -40, width: 50 },
  ruleTitle: {
    fontFamily: Fonts.INTER_BLACK,
    fontSize: 24,
    lineHeight: 30,
    color: theme.primaryText,
  },
  ruleText: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  terms: { ...Fonts.Styles.Body3, fontSize: 15, lineHeight: 20, color: theme.secondaryText },
  strong: { fontFamily: Fonts.INTER_BOLD },
  link: { textDecorationLine: 'underline' },
  footer: { paddingVertical: 10, paddingHorizontal: 24 },
}));
