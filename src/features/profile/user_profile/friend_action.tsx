/*
 * Shows a single button for how the signed-in user stands with somebody: FRIEND, SENT, ACCEPT or
 * ADD, tested in that order. The answer is worked out on each render from the friends, the blocked
 * ids and the requests in the store. Local state only bridges the time in which a send or an
 * accept is running.
 */
import { useState } from 'react';
import { showReasonIfFailed } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { getIsFriend, removeFriend } from '@/state/friend';
import { openPopUpMenu } from '@/state/native_ui';
import {
  acceptRequest,
  cancelRequest,
  getAllRequests,
  RequestType,
  sendRequest,
} from '@/state/request';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useAppTheme } from '@/ui/theme';
import { RoundAction } from './round_action';

interface FriendActionProps {
  userId: string;
  /** The profile may have changed with the friendship. */
  reload: () => Promise<void>;
}

/** How the user stands with somebody, and the next step. It follows what the other one does, too. */
export function FriendAction({ userId, reload }: FriendActionProps) {
  const dispatch = useAppDispatch();
  const { mint } = useAppTheme();
  const ownId = useAppSelector(({ auth }) => auth.user?.user_id ?? '');
  const isFriend = useAppSelector((state) => getIsFriend(state, userId));
  const isBlocked = useAppSelector(({ localData }) => !!localData.blockedUserIds[userId]);
  // Either list may be undefined, hence the optional chaining below. Without a friendship, a block
  // or a request found in them, the button reads ADD.
  const { inbounds, outbounds } = useAppSelector(({ request }) => request.friend);
  const sent = outbounds?.find((request) => request.requestee_id === userId);
  const received = inbounds?.find((request) => request.requester_id === userId);
  const [underWay, setUnderWay] = useState<'accept' | 'send'>();
  const { FRIEND } = RequestType;

  useLoadWhenMissing('requests', (load) => load(getAllRequests()));

  // Gives back a press handler and opens nothing by itself. The menu of one entry puts a second
  // press before a friendship or a request is undone.
  const offer = (title: string, onPress: () => void) => () =>
    dispatch(openPopUpMenu([{ title, onPress }]));

  async function send() {
    // RoundAction stays pressable while it shows its loading dots, so this line is what stops a
    // second request.
    if (underWay) return;
    setUnderWay('send');
    showReasonIfFailed(await dispatch(sendRequest(FRIEND, userId, ownId)));
    setUnderWay(undefined);
  }

  // The flag stays set until the reload has ended, so the button reads FRIEND from the press on
  // and does not flash back to ACCEPT in between. After a failure it shows again what the store
  // says.
  async function accept(typeId: string) {
    setUnderWay('accept');
    showReasonIfFailed(await dispatch(acceptRequest(FRIEND, userId, typeId)));
    await reload();
    setUnderWay(undefined);
  }

  if (isFriend || underWay === 'accept') {
    const onPress = offer('Unfriend', async () => {
      showReasonIfFailed(await dispatch(removeFriend(userId)));
      await reload();
    });
    return <RoundAction caption="FRIEND" color={mint} icon="people" onPress={onPress} />;
  }
  // This comes before the test for a block, so a request already sent can still be withdrawn after
  // its receiver has been blocked.
  if (sent) {
    const withdraw = () =>
      dispatch(cancelRequest(FRIEND, userId, sent.type_id)).then(showReasonIfFailed);
    const onPress = offer('Withdraw Friend Request', withdraw);
    return <RoundAction caption="SENT" color={mint} icon="paper-plane" onPress={onPress} />;
  }
  // Nobody befriends those whom he has blocked.
  if (isBlocked) return null;
  if (received) {
    const onPress = () => accept(received.type_id);
    return (
      <RoundAction caption="ACCEPT" color={mint} icon="checkmark" isFilled onPress={onPress} />
    );
  }
  return (
    <RoundAction caption="ADD" icon="person-add" loading={underWay === 'send'} onPress={send} />
  );
}
