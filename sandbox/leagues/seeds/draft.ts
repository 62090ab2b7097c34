import type { World } from '../../domain';
import { createRandom } from '../../random';
import { fantasyPoints } from '../../sport/scoring';
import type { Player } from '../../sport/types';
import { admits, startingSlots } from '../slots';
import type { League, Roster } from '../types';

/** Positions that every team fills its bench with, in this order. */
const BENCH_PLAN = ['RB', 'WR', 'QB', 'WR', 'TE', 'RB'];

/** Deals the players out: slot by slot, the best one left for it, the teams' order turning each time. */
export function draftPlayers({ football }: World, league: League, rosters: Roster[]): void {
  const value = ({ player_id: id }: Player) => {
    const taste = 0.85 + 0.3 * createRandom(`${league.name}:${id}`)();
    return taste * fantasyPoints(football.averages.get(id) ?? {}, league.scoring_settings);
  };
  const left = [...football.players.values()]
    .map((player) => ({ player, value: value(player) }))
    .sort((first, second) => second.value - first.value)
    .map(({ player }) => player);

  const deal = (isWanted: (player: Player) => boolean, list: 'players' | 'taxi', round: number) => {
    for (const roster of round % 2 ? [...rosters].reverse() : rosters) {
      const [player] = left.splice(left.findIndex(isWanted), 1);
      roster.players.push(player.player_id);
      if (list === 'taxi') roster.taxi.push(player.player_id);
    }
  };

  const slots = [...startingSlots(league), ...BENCH_PLAN];
  for (const [round, slot] of slots.entries()) {
    deal((player) => admits(slot, player), 'players', round);
  }
  const isUseful = (player: Player) => slots.some((slot) => admits(slot, player));
  const { taxi_slots: taxiSlots = 0, taxi_years: taxiYears = 0 } = league.settings;
  for (let round = 0; round < taxiSlots; round += 1) {
    deal((player) => isUseful(player) && player.years_exp <= taxiYears, 'taxi', round);
  }
}

/** Puts those who are out for long on the reserve, as far as there is room. */
export function fillReserve({ football }: World, league: League, roster: Roster): void {
  roster.reserve = roster.players
    .filter((id) => ['IR', 'PUP'].includes(football.players.get(id)?.injury_status ?? ''))
    .filter((id) => !roster.taxi.includes(id))
    .slice(0, league.settings.reserve_slots);
}
