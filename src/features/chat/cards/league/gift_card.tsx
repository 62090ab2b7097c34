import { useAppDispatch, useAppSelector } from '@/core/store';
import { claimGift, getMyItems } from '@/state/iap';
import { useFormSending } from '@/ui/hooks';
import { InvitationFrame } from '../invites/invitation_frame';
import type { CardProps } from '../types';
import { Sticker } from './mascot_cards';

interface Gift {
  item_id?: string;
  item_type?: { name?: string; config?: { assets_url?: string } | null } | null;
  claimed_by_id?: string | null;
  claimed_by_display_name?: string | null;
}

/** A mascot for whoever claims it first. The message changes when somebody has. */
export function CommentEmbedGift({ data, comment }: CardProps<Gift>) {
  const { item_id: itemId, item_type: type, claimed_by_id: claimerId } = data;
  const { message_id: messageId, parent_id: parentId = '' } = comment;
  const dispatch = useAppDispatch();
  const isOwn = useAppSelector((state) => state.auth.user?.user_id === comment.author_id);
  const { loading, errors, send } = useFormSending();
  const claim =
    itemId && messageId && !claimerId && !isOwn
      ? () =>
          send({
            request: () => dispatch(claimGift(itemId, messageId, parentId)),
            onSuccess: () => dispatch(getMyItems()),
            toast: { icon: 'success', text: 'The gift is yours!' },
          })
      : undefined;
  return (
    <InvitationFrame
      button={claim && { text: 'Claim gift', loading, onPress: claim }}
      description={claimerId ? `Claimed by ${data.claimed_by_display_name}` : 'Not claimed yet'}
      error={errors?.[0]}
      label="Gift"
      name={type?.name ?? 'Mascot'}
      picture={<Sticker assetsUrl={type?.config?.assets_url} size={56} />}
    />
  );
}
