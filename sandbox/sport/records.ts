import { GAME_DURATION, GAME_SECONDS, SEASON, SEASON_TYPE, SPORT } from './calendar';
import type { ScriptedGame } from './season';
import type { Game, Snap } from './types';

export function toGameRecord({ fixture, snaps, shown, status, lastUpdated }: ScriptedGame): Game {
  const latest = snaps[shown - 1];
  const isRunning = status === 'in_game';
  return {
    game_id: fixture.gameId,
    sport: SPORT,
    season: SEASON,
    season_type: SEASON_TYPE,
    week: fixture.week,
    date: fixture.date,
    start_time: fixture.startTime,
    status,
    last_updated: lastUpdated,
    metadata: {
      home_team: fixture.home,
      away_team: fixture.away,
      home_score: latest?.homePoints ?? 0,
      away_score: latest?.awayPoints ?? 0,
      has_started: status !== 'pre_game',
      is_in_progress: isRunning,
      is_over: status === 'complete',
      ...(isRunning && latest ? describeMoment(latest) : undefined),
    },
  };
}

function clockOf({ elapsed }: Snap) {
  const quarter = Math.min(4, Math.floor(elapsed / 900) + 1);
  const left = Math.max(0, Math.round(quarter * 900 - elapsed));
  return { quarter, minutes: Math.floor(left / 60), seconds: left % 60 };
}

function describeMoment(snap: Snap) {
  const { quarter, minutes, seconds } = clockOf(snap);
  return {
    quarter_num: quarter,
    quarter: String(quarter),
    time_remaining: `${String(minutes).padStart(2, '0')}:${String(seconds).padStart(2, '0')}`,
    possession: snap.offense,
    red_zone: snap.yardsToGoal <= 20,
    ...fieldPosition(snap),
  };
}

const fieldPosition = ({ down, distance, yardsToGoal, offense, defense }: Snap) => ({
  down,
  distance,
  yard_line: Math.min(yardsToGoal, 100 - yardsToGoal),
  yard_line_territory: yardsToGoal > 50 ? offense : defense,
});

/** The plays of a game up to now, the latest first. */
export function toPlayRecords({ fixture, snaps, shown }: ScriptedGame) {
  return snaps
    .slice(0, shown)
    .map((snap, index) => {
      const { quarter, minutes, seconds } = clockOf(snap);
      return {
        play_id: `${fixture.gameId}${String(index + 1).padStart(4, '0')}`,
        sequence: index + 1,
        sport: SPORT,
        season_type: SEASON_TYPE,
        season: SEASON,
        week: fixture.week,
        game_id: fixture.gameId,
        time: fixture.startTime + (snap.elapsed / GAME_SECONDS) * GAME_DURATION,
        metadata: {
          type: snap.type,
          description: snap.description,
          short_description: snap.description,
          is_scoring_play: snap.isScoring,
          quarter_name: String(quarter),
          time_remaining_minutes: minutes,
          time_remaining_seconds: seconds,
          possession: snap.offense,
          opponent: snap.defense,
          team: snap.offense,
          home_points: snap.homePoints,
          away_points: snap.awayPoints,
          ...fieldPosition(snap),
          yards_gained: snap.yardsGained,
        },
      };
    })
    .reverse();
}
