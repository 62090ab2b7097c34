/*
 * Asks for a FAAB amount and its receiver, and reports both to the opener through onSendFaab. The
 * outer component is the screen and supplies the way to close it; the inner one holds the form.
 * Nothing is stored or sent from here: the opener decides what becomes of the amount, and the
 * screen closes right after handing it over.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { DragScrollView } from '@/ui/drag';
import { DollarInput } from '@/ui/inputs';
import { Center, Row } from '@/ui/layout';
import { OptionPressable, type OptionPressableProps } from '@/ui/options';
import { OverlayModal, SheetCard } from '@/ui/sheets';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { ManagerAvatar, ManagerLine, type Team, useManager } from '../manager';
import { TradeText } from '../trade_text';

/** `rosterId` is the sender. */
interface SendFaabProps extends Team {
  /**
   * The highest amount for this one entry. The opener works it out, including what the sender
   * already gives elsewhere in the trade.
   */
  maxWaiver: number;
  allOtherRosterIds: readonly number[];
  /**
   * Teams that already get FAAB from this sender. Their options are disabled when there are
   * several to choose from; with a single partner the list has no effect, so a new amount can be
   * entered for the same team.
   */
  allOtherRosterIdsAlreadySent: readonly number[];
  onSendFaab: (to: number, from: number, amount: number) => void;
}

export function TradeFaabOverlayModal(props: SendFaabProps) {
  const navigation = useAppNavigation();
  const close = () => leaveScreen(navigation);
  return (
    <OverlayModal indicator="arrow" label="Send FAAB">
      <SendFaabModal {...props} onClose={close} />
    </OverlayModal>
  );
}

/** How much of a team's budget goes into a trade, and to whom. */
function SendFaabModal({
  leagueId,
  allOtherRosterIds: others,
  ...props
}: SendFaabProps & { onClose: () => void }) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  // A single partner is chosen from the start and shown as a plain line. With several, nothing is
  // chosen and the button stays disabled until the user picks one.
  const [receiver, setReceiver] = useState(others.length === 1 ? others[0] : undefined);
  // Kept as text for the input, with '' for no amount. The input's handler stores only text that
  // reads as a number other than zero: '25' stays '25', while '0' becomes ''. That is why the
  // button need only test for an empty string.
  const [amount, setAmount] = useState('');

  const add = () => {
    // Compares with undefined, so that a roster id of 0 would still count as a choice. It also
    // narrows the type for the call below.
    if (receiver === undefined) return;
    props.onSendFaab(receiver, props.rosterId, Number(amount));
    props.onClose();
  };

  return (
    <SheetCard
      footer={
        <GradientButton disable={receiver === undefined || !amount} onPress={add} text="ADD FAAB" />
      }
      onClose={props.onClose}
      title="Send FAAB"
    >
      <DragScrollView contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
        {others.length === 1 ? (
          <Row style={styles.receiver}>
            <TradeText isQuiet look="heading">
              TO
            </TradeText>
            <ManagerLine leagueId={leagueId} rosterId={others[0]} />
          </Row>
        ) : (
          <View style={styles.choice}>
            <TradeText isQuiet look="heading" style={styles.centered}>
              SELECT ROSTER
            </TradeText>
            <ScrollView
              contentContainerStyle={styles.teams}
              horizontal
              keyboardShouldPersistTaps="handled"
              role="radiogroup"
            >
              {others.map((rosterId) => (
                <ReceiverOption
                  leagueId={leagueId}
                  rosterId={rosterId}
                  disabled={props.allOtherRosterIdsAlreadySent.includes(rosterId)}
                  key={rosterId}
                  onPress={() => setReceiver(rosterId)}
                  selected={rosterId === receiver}
                />
              ))}
            </ScrollView>
          </View>
        )}
        <View style={styles.amount}>
          <DollarInput
            autoFocus
            label="FAAB amount to trade"
            labelColor={mint}
            max={props.maxWaiver}
            onChangeText={(text) => setAmount(Number(text) ? text : '')}
            subText={`/ ${props.maxWaiver}`}
            value={amount}
          />
        </View>
      </DragScrollView>
    </SheetCard>
  );
}

/**
 * The remaining props go to the pressable as they are, and two of them also set the look: disabled
 * fades the option, selected colours the ring.
 */
function ReceiverOption({ leagueId, rosterId, ...option }: Team & OptionPressableProps) {
  const styles = themed.useThemedStyles();
  const { name } = useManager(leagueId, rosterId);
  return (
    <OptionPressable {...option} style={[styles.team, option.disabled && styles.taken]}>
      <Center style={[styles.ring, option.selected && styles.chosen]}>
        <ManagerAvatar leagueId={leagueId} rosterId={rosterId} width={48} />
      </Center>
      <TradeText look="item">{name}</TradeText>
    </OptionPressable>
  );
}

/**
 * The ring is 54 wide around an avatar of 48, which leaves (54 - 48) / 2 = 3 on each side for the
 * colour to show. Its radius is half its width, so a change of size has to change both.
 */
const themed = createThemedStyleSheet((theme) => ({
  form: { gap: 20, paddingTop: 4 },
  receiver: { justifyContent: 'center', gap: 10, paddingHorizontal: 16 },
  choice: { gap: 10 },
  centered: { textAlign: 'center' },
  teams: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  team: { width: 96, alignItems: 'center', gap: 4 },
  taken: { opacity: 0.5 },
  ring: { width: 54, height: 54, borderRadius: 27 },
  chosen: { backgroundColor: theme.mint },
  amount: { alignSelf: 'center', width: 220 },
}));
