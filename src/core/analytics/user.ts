import type { AnalyticsDestination } from '@/platform/analytics';
import { type Properties, tell } from './services';

/** Whom the service's next events belong to; null for nobody. */
export const setServiceUserId = (service: AnalyticsDestination, userId: string | null) =>
  tell(service, '$set_user_id', { userId });

/** Facts about the user, for product analytics. */
export const setUserProperties = (
  properties: Properties,
  service: AnalyticsDestination = 'amplitude',
) => tell(service, '$set_user_properties', properties);

/** The service keeps the first value that it is given for a user. */
export const setUserPropertiesOnce = (properties: Properties) =>
  tell('amplitude', '$set_user_properties_once', properties);

/** After a sign-out nothing counts as the last user's. */
export function resetAnalyticsUser(): void {
  setServiceUserId('firebase', null);
  setServiceUserId('amplitude', null);
  setServiceUserId('braze', '__logged_out_anonymous');
}
