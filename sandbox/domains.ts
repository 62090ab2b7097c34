import { accountsDomain } from './accounts';
import { channelsDomain } from './channels';
import { chatDomain } from './chat';
import { conversationsDomain } from './conversations';
import type { Domain } from './domain';
import { friendsDomain } from './friends';
import { leaguesDomain } from './leagues';
import { socialDomain } from './social';
import { sportDomain } from './sport';

export const DOMAINS: Domain[] = [
  // They hear of happenings in this order.
  accountsDomain,
  sportDomain,
  leaguesDomain,
  chatDomain,
  socialDomain,
  channelsDomain,
  friendsDomain,
  conversationsDomain,
];
