import { MATCHMAKING_JOIN_TYPE, type MatchmakingTags } from '@/rules/matchmaking';
import { DAY } from '../clock';
import type { World } from '../domain';
import { OPEN_LEAGUES } from '../leagues/seeds/neighbours';
import { SQUADS } from '../leagues/seeds/squads';
import { LEAGUE_SPORTS } from '../sport/sports';
import { saveLobby, savePreferences } from './state';

const SEEKERS = 12;

const WISHES: [message: string, tags: MatchmakingTags, highestDues: number][] = [
  ['Ten seasons in, and never a lineup left unset.', {}, 100],
  ['First season, and in search of a friendly bunch.', { type: ['redraft'] }, 25],
  ['I love a trade and answer within the hour.', { type: ['redraft', 'keeper', 'dynasty'] }, 75],
  ['In it for the long run.', { type: ['dynasty'] }, 200],
];

/** Ada's league with free teams. Strangers can find it too, as ben does. */
export const OWN_LEAGUE = 'Back Porch Bowl';

const LOBBIES = [
  ...OPEN_LEAGUES,
  {
    name: OWN_LEAGUE,
    joinType: 'REQUEST' as const,
    dues: 10,
    note: 'Friends from the porch. We draft together and grill afterwards.',
  },
  {
    name: SQUADS.inviting,
    joinType: 'JOIN' as const,
    dues: 0,
    note: 'Small stakes, big talk. Everybody shares their picks.',
  },
];

/**
 * The leagues with free teams have lobbies. Ben looks for a football league, and the last people of
 * the list for one in each sport.
 */
export function seedMatchmaking(world: World) {
  const created = world.setup.now - 7 * DAY;
  const leagues = [...world.leagues.values()].map(({ league }) => league);
  for (const { name, dues: commitment, note: message, joinType } of LOBBIES) {
    const leagueId = leagues.find((league) => league.name === name)?.league_id;
    // Without a market there are no squads.
    if (!leagueId) continue;
    const join_type = MATCHMAKING_JOIN_TYPE[joinType];
    saveLobby(world, leagueId, { is_open: true, join_type, commitment, message, created });
  }

  const [, ben] = world.people.values();
  const { key: sport, season, seasonType: season_type } = LEAGUE_SPORTS[0];
  savePreferences(world, ben.user_id, {
    sport,
    season,
    season_type,
    is_open: true,
    message: 'Always up for one more draft.',
    tags: { type: ['redraft', 'keeper'] },
    commitment_high: 75,
  });

  for (const [index, { user_id }] of [...world.people.values()].slice(-SEEKERS).entries()) {
    const [message, tags, commitment_high] = WISHES[index % WISHES.length];
    for (const { key: sport, season, seasonType: season_type } of LEAGUE_SPORTS) {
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
