/*
 * Holds a catalogue of advertised features and draws any one of them by name, sized from the
 * window's width. FeatureBlockView returns nothing where self-exclusion or the lite build rules
 * the block out; otherwise it stacks words, picture and extras. A press on the picture goes to the
 * block's own press function along with a leave function. Calling leave closes the sheet and then
 * navigates, while the videos ignore it and so keep the sheet open. Overlays and feet get the same
 * leave and may handle presses of their own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Drawing } from '@/assets/art/types';
import { changelogImages } from '@/assets/catalogues/changelog';
import { AnalyticsTracker } from '@/core/analytics';
import {
  BESTBALL_VIDEO,
  DAILY_DRAFTS_VIDEO,
  DYNASTY_VIDEO,
  NBA_LOCK_IN_YOUTUBE_VIDEO,
  NBA_VIDEO,
} from '@/core/config/outside_links';
import { openExternalLink } from '@/core/prompts';
import { useAppSelector } from '@/core/store';
import { IntercomArticles, presentIntercomContent } from '@/core/support';
import { navigateMain } from '@/navigation';
import { isLiteBuild } from '@/platform/device_info';
import { openOutside } from '@/platform/external_links';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';
import { GradientButton, Touchable } from '@/ui/buttons';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Center, Row } from '@/ui/layout';
import { closeThen } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

/** Closes the sheet, and goes on once it has started to leave. */
type Leave = (next: () => void, delay?: number) => void;

/**
 * What an overlay or a foot is given. Those that don't lead away from the sheet can ignore it.
 */
interface Part {
  leave: Leave;
}

/**
 * A block needs at least a picture with its label, its measures and a press. Everything else is
 * optional, and FeatureBlockView leaves out what is missing.
 */
interface FeatureBlock {
  /**
   * One of title and text is enough for the words to show. Blocks without either carry their
   * message in the picture or its overlay.
   */
  title?: string;
  text?: string;
  /** Under the picture, in place of above it. */
  isTextBelow?: boolean;
  /**
   * Cropped to fill the frame, so a picture whose proportions differ a little from the shape loses
   * its edges and isn't distorted.
   */
  picture: Drawing;
  /** What a screen reader says of the picture. */
  label: string;
  /** What the window leaves free at both sides together. */
  margins: number;
  /** Height to width. */
  shape: number;
  /**
   * Radius of the picture's corners, 12 if not given.
   */
  corners?: number;
  /**
   * Must call leave for a destination inside the app, so that the sheet closes first.
   */
  press: (leave: Leave) => void;
  /**
   * Name of the analytics event for a press on the picture. Blocks that do their own tracking, or
   * none, leave it out.
   */
  event?: string;
  /** Real money: not for whoever has excluded himself. */
  isPaid?: boolean;
  /**
   * Checked apart from isPaid: a block with both, such as hockey, is hidden as soon as either
   * condition holds.
   */
  isHiddenForLite?: boolean;
  /** Over the picture, with presses of its own. */
  Overlay?: (part: Part) => ReactNode;
  /** Below everything. */
  Foot?: (part: Part) => ReactNode;
}

/**
 * Makes a press that takes no notice of leave, so the notes are still open when the user returns
 * from the video. The promise is dropped on purpose with void.
 */
const watch = (address: string) => () => void openOutside(address);
/**
 * Uses the default delay that FeatureBlockView gives to leave.
 */
const play = (leave: Leave) => leave(() => navigateMain('PicksTab'));
/**
 * Shared by the picture and the button in its overlay, so both lead to the same screen. It waits
 * 200 where the default is 100.
 */
const createNbaLeague = (leave: Leave) =>
  leave(() => navigateMain('CreateNbaLeagueScreen', { showClose: true }), 200);
/**
 * Opens the terms without leaving the sheet.
 */
const openTerms = () => presentIntercomContent(IntercomArticles.PAID_ENTRY_CONTESTS_TERMS);

