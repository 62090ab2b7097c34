/*
 * Maps captions to components that show the onboarding parts with fixed props. The page dots need
 * a changing page, which `SampleOwner` holds and hands to both the dots and the button that turns
 * them.
 */
import { LONG_TEXT, noAction, SampleOwner, SampleRow, type Samples } from '../samples';
import { redesignDarkTheme as theme } from '../theme';
import {
  NotificationPromptBanner,
  OnboardBodyText,
  OnboardHeaderText,
  OnboardingNavButton,
  PageDots,
} from '.';

/**
 * `as const` keeps `type` a literal that fits the button's prop. It is spread first, so a sample
 * can replace `onPress`.
 */
const onDark = { type: 'dark', tintColor: theme.white, onPress: noAction } as const;

/**
 * The remainder by 5 must match `numItems`: from page 4, "Next" leads to (4 + 1) % 5 = 0.
 */
export const samples: Samples = {
  Texts: () => (
    <>
      <OnboardHeaderText type="dark">Bring your friends</OnboardHeaderText>
      <OnboardBodyText type="dark">{LONG_TEXT}</OnboardBodyText>
    </>
  ),
  'Header buttons': () => (
    <SampleRow>
      <OnboardingNavButton {...onDark} showBackIcon text="Back" />
      <OnboardingNavButton {...onDark} showCloseIcon />
      <OnboardingNavButton {...onDark} loading text="Skip" />
    </SampleRow>
  ),
  'While pushes are not allowed': NotificationPromptBanner,
  'Page dots': () => (
    <SampleOwner initial={1}>
      {(page, turnTo) => (
        <>
          <PageDots index={page} numItems={5} />
          <OnboardingNavButton {...onDark} onPress={() => turnTo((page + 1) % 5)} text="Next" />
        </>
      )}
    </SampleOwner>
  ),
};
