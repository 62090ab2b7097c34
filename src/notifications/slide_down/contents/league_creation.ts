import { AnalyticsTracker } from '@/core/analytics';
import { isDeclared, navigateFromOutside, type RouteName } from '@/navigation';

const CREATION_STACK = 'CreateFantasyModal';

export const canCreateLeagues = () => isDeclared(CREATION_STACK);

export type FirstStep = Extract<RouteName, `Create${string}`>;

/** Opens a step of the league creation; `event` begins the name under which its end is counted. */
export function openLeagueCreation(screen: FirstStep, event: string, params?: object): void {
  const createdCallback = ({ league }: { league?: object }) =>
    league && AnalyticsTracker.trackEventName(`${event}_completed`);
  navigateFromOutside<string>(screen, { ...params, createdCallback }, CREATION_STACK);
}
