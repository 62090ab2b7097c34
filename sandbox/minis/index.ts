/*
 * Answers two routes for minis: a person's names and avatar, and the picks of a draft, for which
 * the id in the path is handed to the draft resolver as `draft_id`.
 */
import { requirePerson } from '../accounts/people';
import type { Domain } from '../domain';
import { draftQueries } from '../drafts/queries';

/** What minis read through the app. */
export const minisDomain: Domain = {
  directory: __dirname,
  resolvers: {},
  routes: {
    '/v1/user/:id'({ params: { id } }, { world }) {
      const { user_id, display_name, avatar } = requirePerson(world, id);
      return { user_id, username: display_name.toLowerCase(), display_name, avatar };
    },
    '/v1/draft/:id/picks': ({ params: { id } }, context) =>
      draftQueries.draft_picks(undefined, { draft_id: id }, context),
  },
};
