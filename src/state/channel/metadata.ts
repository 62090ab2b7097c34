import { sendQuery } from '@/core/api';
import { type ActionResult, type Operation, type RootState, serverOperation } from '@/core/store';
import type { ChannelRole } from '@/state/role';
import { metadataFields } from './requests';
import type { ChannelTag } from './types';

/** Resolves to nothing when there was nothing to ask for. */
type Load = Operation<Promise<ActionResult | undefined>>;

export const hasMetadata = ({ channel, role }: RootState, channelId: string) =>
  [channel.channelTags, role.possibleRoles, role.userRoles].every((map) => map[channelId]);

/** A channel's tags, its roles and the user's among them, whatever is held. */
export const loadChannelMeta =
  (channelId: string): Operation =>
  async (dispatch) => {
    const typeId = channelId;
    const { data = {}, errors } = await sendQuery('channel_meta_data', metadataFields(channelId));
    if (errors) {
      dispatch({ type: 'roles/GET_POSSIBLE_ROLES_ERRORS', typeId, errors });
      dispatch({ type: 'roles/GET_USER_ROLES_ERRORS', typeId, errors });
      return dispatch({ type: 'channel/GET_CHANNEL_TAGS_ERRORS', channelId, errors });
    }
    const { possibleRoles = [], userRoles = [], channelTags = [] } = data;
    dispatch({ type: 'roles/GET_POSSIBLE_ROLES_COMPLETED', typeId, possibleRoles });
    dispatch({ type: 'roles/GET_USER_ROLES_COMPLETED', typeId, userRoles });
    return dispatch({ type: 'channel/GET_CHANNEL_TAGS_COMPLETED', channelId, channelTags });
  };

export const getChannelMeta =
  (channelId: string | null | undefined): Load =>
  async (dispatch, getState) =>
    !channelId || hasMetadata(getState(), channelId)
      ? undefined
      : dispatch(loadChannelMeta(channelId));

/** The same for all joined channels that lack it, in one request. */
export const getMetadataForChannels = (): Load => async (dispatch, getState) => {
  const state = getState();
  const ids = state.channel.channels.filter((id) => !hasMetadata(state, id));
  if (ids.length === 0) return undefined;
  const fields = ids.flatMap((id) =>
    Object.entries(metadataFields(id)).map(([part, field]) => [`${part} ${id}`, field] as const),
  );
  return dispatch(
    serverOperation({
      request: () => sendQuery('get_channel_metadata', Object.fromEntries(fields)),
      completed(lists) {
        const byChannel = <Item>(part: keyof ReturnType<typeof metadataFields>) =>
          Object.fromEntries(ids.map((id) => [id, (lists?.[`${part} ${id}`] ?? []) as Item[]]));
        return {
          type: 'channel/GET_METADATA_FOR_ALL_CHANNELS_COMPLETED',
          channelTags: byChannel<ChannelTag>('channelTags'),
          possibleRoles: byChannel<ChannelRole>('possibleRoles'),
          userRoles: byChannel<ChannelRole>('userRoles'),
        };
      },
      failed: { type: 'channel/GET_METADATA_FOR_ALL_CHANNELS_ERRORS' },
    }),
  );
};
