import { getSessionId } from '@/platform/analytics';
import { accountOccurrences } from './occurrences/account';
import { inviteOccurrences } from './occurrences/invites';
import { leagueOccurrences } from './occurrences/leagues';
import { mascotOccurrences } from './occurrences/mascots';
import { miniOccurrences } from './occurrences/minis';
import { picksOccurrences } from './occurrences/picks';
import { screenOccurrences } from './occurrences/screens';
import { socialOccurrences } from './occurrences/social';
import { trackDeposit, trackWithdraw } from './revenue';

/** Records what users do: one member for each kind of occurrence, none of which ever throws. */
export const AnalyticsTracker = {
  ...accountOccurrences,
  ...inviteOccurrences,
  ...leagueOccurrences,
  ...mascotOccurrences,
  ...miniOccurrences,
  ...picksOccurrences,
  ...screenOccurrences,
  ...socialOccurrences,
  trackDeposit,
  trackWithdraw,
  getAmplitudeSessionId: getSessionId,
};
