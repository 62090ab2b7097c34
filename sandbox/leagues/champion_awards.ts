import { hasFastFive } from '@/rules/lol/champion_points';
import { LCS_FAST_FIVE_STATS } from '@/rules/lol/fast_five';
import type { ChampionEntry, FastFiveEntry, LolStarEntry, LolWeeklyReport } from '@/rules/reports';
import { sumBy } from '@/utils/numbers';
import type { World } from '../domain';
import type { Season } from '../sport/season';
import { roundToHundredths } from '../sport/stats';
import { championGamesOf, championPointsOf, type PlayedGame } from './champions';
import { startingSlots } from './slots';
import { matchupOf } from './state';
import type { LeagueState, MatchupLeg } from './types';

/** A week of a league that is over, with all that its report is written from. */
export interface PlayedWeek {
  world: World;
  state: LeagueState;
  season: Season;
  week: number;
  legs: MatchupLeg[];
}

interface Starter {
  leg: MatchupLeg;
  playerId: string;
  position: string;
  points: number;
  games: PlayedGame[];
}

const first = <Item>(items: Item[], measure: (item: Item) => number): Item | undefined =>
  items.toSorted((one, other) => measure(other) - measure(one)).at(0);

function listStarters({ world, state, season, legs }: PlayedWeek): Starter[] {
  return legs.flatMap((leg) => {
    const gamesOf = championGamesOf(world, state, leg);
    const pointsOf = championPointsOf(world, state, leg);
    return leg.starters.flatMap((playerId) => {
      const position = season.players.get(playerId)?.position;
      const games = gamesOf(playerId);
      const points = pointsOf(playerId).adjustedPoints;
      return position && games.length > 0 ? { leg, playerId, position, points, games } : [];
    });
  });
}

const placeOf = ({ leg, playerId, position }: Starter) => ({
  roster_id: leg.roster_id,
  player_id: playerId,
  position,
});

const toStar = (starter: Starter): LolStarEntry => ({
  ...placeOf(starter),
  points: roundToHundredths(starter.points),
  games: starter.games.map(({ heroId }) => ({ hero_id: heroId })),
});

/** The one who was the fastest of his position in a game, and needed the least time for it. */
function findFastest(season: Season, starters: Starter[]): FastFiveEntry | undefined {
  const leaders = starters.flatMap((starter) => {
    const goal = LCS_FAST_FIVE_STATS[starter.position.toLowerCase()];
    return starter.games.flatMap(({ game, playingId }) => {
      const stats = season.statsIn(game, playingId, 'stat');
      if (!goal || !stats?.[goal.key]) return [];
      return { ...placeOf(starter), time: stats[goal.time_stat_key] };
    });
  });
  return first(leaders, ({ time }) => -time);
}

/** What a chosen champion has added to a player's week, or taken from it. */
const effectOf = (heroId: string | undefined, { games }: Starter) =>
  sumBy(
    games.filter((game) => game.heroId === heroId),
    ({ adjustedPoints, basePoints }) => adjustedPoints - basePoints,
  );

function findBestChoice(
  { state, week }: PlayedWeek,
  starters: Starter[],
  choice: 'picks' | 'bans',
): ChampionEntry | undefined {
  const sign = choice === 'picks' ? 1 : -1;
  const entries = starters.flatMap((starter) => {
    const legs = matchupOf(state, week, starter.leg.roster_id);
    const chooser = legs.at(choice === 'picks' ? 0 : 1);
    const heroId = chooser?.[choice]?.[starter.position];
    if (!chooser || !heroId) return [];
    const points = roundToHundredths(effectOf(heroId, starter));
    return { ...placeOf(starter), roster_id: chooser.roster_id, hero_id: heroId, points };
  });
  const best = first(entries, ({ points }) => sign * points);
  return best && sign * best.points > 0 ? best : undefined;
}

/** By position: the champion that the teams of all leagues have chosen most. */
function listPopular({ world, state, week }: PlayedWeek, choice: 'picks' | 'bans'): string[] {
  const { sport, season } = state.league;
  const legs = [...world.leagues.values()]
    .filter(({ league }) => league.sport === sport && league.season === season)
    .flatMap((one) => [...(one.legs.get(week)?.values() ?? [])]);
  return startingSlots(state.league).flatMap((position) => {
    const chosen = legs.flatMap((leg) => leg[choice]?.[position] ?? []);
    const countOf = (heroId: string) => chosen.filter((one) => one === heroId).length;
    return first([...new Set(chosen)], countOf) ?? [];
  });
}

/** What a League of Legends report has beyond every other. */
export function championAwards(week: PlayedWeek): Partial<LolWeeklyReport> {
  const { world, state, season, legs } = week;
  const starters = listStarters(week);
  const byPosition = startingSlots(state.league).map((position) =>
    starters.filter((starter) => starter.position === position),
  );
  const scorers = legs.map((leg) => {
    const pointsOf = championPointsOf(world, state, leg);
    const base = sumBy(leg.starters, (id) => pointsOf(id).basePoints);
    const points = leg.custom_points ?? leg.points;
    return { roster_id: leg.roster_id, points, base_points: roundToHundredths(base) };
  });
  return {
    highest_scorer: first(scorers, ({ points }) => points),
    lowest_scorer: first(scorers, ({ points }) => -points),
    stars: byPosition.flatMap((ones) => {
      const best = first(ones, ({ points }) => points);
      return best ? toStar(best) : [];
    }),
    ...(hasFastFive(state.league) && {
      fast_five: byPosition.flatMap((ones) => findFastest(season, ones) ?? []),
    }),
    best_pick: findBestChoice(week, starters, 'picks'),
    best_ban: findBestChoice(week, starters, 'bans'),
    tavolen_picks: listPopular(week, 'picks'),
    tavolen_bans: listPopular(week, 'bans'),
  };
}
