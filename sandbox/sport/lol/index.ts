import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { counted } from '@/utils/text';
import { hashText } from '../../random';
import { makeUpPlayers } from '../players';
import type { Box, Sport, Team } from '../sport';
import { ROLES } from './champions';
import { GAME_DURATION, planPlayoffWeek, planRegularWeek } from './schedule';
import { GAME_SECONDS, type RiftEvent, simulateGame } from './simulate_game';

const SCORING = {
  pick_bonus: 1.5,
  ban_penalty: 0.5,
  kill: 3,
  death: -1,
  assist: 2,
  cs: 0.01,
  cs15: 2,
  lsk: 1,
  fb: 1,
  sdb: 3,
  fdk: 2,
  fbk: 3,
  ft: 2,
  fed: 4,
};

const FAST_FIVE = { ff_top: 5, ff_jun: 5, ff_mid: 5, ff_adc: 5, ff_sup: 5 };

const COLORS =
  '#C2452D #1F8A70 #2B6CB0 #A1309B #C98A1B #33475B #6F4FA3 #9C2542 #4B6B2F #8A4B2A'.split(' ');

/** A team's code is the first letters of its name. */
const listTeams = (names: string): Team[] =>
  names.split(', ').map((name, index) => ({
    team: name.slice(0, 3).toUpperCase(),
    name,
    color: COLORS[index],
  }));

const GAMER = {
  inSquad: 2,
  free: 1,
  height: 69,
  weight: 155,
  numbers: [1, 98] as [number, number],
};

/** Of the two players of a role, the one who has reached its goal sooner leads the Fast Five. */
function markFastFive(box: Box): void {
  for (const key of ROLES.map((role) => `ff_${role.toLowerCase()}`)) {
    const time = `${key}_time`;
    const [first] = [...box.values()]
      .filter((stats) => stats[time])
      .sort((a, b) => a[time] - b[time]);
    if (first) first[key] = 1;
  }
}

type Format = Pick<Sport, 'seasonType' | 'weeks' | 'usualWeek' | 'playoffWeek' | 'planWeek'>;

const competition = (
  key: string,
  firstId: number,
  teams: readonly Team[],
  format: Format,
): Sport<RiftEvent> => ({
  key,
  season: '2026-spring',
  teams,
  ...format,
  createPlayers: () =>
    makeUpPlayers({
      sport: key,
      luck: `${key} players`,
      firstId,
      teams,
      positions: Object.fromEntries(ROLES.map((role) => [role, GAMER])),
    }).map((player) => {
      const username = `${player.last_name.slice(0, 6)}${hashText(player.player_id) % 100}`;
      return { ...player, college: null, metadata: { username } };
    }),

  hasSeveralGamesAWeek: true,
  countsEveryGame: true,
  gameDuration: GAME_DURATION,
  gameSeconds: GAME_SECONDS,
  play: simulateGame,
  completeBox: markFastFive,
  describeGame: ({ fixture, status }, latest) => ({
    home_team: { team: fixture.home, points: latest?.homePoints ?? 0 },
    away_team: { team: fixture.away, points: latest?.awayPoints ?? 0 },
    hero_map: latest?.heroMap,
    winner_team: status === 'complete' ? fixture.winner : undefined,
  }),
  describePlay: ({ description }) => ({ description }),
  summarise: (_player, { kill = 0, death = 0, assist = 0 }) =>
    `had ${counted(kill, 'kill')}, ${counted(death, 'death')} and ${counted(assist, 'assist')}`,

  scorings: { std: key === 'lcs' ? { ...SCORING, ...FAST_FIVE } : SCORING },
  draftOrders: { season: { std: (stats) => stats.pts_std }, week: {} },
});

function inSeason(key: string, firstId: number, bestOf: number, names: string) {
  const teams = listTeams(names);
  const planWeek = planRegularWeek(key, teams, bestOf);
  // As many as a new league plays.
  const weeks = getFantasyNumWeeksForSport(key)!;
  const format = { seasonType: 'regular', weeks, usualWeek: 4, playoffWeek: 9, planWeek };
  return competition(key, firstId, teams, format);
}

function inPlayoffs(key: string, firstId: number, names: string) {
  const teams = listTeams(names).map((team, place) => ({
    ...team,
    record: { w: 14 - place, l: 4 + place },
  }));
  const planWeek = planPlayoffWeek(key, teams);
  const weeks = { weeks: 4, usualWeek: 1, playoffWeek: 3 };
  return competition(key, firstId, teams, { seasonType: 'post', ...weeks, planWeek });
}

/** League of Legends: one competition of single games, one of series, and one in its playoffs. */
export const LOL_COMPETITIONS = [
  inSeason(
    'lcs',
    200_000,
    1,
    'Moon Shift, Copper Wolves, Static Bloom, Harbor Nine, Red Orbit, Paper Tigers, Low Tide, Glass Cannon, Pine Lantern, Night Bus',
  ),
  inSeason(
    'lck',
    201_000,
    3,
    'Jade Circuit, Morning Calm, Iron Magpies, Blue Lantern, Seven Peaks, White Noise, Tiger Moth, Quiet Storm, Paper Cranes, Amber Harbor',
  ),
  inPlayoffs(
    'lec',
    202_000,
    'Alpine Echo, North Ferry, Velvet Knights, Old Town Owls, Baltic Sparks, Midnight Tram, Salt Rockets, Canal Street, Lighthouse Five, Winter Garden',
  ),
  inSeason(
    'vcs',
    203_000,
    3,
    'River Lanterns, Monsoon Drive, Lotus Gate, Silver Carp, Night Market, Rice Terrace, Golden Buffalo, Harbor Kites',
  ),
  inSeason(
    'cblol',
    204_000,
    1,
    'Green Macaws, Carnival Five, Southern Star, Jungle Rumour, Coral Bay, Concrete Samba, Twin Rivers, Midnight Sun',
  ),
];
