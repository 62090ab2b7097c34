import { AnalyticsTracker } from '@/core/analytics';
import { TermsDetailScreen } from '@/features/legal/terms_detail_screen';
import type { StepProps } from './step_props';

export const TermsAndConditions = ({ assignDataAndStep }: StepProps) => (
  <TermsDetailScreen
    document="paid_entry_contests_of_skill"
    hasAgreeButton
    hideHeader
    onAccept={() => {
      AnalyticsTracker.trackKycStep('complete_terms');
      assignDataAndStep();
    }}
    requireScroll
  />
);
