import { openBiometricsAuthPromptWithCallbacks } from '@/core/prompts';
import type { Operation } from '@/core/store';
import { navigateMain, type RouteName } from '@/navigation';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';

interface Entry {
  /** Nothing while it isn't known. */
  isVerified?: boolean;
  /** It needs more than a deposit. */
  isWithdrawal?: boolean;
  /** Where the verification leads, with these params. */
  screen: RouteName;
  params?: object;
  open: () => void;
}

/**
 * The way to where money moves: whoever has yet to show who he is does that first, and a wallet that
 * is locked asks for its owner. Who has excluded himself only takes money out.
 */
export const enterWithIdentity =
  ({ isVerified, isWithdrawal, screen, params, open }: Entry): Operation<void> =>
  (_, getState) => {
    if (!isWithdrawal && getIsSelfExclusionActive(getState())) {
      navigateMain('SelfExclusionStatusScreen');
    } else if (isVerified === false) {
      navigateMain('KYCVerificationScreen', {
        isWithdrawal,
        callbackSuccessScreen: screen,
        callbackSuccessScreenParams: params,
      });
    } else if (getState().wallet.biometricsEnabled) openBiometricsAuthPromptWithCallbacks(open);
    else open();
  };
