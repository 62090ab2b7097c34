import { useEffect } from 'react';
import { useSyncedRef } from '@/ui/hooks';
import type { KycWizardData } from '../wizard';
import type { StepProps } from './step_props';

/** What has been typed outlasts a look back at an earlier question, also when it isn't complete. */
export function useKeptAnswers({ keepAnswers }: StepProps, answers: KycWizardData): void {
  const keepRef = useSyncedRef(() => keepAnswers(answers));
  useEffect(() => () => keepRef.current(), [keepRef]);
}
