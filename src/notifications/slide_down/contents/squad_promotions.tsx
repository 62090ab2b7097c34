/*
 * Draws three promotions for playing together with friends: a limited offer, the start of a squad
 * and the baseball season. Their main buttons call `onClose` first and then move on; the two squad
 * notices wait on a timer so that the next screen does not open on top of a notice still in place,
 * while the baseball one navigates at once. The baseball notice also records its season as seen
 * when it is shown.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { noticeImages } from '@/assets/catalogues/notices';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { openGlobalFullModal } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { IntercomArticles } from '@/core/support';
import { isDeclared, navigateMain, openPicksIntro } from '@/navigation';
import { setHasSeenMlbPromo } from '@/state/native_popup';
import { getCreateSquadPromoData } from '@/state/preference';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { Picture } from '@/ui/images';
import { Fonts } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import {
  Backdrop,
  Buttons,
  CornerPicture,
  DeclineButton,
  FilledButton,
  Inset,
  LineButton,
  NAVY,
  NoticeText,
  NoticeTitle,
  RestrictionsLink,
  WHITE,
} from '../notice_parts';
import type { NoticeProps } from '../notice_types';
import { canCreateLeagues, openLeagueCreation } from './league_creation';

/** Until the notice has begun to leave. */
const HEAD_START = 100;

export function CreateSquadPromoReminder({
  payload,
  onClose,
}: NoticeProps<'create_squad_promo_reminder'>) {
  // Without a date the line about the end of the offer is left out. With one it is upper-cased
  // after formatting, so Saturday 1 March reads 'SAT, MAR 1ST'. The `Do` part needs the
  // AdvancedFormat plugin of Day.js.
  const expireDate = useAppSelector((state) => getCreateSquadPromoData(state).expireDate);
  const start = () => {
    onClose();
    // This notice may be requested without a payload; the modal then opens with an undefined
    // `leagueId`.
    const { leagueId } = payload ?? {};
    // Waits 100 ms rather than the 250 of `LEAVING_TIME`: the modal may cover the notice while it
    // is still leaving, and it appears without an animation of its own.
    setTimeout(
      () =>
        openGlobalFullModal({
          modal: 'create_squad_promo',
          modalParams: { leagueId },
          animation: 'none',
        }),
      HEAD_START,
    );
    // Counted at the press and not inside the timer, so it does not depend on the modal opening.
    AnalyticsTracker.trackPressedPromo('CREATE_INVITE_TWO_FRIENDS_PROMO', { source: 'DROP_DOWN' });
  };
  return (
    <Inset>
      <Backdrop picture={noticeImages.squad_promo} />
      {!!expireDate && (
        <NoticeText color={WHITE} style={Fonts.Styles.Overline}>
          OFFER ENDS ON {dayjs(expireDate).format('ddd, MMM Do').toUpperCase()}
        </NoticeText>
      )}
      <NoticeTitle color={WHITE} screenShrink={0} style={styles.offer}>
        {'Join a SQUAD\nwith 2+ friends'}
      </NoticeTitle>
      <View style={styles.left}>
        <RestrictionsLink article={IntercomArticles.BONUS_CASH_PROMOTION_TERMS} />
      </View>
      <Buttons>
        <DeclineButton color={WHITE} hasIcon onPress={onClose} text="NOT NOW" />
        <FilledButton color={NAVY} fill={WHITE} onPress={start} text="GET STARTED" />
      </Buttons>
    </Inset>
  );
}

/**
 * Start of the event names: `_cancel` is added on declining, and `_completed` by
 * `openLeagueCreation` when its callback receives a league.
 */
const SQUAD_EVENT = 'create_squad_prompt_slider';
/** Until the notice has left. */
const LEAVING_TIME = 250;

