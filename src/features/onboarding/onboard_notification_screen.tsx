/*
 * Asks whether pushes may be sent, as the end of the sign-up. Both ways out, skipping and
 * allowing, finish with the same dispatch, and the screen itself does not navigate. On iOS a
 * successful registration is followed by the matter of tracking before that dispatch. The words
 * differ for a user invited to picks.
 */
import { useEffect } from 'react';
import { Platform, View } from 'react-native';
import { tutorialImages } from '@/assets/catalogues/tutorials';
import { AnalyticsTracker } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ConsentPage, GREATEST_PAGE_WIDTH, MintButton } from '@/features/legal';
import { getAdvertisingId } from '@/platform/advertising_id';
import { setHasSeenNotificationPrompt } from '@/state/native_popup';
import { registerForPushNotifications } from '@/state/notification';
import { hideInviteContactsOnboarding } from '@/state/onboarding';
import { isInvitedToPicks } from '@/state/preference';
import { HeaderButton } from '@/ui/buttons';
import { DrawnClip } from '@/ui/clips';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { wait } from '@/utils/wait';
import { NotificationClip } from './notification_clip';

const trackStep = (step: string, variant?: string) =>
  AnalyticsTracker.trackOnboarding({ onboardingType: 'signup', step, variant });

/** The system drops a question that is asked while its last one is still leaving. */
const BETWEEN_QUESTIONS = 500;

/**
 * A failure to get the advertising id counts as having none, and then no step is tracked. It does
 * not reject for that reason, so `allow` goes on to its last dispatch either way.
 */
async function askForTracking() {
  await wait(BETWEEN_QUESTIONS);
  const id = await getAdvertisingId().catch(() => undefined);
  if (id) trackStep('ios_att_prompt', 'immediate');
}

/** The last step: whether pushes are allowed, refused or skipped, the onboarding ends. */
export function OnboardNotificationScreen() {
  const styles = themed.useThemedStyles();
  const dispatch = useAppDispatch();
  const isPicksInvite = useAppSelector(isInvitedToPicks);
  // Side of the square clip, no wider than the page. At 390 the negative margins of a sixth take
  // 65 off the top and 65 off the bottom, which leaves 260 in the layout.
  const size = Math.min(useAppWindowDimensions().width, GREATEST_PAGE_WIDTH);
  // The empty list ties the tracking to the mount, so a new render does not count the screen
  // again.
  useEffect(() => {
    AnalyticsTracker.trackAmplitudeScreen('PERMISSION_NOTIFICATIONS');
  }, []);

  // Asks the system nothing and, unlike `allow`, does not mark the prompt as seen.
  const skip = () => {
    trackStep('skip_notification');
    dispatch(hideInviteContactsOnboarding());
  };

  const allow = async () => {
    trackStep('allow_notification');
    // Set before the system is asked, so it holds whatever the answer is.
    dispatch(setHasSeenNotificationPrompt());
    const { success } = await dispatch(registerForPushNotifications());
    // Without success, or on another platform, this is passed over and the last dispatch follows
    // directly. The await keeps that dispatch, which ends the onboarding, from running before the
    // tracking part is settled.
    if (success && Platform.OS === 'ios') await askForTracking();
    dispatch(hideInviteContactsOnboarding());
  };

  return (
    <ConsentPage
      footer={
        <MintButton
          onPress={allow}
          text={localize(KEYS.pushNotification.enableAction).toUpperCase()}
        />
      }
      headerRight={<HeaderButton onPress={skip} text="SKIP" />}
      title={
        isPicksInvite
          ? "Don't miss contest updates and new promos!"
          : localize(KEYS.pushNotification.enableTitle)
      }
    >
      <AppText style={styles.text}>
        {isPicksInvite
          ? 'Set up push notification so you stay caught up on your contests, DMs, promotions, and more.'
          : localize(KEYS.pushNotification.enableDescription)}
      </AppText>
      <View style={styles.stage}>
        <Picture source={tutorialImages.notifications} />
        {/* The clip is a square, of which its notices fill the middle two thirds. */}
        <View style={{ marginVertical: -size / 6 }}>
          <DrawnClip size={size}>
            <NotificationClip />
          </DrawnClip>
        </View>
      </View>
    </ConsentPage>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  text: { ...Fonts.Styles.Body1, lineHeight: 23, color: theme.secondaryText },
  // As wide as the window: the clip brings its own margins.
  stage: {
    flexGrow: 1,
    marginHorizontal: -24,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
}));
