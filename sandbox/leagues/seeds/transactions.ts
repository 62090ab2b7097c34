import { DAY } from '../../clock';
import type { World } from '../../domain';
import type { Season } from '../../sport/season';
import type { LeagueState, Roster, Transaction } from '../types';

type Details = Pick<Transaction, 'type' | 'status' | 'adds' | 'drops'> & Partial<Transaction>;

export const benchOf = ({ players, starters, reserve, taxi }: Roster) =>
  players.filter((id) => ![starters, reserve, taxi].flat().includes(id));

/** A few moves of the past weeks, and an offer that waits for an answer. */
export function seedTransactions(
  world: World,
  state: LeagueState,
  season: Season,
  ada: Roster,
  ben: Roster,
): void {
  const { league, rosters } = state;
  const taken = new Set([...rosters.values()].flatMap(({ players }) => players));
  const free = [...season.players.keys()].filter((id) => !taken.has(id));

  const add = (team: Roster, daysAgo: number, details: Details) => {
    const created = world.now() - daysAgo * DAY;
    state.transactions.push({
      transaction_id: world.idAt(created),
      league_id: league.league_id,
      leg: Math.max(1, league.settings.leg - Math.floor(daysAgo / 7)),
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
  };

  const others = [...rosters.values()].filter((roster) => roster !== ada && roster !== ben);
  for (const [index, team] of others.slice(0, 3).entries()) {
    add(team, 4 + index * 5, {
      type: 'free_agent',
      status: 'complete',
      adds: { [benchOf(team)[0]]: team.roster_id },
      drops: { [free[index]]: team.roster_id },
    });
  }
  const [offered] = benchOf(ben);
  const [wanted] = benchOf(ada);
  add(ben, 1, {
    type: 'trade',
    status: 'proposed',
    roster_ids: [ben.roster_id, ada.roster_id],
    adds: { [offered]: ada.roster_id, [wanted]: ben.roster_id },
    drops: { [offered]: ben.roster_id, [wanted]: ada.roster_id },
  });
}
