import { chooseByWeight, hashText } from '../../random';
import type { Moment, Side } from '../sport';
import type { Player, Stats } from '../types';

export const GAME_SECONDS = 3600;
const PERIOD_SECONDS = 1200;
const OVERTIME_SECONDS = 300;
const PENALTY_SECONDS = 120;
const OVERTIME = 4;
const SHOOTOUT = 5;

/** Something that happened on the ice. Its text is put together only when somebody reads it. */
export interface IceEvent extends Moment {
  type: string;
  team: string;
  /** 1 to 3, then overtime and the shootout. */
  period: number;
  /** Left of the period. */
  secondsLeft: number;
  player?: Player;
  /** Who assisted, blocked or saved. */
  others: Player[];
}

interface Club {
  team: string;
  skaters: Player[];
  goalie: Player;
  goals: number;
  /** Until when it has a man more. */
  advantageUntil: number;
}

/** How often a position shoots, sets up a goal, and blocks or hits. */
const SKILLS: Record<string, [shots: number, assists: number, defense: number]> = {
  C: [1.1, 1.4, 0.7],
  LW: [1.2, 1, 0.7],
  RW: [1.2, 1, 0.7],
  D: [0.55, 0.8, 1.5],
};

/** The first line is on the ice more often than the fourth. */
const LINES = [1, 0.8, 0.55, 0.35];
const DRESSED: Record<string, number> = { C: 4, LW: 4, RW: 4, D: 6 };

function createClub({ team, players }: Side): Club {
  const at = (position: string) => players.filter((player) => player.position === position);
  return {
    team,
    skaters: Object.entries(DRESSED).flatMap(([position, count]) => at(position).slice(0, count)),
    goalie: at('G')[0],
    goals: 0,
    advantageUntil: 0,
  };
}

/** Plays a whole game out. Level after three periods, it goes on for five minutes, then to a shootout. */
export function simulateGame(homeSide: Side, awaySide: Side, random: () => number): IceEvent[] {
  const [home, away] = [createClub(homeSide), createClub(awaySide)];
  const events: IceEvent[] = [];
  let clock = 0;
  let period = 1;

  const usage = new Map<Player, number>();
  for (const { skaters } of [home, away]) {
    const depths: Stats = {};
    for (const player of skaters) {
      const depth = depths[player.position] ?? 0;
      depths[player.position] = depth + 1;
      const line = LINES[player.position === 'D' ? depth >> 1 : depth];
      usage.set(player, line * (0.7 + (hashText(player.player_id) % 100) / 160));
    }
  }

  const choose = ({ skaters }: Club, skill: 0 | 1 | 2, except: Player[] = []) =>
    chooseByWeight(random, skaters, (player) =>
      except.includes(player) ? 0 : SKILLS[player.position][skill] * usage.get(player)!,
    );

  function note(
    type: string,
    { team }: Club,
    credits: Moment['credits'],
    player?: Player,
    others: Player[] = [],
  ) {
    const before = period <= OVERTIME ? (period - 1) * PERIOD_SECONDS : clock;
    const length = period < OVERTIME ? PERIOD_SECONDS : OVERTIME_SECONDS;
    events.push({
      type,
      team,
      period,
      secondsLeft: period === SHOOTOUT ? 0 : Math.max(0, Math.round(before + length - clock)),
      elapsed: clock,
      player,
      others,
      homePoints: home.goals,
      awayPoints: away.goals,
      credits,
    });
  }

  function shoot(club: Club, opponent: Club) {
    const shooter = choose(club, 0);
    const { goalie } = opponent;
    if (random() < 0.3) {
      const blocker = choose(opponent, 2);
      const credits: Moment['credits'] = [[blocker.player_id, { blocked_shots: 1 }]];
      return note('shotblocked', club, credits, shooter, [blocker]);
    }
    const isPowerPlay = club.advantageUntil > clock;
    if (random() > (isPowerPlay ? 0.16 : 0.092)) {
      return note(
        'shotsaved',
        club,
        [
          [shooter.player_id, { shots: 1 }],
          [goalie.player_id, { goalie_saves: 1 }],
        ],
        shooter,
        [goalie],
      );
    }
    const helpers: Player[] = [];
    for (const chance of [0.92, 0.75]) {
      if (random() < chance) helpers.push(choose(club, 1, [shooter, ...helpers]));
    }
    const bonus: Stats = isPowerPlay ? { powerplay_points: 1 } : {};
    club.goals += 1;
    club.advantageUntil = 0;
    note(
      'goal',
      club,
      [
        [shooter.player_id, { shots: 1, goals: 1, points: 1, ...bonus }],
        ...helpers.map(({ player_id: id }): Moment['credits'][number] => [
          id,
          { assists: 1, points: 1, ...bonus },
        ]),
        [goalie.player_id, { goalie_goals_against: 1 }],
      ],
      shooter,
      helpers,
    );
  }

  function playUntil(end: number, isOver = () => false) {
    while (!isOver()) {
      clock += 8 + random() * 34;
      if (clock >= end) break;
      const hasAdvantage = [home, away].find(({ advantageUntil }) => advantageUntil > clock);
      const club = random() < 0.28 && hasAdvantage ? hasAdvantage : random() < 0.51 ? home : away;
      const opponent = club === home ? away : home;
      const chance = random();
      if (chance < 0.62) shoot(club, opponent);
      else if (chance < 0.94 || hasAdvantage) {
        const hitter = choose(club, 2);
        note('hit', club, [[hitter.player_id, { hits: 1 }]], hitter);
      } else {
        const sinner = choose(opponent, 2);
        club.advantageUntil = clock + PENALTY_SECONDS;
        note('penalty', opponent, [[sinner.player_id, { penalty_minutes: 2 }]], sinner);
      }
    }
    clock = Math.min(clock, end);
  }

  const isDecided = () => home.goals !== away.goals;

  for (const club of [home, away]) {
    const dressed = [club.goalie, ...club.skaters];
    note(
      'lineup',
      club,
      dressed.map(({ player_id: id }) => [id, {}]),
    );
  }
  for (; period < OVERTIME; period += 1) {
    playUntil(period * PERIOD_SECONDS);
    note('endperiod', home, []);
  }
  if (!isDecided()) playUntil(GAME_SECONDS + OVERTIME_SECONDS, isDecided);
  if (!isDecided()) {
    period = SHOOTOUT;
    const scored = [0, 0];
    for (let round = 1; scored[0] === scored[1] || round <= 3; round += 1) {
      for (const [index, club] of [away, home].entries()) {
        clock += 20;
        const isGoal = random() < 0.33;
        if (isGoal) scored[index] += 1;
        const shooter = club.skaters[(round - 1) % club.skaters.length];
        note(isGoal ? 'shootoutgoal' : 'shootoutmiss', club, [], shooter);
      }
    }
    // Whoever wins it gets one goal for it.
    (scored[0] > scored[1] ? away : home).goals += 1;
    note('endshootout', scored[0] > scored[1] ? away : home, []);
  }
  // A longer game takes no more of the evening: it only goes faster.
  const pace = GAME_SECONDS / Math.max(GAME_SECONDS, clock);
  return events.map((event) => ({ ...event, elapsed: event.elapsed * pace }));
}
