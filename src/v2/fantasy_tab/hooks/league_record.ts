import { useCallback, useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { convertLeagueRosterPositionsToPositionList } from '@/rules/league';
import { getLeagueOwnedPlayers, type League, type ScoringSettings } from '@/state/league';
import { setSharedNavLeagueId } from '@/state/shared_nav_params';

/** Views that also show outside a league have none. */
export type LeagueId = string | null | undefined;

/** Reads one value of a league, so that a new message or score in it redraws nobody. */
export const useLeagueValue = <Value>(
  leagueId: LeagueId,
  read: (league: League | undefined) => Value,
): Value => useAppSelector((state) => read(state.league.leaguesMap[leagueId ?? '']));

export const useLeagueSport = (leagueId: LeagueId) =>
  useLeagueValue(leagueId, (league) => league?.sport);

export const useLeagueStatus = (leagueId: LeagueId) =>
  useLeagueValue(leagueId, (league) => league?.status);

export const useLeagueSeasonType = (leagueId: LeagueId) =>
  useLeagueValue(leagueId, (league) => league?.season_type);

/** Whether somebody can still join; `undefined` until the league's teams are known. */
export const useHasFreeTeam = (leagueId: string) =>
  useAppSelector(({ league }) =>
    league.rostersInLeague[leagueId]?.some((roster) => !roster.owner_id),
  );

/** The positions that the league's slots admit. */
export function useLeagueRosterPositions(leagueId: LeagueId) {
  const slots = useLeagueValue(leagueId, (league) => league?.roster_positions);
  const sport = useLeagueSport(leagueId);
  return useMemo(() => convertLeagueRosterPositionsToPositionList(slots, sport), [slots, sport]);
}

const NO_SCORING: ScoringSettings = {};

export const useLeagueScoringSettings = (leagueId: LeagueId) =>
  useLeagueValue(leagueId, (league) => league?.scoring_settings ?? NO_SCORING);

/** Player id → who has him. */
export const useOwnedPlayers = (leagueId: LeagueId) =>
  useAppSelector((state) => getLeagueOwnedPlayers(state, leagueId ?? ''));

export const useHasSportLeagues = (sport: string, season?: string) =>
  useAppSelector(
    ({ league }) =>
      !!(season ? league.numberOfLeaguesForSeason[sport]?.[season] : league.numberOfLeagues[sport]),
  );

/** The league that was last on screen, which the other tabs take as theirs. */
export function useSelectedLeagueId() {
  const dispatch = useAppDispatch();
  const leagueId = useAppSelector((state) => state.sharedNavParams.leagueId);
  const setLeagueId = useCallback(
    (selected: string | null) => void dispatch(setSharedNavLeagueId(selected)),
    [dispatch],
  );
  return { leagueId, setLeagueId };
}
