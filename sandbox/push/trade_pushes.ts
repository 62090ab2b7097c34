import { parsePickKey } from '@/rules/league';
import type { Happenings, World } from '../domain';
import { findRoster, playerName, rostersOf } from '../leagues/state';
import type { LeagueState } from '../leagues/types';
import { teamHolding } from '../transactions/player_statuses';
import type { TradeStep } from '../transactions/trades/course';
import { pushToLeague, pushTransaction } from './transaction_pushes';

type Words = (actor: string) => string;

/** What the teams in a trade hear of a step, and what the rest of the league does. */
const WORDS: Record<TradeStep, { parties?: Words; league?: string }> = {
  proposed: { parties: (actor) => `${actor} sent you a trade offer.` },
  countered: { parties: (actor) => `${actor} sent you a counter-offer.` },
  replaced: {},
  withdrawn: { parties: (actor) => `${actor} withdrew a trade offer.` },
  declined: { parties: (actor) => `${actor} declined a trade offer.` },
  expired: { parties: () => 'A trade offer has expired.' },
  agreed: { parties: (actor) => `${actor} accepted a trade offer. Others have yet to answer.` },
  under_review: {
    parties: (actor) => `${actor} accepted a trade offer. It is now under review.`,
    league: 'A trade is under review.',
  },
  vetoed: { parties: () => 'The league vetoed your trade.', league: 'A trade has been vetoed.' },
  removed: { parties: () => 'The commissioner canceled your trade.' },
  failed: { parties: () => 'Your trade could not be completed.' },
  completed: { parties: () => 'Your trade is complete.', league: 'A trade has been completed.' },
};

const nameOf = ({ members }: LeagueState, userId?: string | null) =>
  members.get(userId ?? '')?.display_name ?? 'Somebody';

const runsOneOf = (state: LeagueState, userId: string, rosterIds: (number | undefined)[]) =>
  rostersOf(state, userId).some(({ roster_id }) => rosterIds.includes(roster_id));

export function pushTrade(world: World, moved: Happenings['trade_moved']): void {
  const { state, trade, step, actorId } = moved;
  const { parties, league } = WORDS[step];
  pushTransaction(world, state, trade, (userId) => {
    if (userId === actorId) return false;
    return runsOneOf(state, userId, trade.roster_ids) ? parties?.(nameOf(state, actorId)) : league;
  });
}

/** The league hears what comes on the trade block; an owner, who is interested. */
export function pushMarks(world: World, changed: Happenings['player_status_changed']): void {
  const { state, status, before } = changed;
  const { player_id: id, settings } = status;
  const holder = teamHolding(state, id);
  const isHolder = (userId: string) => runsOneOf(state, userId, [holder?.roster_id]);
  const item = parsePickKey(id) ? 'a draft pick' : playerName(world, id);
  if (settings.otb && !before.settings.otb) {
    const text = `${nameOf(state, holder?.owner_id)} put ${item} on the trade block.`;
    pushToLeague(world, state, 'trade_block_pn', (userId) => !isHolder(userId) && text);
  }
  const likesOf = ({ metadata }: typeof status) => (metadata.likes ?? '').split(',');
  const admirer = likesOf(status).find((one) => one && !likesOf(before).includes(one));
  if (admirer) {
    const text = `${nameOf(state, findRoster(state, +admirer).owner_id)} is interested in ${item}.`;
    pushToLeague(world, state, 'player_like_pn', (userId) => isHolder(userId) && text);
  }
}
