import { TRANSACTION_STATUS } from '@/constants/league';
import { formatMomentInText } from '@/utils/dates';
import { isOfferExpired, type LeagueSettings, parsePickTrade } from '../league';
import { getReviewEnd } from './review';

type RosterByPlayer = Readonly<Record<string, number>> | null;

interface TransactionRules {
  status: string;
  creator?: string;
  roster_ids?: readonly number[];
  consenter_ids?: readonly number[] | null;
  adds?: RosterByPlayer;
  drops?: RosterByPlayer;
  draft_picks?: readonly string[] | null;
  settings?: LeagueSettings | null;
}

/** Roster id → what it gets and what it gives. A roster that does neither has no entry. */
export type MovesByRoster = Record<string, { adds: string[]; drops: string[] }>;

type Move = readonly [item: string, rosterId: number];

function groupByRoster(moves: Record<'adds' | 'drops', readonly Move[]>): MovesByRoster {
  const byRoster: MovesByRoster = {};
  for (const list of ['adds', 'drops'] as const) {
    for (const [item, rosterId] of moves[list]) {
      byRoster[rosterId] ??= { adds: [], drops: [] };
      byRoster[rosterId][list].push(item);
    }
  }
  return byRoster;
}

export const getAddsDropsByRoster = (transaction?: Pick<TransactionRules, 'adds' | 'drops'>) =>
  groupByRoster({
    adds: Object.entries(transaction?.adds ?? {}),
    drops: Object.entries(transaction?.drops ?? {}),
  });

export function getAddsDropsPicksByRoster(transaction?: Pick<TransactionRules, 'draft_picks'>) {
  const listMoves = (side: 'to' | 'from') =>
    (transaction?.draft_picks ?? []).flatMap((text): Move[] => {
      const pick = parsePickTrade(text);
      return pick ? [[text, pick[side]]] : [];
    });
  return groupByRoster({ adds: listMoves('to'), drops: listMoves('from') });
}

/** An offer is also that of whoever else has its maker's team now: the first that agreed to it. */
export const getIsOfferMaker = (
  { creator, consenter_ids }: Pick<TransactionRules, 'creator' | 'consenter_ids'>,
  rosterId: number | undefined,
  userId: string | undefined,
) => (!!userId && creator === userId) || (!!rosterId && consenter_ids?.[0] === rosterId);

/** An offer is for its maker and the teams in it that have yet to agree; a review, the commissioner's. */
export function getIsTransactionActionable(
  transaction: TransactionRules | undefined,
  rosterId: number | undefined,
  userId: string | undefined,
  isCommissioner = false,
): boolean {
  if (transaction?.status === TRANSACTION_STATUS.PENDING) return isCommissioner;
  if (transaction?.status !== TRANSACTION_STATUS.PROPOSED || isOfferExpired(transaction)) {
    return false;
  }
  const isListedIn = (ids?: readonly number[] | null) => !!ids?.some((id) => id === rosterId);
  return (
    getIsOfferMaker(transaction, rosterId, userId) ||
    (isListedIn(transaction.roster_ids) && !isListedIn(transaction.consenter_ids))
  );
}

/** What becomes of a trade that everybody agreed to at that time. */
export function getTradeAcceptedMessage(acceptedAt: number, settings: LeagueSettings = {}): string {
  const { trade_review_days: days, veto_auto_poll: hasVote } = settings;
  if (!days) return 'Accepted. It will be processed shortly.';
  const time = formatMomentInText(getReviewEnd(acceptedAt, settings));
  return `Accepted. It will be processed ${time}${hasVote ? ', unless the league vetoes it' : ''}.`;
}
