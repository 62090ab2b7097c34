/*
 * Draws one team's column in the composer and turns presses in it into changes of the trade. The
 * trade is one flat list of items that the parent holds; a column picks out what comes to its team
 * and marks those of its holdings that are on their way to another. Each change goes up through
 * onChange as a function of the held list. A player or pick takes its receiver from the only other
 * team or from a modal, and FAAB gets receiver and amount from a screen of its own. Whatever is
 * added here therefore turns up under RECEIVES in another team's column.
 */
import { View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { useAppNavigation } from '@/navigation';
import {
  addressTo,
  addTradeItem,
  findTradeItem,
  getFaabSent,
  listSide,
  removeTradeItem,
  type TradeItem,
  toFaabItem,
} from '@/rules/trades';
import { getTradeCenterData } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { FlexFill } from '@/ui/layout';
import { createThemedStyleSheet, useAppTheme } from '@/ui/theme';
import { BOX_GAP } from '../boxes/box_parts';
import type { BoxChoice } from '../boxes/trade_box';
import { TradeDraftPickBox } from '../boxes/trade_draft_pick_box';
import { TradeFaabCard, useBudgetLeft } from '../boxes/trade_faab_card';
import { TradePlayerBox } from '../boxes/trade_player_box';
import { ColumnHead } from '../columns/column_head';
import { type ColumnProps, Holdings } from '../columns/roster_columns';
import { TradeText } from '../trade_text';

/**
 * The columns of a trade share the same items and onChange; rosterId is what tells them apart.
 */
interface ComposerColumnProps extends ColumnProps {
  /** All teams of the trade. */
  rosterIds: readonly number[];
  /**
   * The whole trade, not only this team's part.
   */
  items: readonly TradeItem[];
  /**
   * Takes a function instead of a finished list, because a modal may answer after further renders.
   * The function then works on the list as it is at that moment, not on the one that was there
   * when the modal opened.
   */
  onChange: (change: (items: readonly TradeItem[]) => TradeItem[]) => void;
}

/** One team of a trade: what it receives, over all that it could give. */
export function ComposerColumn(props: ComposerColumnProps) {
  const styles = themed.useThemedStyles();
  const { leagueId, rosterId, isReady, rosterIds, items, onChange } = props;
  const allOtherRosterIds = rosterIds.filter((id) => id !== rosterId);
  const { playersMap } = useAppSelector((state) => getTradeCenterData(state, leagueId));
  // The 'add' side is what comes to this team; what it gives stays among its holdings below,
  // marked with its receiver.
  const received = listSide(items, rosterId, 'add');
  const remove = (item: TradeItem) => onChange((held) => removeTradeItem(held, item));

  // An item from the holdings has no receiver chosen yet. In a trade of teams 1 and 2, a press in
  // column 1 sends it to 2 at once. With teams 1, 2 and 3 the others are [2, 3], so the modal
  // asks, and the item is added only when onSelect runs.
  const give = (item: TradeItem) => {
    const onSelect = (to: number) => onChange((held) => addTradeItem(held, addressTo(item, to)));
    if (allOtherRosterIds.length === 1) return onSelect(allOtherRosterIds[0]);
    openGlobalModal({
      modal: 'trade_select_roster',
      modalParams: { leagueId, player: playersMap[item.text], allOtherRosterIds, onSelect },
    });
  };

  // A holding that is already in the trade shows where it goes, and a press takes it out. To send
  // it to a different team, the user takes it out first and then gives it again.
  const getChoice = (item: TradeItem): BoxChoice => {
    const chosen = findTradeItem(items, item);
    return chosen
      ? { route: { way: 'to', rosterId: chosen.to }, onToggle: remove }
      : { onToggle: give };
  };

  // The box is drawn for the team that gives, so rosterId is the item's from and not this column's
  // team. Here a press can only take the item out, which also frees it in the giver's column, as
  // both read the same list.
  const renderReceived = (item: TradeItem) => {
    const { kind, text, from } = item;
    const choice: BoxChoice = { route: { way: 'from', rosterId: from }, onToggle: remove };
    const box = { leagueId, rosterId: from, choice };
    if (kind === 'faab')
      return (
        <TradeFaabCard
          item={item}
          key={text}
          leagueId={leagueId}
          onPressRemove={() => remove(item)}
        />
      );
    if (kind === 'pick')
      return <TradeDraftPickBox {...box} active key={text} pickTradeFormat={text} />;
    // He may have been dropped since the offer that this one began from, and must still come out.
    const player = playersMap[text] ?? { player_id: text, last_name: 'Dropped player' };
    return <TradePlayerBox {...box} key={text} player={player} />;
  };

  return (
    <View style={styles.column}>
      <ColumnHead leagueId={leagueId} rosterId={rosterId} />
      {isReady && received.length > 0 && (
        <View style={styles.received}>
          <TradeText isQuiet look="label">
            RECEIVES
          </TradeText>
          {received.map(renderReceived)}
        </View>
      )}
      {isReady && <SendFaabButton {...props} allOtherRosterIds={allOtherRosterIds} />}
      <Holdings
        leagueId={leagueId}
        rosterId={rosterId}
        isReady={isReady}
        getChoice={getChoice}
        active
      />
    </View>
  );
}

/**
 * Opens the FAAB screen for this team as the sender. The result comes back through onSendFaab and
 * joins the same list as players and picks.
 */
function SendFaabButton({
  leagueId,
  rosterId,
  allOtherRosterIds,
  items,
  onChange,
}: ComposerColumnProps & { allOtherRosterIds: readonly number[] }) {
  const styles = themed.useThemedStyles();
  const { mint } = useAppTheme();
  const navigation = useAppNavigation();
  const budget = useBudgetLeft({ leagueId, rosterId });
  // Only an undefined budget hides the button; a budget of 0 still shows it, with $0 left.
  if (budget === undefined) return null;
  const { receivers, total } = getFaabSent(items, rosterId);
  // With a budget of 100 and 30 already in the trade, 70 is left. The next amount may then be up
  // to 70 among several partners, but up to 100 with a single one. The lower bound keeps the label
  // from going negative when the trade holds more than the budget.
  const left = Math.max(0, budget - total);
  const isTwoTeamTrade = allOtherRosterIds.length === 1;
  // With one partner a new amount takes the place of the old one.
  const maxWaiver = isTwoTeamTrade ? budget : left;

  const open = () =>
    navigation.navigate('TradeFaabModal', {
      leagueId,
      rosterId,
      maxWaiver,
      allOtherRosterIds,
      allOtherRosterIdsAlreadySent: receivers,
      // The receiver comes before the sender. Both are plain numbers, so the compiler would not
      // notice if they were swapped.
      onSendFaab: (to, from, amount) =>
        onChange((held) => addTradeItem(held, toFaabItem({ from, to, amount }))),
    });

  return (
    <Touchable onPress={open} style={styles.faab}>
      <FlexFill>
        <TradeText isQuiet look="note">
          $ FAAB
        </TradeText>
        <TradeText look="item">{`$${left} left`}</TradeText>
      </FlexFill>
      <Icon color={mint} name="add-circle-outline" size={22} />
    </Touchable>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  column: { gap: BOX_GAP },
  received: {
    gap: BOX_GAP,
    marginBottom: 6,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: theme.gray500,
  },
  faab: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingLeft: 7,
    paddingRight: 4,
    borderRadius: 8,
    backgroundColor: theme.backgroundCard,
  },
}));
