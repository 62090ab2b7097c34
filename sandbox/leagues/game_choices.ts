import type { PlayerGame } from '@/rules/basketball/counted_game';
import { canPickGame, isChoiceFixed, scanForLockIn } from '@/rules/basketball/game_choice';
import { Refusal, type World } from '../domain';
import type { SeasonGame } from '../sport/game';
import type { Season } from '../sport/season';
import { seasonOf } from '../sport/sports';
import { playerName } from './state';
import type { LeagueState, MatchupLeg } from './types';

type Choices = MatchupLeg['starters_games'];

declare module '../domain' {
  interface Happenings {
    /** A commissioner has set the games that count for some players. */
    games_overridden: { state: LeagueState; leg: MatchupLeg; choices: Choices };
    /** These players have come into a lineup of the present week. */
    starters_entered: { state: LeagueState; playerIds: string[] };
  }
}

export const asPlayerGame = (season: Season, game: SeasonGame, playerId: string): PlayerGame => ({
  gameId: game.fixture.gameId,
  status: game.status,
  startTime: game.fixture.startTime,
  hasPlayed: !!season.statsIn(game, playerId, 'stat'),
});

export function findChoice(season: Season, choices: Choices | undefined, playerId: string) {
  const game = season.findGame(choices?.[playerId]);
  return game && asPlayerGame(season, game, playerId);
}

/** Whether the game that a leg has chosen for a player has begun with him in it. */
export const hasFixedChoice = (season: Season, leg: MatchupLeg | undefined, playerId: string) =>
  isChoiceFixed(findChoice(season, leg?.starters_games, playerId));

interface Choice {
  games: PlayerGame[];
  game: PlayerGame;
  held?: PlayerGame;
  startsSince?: number;
}

function objectToPick({ game, held }: Choice) {
  if (isChoiceFixed(held)) return 'The chosen game has begun, and can no longer be changed.';
  return canPickGame(game, held) ? undefined : 'Only a game that is still to come can be picked.';
}

function objectToLock({ games, game, held, startsSince }: Choice) {
  if (held) return 'Locked-in games cannot be changed';
  const { canLockInGameId } = scanForLockIn(games, startsSince);
  return game.gameId === canLockInGameId ? undefined : 'This game cannot be locked in.';
}

/** Whether one game of a player's week counts, which his manager chooses. */
export const hasGameChoice = ({ sport }: Season) =>
  sport.hasSeveralGamesAWeek && !sport.countsEveryGame;

/** Refuses what a manager may not choose for his starters. A commissioner may choose any game of the week. */
export function checkChoices(
  world: World,
  state: LeagueState,
  leg: MatchupLeg,
  choices: Choices,
  isForced: boolean,
): void {
  const season = seasonOf(world, state.league);
  if (!season || !hasGameChoice(season)) return;
  const objectTo = (playerId: string, gameId: string) => {
    const games = season
      .gamesOf(playerId, leg.round)
      .map((game) => asPlayerGame(season, game, playerId));
    // He is offered all games of a traded player's two clubs, also those without the player.
    const game =
      isForced && season.findGame(gameId)?.week === leg.round
        ? findChoice(season, choices, playerId)
        : games.find((one) => one.gameId === gameId);
    const name = playerName(world, playerId);
    if (!game) return `${name} has no such game in week ${leg.round}.`;
    if (!(isForced ? leg.players : leg.starters).includes(playerId)) {
      return `${name} is not in this lineup.`;
    }
    const held = findChoice(season, leg.starters_games, playerId);
    if (isForced || held?.gameId === gameId) return undefined;
    const status = state.players.find(({ player_id }) => player_id === playerId);
    const choice = { games, game, held, startsSince: status?.settings.last_substituted_as_starter };
    return state.league.settings.game_mode ? objectToLock(choice) : objectToPick(choice);
  };
  for (const [playerId, gameId] of Object.entries(choices)) {
    const objection = objectTo(playerId, gameId);
    if (objection) throw new Refusal(objection, 'lineup_refused');
  }
}
