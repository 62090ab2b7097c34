import { Step, type StepProps } from '@/features/sign_in';

/** The frame of a form that changes the account. What is typed stays out of session recordings. */
export const StepPage = (props: StepProps) => <Step testID="lr-hide" {...props} />;
