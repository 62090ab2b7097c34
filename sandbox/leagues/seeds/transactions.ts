import { DAY } from '../../clock';
import type { World } from '../../domain';
import type { Season } from '../../sport/season';
import type { LeagueState, Roster, Transaction } from '../types';

type Details = Pick<Transaction, 'type' | 'status' | 'adds' | 'drops'> & Partial<Transaction>;

export const benchOf = ({ players, starters, reserve, taxi }: Roster) =>
  players.filter((id) => ![starters, reserve, taxi].flat().includes(id));

function add(world: World, state: LeagueState, team: Roster, daysAgo: number, details: Details) {
  const created = world.now() - daysAgo * DAY;
  state.transactions.push({
    transaction_id: world.idAt(created),
    league_id: state.league.league_id,
    leg: state.league.settings.leg,
    creator: team.owner_id ?? '',
    created,
    status_updated: created,
    roster_ids: [team.roster_id],
    consenter_ids: [team.roster_id],
    draft_picks: [],
    waiver_budget: [],
    settings: {},
    metadata: {},
    ...details,
  });
}

/** One move by each of these teams in the league's last weeks, however long ago those were. */
export function seedPickups(world: World, state: LeagueState, season: Season, teams: Roster[]) {
  const { leg: week } = state.league.settings;
  const taken = new Set([...state.rosters.values()].flatMap(({ players }) => players));
  const free = [...season.players.keys()].filter((id) => !taken.has(id));
  const daysSinceWeek = 7 * Math.max(0, season.week - week);
  for (const [index, team] of teams.entries()) {
    const days = 4 + index * 5;
    // Nobody makes his moves at the same time of day as the others.
    add(world, state, team, daysSinceWeek + days + (index + 1) / 13, {
      type: state.league.settings.disable_adds ? 'commissioner' : 'free_agent',
      status: 'complete',
      leg: Math.max(1, week - Math.floor(days / 7)),
      adds: { [benchOf(team)[0]]: team.roster_id },
      drops: { [free[index]]: team.roster_id },
    });
  }
}

/** An offer that waits for ada's answer. */
export function seedOffer(world: World, state: LeagueState, ada: Roster, ben: Roster): void {
  const [offered] = benchOf(ben);
  const [wanted] = benchOf(ada);
  add(world, state, ben, 1, {
    type: 'trade',
    status: 'proposed',
    roster_ids: [ben.roster_id, ada.roster_id],
    adds: { [offered]: ada.roster_id, [wanted]: ben.roster_id },
    drops: { [offered]: ben.roster_id, [wanted]: ada.roster_id },
  });
}
