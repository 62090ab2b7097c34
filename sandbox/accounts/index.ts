/*
 * Joins the parts of the accounts folder into the one domain that the sandbox loads: records,
 * seed, resolvers, public fields, a route, commands and topics. The records are created empty,
 * apart from the app's information, and seedPeople then fills people and accounts. Connections to
 * a person's own topic keep the set of devices up to date.
 */
import type { Domain, TopicRule } from '../domain';
import { mergeResolvers } from '../merge_tables';
import { createAppInfo, setAppInfo } from './app_info';
import { blockResolvers } from './blocks';
import { directoryResolvers } from './directory';
import { legalArticle } from './legal_texts';
import { seedPeople } from './people';
import { reportResolvers } from './reports';
import { sessionCommands } from './sessions';
import { settingsResolvers } from './settings';
import { signInResolvers } from './sign_in';

declare module '../domain' {
  interface WorldRecords {
    /** Those on which somebody is signed in and connected. */
    devices: Set<Member>;
  }
}

/**
 * The id in a topic such as "user:7" must be the person's own, so nobody can follow another's
 * events.
 */
const isOwn: TopicRule = (id, person) => id === person.user_id;

export const accountsDomain: Domain = {
  directory: __dirname,
  records: {
    // Each record is a function that makes a new value, so that no two worlds share one.
    people: () => new Map(),
    accounts: () => new Map(),
    codeReceivers: () => new Set(),
    userReports: () => [],
    appInfo: createAppInfo,
    devices: () => new Set(),
  },
  seed: seedPeople,
  resolvers: mergeResolvers(
    signInResolvers,
    settingsResolvers,
    directoryResolvers,
    blockResolvers,
    reportResolvers,
  ),
  publicFields: [
    'app_info',
    'create_verification_code',
    'login',
    'login_context_by_email_or_phone_or_username',
    'request_password_reset',
    'reset_password',
    'reset_password_with_code',
    'send_download_link',
    'user',
    'verify_verification_code',
  ],
  routes: { '/legal/articles/:slug': legalArticle },
  commands: { ...sessionCommands, app_info: setAppInfo },
  topics: { user: isOwn, presence: isOwn },
  inTopic: {
    user: {
      // Follows the user topic alone; joining presence does not count as a device. The set
      // compares members by identity, so leaving must bring the same object as joining.
      joined: (_id, member, world) => world.devices.add(member),
      left: (_id, member, world) => world.devices.delete(member),
    },
  },
};
