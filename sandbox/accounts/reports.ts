/*
 * Takes one person's report of another and appends it to a list in the world. The reported person
 * must exist and be somebody else; reporting the same person again adds another entry.
 */
import { type Domain, Refusal, requireUser } from '../domain';
import { requirePerson } from './people';

declare module '../domain' {
  interface WorldRecords {
    /** What the platform's moderators would read. */
    userReports: { reporter_id: string; user_id: string; created: number }[];
  }
}

export const reportResolvers: Domain['resolvers'] = {
  Mutation: {
    report_user(_, { user_id: userId }, context) {
      const { world } = context;
      const reporter = requireUser(context);
      // requirePerson refuses an unknown id before anything is written.
      if (requirePerson(world, userId) === reporter) {
        throw new Refusal('You cannot report yourself.', 'invalid_request');
      }
      world.userReports.push({
        reporter_id: reporter.user_id,
        user_id: userId,
        created: world.now(),
      });
      return true;
    },
  },
};
