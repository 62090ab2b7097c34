/*
 * Shows its children unless paid contests are turned off for the user, and otherwise nothing or a
 * page that says why. The wrapper asks only whether they are off; the page then looks for the
 * reason and words its title, detail and button to suit.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { walletImages } from '@/assets/catalogues/wallet';
import { useAppSelector } from '@/core/store';
import { navigateMain } from '@/navigation';
import { isLiteBuild } from '@/platform/device_info';
import { isDisableDfs } from '@/state/preference';
import { getIsSelfExclusionActive, getSelfExclusion } from '@/state/responsible_gaming';
import { GradientButton } from '@/ui/buttons';
import { Picture } from '@/ui/images';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { dayjs } from '@/utils/dates';
import { Duration } from '@/utils/duration';

interface SelfExclusionWrapperProps {
  /** Says in place of the content why it isn't there. */
  renderPlaceholder?: boolean;
  children: ReactNode;
}

/** Around whatever belongs to paid contests: it shows only to those who may enter them. */
export function SelfExclusionWrapper({ renderPlaceholder, children }: SelfExclusionWrapperProps) {
  // The hook may stand in this condition because it runs on every render, before either return.
  if (!useAppSelector(isDisableDfs)) return children;
  return renderPlaceholder ? <PlayUnavailable /> : null;
}

function PlayUnavailable() {
  const styles = themed.useThemedStyles();
  const isExcluded = useAppSelector(getIsSelfExclusionActive);
  const expiration = useAppSelector((state) => getSelfExclusion(state)?.expiration);
  // An exclusion without end has a null expiration, so the sentence simply closes after "paid
  // contests". Otherwise the seconds are converted, since dayjs takes milliseconds.
  const until = expiration
    ? ` until ${dayjs(Duration.seconds(expiration)).format('MMMM D, YYYY')}`
    : '';
  // The exclusion is asked first, so an excluded user reads about it in the Lite build too. The
  // Lite case has a title only: its detail is undefined, and the line for it isn't drawn.
  const [title, detail] = isExcluded
    ? [
        'Self exclusion in effect',
        `You are taking a break from paid contests${until}. Your leagues, chats and scores are all still here.`,
      ]
    : isLiteBuild()
      ? ['Not available in Tavolen Lite']
      : ['Not available for your account', 'Your leagues, chats and scores are all still here.'];
  return (
    <View style={styles.place}>
      <Picture source={walletImages.play_unavailable} style={styles.picture} />
      <AppText role="heading" screenShrink={5} style={styles.title}>
        {title}
      </AppText>
      {detail && <AppText style={styles.detail}>{detail}</AppText>}
      {isExcluded && (
        <GradientButton
          onPress={() => navigateMain('SelfExclusionStatusScreen')}
          text="ABOUT SELF EXCLUSION"
        />
      )}
    </View>
  );
}

/**
 * The picture takes half the width, and its ratio of 1 gives it the same height.
 */
const themed = createThemedStyleSheet((theme) => ({
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: theme.backgroundBase,
  },
  title: {
    fontFamily: Fonts.POPPINS_SEMIBOLD,
    fontSize: 17,
    textAlign: 'center',
    color: theme.primaryText,
  },
  detail: { ...Fonts.Styles.Body1, textAlign: 'center', color: theme.secondaryText },
  picture: { width: '50%', aspectRatio: 1 },
}));
