import type {
  HistoryHighScore,
  HistorySeasonData,
  HistoryStandingRow,
  LeagueHistoryReport,
} from '@/rules/history';
import { chatOf } from '../chat/state';
import type { World } from '../domain';
import { roundToHundredths } from '../sport/stats';
import { playoffBrackets } from './playoffs';
import { pointsInLeg } from './scoring';
import { shownPoints, standingsAfter } from './standings';
import { findLeague, isOwnedBy, snapshotsOf } from './state';
import type { LeagueState } from './types';

const HIGH_SCORES = 5;

const SUMMED = [
  'wins',
  'losses',
  'ties',
  'fpts',
  'fpts_against',
  'total_transactions',
  'total_messages',
] as const;

/** The league, then each season before it. */
function lineageOf(world: World, state: LeagueState): LeagueState[] {
  const { previous_league_id: id } = state.league;
  return [state, ...(id && world.leagues.has(id) ? lineageOf(world, findLeague(world, id)) : [])];
}

const nameOf = ({ league: { league_id, season } }: LeagueState) => ({ league_id, season });

function summarise(world: World, state: LeagueState): HistorySeasonData {
  const { messages } = chatOf(world, state.league.league_id);
  const standings = standingsAfter(state, state.league.settings.last_scored_leg).map((row) => {
    const { roster_id, wins, losses, ties } = row;
    const roster = state.rosters.get(roster_id)!;
    return {
      roster_id,
      wins,
      losses,
      ties,
      fpts: row.points,
      fpts_against: row.points_against,
      total_transactions: roster.settings.total_moves,
      total_messages: messages.filter(({ author_id }) => isOwnedBy(roster, author_id)).length,
    };
  });
  return { ...nameOf(state), standings, bracket: playoffBrackets(state).bracket };
}

function addUp(rows: HistoryStandingRow[]): HistoryStandingRow[] {
  const totals = new Map<number, HistoryStandingRow>();
  for (const row of rows) {
    const total = totals.get(row.roster_id) ?? { roster_id: row.roster_id };
    for (const field of SUMMED) {
      total[field] = roundToHundredths((total[field] ?? 0) + (row[field] ?? 0));
    }
    totals.set(row.roster_id, total);
  }
  return [...totals.values()];
}

const highest = <Entry extends HistoryHighScore>(entries: Entry[]) =>
  entries.sort((one, other) => other.score - one.score).slice(0, HIGH_SCORES);

function findHighScores(world: World, states: LeagueState[]) {
  const legs = states.flatMap((state) =>
    [...state.legs.values()]
      .flatMap((week) => [...week.values()])
      .map((leg) => ({
        state,
        leg,
        place: { roster_id: leg.roster_id, season: state.league.season, round: leg.round },
      })),
  );
  const starters = legs.flatMap(({ state, leg, place }) => {
    const pointsOf = pointsInLeg(world, state, leg);
    return leg.starters.map((id) => ({ ...place, id, score: roundToHundredths(pointsOf(id)) }));
  });
  return {
    weekly_high_scores: highest(
      legs.map(({ leg, place }) => ({ ...place, score: shownPoints(leg) })),
    ),
    player_high_scores: highest(starters).map(({ id, ...entry }) => ({
      ...entry,
      player: snapshotsOf(world, [id])[id],
    })),
  };
}

/** A season enters the history when it is complete. Teams are the same by their roster ids. */
export function historyOf(world: World, state: LeagueState): LeagueHistoryReport {
  const lineage = lineageOf(world, state);
  const finished = lineage.filter(({ league }) => league.status === 'complete');
  const seasons = finished.map((season) => summarise(world, season));
  return {
    lineage: lineage.map(nameOf),
    seasons,
    standings: addUp(seasons.flatMap(({ standings }) => standings)),
    ...findHighScores(world, finished),
  };
}
