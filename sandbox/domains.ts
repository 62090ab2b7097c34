import { accountsDomain } from './accounts';
import type { Domain } from './domain';
import { leaguesDomain } from './leagues';
import { socialDomain } from './social';
import { sportDomain } from './sport';

export const DOMAINS: Domain[] = [
  // They hear of happenings in this order.
  accountsDomain,
  sportDomain,
  leaguesDomain,
  socialDomain,
];
