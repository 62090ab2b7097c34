/*
 * Reads a sport's players and injuries as two maps by player id and cuts from them what a screen
 * wants. Hooks for a team or a single player send no request of their own kind: they pick from the
 * sport's whole answer, so screens of one sport share its cache entry. The injuries of a team need
 * both answers, since the squad decides whose injuries are kept.
 */
import { weakMapMemoize } from 'reselect';
import { pathOf } from '@/core/api';
import type { ById } from '@/utils/records';
import type { Player } from './player_records';
import {
  type DataOptions,
  describeRead,
  inMinutes,
  useServiceData,
  wholeAnswer,
} from './service_query';

type Players = ById<Player>;

interface PlayersOptions {
  excludeInjury?: boolean;
}

const NOBODY: Players = {};

const Keys = {
  // The default is filled in before the key is built, so leaving the option out and passing false
  // lead to the same entry.
  getPlayersBySportKey: (sport: string, { excludeInjury = false }: PlayersOptions = {}) => [
    'players',
    sport,
    { excludeInjury },
  ],
  getPlayerInjuriesBySportKey: (sport: string) => ['players', sport, 'injuries'],
};

const getPlayersBySport = (sport: string, { excludeInjury = false }: PlayersOptions = {}) =>
  describeRead<Players>(
    Keys.getPlayersBySportKey(sport, { excludeInjury }),
    pathOf`/players/${sport}`,
    inMinutes(60, 65),
    { exclude_injury: excludeInjury },
  );

const getPlayerInjuriesBySport = (sport: string) =>
  describeRead<Players>(
    Keys.getPlayerInjuriesBySportKey(sport),
    pathOf`/players/${sport}/injuries`,
    inMinutes(30, 35),
  );

/**
 * An empty result is the one shared `NOBODY` and not a new object, so screens see no change
 * between two empty answers.
 */
function filterPlayers(players: Players, isWanted: (id: string) => boolean): Players {
  const ids = Object.keys(players).filter(isWanted);
  return ids.length > 0 ? Object.fromEntries(ids.map((id) => [id, players[id]])) : NOBODY;
}

// Once for an answer and a team, so that a screen's result changes only with one of them.
const pickSquad = weakMapMemoize((players: Players, team?: string) =>
  filterPlayers(players, (id) => players[id].team === team),
);
/**
 * Membership is decided by the squad's ids; a `team` in the injury records is not looked at.
 */
const pickAmong = weakMapMemoize((players: Players, squad: Players) =>
  filterPlayers(players, (id) => id in squad),
);

function usePlayersBySport(sport: string, options?: DataOptions<Players>) {
  return useServiceData(getPlayersBySport(sport), wholeAnswer, options);
}

function usePlayersBySportAndTeam(sport: string, team?: string, options?: DataOptions<Players>) {
  // This function is new at each render, but the memoized one behind it returns the same object
  // for the same answer and team.
  const pick = (players: Players) => pickSquad(players, team);
  return useServiceData(getPlayersBySport(sport), pick, options);
}

/** Null when the sport has no players at all; nothing for one who isn't among them. */
function usePlayerBySportAndId(
  sport: string,
  playerId: string,
  options?: DataOptions<Players, Player | null | undefined>,
) {
  const pick = (players: Players): Player | null | undefined =>
    players[playerId] ?? (Object.keys(players).length > 0 ? undefined : null);
  return useServiceData(getPlayersBySport(sport), pick, options);
}

function usePlayerInjuriesBySport(sport: string, options?: DataOptions<Players>) {
  return useServiceData(getPlayerInjuriesBySport(sport), wholeAnswer, options);
}

function usePlayerInjuriesBySportAndTeam(
  sport: string,
  team?: string,
  options?: DataOptions<Players>,
) {
  // Without a team this read starts no request. As long as there is no squad, `NOBODY` stands in
  // and the result is empty, even if the injuries have arrived. The caller's options apply to the
  // injuries alone.
  const { data: squad = NOBODY } = usePlayersBySportAndTeam(sport, team, { enabled: !!team });
  const pick = (injuries: Players) => pickAmong(injuries, squad);
  return useServiceData(getPlayerInjuriesBySport(sport), pick, options);
}

function usePlayerInjuryBySportAndId(
  sport: string,
  playerId: string,
  options?: DataOptions<Players, Player | null>,
) {
  // Null means that the injuries have arrived and he is not among them; before that the hook's
  // data is undefined.
  const pick = (injuries: Players): Player | null => injuries[playerId] ?? null;
  return useServiceData(getPlayerInjuriesBySport(sport), pick, options);
}

/** A sport's players and their injuries, for screens that only read them. */
export const PlayerService = {
  Cache: { Keys },
  QueryGenerators: { getPlayersBySport, getPlayerInjuriesBySport },
  Hooks: {
    usePlayersBySport,
    usePlayersBySportAndTeam,
    usePlayerBySportAndId,
    usePlayerInjuriesBySport,
    usePlayerInjuriesBySportAndTeam,
    usePlayerInjuryBySportAndId,
  },
};
