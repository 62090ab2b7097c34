/*
 * Finds a club's or a player's games of one week in the player state. A week's entry there may be
 * missing, a single item or a list; wrapping it in an array and flattening makes a list of all
 * three.
 */
import type { RootState } from '@/core/store';
import { getPlayerSeasonKey, type ScheduledGame } from '@/state/player';
import { sameList } from '@/utils/selectors';

export interface ClubSeason {
  sport: string;
  season: string;
  team: string;
}

/**
 * Weeks count from 1 but the schedule is indexed from 0, so week 3 reads entry 2. A gap at any
 * level of the lookup gives an empty list.
 */
export const getScheduledGames = (
  { player }: RootState,
  { sport, season, team }: ClubSeason,
  week: number,
): readonly ScheduledGame[] =>
  sameList([player.scheduleByTeam[sport]?.[season]?.regular?.[team]?.[week - 1] ?? []].flat());

/** A player's statistics or projections of one game, from the lines of his season. */
export const findGameLine = (
  { player }: RootState,
  heldIn: 'playerStats' | 'playerProjections',
  { playerId, season }: { playerId: string; season: string },
  { week, game_id: gameId }: ScheduledGame,
) =>
  [player[heldIn][getPlayerSeasonKey(playerId, season)]?.[week] ?? []]
    .flat()
    .find((line) => line.game_id === gameId);

export const getOpponent = ({ home, away }: ScheduledGame, team: string) =>
  home.team === team ? away.team : home.team;
