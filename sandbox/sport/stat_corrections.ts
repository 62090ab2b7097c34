import { createRandom } from '../random';
import type { Season } from './season';

/** Player → statistic → its value before and after. */
type Corrections = Record<string, Record<string, [before: number, after: number]>>;

/** What statisticians change their minds about. */
const DOUBTFUL = ['rec_yd', 'rush_yd', 'pass_yd', 'sack', 'reb', 'ast', 'stl', 'blk'];
const SHARE_OF_PLAYERS = 0.06;
const LARGEST_MISTAKE = 4;

/** What has been corrected in a week since it was over: by a few units, for a few players. */
export function correctionsOf(season: Season, week: number): Corrections {
  const corrections: Corrections = {};
  if (week >= season.week) return corrections;
  const random = createRandom(`corrections ${season.sport.key} ${season.name} ${week}`);
  for (const playerId of season.players.keys()) {
    if (random() > SHARE_OF_PLAYERS) continue;
    const [game] = season.gamesOf(playerId, week);
    const stats = game && season.statsIn(game, playerId, 'stat');
    const keys = DOUBTFUL.filter((one) => stats?.[one]);
    if (!stats || keys.length === 0) continue;
    const key = keys[Math.floor(random() * keys.length)];
    const mistake = 1 + Math.floor(random() * LARGEST_MISTAKE);
    const before = random() < 0.5 ? stats[key] + mistake : Math.max(0, stats[key] - mistake);
    corrections[playerId] = { [key]: [before, stats[key]] };
  }
  return corrections;
}
