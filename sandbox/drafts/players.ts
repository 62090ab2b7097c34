import { LEAGUE_TYPE } from '@/constants/league';
import { getRosterCompletionList } from '@/rules/draft/completion';
import {
  convertDraftSettingsToLeagueRosterPositions,
  convertDraftSettingsToRosterPositions,
  getPositionalLimitAllowed,
} from '@/rules/draft/roster_slots';
import { getExclusiveKey } from '@/rules/lol/exclusive';
import { Refusal, refuseIf, type World } from '../domain';
import { admits } from '../leagues/slots';
import type { LeagueState, Roster } from '../leagues/types';
import { seasonLine } from '../sport/lines';
import type { Season } from '../sport/season';
import { seasonOf } from '../sport/sports';
import type { Player } from '../sport/types';
import { leagueOf, managersOf, picksOf, rostersBySlot } from './state';
import type { DraftState } from './types';

const PLAYER_TYPE = { ROOKIES: 1, VETERANS: 2 };

/** Whatever season a draft is for, it deals the players that there are today. */
const seasonFor = (world: World, { draft }: DraftState) => seasonOf(world, { sport: draft.sport });

/** Whom a team brings into a draft: of a keeper league's last season, only its keepers. */
export const keptBy = ({ league, legs }: LeagueState, roster: Roster) =>
  league.settings.type === LEAGUE_TYPE.KEEPER && legs.size === 0 ? roster.keepers : roster.players;

/** Makes a function that says why a slot cannot have a player, if it cannot. */
function obstaclesFor(world: World, state: DraftState, slot: number, isKeeper = false) {
  const { settings } = state.draft;
  const league = isKeeper ? undefined : leagueOf(world, state);
  const players = seasonFor(world, state)?.players;
  const keyOf = (id: string) => getExclusiveKey(players?.get(id) ?? { player_id: id });
  const kept = new Set(
    league && [...league.rosters.values()].flatMap((one) => keptBy(league, one)).map(keyOf),
  );
  const drafted = new Set([...state.picks.values()].map(({ player_id }) => keyOf(player_id)));
  const own = picksOf(state, slot).map(({ metadata }) => metadata.position);

  return (player: Player): string | undefined => {
    const { position, years_exp: years } = player;
    const key = getExclusiveKey(player);
    if (drafted.has(key)) return 'This player has already been drafted.';
    if (kept.has(key)) return 'This player is already on a team.';
    if (isKeeper) return undefined;
    if (settings.player_type === PLAYER_TYPE.ROOKIES && years > 0)
      return 'Only rookies are drafted.';
    if (settings.player_type === PLAYER_TYPE.VETERANS && !years) return 'Rookies are not drafted.';
    const limit = getPositionalLimitAllowed(position, settings);
    const isFull = limit && own.filter((held) => held === position).length >= limit;
    return isFull ? `You can only have ${limit} ${position} on your team` : undefined;
  };
}

export const mayTake = (world: World, state: DraftState, slot: number, playerId: string) => {
  const player = seasonFor(world, state)?.players.get(playerId);
  return player !== undefined && !obstaclesFor(world, state, slot)(player);
};

export function findFreePlayer(
  world: World,
  state: DraftState,
  slot: number,
  playerId: string,
  isKeeper = false,
): Player {
  const player = seasonFor(world, state)?.players.get(playerId);
  if (!player) throw new Refusal('There is no such player.', 'not_found');
  const obstacle = obstaclesFor(world, state, slot, isKeeper)(player);
  refuseIf(obstacle);
  const team = isKeeper && rostersBySlot(world, state)[slot - 1];
  const isStray = team && !team.keepers.includes(playerId);
  refuseIf(isStray && 'The team with this pick does not keep this player.');
  return player;
}

const RANKINGS = new WeakMap<Season, Map<string, Player[]>>();

/** The players in the order in which they are usually drafted under the draft's scoring. */
export function rankPlayers(world: World, state: DraftState): Player[] {
  const season = seasonFor(world, state);
  if (!season) return [];
  const orders = Object.keys(season.sport.draftOrders.season);
  const order = orders.find((name) => name === state.draft.metadata.scoring_type) ?? orders[0];
  const rankings = RANKINGS.get(season) ?? new Map<string, Player[]>();
  RANKINGS.set(season, rankings);
  if (!rankings.has(order)) {
    const ids = season.onceExpected(`draft order ${order}`, () => rankIds(season, order));
    rankings.set(
      order,
      ids.map((id) => season.players.get(id)!),
    );
  }
  return rankings.get(order)!;
}

function rankIds(season: Season, order: string): string[] {
  const placeOf = (id: string) =>
    seasonLine(season, id, 'proj')?.stats[`adp_${order}`] ?? season.players.size;
  return [...season.players.keys()]
    .map((id) => ({ id, place: placeOf(id) }))
    .sort((a, b) => a.place - b.place)
    .map(({ id }) => id);
}

/** The spots of a team's lineup that are still empty, and those that its next player must suit. */
export function findNeeds(state: DraftState, slot: number) {
  const { sport, settings } = state.draft;
  const own = picksOf(state, slot);
  const starters = convertDraftSettingsToLeagueRosterPositions(sport, settings, false);
  const open = getRosterCompletionList(starters, own).flatMap(([spot, pick]) => (pick ? [] : spot));
  const isPressing = open.length > 0 && open.length >= settings.rounds - own.length;
  return {
    open,
    wanted: isPressing ? open : convertDraftSettingsToRosterPositions(sport, settings),
  };
}

/** The computer's choice: from the team's queue, else the best who leaves the lineup fillable. */
export function choosePlayer(world: World, state: DraftState, slot: number): Player {
  const obstacleTo = obstaclesFor(world, state, slot);
  const ranked = rankPlayers(world, state);
  const findFree = (isMeant: (player: Player) => boolean) =>
    ranked.find((player) => isMeant(player) && !obstacleTo(player));
  const queues = managersOf(world, state, slot).map((userId) => state.queues.get(userId) ?? []);
  const queue = queues.find(({ length }) => length > 0) ?? [];
  const queued = queue.flatMap((id) => findFree(({ player_id }) => player_id === id) ?? []);

  const { wanted } = findNeeds(state, slot);
  const best = findFree((player) => wanted.some((spot) => admits(spot, player)));

  const chosen = queued[0] ?? best ?? findFree(() => true);
  if (!chosen) throw new Refusal('No player is left to draft.');
  return chosen;
}

/** What a pick remembers of its player, all as texts. */
export function describePlayer(player: Player): Record<string, string> {
  const { player_id, first_name, last_name, position, sport, status } = player;
  return {
    player_id,
    first_name,
    last_name,
    position,
    sport,
    status,
    team: player.team ?? '',
    injury_status: player.injury_status ?? '',
    years_exp: String(player.years_exp),
    ...(player.metadata.username && { username: player.metadata.username }),
  };
}
