/*
 * A set of reminders that share one shape: a heading, a text and buttons, with `onClose` ending
 * the notice. Where a button leads to a screen of the app, it navigates first, using ids from the
 * payload, and closes afterwards. The giveaway opens a browser and closes after a short delay, and
 * the text-message reminder closes at once and reports the result of saving in a toast.
 */
import { StyleSheet } from 'react-native';
import { findPicture } from '@/assets';
import { noticeImages } from '@/assets/catalogues/notices';
import { COOKIE_GIVEAWAY_URL } from '@/core/config';
import { showNetworkActionFailureToastIfNeeded, showToast } from '@/core/message_bus';
import { openExternalLink } from '@/core/prompts';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { navigateMain, navigateMainNested } from '@/navigation';
import { callToStart } from '@/rules/draft';
import { FIRST_PLAYOFF_WEEK } from '@/rules/playoffs';
import { updateLeaguePreferences } from '@/state/league';
import { updatePreferences } from '@/state/preference';
import { Fonts, useGetTheme } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import {
  Buttons,
  CornerPicture,
  DeclineButton,
  FilledButton,
  LineButton,
  NoticeText,
  NoticeTitle,
} from '../notice_parts';
import type { NoticeProps } from '../notice_types';

/**
 * SKIP just closes; nothing about the refusal is stored here.
 */
export function ChannelsPromptSlider({ onClose }: NoticeProps<'channels_reminder'>) {
  const openChannels = () => {
    navigateMainNested('ChannelManagementStack', 'ManageChannelsScreen', {});
    onClose();
  };
  return (
    <>
      <CornerPicture source={noticeImages.channels} style={styles.topPicture} />
      <NoticeTitle style={styles.besidePicture}>
        Don’t fall behind. Join channels on Tavolen!
      </NoticeTitle>
      <NoticeText>Get the fastest alerts and best advice.</NoticeText>
      <Buttons>
        <LineButton onPress={onClose} text="SKIP" />
        <FilledButton onPress={openChannels} text="CHECK IT OUT" />
      </Buttons>
    </>
  );
}

/** Until the browser covers the app. */
const BROWSER_DELAY = 250;

export function CookieGiveAway({ onClose }: NoticeProps<'cookie_giveaway'>) {
  const theme = useGetTheme();
  // The link is opened first and the notice stays for another 250 ms, counted from the press, so
  // that it does not slide away in view before the browser appears.
  const enter = () => {
    openExternalLink(COOKIE_GIVEAWAY_URL);
    setTimeout(onClose, BROWSER_DELAY);
  };
  return (
    <>
      <NoticeTitle color={theme.primaryTextColor} screenShrink={0} style={styles.giveaway}>
        🍪1000 Cookie Giveaway!
      </NoticeTitle>
      <NoticeText color={theme.secondaryTextColor}>
        We'll be giving out cookies randomly throughout the duration of this contest. Each entry is
        a chance to win!
      </NoticeText>
      <Buttons>
        <FilledButton
          color="#021F47"
          fill={theme.mintButtonColor}
          height={36}
          onPress={enter}
          style={styles.enter}
          text="Enter Giveaway"
        />
      </Buttons>
    </>
  );
}

/**
 * The text depends on `isCommish`, but the button does not: members and commissioners are led to
 * the same screen.
 */
export function PlayoffsReminderSlider({ payload, onClose }: NoticeProps<'playoffs_reminder'>) {
  const { leagueId, isCommish } = payload;
  // Undefined when the league is not in the map, in which case the general settings are opened
  // below.
  const sport = useAppSelector((state) => state.league.leaguesMap[leagueId]?.sport);
  const openSettings = () => {
    // A sport with an entry in `FIRST_PLAYOFF_WEEK` has a playoff page of its own; for one
    // without, the playoff settings are reached through the league's general settings.
    const hasOwnPage = !!FIRST_PLAYOFF_WEEK[sport];
    navigateMain(hasOwnPage ? 'EditPlayoffSettingsScreen' : 'EditLeagueGeneralSettingsScreen', {
      leagueId,
    });
    onClose();
  };
  return (
    <>
      <NoticeTitle>Playoffs start soon!</NoticeTitle>
      <NoticeText>
        {isCommish
          ? "Commissioner: Don't forget to double check your playoff settings for next week"
          : 'A friendly reminder that your league playoffs start next week.'}
      </NoticeText>
      <Buttons>
        <LineButton onPress={onClose} text="SKIP" />
        <FilledButton onPress={openSettings} text="CHECK SETTINGS" />
      </Buttons>
    </>
  );
}

/**
 * Derived from the notice's props, so it follows the payload type without being kept in step by
 * hand.
 */
type DraftCall = NoticeProps<'draft_reminder'>['payload'];