/** What the notes of a release may advertise. */
export const FEATURE_BLOCKS = {
  bestBall: {
    title: 'Best Ball is here!',
    text: 'Enjoy drafting but hate setting lineups?. With Best Ball, Tavolen will auto-start your highest scoring players each week. Turn this on in League > General settings.',
    picture: changelogImages.best_ball,
    label: 'Watch how Best Ball works',
    margins: 32,
    shape: 0.398,
    corners: 24,
    press: watch(BESTBALL_VIDEO),
    event: 'bestball_video_watch_start_changelog',
  },
  dynasty: {
    title: 'Made for Dynasty',
    text: "Thanks for playing Dynasty on Tavolen! For those of you who haven't tried year-round fantasy football, here's a video to get you up to speed.",
    picture: changelogImages.dynasty,
    label: 'Watch how Dynasty works',
    margins: 32,
    shape: 199 / 354,
    corners: 24,
    press: watch(DYNASTY_VIDEO),
    event: 'dynasty_video_watch_start_changelog',
  },
  nba: {
    title: 'Basketball is back!',
    text: 'The NBA tips off October 19th so get your leagues together! Ball is life 🏀',
    picture: changelogImages.basketball,
    label: 'Watch how basketball leagues work',
    margins: 40,
    shape: 386 / 686,
    corners: 24,
    press: watch(NBA_VIDEO),
    event: 'nba_video_watch_start_changelog',
  },
  nbaLockIn: {
    title: 'Basketball is back!',
    text: 'The NBA tips off October 24th so get your leagues together! Ball is life 🏀',
    picture: changelogImages.lock_in,
    label: 'Create a basketball league',
    margins: 48,
    shape: 374 / 700,
    press: createNbaLeague,
    event: 'nba_video_watch_start_changelog',
    Overlay: CreateLeague,
    Foot: LearnLockIn,
  },
  dailyDrafts: {
    title: 'Vadoz Urorid LIVE NOW! 👀',
    text: 'Start drafting TODAY with our new real money fantasy game! 🤑 Draft ➡️ Compete ➡️ WIN 💸! If you think your team has what it takes, you can enter into bonus contests to win even more! 😎',
    picture: changelogImages.daily_drafts,
    label: 'Watch how daily drafts work',
    margins: 32,
    shape: 386 / 686,
    corners: 24,
    press: watch(DAILY_DRAFTS_VIDEO),
    event: 'daily_drafts_watch_start_changelog',
    isPaid: true,
    Overlay: PlayMark,
  },
  mlbOverUnder: {
    picture: changelogImages.baseball_groups,
    label: 'Ready for MLB? CREATE OR FIND A GROUP',
    margins: 48,
    shape: 0.4,
    press: play,
    Overlay: ReadyForMlb,
  },
  bracketRally: {
    picture: changelogImages.bracket_rally,
    label: 'Bracket Rally',
    margins: 48,
    shape: 120 / 214,
    // The order matters: the tab is chosen first, and the screen for creating the league is opened
    // after it. Both wait inside one leave, so the sheet closes once.
    press: (leave) =>
      leave(() => {
        navigateMain('FantasyTab');
        navigateMain('CreateCbbScreen', {});
      }),
    Overlay: BracketStrip,
  },
  mlb: {
    picture: changelogImages.baseball,
    label: 'Play VUZER with baseball',
    margins: 48,
    shape: 240 / 686,
    press: play,
    isPaid: true,
    Overlay: Restricted,
  },
  dynamicPayouts: {
    title: '🔥 NEW Multiplier & MORE lines in VUZER!',
    text: 'Say goodbye to fixed payouts 👋 \n& say hello to dynamic picks! 🤯 \n\nWith dynamic payouts, there are WAY more lines available on our platform that can even bring you higher payouts! 🤑',
    isTextBelow: true,
    picture: changelogImages.dynamic_payouts,
    label: 'Play VUZER with dynamic payouts',
    margins: 48,
    shape: 240 / 686,
    press: play,
    isPaid: true,
    Foot: PayoutDetails,
  },
  hockey: {
    title: 'What the PUCK?! 🏒',
    text: 'VUZER Has Hockey 🙌 Pick ⬆️ or ⬇️ on stats like Shots, Points, Goals, and you could win up to 100X your Cash 🤑',
    isTextBelow: true,
    picture: changelogImages.hockey,
    label: 'Play VUZER with hockey',
    margins: 48,
    shape: 386 / 686,
    press: play,
    isPaid: true,
    isHiddenForLite: true,
  },
  picks: {
    picture: changelogImages.picks,
    label: 'Play VUZER',
    margins: 32,
    shape: 112 / 686,
    // This block has no event and reports the press itself, with the changelog as its source.
    // Giving it an event as well would count each press twice.
    press: (leave) => {
      play(leave);
      AnalyticsTracker.trackPressPicksUpsell('changelog');
    },
  },
} satisfies Record<string, FeatureBlock>;

