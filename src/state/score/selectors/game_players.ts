/*
 * Lists who plays in a game, by team and split into starters and bench, and gives a single
 * player's projection for a game. For the list, the keys held for the game lead to a player, his
 * projection and his statistics, which are scored by the league's settings, sorted and then
 * divided between the two sides. The steps are memoized by reference, so unchanged store records
 * yield the same rated objects.
 */
import { weakMapMemoize } from 'reselect';
import type { Player, PlayerStatLine } from '@/core/services';
import type { RootState } from '@/core/store';
import { readSide } from '@/rules/games';
import { calcScore, getPlayerStatLookUpKey, type StatMap } from '@/rules/scoring';
import { getPlayerSeasonKey } from '@/state/player/keys';
import type { ById } from '@/utils/records';
import { sameList } from '@/utils/selectors';
import type { Game } from '../types';

export interface GamePlayer {
  player: Player;
  player_id: string;
  stat?: PlayerStatLine;
  proj: PlayerStatLine;
  statValue: number;
  projValue: number;
}

type Scoring = StatMap | null | undefined;

/**
 * Takes the records one by one instead of the whole state, so that a player is rated anew only
 * when his record, one of his lines or the scoring is replaced.
 */
const ratePlayer = weakMapMemoize(
  (player: Player, proj: PlayerStatLine, stat: PlayerStatLine | undefined, scoring: Scoring) => ({
    player,
    player_id: (stat ?? proj).player_id,
    stat,
    proj,
    statValue: calcScore(proj.sport, stat?.stats, scoring),
    projValue: calcScore(proj.sport, proj.stats, scoring, true),
  }),
);

/** Those who have scored by their points, even below zero, and then the others by their projections. */
function compare(first: GamePlayer, second: GamePlayer): number {
  // Zero counts as not having scored: a player at -2 comes after one at 12, but before one at 0
  // who is projected for 20.
  if (first.statValue && second.statValue) return second.statValue - first.statValue;
  if (first.statValue || second.statValue) return first.statValue ? -1 : 1;
  return second.projValue - first.projValue;
}

const splitByTeam = weakMapMemoize(
  (game: Game | undefined, players: readonly GamePlayer[], keep?: ById<unknown>) => {
    const sides = game ? [readSide(game, 'away'), readSide(game, 'home')] : [];
    const teams = sides.flatMap(({ team }) => team ?? []);
    const starterIds = new Set(sides.flatMap(({ starters }) => starters ?? []));
    const starts = ({ player_id }: GamePlayer) => starterIds.has(player_id);
    const teamOf = ({ stat, proj }: GamePlayer) => stat?.team ?? proj.team ?? '';
    const startersByTeam: Record<string, { starters: GamePlayer[]; bench: GamePlayer[] }> = {};
    // Both teams must be named for a split; until then the answer is empty.
    if (teams.length < 2) return { startersByTeam, hasStarters: false };

    // The filter makes a new array, so the sort doesn't reorder the memoized argument.
    const listed = players.filter((one) => teams.includes(teamOf(one))).sort(compare);
    const shown = listed.filter((one) => keep?.[one.player_id] || one.projValue || one.statValue);
    for (const team of teams) {
      const own = shown.filter((one) => teamOf(one) === team);
      startersByTeam[team] = {
        starters: own.filter(starts),
        bench: own.filter((one) => !starts(one)),
      };
    }
    // Asked of `listed` and not of `shown`: a starter with neither points nor a projection still
    // makes this true, though he is left out above.
    return { startersByTeam, hasStarters: listed.some(starts) };
  },
);

/** Who plays in a game, the best first. Players without any points are left out, unless in `keep`. */
export function getStartersForGameId(
  { score, player: players, league }: RootState,
  leagueId: string | undefined,
  gameId: string,
  keep?: ById<unknown>,
) {
  const scoring = league.leaguesMap[leagueId ?? '']?.scoring_settings;
  const lines = players.scoreAndProjectionMap;
  // By player, since a football line has two keys.
  const rated = new Map<string, GamePlayer>();
  // An empty list of projections still comes before the statistics' list, as only null or
  // undefined passes on to the next one.
  for (const key of score.gameStatProjectionMap[gameId] ?? score.gameStatMap[gameId] ?? []) {
    const player = players.scoreAndProjectionPlayersMap[key];
    if (!player) continue;
    // A key that doesn't end in `__proj` stays as it is, and the same line then serves as
    // projection and as statistics.
    const entry = ratePlayer(player, lines[key], lines[key.replace(/__proj$/, '__stat')], scoring);
    rated.set(entry.player_id, entry);
  }
  return splitByTeam(score.scoresMap[gameId], sameList([...rated.values()]), keep);
}

/**
 * Without a line both fields are undefined, which keeps an unknown projection apart from one of 0.
 */
const rateProjection = weakMapMemoize((gameData: PlayerStatLine | undefined, scoring: Scoring) => ({
  gameData,
  projection: gameData && calcScore(gameData.sport, gameData.stats, scoring, true),
}));

/** What a player is expected to do in a game, and how many points that makes in a league. */
export function getProjectionDataForGameId(
  { player, league }: RootState,
  leagueId: string | undefined,
  playerId: string,
  season: string,
  sport: string,
  gameId: string | undefined,
) {
  const place = { playerId, sport, season, seasonType: 'regular', gameId };
  // The line came with everybody's of that week, or with all his own of the season.
  const line =
    player.scoreAndProjectionMap[getPlayerStatLookUpKey({ ...place, category: 'proj' })] ??
    Object.values(player.playerProjections[getPlayerSeasonKey(playerId, season)] ?? {})
      .flatMap((lines) => lines ?? [])
      .find(({ game_id }) => game_id === gameId);
  return rateProjection(line, league.leaguesMap[leagueId ?? '']?.scoring_settings);
}
