/**
 * The messages of all chats. A domain whose records have one names its `ChatKind` in `kinds.ts`,
 * guards the chat's topic itself, writes and seeds with `postMessage`, describes its records with
 * `chatSummary`, and `hears` the happenings of `types.ts`.
 */
import type { Domain } from '../domain';
import { leagueNews } from './league_news';
import { messageMutations, messageQueries } from './messages';
import { pollMutations, pollQueries } from './polls';
import { reactionMutations, reactionQueries } from './reactions';
import { receiptMutations, receiptQueries } from './receipts';
import { seedChats, seedEarlierChat } from './seeds';
import { signalMutations } from './signals';
import { leagueSummaryResolvers, retellLastMessages } from './state';

export const chatDomain: Domain = {
  directory: __dirname,
  records: {
    chats: () => new Map(),
    polls: () => new Map(),
    chatFiles: () => new Map(),
    messageReports: () => new Map(),
  },
  seed: seedChats,
  hears: {
    ...leagueNews,
    block_changed: retellLastMessages,
    earlier_season_wanted: seedEarlierChat,
  },
  resolvers: {
    Query: { ...messageQueries, ...reactionQueries, ...receiptQueries, ...pollQueries },
    Mutation: {
      ...messageMutations,
      ...reactionMutations,
      ...receiptMutations,
      ...pollMutations,
      ...signalMutations,
    },
    League: leagueSummaryResolvers(),
  },
};
