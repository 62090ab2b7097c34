import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { scanDocument, toReasons } from '@/core/api';
import { buildSettings } from '@/core/config';
import { logException } from '@/core/crash';
import { showReasonIfFailed, showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { getRequiredLegalAgreements } from '@/state/legal';
import { verifyUserProfile } from '@/state/wallet';
import { photographFor, takeInterruptedCheck } from './interrupted_check';
import { findNextStep, type KycWizardData, readProfile, type StepName, toForm } from './wizard';

/** There is no way back from these. */
const ENDS: readonly StepName[] = ['verified', 'refused'];

const START: readonly StepName[] = ['landing'];

/** Where the wizard stands, what it has been told, and how it goes on. */
export function useWizard(isWithdrawal: boolean) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const userProfile = useAppSelector(({ wallet }) => wallet.userProfile);
  const [given, setGiven] = useState<KycWizardData>({});
  const [path, setPath] = useState(START);
  const [hasScanFailed, setHasScanFailed] = useState(false);
  const isOpen = useRef(false);
  const step = path[path.length - 1];

  const data: KycWizardData = {
    ...readProfile(userProfile),
    canSkipNationalIdentification: !isWithdrawal,
    canSkipDocumentUpload: hasScanFailed || !buildSettings.documentScanUrl,
    ...given,
  };
  const add = (added: KycWizardData) => setGiven((held) => ({ ...held, ...added }));
  const goTo = (next: StepName) =>
    // Two presses may share one answer.
    setPath((steps) => (steps.at(-1) === next ? steps : [...steps, next]));

  const assignDataAndStep = (added: KycWizardData = {}) => {
    add(step === 'document' ? { ...added, requireDocumentVerification: true } : added);
    const terms = getRequiredLegalAgreements(getState(), true);
    goTo(findNextStep(step, terms.includes('paid_entry_contests_of_skill')));
  };

  async function attemptVerification() {
    const outcome = await dispatch(verifyUserProfile(toForm(data)));
    const { errors } = outcome;
    const hasLeft = !isOpen.current;
    // Nobody has looked at it, so there is nothing to prove yet; or nobody is there to do so.
    if (errors && (hasLeft || outcome.isLost || !outcome.errors_with_code?.length)) return outcome;
    // Somebody may be accepted and his social security number not: that is enough for deposits only.
    if (!errors && (!isWithdrawal || getState().wallet.userIsKYCWithdrawalVerified)) {
      if (hasLeft) showToast({ icon: 'success', text: 'Identity verified!' });
      goTo('verified');
      return undefined;
    }
    if (hasLeft) return { errors: ['We couldn’t verify your identity with the info provided.'] };
    add({ errorMessage: errors && toReasons(errors)[0] });
    goTo(data.requireDocumentVerification ? 'refused' : 'needsMore');
    return undefined;
  }

  async function scan(photo?: Promise<string | undefined>) {
    const userId = getState().auth.user?.user_id;
    const image = await (photo ?? photographFor(isOpen, { userId, isWithdrawal, path, given }));
    if (!image) return;
    const answer = await scanDocument(image);
    showReasonIfFailed(answer);
    if (answer.errors) setHasScanFailed(true);
    else add({ documentUuid: answer.data });
  }

  async function documentVerification(photo?: Promise<string | undefined>) {
    add({ loading: true });
    await scan(photo).catch(() => {
      setHasScanFailed(true);
      showReasonIfFailed({ errors: ['The camera could not be opened.'] });
    });
    add({ loading: false });
  }

  const goOn = useEffectEvent(async () => {
    const check = await takeInterruptedCheck(getState().auth.user?.user_id);
    if (!check) return;
    setGiven(check.given);
    setPath(check.path);
    if (check.photo) await documentVerification(check.photo);
  });
  useEffect(() => {
    isOpen.current = true;
    goOn().catch(logException);
    return () => {
      isOpen.current = false;
    };
  }, []);

  return {
    step,
    data,
    assignDataAndStep,
    keepAnswers: add,
    attemptVerification,
    documentVerification: () => documentVerification(),
    canStepBack: path.length > 1 && !ENDS.includes(step),
    stepBack: () => setPath((steps) => steps.slice(0, -1)),
    /** What can be typed wrong stays, to be corrected; what proves it is asked for anew. */
    restart() {
      const { nationalId, documentUuid, errorMessage, requireDocumentVerification, ...kept } =
        given;
      setGiven(kept);
      setPath(START);
    },
  };
}
