// What the server answers to somebody with so many leagues, in a sport of so many players.
import type { LeagueWithTeams } from '@/state/league';
import type { Player, PlayerStatLine, StatCategory } from '@/state/player';
import type { Game } from '@/state/score';

/**
 * Both counts may be chosen freely, but makeLeague takes its squads from the player indexes 0 to
 * 191, whatever `players` says. With fewer than 192 players the rosters name ids that the
 * `players` answer lacks.
 */
export interface UserSize {
  leagues: number;
  players: number;
}

export const SEASON = { sport: 'nfl', season: '2026', season_type: 'regular' };
export const WEEK = 9;

/**
 * CLUBS is even because two clubs meet in each game: 32 clubs make 16 games a week. TEAMS times
 * ON_A_ROSTER, 12 × 16 = 192, is how many players one league uses up.
 */
const [WEEKS, CLUBS, TEAMS, ON_A_ROSTER] = [18, 32, 12, 16];
const POSITIONS = ['QB', 'RB', 'WR', 'TE'];
const STATISTICS =
  'gp off_snp tm_off_snp rush_att rush_yd rush_td rec rec_tgt rec_yd rec_td pts_std pts_half_ppr pts_ppr rank_std rank_ppr pos_rank_std pos_rank_ppr';

/**
 * Hands `make` the index alone, so a maker with optional further parameters keeps their defaults.
 */
const count = <Item>(length: number, make: (index: number) => Item) =>
  Array.from({ length }, (_, index) => make(index));

/**
 * The index decides every field, so separate calls for one index agree on id, club and position
 * wherever the player turns up. Index 5 gives id '4015', position RB and club C5.
 */
const makePlayer = (index: number): Player => ({
  player_id: String(4000 + 3 * index),
  sport: SEASON.sport,
  first_name: `Jordan ${index % 200}`,
  last_name: `Vale ${index}`,
  position: POSITIONS[index % 4],
  fantasy_positions: [POSITIONS[index % 4]],
  team: `C${index % CLUBS}`,
  number: index % 99,
  age: 22 + (index % 12),
  height: '72',
  weight: '205',
  years_exp: index % 12,
  college: 'Fairhaven',
  status: 'Active',
  active: true,
  metadata: {},
});

/** A line differs from the same player's of any other `moment`. */
export function makeLine(index: number, category: StatCategory, moment = 0): PlayerStatLine {
  const player = makePlayer(index);
  // The first key has place 0 and so equals `moment`. For index 10, the fifth key gives 10 × 4 %
  // 97 = 40, or 45 at moment 5.
  const stats = STATISTICS.split(' ').map((key, place) => [key, ((index * place) % 97) + moment]);
  return {
    ...SEASON,
    week: WEEK,
    category,
    player_id: player.player_id,
    player,
    game_id: `${WEEK}_${Math.floor((index % CLUBS) / 2)}`,
    date: '2026-11-08',
    team: player.team,
    opponent: 'C0',
    company: 'sandbox',
    stats: Object.fromEntries(stats),
  };
}

/**
 * Game `place` is played by clubs 2 × place and 2 × place + 1, which is the pairing that
 * makeLine's game_id counts on. A player of C5 has game 9_2, where C4 is at home to C5.
 */
export const makeGame = (week: number, place: number, moment = 0): Game => ({
  ...SEASON,
  week,
  game_id: `${week}_${place}`,
  date: '2026-11-08',
  status: week === WEEK ? 'in_game' : 'complete',
  start_time: 1_794_000_000_000,
  last_updated: moment,
  metadata: {
    home_team: `C${2 * place}`,
    away_team: `C${2 * place + 1}`,
    home_score: moment,
    away_score: 7,
    quarter: '2',
    time_remaining: '07:30',
  },
});

/** Every league has the same good players, each on other rosters. */
function makeLeague(place: number): LeagueWithTeams {
  const league_id = `10000000000000${1000 + place}`;
  // Each league takes the next twelve numbers, so no user sits in two leagues: team 3 of league 2
  // ends in 1000 + 24 + 3 = 1027.
  const userId = (team: number) => `20000000000000${1000 + TEAMS * place + team}`;
  const rosters = count(TEAMS, (team) => {
    // Each round deals twelve neighbouring players, one to a team, so nobody is on two rosters of
    // a league. The league's place shifts the deal: team 11 of league 1 gets 0, 12, 24 and so on,
    // which team 0 has in league 0.
    const squad = count(ON_A_ROSTER, (round) =>
      makePlayer(TEAMS * round + ((team + place) % TEAMS)),
    );
    const players = squad.map(({ player_id }) => player_id);
    return {
      league_id,
      roster_id: team + 1,
      owner_id: userId(team),
      players,
      starters: players.slice(0, 9),
      player_map: Object.fromEntries(squad.map((player) => [player.player_id, player])),
      settings: { wins: team % 8, losses: 8 - (team % 8), fpts: 900 + team },
    };
  });
  return {
    ...SEASON,
    league_id,
    name: `League ${place}`,
    status: 'in_season',
    total_rosters: TEAMS,
    roster_positions: [...POSITIONS, ...POSITIONS, 'FLEX'],
    settings: { leg: WEEK },
    scoring_settings: { rush_yd: 0.1, rec: 1, rec_yd: 0.1 },
    users: count(TEAMS, (team) => ({
      league_id,
      user_id: userId(team),
      display_name: `Ada ${team}`,
    })),
    rosters,
  };
}

/**
 * Weeks count from 1, and 18 weeks of 16 games make 288 games in one flat list.
 */
export const makeAnswers = (size: UserSize) => ({
  leagues: count(size.leagues, makeLeague),
  players: Object.fromEntries(count(size.players, makePlayer).map((one) => [one.player_id, one])),
  stat: count(size.players, (index) => makeLine(index, 'stat')),
  proj: count(size.players, (index) => makeLine(index, 'proj')),
  games: count(WEEKS, (week) => count(CLUBS / 2, (place) => makeGame(week + 1, place))).flat(),
});
