import type { ManualLeagueHistory } from '@/rules/history';
import { shiftSeason } from '@/rules/league';
import type { World } from '../../domain';
import { createRandom } from '../../random';
import { seasonOf } from '../../sport/sports';
import { createLeague } from '../create';
import { championOf, crownChampion } from '../playoffs';
import type { LeagueState, Roster } from '../types';
import { draftPlayers } from './draft';
import { LEAGUE_SEEDS } from './leagues';
import { playWeeks } from './season';

const OLD_LEAGUE = LEAGUE_SEEDS.find(({ hasPast }) => hasPast)!;
const EARLIER_SEASONS = 2;

const typedSeasons = (present: string): ManualLeagueHistory[] => [
  {
    season: shiftSeason(present, -1),
    league_notes: [
      {
        title: 'The rematch clause',
        description: 'From this season on, last year’s finalists buy the snacks on draft day.',
      },
    ],
  },
  {
    season: shiftSeason(present, -1 - EARLIER_SEASONS),
    top_standings: {
      first_place: 'Spare Keys',
      second_place: 'Lost and Foundry',
      third_place: 'The Hoarders',
    },
    season_standings: [
      { name: 'Lost and Foundry', wins: 10, losses: 3, ties: 0 },
      { name: 'Spare Keys', wins: 8, losses: 4, ties: 1 },
      { name: 'The Hoarders', wins: 7, losses: 6 },
      { name: 'Heirloom Tomatoes', wins: 6, losses: 6, ties: 1 },
      { name: 'Mothball Wizards', wins: 4, losses: 9 },
      { name: 'Yard Sale Heroes', wins: 3, losses: 10 },
    ],
    league_notes: [{ description: 'Our first season, scored by hand on the back of a pizza box.' }],
  },
];

/** Gives one league a past. Playing a season takes long, so each waits until it is asked for. */
export function seedEarlierSeasons(world: World): void {
  let later = [...world.leagues.values()].find(({ league }) => league.name === OLD_LEAGUE.name)!;
  later.history = typedSeasons(later.league.season);
  for (let count = 0; count < EARLIER_SEASONS; count += 1) {
    const { league_id: _, ...rules } = structuredClone(later.league);
    const state = createLeague(world, {
      ...rules,
      season: shiftSeason(rules.season, -1),
      status: 'complete',
      draft_id: world.nextId(),
    });
    const { league_id } = state.league;
    for (const [userId, member] of later.members) {
      state.members.set(userId, { ...structuredClone(member), league_id });
    }
    for (const { roster_id, owner_id } of later.rosters.values()) {
      state.rosters.get(roster_id)!.owner_id = owner_id;
    }
    state.isUnplayed = true;
    later.league.previous_league_id = league_id;
    // Only the last champion is known beforehand, by the crown that he wears.
    if (count > 0) delete state.league.metadata.latest_league_winner_roster_id;
    later = state;
  }
}

export function playEarlierSeason(world: World, { state }: { state: LeagueState }): void {
  const { league } = state;
  const season = seasonOf(world, league)!;
  const rosters = [...state.rosters.values()];
  const crowned = state.rosters.get(Number(league.metadata.latest_league_winner_roster_id));
  league.status = 'in_season';
  Object.assign(league.settings, { leg: 1, last_scored_leg: 0 });
  draftPlayers(season, league, rosters, OLD_LEAGUE.bench);
  playWeeks(world, state, season);
  // A team that nobody runs would stand on the podium without a name: it has come last.
  const abandoned = rosters.find(({ owner_id }) => !owner_id);
  const last = state.rosters.get(state.playoffSeeds!.at(-1)!)!;
  if (abandoned) exchangeSeasons(state, abandoned, last);
  if (crowned) exchangeSeasons(state, crowned, state.rosters.get(championOf(state)!)!);

  const random = createRandom(`${league.name}:${league.season}`);
  for (const roster of rosters) roster.settings.total_moves = Math.floor(4 + random() * 20);
  state.seededDraft = {
    draftId: league.draft_id!,
    playersByRoster: rosters.map(({ players }) => [...players]),
  };
}

/** Each of two teams has had the other's players, matchups and results. */
function exchangeSeasons(state: LeagueState, one: Roster, other: Roster): void {
  const exchanged = (id: number) =>
    ({ [one.roster_id]: other.roster_id, [other.roster_id]: one.roster_id })[id] ?? id;
  const seasonPlayedBy = ({ players, starters, settings, metadata }: Roster) => ({
    players,
    starters,
    settings,
    metadata,
  });
  const first = seasonPlayedBy(one);
  Object.assign(one, seasonPlayedBy(other));
  Object.assign(other, first);
  for (const [week, byRoster] of state.legs) {
    const legs = [...byRoster.values()];
    for (const leg of legs) leg.roster_id = exchanged(leg.roster_id);
    state.legs.set(week, new Map(legs.map((leg) => [leg.roster_id, leg])));
  }
  state.playoffSeeds = state.playoffSeeds?.map(exchanged);
  crownChampion(state);
}
