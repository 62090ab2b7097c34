import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { BidField } from '../bid_field';
import type { usePickupForm } from './use_pickup_form';

interface PickupBidProps {
  form: ReturnType<typeof usePickupForm>;
  leagueId: string;
  /** Of the field. */
  style: StyleProp<ViewStyle>;
}

/** The bid, for a claim in a league that has bids, and below it why a pickup was refused. */
export const PickupBid = ({ form, leagueId, style }: PickupBidProps) => (
  <>
    {form.bid !== undefined && (
      <View style={style}>
        <BidField
          label="BID AMOUNT"
          leagueId={leagueId}
          onChangeText={form.setBidText}
          value={form.bidText}
        />
      </View>
    )}
    <ValidationMessageBlock
      isInset
      messages={form.errors}
      type={ValidationMessageBlockConstants.MessageType.Error}
    />
  </>
);
