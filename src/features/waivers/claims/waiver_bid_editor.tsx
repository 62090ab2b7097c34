/*
 * Edits the bid of one pending claim in a sheet. The text in the field is local state; pressing
 * the button reads it as a bid, checks that against the league's settings and the user's roster,
 * and sends it through changeClaim. Success closes the sheet, while errors are shown below the
 * field.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store';
import type { Transaction } from '@/state/league';
import { FlatButton } from '@/ui/buttons';
import { FOOT_BUTTON_HEIGHT, useToastClearance } from '@/ui/feedback';
import { useFormSending } from '@/ui/hooks';
import { Row } from '@/ui/layout';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { SheetCard } from '@/ui/sheets';
import { BidField, checkBid, readBid } from '../bid_field';
import { useOwnTeam } from '../own_team';
import { PlayerBrief } from '../player_brief';
import { changeClaim } from './change_claims';
import { getClaimedPlayers } from './claim_players';

interface WaiverBidEditorProps {
  transaction: Transaction;
  onClose: () => void;
}

/** Changes the bid of a pending claim. */
export function WaiverBidEditor({ transaction: claim, onClose }: WaiverBidEditorProps) {
  const dispatch = useAppDispatch();
  const { league, roster } = useOwnTeam(claim.league_id);
  const { settings = {}, sport = '' } = league ?? {};
  // Kept as text while the user types. The claim gives only the first value, with 0 for a missing
  // bid; later changes of the claim don't overwrite what is typed.
  const [bidText, setBidText] = useState(`${claim.settings?.waiver_bid ?? 0}`);
  const { loading, errors, send } = useFormSending();
  // A claim with several adds is headed by the first alone, and one without a known player has no
  // heading.
  const [player] = getClaimedPlayers(claim);
  useToastClearance(FOOT_BUTTON_HEIGHT);

  const update = () => {
    const bid = readBid(bidText, settings);
    // A refused bid ends here: nothing is sent and the sheet stays open.
    if (!checkBid(bid, settings, roster)) return;
    // Only the bid is named, as changeClaim merges it into the settings held now and so keeps the
    // priority.
    send({ request: () => dispatch(changeClaim(claim, { waiver_bid: bid })), onSuccess: onClose });
  };

  return (
    <SheetCard
      footer={
        <Row>
          <FlatButton
            borderRadius={24}
            height={48}
            loading={loading}
            onPress={update}
            text="Update Bid"
          />
        </Row>
      }
      heading={
        player && (
          <PlayerBrief
            detail={player.position !== 'DEF' && `${player.team ?? 'FA'} - ${player.position}`}
            isHeading
            player={player}
            sport={sport}
            width={30}
          />
        )
      }
      onClose={onClose}
    >
      <View style={styles.bid}>
        <BidField
          label="Enter bid amount"
          leagueId={claim.league_id}
          onChangeText={setBidText}
          placeholder="Bid"
          value={bidText}
        />
      </View>
      <ValidationMessageBlock
        isInset
        messages={errors}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
    </SheetCard>
  );
}

const styles = StyleSheet.create({
  bid: { alignSelf: 'center', width: 220, paddingTop: 12, paddingBottom: 8 },
});
