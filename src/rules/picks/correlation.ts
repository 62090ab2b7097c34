import type { ById } from '@/utils/records';
import { getFlattenedLineGroupInfo } from './line_groups';
import type { LineGroup, WagerType } from './types';
import {
  getWagerTypesForPosition,
  isFantasyPointsWagerType,
  isMlbBatterWagerType,
  isMlbPitcherWagerType,
  MLB_BATTING,
  MLB_PITCHING,
} from './wager_types';

export interface PlayerInGame {
  player_id?: string;
  team?: string | null;
  position?: string | null;
}

/** Sport → player id → player, or players by their ids alone. */
type Players = ById<PlayerInGame | ById<PlayerInGame> | undefined>;

/** Wager type → those that rise and fall with it. */
type Links = ReadonlyMap<WagerType, ReadonlySet<WagerType>>;

/** Links each kind of the one group with each of the other, both ways. */
function linkKinds(...pairs: [readonly WagerType[], readonly WagerType[]][]): Links {
  const links = new Map<WagerType, Set<WagerType>>();
  const link = (from: WagerType, to: WagerType) =>
    links.set(from, (links.get(from) ?? new Set()).add(to));
  for (const [ones, others] of pairs) {
    for (const one of ones) {
      for (const other of others) {
        link(one, other);
        link(other, one);
      }
    }
  }
  return links;
}

const PASSING = [
  'passing_yards',
  'passing_touchdowns',
  'passing_completions',
  'passing_and_rushing_yards',
];
const CATCHING = ['receiving_yards', 'receptions'];

/** Each pass that counts for the one is caught by the other. */
const FOOTBALL_TEAMMATES = linkKinds([PASSING, [...CATCHING, 'rushing_and_receiving_yards']]);

/** Who drives in a run needs somebody to score it. */
const BASEBALL_TEAMMATES = linkKinds([
  ['runs', 'hits_runs_and_rbis'],
  ['rbis', 'hits_runs_and_rbis'],
]);

/** A goal counts for whoever scores it and for those who have passed to him. */
const HOCKEY_TEAMMATES = linkKinds([
  ['goals', 'points'],
  ['assists', 'points'],
]);

/** What the one team's goalie does depends on what the other team shoots. */
const GOALIE: readonly WagerType[] = ['saves', 'goals_against'];
const SHOOTER: readonly WagerType[] = ['shots', 'goals', 'assists', 'points'];

/** A steal is the other team's turnover. */
const BASKETBALL_OPPONENTS = linkKinds([['blocks_and_steals'], ['turnovers']]);

/** One of the two lines that are compared. */
interface Side {
  wagerType: WagerType;
  isFantasy: boolean;
  position: string;
  isPitcher: boolean;
}

interface Pair {
  candidate: Side;
  selected: Side;
  isSameTeam: boolean;
}

const isLinked = (links: Links, one: Side, other: Side) =>
  links.get(one.wagerType)?.has(other.wagerType) ?? false;

/** Fantasy points stand for everything that a player of that kind is measured by. */
const isAnyLinked = (links: Links, kinds: readonly WagerType[], other: Side) =>
  kinds.some((kind) => links.get(kind)?.has(other.wagerType));

function isBaseballPair({ candidate, selected, isSameTeam }: Pair): boolean {
  const isPitching = ({ wagerType, isFantasy, isPitcher }: Side) =>
    isFantasy ? isPitcher : isMlbPitcherWagerType(wagerType);
  const isBatting = ({ wagerType, isFantasy, isPitcher }: Side) =>
    isFantasy ? !isPitcher : isMlbBatterWagerType(wagerType);
  if (!isSameTeam) {
    return (
      (isPitching(selected) && isBatting(candidate)) ||
      (isBatting(selected) && isPitching(candidate))
    );
  }
  if (isLinked(BASEBALL_TEAMMATES, selected, candidate)) return true;
  const kindsOf = ({ isPitcher }: Side) => (isPitcher ? MLB_PITCHING : MLB_BATTING);
  if (candidate.isFantasy) {
    const areBothBatters = !candidate.isPitcher && !selected.isPitcher;
    return (
      (areBothBatters && selected.isFantasy) ||
      isAnyLinked(BASEBALL_TEAMMATES, kindsOf(candidate), selected)
    );
  }
  return selected.isFantasy && isAnyLinked(BASEBALL_TEAMMATES, kindsOf(selected), candidate);
}

