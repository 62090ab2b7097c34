import { hasStarted } from '@/rules/games/game_data';
import { counted } from '@/utils/text';
import { fullName } from '../players';
import type { GameView } from '../sport';
import type { Player, Stats } from '../types';
import type { IceEvent } from './simulate_game';

const readClock = ({ secondsLeft }: IceEvent) =>
  `${Math.floor(secondsLeft / 60)}:${String(secondsLeft % 60).padStart(2, '0')}`;

export function describeGame({ fixture, status, scoring }: GameView, latest: IceEvent | undefined) {
  const side = (team: string, score = 0, goals: number[]) => ({
    team,
    score,
    scoring: goals.map((points) => ({ points })),
  });
  return {
    home_team: side(fixture.home, latest?.homePoints, scoring.home),
    away_team: side(fixture.away, latest?.awayPoints, scoring.away),
    ...(hasStarted({ status }) && latest && { period: latest.period, clock: readClock(latest) }),
  };
}

const TEXTS: Record<string, (name: string, others: string[]) => string> = {
  lineup: (team) => `${team} takes the ice`,
  endperiod: () => 'The period is over',
  goal: (name, helpers) =>
    `${name} scores, ${helpers.length > 0 ? `assisted by ${helpers.join(' and ')}` : 'unassisted'}`,
  shotsaved: (name, [goalie]) => `${name} shoots, saved by ${goalie}`,
  shotblocked: (name, [blocker]) => `${name} shoots, blocked by ${blocker}`,
  hit: (name) => `${name} lands a hit`,
  penalty: (name) => `${name} goes to the box for two minutes`,
  shootoutgoal: (name) => `${name} scores in the shootout`,
  shootoutmiss: (name) => `${name} misses in the shootout`,
  endshootout: (team) => `${team} wins the shootout`,
};

export const describePlay = (event: IceEvent) => ({
  type: event.type,
  description: TEXTS[event.type](
    event.player ? fullName(event.player) : event.team,
    event.others.map(fullName),
  ),
  is_scoring_play: event.type === 'goal',
  team: event.team,
  quarter_name: String(event.period),
  clock: readClock(event),
  time_remaining_minutes: Math.floor(event.secondsLeft / 60),
  time_remaining_seconds: event.secondsLeft % 60,
  play_stats: event.credits.map(([playerId, stats]) => ({ player_id: playerId, stats })),
});

export const summarise = ({ position }: Player, stats: Stats) => {
  const {
    goals = 0,
    assists = 0,
    goalie_saves: saves = 0,
    goalie_goals_against: missed = 0,
  } = stats;
  return position === 'G'
    ? `made ${counted(saves, 'save')} and allowed ${counted(missed, 'goal')}`
    : `had ${counted(goals, 'goal')} and ${counted(assists, 'assist')}`;
};
