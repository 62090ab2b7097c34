/*
 * Fills a league's books with trades in various states and puts players on the trade block. The
 * scenes choose teams and players by their place in lineups and benches, so rosters and starters
 * must be set before they run. Each trade goes through addTrade, which dates it back from the
 * world's present, stores it and has it watched while it is still open. The trade block works
 * apart from this, through player statuses.
 */
import { formatPickTrade, getPickKey } from '@/rules/league';
import { HOUR, SECOND } from '../../clock';
import type { World } from '../../domain';
import { changeStatus } from '../../transactions/player_statuses';
import { draftTransaction } from '../../transactions/records';
import { watchTrade } from '../../transactions/trades/course';
import type { LeagueState, Roster, Transaction } from '../types';
import { benchOf } from './transactions';

type Teams = Record<'ada' | 'ben', Roster>;

/** Who gives which player to whom. */
type Move = [from: Roster, playerId: string, to: Roster];

const swap = (first: Roster, given: string, second: Roster, taken: string): Move[] => [
  [first, given, second],
  [second, taken, first],
];

/** Writes a trade into the books. The team of the first move has made the offer. */
function addTrade(
  world: World,
  state: LeagueState,
  hoursAgo: number,
  moves: Move[],
  details: Partial<Transaction> = {},
): void {
  // The maker needs an owner, since the trade is drafted in that person's name.
  const [[maker]] = moves;
  const created = world.now() - hoursAgo * HOUR;
  const { status = 'proposed' } = details;
  // A poll belongs only to a trade under review in a league that votes by poll. Details are spread
  // last, so metadata given there would replace the poll's instead of joining it.
  const hasVote = status === 'pending' && state.league.settings.veto_auto_poll;
  const trade = draftTransaction(
    { world, state, person: world.people.get(maker.owner_id!)! },
    {
      type: 'trade',
      status,
      transaction_id: world.idAt(created),
      created,
      status_updated: created,
      adds: Object.fromEntries(moves.map(([, id, to]) => [id, to.roster_id])),
      drops: Object.fromEntries(moves.map(([from, id]) => [id, from.roster_id])),
      ...(!['pending', 'complete'].includes(status) && { consenter_ids: [maker.roster_id] }),
      ...(hasVote && { metadata: { poll_id: world.nextId() } }),
      ...details,
    },
  );
  state.transactions.push(trade);
  // Settled trades, such as rejected or complete ones, have no further course to watch.
  if (['proposed', 'pending'].includes(status)) watchTrade(world, state, trade);
}

/** The made-up managers, beginning with those whom the seeded pickups and claims leave alone. */
const othersOf = ({ rosters }: LeagueState, { ada, ben }: Teams) =>
  [...rosters.values()].filter((team) => team.owner_id && team !== ada && team !== ben).reverse();

/**
 * The season is text: '2030' becomes '2031', where adding 1 without Number would give '20301'.
 */
const nextSeasonPick = ({ league }: LeagueState, { roster_id }: Roster, round: number) => ({
  roster_id,
  season: `${Number(league.season) + 1}`,
  round,
});

/** Two of the made-up managers have agreed on a trade, and the league is looking at it. */
function seedReview(world: World, state: LeagueState, teams: Teams): void {
  const [first, second] = othersOf(state, teams);
  const moves = swap(first, benchOf(first)[1], second, benchOf(second)[1]);
  addTrade(world, state, 5, moves, { status: 'pending' });
}

/** ada has a trade in every state. */
function seedHaggling(world: World, state: LeagueState, teams: Teams): void {
  const { ada } = teams;
  // Five owned teams besides ada's and ben's are needed here; with fewer, the later names would be
  // undefined.
  const [first, second, third, fourth, fifth] = othersOf(state, teams);
  const [, reviewed, spare] = benchOf(ada);
  const add = addTrade.bind(null, world, state);
  // Expiry is in whole seconds, unlike created, which keeps the clock's own unit.
  const expiresIn = (hours: number) => ({
    settings: { expires_at: Math.floor((world.now() + hours * HOUR) / SECOND) },
  });
  const ownPick = (round: number, to: Roster) =>
    formatPickTrade(nextSeasonPick(state, ada, round), to.roster_id, ada.roster_id);

  // Made 3 hours ago with 45 to go, so it stands for 48 in all. The budget entry reads giver,
  // receiver, amount.
  add(3, swap(ada, ada.starters[4], first, first.starters[3]), {
    ...expiresIn(45),
    draft_picks: [ownPick(1, first)],
    waiver_budget: [`${ada.roster_id},${first.roster_id},15`],
  });
  // Each team gives one player and gets one. The second team comes first and so is the maker.
  const circle: Move[] = [
    [second, second.starters[1], ada],
    [ada, ada.starters[2], third],
    [third, third.starters[5], second],
  ];
  // Both others have agreed, which leaves ada's consent open.
  add(8, circle, { consenter_ids: [second.roster_id, third.roster_id] });
  add(14, swap(fourth, benchOf(fourth)[1], ada, reviewed), { status: 'pending' });

  // Made 96 hours ago and expired 72 hours ago: an offer that stood for one day.
  add(4 * 24, swap(fifth, fifth.starters[2], ada, ada.starters[1]), expiresIn(-3 * 24));
  // The rejecter is a user id, whereas consenters are roster ids.
  add(9 * 24, swap(ada, spare, third, third.starters[0]), {
    status: 'rejected',
    metadata: { rejecter_id: third.owner_id!, notes: 'This offer was declined.' },
  });
  // Each of the two is where the trade has brought him.
  add(16 * 24, swap(ada, benchOf(fifth)[2], fifth, spare), {
    status: 'complete',
    leg: Math.max(1, state.league.settings.leg - 2),
  });
}

/**
 * The keys match the values of a seed's trades field, so a new value there needs a scene here.
 */
export const TRADE_SCENES = { review: seedReview, haggling: seedHaggling };

/** Players of several teams are on offer, and two managers have an eye on ada's. */
export function seedTradeBlock(world: World, state: LeagueState, teams: Teams): void {
  const { ada, ben } = teams;
  const others = othersOf(state, teams).slice(0, 3);
  const list = ({ roster_id: otb }: Roster, id: string, admirers: Roster[] = []) => {
    // Roster ids joined by commas, such as '9,8'. Without admirers the metadata stays as it was.
    const likes = admirers.map(({ roster_id }) => roster_id).join(',');
    changeStatus(world, state, id, ({ settings, metadata }) => ({
      settings: { ...settings, otb },
      metadata: likes ? { ...metadata, likes } : metadata,
    }));
  };
  list(ben, ben.players[0]);
  list(ada, ada.starters[3], others.slice(0, 2));
  // Teams 0, 1 and 2 offer their starters 1, 3 and 5, which varies the slots on offer.
  for (const [index, team] of others.entries()) list(team, team.starters[1 + 2 * index]);
  // A pick is listed by its key in the place of a player id.
  if (state.league.settings.pick_trading) list(ben, getPickKey(nextSeasonPick(state, ben, 2)));
}
