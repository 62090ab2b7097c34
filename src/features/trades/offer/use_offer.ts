import { useAppSelector } from '@/core/store';
import { getAllLeagueTransactions, type Transaction } from '@/state/league';
import { useLoadWhenMissing } from '@/ui/hooks';
import { useLeagueValue } from '@/v2/fantasy_tab/hooks';

/** One trade. It is asked for when the store lacks it, or may lack the name of its poll. */
export function useOffer(leagueId: string, transactionId: string) {
  const offer = useAppSelector(
    ({ league }): Transaction | undefined => league.transactionsMap[transactionId],
  );
  const hasVotes = useLeagueValue(leagueId, (league) => league?.settings.veto_auto_poll === 1);
  const load = useLoadWhenMissing(
    `transactions ${leagueId}`,
    (dispatch) => dispatch(getAllLeagueTransactions(leagueId)),
    !offer || (hasVotes && Object.keys(offer.metadata ?? {}).length === 0),
  );
  return { ...load, offer, pollId: hasVotes ? offer?.metadata?.poll_id : undefined };
}
