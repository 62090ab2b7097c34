import type { LolWeeklyReport, PlayerEntry, WeeklyReport } from '@/rules/reports';
import { sumOf } from '@/utils/numbers';
import type { World } from '../domain';
import { seasonOf } from '../sport/sports';
import { fantasyPoints, roundToHundredths } from '../sport/stats';
import type { Player } from '../sport/types';
import { championAwards, type PlayedWeek } from './champion_awards';
import { countedGame, pointsIn } from './scoring';
import { shownPoints, standingsAfter, streakOf } from './standings';
import { matchupOf } from './state';
import type { LeagueState, MatchupLeg } from './types';

declare module '../domain' {
  interface Happenings {
    /** A week's report has been written anew, after a correction of its scores or of earlier ones. */
    report_revised: { state: LeagueState; report: LeagueReport };
  }
}

export type LeagueReport = WeeklyReport | LolWeeklyReport;
type SharedAwards = Omit<WeeklyReport, 'stars'>;

const ranked = <Item>(items: Item[], measure: (item: Item) => number) =>
  items.toSorted((one, other) => measure(other) - measure(one));

function teamAwards({ world, state, week, legs }: PlayedWeek): SharedAwards {
  const scoreOf = (leg: MatchupLeg) => ({ roster_id: leg.roster_id, points: shownPoints(leg) });
  const byScore = ranked(legs, shownPoints);
  const scorers = byScore.map(scoreOf);
  // Of two perfect lineups the one with more points is the better.
  const managers = ranked(byScore, (leg) => leg.points / (leg.max_points || 1)).map(
    ({ roster_id, points, max_points }) => ({ roster_id, points, max_points }),
  );
  const expectations = legs.map((leg) => {
    const expected = leg.starters.map(pointsIn(world, state, week, 'proj', leg.starters_games));
    return { ...scoreOf(leg), proj_points: roundToHundredths(sumOf(expected)) };
  });
  const achievers = ranked(expectations, ({ points, proj_points }) => points - proj_points);
  return {
    top_scorers: scorers.slice(0, 3),
    highest_scorer: scorers.at(0),
    lowest_scorer: scorers.at(-1),
    overachiever: achievers.at(0),
    underachiever: achievers.at(-1),
    // In best ball nobody sets a lineup.
    ...(!state.league.settings.best_ball && {
      best_manager: managers.at(0),
      worst_manager: managers.at(-1),
    }),
  };
}

function matchupAwards({ state, week, legs }: PlayedWeek): SharedAwards {
  const pairs = legs.flatMap((leg) =>
    matchupOf(state, week, leg.roster_id)
      .slice(1)
      .map((opponent) => ({
        roster_id_1: leg.roster_id,
        points_1: shownPoints(leg),
        roster_id_2: opponent.roster_id,
        points_2: shownPoints(opponent),
      })),
  );
  const byPoints = ranked(pairs, ({ points_1 }) => points_1);
  const wins = byPoints.filter(({ points_1, points_2 }) => points_1 > points_2);
  const byMargin = ranked(wins, ({ points_1, points_2 }) => points_1 - points_2);
  return {
    highest_loser: byPoints.find(({ points_1, points_2 }) => points_1 < points_2),
    lowest_winner: wins.at(-1),
    blowout: byMargin.at(0),
    nailbiter: byMargin.at(-1),
  };
}

/** Position → the entry with the most points; a later entry of a map replaces an earlier one. */
const bestByPosition = <Entry extends { points: number }>(entries: [Player, Entry][]) =>
  Object.fromEntries(
    ranked(entries, ([, { points }]) => -points).map(([{ position }, entry]) => [position, entry]),
  );

const namesOf = ({ player_id, first_name, last_name, team }: Player) => ({
  player_id,
  first_name,
  last_name,
  team,
});

