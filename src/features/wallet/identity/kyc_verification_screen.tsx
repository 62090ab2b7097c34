/*
 * Shows the identity check one step at a time inside a shared frame of header, progress bar and
 * keyboard-aware body. The wizard hook holds the current step and the answers; the step picks a
 * component, and that component moves the wizard on through assignDataAndStep. Steps also report
 * upwards: onLoading blocks going back while they are busy, and holdBack lends them the back
 * button. Leaving by the header or by a dismiss request runs through the same goBack. A user who
 * turns out to be verified already is passed over from the landing step, with the opener's success
 * callbacks still run.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { DefaultHeader, navigateFromOutside, type RouteName, useAppNavigation } from '@/navigation';
import { myUserProfile } from '@/state/wallet';
import { useDismissRequest, useLoadWhenMissing, useOccupation, useSyncedRef } from '@/ui/hooks';
import { AnimatedProgressBar } from '@/ui/indicators';
import { AboveKeyboard } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { Duration } from '@/utils/duration';
import { getServerTime } from '@/utils/server_time';
import { LocationCheck } from '../location/location_check';
import { Address } from './steps/address_step';
import { DateOfBirth } from './steps/birthdate_step';
import { EmailStep } from './steps/email_step';
import { LandingFirstWithdrawal, LandingSquad } from './steps/landing_steps';
import { NameEntry } from './steps/name_step';
import { NationalIdentification } from './steps/national_id_step';
import {
  DocumentUpload,
  VerificationFailedFinal,
  VerificationFailedNeedMoreInformation,
  VerificationSuccessful,
} from './steps/outcome_steps';
import { AttemptVerification } from './steps/review_step';
import type { StepProps } from './steps/step_props';
import { TermsAndConditions } from './steps/terms_step';
import { useWizard } from './use_wizard';
import { getProgress, type StepName } from './wizard';

/**
 * The Record type demands a component for each StepName, so a step added to the wizard doesn't
 * compile until it has a page here.
 */
const STEPS: Record<StepName, ComponentType<StepProps>> = {
  landing: LandingSquad,
  // Hands on just the two props that the location check takes. It stands at module level because a
  // component created during render would be a new type each time, and React would remount it and
  // drop its state.
  location: ({ assignDataAndStep, onLoading }) => (
    <LocationCheck assignDataAndStep={assignDataAndStep} onLoading={onLoading} />
  ),
  terms: TermsAndConditions,
  name: NameEntry,
  birthdate: DateOfBirth,
  address: Address,
  nationalId: NationalIdentification,
  email: EmailStep,
  review: AttemptVerification,
  verified: VerificationSuccessful,
  needsMore: VerificationFailedNeedMoreInformation,
  document: DocumentUpload,
  refused: VerificationFailedFinal,
};

/** The steps that some may pass over. */
const SKIPS = {
  nationalId: { leave: 'canSkipNationalIdentification', event: 'skip_ssn' },
  document: { leave: 'canSkipDocumentUpload', event: 'skip_document_upload' },
} as const;

/**
 * The cast holds because `in` has just found the step among the keys. For other steps the result
 * is undefined, and the header shows a placeholder instead of SKIP.
 */
const findSkip = (step: StepName) =>
  step in SKIPS ? SKIPS[step as keyof typeof SKIPS] : undefined;

interface KYCVerificationParams {
  /** Asks somebody who is verified already, too. */
  ignoreCurrentVerification?: boolean;
  /** A withdrawal needs the national id. */
  isWithdrawal?: boolean;
  /** A screen of the profile's stack, which follows a success. */
  callbackSuccessScreen?: RouteName;
  /**
   * Read only together with callbackSuccessScreen; without that name it has no effect.
   */
  callbackSuccessScreenParams?: object;
  /**
   * Runs with or without a success screen. If there is one, this is called before the navigation,
   * which waits in a timeout.
   */
  callbackOnSuccess?: () => void;
}

