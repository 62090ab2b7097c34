import { MATCHMAKING_JOIN_TYPE, type MatchmakingTags } from '@/rules/matchmaking';
import { DAY } from '../clock';
import type { World } from '../domain';
import { OPEN_LEAGUES } from '../leagues/seeds/neighbours';
import { SPORTS } from '../sport/sports';
import { saveLobby, savePreferences } from './state';

const SEEKERS = 12;

const WISHES: [message: string, tags: MatchmakingTags, highestDues: number][] = [
  ['Ten seasons in, and I set my lineup every week.', {}, 100],
  ['First season! Looking for a friendly bunch.', { type: ['redraft'] }, 25],
  ['I love a trade and answer within the hour.', { type: ['redraft', 'keeper', 'dynasty'] }, 75],
  ['In it for the long run.', { type: ['dynasty'] }, 200],
];

/** The open leagues have lobbies, and the last people of the list look for a league in each sport. */
export function seedMatchmaking(world: World) {
  const created = world.setup.now - 7 * DAY;
  for (const { league } of world.leagues.values()) {
    const seed = OPEN_LEAGUES.find(({ name }) => name === league.name);
    if (!seed) continue;
    const { dues: commitment, note: message, joinType } = seed;
    const join_type = MATCHMAKING_JOIN_TYPE[joinType];
    saveLobby(world, league.league_id, { is_open: true, join_type, commitment, message, created });
  }

  for (const [index, { user_id }] of [...world.people.values()].slice(-SEEKERS).entries()) {
    const [message, tags, commitment_high] = WISHES[index % WISHES.length];
    for (const { key: sport, season, seasonType: season_type } of SPORTS) {
      savePreferences(world, user_id, {
        sport,
        season,
        season_type,
        is_open: true,
        message,
        tags,
        commitment_high,
      });
    }
  }
}