const CATCHERS = ['WR', 'RB', 'TE'];

function isFootballPair({ candidate, selected, isSameTeam }: Pair): boolean {
  if (!isSameTeam) return false;
  if (isLinked(FOOTBALL_TEAMMATES, selected, candidate)) return true;
  const kindsOf = ({ position }: Side) => getWagerTypesForPosition('nfl', position);
  if (candidate.isFantasy) {
    const isPasserWithCatcher = [
      [candidate, selected],
      [selected, candidate],
    ].some(([one, other]) => one.position === 'QB' && CATCHERS.includes(other.position));
    return (
      (selected.isFantasy && isPasserWithCatcher) ||
      isAnyLinked(FOOTBALL_TEAMMATES, kindsOf(candidate), selected)
    );
  }
  return selected.isFantasy && isAnyLinked(FOOTBALL_TEAMMATES, kindsOf(selected), candidate);
}

function isHockeyPair({ candidate, selected, isSameTeam }: Pair): boolean {
  if (isSameTeam) return isLinked(HOCKEY_TEAMMATES, selected, candidate);
  return [
    [candidate, selected],
    [selected, candidate],
  ].some(([one, other]) => GOALIE.includes(one.wagerType) && SHOOTER.includes(other.wagerType));
}

const isBasketballPair = ({ candidate, selected, isSameTeam }: Pair) =>
  !isSameTeam && isLinked(BASKETBALL_OPPONENTS, selected, candidate);

/** For two lines of different players in one game. */
const RULES: Partial<Record<string, (pair: Pair) => boolean>> = {
  mlb: isBaseballPair,
  nfl: isFootballPair,
  cfb: isFootballPair,
  nhl: isHockeyPair,
  nba: isBasketballPair,
  cbb: isBasketballPair,
};

function describeSide(wagerType = '', player: PlayerInGame, isKnownPitcher?: boolean): Side {
  const position = player.position ?? '';
  return {
    wagerType,
    isFantasy: isFantasyPointsWagerType(wagerType),
    position,
    isPitcher: isKnownPitcher || ['sp', 'rp'].includes(position.toLowerCase()),
  };
}

function findPlayer(players: Players, sport = '', playerId = ''): PlayerInGame {
  const ofSport = players[sport] as ById<PlayerInGame> | undefined;
  return ofSport?.[playerId] ?? (players[playerId] as PlayerInGame | undefined) ?? {};
}

/**
 * Whether a line would tend to come true together with one that is chosen already: an entry may
 * not hold both.
 */
export function isLineGroupCorrelated(
  candidate: LineGroup | null | undefined,
  candidatePlayer: PlayerInGame,
  selection: ById<LineGroup> | readonly LineGroup[] | null | undefined,
  players: Players,
  pitcherIds: readonly string[] = [],
): boolean {
  const isPair = RULES[candidate?.sport ?? ''];
  if (!candidate || !selection || !isPair) return false;
  const { wagerType, subjectId } = getFlattenedLineGroupInfo(candidate);
  const { player_id: playerId = subjectId ?? '', team } = candidatePlayer;

  return Object.values(selection).some((group: LineGroup) => {
    const held = getFlattenedLineGroupInfo(group);
    if (group.game_id !== candidate.game_id || held.subjectId === playerId) return false;
    const player = findPlayer(players, held.sport, held.subjectId);
    return isPair({
      candidate: describeSide(wagerType, candidatePlayer, pitcherIds.includes(playerId)),
      selected: describeSide(held.wagerType, player, pitcherIds.includes(held.subjectId ?? '')),
      isSameTeam: !!team && player.team === team,
    });
  });
}
