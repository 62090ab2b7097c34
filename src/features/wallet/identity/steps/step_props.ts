import type { Failure } from '@/core/api';
import type { KycWizardData } from '../wizard';

/** What the wizard gives to each of its steps. */
export interface StepProps {
  inputData: KycWizardData;
  /** Adds what the step has learned, and moves on. */
  assignDataAndStep: (data?: KycWizardData) => void;
  /** Keeps what has been typed so far, and stays. */
  keepAnswers: (data: KycWizardData) => void;
  /** The wizard runs as a part of signing up. */
  isUserSignup: boolean;
  /** May be empty. */
  currentUserEmail: string;
  /** Keeps the user in place while something is on its way. */
  onLoading: (isLoading: boolean) => void;
  /** For a step of two pages: takes over the way back, until it is called with nothing. */
  holdBack: (goBack?: () => void) => void;
  /** Errors of a check that didn't take place; after any other, the wizard has moved on. */
  attemptVerification: () => Promise<Partial<Failure> | undefined>;
  documentVerification: () => Promise<void>;
  exitScreen: () => void;
  restart: () => void;
  /** After success: where it leads, and who hears of it. */
  onVerified: () => void;
}
