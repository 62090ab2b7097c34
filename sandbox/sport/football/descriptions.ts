import { readGameClock } from '../game_clock';
import { counted } from '../news';
import type { GameView } from '../sport';
import type { Player, Stats } from '../types';
import { GAME_SECONDS, type Snap } from './simulate_game';
import { describeWeather } from './weather';

export const describeGame = ({ fixture, status }: GameView, latest: Snap | undefined) => ({
  home_team: fixture.home,
  away_team: fixture.away,
  home_score: latest?.homePoints ?? 0,
  away_score: latest?.awayPoints ?? 0,
  ...describeWeather(fixture),
  ...(status === 'in_game' && latest ? describeMoment(latest) : undefined),
});

function describeMoment(snap: Snap) {
  const { quarter, text } = readGameClock(snap.elapsed, GAME_SECONDS);
  return {
    quarter_num: quarter,
    quarter: String(quarter),
    time_remaining: text.padStart(5, '0'),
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

export const describePlay = (snap: Snap) => ({
  type: snap.type,
  description: snap.description,
  short_description: snap.description,
  is_scoring_play: snap.isScoring,
  ...readGameClock(snap.elapsed, GAME_SECONDS).fields,
  possession: snap.offense,
  opponent: snap.defense,
  team: snap.offense,
  ...fieldPosition(snap),
  yards_gained: snap.yardsGained,
  play_stats: snap.credits.map(([playerId, stats]) => ({ player_id: playerId, stats })),
});

const describeCatches = ({ rec = 0, rec_yd = 0 }) =>
  `caught ${rec} ${rec === 1 ? 'pass' : 'passes'} for ${counted(rec_yd, 'yard')}`;

const SUMMARIES: Record<string, (stats: Stats) => string> = {
  QB: ({ pass_yd = 0, pass_td = 0 }) =>
    `threw for ${counted(pass_yd, 'yard')} and ${counted(pass_td, 'touchdown')}`,
  RB: ({ rush_yd = 0, rush_att = 0 }) =>
    `ran for ${counted(rush_yd, 'yard')} in ${counted(rush_att, 'attempt')}`,
  WR: describeCatches,
  TE: describeCatches,
  K: ({ fgm = 0, xpm = 0 }) =>
    `made ${counted(fgm, 'field goal')} and ${counted(xpm, 'extra point')}`,
  DEF: ({ sack = 0, pts_allow = 0 }) =>
    `had ${counted(sack, 'sack')} and allowed ${counted(pts_allow, 'point')}`,
};

export const summarise = ({ position }: Player, stats: Stats) => SUMMARIES[position](stats);
