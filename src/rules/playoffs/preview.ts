import { drawPlayoffBrackets, getPlaceLabel } from './brackets';
import {
  PLAYOFF_SEED_TYPE,
  PLAYOFF_TYPE,
  type PlayoffBracketMatch,
  type PlayoffSettings,
} from './types';

export interface PreviewSlot {
  text: string;
  description?: string;
  isBye?: boolean;
}

export interface PreviewMatchup {
  team1: PreviewSlot;
  team2: PreviewSlot;
  /** A game for a lesser place, or on the way to one. */
  isExtraMatch: boolean;
  isFinalRound: boolean;
  isChampionship: boolean;
  connectLeft: boolean;
  headerText?: string;
}

const sidesOf = ({ t1, t2, t1_from, t2_from }: PlayoffBracketMatch) => [
  { seed: t1, from: t1_from },
  { seed: t2, from: t2_from },
];

type Side = ReturnType<typeof sidesOf>[number];

const describeBye = (seed: number): PreviewMatchup => ({
  team1: { text: `Seed ${seed}` },
  team2: { text: 'BYE', isBye: true },
  isExtraMatch: false,
  isFinalRound: false,
  isChampionship: false,
  connectLeft: false,
});

function describeRounds(
  matches: readonly PlayoffBracketMatch[],
  isLoserBracket: boolean,
  settings: PlayoffSettings,
): PreviewMatchup[][] {
  const lastRound = matches.at(-1)?.r ?? 0;
  const losersMoveOn = isLoserBracket && settings.playoff_type !== PLAYOFF_TYPE.CONSOLATION;
  const isReseeded = settings.playoff_seed_type === PLAYOFF_SEED_TYPE.RESEEDED;
  const sourceOf = ({ from }: Side) => matches.find(({ m }) => m === (from?.w ?? from?.l));

  function describeSide(side: Side): PreviewSlot {
    const source = sourceOf(side);
    if (!source) return { text: `Seed ${side.seed}` };
    const isKnown = source.t1 && source.t2 && !isReseeded;
    return {
      text: Boolean(side.from?.w) === losersMoveOn ? 'Loser' : 'Winner',
      description: isKnown ? `${source.t1} vs ${source.t2}` : `Round ${source.r}`,
    };
  }

  function describe(match: PlayoffBracketMatch): PreviewMatchup {
    const [team1, team2] = sidesOf(match).map(describeSide);
    return {
      team1,
      team2,
      isExtraMatch: (match.p ?? 1) > 1 || !!match.t1_from?.l,
      isFinalRound: match.r === lastRound,
      isChampionship: match.p === 1,
      connectLeft: match.r > 1,
      headerText: getPlaceLabel(match.p, isLoserBracket, settings),
    };
  }

  const rounds = Array.from({ length: lastRound }, (_, index) =>
    matches.filter(({ r }) => r === index + 1),
  );
  // The first column shows where each side of the second comes from: a match, or a bye.
  const opening = rounds[1]
    ?.flatMap(sidesOf)
    .filter(({ from }) => !from?.l)
    .map((side) => {
      const source = sourceOf(side);
      return source ? describe(source) : describeBye(side.seed ?? 0);
    });
  return rounds.map((round, index) => (index === 0 && opening) || round.map(describe));
}

/** The brackets that these settings would give, column by column. */
export function getPreviewBracketRounds(
  playoffWeekStart: number,
  playoffTeams: number,
  _playoffRoundType: number,
  playoffSeedType: number,
  playoffType: number,
  teamCount: number,
): { rounds: PreviewMatchup[][]; loserRounds: PreviewMatchup[][] } {
  const settings = {
    playoff_teams: playoffWeekStart ? playoffTeams : 0,
    playoff_seed_type: playoffSeedType,
    playoff_type: playoffType,
    num_teams: teamCount,
  };
  const { bracket, loserBracket } = drawPlayoffBrackets(settings);
  return {
    rounds: describeRounds(bracket, false, settings),
    loserRounds: describeRounds(loserBracket, true, settings),
  };
}
