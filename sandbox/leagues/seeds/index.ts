import { checkIsKeeperLeague } from '@/rules/league';
import type { Person, World } from '../../domain';
import { seedLolPool } from '../../pools/lol_playoffs';
import { seedPools } from '../../pools/seeds';
import { fullName } from '../../sport/players';
import { pairingsOfRound } from '../../sport/round_robin';
import type { Season } from '../../sport/season';
import { presentSeason } from '../../sport/sports';
import { addMember, createLeague } from '../create';
import { hasGameChoice } from '../game_choices';
import { admits, BENCH } from '../slots';
import { findMember } from '../state';
import type { LeagueState, Roster } from '../types';
import { draftPlayers, fillReserve, markKeepers } from './draft';
import { seedEarlierSeasons } from './earlier_seasons';
import { seedGameChoices } from './game_choices';
import { LEAGUE_SEEDS, type LeagueSeed } from './leagues';
import { LOL_LEAGUES } from './lol_leagues';
import { seedOpenLeagues } from './neighbours';
import { leaveRoomForImprovement, playWeeks, setLineup } from './season';
import { foundSquads } from './squads';
import { seedTradeBlock, TRADE_SCENES } from './trades';
import { seedOffer, seedPickups } from './transactions';
import { seedWaivers } from './waivers';

declare module '../../domain' {
  interface Setup {
    /** The demo has League of Legends leagues too. */
    hasLolLeagues?: boolean;
    /** And a pool on its playoffs. */
    hasLolPool?: boolean;
  }
}

/** So many weeks after the one in which the world usually begins. */
const TRADE_DEADLINE = 4;

const USUAL_SETTINGS = {
  num_teams: 12,
  last_scored_leg: 0,
  playoff_teams: 6,
  waiver_budget: 100,
  waiver_clear_days: 1,
  trade_review_days: 1,
  max_keepers: 1,
};

export function seedLeagues(world: World): void {
  seedAll(world, LEAGUE_SEEDS);
  if (world.setup.hasLolLeagues) seedLolLeagues(world);
  if (world.setup.hasLolPool) seedLolPool(world);
  seedOpenLeagues(world, [...world.people.values()].slice(2));
  seedEarlierSeasons(world);
  seedPools(world, [...world.people.values()]);
  // Their members play, for which the lines must move.
  if (world.setup.marketPace) foundSquads(world);
}

/** Playing two more seasons takes its time: tests ask for them where they need them. */
export const seedLolLeagues = (world: World): void => seedAll(world, LOL_LEAGUES);

/** The same in a world that has begun without them. */
export function addLolLeagues(world: World): void {
  const known = new Set(world.leagues.keys());
  seedLolLeagues(world);
  seedLolPool(world);
  for (const [leagueId, state] of world.leagues) {
    if (!known.has(leagueId)) world.seedLate('league_seeded_late', { state });
  }
}

function seedAll(world: World, seeds: LeagueSeed[]): void {
  const [ada, ben, ...others] = world.people.values();
  for (const [index, seed] of seeds.entries()) {
    const neighbours = [...others.slice(index * 8), ...others.slice(0, index * 8)];
    seedLeague(world, seed, { ada, ben, others: neighbours });
  }
}

interface People {
  ada: Person;
  ben: Person;
  others: Person[];
}

