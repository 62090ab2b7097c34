import {
  drawPlayoffBrackets,
  getRoundWeeks,
  getSortedPlayoffSeedRostersInDivisions,
  getTopThreeBracketWinner,
  getTotalWeeksForLeague,
  isInPlayoffs,
  isPlacementMatch,
  PLAYOFF_SEED_TYPE,
  PLAYOFF_TYPE,
  type PlayoffBracketMatch,
} from '@/rules/playoffs';
import { roundToHundredths } from '../sport/stats';
import { shownPoints, standingsAfter } from './standings';
import type { League, LeagueState, Roster } from './types';

/** The week of the final; nothing for a league without playoffs. */
export function lastWeekOf({ sport, settings }: League): number | undefined {
  const { playoff_week_start: start, playoff_teams: teams, playoff_round_type: type } = settings;
  return start ? getTotalWeeksForLeague(sport, start, teams, type) : undefined;
}

/** By the table with the divisions' leaders first, unless the commissioner has set the seeds. */
export function seedTeams(state: LeagueState): number[] {
  const table = standingsAfter(state, state.league.settings.last_scored_leg).map(
    ({ roster_id }) => state.rosters.get(roster_id)!,
  );
  const rankOf = ({ settings }: Roster) => settings.rank || table.length + 1;
  return getSortedPlayoffSeedRostersInDivisions(table)
    .sort((first, second) => rankOf(first) - rankOf(second))
    .map(({ roster_id }) => roster_id);
}

/** Pairs the best team left with the worst one left, once all of a round's teams are known. */
function reseed(matches: PlayoffBracketMatch[], seeds: number[]): void {
  const sides = matches.flatMap(({ t1, t2, t1_from, t2_from }) => [
    { team: t1, from: t1_from },
    { team: t2, from: t2_from },
  ]);
  if (!sides.every(({ team }) => team)) return;
  sides.sort((first, second) => seeds.indexOf(first.team!) - seeds.indexOf(second.team!));
  for (const [index, match] of matches.entries()) {
    const [best, worst] = [sides[index], sides[sides.length - 1 - index]];
    Object.assign(match, {
      t1: best.team,
      t1_from: best.from,
      t2: worst.team,
      t2_from: worst.from,
    });
  }
}

/** Winner and loser once the round is over. Level on points, the better seed wins. */
function resultOf(state: LeagueState, { r, t1, t2 }: PlayoffBracketMatch, seeds: number[]) {
  const { settings, status } = state.league;
  const weeks = getRoundWeeks(settings, r);
  // The sport's season may end in the middle of a round.
  const decidingWeek = status === 'complete' ? weeks[0] : weeks.at(-1)!;
  if (!t1 || !t2 || decidingWeek > settings.last_scored_leg) return [];
  const pointsOf = (rosterId: number) =>
    roundToHundredths(
      weeks
        .flatMap((week) => state.legs.get(week)?.get(rosterId) ?? [])
        .reduce((sum, leg) => sum + shownPoints(leg), 0),
    );
  return [t1, t2].sort(
    (one, other) => pointsOf(other) - pointsOf(one) || seeds.indexOf(one) - seeds.indexOf(other),
  );
}

/** Puts teams in the place of a drawn bracket's seeds, and plays it as far as the league has come. */
function playBracket(
  state: LeagueState,
  matches: PlayoffBracketMatch[],
  seeds: number[],
  { losersMoveOn = false, isReseeded = false },
): PlayoffBracketMatch[] {
  const teamOf = (seed: number | null | undefined, from: PlayoffBracketMatch['t1_from']) => {
    const source = matches.find(({ m }) => m === (from?.w ?? from?.l));
    return (seed ? seeds[seed - 1] : source?.[from?.w ? 'w' : 'l']) ?? null;
  };
  for (const round of new Set(matches.map(({ r }) => r))) {
    const ofRound = matches.filter(({ r }) => r === round);
    for (const match of ofRound) {
      match.t1 = teamOf(match.t1, match.t1_from);
      match.t2 = teamOf(match.t2, match.t2_from);
    }
    const forTheTitle = ofRound.filter((match) => !isPlacementMatch(match));
    if (isReseeded && round > 1) reseed(forTheTitle, seeds);
    for (const match of ofRound) {
      const [winner = null, loser = null] = resultOf(state, match, seeds);
      [match.w, match.l] = losersMoveOn ? [loser, winner] : [winner, loser];
    }
  }
  return matches;
}

/** Both brackets as they stand; until the playoffs, as they would be if the season ended now. */
export function playoffBrackets(state: LeagueState) {
  const { settings } = state.league;
  if (!settings.playoff_week_start || !settings.last_scored_leg) {
    return { bracket: [], loserBracket: [] };
  }
  const seeds = (isInPlayoffs(settings) && state.playoffSeeds) || seedTeams(state);
  const { bracket, loserBracket } = drawPlayoffBrackets({
    ...settings,
    num_teams: seeds.length,
    playoff_teams: Math.min(settings.playoff_teams, seeds.length),
  });
  return {
    bracket: playBracket(state, bracket, seeds, {
      isReseeded: settings.playoff_seed_type === PLAYOFF_SEED_TYPE.RESEEDED,
    }),
    loserBracket: playBracket(state, loserBracket, seeds, {
      losersMoveOn: settings.playoff_type !== PLAYOFF_TYPE.CONSOLATION,
    }),
  };
}

/** Who meets whom in a week of the playoffs. A team with a bye, or out of them, has no matchup. */
export function playoffPairs(state: LeagueState, week: number): Roster[][] {
  const { bracket, loserBracket } = playoffBrackets(state);
  return [...bracket, ...loserBracket]
    .filter(({ r }) => getRoundWeeks(state.league.settings, r).includes(week))
    .map(({ t1, t2 }) => [t1, t2].flatMap((id) => state.rosters.get(id ?? 0) ?? []));
}

export const championOf = (state: LeagueState) =>
  getTopThreeBracketWinner(playoffBrackets(state).bracket).firstPlaceRosterId;

/** The winner of the final wears the crown, in the league's next season too. */
export function crownChampion(state: LeagueState): void {
  const champion = championOf(state);
  if (champion) state.league.metadata.latest_league_winner_roster_id = `${champion}`;
}
