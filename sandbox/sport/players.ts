import { isCollege } from '@/constants/sports';
import { createRandom } from '../random';
import { COLLEGES, FIRST_NAMES, LAST_NAMES } from './names';
import type { Sport } from './sport';
import type { Player } from './types';

export interface Position {
  /** How many a club has, and how many have no club. */
  inSquad: number;
  free: number;
  /** In inches and pounds. */
  height: number;
  weight: number;
  /** The lowest shirt number, and how many follow. */
  numbers: [number, number];
  /** Where some of them also count, and how many do. */
  second?: [position: string, share: number];
}

const INJURIES: { status: string; share: number; bodyPart: string; notes: string }[] = [
  { status: 'Questionable', share: 0.05, bodyPart: 'Ankle', notes: 'Limited in practice' },
  { status: 'Doubtful', share: 0.01, bodyPart: 'Hamstring', notes: 'Did not practice this week' },
  { status: 'Out', share: 0.03, bodyPart: 'Concussion', notes: 'Ruled out for this week' },
  { status: 'IR', share: 0.04, bodyPart: 'Knee', notes: 'Placed on injured reserve' },
  { status: 'PUP', share: 0.01, bodyPart: 'Achilles', notes: 'Has not practiced this season' },
  { status: 'Sus', share: 0.005, bodyPart: 'Undisclosed', notes: 'Suspended' },
];

/** The first week that a player with this status misses, counted from the world's beginning. */
const MISSES_FROM_WEEK: Record<string, number> = { Out: 0, Sus: -1, IR: -5, PUP: -99 };

export const fullName = (player: Player) => `${player.first_name} ${player.last_name}`;

export function isAvailable(player: Player, weeksAway: number): boolean {
  const firstMissed = MISSES_FROM_WEEK[player.injury_status ?? ''];
  return firstMissed === undefined || weeksAway < firstMissed;
}

const CREATED = new Map<Sport, readonly Player[]>();

/** A sport's players as they were made, the same in every world. Seasons hold copies. */
export function playersOf(sport: Sport): readonly Player[] {
  const players = CREATED.get(sport) ?? sport.createPlayers();
  CREATED.set(sport, players);
  return players;
}

const IDS = new Map<Sport, Set<string>>();

export function hasPlayer(sport: Sport, playerId: string): boolean {
  const ids = IDS.get(sport) ?? new Set(playersOf(sport).map(({ player_id }) => player_id));
  IDS.set(sport, ids);
  return ids.has(playerId);
}

function drawInjury(chance: number) {
  let threshold = 0;
  return INJURIES.find(({ share }) => {
    threshold += share;
    return chance < threshold;
  });
}

export function blankPlayer(sport: string, playerId: string, position: string): Player {
  return {
    player_id: playerId,
    sport,
    first_name: '',
    last_name: '',
    position,
    fantasy_positions: [position],
    team: null,
    number: null,
    age: null,
    height: null,
    weight: null,
    years_exp: 0,
    college: null,
    status: 'Active',
    active: true,
    injury_status: null,
    injury_start_date: null,
    injury_notes: null,
    injury_body_part: null,
    metadata: {},
  };
}

interface PlayerPlan {
  sport: string;
  /** Decides the names, builds and injuries. */
  luck: string;
  /** Ids count up from here, by less than ten a player. */
  firstId: number;
  teams: readonly { team: string }[];
  positions: Record<string, Position>;
}

/** Made-up people: the clubs' squads, the first choice of each position first, and free agents. */
export function makeUpPlayers({ sport, luck, firstId, teams, positions }: PlayerPlan): Player[] {
  const random = createRandom(luck);
  const upTo = (limit: number) => Math.floor(random() * limit);
  const career = isCollege(sport) ? { from: 18, years: 4 } : { from: 22, years: 14 };
  const takenNames = new Set<string>();
  const players: Player[] = [];
  let lastId = firstId;

  const drawName = (): [string, string] => {
    const name: [string, string] = [
      FIRST_NAMES[upTo(FIRST_NAMES.length)],
      LAST_NAMES[upTo(LAST_NAMES.length)],
    ];
    if (takenNames.has(name.join(' '))) return drawName();
    takenNames.add(name.join(' '));
    return name;
  };

  const addPlayer = (position: string, team: string | null, isFit: boolean) => {
    const build = positions[position];
    const [firstName, lastName] = drawName();
    const yearsOfExperience = Math.floor(random() * random() * career.years);
    const injury = isFit ? undefined : drawInjury(random());
    lastId += 1 + upTo(9);
    players.push({
      ...blankPlayer(sport, String(lastId), position),
      first_name: firstName,
      last_name: lastName,
      fantasy_positions:
        build.second && random() < build.second[1] ? [position, build.second[0]] : [position],
      team,
      number: build.numbers[0] + upTo(build.numbers[1]),
      age: career.from + yearsOfExperience + upTo(2),
      height: String(build.height - 2 + upTo(5)),
      weight: String(build.weight - 10 + upTo(21)),
      years_exp: yearsOfExperience,
      college: COLLEGES[upTo(COLLEGES.length)],
      status: injury?.status === 'IR' ? 'Injured Reserve' : 'Active',
      injury_status: injury?.status ?? null,
      injury_notes: injury?.notes ?? null,
      injury_body_part: injury?.bodyPart ?? null,
    });
  };

  for (const team of [...teams.map((club) => club.team), null]) {
    for (const [position, { inSquad, free }] of Object.entries(positions)) {
      // The last choice stays fit, so that a club can always field somebody.
      for (let left = team ? inSquad : free; left > 0; left -= 1)
        addPlayer(position, team, left === 1);
    }
  }
  return players;
}
