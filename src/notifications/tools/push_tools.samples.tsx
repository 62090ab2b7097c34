import type { Samples } from '@/ui/samples';
import { NotificationClearTool } from './notification_clear_tool';
import { NotificationDiagnosisScreen } from './notification_diagnosis_screen';

export const samples: Samples = {
  Diagnosis: NotificationDiagnosisScreen,
  'Clearing counters': NotificationClearTool,
};
