/*
 * Sums up the trade below the columns and leads to sending it. Closed, the panel shows what the
 * user gets and gives, and its button goes on to the preview. Opened, it shows the terms and sends
 * the trade itself. Both buttons first check that each team takes part. The proposal comes from
 * the parent on each render; the panel itself keeps only whether it is open and whether to message
 * the partners, besides the state of the form hook.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { Failure } from '@/core/api';
import { showToast } from '@/core/message_bus';
import { type RootState, useAppSelector } from '@/core/store';
import { getShortName } from '@/rules/players';
import {
  generateTextFromPickTradeFormat2,
  getTextFromWaiverFormat,
  listSide,
  listTradeItems,
  type TradeItem,
  takesPart,
} from '@/rules/trades';
import { getTradeCenterData } from '@/state/league';
import { GradientButton, Touchable } from '@/ui/buttons';
import { useAppWindowDimensions, useDismissRequest } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { FlexFill, Row } from '@/ui/layout';
import { TitleSwitchRow } from '@/ui/switches';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import {
  ProposalErrors,
  ProposalTerms,
  SendButton,
  type TradeFollower,
  useProposalForm,
} from '../sending/proposal_form';
import type { Proposal } from '../sending/send_proposal';
import { PAGE_MARGIN, TradeFooter } from '../trade_page';
import { TradeText } from '../trade_text';

interface TradePanelProps {
  proposal: Proposal;
  /**
   * The panel uses its reports on sending and errors, but puts its own onSent in place of the one
   * given here.
   */
  follower: TradeFollower;
  /** From here or from the preview. */
  isSending: boolean;
  lastFailure?: Failure;
  onNext: () => void;
  onTradeDone: (transactionId: string, shouldAnnounce: boolean) => void;
}

/**
 * Caps the height of the opened terms, so that they scroll: in a window 800 high they get at most
 * 440. Shorter terms take only the height they need.
 */
const SHARE_OF_WINDOW = 0.55;

/** The trade in two lines, with the way to its preview. Opened, it shows all and sends it. */
export function TradePanel({ proposal, isSending, onNext, ...props }: TradePanelProps) {
  const styles = themed.useThemedStyles();
  const { secondaryText } = useAppTheme();
  const maxHeight = useAppWindowDimensions().height * SHARE_OF_WINDOW;
  const [isOpen, setIsOpen] = useState(false);
  // Kept here and not beside the switch, so that the choice outlasts closing and reopening the
  // panel.
  const [shouldAnnounce, setShouldAnnounce] = useState(true);
  const onSent = (transactionId: string) => props.onTradeDone(transactionId, shouldAnnounce);
  // The order of the spread matters: the later onSent wins. A trade sent from here thus reaches
  // onTradeDone together with the switch's value, while one sent from the preview still uses the
  // parent's onSent.
  const follower = { ...props.follower, onSent };
  const ownForm = useProposalForm(proposal, follower, props.lastFailure);
  // The parent's isSending replaces the form's own loading, so that a trade on its way from the
  // preview also holds back the buttons here.
  const form = { ...ownForm, loading: isSending };
  const { leagueId, rosterIds } = proposal;
  // The proposal carries the trade as a selection; this turns it back into the flat list that the
  // sides and the check below work on.
  const items = listTradeItems(proposal);
  // The state is set during the render itself, so React renders again at once, without the open
  // panel. The test on isOpen ends this after one round.
  const isFocused = useIsFocused();
  // Back in front, the page would take the back button from an open panel.
  if (!isFocused && isOpen) setIsOpen(false);
  // While the panel is open, a request to dismiss closes the panel first and leaves the screen
  // where it is.
  useDismissRequest(isOpen, () => setIsOpen(false));

  // Wraps an action in the check and returns a press handler. If teams 1, 2 and 3 are selected and
  // the only item goes from 1 to 2, team 3 has no part, so the toast appears and goOn does not
  // run.
  const ifAllTakePart = (goOn: () => void) => () => {
    if (rosterIds.every((rosterId) => takesPart(items, rosterId))) return goOn();
    showToast({
      icon: 'trade',
      text: 'Make sure all selected rosters are participating in the trade.',
    });
  };

  return (
    <View style={styles.panel}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.handle}>
        <FlexFill style={styles.lines}>
          {isOpen ? (
            <TradeText look="heading">TRADE SUMMARY</TradeText>
          ) : (
            <>
              <Gist
                items={listSide(items, rosterIds[0], 'add')}
                label="YOU GET"
                leagueId={leagueId}
              />
              <Gist
                items={listSide(items, rosterIds[0], 'drop')}
                label="YOU GIVE"
                leagueId={leagueId}
              />
            </>
          )}
        </FlexFill>
        <Icon color={secondaryText} name={isOpen ? 'chevron-down' : 'chevron-up'} size={20} />
      </Touchable>
      <ProposalErrors form={form} />
      {isOpen && (
        <ScrollView keyboardShouldPersistTaps="handled" style={[styles.terms, { maxHeight }]}>
          <TitleSwitchRow
            description="Sends the offer as a direct message too"
            onSelectedChange={setShouldAnnounce}
            selected={shouldAnnounce}
            title="Message trade partners"
          />
          <ProposalTerms form={form} />
        </ScrollView>
      )}
      <TradeFooter>
        {isOpen ? (
          <SendButton form={form} onPress={ifAllTakePart(form.send)} />
        ) : (
          <GradientButton
            disable={items.length === 0 || form.loading}
            height={50}
            onPress={ifAllTakePart(onNext)}
            text="NEXT"
          />
        )}
      </TradeFooter>
    </View>
  );
}

/**
 * The text of FAAB and picks is enough to name them, but a player has to be looked up in the
 * league's map. One who is not there gives an empty string, which Gist filters out so that no
 * stray comma appears.
 */
function nameItem(state: RootState, leagueId: string, { kind, text }: TradeItem): string {
  if (kind === 'faab') return `${getTextFromWaiverFormat(text)} FAAB`;
  if (kind === 'pick') return generateTextFromPickTradeFormat2({ pickTradeFormat: text }).text;
  const player = getTradeCenterData(state, leagueId).playersMap[text];
  return player ? getShortName(player) : '';
}

function Gist({ leagueId, label, items }: { leagueId: string; label: string; items: TradeItem[] }) {
  const styles = themed.useThemedStyles();
  // Joined inside the selector on purpose: equal strings compare as equal, so the line renders
  // again only when its words change. An array would be new after each store update.
  const names = useAppSelector((state) =>
    items
      .map((item) => nameItem(state, leagueId, item))
      .filter(Boolean)
      .join(', '),
  );
  return (
    <Row>
      <TradeText isQuiet look="label" style={styles.label}>
        {label}
      </TradeText>
      <TradeText isQuiet={!names} look={names ? 'item' : 'body'} style={styles.names}>
        {names || 'Nothing yet'}
      </TradeText>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  panel: {
    // On a turned phone its terms give way to the button.
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: theme.backgroundDark,
    boxShadow: '0 -4px 12px #00000080',
  },
  handle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: PAGE_MARGIN,
    paddingTop: 12,
    paddingBottom: 2,
  },
  lines: { gap: 4 },
  label: { minWidth: 64, paddingRight: 8 },
  names: { flex: 1 },
  terms: { flexGrow: 0 },
}));
