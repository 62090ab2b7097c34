/*
 * Shows a team's waiver budget in two places: as a plain box with what is left, and as a card for
 * an amount already in a trade. The box computes its figure from the league and roster settings in
 * the store, while the card takes its amount from the trade item. Removal is left to the caller,
 * which holds the trade.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getTextFromWaiverFormat, type TradeItem } from '@/rules/trades';
import { getRemainingBudget, isFaabLeague } from '@/rules/waivers';
import { Touchable } from '@/ui/buttons';
import { Icon } from '@/ui/icons';
import { useAppTheme } from '@/ui/theme';
import { useMyRosterId } from '@/v2/fantasy_tab/hooks';
import type { Team } from '../manager';
import { TradeText } from '../trade_text';
import { boxStyles, RouteBand } from './box_parts';

/** Nothing in a league that does not bid. */
export const useBudgetLeft = ({ leagueId, rosterId }: Team) =>
  useAppSelector(({ league }) => {
    // Either lookup may come up empty while the league is not loaded, hence the optional access.
    const settings = league.leaguesMap[leagueId]?.settings;
    const roster = league.rostersInLeagueMap[leagueId]?.[rosterId];
    return isFaabLeague(settings) ? getRemainingBudget(settings, roster?.settings) : undefined;
  });

/** The budget that a team has left. */
export function BudgetBox({ active, ...team }: Team & { active?: boolean }) {
  const theme = useAppTheme();
  const left = useBudgetLeft(team);
  // Compares with undefined and not for truth, so a team that has spent everything still shows
  // "$0".
  if (left === undefined) return null;
  // The same pair of fills that the pick boxes use, so the budget stands out together with them
  // when the team is a partner.
  const fill = active ? theme.gray600 : theme.backgroundCard;
  return (
    <View style={[boxStyles.box, { borderColor: fill, backgroundColor: fill }]}>
      <View style={[boxStyles.texts, styles.texts]}>
        <TradeText isQuiet={!active} look="note">
          $ FAAB
        </TradeText>
        <TradeText isQuiet={!active} look="name">{`$${left}`}</TradeText>
      </View>
    </View>
  );
}

/**
 * The item's from is the roster that pays. It sets both the name in the route band and the colours
 * of the card.
 */
interface TradeFaabCardProps {
  leagueId: string;
  item: TradeItem;
  onPressRemove: () => void;
}

/** Budget that a team receives in the trade. */
export function TradeFaabCard({ leagueId, item, onPressRemove }: TradeFaabCardProps) {
  const { white } = useAppTheme();
  // A user without a team has no roster id to match, so the card takes the colours of another
  // team's budget.
  const isMine = useMyRosterId(leagueId) === item.from;
  // Read out of the item's packed text once, so that the card and the label of its remove button
  // name the same amount.
  const amount = getTextFromWaiverFormat(item.text);
  return (
    <View style={[boxStyles.box, isMine ? styles.mine : styles.theirs]}>
      <View style={[boxStyles.texts, styles.texts]}>
        <TradeText look="note">FAAB</TradeText>
        <TradeText look="name">{amount}</TradeText>
      </View>
      <RouteBand leagueId={leagueId} rosterId={item.from} way="from" />
      <Touchable
        accessibilityLabel={`Remove ${amount} FAAB`}
        hitSlop={8}
        onPress={onPressRemove}
        style={boxStyles.corner}
      >
        <Icon color={white} name="close" size={18} />
      </Touchable>
    </View>
  );
}

/**
 * The user's own budget has a light outline on a darker fill; another team's has a border that
 * matches its fill, as with the player and pick boxes.
 */
const styles = StyleSheet.create({
  texts: { gap: 4 },
  mine: { borderColor: '#BABBC0', backgroundColor: '#2D3649' },
  theirs: { borderColor: '#3B465B', backgroundColor: '#3B465B' },
});
