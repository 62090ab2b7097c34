import type { RootState } from '@/core/store';
import { useAppSelector, useAppSelectorDeepEqual } from '@/core/store';
import { LOL_BRACKET, type LolBracketSlot } from '@/rules/brackets';
import { getSideTeam } from '@/rules/games';
import { getLolBracketPicks, getLolBracketUserPickForPendingGames } from '@/state/score';
import { useLeagueSeason, useLeagueSport } from '../../hooks';

type Sides = readonly [first: string | undefined, second: string | undefined];

export interface LolBracketMatch extends Omit<LolBracketSlot, 'feeds' | 'gameNumber'> {
  /** Empty while the match is not in the schedule. */
  gameId: string;
  /** "Upper bracket", as the competition calls it. */
  name?: string;
  startTime?: number | null;
  /** As the results have it, or else as the entry's own picks do. */
  teams: Sides;
  /** Of each side, whether only the entry sees its team there, and it can't come there any more. */
  isMissed: readonly boolean[];
  /** Of each side, once the match has begun. */
  wins?: readonly [first: number, second: number];
  /** Whom the entry has picked. */
  pick?: string;
  winner?: string;
}

interface Entry {
  leagueId: string;
  rosterId: number | undefined;
  sport: string;
  season: string;
}

interface FoundMatch extends Omit<LolBracketMatch, 'isMissed'> {
  /** As the results have it. */
  known: Sides;
}

const NOBODY: Sides = [undefined, undefined];

function readMatch(state: RootState, slot: LolBracketSlot, entry: Entry): FoundMatch {
  const { leagueId, rosterId, sport, season } = entry;
  const { score } = state;
  const { round, bracket } = slot;
  const found = score.lolBracketGameMap[sport]?.[slot.slot] ?? '';
  const match = score.scoresMap[found];
  const place = { slot: slot.slot, round, bracket };
  // Of each competition, the latest playoffs that were loaded are indexed.
  if (match?.season !== season) return { ...place, gameId: '', teams: NOBODY, known: NOBODY };

  const pending = getLolBracketUserPickForPendingGames(state, leagueId, rosterId, sport)[found];
  const known: Sides = [
    getSideTeam(match, 'home') || undefined,
    getSideTeam(match, 'away') || undefined,
  ];
  const [first = pending?.homeTeam, second = pending?.awayTeam] = known;
  const wins = score.lolBracketMatchScoreMap[sport]?.[found];
  return {
    ...place,
    gameId: found,
    name: match.metadata?.name,
    startTime: match.start_time,
    teams: [first, second],
    known,
    wins: wins && [wins[first ?? ''] ?? 0, wins[second ?? ''] ?? 0],
    pick: getLolBracketPicks(state, leagueId, rosterId, sport)[found] ?? undefined,
    winner: match.status === 'complete' ? match.metadata?.winner_team : undefined,
  };
}

/** Whoever loses in the upper bracket goes on in the lower one. */
const listLosers = (matches: readonly FoundMatch[]) =>
  matches.flatMap(({ bracket, teams, winner }) =>
    winner && bracket !== 'UPPER' ? teams.filter((team) => team !== winner) : [],
  );

function useMatchReader(leagueId: string, rosterId?: number) {
  const sport = useLeagueSport(leagueId) ?? '';
  const season = useLeagueSeason(leagueId) ?? '';
  return (state: RootState) =>
    LOL_BRACKET.map((slot) => readMatch(state, slot, { leagueId, rosterId, sport, season }));
}

/** Whether a club has lost its way to the title. */
export function useIsClubOut(leagueId: string, club: string | undefined): boolean {
  const readMatches = useMatchReader(leagueId);
  return useAppSelector((state) => listLosers(readMatches(state)).includes(club));
}

/** The eight matches of a competition's playoffs as an entry sees them; without one, as they stand. */
export function useLolBracket(leagueId: string, rosterId?: number): readonly LolBracketMatch[] {
  const readMatches = useMatchReader(leagueId, rosterId);
  return useAppSelectorDeepEqual((state) => {
    const matches = readMatches(state);
    const losers = listLosers(matches);
    return matches.map(({ known, ...match }) => ({
      ...match,
      isMissed: match.teams.map(
        (team, side) => !!team && !known[side] && [...known, ...losers].includes(team),
      ),
    }));
  });
}

/** The clubs of a pool's competition by their letters. */
export function useClubs(leagueId: string) {
  const sport = useLeagueSport(leagueId) ?? '';
  return useAppSelector(({ team }) => team.teamsMap[sport]) ?? {};
}
