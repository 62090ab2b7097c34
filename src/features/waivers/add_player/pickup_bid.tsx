/*
 * Shows the two parts of a pickup form that depend on its state: the bid field and the error
 * messages. The parsed bid decides whether the field appears, so a bid of 0 still shows it, while
 * the field itself edits the raw text.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { BidField } from '../bid_field';
import type { usePickupForm } from './use_pickup_form';

type PickupForm = ReturnType<typeof usePickupForm>;

interface PickupBidProps {
  form: PickupForm;
  leagueId: string;
  /** Of the field. */
  style: StyleProp<ViewStyle>;
}

/** For a claim in a league that has bids. */
export const PickupBid = ({ form, leagueId, style }: PickupBidProps) =>
  form.bid !== undefined && (
    <View style={style}>
      <BidField
        label="BID AMOUNT"
        leagueId={leagueId}
        onChangeText={form.setBidText}
        value={form.bidText}
      />
    </View>
  );

/** Why a pickup was refused. */
export const PickupErrors = ({ form }: { form: PickupForm }) => (
  <ValidationMessageBlock
    isInset
    messages={form.errors}
    type={ValidationMessageBlockConstants.MessageType.Error}
  />
);
