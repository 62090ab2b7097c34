/*
 * Lets holders of `channel_edit` create, update and delete a channel's tags, and lets whoever may
 * see the channel list them. The mutations share one wrapper, which makes the change in the
 * channel's state and only then announces it, so a refusal thrown on the way leaves nothing
 * announced. A tag is found by its key, which stays unique within the channel because creation
 * refuses a key already in the list.
 */
import { type Domain, Refusal } from '../domain';
import { announceInChannel } from './records';
import { type ChannelState, type ChannelTag, inChannel } from './state';

type Details = Omit<ChannelTag, 'display_order'>;

export function findTag({ tags }: ChannelState, key: string): ChannelTag {
  const tag = tags.find((held) => held.tag === key);
  if (!tag) throw new Refusal('This channel has no such tag.', 'not_found');
  return tag;
}

function checked(details: Details): Details {
  if (!details.tag.trim() || !details.name.trim() || !/^[\da-f]{6}$/i.test(details.color)) {
    throw new Refusal('A tag needs a key, a name and a colour of six digits.', 'invalid_request');
  }
  return details;
}

const changingTags = (change: (state: ChannelState, details: Details) => ChannelTag) =>
  inChannel<Details>(({ world, state }, details) => {
    const tag = change(state, details);
    announceInChannel(world, state, 'metadata_updated');
    return tag;
  }, 'channel_edit');

export const tagResolvers: Domain['resolvers'] = {
  Query: { channel_tags: inChannel(({ state }) => state.tags) },

  Mutation: {
    create_channel_tag: changingTags(({ tags }, details) => {
      if (tags.some(({ tag }) => tag === details.tag)) {
        throw new Refusal('This channel has such a tag already.', 'invalid_request');
      }
      // The order counts on from the last tag: after 0 and 2 comes 3, and an empty list starts at
      // -1 + 1 = 0.
      const tag = { ...checked(details), display_order: (tags.at(-1)?.display_order ?? -1) + 1 };
      tags.push(tag);
      return tag;
    }),

    update_channel_tag: changingTags((state, details) =>
      Object.assign(findTag(state, details.tag), checked(details)),
    ),

    delete_channel_tag: changingTags((state, details) => {
      const tag = findTag(state, details.tag);
      state.tags.splice(state.tags.indexOf(tag), 1);
      return tag;
    }),
  },
};
