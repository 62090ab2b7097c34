import { WAIVER_CLAIM_FAILED_NOTES_DEFAULT } from '@/constants/league';
import type { Happenings, World } from '../domain';
import { playerName, rostersOf } from '../leagues/state';
import type { LeagueState, Transaction } from '../leagues/types';
import { notify } from './send';

/** The text for one member, or nothing to leave that member out. */
type Wording = (userId: string) => string | false | undefined;

/** Tells each member who has that switch of the league on. */
export function pushToLeague(
  world: World,
  { league, members }: LeagueState,
  pushTag: string,
  word: Wording,
  subject?: object,
): void {
  const { league_id, name } = league;
  const data = { league_id, league_name: name, ...subject };
  for (const [userId, { metadata }] of members) {
    const body = metadata[pushTag] !== 'off' && word(userId);
    if (body) notify(world, userId, { title: name, body, type: 'league', data });
  }
}

export const pushTransaction = (
  world: World,
  state: LeagueState,
  { type, transaction_id }: Transaction,
  word: Wording,
) =>
  pushToLeague(world, state, `transaction_${type}`, word, {
    transaction_id,
    transaction_type: type,
  });

const namesIn = (world: World, players: Transaction['adds']) =>
  Object.keys(players)
    .map((id) => playerName(world, id))
    .join(', ');

/** Somebody has added a free agent or let a player go, or a commissioner has moved something. */
export function pushMove(world: World, { state, transaction }: Happenings['transaction_changed']) {
  const { type, creator, adds, drops } = transaction;
  if (type !== 'free_agent' && type !== 'commissioner') return;
  const moves = Object.entries({ added: namesIn(world, adds), dropped: namesIn(world, drops) })
    .filter(([, names]) => names)
    .map(([verb, names]) => `${verb} ${names}`);
  const deed = moves.join(' and ') || 'moved a draft pick';
  const role = type === 'commissioner' ? ' as commissioner' : '';
  const text = `${state.members.get(creator)?.display_name} ${deed}${role}.`;
  pushTransaction(world, state, transaction, (userId) => userId !== creator && text);
}

function describeResult(world: World, { status, adds, metadata: { notes } }: Transaction): string {
  if (status === 'complete') return `You won ${namesIn(world, adds)}.`;
  const reason = notes === WAIVER_CLAIM_FAILED_NOTES_DEFAULT ? 'He went to another claim.' : notes;
  return `You did not get ${namesIn(world, adds)}. ${reason}`;
}

/** Whoever claimed hears how it went; the others, that players have moved. */
export function pushWaiverResults(world: World, { state, claims }: Happenings['claims_settled']) {
  const hasWinner = claims.some(({ status }) => status === 'complete');
  pushTransaction(world, state, claims[0], (userId) => {
    const teams = rostersOf(state, userId).map(({ roster_id }) => roster_id);
    const own = claims.filter(({ roster_ids: [id] }) => teams.includes(id));
    const results = own.map((claim) => describeResult(world, claim)).join(' ');
    return results || (hasWinner && 'Waivers have been processed.');
  });
}