export function CreateSquadReminder({ payload, onClose }: NoticeProps<'create_squad_reminder'>) {
  const decline = () => {
    AnalyticsTracker.trackEventName(`${SQUAD_EVENT}_cancel`);
    onClose();
  };
  const start = () => {
    onClose();
    // Navigation waits until the notice is out of the way. The payload is passed on as the
    // parameters of the first creation screen.
    setTimeout(
      () => openLeagueCreation('CreateLeagueNameScreen', SQUAD_EVENT, payload),
      LEAVING_TIME,
    );
  };
  // GET STARTED is missing where the creation stack is not declared, but the link about who can
  // play stays; the `minHeight` of its container holds the place at 32 or more.
  return (
    <Inset>
      <Backdrop picture={noticeImages.create_squad} />
      <View style={styles.slogan}>
        <NoticeTitle color={WHITE}>Start a squad</NoticeTitle>
        <NoticeText color={WHITE}>Make picks together with your friends.</NoticeText>
      </View>
      <Buttons>
        <DeclineButton color={WHITE} hasIcon onPress={decline} text="NOT NOW" />
        <View style={styles.start}>
          {canCreateLeagues() && (
            <FilledButton color={NAVY} fill={WHITE} onPress={start} text="GET STARTED" />
          )}
          <RestrictionsLink article={IntercomArticles.WHO_CAN_PLAY} />
        </View>
      </Buttons>
    </Inset>
  );
}

export function MlbSquadPromoSlider({ onClose }: NoticeProps<'mlb_squad_promo'>) {
  const dispatch = useAppDispatch();
  // Undefined until the baseball info is in the store, and the effect below waits for it.
  const season = useAppSelector((state) => state.sportInfo.mlb?.season);
  // Being shown is enough to count as seen, whichever way the notice is closed. The effect runs
  // again if the season changes, marking the new one.
  useEffect(() => {
    if (season) dispatch(setHasSeenMlbPromo(season));
  }, [dispatch, season]);

  // The lobby is opened with 'lounge' as its sport, not with 'mlb'.
  const joinGroup = () => {
    onClose();
    AnalyticsTracker.trackEventName('mlb_matchmaking_banner_pressed');
    navigateMain('MatchmakingLobbyScreen', { sport: 'lounge' });
  };
  // Reached only where 'PicksTutorialScreen' is declared, since the button is not drawn otherwise;
  // JOIN A GROUP does not depend on that.
  const createGroup = () => {
    onClose();
    AnalyticsTracker.trackEventName('mlb_create_banner_pressed');
    openPicksIntro();
  };
  // The headline is a picture, so the view around it carries the label that a screen reader
  // speaks. The close button shows just an icon and is labelled for the same reason.
  return (
    <Inset>
      <CornerPicture source={noticeImages.baseball_ticket} style={styles.ticket} />
      <CornerPicture source={noticeImages.baseball} style={styles.ball} />
      <View aria-label="Baseball is back: make picks with your group" role="img">
        <Picture source={noticeImages.baseball_banner} style={styles.banner} />
      </View>
      <Touchable
        accessibilityLabel={localize(KEYS.common.Close)}
        hitSlop={6}
        onPress={onClose}
        style={styles.close}
      >
        <Icon color={WHITE} name="close" size={20} />
      </Touchable>
      <Buttons>
        <LineButton onPress={joinGroup} style={styles.veiled} text="JOIN A GROUP" />
        {isDeclared('PicksTutorialScreen') && (
          <FilledButton onPress={createGroup} style={styles.besideBall} text="CREATE GROUP" />
        )}
      </Buttons>
    </Inset>
  );
}

/**
 * The close button's icon of 20 with a padding of 6 on each side makes 32, so a radius of 16 draws
 * a circle; its `hitSlop` of 6 widens the touch area to 44.
 */
const styles = StyleSheet.create({
  offer: { fontSize: 18, lineHeight: 24 },
  left: { alignItems: 'flex-start' },
  slogan: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 16 },
  start: { minHeight: 32, alignItems: 'center', justifyContent: 'center' },
  ticket: { top: 0, bottom: 'auto', right: 48, width: 90, height: 66 },
  ball: { bottom: 8 },
  veiled: { marginRight: 'auto', backgroundColor: 'rgba(255,255,255,0.6)' },
  besideBall: { marginRight: 'auto' },
  banner: { width: '100%', maxWidth: 350, height: 91, marginTop: 16, alignSelf: 'center' },
  close: {
    position: 'absolute',
    top: 40,
    right: 16,
    padding: 6,
    borderRadius: 16,
    backgroundColor: '#606F8C',
  },
});
