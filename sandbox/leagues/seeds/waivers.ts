import { WAIVER_CLAIM_FAILED_NOTES_DEFAULT } from '@/constants/league';
import { isFaabLeague } from '@/rules/waivers';
import { DAY, HOUR, SECOND } from '../../clock';
import type { World } from '../../domain';
import type { Season } from '../../sport/season';
import { fantasyPoints } from '../../sport/stats';
import { draftTransaction } from '../../transactions/records';
import { scheduleClaim, scheduleRun } from '../../transactions/waiver_run';
import { nextRunAfter } from '../../transactions/waiver_times';
import { admits, startingSlots } from '../slots';
import type { LeagueState, Roster, Transaction } from '../types';
import { benchOf } from './transactions';

/** One for each player who waits on waivers. Two equal bids can be put in order. */
const OWN_BIDS = [10, 10, 3];
const RIVAL_BIDS = [6, 14];
const WINNING_BID = 17;
const LOST_BIDS = [
  { bid: 22, notes: 'The roster is full. Drop a player first.' },
  { bid: 12, notes: WAIVER_CLAIM_FAILED_NOTES_DEFAULT },
  { bid: 4, notes: WAIVER_CLAIM_FAILED_NOTES_DEFAULT },
];

/** The best of those whom no team has, at positions that are not limited. */
function listWanted({ league, rosters }: LeagueState, season: Season): string[] {
  const taken = new Set([...rosters.values()].flatMap(({ players }) => players));
  const flex = startingSlots(league).find((slot) => ['FLEX', 'UTIL'].includes(slot)) ?? '';
  return [...season.players.values()]
    .filter((player) => !taken.has(player.player_id) && admits(flex, player))
    .map(({ player_id: id }) => ({
      id,
      worth: fantasyPoints(season.averages.get(id) ?? {}, league.scoring_settings),
    }))
    .sort((first, second) => second.worth - first.worth)
    .map(({ id }) => id);
}

const lastOnBench = (team: Roster) => benchOf(team).at(-1)!;

/** A run of the past week with its losers, and players on waivers with open claims for them. */
export function seedWaivers(
  world: World,
  state: LeagueState,
  season: Season,
  { ada, ben }: Record<'ada' | 'ben', Roster>,
): void {
  const { league } = state;
  const [released, ...wanted] = listWanted(state, season)
    .slice(0, OWN_BIDS.length + 1)
    .reverse();
  const [winner, ...rivals] = [...state.rosters.values()].filter(
    (one) => one !== ada && one !== ben,
  );

  const claim = (team: Roster, id: string, bid: number, details: Partial<Transaction> = {}) => {
    const person = world.people.get(team.owner_id!)!;
    const priority = Math.max(0, wanted.indexOf(id));
    const made = draftTransaction(
      { world, state, person },
      {
        type: 'waiver',
        status: 'pending',
        adds: { [id]: team.roster_id },
        drops: { [lastOnBench(team)]: team.roster_id },
        settings: { priority, ...(isFaabLeague(league.settings) && { waiver_bid: bid }) },
        ...details,
      },
    );
    state.transactions.push(made);
    return made;
  };

  const lastRun = world.now() - 2 * DAY;
  const past = { created: lastRun, status_updated: lastRun };
  const won = lastOnBench(winner);
  const drops = { [released]: winner.roster_id };
  const { settings } = claim(winner, won, WINNING_BID, { ...past, status: 'complete', drops });
  winner.settings.waiver_budget_used = settings.waiver_bid ?? 0;
  for (const [index, { bid, notes }] of LOST_BIDS.entries()) {
    claim(rivals[index], won, bid, { ...past, status: 'failed', drops: {}, metadata: { notes } });
  }

  const nextRun = nextRunAfter(league, world.now() + 12 * HOUR);
  scheduleRun(world, state, nextRun);
  for (const [index, id] of wanted.entries()) {
    const waiting = { waiver_clears_at: nextRun / SECOND };
    state.players.push({
      league_id: league.league_id,
      player_id: id,
      settings: waiting,
      metadata: {},
    });
    const bids = new Map([
      [ada, OWN_BIDS[index]],
      [rivals[index], RIVAL_BIDS[index]],
    ]);
    for (const [team, bid] of bids) if (bid) scheduleClaim(world, state, claim(team, id, bid));
  }
}
