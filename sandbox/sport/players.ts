import { createRandom } from '../random';
import { CURRENT_WEEK, SPORT } from './calendar';
import { COLLEGES, FIRST_NAMES, LAST_NAMES } from './names';
import { TEAMS } from './teams';
import type { Player } from './types';

/** A club's squad, the first choice of each position first. */
const SQUAD = { QB: 2, RB: 4, WR: 6, TE: 3, K: 1 };
const FREE_AGENTS = { QB: 6, RB: 16, WR: 22, TE: 8, K: 4 };

/** Height in inches and weight in pounds, each with its spread; the lowest shirt number and how many follow. */
const BUILDS: Record<string, { height: number; weight: number; numbers: [number, number] }> = {
  QB: { height: 74, weight: 215, numbers: [1, 18] },
  RB: { height: 70, weight: 208, numbers: [20, 29] },
  WR: { height: 72, weight: 196, numbers: [10, 79] },
  TE: { height: 76, weight: 246, numbers: [80, 19] },
  K: { height: 71, weight: 188, numbers: [1, 19] },
};

/** Players who also count at a second position. */
const SECOND_POSITIONS: Record<string, string> = { RB: 'WR', WR: 'RB', TE: 'WR' };

const INJURIES: { status: string; share: number; bodyPart: string; notes: string }[] = [
  { status: 'Questionable', share: 0.05, bodyPart: 'Ankle', notes: 'Limited in practice' },
  { status: 'Doubtful', share: 0.01, bodyPart: 'Hamstring', notes: 'Did not practice this week' },
  { status: 'Out', share: 0.03, bodyPart: 'Concussion', notes: 'Ruled out for this week' },
  { status: 'IR', share: 0.04, bodyPart: 'Knee', notes: 'Placed on injured reserve' },
  { status: 'PUP', share: 0.01, bodyPart: 'Achilles', notes: 'Has not practiced this season' },
  { status: 'Sus', share: 0.005, bodyPart: 'Undisclosed', notes: 'Suspended' },
];

/** The first week of the season that a player with this status misses. */
const MISSES_FROM_WEEK: Record<string, number> = {
  Out: CURRENT_WEEK,
  Sus: CURRENT_WEEK - 1,
  IR: CURRENT_WEEK - 5,
  PUP: 1,
};

export const fullName = (player: Player) => `${player.first_name} ${player.last_name}`;

export function isAvailable(player: Player, week: number): boolean {
  const firstMissed = MISSES_FROM_WEEK[player.injury_status ?? ''];
  return firstMissed === undefined || week < firstMissed;
}

function drawInjury(chance: number) {
  let threshold = 0;
  return INJURIES.find(({ share }) => {
    threshold += share;
    return chance < threshold;
  });
}

function createTeamDefense(team: string, name: string): Player {
  const words = name.split(' ');
  return {
    ...blank(team, 'DEF'),
    first_name: words.slice(0, -1).join(' '),
    last_name: words.at(-1) ?? name,
    team,
  };
}

function blank(playerId: string, position: string): Player {
  return {
    player_id: playerId,
    sport: SPORT,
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

/** About 600 players by id: the clubs' squads, their defences and some free agents. */
export function createPlayers(): Map<string, Player> {
  const random = createRandom('players');
  const upTo = (limit: number) => Math.floor(random() * limit);
  const takenNames = new Set<string>();
  const players: Player[] = [];
  let lastId = 4000;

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
    const build = BUILDS[position];
    const [firstName, lastName] = drawName();
    const yearsOfExperience = Math.floor(random() * random() * 14);
    const injury = isFit ? undefined : drawInjury(random());
    lastId += 1 + upTo(9);
    players.push({
      ...blank(String(lastId), position),
      first_name: firstName,
      last_name: lastName,
      fantasy_positions:
        SECOND_POSITIONS[position] && random() < 0.04
          ? [position, SECOND_POSITIONS[position]]
          : [position],
      team,
      number: build.numbers[0] + upTo(build.numbers[1]),
      age: 22 + yearsOfExperience + upTo(2),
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

  const addAll = (counts: Record<string, number>, team: string | null) => {
    for (const [position, count] of Object.entries(counts)) {
      // The last choice stays fit, so that a club can always field somebody.
      for (let left = count; left > 0; left -= 1) addPlayer(position, team, left === 1);
    }
  };

  for (const { team, name } of TEAMS) {
    addAll(SQUAD, team);
    players.push(createTeamDefense(team, name));
  }
  addAll(FREE_AGENTS, null);
  return new Map(players.map((player) => [player.player_id, player]));
}
