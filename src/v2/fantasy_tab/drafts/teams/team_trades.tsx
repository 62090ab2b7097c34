/*
 * Adds the trading parts of a league's draft above a team's roster. Everything is read from the
 * store by way of the room's draft: the draft gives the league id, and the league gives the roster
 * of the shown user and whether trading before the draft is allowed. Each part has its own
 * condition, so none, some or all of them can show.
 */
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store';
import { TradeCenterLists } from '@/features/trades/lists/trade_center_lists';
import { TradeReviewForCommissioner } from '@/features/trades/lists/trade_review_for_commissioner';
import { checkIsAllowPreDraftTrading } from '@/rules/league';
import { selectDraft } from '@/state/draft';
import { useNumTrades } from '../../hooks';
import { UserTeamActionCard } from '../../rosters/team/user_team_action_card';
import { useRoom } from '../room';

/** In a league's draft: the trades to judge, the way to trade with the team, and one's own trades. */
export function TeamTrades({ userId }: { userId: string | undefined }) {
  const { draftId, isCommish, ownerId } = useRoom();
  const leagueId = useAppSelector((state) => selectDraft(state, draftId)?.league_id) ?? '';
  const isOver = useAppSelector((state) => selectDraft(state, draftId)?.status === 'complete');
  // If `userId` is undefined, this could match a roster that has no owner set, so the action card
  // below also asks for a `userId`.
  const rosterId = useAppSelector(
    ({ league }) =>
      league.rostersInLeague[leagueId]?.find(({ owner_id }) => owner_id === userId)?.roster_id,
  );
  // A league that is not in the store counts as one without trading, so the parts that need it
  // stay hidden until it is there.
  const canTrade = useAppSelector(({ league }) => {
    const held = league.leaguesMap[leagueId];
    return !!held && checkIsAllowPreDraftTrading(held);
  });
  const trades = useNumTrades(leagueId);
  // A draft outside a league, such as a mock, ends here, after the hooks.
  if (!leagueId) return null;
  // The commissioner's review depends neither on the trading rule nor on the team shown. The
  // action card stays after the draft is complete, while the list of active trades goes, and that
  // list shows only on the user's own team. The roster id is compared with undefined so that an id
  // of 0 would still count.
  return (
    <>
      {isCommish && !isOver && (
        <TradeReviewForCommissioner leagueId={leagueId} style={styles.review} />
      )}
      {canTrade && userId && rosterId !== undefined && (
        <UserTeamActionCard forDraftScreen hideRecords leagueId={leagueId} rosterId={rosterId} />
      )}
      {canTrade && !isOver && userId === ownerId && trades > 0 && (
        <TradeCenterLists leagueId={leagueId} type="active" />
      )}
    </>
  );
}

const styles = StyleSheet.create({ review: { marginHorizontal: 12, marginBottom: 12 } });
