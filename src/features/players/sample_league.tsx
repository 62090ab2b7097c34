/*
 * Wraps a sample so that it is drawn with a league found in the store by its name. League detail,
 * schedule and news are requested together, and a loading view stands in until they, the league
 * and the user's roster are there.
 */
import type { ComponentType } from 'react';
import { useAppSelector } from '@/core/store';
import { getLeagueDetail, getOwnRoster, type League } from '@/state/league';
import { getPlayerNewsUpdated, getScheduleBySeason, type Player } from '@/state/player';
import { LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';

interface SampleLeague {
  league: League;
  leagueId: string;
  /** The user's own, starters first. */
  players: Player[];
}

/** For the gallery: a sample that is drawn with one of the sandbox's leagues, once that is loaded. */
export const inSampleLeague = (
  Sample: ComponentType<SampleLeague>,
  leagueName = 'Sunday Supper Club',
) =>
  function SampleInLeague() {
    const league = useAppSelector(({ league: { leaguesMap } }) =>
      Object.values(leaguesMap).find(({ name }) => name === leagueName),
    );
    const { league_id: leagueId = '', season = '' } = league ?? {};
    const roster = useAppSelector((state) => getOwnRoster(state, leagueId));
    const { loading } = useLoadWhenMissing(`sample league ${leagueId}`, (dispatch) =>
      Promise.all([
        dispatch(getLeagueDetail(leagueId, [], false, 'nfl')),
        dispatch(getScheduleBySeason(season, 'nfl')),
        dispatch(getPlayerNewsUpdated('nfl', 36)),
      ]),
    );
    if (loading || !league || !roster) return <LoadingView />;
    // A set keeps the first place of a duplicate: starters [a, b] and players [c, b, a] give a, b,
    // c.
    const ids = new Set([...(roster.starters ?? []), ...(roster.players ?? [])]);
    // An id without a record in `player_map` yields an empty array, which `flatMap` drops.
    const players = [...ids].flatMap((id) => roster.player_map?.[id] ?? []);
    return <Sample league={league} leagueId={leagueId} players={players} />;
  };
