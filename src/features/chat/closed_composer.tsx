/*
 * Works out whether writing in a chat is closed to the user, and draws the banner that then stands
 * in for the composer. The hook gives back the first closure that applies, in just the shape that
 * the banner takes as props. Unblocking goes through the store that the hook reads, so the closure
 * goes away without a callback.
 */
import { useIsFocused } from '@react-navigation/native';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DM_TYPE, getDmById } from '@/state/dm';
import { getWritingRight } from '@/state/role';
import { unblockUser } from '@/state/user';
import { RowButton } from '@/ui/buttons';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { SafeAreaBottomContainer } from '@/ui/layout';
import { MessageBanner } from '@/ui/rows';
import { useAppTheme } from '@/ui/theme';
import { describeBan, useBannedUntil } from './channel_ban';
import type { ChatPlace } from './types';

interface Closure {
  reason: string;
  /** Whom the user has blocked, in a conversation with nobody else. */
  blockedId?: string;
}

/** Why the user can't write in a chat; nothing where he can. */
export function useClosure({ chatType, parentId, channelId }: ChatPlace): Closure | undefined {
  const bannedUntil = useBannedUntil(channelId);
  // The right 'after joining' does not count as closed: there the input stays and offers JOIN.
  const isOnlyRead = useAppSelector((state) => getWritingRight(state, channelId) === 'never');
  // The conversation is looked up before the chat type is tested, so the lookup has to yield an
  // object for a topic's id too.
  const blocked = useAppSelector((state) => {
    const { dm_type: type, recent_users: users } = getDmById(state, parentId);
    if (chatType !== 'dm' || type !== DM_TYPE.SINGLE.name) return undefined;
    return users?.find(({ user_id: id }) => state.localData.blockedUserIds[id]);
  });
  // The order ranks the reasons: a ban hides the other two. Only the last one carries blockedId,
  // and with it the UNBLOCK button.
  if (bannedUntil) return { reason: describeBan(bannedUntil) };
  if (isOnlyRead) return { reason: 'Only some members of this channel may write here' };
  if (!blocked) return undefined;
  const { user_id: blockedId, display_name: name } = blocked;
  return { blockedId, reason: `You have blocked ${name}, who would not see what you write` };
}

/** Stands in the composer's place, and says why nothing can be written. */
export function ClosedComposer({ reason, blockedId }: Closure) {
  const { salmon, backgroundBase } = useAppTheme();
  const dispatch = useAppDispatch();
  // A chat that lies beneath another screen asks for no room.
  useToastClearance(useIsFocused() ? FOOT_BUTTON_HEIGHT : 0);
  return (
    <>
      <MessageBanner
        backgroundColor={salmon}
        message={reason}
        rightComponent={
          blockedId && (
            <RowButton
              color={backgroundBase}
              onPress={() => dispatch(unblockUser(blockedId)).then(showReasonIfFailed)}
              text="UNBLOCK"
            />
          )
        }
        textColor={backgroundBase}
      />
      <SafeAreaBottomContainer />
    </>
  );
}
