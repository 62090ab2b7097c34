/*
 * Lists named example renderings of the request cards and of the two components that show requests
 * elsewhere. Each is built from made-up requests: a helper fills in a complete one, so that a
 * sample states only the fields that matter to it.
 */
import { View } from 'react-native';
import type { FriendRequest } from '@/state/request';
import { LONG_TEXT, type Samples } from '@/ui/samples';
import { NotificationContainerPreview } from './notification_container_preview';
import { RequestListItem } from './request_list_item';
import { RequestPreviewItem } from './request_preview_item';

const ignore = () => undefined;

/**
 * The given fields are spread last and so win over the defaults: request({ request_type: 'friend'
 * }) keeps carla as requester but is no longer a league request.
 */
const request = (fields: Partial<FriendRequest>): FriendRequest => ({
  created: Date.now(),
  request_type: 'league',
  requestee_id: '1',
  requestee_display_name: 'ada',
  requestee_avatar: null,
  requester_id: '2',
  requester_display_name: 'carla',
  requester_avatar: null,
  type_id: '3',
  type_name: 'Lakeside Lineups',
  type_description: null,
  type_metadata: null,
  ...fields,
});

const league = (sport: string) => ({ sport, season: '2026', settings: { num_teams: 10 } });

const REQUESTS = [
  request({ request_type: 'co_owner', type_metadata: league('nba'), type_name: LONG_TEXT }),
  request({ type_metadata: league('cbb') }),
  request({ type_metadata: league('lounge') }),
  request({ request_type: 'matchmaking_invite', type_metadata: { game: 'fantasy_lol' } }),
  request({ request_type: 'friend' }),
];

/**
 * The index serves as key because the samples share their ids: two of them are even equal in type,
 * requester and type id.
 */
const Cards = ({ isCollapsed }: { isCollapsed?: boolean }) => (
  <View style={{ gap: 8, padding: 8, backgroundColor: '#252942' }}>
    {REQUESTS.map((item, index) => (
      <RequestPreviewItem isCollapsed={isCollapsed} item={item} key={index} />
    ))}
  </View>
);

export const samples: Samples = {
  'In the open panel': () => <Cards />,
  Collapsed: () => <Cards isCollapsed />,
  'Summed up': () => <NotificationContainerPreview filter="inbox" onPress={ignore} />,
  'In a strip': () => (
    <RequestListItem
      item={request({})}
      onAccept={async () => ({})}
      onDecline={ignore}
      requestType="friend"
    />
  ),
};
