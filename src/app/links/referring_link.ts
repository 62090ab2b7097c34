import { setBranchAttributionChannelForUser } from '@/core/analytics';
import { ChunkedStorage } from '@/core/storage';
import type { ReferringParams } from '@/state/branch';
import { readOwnLink } from './own_link';

const LAST_CLICK = 'last_branch_link_key';
const INVITE_TYPES = [
  'channel_invite',
  'draft_invite',
  'friend_invite',
  'league_invite',
  'picks_invite',
];

function pickParams(record: ReferringParams): ReferringParams | undefined {
  const own = readOwnLink(record['+non_branch_link']);
  const { type, code } = own?.path === 'open' ? own.query : {};
  if (type === 'deep_link_league_invite_code' && code) return { type, code };
  if (record.deep_link_screen) return record;
  const isFollowed = record['+clicked_branch_link'] || record['+is_first_session'];
  return isFollowed && INVITE_TYPES.includes(record.type ?? '') ? record : undefined;
}

/** The service tells of a click again at later starts. */
async function isNewClick(params: ReferringParams): Promise<boolean> {
  const click = `${params['~id']}-${params['+click_timestamp']}`;
  if ((await ChunkedStorage.getItem(LAST_CLICK)) === click) return false;
  await ChunkedStorage.setItem(LAST_CLICK, click);
  return true;
}

/** What the app acts on of a deep-link record: an invitation, a screen to open, or nothing. */
export async function readReferringLink(
  record: ReferringParams = {},
): Promise<ReferringParams | undefined> {
  const params = pickParams(record);
  if (!params || (params['+clicked_branch_link'] && !(await isNewClick(params)))) return undefined;
  await setBranchAttributionChannelForUser(params);
  return params;
}
