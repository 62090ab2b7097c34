/*
 * Changes the entries of bracket pools: creates and deletes them, clears and copies brackets, and
 * saves single picks and tiebreakers. In a pool, each change passes checkOpen before anything is
 * written. Picks are stored as a new list per entry, while champion and tiebreaker live on the
 * roster, so both places have to be kept in step.
 */
import { isLeagueOfLegends } from '@/constants/sports';
import { CHAMPIONSHIP_ID, LOL_BRACKET, listCollegeGames } from '@/rules/brackets';
import { getLastOpenRound } from '@/rules/league';
import { Refusal, type Resolver, refuseIf, requireUser, type World } from '../domain';
import { announceRoster } from '../leagues/announcements';
import { addRoster, isPool, removeRoster } from '../leagues/create';
import { byOwner } from '../leagues/roster_mutations';
import { findOwnLeague, findRoster, isOwnedBy, rosterRecord, rostersOf } from '../leagues/state';
import type { LeagueState, Roster } from '../leagues/types';
import { seasonOf } from '../sport/sports';
import { picksOf, type TournamentPick, tournamentOf } from './entries';
import { dropImpossible } from './lol_playoffs';

/** Brackets lock with the first game; a weekly pool opens two rounds at a time, and locks those. */
function checkOpen(world: World, { league }: LeagueState, round = 1): void {
  if (!isPool(league)) throw new Refusal('This league is not a bracket pool.');
  const { week, isLocked } = tournamentOf(world, league);
  // Asked before the lock, so a round that is still to come is refused as not open.
  if (round > getLastOpenRound(league, week)) throw new Refusal('This round is not open yet.');
  if (isLocked(round)) throw new Refusal('The games have begun, and these picks are locked.');
}

/** Of the game itself: by its round a pick locks, and is worth something. */
function findRound({ league }: LeagueState, gameId: string): number {
  // Both kinds of bracket give an object with a round: a match is known by the slot at the end of
  // its id, a college game by its whole id.
  const game = isLeagueOfLegends(league.sport)
    ? LOL_BRACKET.find(({ slot }) => gameId.endsWith(`_playoffs_${slot}`))
    : listCollegeGames().find((one) => one.gameId === gameId);
  if (!game) throw new Refusal('There is no such game.', 'not_found');
  return game.round;
}

/** A pick may name only a seed and a region, while a play-in game has still to fill that place. */
const isSameTeam = (first: TournamentPick, second: TournamentPick) =>
  first.team && second.team
    ? first.team === second.team
    : first.team_seed !== null &&
      first.team_seed === second.team_seed &&
      first.team_bracket === second.team_bracket;

const isOfFinal = ({ game_id }: TournamentPick) =>
  game_id === CHAMPIONSHIP_ID || game_id.endsWith('_playoffs_8');

/**
 * In a weekly pool rounds 5 and 6 lock together, so what goes with this round locks with the first
 * game of round 5.
 */
const FINAL_ROUND = 6;

/**
 * The champion's key depends on how many rounds the tournament has: six in college basketball,
 * four in the League of Legends playoffs.
 */
const CHAMPION_KEYS = ['round_6_winner', 'round_4_winner'];

/**
 * Gives an entry the bracket of another one, or an empty one: its picks, champion and tiebreaker. Of
 * the picks it gets those that its pool has opened.
 */
function copyBracket(
  world: World,
  { league }: LeagueState,
  entry: Roster,
  source?: Roster,
): TournamentPick[] {
  const { league_id, roster_id } = entry;
  // The receiving pool decides: a full bracket copied into a weekly pool arrives without the
  // rounds that aren't open there yet.
  const lastRound = getLastOpenRound(league, tournamentOf(world, league).week);
  // Each pick is copied and given the ids of its new entry, so the source keeps its own picks
  // untouched.
  const picks = (source ? picksOf(world, source) : [])
    .filter(({ round }) => round <= lastRound)
    .map((pick) => ({ ...pick, league_id, roster_id }));
  world.tournamentPicks.set(entry, picks);
  for (const key of CHAMPION_KEYS) {
    // The champion comes along only if the pick of the final did; otherwise an old one is removed,
    // so that no champion stands without its pick.
    if (source?.metadata[key] && picks.some(isOfFinal)) entry.metadata[key] = source.metadata[key];
    else delete entry.metadata[key];
  }
  entry.settings.tiebreaker = source?.settings.tiebreaker ?? 0;
  announceRoster(world, entry);
  return picks;
}

type PickArguments = Pick<TournamentPick, 'game_id'> & Partial<TournamentPick>;

