import type { Moment, Side } from '../sport';
import type { Player, Stats } from '../types';
import { championsOf, ROLES } from './champions';

const MINUTES = 32;
export const GAME_SECONDS = 60 * MINUTES;

/** One event on the map. The sides' points are their kills, and who has more of them wins. */
export interface RiftEvent extends Moment {
  description: string;
  /** Player id → his champion; the same all through a game. */
  heroMap: Record<string, { hero_id: string; team: string; role: string }>;
}

/** By role: minions a minute, the share of the kills, and the minute of his Fast Five goal. */
const HABITS: Record<string, { farm: number; kills: number; goal: number }> = {
  TOP: { farm: 8, kills: 0.18, goal: 12 },
  JUN: { farm: 5, kills: 0.2, goal: 7 },
  MID: { farm: 9, kills: 0.26, goal: 13 },
  ADC: { farm: 9.5, kills: 0.31, goal: 9 },
  SUP: { farm: 1, kills: 0.05, goal: 10 },
};

/** Minute → what a whole team may take then, and how likely any does. */
const OBJECTIVES: Record<number, [stat: string, name: string, chance: number]> = {
  8: ['fdk', 'the first drake', 1],
  14: ['ft', 'the first turret', 1],
  22: ['fbk', 'the first baron', 0.9],
  26: ['sdb', 'the soul drake', 0.45],
  31: ['fed', 'the elder drake', 0.2],
};

const SUBSTITUTE_SHARE = 0.04;

interface Squad {
  team: string;
  /** In the order of the roles. */
  players: Player[];
  kills: number;
}

/** Plays a whole game out, minute by minute. */
export function simulateGame(homeSide: Side, awaySide: Side, random: () => number): RiftEvent[] {
  const events: RiftEvent[] = [];
  const heroMap: RiftEvent['heroMap'] = {};
  const [home, away] = [homeSide, awaySide].map(fieldSquad);
  let elapsed = 0;

  function fieldSquad({ team, players: fit }: Side): Squad {
    const players = ROLES.map((role) => {
      const [first, second] = fit.filter(({ position }) => position === role);
      const player = second && random() < SUBSTITUTE_SHARE ? second : first;
      const taken = Object.values(heroMap).map(({ hero_id }) => hero_id);
      const free = championsOf(role).filter(({ hero_id }) => !taken.includes(hero_id));
      const { hero_id } = free[Math.floor(random() ** 2 * free.length)];
      heroMap[player.player_id] = { hero_id, team, role };
      return player;
    });
    return { team, players, kills: 0 };
  }

  function note(description: string, credits: [Player, Stats][]) {
    events.push({
      elapsed,
      description,
      heroMap,
      homePoints: home.kills,
      awayPoints: away.kills,
      credits: credits.map(([player, stats]) => [player.player_id, stats]),
    });
  }

  const anySide = () => (random() < 0.5 ? [home, away] : [away, home]);
  const forAll = ({ players }: Squad, stats: Stats) =>
    players.map((player): [Player, Stats] => [player, stats]);

  function fight() {
    const [winners, losers] = anySide();
    let left = random();
    const killer =
      winners.players.find(({ position }) => {
        left -= HABITS[position].kills;
        return left < 0;
      }) ?? winners.players[0];
    const victim = losers.players[Math.floor(random() * ROLES.length)];
    const helpers = winners.players.filter((player) => player !== killer && random() < 0.55);
    const isSolo = helpers.length === 0 && killer.position === victim.position;
    const isFirst = home.kills + away.kills === 0;
    winners.kills += 1;
    note(`${killer.metadata.username} defeats ${victim.metadata.username}`, [
      [killer, { kill: 1, ...(isFirst && { fb: 1 }), ...(isSolo && { lsk: 1 }) }],
      [victim, { death: 1 }],
      ...helpers.map((helper): [Player, Stats] => [helper, { assist: 1 }]),
    ]);
  }

  function farm(player: Player, minute: number): [Player, Stats] {
    const { farm: usual, goal } = HABITS[player.position];
    const stats: Stats = { cs: Math.round(usual * (0.6 + 0.8 * random())) };
    if (minute === goal) {
      stats[`ff_${player.position.toLowerCase()}_time`] = elapsed - Math.floor(random() * 150);
    }
    return [player, stats];
  }

  note(
    'The game begins',
    [home, away].flatMap((squad) => forAll(squad, { kill: 0, death: 0, assist: 0 })),
  );
  for (let minute = 1; minute <= MINUTES; minute += 1) {
    elapsed = 60 * minute;
    const farmed = [...home.players, ...away.players].map((player) => farm(player, minute));
    note(`Minute ${minute}`, farmed);
    const [stat, name, chance = 0] = OBJECTIVES[minute] ?? [];
    if (random() < chance) {
      const [takers] = anySide();
      note(`${takers.team} takes ${name}`, forAll(takers, { [stat]: 1 }));
    }
    while (random() < minute / 45) fight();
  }
  while (home.kills === away.kills) fight();
  const winners = home.kills > away.kills ? home : away;
  note(`${winners.team} wins`, forAll(winners, { win: 1 }));
  return events;
}
