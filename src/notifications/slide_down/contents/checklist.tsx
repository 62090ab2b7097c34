/*
 * Shows the notice that follows the creation of a league, as one or two steps over a shared
 * gradient ground. Both steps of a commissioner are mounted from the start and cross-fade when
 * isAtDuties turns true, while the ground grows from the first step's height to the full one. The
 * button of the last step for that user closes the notice; there is no way back from the duties to
 * the checklist.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { noticeImages } from '@/assets/catalogues/notices';
import { KEYS, localize } from '@/core/localisation';
import { RoundIconButton } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { CORNERS, Inset, LeagueRow, NoticeText, NoticeTitle, WHITE } from '../notice_parts';
import type { NoticeLeague, NoticeProps } from '../notice_types';
import { CommissionerDuties } from './commissioner_duties';

export const CHECKLIST_HEIGHT = 540;

/**
 * The ground reaches its new size well before the 300 ms fade of the steps is over, so the duties
 * do not appear beyond its edge for long.
 */
const GROWING = { duration: 80, easing: Easing.quad };
const FADING = { duration: 300 };

/** Congratulates on a new league and shows what comes next; a commissioner gets a second step. */
export function LeagueCreatedOnboardingView(props: NoticeProps<'league_created_onboarding'>) {
  const { payload, height } = props;
  const [isAtDuties, setIsAtDuties] = useState(false);
  // The checklist of a commissioner leaves room to grow: with a height of 800 it starts at 540 and
  // ends at 800. With 500 it stays at 500, as the first step may not exceed the notice. Others
  // have no second step and get the full height at once.
  const firstHeight = payload.isCommish ? Math.min(CHECKLIST_HEIGHT, height) : height;
  const ground = useAnimatedStyle(() => ({
    height: withTiming(isAtDuties ? height : firstHeight, GROWING),
    opacity: withTiming(isAtDuties ? 0.9 : 1, GROWING),
  }));

  // The payload's own callback is optional and runs before the notice itself is closed.
  const finish = () => {
    payload.onClose?.();
    props.onClose();
  };

  return (
    <>
      <Animated.View style={[styles.ground, ground]}>
        <LinearGradient
          colors={['#23bffb', '#046ae0', '#046ae0']}
          locations={[0, 0.75, 1]}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Step height={firstHeight} isShown={!isAtDuties}>
        <Checklist league={payload.league} />
        {!isAtDuties && (
          <StepButton onPress={payload.isCommish ? () => setIsAtDuties(true) : finish} />
        )}
      </Step>
      {payload.isCommish && (
        <Step height={height} isShown={isAtDuties}>
          <CommissionerDuties />
          {isAtDuties && <StepButton isLast onPress={finish} />}
        </Step>
      )}
    </>
  );
}

/** The steps lie on top of each other; only the one that is shown is read out. */
function Step(props: { height: number; isShown: boolean; children: ReactNode }) {
  const { height, isShown } = props;
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(Number(isShown), FADING) }));
  // The hidden step must let touches through. The duties lie above the checklist even at opacity 0
  // and would otherwise catch the presses meant for its button.
  const reach: ViewStyle = { height, pointerEvents: isShown ? 'auto' : 'none' };
  return (
    <Animated.View aria-hidden={!isShown} style={[styles.step, reach, fade]}>
      {props.children}
    </Animated.View>
  );
}

function Checklist({ league }: { league: NoticeLeague }) {
  const keys = KEYS.leagueScreen.onboarding;
  // Picture, title and subtitle of each item. The localized title serves as the React key, so
  // titles must differ in every language; the length of the connecting line in the styles counts
  // on three items.
  const items = [
    [noticeImages.invitation, KEYS.draftboard.screen.invite.header, keys.fillLeague],
    [noticeImages.draft, keys.liveDraft, keys.pickPlayers],
    [noticeImages.season, keys.seasonBegins, keys.gameOn],
  ] as const;
  return (
    <Inset>
      <NoticeTitle color={WHITE} numberOfLines={1}>
        {localize(KEYS.common.Congrats)}
      </NoticeTitle>
      <NoticeText color={WHITE} numberOfLines={2}>
        {localize(KEYS.notification.leagueCreated.description)}
      </NoticeText>
      <View style={styles.league}>
        <View style={styles.line} />
        <Picture source={noticeImages.league_badge} style={styles.badge} />
        <LeagueRow league={league} nameColor={WHITE} summaryColor="#eef2f7" />
      </View>
      {items.map(([picture, title, subtitle]) => (
        <View key={localize(title)} style={styles.item}>
          <View style={styles.dot} />
          <View style={styles.connector} />
          <Picture source={picture} />
          <View style={styles.itemTexts}>
            <AppText style={styles.itemTitle}>{localize(title)}</AppText>
            <AppText style={styles.itemSubtitle}>{localize(subtitle)}</AppText>
          </View>
        </View>
      ))}
    </Inset>
  );
}

function StepButton({ isLast, onPress }: { isLast?: boolean; onPress: () => void }) {
  // The last step's button sits higher, at bottom 100 instead of 8, since the later style wins. It
  // also gets a checkmark and a spoken label.
  return (
    <View style={[styles.button, isLast && styles.lastButton]}>
      <RoundIconButton
        accessibilityLabel={isLast ? localize(KEYS.common.done) : undefined}
        backgroundColor="#1E92ED"
        borderColor={WHITE}
        height={48}
        onPress={onPress}
        renderIcon={isLast ? () => <Icon color={WHITE} name="checkmark" /> : undefined}
        shadowColor="#23bffb"
      />
    </View>
  );
}

/**
 * Shared by the item styles and the line, whose height comes to 22 + 3 * 90 - 30 = 262. Change
 * these here, not in the styles, so that the line keeps pace with the items.
 */
const [ITEM, ITEM_GAP] = [60, 30];
const atTop = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

/**
 * Line and dots share one axis: the line's centre is at 21 + 1 = 22, a dot's at 18 + 4 = 22. The
 * connector starts one point inside its dot, so no gap shows between them.
 */
const styles = StyleSheet.create({
  ground: { ...atTop, ...CORNERS, overflow: 'hidden' },
  step: atTop,
  league: { marginTop: 16 },
  badge: { position: 'absolute', top: 10, width: 44, height: 47 },
  // From behind the league's picture to the last dot.
  line: {
    position: 'absolute',
    top: 22,
    left: 21,
    width: 2,
    height: 22 + 3 * (ITEM + ITEM_GAP) - ITEM / 2,
    backgroundColor: WHITE,
  },
  item: {
    height: ITEM,
    marginTop: ITEM_GAP - 4,
    paddingLeft: 18,
    flexDirection: 'row',
    alignItems: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: WHITE },
  connector: { width: 14, height: 3, marginLeft: -1, marginRight: 10, backgroundColor: WHITE },
  itemTexts: { flex: 1, gap: 2, marginLeft: 12 },
  itemTitle: {
    fontFamily: Fonts.POPPINS_EXTRABOLD,
    fontSize: 18,
    lineHeight: 22,
    letterSpacing: 0.36,
    color: WHITE,
  },
  itemSubtitle: { fontSize: 14, lineHeight: 16, color: WHITE },
  button: { position: 'absolute', right: 14, bottom: 8 },
  lastButton: { bottom: 100 },
});
