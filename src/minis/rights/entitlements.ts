import type { MiniEntitlement } from '@/core/services';
import type { RootState } from '@/core/store';
import type { Entitlements, Mini } from '@/state/mini';

/** The user's words for what a mini asks for. */
export const EntitlementDisplayText: Partial<Record<MiniEntitlement, string>> = {
  'user:email': 'Email Address',
  'user:phone': 'Phone Number',
  'wallet:date_of_birth': 'Date of Birth',
  'wallet:first_name': 'First Name',
  'wallet:last_name': 'Last Name',
  'wallet:country_code': 'Residence (Country Code)',
  'wallet:city': 'Residence (City)',
  'location:longitude': 'Location (Longitude)',
  'location:latitude': 'Location (Latitude)',
  'location:state': 'Location (State)',
  'location:country': 'Location (Country)',
  'location:postalCode': 'Location (Postal Code)',
  'action:push_notification': 'Send Push Notifications',
};

export const PUSH_RIGHT: MiniEntitlement = 'action:push_notification';

/** What a mini has been granted, with the data that it stands for. */
export type ResolvedEntitlements = Readonly<Partial<Record<MiniEntitlement, unknown>>>;

/** Where the data comes from, by the first half of an entitlement. */
export interface Sources {
  user?: RootState['auth']['user'];
  wallet: RootState['wallet']['userProfile'];
  location: RootState['location']['location'];
}

/** The session's token is nobody's to ask for: it would hand over the whole account. */
const SECRETS = ['token'];

function resolve(entitlement: MiniEntitlement, sources: Sources): unknown {
  const [kind, field] = entitlement.split(':');
  if (kind === 'action') return true;
  if (kind !== 'user' && kind !== 'wallet' && kind !== 'location') return undefined;
  const source: object = sources[kind] ?? {};
  if (SECRETS.includes(field) || !Object.hasOwn(source, field)) return undefined;
  return source[field as never];
}

/** What the mini asks for and the user has approved, in the mini's order. */
export const listGranted = (mini: Mini | undefined, approved: Entitlements | undefined) =>
  (mini?.entitlements ?? []).filter((entitlement) => approved?.[entitlement] === true);

export const resolveEntitlements = (
  granted: readonly MiniEntitlement[],
  sources: Sources,
): ResolvedEntitlements =>
  Object.fromEntries(
    granted
      .map((entitlement) => [entitlement, resolve(entitlement, sources)])
      .filter(([, value]) => value !== undefined),
  );
