import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { Mascot, type MascotHandle } from '@/features/mascots/picture/mascot';
import { getMoods } from '@/rules/mascots';
import {
  getDefaultMascot,
  getIsWeekComplete,
  getMascotStarterData,
  getNewestTaunt,
  getTeamOwner,
} from '@/state/league';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { InTurn } from '@/ui/layout';
import { AppText, FixedTextSize } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';

interface MatchupMascotsProps {
  leagueId: string;
  week: number;
  /** On the left and on the right; the second is missing in a week without an opponent. */
  rosterIds: readonly [number, number | undefined];
}

const HEIGHT = 98;
const MASCOT_SIZE = 92;
/** So much of a picture is below the feet, and these stand a little over the card's edge. */
const DROP = 10;
/** The card's distance from both edges of its page. */
const SIDES = 24;
/** What a letter of a short taunt takes on average, with what its lines leave free at their ends. */
const LETTER_WIDTH = 8.5;
const SHORT_LINES = 3;
const SHORT_PADDING = 14;
/** So much at the sides of a mascot's picture is empty. */
const EMPTY_SIDE = 10;

/** The mascots of both sides above their matchup's card, and the newest taunt between them. */
export const MatchupMascots = (props: MatchupMascotsProps) => (
  <View style={styles.strip}>
    <InTurn>
      <Mascots {...props} />
    </InTurn>
  </View>
);

function Mascots({ leagueId, week, rosterIds }: MatchupMascotsProps) {
  const [leftId, rightId] = useAppSelectorShallowEqual((state) =>
    rosterIds.map((id) =>
      id === undefined ? undefined : getTeamOwner(state, leagueId, id)?.user_id,
    ),
  );
  const taunt = useAppSelectorShallowEqual((state) =>
    getNewestTaunt(state, leagueId, week, [leftId, rightId]),
  );
  const hasOpponent = rosterIds[1] !== undefined;
  const side = { leagueId, week, taunt: taunt?.text, hasOpponent };
  return (
    <>
      <Side {...side} isTaunted={!!taunt && taunt.userId !== leftId} userId={leftId} />
      {taunt && (
        // There is no room above the strip.
        <FixedTextSize>
          <Taunt isFromRight={taunt.userId === rightId} text={taunt.text} />
        </FixedTextSize>
      )}
      {hasOpponent && (
        <Side {...side} isRight isTaunted={!!taunt && taunt.userId !== rightId} userId={rightId} />
      )}
    </>
  );
}

interface SideProps {
  leagueId: string;
  week: number;
  userId: string | undefined;
  isRight?: boolean;
  hasOpponent: boolean;
  taunt: string | undefined;
  isTaunted: boolean;
}

function Side({ leagueId, week, userId, isRight = false, ...props }: SideProps) {
  const { taunt, isTaunted, hasOpponent } = props;
  const { dark, mint } = useAppTheme();
  const mascot = useRef<MascotHandle>(null);
  const { baseUrl, mood, config } = useAppSelector((state) =>
    getMascotStarterData(state, leagueId, week, userId),
  );
  const usualId = useAppSelector((state) => getDefaultMascot(state, userId)?.id);
  // What is over stays as it was.
  const isOwn = useAppSelector(
    (state) =>
      !!userId && userId === state.auth.user?.user_id && !getIsWeekComplete(state, leagueId, week),
  );
  const shownConfig = config ?? { assets_url: baseUrl, legacy: true };
  // The moods are chosen in the colours for home games.
  const shownMood = isRight ? mood.replace(/^color_/, 'white_') : mood;

  const worried = getMoods(shownConfig, isRight).IDLE_SAD;
  useEffect(() => {
    if (taunt && isTaunted && worried) mascot.current?.triggerMood(worried);
  }, [taunt, isTaunted, worried]);

  const choose = () =>
    openGlobalModal({
      modal: 'league_mascot_picker',
      modalParams: { leagueId, round: week, mascotId: usualId, showTaunt: hasOpponent },
    });
  return (
    <View style={[styles.side, isRight ? styles.right : styles.left]}>
      <Mascot
        config={shownConfig}
        isAway={isRight}
        label="Your mascot"
        mood={shownMood}
        onPressMascot={isOwn ? choose : undefined}
        ref={mascot}
        style={styles.mascot}
        urlSuffix="-mobile-small"
      />
      {isOwn && (
        <View
          style={[
            styles.mark,
            isRight ? styles.rightMark : styles.leftMark,
            { backgroundColor: mint },
          ]}
        >
          <Icon color={dark} name="chatbubble-ellipses" size={12} />
        </View>
      )}
    </View>
  );
}

function Taunt({ text, isFromRight }: { text: string; isFromRight: boolean }) {
  const { dark } = useAppTheme();
  const lineWidth = useAppWindowDimensions().width - SIDES - 2 * (MASCOT_SIZE + SHORT_PADDING);
  // A longer taunt is set smaller, and takes the room under and beside the bubble too.
  const isShort = text.length * LETTER_WIDTH <= SHORT_LINES * lineWidth;
  return (
    <View
      style={[
        styles.room,
        isShort ? styles.raised : styles.wide,
        { alignItems: isFromRight ? 'flex-end' : 'flex-start' },
      ]}
    >
      <View style={[styles.bubble, !isShort && styles.full]}>
        <View style={[styles.tail, isFromRight ? styles.rightTail : styles.leftTail]} />
        <AppText
          color={dark}
          numberOfLines={isShort ? SHORT_LINES : 5}
          style={isShort ? texts.short : texts.long}
        >
          {text}
        </AppText>
      </View>
    </View>
  );
}

const WHITE = '#ffffff';

const styles = StyleSheet.create({
  // Over the card, on whose edge they stand.
  strip: { height: HEIGHT, zIndex: 1, pointerEvents: 'box-none' },
  side: { position: 'absolute', bottom: -DROP },
  left: { left: 4 },
  right: { right: 4 },
  mascot: { width: MASCOT_SIZE, height: MASCOT_SIZE },
  mark: {
    position: 'absolute',
    bottom: 16,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  leftMark: { left: -4 },
  rightMark: { right: -4 },
  room: {
    ...StyleSheet.absoluteFill,
    left: MASCOT_SIZE,
    right: MASCOT_SIZE,
    justifyContent: 'flex-end',
    paddingBottom: 8,
    pointerEvents: 'none',
  },
  raised: { paddingBottom: 20 },
  wide: { left: MASCOT_SIZE - EMPTY_SIDE, right: MASCOT_SIZE - EMPTY_SIDE },
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: SHORT_PADDING,
    paddingVertical: 10,
    borderRadius: 16,
    backgroundColor: WHITE,
  },
  full: { paddingHorizontal: 8, paddingVertical: 6 },
  tail: {
    position: 'absolute',
    bottom: 12,
    width: 12,
    height: 12,
    backgroundColor: WHITE,
    transform: [{ rotate: '45deg' }],
  },
  leftTail: { left: -4 },
  rightTail: { right: -4 },
});

const texts = StyleSheet.create({
  short: { ...Fonts.Styles.Body2Bold, lineHeight: 18 },
  long: { ...Fonts.Styles.Body3Bold, lineHeight: 16 },
});
