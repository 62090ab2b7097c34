/*
 * Gathers the sandbox's domains into one list. Each import brings in a `Domain` object with its
 * records, resolvers, routes and hearers, and the list puts them in a fixed order.
 */
import { accountsDomain } from './accounts';
import { channelsDomain } from './channels';
import { chatDomain } from './chat';
import { conversationsDomain } from './conversations';
import type { Domain } from './domain';
import { draftsDomain } from './drafts';
import { eventsDomain } from './events';
import { friendsDomain } from './friends';
import { importsDomain } from './imports';
import { inboxDomain } from './inbox';
import { invitesDomain } from './invites';
import { itemsDomain } from './items';
import { leaguesDomain } from './leagues';
import { matchmakingDomain } from './matchmaking';
import { minisDomain } from './minis';
import { outsideServicesDomain } from './outside_services';
import { picksDomain } from './picks';
import { poolsDomain } from './pools';
import { pushDomain } from './push';
import { requestsDomain } from './requests';
import { responsibleGamingDomain } from './responsible_gaming';
import { sportDomain } from './sport';
import { teamsDomain } from './teams';
import { topicsDomain } from './topics';
import { transactionsDomain } from './transactions';
import { voiceDomain } from './voice';
import { walletDomain } from './wallet';
import { watchlistsDomain } from './watchlists';

/**
 * `world.tell` calls the hearers at once and one after another, so a domain can build on what
 * those above it have just done, but not on those below. Leagues, for example, hear of a happening
 * before drafts do, and push hears after all the others. A new domain has to be placed with that
 * in mind.
 */
export const DOMAINS: Domain[] = [
  // They hear of happenings in this order.
  outsideServicesDomain,
  accountsDomain,
  sportDomain,
  leaguesDomain,
  draftsDomain,
  chatDomain,
  transactionsDomain,
  poolsDomain,
  channelsDomain,
  topicsDomain,
  inboxDomain,
  friendsDomain,
  conversationsDomain,
  teamsDomain,
  itemsDomain,
  importsDomain,
  matchmakingDomain,
  minisDomain,
  responsibleGamingDomain,
  requestsDomain,
  invitesDomain,
  eventsDomain,
  voiceDomain,
  walletDomain,
  picksDomain,
  watchlistsDomain,
  pushDomain,
];
