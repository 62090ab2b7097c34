import { type Team, TeamService } from '@/core/services';
import { useAppSelector, useAppSelectorDeepEqual } from '@/core/store';
import { type CollegeBracketGame, findSides, judgePick } from '@/rules/brackets';
import { getFirstOpenRound, getLastOpenRound, isWeeklyPool } from '@/rules/league';
import { getBracketPicksProgressData, getUserRosterIds } from '@/state/league';
import {
  getBracketData,
  getCollegeTournament,
  getHasCollegeRoundBegun,
  getHasTournamentStarted,
  getOthersBracketData,
  getPlayoffsKey,
  getTournamentWeek,
} from '@/state/score';
import { useLeagueSeason, useLeagueSport } from '../hooks';

/** Whether nothing can be picked now. A weekly pool's brackets open again before every second round. */
export function useArePicksLocked(leagueId: string): boolean {
  const season = useLeagueSeason(leagueId) ?? '';
  const sport = useLeagueSport(leagueId) ?? '';
  const key = sport === 'cbb' ? `${season}_post_1` : getPlayoffsKey(season);
  return useAppSelector((state) => getHasTournamentStarted(state, leagueId, sport, key));
}

/** Whether everybody's brackets are open, and nobody can join any more. */
export function useHasTournamentStarted(leagueId: string): boolean {
  const season = useLeagueSeason(leagueId) ?? '';
  const isCollege = useLeagueSport(leagueId) === 'cbb';
  const areLocked = useArePicksLocked(leagueId);
  const hasBegun = useAppSelector((state) => getHasCollegeRoundBegun(state, season, 1));
  return isCollege ? hasBegun : areLocked;
}

export const useIsOwnEntry = (leagueId: string, rosterId: number | undefined): boolean =>
  useAppSelector(
    (state) =>
      rosterId !== undefined &&
      getUserRosterIds(state, leagueId, state.auth.user?.user_id).includes(rosterId),
  );

/** An entry's bracket: the tournament with its picks. Without an entry, the tournament alone. */
export function useBracket(leagueId: string, rosterId: number | undefined) {
  const season = useLeagueSeason(leagueId) ?? '';
  const isOwn = useIsOwnEntry(leagueId, rosterId);
  const read = isOwn ? getBracketData : getOthersBracketData;
  const bracket = useAppSelector((state) => read(state, leagueId, rosterId, season));
  return { ...bracket, season, isOwn };
}

/** The rounds in which games can be picked now; a weekly pool opens them two by two. */
export const useOpenRounds = (leagueId: string) =>
  useAppSelectorDeepEqual((state) => {
    const pool = state.league.leaguesMap[leagueId];
    if (!pool) return { first: 1, last: 0 };
    const now = getTournamentWeek(state, pool.season);
    return { first: getFirstOpenRound(pool, now), last: getLastOpenRound(pool, now) };
  });

/** How far an entry has come with the games that can be picked now. */
export const usePicksProgress = (leagueId: string, rosterId: number | undefined) =>
  useAppSelector((state) => {
    const { season = '' } = state.league.leaguesMap[leagueId] ?? {};
    const week = getTournamentWeek(state, season);
    return getBracketPicksProgressData(state, leagueId, rosterId, week);
  });

/** One game as an entry foresees it: who meets there by its own picks, whom it chose, and how that fared. */
export function useForeseenGame(
  leagueId: string,
  rosterId: number | undefined,
  game: CollegeBracketGame,
) {
  const season = useLeagueSeason(leagueId) ?? '';
  const read = useIsOwnEntry(leagueId, rosterId) ? getBracketData : getOthersBracketData;
  return useAppSelectorDeepEqual((state) => {
    const { tournament, picks } = read(state, leagueId, rosterId, season);
    const pick = picks[game.gameId];
    const pool = state.league.leaguesMap[leagueId];
    // When a weekly pool opens the first of two rounds, it is known who plays there.
    const isDecided = !!pool && isWeeklyPool(pool) && game.round % 2 === 1;
    return {
      sides: findSides(game, tournament, picks, isDecided ? 'real' : 'predicted'),
      pick,
      result: pick && judgePick(game.gameId, pick, tournament),
    };
  });
}

/** Whether a school has lost a game of that season's tournament. */
export const useIsSchoolOut = (season: string, school: string | undefined): boolean =>
  useAppSelector((state) => !!school && school in getCollegeTournament(state, season).eliminated);

/** The schools by their letters. */
export const useSchools = () => TeamService.Hooks.useTeamsBySport('cbb').data?.teamsMap ?? {};

/** A school's own colour, whose record may leave out the "#"; black where it isn't known. */
export const getSchoolColor = (school: Team | undefined, missing = '#000000'): string => {
  const color = school?.metadata?.color1;
  return color ? `#${color.replace('#', '')}` : missing;
};
