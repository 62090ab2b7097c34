import { getPlaceLabel, isPlacementMatch } from './brackets';
import { PLAYOFF_SEED_TYPE, type PlayoffBracketMatch, type PlayoffSettings } from './types';

/** One side of a box: a team, a place that is still to be decided, or a bye. */
export interface BracketTeamSlot {
  rosterId?: number;
  status?: 'TBD' | 'BYE';
  /** The match that an undecided place waits for, and whether it takes the team that moves on. */
  source?: { round: number; movesOn: boolean };
  /** The two teams of that match, once they are known. */
  possibleOpponents?: [number, number];
}

/** One box of a column. */
export interface BracketRoundEntry<Slot = BracketTeamSlot> {
  id: string;
  team1: Slot;
  team2: Slot;
  /** In a toilet bowl that is the team with fewer points: it is the one that moves on. */
  winner?: number;
  /** A game for a lesser place, or on the way to one. */
  isExtraMatch: boolean;
  isFinalRound: boolean;
  isChampionship: boolean;
  connectLeft: boolean;
  headerText?: string;
}

const sidesOf = ({ t1, t2, t1_from, t2_from }: PlayoffBracketMatch) => [
  { team: t1, from: t1_from },
  { team: t2, from: t2_from },
];

type Side = ReturnType<typeof sidesOf>[number];

const sourceNumberOf = ({ from }: Side) => from?.w ?? from?.l;

const describeBye = (rosterId: number): BracketRoundEntry => ({
  id: `bye-${rosterId}`,
  team1: { rosterId },
  team2: { status: 'BYE' },
  isExtraMatch: false,
  isFinalRound: false,
  isChampionship: false,
  connectLeft: false,
});

/** The first round's matches in the order in which they feed the second, a team for each bye. */
function orderOpeningRound(opening: PlayoffBracketMatch[], secondRound: PlayoffBracketMatch[]) {
  const left = new Set(opening);
  const feeds = (side: Side) => (match: PlayoffBracketMatch) => {
    if (side.from?.w) return match.m === side.from.w;
    // After re-seeding, a side no longer says where it comes from.
    return !side.team || match.t1 === side.team || match.t2 === side.team;
  };
  const ordered = secondRound.flatMap(sidesOf).map((side) => {
    const match = [...left].find(feeds(side));
    if (match) left.delete(match);
    return match ?? side.team;
  });
  return [...ordered.flatMap((origin) => origin ?? []), ...left];
}

/** A bracket's matches as columns of boxes, a column a round, with the byes filled in. */
export function getBracketRounds(
  records: readonly (PlayoffBracketMatch | null)[] | null | undefined,
  isLoserBracket: boolean,
  settings: PlayoffSettings,
): BracketRoundEntry[][] {
  const matches = records?.flatMap((match) => match ?? []) ?? [];
  const lastRound = matches.at(-1)?.r ?? 0;
  const isReseeded = settings.playoff_seed_type === PLAYOFF_SEED_TYPE.RESEEDED;
  const semifinals = matches
    .filter(({ p }) => p === 1)
    .flatMap(sidesOf)
    .map(sourceNumberOf);

  function isExtra(match: PlayoffBracketMatch): boolean {
    const isUnlinked = isReseeded && match.r === 2 && !sidesOf(match).some(sourceNumberOf);
    return isPlacementMatch(match) || (isUnlinked && !match.p && !semifinals.includes(match.m));
  }

  function describeSide(side: Side): BracketTeamSlot {
    if (side.team) return { rosterId: side.team };
    const { r, t1, t2 } = matches.find(({ m }) => m === sourceNumberOf(side)) ?? {};
    return {
      status: 'TBD',
      source: r ? { round: r, movesOn: !!side.from?.w } : undefined,
      possibleOpponents: t1 && t2 && !isReseeded ? [t1, t2] : undefined,
    };
  }

  function describe(match: PlayoffBracketMatch): BracketRoundEntry {
    const [team1, team2] = sidesOf(match).map(describeSide);
    return {
      id: `${match.r}-${match.m}`,
      team1,
      team2,
      winner: match.w ?? undefined,
      isExtraMatch: isExtra(match),
      isFinalRound: match.r === lastRound,
      isChampionship: match.p === 1,
      connectLeft: match.r > 1,
      headerText: getPlaceLabel(match.p, isLoserBracket, settings),
    };
  }

  const inRound = (round: number) => matches.filter(({ r }) => r === round);
  const opening = orderOpeningRound(
    inRound(1),
    inRound(2).filter((match) => !isExtra(match)),
  ).map((origin) => (typeof origin === 'number' ? describeBye(origin) : describe(origin)));
  return Array.from({ length: lastRound }, (_, index) =>
    index === 0 ? opening : inRound(index + 1).map(describe),
  );
}
