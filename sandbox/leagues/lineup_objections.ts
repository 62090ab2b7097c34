import { checkIsBeforeSeason, checkIsKeeperOrDynastyLeague } from '@/rules/league';
import {
  getLineupPermission,
  isPlayerIREligible,
  isPlayerTaxiEligible,
  taxiRulesOf,
  validateTaxiPlayers,
} from '@/rules/lineup';
import { countSurplus } from '@/rules/waivers';
import { Refusal, type World } from '../domain';
import { findPlayer, seasonOf } from '../sport/sports';
import type { Player } from '../sport/types';
import { hasFixedChoice, hasGameChoice } from './game_choices';
import { admits, EMPTY, startingSlots } from './slots';
import { playerName, rosterRecord } from './state';
import type { LeagueState, Roster } from './types';

interface LineupChange {
  world: World;
  state: LeagueState;
  roster: Roster;
  week: number;
  before: string[];
  after: string[];
  /** By a commissioner, who may also change what has been played. */
  isForced: boolean;
}

const SEASON_OVER = 'The season is over.';

/** What speaks against a change; the first objection is the answer. */
const OBJECTIONS: ((change: LineupChange) => string | undefined)[] = [
  ({ state, after }) => {
    const count = startingSlots(state.league).length;
    return after.length === count ? undefined : `A lineup of this league has ${count} places.`;
  },
  ({ world, after }) => {
    const twice = after.find((id, index) => id !== EMPTY && after.indexOf(id) !== index);
    return twice && `${playerName(world, twice)} is in the lineup twice.`;
  },
  ({ world, roster, before, after }) => {
    // Whoever was traded away after his game stays in the week's lineup.
    const stranger = after.find((id) => ![EMPTY, ...roster.players, ...before].includes(id));
    return stranger === undefined
      ? undefined
      : `${playerName(world, stranger)} is not on this team.`;
  },
  ({ world, state, after }) => {
    const slots = startingSlots(state.league);
    const index = after.findIndex((id, place) => {
      const player = findPlayer(world, id);
      return player && !admits(slots[place], player);
    });
    return index < 0
      ? undefined
      : `${playerName(world, after[index])} can't play at ${slots[index]}.`;
  },
  ({ state, week, isForced }) =>
    isForced || week >= state.league.settings.leg ? undefined : `Week ${week} is over.`,
  ({ state, isForced }) =>
    isForced || state.league.status !== 'complete' ? undefined : SEASON_OVER,
  ({ world, state, roster, week, before, after }) => {
    // Only the present lineup takes a player off the reserve or the taxi squad.
    if (week <= state.league.settings.leg) return undefined;
    const resting = after.find(
      (id) => !before.includes(id) && [...roster.reserve, ...roster.taxi].includes(id),
    );
    return resting && `${playerName(world, resting)} is on the reserve or the taxi squad.`;
  },
  (change) => (change.isForced ? undefined : objectToLocked(change)),
  (change) => (change.isForced ? undefined : objectToPlayed(change)),
];

/** Why a team's own people may not move its starters, or its reserve, just now. */
export function findLock(
  world: World,
  { league }: LeagueState,
  roster: Roster,
  part: 'starters' | 'reserve',
): string | undefined {
  const outgrown = validateTaxiPlayers(league, rosterRecord(world, roster)).message;
  const isKeeperOrDynastyLeague = checkIsKeeperOrDynastyLeague(league);
  const permission = getLineupPermission({
    league,
    isMyRoster: true,
    week: league.settings.leg || 1,
    isKeeperOrDynastyLeague,
    hasExpiredTaxi: !!outgrown,
    numOverRosterLimit: countSurplus(league, roster),
  });
  if (permission[part]) return undefined;
  if (league.status === 'complete') return SEASON_OVER;
  if (checkIsBeforeSeason(league) && !isKeeperOrDynastyLeague) return 'The draft is not over yet.';
  return outgrown || 'The team has too many players. Drop somebody first.';
}

/**
 * A locked lineup still takes the steps of an exchange with the reserve or the taxi squad, which
 * come one request at a time: a starter who may go there leaves, and one in transit fills a gap.
 */
function objectToLocked({ world, state, roster, before, after }: LineupChange) {
  const { settings } = state.league;
  const mayRest = (player?: Player) =>
    (settings.reserve_slots && isPlayerIREligible(player, settings)) ||
    (settings.taxi_slots && isPlayerTaxiEligible(player, taxiRulesOf(settings)));
  const isStep = (coming: string, going: string) =>
    coming === EMPTY
      ? mayRest(findPlayer(world, going))
      : going === EMPTY && state.inTransit.get(roster.roster_id)?.includes(coming);
  const isHarmless = after.every((id, index) => id === before[index] || isStep(id, before[index]));
  return isHarmless ? undefined : findLock(world, state, roster, 'starters');
}

/**
 * Whoever has played stays where he is: in his slot or out of the lineup. A starter with several
 * games may leave for as long as none of them is settled as the one that counts.
 */
function objectToPlayed({ world, state, roster, week, before, after }: LineupChange) {
  const season = seasonOf(world, state.league);
  if (!season) return undefined;
  const leg = state.legs.get(week)?.get(roster.roster_id);
  const entering = after.filter((id) => !before.includes(id));
  const leaving = before.filter((id, index) => after[index] !== id);
  const isHeldByGames = (id: string) => entering.includes(id) || !hasGameChoice(season);
  const moved = [...entering, ...leaving].find(
    (id) => hasFixedChoice(season, leg, id) || (isHeldByGames(id) && season.hasPlayed(id, week)),
  );
  return moved && `${playerName(world, moved)} has already played this week.`;
}

export function checkLineup(change: LineupChange): void {
  for (const object of OBJECTIONS) {
    const objection = object(change);
    if (objection) throw new Refusal(objection, 'lineup_refused');
  }
}
