import type { RootState } from '@/core/store';

/**
 * Whether somebody is kept out of sight, as either side has blocked the other. Moderators go on
 * seeing whoever has blocked them.
 */
export const isAuthorHidden = (
  { localData }: Pick<RootState, 'localData'>,
  authorId: string,
  permissions?: { member_ban?: true },
): boolean =>
  !!(
    localData.blockedUserIds[authorId] ||
    (localData.blockerIds[authorId] && !permissions?.member_ban)
  );
