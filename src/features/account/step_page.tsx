import { Step, type StepProps } from '@/features/sign_in';
import { useAppTheme } from '@/ui/theme';

/** The frame of a form that changes the account. What is typed stays out of session recordings. */
export const StepPage = (props: StepProps) => (
  <Step
    addSafeAreaPadding
    backgroundColor={useAppTheme().backgroundDark}
    testID="lr-hide"
    {...props}
  />
);
