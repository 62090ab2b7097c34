/*
 * Draws one item of a trade as a line of text: a player, a draft pick or FAAB. SummaryItem chooses
 * the component by the item's kind and passes all props on, and each component reads item.text in
 * its own way, as a player's id or as a packed format. They share Line, which sets the side the
 * text leans to.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getShortName } from '@/rules/players';
import { getTextFromWaiverFormat, type TradeItem } from '@/rules/trades';
import { getTradeCenterData } from '@/state/league';
import { Touchable } from '@/ui/buttons';
import { useDraftPickText } from '@/v2/fantasy_tab/hooks';
import type { Team } from '../manager';
import { PositionText, showPlayer } from '../trade_player';
import { TradeText } from '../trade_text';

interface SummaryItemProps extends Team {
  item: TradeItem;
  align: 'left' | 'right';
  /**
   * Needed for players alone, to look one up in the offer itself.
   */
  transactionId?: string;
}

/** Its pieces wrap where it is narrow. */
function Line({ align, children }: Pick<SummaryItemProps, 'align'> & { children: ReactNode }) {
  // A row starts at the left by default, so only the right side needs a style.
  return <View style={[styles.line, align === 'right' && styles.right]}>{children}</View>;
}

function PlayerItem({ leagueId, item, align, transactionId }: SummaryItemProps) {
  // The offer still knows a player who has left the league's teams since.
  const player = useAppSelector(
    (state) =>
      getTradeCenterData(state, leagueId).playersMap[item.text] ??
      state.league.transactionsMap[transactionId ?? '']?.player_map?.[item.text],
  );
  // A player found neither in the league nor in the offer is left out, without a placeholder.
  if (!player) return null;
  return (
    <Touchable onPress={() => showPlayer(leagueId, player)}>
      <Line align={align}>
        <TradeText look="name">{getShortName(player)}</TradeText>
        <TradeText isQuiet look="note">
          {!!player.team && `${player.team} - `}
          <PositionText player={player} />
        </TradeText>
      </Line>
    </Touchable>
  );
}

/**
 * With season 2030, round 3 and pickInRound 4 the line reads "2030 - Rd 3.4". While the place in
 * the round is not known, the hook's own text is shown.
 */
function PickItem({ leagueId, rosterId, item, align }: SummaryItemProps) {
  const pick = useDraftPickText({ leagueId, rosterId, pickTradeFormat: item.text });
  const { text, season, round, pickInRound, playerName, pickOwnerName } = pick;
  // A missing name leaves a falsy entry, which the filter below drops. With just a pickOwnerName
  // of ben, the one note is "via ben".
  const notes = [playerName && `(${playerName})`, pickOwnerName && `via ${pickOwnerName}`];
  return (
    <Line align={align}>
      <TradeText look="name">
        {pickInRound ? `${season} - Rd ${round}.${pickInRound}` : text}
      </TradeText>
      {notes.filter(Boolean).map((note) => (
        <TradeText isQuiet key={note} look="note">
          {note}
        </TradeText>
      ))}
    </Line>
  );
}

/**
 * The text packs two rosters and the amount, as in "1,4,12", so it is formatted before it is
 * shown.
 */
function FaabItem({ item, align }: SummaryItemProps) {
  return (
    <Line align={align}>
      <TradeText look="name">{getTextFromWaiverFormat(item.text)}</TradeText>
      <TradeText isQuiet look="note">
        FAAB
      </TradeText>
    </Line>
  );
}

/**
 * The keys are the kinds of a TradeItem; a new kind needs its component here.
 */
const ITEMS = { player: PlayerItem, pick: PickItem, faab: FaabItem };

export function SummaryItem(props: SummaryItemProps) {
  // The capital letter matters: JSX would take a lower-case name for a built-in tag.
  const Item = ITEMS[props.item.kind];
  return <Item {...props} />;
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 6,
    paddingVertical: 5,
  },
  right: { justifyContent: 'flex-end' },
});
