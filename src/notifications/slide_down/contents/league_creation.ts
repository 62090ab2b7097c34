import { AnalyticsTracker } from '@/core/analytics';
import { isDeclared, navigateFromOutside } from '@/navigation';

const CREATION_STACK = 'CreateFantasyModal';

export const canCreateLeagues = () => isDeclared(CREATION_STACK);

/** Opens a step of the league creation; `event` begins the name under which its end is counted. */
export function openLeagueCreation(screen: string, event: string, params?: object): void {
  const createdCallback = ({ league }: { league?: object }) =>
    league && AnalyticsTracker.trackEventName(`${event}_completed`);
  navigateFromOutside(screen, { ...params, createdCallback }, CREATION_STACK);
}