/** Finds out who the user is, one question a page. */
export function KYCVerificationScreen({
  ignoreCurrentVerification,
  isWithdrawal = false,
  ...after
}: KYCVerificationParams) {
  const styles = themed.useThemedStyles();
  const { backgroundCard, backgroundDark, mint } = useAppTheme();
  const navigation = useAppNavigation();
  const wizard = useWizard(isWithdrawal);
  const { step, data } = wizard;
  const currentUserEmail = useAppSelector(({ auth }) => auth.user?.email ?? '');
  // An unknown creation time counts as 0, which makes the account look far older than a day and so
  // not a new signup.
  const created = useAppSelector(({ auth }) => auth.user?.created ?? 0);
  // Worked out once, when the screen mounts, so the answer can't flip if the check is still open
  // as the account's first day ends.
  const [isUserSignup] = useState(() => getServerTime() - created < Duration.days(1));
  // Deposits and withdrawals have separate flags: somebody verified for one may still be asked for
  // the other.
  const isVerified = useAppSelector(({ wallet }) =>
    isWithdrawal ? wallet.userIsKYCWithdrawalVerified : wallet.userIsKYCDepositVerified,
  );
  const [isBusy, setIsBusy] = useState(false);
  // A ref, because goBack reads it only when it is called and nothing drawn depends on it.
  // Undefined means that the step has no way back of its own.
  const ownWayBack = useRef<() => void>(undefined);

  const exitScreen = () => navigation.goBack();
  // Doesn't close the screen itself, so whoever calls it has to see to exitScreen, as passOverRef
  // does just before.
  const onVerified = () => {
    const { callbackSuccessScreen: name, callbackSuccessScreenParams: params } = after;
    // This modal has to be on its way out first.
    if (name) setTimeout(() => navigateFromOutside<string>(name, params, 'ProfileModal'));
    after.callbackOnSuccess?.();
  };
  // Tries the nearest way back first: the step's own, then the wizard's previous step, then out of
  // the screen. On the email step's code page, for instance, the first press returns to the
  // address entry and the next one leaves the step. While something is loading, a press does
  // nothing.
  const goBack = () => {
    if (isBusy || data.loading) return;
    if (ownWayBack.current) ownWayBack.current();
    else if (wizard.canStepBack) wizard.stepBack();
    else exitScreen();
  };
  useDismissRequest(useIsFocused(), goBack);
  // There is a question only once the wizard can step back; before that it is undefined, as there
  // is no progress to lose.
  const question = wizard.canStepBack ? 'Leave the identity check?' : undefined;
  useOccupation(step !== 'verified', question, 'You would have to begin anew.');

  useLoadWhenMissing('identity', (load) => load(myUserProfile()));
  // The opener may not have known yet.
  const isNeedless = !ignoreCurrentVerification && isVerified && step === 'landing';
  // The function is new at each render. Reached through a ref, it stays out of the effect's
  // dependencies, which would otherwise run it again, and go back again, at each render while
  // isNeedless holds.
  const passOverRef = useSyncedRef(() => {
    exitScreen();
    onVerified();
  });
  // Verification may become known only after the first render, so this waits for the change. As
  // isNeedless requires the landing step, a user who becomes verified further on isn't thrown out
  // and can still see the outcome page.
  useEffect(() => {
    if (isNeedless) passOverRef.current();
  }, [isNeedless, passOverRef]);

  // Only the landing page differs for a withdrawal; the other steps come from the same table.
  const Step = step === 'landing' && isWithdrawal ? LandingFirstWithdrawal : STEPS[step];
  const skip = findSkip(step);
  // Matches what goBack falls back to: an arrow where there is an earlier step, a cross where the
  // press leaves the screen.
  const WayOut = wizard.canStepBack ? DefaultHeader.BackButton : DefaultHeader.CloseButton;
  return (
    // What is typed here stays out of session recordings.
    <View style={styles.screen} testID="lr-hide">
      <DefaultHeader.Component
        backgroundColor={backgroundDark}
        centerContent={
          <View style={styles.progress}>
            <AnimatedProgressBar
              backgroundColor={backgroundCard}
              fillGradient={[mint, mint]}
              progress={getProgress(step)}
            />
          </View>
        }
        leftContent={<WayOut navigation={navigation} onPress={goBack} />}
        rightContent={
          skip && data[skip.leave] ? (
            <DefaultHeader.TextButton
              onPress={() => {
                AnalyticsTracker.trackKycStep(skip.event);
                // Moves on without handing over an answer for the skipped step.
                wizard.assignDataAndStep();
              }}
              text="SKIP"
            />
          ) : (
            <DefaultHeader.ContentPlaceholder />
          )
        }
      />
      <AboveKeyboard style={styles.fill}>
        <Step
          assignDataAndStep={wizard.assignDataAndStep}
          attemptVerification={wizard.attemptVerification}
          currentUserEmail={currentUserEmail}
          documentVerification={wizard.documentVerification}
          exitScreen={exitScreen}
          holdBack={(wayBack) => {
            // A step passes a function to take over the back button and calls without one to give
            // it up again.
            ownWayBack.current = wayBack;
          }}
          inputData={data}
          isUserSignup={isUserSignup}
          keepAnswers={wizard.keepAnswers}
          onLoading={setIsBusy}
          onVerified={onVerified}
          restart={wizard.restart}
        />
      </AboveKeyboard>
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  screen: { flex: 1, backgroundColor: theme.backgroundDark },
  fill: { flex: 1 },
  progress: { width: '100%', paddingHorizontal: 16 },
}));
