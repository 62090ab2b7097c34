/*
 * Serves a person's inbox: their activities, and the messages that mention them. The stored
 * mentions are filled by the seed and by the listener for messages, while the resolvers here read
 * them or mark them as read. Each change ends in announceMentions, which tells the person's
 * devices and counts the unread anew.
 */
import { type Domain, requireUser } from '../domain';
import { pageBefore } from '../pages';
import { listActivities } from './activities';
import {
  announceMentions,
  followMessages,
  mentionRecord,
  mentionsOf,
  seedMentions,
} from './mentions';

export const inboxDomain: Domain = {
  directory: __dirname,
  records: { mentions: () => new Map() },
  seed: seedMentions,
  hears: followMessages,
  resolvers: {
    Query: {
      activities: listActivities,

      mentions(_, { before, unread }, context) {
        const person = requireUser(context);
        // Filtered before paging, so read mentions take up no room on a page of unread ones.
        const wanted = mentionsOf(context.world, person).filter((one) => !unread || one.unread);
        return pageBefore(wanted, ({ message }) => message.message_id, before).map((mention) =>
          mentionRecord(context.world, person, mention),
        );
      },

      mark_mention_as_read(_, { message_id: messageId }, context) {
        const person = requireUser(context);
        const mention = context.world.mentions.get(person.user_id)?.get(messageId);
        if (!mention) return false;
        // Must come before the announcement, which counts the unread mentions again.
        mention.unread = false;
        announceMentions(context.world, person, 'mention_read', { message_id: messageId });
        return true;
      },
    },

    Mutation: {
      clear_unread_mentions(_, __, context) {
        const person = requireUser(context);
        // The filtered list still holds the stored objects, so this changes the world's own
        // mentions.
        for (const mention of mentionsOf(context.world, person)) mention.unread = false;
        announceMentions(context.world, person, 'mentions_cleared');
        return true;
      },
    },
  },
};
