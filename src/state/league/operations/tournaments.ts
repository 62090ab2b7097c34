/*
 * Fetches tournament data by path: picks of a pool, pick counts, global standings, teams and team
 * news. Each operation builds its path from its arguments, reads it and puts the answer into an
 * action together with the arguments that place it in the store. A null or undefined answer
 * becomes an empty list or map, so reducers get a collection either way. None of these operations
 * changes anything on the server, and none names a reload.
 */
import { pathOf, read } from '@/core/api';
import { serverOperation } from '@/core/store';
import type { PlayerNews } from '@/state/player';
import type { ById } from '@/utils/records';
import type { GlobalBracketStanding, TournamentTeam } from '../types';

/**
 * Gives a list with one message, the form in which `errors` is passed. For 'tournament teams',
 * 'cbb', '2024' and 'post' it reads "Error getting tournament teams for cbb-2024-post".
 */
const couldNotGet = (what: string, ...names: string[]) => [
  `Error getting ${what} for ${names.join('-')}`,
];

/** Whom every entry of a pool has picked. */
export const getAllTournamentPicks = (leagueId: string) =>
  serverOperation({
    request: () => read<ById<ById<string>>>(pathOf`/views/tournament-picks/${leagueId}`),
    completed: (picks) => ({
      type: 'league/GET_ALL_TOURNAMENT_PICKS_COMPLETED',
      leagueId,
      picks: picks ?? {},
    }),
    failed: { type: 'league/GET_ALL_TOURNAMENT_PICKS_ERROR', leagueId },
  });

export const getTournamentPicksCount = (season: string) =>
  serverOperation({
    // Sport and season type are fixed in the path, so only the season varies and the action needs
    // no more than that.
    request: () => read<ById<number>[]>(pathOf`/teams/cbb/post/${season}/pick_counts`),
    completed: (picksCount) => ({
      type: 'league/GET_TOURNAMENT_PICKS_COUNT_COMPLETED',
      picksCount: picksCount ?? [],
      season,
    }),
    failed: { type: 'league/GET_TOURNAMENT_PICKS_COUNT_ERROR', errors: ['Picks count not found'] },
  });

export const getTournamentGlobalStandings = (
  sport: string,
  season: string,
  seasonType = 'post',
  poolType = 0,
) =>
  serverOperation({
    request: () =>
      read<GlobalBracketStanding[]>(
        pathOf`/views/global_standings/${sport}/${seasonType}/${season}/${poolType}`,
      ),
    // The type of this success action has no `_COMPLETED` ending, and neither has that of the team
    // news; code that looks for the ending would miss both.
    completed: (standings) => ({
      type: 'league/GET_TOURNAMENT_GLOBAL_STANDINGS',
      sport,
      season,
      seasonType,
      standings: standings ?? [],
    }),
    failed: {
      type: 'league/GET_TOURNAMENT_GLOBAL_STANDINGS_ERROR',
      errors: couldNotGet('global standings', sport, season, seasonType),
    },
  });

export const getTournamentTeams = (sport: string, season: string, seasonType = 'post') =>
  serverOperation({
    request: () => read<TournamentTeam[]>(pathOf`/teams/${sport}/${seasonType}/${season}`),
    completed: (teams) => ({
      type: 'league/GET_TOURNAMENT_TEAMS_COMPLETED',
      sport,
      season,
      seasonType,
      teams: teams ?? [],
    }),
    failed: {
      type: 'league/GET_TOURNAMENT_TEAMS_ERROR',
      errors: couldNotGet('tournament teams', sport, season, seasonType),
    },
  });

export const getTournamentTeamNews = (
  sport: string,
  team: string,
  season: string,
  seasonType = 'post',
) =>
  serverOperation({
    // The path puts the season type before the season and the team after both, which is not the
    // order of the parameters. All of them are strings, so the compiler would not notice a swap.
    request: () => read<PlayerNews[]>(pathOf`/teams/${sport}/${seasonType}/${season}/${team}/news`),
    completed: (news) => ({
      type: 'league/GET_TOURNAMENT_TEAM_NEWS',
      sport,
      team,
      season,
      seasonType,
      news: news ?? [],
    }),
    failed: {
      type: 'league/GET_TOURNAMENT_TEAM_NEWS_ERROR',
      errors: couldNotGet('tournament team news', sport, team, season, seasonType),
    },
  });
