import { accountsDomain } from './accounts';
import type { Domain } from './domain';
import { leaguesDomain } from './leagues';
import { socialDomain } from './social';
import { sportDomain } from './sport';

/** Seeded in this order: leagues need people and players. */
export const DOMAINS: Domain[] = [accountsDomain, sportDomain, leaguesDomain, socialDomain];
