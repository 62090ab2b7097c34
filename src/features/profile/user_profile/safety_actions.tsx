/*
 * Adds two buttons to a profile's row: one for messages, which gives way to a BLOCKED mark, and
 * one that opens a menu. The block is read from the store, so both the first button and the menu's
 * first entry follow it without a reload of the profile.
 */
import {
  showNetworkActionFailureToastIfNeeded,
  showReasonIfFailed,
  showToast,
} from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Person } from '@/features/direct_messages/message_people';
import { openPopUpMenu } from '@/state/native_ui';
import { blockUser, reportUser, unblockUser } from '@/state/user';
import { useAppTheme } from '@/ui/theme';
import { MessageAction } from './message_action';
import { RoundAction } from './round_action';

/** Whether somebody is blocked, and the menu to block or report them. */
export function SafetyActions({ person }: { person: Person }) {
  const { user_id: userId } = person;
  const dispatch = useAppDispatch();
  const { salmon } = useAppTheme();
  const isBlocked = useAppSelector(({ localData }) => !!localData.blockedUserIds[userId]);

  async function report() {
    const outcome = await dispatch(reportUser(userId));
    // The result tells whether a failure was shown, so the user gets either the failure or the
    // confirmation, not both.
    if (!showNetworkActionFailureToastIfNeeded(outcome)) showToast({ text: 'User reported' });
  }

  const options = [
    isBlocked
      ? { title: 'Unblock', onPress: () => dispatch(unblockUser(userId)).then(showReasonIfFailed) }
      : { title: 'Block', onPress: () => dispatch(blockUser(userId)).then(showReasonIfFailed) },
    { title: 'Report', onPress: report },
  ];

  // BLOCKED has no onPress, which disables it in RoundAction. The way to unblock is the menu
  // behind MORE.
  return (
    <>
      {isBlocked ? (
        <RoundAction caption="BLOCKED" color={salmon} icon="ban" />
      ) : (
        <MessageAction person={person} />
      )}
      <RoundAction
        caption="MORE"
        icon="ellipsis-horizontal"
        onPress={() => dispatch(openPopUpMenu(options))}
      />
    </>
  );
}