/**
 * A union of the exact names. It depends on "satisfies" above: an annotation as a Record would
 * check the blocks too, but widen the names to any string.
 */
export type FeatureName = keyof typeof FEATURE_BLOCKS;

/** One feature with its picture, which leads there or to a video. */
export function FeatureBlockView({ name, onClose }: { name: FeatureName; onClose: () => void }) {
  // All hooks have to run before the early return below, because a change of the exclusion would
  // otherwise change their number between renders.
  const styles = themed.useThemedStyles();
  const { width: windowWidth } = useAppWindowDimensions();
  const isExcluded = useAppSelector(getIsSelfExclusionActive);
  // Widened to the common interface, as each entry otherwise keeps its own narrow type, in which
  // absent fields such as corners can't be read.
  const block: FeatureBlock = FEATURE_BLOCKS[name];
  // The check lies here and not with the callers, so a paid block is hidden from an excluded user
  // wherever it is placed. The caller gets an empty spot and needs no condition of its own.
  if ((block.isPaid && isExcluded) || (block.isHiddenForLite && isLiteBuild())) return null;

  // Ties the closing of this sheet to whatever comes next, so the catalogue needs to know nothing
  // of onClose. The press functions may pass a longer delay.
  const leave: Leave = (next, delay = 100) => closeThen(onClose, next, delay);
  const { title, text, Overlay, Foot } = block;
  // In a window 390 wide, a block with margins of 48 and a shape of 240 / 686 gets a width of 342
  // and a height of about 119.7. The margins only make room in this sum; it is the block's
  // centring that shares them out between the sides.
  const width = windowWidth - block.margins;
  const size = { width, height: width * block.shape };
  // False when there is neither title nor text, which React renders as nothing. The words are
  // built once and placed above or below the picture further down.
  const words = (!!title || !!text) && (
    <View style={styles.words}>
      <AppText style={styles.title}>{title}</AppText>
      <AppText style={styles.text}>{text}</AppText>
    </View>
  );
  // Runs for the picture alone; overlays and feet see to their own presses. The event is sent
  // right after the action has begun, without waiting for the sheet to close.
  const press = () => {
    block.press(leave);
    if (block.event) AnalyticsTracker.trackEventName(block.event);
  };
  // The overlay comes after the picture's Touchable and beside it, not inside. So it is drawn on
  // top, and a button in it takes the press without also setting off the picture's. The frame
  // clips both to its rounded corners.
  return (
    <View style={styles.block}>
      {!block.isTextBelow && words}
      <View style={[size, styles.picture, { borderRadius: block.corners ?? 12 }]}>
        <Touchable accessibilityLabel={block.label} onPress={press}>
          <Picture contentFit="cover" source={block.picture} style={size} />
        </Touchable>
        {Overlay && <Overlay leave={leave} />}
      </View>
      {block.isTextBelow && words}
      {Foot && <Foot leave={leave} />}
    </View>
  );
}

/**
 * Two equal colours make the gradient a flat white. The view around the button covers only the
 * lower left corner, which leaves the rest of the picture open to its own press.
 */
function CreateLeague({ leave }: Part) {
  const styles = themed.useThemedStyles();
  const { yellow, white } = useAppTheme();
  return (
    <View style={styles.atFoot}>
      <GradientButton
        gradient={[white, white]}
        height={32}
        onPress={() => createNbaLeague(leave)}
        shadowHeight={0}
        text="CREATE LEAGUE"
        textStyles={{ ...Fonts.Styles.ButtonSmall, color: yellow }}
      />
    </View>
  );
}

/**
 * Opens the video without closing the sheet, and asks for the clipboard as a way out if the link
 * can't be opened. The hit slop widens the target by 8 on each side, as the line of text is low.
 */
function LearnLockIn() {
  const styles = themed.useThemedStyles();
  const { yellow } = useAppTheme();
  const open = () => openExternalLink(NBA_LOCK_IN_YOUTUBE_VIDEO, { useClipboardOnFailure: true });
  return (
    <Touchable hitSlop={8} onPress={open} style={styles.link}>
      <Icon color={yellow} name="play-circle" size={18} />
      <AppText style={styles.linkText}>Learn how Lock-In works</AppText>
    </Touchable>
  );
}

