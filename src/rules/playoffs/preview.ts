/*
 * Turns playoff settings into the columns of boxes that a preview shows, before there are any
 * rosters. The settings go through the same drawing and column code as a real bracket, with seeds
 * standing where roster ids would be, and each side of a box is then put into words.
 */
import { drawPlayoffBrackets } from './brackets';
import { type BracketRoundEntry, type BracketTeamSlot, getBracketRounds } from './columns';
import { PLAYOFF_TYPE, type PlayoffBracketMatch, type PlayoffSettings } from './types';

export interface PreviewSlot {
  text: string;
  description?: string;
  isBye?: boolean;
}

export type PreviewMatchup = BracketRoundEntry<PreviewSlot>;

function describeRounds(
  matches: readonly PlayoffBracketMatch[],
  isLoserBracket: boolean,
  settings: PlayoffSettings,
): PreviewMatchup[][] {
  // In a toilet bowl the team that moves on is the one that lost, so the wording below is turned
  // round there.
  const losersMoveOn = isLoserBracket && settings.playoff_type !== PLAYOFF_TYPE.CONSOLATION;

  function describe({ status, rosterId, source, possibleOpponents }: BracketTeamSlot): PreviewSlot {
    if (status === 'BYE') return { text: 'BYE', isBye: true };
    // A side without a source is already settled, and its `rosterId` is a seed here.
    if (!source) return { text: `Seed ${rosterId}` };
    // Equal flags mean a loser: in a toilet bowl the team moving on, elsewhere the one dropping to
    // a placement game. The description falls back to the round when the source match lacks a
    // known pair.
    return {
      text: source.movesOn === losersMoveOn ? 'Loser' : 'Winner',
      description: possibleOpponents?.join(' vs ') ?? `Round ${source.round}`,
    };
  }

  return getBracketRounds(matches, isLoserBracket, settings).map((entries) =>
    entries.map((entry) => ({
      ...entry,
      team1: describe(entry.team1),
      team2: describe(entry.team2),
    })),
  );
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
  // Without a first playoff week the team count becomes 0, which leaves both brackets without
  // rounds.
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
