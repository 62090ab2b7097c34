import { weakMapMemoize } from 'reselect';
import type { RootState } from '@/core/store';
import { hasNoGameLeft, keepPick } from '@/rules/basketball/counted_game';
import { hasGamePlayed, hasTeamPlayed } from '@/rules/games';
import { EMPTY_SLOT, isStartingSlot } from '@/rules/league';
import { getPlayerGames, type PlayerInWeek } from '@/state/league';
import { getScoresForRound } from '@/state/score';
import {
  getLeague,
  getRoster,
  getShownLeg,
  type RosterSlotItem,
  type TeamView,
} from '../roster_sections';
import type { TargetSlot } from './move_targets';
import type { EditedTeam } from './save_move';

/** Every change of the store asks; the week's games seldom change. */
const getStartedTeams = weakMapMemoize(hasTeamPlayed);
const getStartedGames = weakMapMemoize(hasGamePlayed);

/** A basketball player has played once his chosen game has begun, unless he sat it out. */
function getChosenGameStatus(state: RootState, team: TeamView, player: PlayerInWeek['player']) {
  const { leagueId, rosterId, week } = team;
  const { sport, season } = getLeague(state, team);
  const choice = keepPick(getPlayerGames(state, { leagueId, rosterId, week, player }).picked);
  return (
    choice && getStartedGames(getScoresForRound(state, { sport, season, week }))[choice.gameId]
  );
}

/** Player → the status of his game, for those of a team who have played in the week, or are playing. */
export function getPlayedPlayers(
  state: RootState,
  team: TeamView,
): Partial<Record<string, string>> {
  const { sport, season } = getLeague(state, team) ?? {};
  const players = {
    ...getShownLeg(state, team)?.player_map,
    ...getRoster(state, team)?.player_map,
  };
  const startedTeams = () =>
    getStartedTeams(getScoresForRound(state, { sport, season, week: team.week }));
  const teams = sport === 'nba' ? undefined : startedTeams();
  return Object.fromEntries(
    Object.entries(players).flatMap(([id, player]) => {
      const status = teams ? teams[player.team ?? ''] : getChosenGameStatus(state, team, player);
      return status ? [[id, status]] : [];
    }),
  );
}

/**
 * Whoever has played neither enters nor leaves a starting slot, and whoever has left the team goes
 * nowhere but out of the lineup. Who has no game left is shown, but can't come in. Only a
 * commissioner may change what has been played.
 */
export function withoutUnmovable(
  state: RootState,
  team: EditedTeam,
  from: RosterSlotItem,
  targets: readonly TargetSlot[],
) {
  if (team.isCommishForceUpdate) return { movable: targets, isLocked: false };
  const played = getPlayedPlayers(state, team);
  const present = [EMPTY_SLOT, ...(getRoster(state, team)?.players ?? [])];
  const isGone = ({ playerId, slotPosition }: RosterSlotItem) =>
    !isStartingSlot(slotPosition) && !present.includes(playerId);
  // A basketball player whose last game has begun could only bring points that are known already.
  const isSpent = ({ player, slotPosition }: RosterSlotItem) => {
    if (!player || isStartingSlot(slotPosition)) return false;
    const week = getPlayerGames(state, { ...team, player });
    return week.games.length > 0 && hasNoGameLeft(week);
  };
  const isFromSpent = isSpent(from);
  const movable = targets.flatMap((to): TargetSlot[] => {
    const rows = [from, to];
    if (rows.some(isGone)) return [];
    if (!rows.some(({ slotPosition }) => isStartingSlot(slotPosition))) return [to];
    if (isFromSpent || rows.some(({ playerId }) => played[playerId])) return [];
    return [{ ...to, isSpent: isSpent(to) }];
  });
  return { movable, isLocked: !!played[from.playerId] };
}