export const mutations: Record<string, Resolver> = {
  create_roster: (_parent, args, context) => {
    const { world } = context;
    const person = requireUser(context);
    const state = findOwnLeague(world, args.league_id, person);
    // Asks for round 1, so no entry can join once the games have begun.
    checkOpen(world, state);
    if (rostersOf(state, person.user_id).length >= (state.league.settings.max_rosters ?? 1)) {
      throw new Refusal('You have all the brackets that this pool allows.');
    }
    return rosterRecord(world, addRoster(world, state, person.user_id));
  },

  delete_roster: byOwner(
    ({ world, state, roster }) => {
      checkOpen(world, state);
      refuseIf(
        rostersOf(state, roster.owner_id ?? '').length < 2 && 'This is your only bracket here.',
      );
      removeRoster(world, state, roster);
      return true;
    },
    () => 'either',
  ),

  clear_tournament_picks: byOwner(({ world, state, roster }) => {
    checkOpen(world, state);
    // Without a source the picks and the champion go and the tiebreaker returns to 0.
    copyBracket(world, state, roster);
    return true;
  }),

  clone_tournament_picks: (_parent, args, context) => {
    const { world } = context;
    const person = requireUser(context);
    const from = findOwnLeague(world, args.league_id, person);
    const to = findOwnLeague(world, args.dest_league_id ?? args.league_id, person);
    const [source, entry] = [
      findRoster(from, args.src_roster_id),
      findRoster(to, args.dest_roster_id),
    ];
    // Source and destination must both belong to the viewer, or copying would show him somebody
    // else's picks.
    if (![source, entry].every((roster) => isOwnedBy(roster, person.user_id))) {
      throw new Refusal('Only your own brackets can be copied.', 'forbidden');
    }
    // Picks name games of one tournament and would mean nothing in another.
    if (from.league.sport !== to.league.sport || from.league.season !== to.league.season) {
      throw new Refusal('These pools follow different tournaments.');
    }
    // Only the destination has to be open; a bracket that is locked already can still serve as the
    // source.
    checkOpen(world, to);
    return copyBracket(world, to, entry, source);
  },

  /** Of a pool's entry it goes with the final's pick; other leagues leave it open. */
  update_tiebreaker: byOwner<{ tiebreaker?: number }>(({ world, state, roster, args }) => {
    if (isPool(state.league)) checkOpen(world, state, FINAL_ROUND);
    roster.settings.tiebreaker = args.tiebreaker ?? 0;
    announceRoster(world, roster);
  }),

  save_tournament_pick: byOwner<PickArguments>(({ world, state, roster, args }) => {
    // Taken from the game; a round in the arguments is overwritten below and can't get around the
    // lock.
    const round = findRound(state, args.game_id);
    checkOpen(world, state, round);
    const { league_id, roster_id } = roster;
    // The order of the spread matters: arguments may fill team, seed and region, but not the ids,
    // the round or the points.
    const pick = {
      team: null,
      team_seed: null,
      team_bracket: null,
      ...args,
      league_id,
      roster_id,
      round,
      points: 0,
    };
    if (!pick.team && !pick.team_seed) throw new Refusal('A pick needs a team.', 'invalid_request');
    const held = picksOf(world, roster);
    const old = held.find(({ game_id }) => game_id === pick.game_id);
    // A team that no longer wins this game wins none of the later ones.
    const isBuiltOnOld = (later: TournamentPick) =>
      old && !isSameTeam(old, pick) && later.round > pick.round && isSameTeam(later, old);
    // Also keeps a second pick of the same game from being stored: the old one goes out and the
    // new one is added at the end.
    const others = held.filter((other) => other !== old);
    // For college games this is false, and only later picks of the replaced team go. If a team
    // picked through rounds 1 to 3 is replaced in round 1, its picks in rounds 2 and 3 fall;
    // saving the same team again drops none.
    const season = isLeagueOfLegends(state.league.sport) && seasonOf(world, state.league);
    const picks = season
      ? dropImpossible(season, [...others, pick])
      : [...others.filter((other) => !isBuiltOnOld(other)), pick];
    world.tournamentPicks.set(roster, picks);
    // The app writes the champion with its pick, so it goes with it too.
    const hasLostChampion = held.length > picks.length && !picks.some(isOfFinal);
    // Announced only if there was a champion to remove.
    if (hasLostChampion && CHAMPION_KEYS.some((key) => roster.metadata[key])) {
      for (const key of CHAMPION_KEYS) delete roster.metadata[key];
      announceRoster(world, roster);
    }
    return picks;
  }),
};