function seedLeague(world: World, seed: LeagueSeed, people: People): void {
  const { sport, divisions = [] } = seed;
  const season = presentSeason(world, sport);
  const isInSeason = seed.status === 'in_season';
  const benchSize = seed.bench.length + (seed.hasFreePlace ? 1 : 0);
  const state = createLeague(world, {
    name: seed.name,
    sport: sport.key,
    status: seed.status,
    roster_positions: [...seed.slots, ...Array<string>(benchSize).fill(BENCH)],
    scoring_settings: { ...sport.scorings[seed.scoring] },
    settings: {
      ...USUAL_SETTINGS,
      leg: isInSeason ? 1 : season.leg,
      playoff_week_start: sport.playoffWeek,
      trade_deadline: sport.usualWeek + TRADE_DEADLINE,
      ...seed.settings,
      ...(divisions.length > 0 && { divisions: divisions.length }),
    },
    metadata: Object.fromEntries(divisions.map((name, index) => [`division_${index + 1}`, name])),
  });
  if (!seed.lacksPicture) {
    state.league.avatar = `league-${state.league.league_id}`;
    world.pictures.set(state.league.avatar, { kind: 'league', name: seed.name });
  }

  const { ada, ben } = seatPeople(world, state, seed, people);
  state.league.draft_id = world.nextId();
  state.seededDraft = { draftId: state.league.draft_id, playersByRoster: [] };
  if (!isInSeason) return;
  if (seed.taunt) {
    Object.assign(findMember(state, people.ben.user_id).metadata, {
      [`mascot_item_type_id_leg_${season.leg}`]: 'walrus',
      [`mascot_message_emotion_leg_${season.leg}`]: 'taunting',
      [`mascot_message_leg_${season.leg}`]: seed.taunt,
    });
  }
  if (seed.hasPast) state.league.metadata.latest_league_winner_roster_id = `${ben.roster_id}`;
  const rosters = [...state.rosters.values()];
  // Where a player changes clubs this week, he is ada's.
  const traded = [...(season.trade?.moves.keys() ?? [])].slice(0, 1);
  const known = seed.knownPlayers?.map((name) => idOfPlayer(season, name)) ?? [
    ...traded,
    ...(sport.countsEveryGame ? findRunning(season, seed.slots[0]) : []),
  ];
  ada.players = [...known];
  draftPlayers(season, state.league, rosters, seed.bench);
  state.seededDraft.playersByRoster = rosters.map(({ players }) => [...players]);
  for (const roster of rosters) fillReserve(season, state.league, roster);
  if (checkIsKeeperLeague(state.league)) markKeepers(state.league, rosters);
  playWeeks(world, state, season);
  // Whoever has no bench has nobody to offer or to let go.
  if (seed.bench.length === 0) return;
  const others = rosters.filter((roster) => roster !== ada && roster !== ben);
  seedPickups(world, state, season, others.slice(0, 3));
  if (state.league.status === 'complete' || state.league.settings.best_ball) return;
  for (const roster of [ada, ben]) leaveRoomForImprovement(world, state, season, roster);
  if (known.length > 0 && !ada.starters.includes(known[0])) {
    setLineup(world, state, ada, ada.starters.with(0, known[0]));
  }
  if (hasGameChoice(season)) seedGameChoices(world, state, season, ada);
  if (seed.nickname) ada.metadata[`p_nick_${ada.starters[2]}`] = seed.nickname;
  seedOffer(world, state, ada, ben);
  if (seed.hasClaims) seedWaivers(world, state, season, { ada, ben });
  if (state.league.settings.pick_trading) tradePicks(state, ada, ben);
  if (seed.trades) TRADE_SCENES[seed.trades](world, state, { ada, ben });
  seedTradeBlock(world, state, { ada, ben });
  state.players.push({
    league_id: state.league.league_id,
    player_id: ada.starters[1],
    settings: {},
    metadata: { note: 'Under contract through next season, at $24 a year.' },
  });
}

/** Somebody for the slot whose game is under way. */
function findRunning({ games, players }: Season, slot: string): string[] {
  const running = games.find(({ status }) => status === 'in_game')?.fixture.home;
  const player = [...players.values()].find((one) => one.team === running && admits(slot, one));
  return player ? [player.player_id] : [];
}

const idOfPlayer = ({ players }: Season, name: string) =>
  [...players.values()].find((player) => fullName(player) === name)!.player_id;

/** Gives everybody a team: ada and ben those that meet as the seed says, the others what is left. */
function seatPeople(world: World, state: LeagueState, seed: LeagueSeed, people: People) {
  const pairs = pairingsOfRound([...state.rosters.values()], seed.sport.usualWeek);
  const seat = (person: Person, roster: Roster, teamName: string) => {
    const avatar = `team-${state.league.league_id}-${roster.roster_id}`;
    world.pictures.set(avatar, { kind: 'crest', name: teamName });
    const metadata = { team_name: teamName, avatar };
    addMember(state, person, { metadata, is_owner: person === people[seed.commissioner] });
    roster.owner_id = person.user_id;
  };

  const ada = pairs[seed.matchups.ada][0];
  const ben = pairs[seed.matchups.ben][seed.matchups.ben === seed.matchups.ada ? 1 : 0];
  seat(people.ada, ada, seed.teamNames.ada);
  seat(people.ben, ben, seed.teamNames.ben);
  const free = [...state.rosters.values()].filter((roster) => roster !== ada && roster !== ben);
  for (const [index, teamName] of seed.teamNames.others.entries()) {
    seat(people.others[index], free[index], teamName);
  }
  if (seed.hasOwnerOfTwo) free[seed.teamNames.others.length].owner_id = free[0].owner_id;
  const next = people.others[seed.teamNames.others.length];
  if (seed.hasCoOwner || seed.hasMemberWithoutTeam) addMember(state, next);
  if (seed.hasCoOwner) {
    free[0].co_owners.push(next.user_id);
    // Two who share a picture's circle have half of it each, which cuts the initials of a drawn one.
    for (const id of [free[0].owner_id, next.user_id]) {
      const member = state.members.get(id ?? '');
      if (member)
        Object.assign(member, {
          avatar: null,
          metadata: { ...member.metadata, avatar: undefined },
        });
    }
  }
  return { ada, ben };
}

function tradePicks({ league, draftPicks }: LeagueState, ada: Roster, ben: Roster): void {
  const season = String(Number(league.season) + 1);
  draftPicks.push(
    { roster_id: ben.roster_id, season, round: 1, owner_id: ada.roster_id },
    { roster_id: ada.roster_id, season, round: 2, owner_id: ben.roster_id },
    { roster_id: ada.roster_id, season, round: 3, owner_id: ben.roster_id },
  );
}