/**
 * Returns the heading and the text, in that order. 'begun' and 'due' are handled first and ignore
 * `startTime`; whatever stage remains counts as before the start and names the time, so 19:05 on
 * the device's clock reads 'drafts at 7:05 PM.'
 */
function describeDraft({ leagueName, startTime, stage, isCommish }: DraftCall) {
  if (stage === 'begun') return ['Your draft has begun!', `${leagueName} is drafting now.`];
  if (stage === 'due') return ['It’s time to draft!', `${leagueName}: ${callToStart(isCommish)}`];
  const time = dayjs(startTime).format('h:mm A');
  return ['Your draft is about to begin!', `${leagueName} drafts at ${time}.`];
}

export function DraftReminder({ payload, onClose }: NoticeProps<'draft_reminder'>) {
  // The league's name travels under `title`, the parameter name used for the draft board.
  const { draftId, sport, leagueName: title } = payload;
  // Worked out from the payload alone, with no timer: a notice shown before the start keeps its
  // wording until it gets a payload with another stage.
  const [heading, text] = describeDraft(payload);
  const enter = () => {
    navigateMain('DraftboardScreen', { draftId, sport, title });
    onClose();
  };
  return (
    <>
      <NoticeTitle>{heading}</NoticeTitle>
      <NoticeText>{text}</NoticeText>
      <Buttons>
        <LineButton onPress={onClose} text="LATER" />
        <FilledButton onPress={enter} text="DRAFT ROOM" />
      </Buttons>
    </>
  );
}

/**
 * Leads to the league's page with 'team' as the tab to open, where the lineup can be filled.
 */
export function LineupReminder({ payload, onClose }: NoticeProps<'lineup_reminder'>) {
  const { leagueId, week, emptySlots } = payload;
  const openTeam = () => {
    navigateMain('LeaguesDetailScreen:Screen', { leagueId, deepLinkTabKey: 'team' });
    onClose();
  };
  // Carries the verb along with the number: 1 gives 'A starting slot is empty in week 5', 3 gives
  // '3 starting slots are empty in week 5'. The payload is expected to count at least one slot.
  const slots = emptySlots === 1 ? 'A starting slot is' : `${emptySlots} starting slots are`;
  return (
    <>
      <NoticeTitle>Finish your lineup!</NoticeTitle>
      <NoticeText>{`${slots} empty in week ${week}, and there are games still to come.`}</NoticeText>
      <Buttons>
        <LineButton onPress={onClose} text="SKIP" />
        <FilledButton onPress={openTeam} text="SET LINEUP" />
      </Buttons>
    </>
  );
}

/**
 * Sports with a picture for the text-message reminder.
 */
const BALLS = { nfl: noticeImages.football, nba: noticeImages.basketball };

export function SmsReminder({ payload, onClose }: NoticeProps<'sms_reminder'>) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user?.user_id ?? '');
  // Decides the layout as well: the text keeps its right margin only if a picture was found, and
  // otherwise uses the full width.
  const picture = findPicture(BALLS, payload.sport);

  // Closes before saving, so the user does not wait on the network; what follows uses the store
  // and toasts, which do not need the notice to be mounted.
  async function allowTexts() {
    onClose();
    // Texts are switched on both for this league and for the user's account. The two requests run
    // side by side, and the outcome is judged once both have answered.
    const outcomes = await Promise.all([
      dispatch(updateLeaguePreferences(payload.leagueId, { allow_sms: 'on' })),
      dispatch(updatePreferences([{ name: 'allow_sms', value: 'on' }], userId)),
    ]);
    // `find` gives the first outcome with errors, or undefined if there is none. One failure out
    // of two is enough to report it, and the return keeps 'Saved!' from following a failure toast.
    if (showNetworkActionFailureToastIfNeeded(outcomes.find(({ errors }) => errors))) return;
    showToast({ icon: 'success', text: 'Saved!' });
  }

  return (
    <>
      <CornerPicture source={picture} />
      <NoticeTitle style={Fonts.Styles.H4}>Don't miss your draft!</NoticeTitle>
      <NoticeText style={[Fonts.Styles.Body2, picture && styles.besidePicture]}>
        Get text reminders for your draft, league renewals, and other key events.
      </NoticeText>
      <Buttons>
        <DeclineButton onPress={onClose} text="DON'T SHOW AGAIN" />
        <FilledButton onPress={allowTexts} text="YES, TEXT ME" />
      </Buttons>
    </>
  );
}

/**
 * `besidePicture` keeps 64 free on the right so that the text does not run under the corner
 * picture.
 */
const styles = StyleSheet.create({
  topPicture: { top: 40, bottom: 'auto', right: -8 },
  besidePicture: { marginRight: 64 },
  giveaway: { fontSize: 20 },
  enter: { width: 158 },
});
