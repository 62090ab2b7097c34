/*
 * Works out the best lineup a team could have set for one set of stat lines. The roster is split
 * into its parts, starters and bench are scored and sorted from best to worst, and the slots are
 * filled from that order by the players' positions. Reserve and taxi are split off only so that
 * they can't be chosen.
 */
import type { Player } from '@/core/services';
import { sumBy } from '@/utils/numbers';
import { EMPTY_SLOT, fillBestLineup, type LeagueSettings, positionsOf } from '../league';
import { getStartersAndBenchAndReserveAndTaxiFromRoster } from '../lineup';
import { calcScore, type StatMap } from '../scoring';

export interface OptimalLineup {
  /** In the order of the slots; one that nobody can fill is left out. */
  playerIds: string[];
  score: number;
}

type Ids = readonly string[] | null;
type ByPlayer<Value> = Readonly<Partial<Record<string, Value>>> | null;

/** The most that a team could have scored with its starters and its bench. */
export function getOptimalLineup(
  sport: string,
  settings?: LeagueSettings,
  scoringSettings?: StatMap,
  rosterPositions?: Ids,
  lines?: ByPlayer<{ stats?: StatMap | null }>,
  playersMap?: ByPlayer<Player>,
  players?: Ids,
  starters?: Ids,
  reserve?: Ids,
  taxi?: Ids,
): OptimalLineup {
  // Starters come before players here but after them in this function's own parameters. Both have
  // the same type, so the compiler wouldn't notice a swap.
  const split = getStartersAndBenchAndReserveAndTaxiFromRoster(
    starters,
    players,
    rosterPositions,
    reserve,
    settings?.reserve_slots,
    taxi,
    settings?.taxi_slots,
  );
  // Starters go in first and the sort is stable, so between equal scores the one who started stays
  // ahead.
  const candidates = [...split.starters, ...split.bench]
    .filter(({ playerId }) => playerId !== EMPTY_SLOT)
    .map(({ playerId }) => ({
      playerId,
      score: calcScore(sport, lines?.[playerId]?.stats, scoringSettings),
    }))
    .sort((first, second) => second.score - first.score);
  const lineup = fillBestLineup(rosterPositions ?? [], candidates, ({ playerId }) =>
    positionsOf(playersMap?.[playerId]),
  ).flatMap(({ chosen }) => chosen ?? []);
  // As unfilled slots are dropped, an index in this list need not be the index of a slot.
  return {
    playerIds: lineup.map(({ playerId }) => playerId),
    score: sumBy(lineup, ({ score }) => score),
  };
}
