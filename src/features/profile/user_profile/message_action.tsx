import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import { getDmByMembers } from '@/state/dm';
import { RoundAction } from './round_action';

/** Leads to the conversation that the user has with somebody. */
export function MessageAction({ userId }: { userId: string }) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [found, setFound] = useState<{ userId: string; dmId?: string }>();

  useEffect(() => {
    dispatch(getDmByMembers([userId])).then(({ dm }) => setFound({ userId, dmId: dm?.dm_id }));
  }, [dispatch, userId]);

  const parentId = found?.userId === userId && found.dmId;
  if (!parentId) return null;
  return (
    <RoundAction
      caption="MESSAGE"
      icon="chatbubble"
      onPress={() => navigation.navigate('ChatStack', { chatType: 'dm', parentId })}
    />
  );
}
