/*
 * Sets up leagues that still have room, modelled on the demo leagues. For each entry it creates
 * the league, seats a commissioner in the first roster and lets the other people join. A keeper
 * league also goes through a draft and has its keepers marked, which needs the owners in place
 * first. At the end each league gets a draft id and an empty seeded draft.
 */
import { checkIsKeeperLeague } from '@/rules/league';
import { STAFF } from '../../accounts/people';
import type { Person, World } from '../../domain';
import { basketball } from '../../sport/basketball';
import { presentSeason } from '../../sport/sports';
import { addMember, createLeague, joinLeague } from '../create';
import { BENCH } from '../slots';
import { draftPlayers, markKeepers } from './draft';
import { LEAGUE_SEEDS, type LeagueSeed } from './leagues';

export const NEIGHBOURS_LEAGUE = 'Lakeside Lineups';

/**
 * The seeding below reads name, like and type; the lobby's details do not go into createLeague.
 */
interface OpenLeague {
  name: string;
  /** The demo league whose sport, slots and scoring it has. */
  like: LeagueSeed;
  type: number;
  /** What its lobby says. */
  joinType: 'REQUEST' | 'JOIN';
  dues: number;
  note: string;
}

/**
 * Taken by position: these are the first two demo leagues, and reordering LEAGUE_SEEDS changes
 * what the open leagues copy.
 */
const [USUAL, SUPER_FLEX] = LEAGUE_SEEDS;
/**
 * The first basketball league counts, which is Hardwood Social and not Paint Job.
 */
const HOOPS = LEAGUE_SEEDS.find(({ sport }) => sport === basketball)!;

export const OPEN_LEAGUES: OpenLeague[] = [
  {
    name: NEIGHBOURS_LEAGUE,
    like: USUAL,
    type: 0,
    joinType: 'REQUEST',
    dues: 20,
    note: 'Neighbours with room at the table.',
  },
  {
    name: 'Open Field Society',
    like: USUAL,
    type: 0,
    joinType: 'JOIN',
    dues: 0,
    note: 'Free, friendly, and first come, first served.',
  },
  {
    name: 'Keepers of the Couch',
    like: USUAL,
    type: 1,
    joinType: 'REQUEST',
    dues: 25,
    note: 'One keeper each. Lively chat, fair trades.',
  },
  {
    name: 'Decade Builders',
    like: SUPER_FLEX,
    type: 2,
    joinType: 'REQUEST',
    dues: 50,
    note: 'A start-up dynasty for managers who stay.',
  },
  {
    name: 'Pick and Roll Call',
    like: HOOPS,
    type: 0,
    joinType: 'JOIN',
    dues: 10,
    note: 'Come for the hoops, stay for the banter.',
  },
];

const MEMBERS = 5;

/**
 * Leagues with free teams and without ada and ben, so that they can be invited, apply or join. The
 * keeper league is felix's: its teams bring their keepers into the draft that is to come.
 */
export function seedOpenLeagues(world: World, people: Person[]): void {
  const staff = people.filter(({ display_name }) => display_name === STAFF.displayName);
  for (const [index, { name, like, type }] of OPEN_LEAGUES.entries()) {
    // The positions in bench turn into plain bench places, so nine slots and six bench entries
    // give 15 places. The positions themselves matter again when the keeper league drafts.
    const { sport, slots, bench, scoring } = like;
    const state = createLeague(world, {
      name,
      sport: sport.key,
      roster_positions: [...slots, ...bench.map(() => BENCH)],
      scoring_settings: { ...sport.scorings[scoring] },
      settings: {
        type,
        num_teams: 8,
        leg: sport.usualWeek,
        playoff_teams: 2,
        waiver_type: 0,
        max_keepers: 1,
      },
    });
    const isKeeper = checkIsKeeperLeague(state.league);
    // Steps of four with five people each make neighbouring leagues share one person: 0 to 4, then
    // 4 to 8, then 8 to 12.
    const neighbours = people.slice(index * 4, index * 4 + MEMBERS);
    // Staff stand in front, so that the first of them leads the keeper league; elsewhere the first
    // neighbour does.
    const [commissioner, ...members] = isKeeper ? [...staff, ...neighbours] : neighbours;
    addMember(state, commissioner, { is_owner: true });
    state.rosters.get(1)!.owner_id = commissioner.user_id;
    for (const person of members) joinLeague(world, state, person);
    if (isKeeper) {
      const teams = [...state.rosters.values()].filter(({ owner_id }) => owner_id);
      draftPlayers(presentSeason(world, sport), state.league, teams, bench);
      markKeepers(state.league, teams);
    }
    state.league.draft_id = world.nextId();
    state.seededDraft = { draftId: state.league.draft_id, playersByRoster: [] };
  }
}
