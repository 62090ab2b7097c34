import { shiftSeason } from '@/rules/league';
import type { World } from '../domain';
import { baseball } from './baseball';
import { basketball } from './basketball';
import { collegeBasketball } from './college';
import { collegeFootball } from './college_football';
import { football } from './football';
import { hockey } from './hockey';
import { followClock } from './live';
import { LOL_COMPETITIONS } from './lol';
import { hasPlayer } from './players';
import { Season } from './season';
import type { Sport } from './sport';
import { hasLeagues } from './stats';
import type { Player } from './types';

/** The sports that are played here. */
export const SPORTS: Sport[] = [
  football,
  basketball,
  collegeBasketball,
  ...LOL_COMPETITIONS,
  collegeFootball,
  baseball,
  hockey,
];

/** Those in which leagues are played. */
export const LEAGUE_SPORTS = SPORTS.filter(hasLeagues);

const EARLIER_SEASONS = 5;

declare module '../domain' {
  interface WorldRecords {
    /** The seasons that somebody has asked for, by sport and year; read with `seasonOf`. */
    seasons: Map<string, Season>;
  }
}

/** Which season is meant: a league, or a request's arguments. Without `season`, the present one. */
export interface SeasonName {
  sport?: string | null;
  season?: string | null;
  season_type?: string | null;
}

export const findSport = (key: SeasonName['sport']) => SPORTS.find((sport) => sport.key === key);

/** A season, made when it is first asked for; nothing for one that isn't played here. */
export function seasonOf(world: World, name: SeasonName): Season | undefined {
  const sport = findSport(name.sport);
  if (!sport || (name.season_type ?? sport.seasonType) !== sport.seasonType) return undefined;
  for (let seasonsBack = 0; seasonsBack <= EARLIER_SEASONS; seasonsBack += 1) {
    if (shiftSeason(sport.season, -seasonsBack) === (name.season ?? sport.season)) {
      return openSeason(world, sport, seasonsBack);
    }
  }
  return undefined;
}

/** The season whose projections hold for one: until the next one has its own, the present one's. */
export function projectedSeasonOf(world: World, name: SeasonName): Season | undefined {
  const sport = findSport(name.sport);
  const isNext = sport && name.season === shiftSeason(sport.season, 1);
  return seasonOf(world, isNext ? { ...name, season: sport.season } : name);
}

/** How many years a season lies before its sport's present one. */
export const yearsBackOf = ({ sport, season }: SeasonName) =>
  Number.parseInt(findSport(sport)?.season ?? '', 10) - Number.parseInt(season ?? '', 10) || 0;

export const presentSeason = (world: World, sport: Sport) => openSeason(world, sport, 0);

function openSeason(world: World, sport: Sport, seasonsBack: number): Season {
  const key = `${sport.key}:${seasonsBack}`;
  const known = world.seasons.get(key);
  if (known) return known;
  const { now, phases } = world.setup;
  const season = new Season(sport, { now, phase: phases?.[sport.key], seasonsBack });
  season.catchUp(world.now());
  world.seasons.set(key, season);
  followClock(world, season);
  return season;
}

/** A player of any sport. */
export function findPlayer(world: World, playerId: string): Player | undefined {
  // Only his own sport's season is opened: an open season follows the clock from then on.
  const sport = SPORTS.find((one) => hasPlayer(one, playerId));
  return sport && presentSeason(world, sport).players.get(playerId);
}