/**
 * Only a sign that the picture plays a video. Its cover lets touches through, so a press on the
 * mark reaches the picture beneath.
 */
function PlayMark() {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  return (
    <Center style={styles.cover}>
      <Center style={styles.play}>
        <Icon color={primaryText} name="play" size={32} />
      </Center>
    </Center>
  );
}

/**
 * Hidden from screen readers because the picture's label already says the same words. The right
 * edge of besideBadge comes after the cover's and replaces it, so the words keep to the left 60
 * percent.
 */
function ReadyForMlb() {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  return (
    <Center aria-hidden style={[styles.cover, styles.besideBadge]}>
      <AppText style={styles.title}>
        {'Ready for MLB? '}
        <AppText inheritStyles color={mint}>
          CREATE OR FIND A GROUP
        </AppText>
      </AppText>
    </Center>
  );
}

/**
 * Looks like a button but takes no touches: the strip lets them through to the picture, whose
 * press does the navigating. Its text repeats the picture's label and is therefore hidden from
 * screen readers.
 */
function BracketStrip() {
  const styles = themed.useThemedStyles();
  const { white } = useAppTheme();
  return (
    <Row aria-hidden style={styles.strip}>
      <Icon color={white} name="git-network" size={20} />
      <AppText style={styles.stripText}>Bracket Rally</AppText>
      <Icon color={white} name="chevron-forward" size={20} />
    </Row>
  );
}

/**
 * Unlike the covers, this one takes touches: a press on the words opens the terms, and one beside
 * them goes to the picture. The sheet stays open in the first case.
 */
function Restricted() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.atFoot}>
      <AppText onPress={openTerms} role="link" style={styles.restricted}>
        * Restrictions Apply
      </AppText>
    </View>
  );
}

/**
 * The whole sentence can be pressed, though only "here" is underlined, which gives a larger target
 * than the one word. The article opens without leave, so the sheet stays where it is.
 */
function PayoutDetails() {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.words}>
      <Touchable
        hitSlop={8}
        onPress={() => presentIntercomContent(IntercomArticles.DYNAMIC_PAYOUTS)}
      >
        <AppText style={styles.text}>
          {'See '}
          <AppText inheritStyles style={styles.underlined}>
            here
          </AppText>
          {' for details.'}
        </AppText>
      </Touchable>
      <AppText style={styles.text}>{'Join in on the fun today on \nTavolenPICKS! 🤩\n'}</AppText>
    </View>
  );
}

/**
 * The block centres its children, so the words need the stretch to take the full width. The cover
 * and the strip pass touches on through pointerEvents; without that they would lie over the
 * picture and swallow its presses. The styles at the foot leave it out, because their contents are
 * meant to be pressed.
 */
const themed = createThemedStyleSheet((theme) => ({
  block: { alignItems: 'center', gap: 12 },
  words: { alignSelf: 'stretch', gap: 6, paddingHorizontal: 24 },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  text: { ...Fonts.Styles.Body2, lineHeight: 20, color: theme.secondaryText },
  picture: { overflow: 'hidden' },
  cover: { position: 'absolute', inset: 0, padding: 16, pointerEvents: 'none' },
  besideBadge: { right: '40%' },
  atFoot: { position: 'absolute', left: 12, bottom: 10 },
  restricted: { ...Fonts.Styles.Body3, textDecorationLine: 'underline', color: theme.white },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  linkText: {
    ...Fonts.Styles.Body2Bold,
    textDecorationLine: 'underline',
    color: theme.primaryText,
  },
  underlined: { textDecorationLine: 'underline', color: theme.primaryText },
  play: {
    width: 64,
    height: 64,
    borderWidth: 2,
    borderRadius: 32,
    borderColor: theme.primaryText,
    backgroundColor: '#00000040',
  },
  strip: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    gap: 8,
    height: 40,
    paddingHorizontal: 12,
    backgroundColor: '#03061699',
    pointerEvents: 'none',
  },
  stripText: { ...Fonts.Styles.Subhead, flex: 1, color: theme.white },
}));