function bestPlayers(
  { world, state, season, week, legs }: PlayedWeek,
  listIds: (leg: MatchupLeg) => string[],
) {
  const entriesOf = (leg: MatchupLeg) => {
    const pointsOf = pointsIn(world, state, week, 'stat', leg.starters_games);
    return listIds(leg).flatMap((id): [Player, PlayerEntry & { points: number }][] => {
      const player = season.players.get(id);
      const game = countedGame(season, state, week, id, leg.starters_games);
      if (!player || !game || !season.statsIn(game, id, 'stat')) return [];
      const { home, away } = game.fixture;
      const team = season.teamIn(game, player) ?? undefined;
      const sides = { team, opponent: team === home ? away : home };
      const { key: sport } = season.sport;
      const place =
        sport === 'nfl'
          ? { stats: { ...sides, sport, season: season.name, week } }
          : { ...sides, home_team: home };
      const entry = { player: namesOf(player), roster_id: leg.roster_id, points: pointsOf(id) };
      return [[player, { ...entry, ...place }]];
    });
  };
  return bestByPosition(legs.flatMap(entriesOf));
}

/** Judged by their games of the week. */
function bestFreeAgents({ state, season, week, legs }: PlayedWeek) {
  const teams = [...legs, ...state.rosters.values()];
  const owned = new Set(teams.flatMap(({ players }) => players));
  const free = [...season.players.values()].filter(({ player_id }) => !owned.has(player_id));
  return bestByPosition(
    free.map((player) => {
      const { player_id: id, position, fantasy_positions } = player;
      const scores = season
        .gamesOf(id, week)
        .map((game) => season.statsIn(game, id, 'stat'))
        .filter((stats) => stats !== undefined)
        .map((stats) => fantasyPoints(stats, state.league.scoring_settings));
      const points = roundToHundredths(sumOf(scores) / (scores.length || 1));
      return [player, { ...namesOf(player), position, fantasy_positions, points }];
    }),
  );
}

const EXTRAS: Partial<Record<string, (week: PlayedWeek) => WeeklyReport>> = {
  nfl: (week) => ({
    bench: bestPlayers(week, (leg) => leg.players.filter((id) => !leg.starters.includes(id))),
  }),
  nba: (week) => ({ top_free_agents: bestFreeAgents(week) }),
};

function writeReport(week: PlayedWeek): LeagueReport {
  const { state } = week;
  const owners = [...state.rosters.values()].flatMap(({ roster_id, owner_id }) => {
    const member = state.members.get(owner_id ?? '');
    if (!member) return [];
    const { user_id, display_name, avatar, metadata } = member;
    const team = { team_name: metadata.team_name, avatar: metadata.avatar };
    return [[roster_id, { user_id, display_name, avatar, metadata: team }]];
  });
  const report = {
    week: week.week,
    roster_user_map: Object.fromEntries(owners),
    ...teamAwards(week),
    ...matchupAwards(week),
    standings: standingsAfter(state, week.week).map((row) => {
      const { roster_id, wins, losses, ties, points, points_against } = row;
      return {
        roster_id,
        wins,
        losses,
        ties,
        points,
        points_against,
        streak: streakOf(row.record),
      };
    }),
  };
  if (week.season.sport.countsEveryGame) return { ...report, ...championAwards(week) };
  const stars = bestPlayers(week, ({ starters }) => starters);
  return { ...report, stars, ...EXTRAS[state.league.sport]?.(week) };
}

/** The report of a week that has been scored. It is written when first needed. */
export function reportOf(world: World, state: LeagueState, week: number): LeagueReport | undefined {
  const season = seasonOf(world, state.league);
  const legs = [...(state.legs.get(week)?.values() ?? [])];
  const isScored = week <= state.league.settings.last_scored_leg;
  if (!season || !isScored || legs.length === 0) return undefined;
  state.reports ??= new Map();
  const report = state.reports.get(week) ?? writeReport({ world, state, season, week, legs });
  state.reports.set(week, report);
  return report;
}

/** A corrected week shows in its own report and in the tables of all later ones. The names stay. */
export function reviseReports(world: World, state: LeagueState, fromWeek: number): void {
  for (const [week, { roster_user_map }] of [...(state.reports ?? [])]) {
    if (week < fromWeek) continue;
    state.reports?.delete(week);
    const report = reportOf(world, state, week);
    if (!report) continue;
    report.roster_user_map = roster_user_map;
    world.tell('report_revised', { state, report });
  }
}
