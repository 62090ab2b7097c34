import { getExclusiveKey } from '@/rules/lol/exclusive';
import { createRandom } from '../../random';
import { depthChart } from '../../sport/research/reports';
import type { Season } from '../../sport/season';
import { fantasyPoints } from '../../sport/stats';
import type { Player } from '../../sport/types';
import { admits, startingSlots } from '../slots';
import type { League, Roster } from '../types';

const isSubstitute = (season: Season, { team, position, player_id }: Player) =>
  !!team && depthChart(season, team)[position]?.[0] !== player_id;

/**
 * Deals the players out: slot by slot, the best one left for it, the teams' order turning each time.
 * A team passes where it has been given somebody for the slot beforehand.
 */
export function draftPlayers(
  season: Season,
  league: League,
  rosters: Roster[],
  benchPlan: string[],
): void {
  const value = (id: string, player: Player) => {
    const taste = 0.85 + 0.3 * createRandom(`${league.name}:${id}`)();
    const trust = season.sport.countsEveryGame && isSubstitute(season, player) ? 0.8 : 1;
    return trust * taste * fantasyPoints(season.averages.get(id) ?? {}, league.scoring_settings);
  };
  const given = new Map(rosters.map((roster) => [roster, roster.players.splice(0)]));
  const givenIds = [...given.values()].flat();
  const taste = JSON.stringify([league.name, league.scoring_settings]);
  const ranked = season.onceExpected(`the players to the taste of ${taste}`, () =>
    [...season.players]
      .map(([id, player]) => ({ id, value: value(id, player) }))
      .sort((first, second) => second.value - first.value)
      .map(({ id }) => id),
  );
  const taken = new Set(givenIds.map((id) => getExclusiveKey(season.players.get(id)!)));
  const left = ranked.map((id) => season.players.get(id)!);
  const isFree = (player: Player) => !taken.has(getExclusiveKey(player));

  const deal = (isWanted: (player: Player) => boolean, list: 'players' | 'taxi', round: number) => {
    for (const roster of round % 2 ? [...rosters].reverse() : rosters) {
      const own = given.get(roster)!;
      const isGiven = own.length > 0 && isWanted(season.players.get(own[0])!);
      const id = isGiven
        ? own.shift()!
        : left.find((player) => isFree(player) && isWanted(player))!.player_id;
      taken.add(getExclusiveKey(season.players.get(id)!));
      roster.players.push(id);
      if (list === 'taxi') roster.taxi.push(id);
    }
  };

  const slots = [...startingSlots(league), ...benchPlan];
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
export function fillReserve(season: Season, league: League, roster: Roster): void {
  roster.reserve = roster.players
    .filter((id) => ['IR', 'PUP'].includes(season.players.get(id)?.injury_status ?? ''))
    .filter((id) => !roster.taxi.includes(id))
    .slice(0, league.settings.reserve_slots);
}

/** Each team keeps its first picks. */
export function markKeepers({ settings }: League, rosters: Roster[]): void {
  for (const roster of rosters) roster.keepers = roster.players.slice(0, settings.max_keepers);
}
