import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  draftForceAuctionPick,
  getDraftKeepersDataForDraftboard,
  selectDraft,
  setDraftKeeper,
} from '@/state/draft';
import { GradientButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { EmptyView } from '@/ui/feedback';
import { useFormSending } from '@/ui/hooks';
import { PrefixedTextInput } from '@/ui/inputs';
import { VerticalOptionList } from '@/ui/options';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { SheetCard } from '@/ui/sheets';

interface SelectKeeperModalProps {
  draftId: string;
  leagueId: string;
  sport: string;
  slot: number;
  /** Not used in an auction, where a keeper has a price. */
  pickNumber: number;
  onClose: () => void;
}

/** The commissioner puts one of a team's keepers on the board. */
export function SelectKeeperModal(props: SelectKeeperModalProps) {
  const { draftId, leagueId, sport, slot, pickNumber, onClose } = props;
  const dispatch = useAppDispatch();
  const { send, loading, errors } = useFormSending();
  const [chosen, setChosen] = useState<string>();
  const [amount, setAmount] = useState('1');
  const isAuction = useAppSelector((state) => selectDraft(state, draftId)?.type === 'auction');
  const hasOrder = useAppSelector((state) => !!selectDraft(state, draftId)?.draft_order);
  const { keepersWaitingBySlotNumber, keepersPlayerMap } = useAppSelector((state) =>
    getDraftKeepersDataForDraftboard(state, draftId, leagueId),
  );
  const items = (keepersWaitingBySlotNumber[slot] ?? []).flatMap((value) => {
    const player = keepersPlayerMap[value];
    if (!player) return [];
    const { first_name, last_name, position, team } = player;
    return { value, name: `${first_name} ${last_name}`, description: `${position} - ${team}` };
  });

  const columnReason = slot
    ? undefined
    : 'Nobody drafts in this column yet. Begin the draft, or give its team a place in the order first.';
  const whyNobody = hasOrder
    ? columnReason
    : 'Give the teams their draft order first, in the settings.';

  const keep = () =>
    chosen &&
    send({
      request: () =>
        isAuction
          ? dispatch(draftForceAuctionPick(sport, draftId, chosen, Number(amount), slot, true))
          : dispatch(setDraftKeeper(sport, draftId, chosen, pickNumber)),
      onSuccess: onClose,
    });
  return (
    <SheetCard
      footer={
        <GradientButton disable={!chosen} loading={loading} onPress={keep} text="SET KEEPER" />
      }
      onClose={onClose}
      title="Select Keeper"
    >
      <ValidationMessageBlock
        isInset
        messages={errors}
        type={ValidationMessageBlockConstants.MessageType.Error}
      />
      {items.length > 0 ? (
        <DragScrollView keyboardDismissMode="on-drag" style={{ flexShrink: 1 }}>
          <VerticalOptionList items={items} onSelected={setChosen} selectedValue={chosen} />
        </DragScrollView>
      ) : (
        <EmptyView message={whyNobody} title="No keepers to set." />
      )}
      {isAuction && (
        <PrefixedTextInput
          accessibilityLabel="Price"
          inputPrefix="$"
          keyboardType="number-pad"
          onChangeText={(text) => setAmount(text.replace(/\D/g, ''))}
          style={{ marginHorizontal: 16, marginVertical: 8 }}
          value={amount}
        />
      )}
    </SheetCard>
  );
}
