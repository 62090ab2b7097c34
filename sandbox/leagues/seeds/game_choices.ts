import { hasStarted } from '@/rules/games/game_data';
import { MINUTE } from '../../clock';
import type { World } from '../../domain';
import type { SeasonGame } from '../../sport/game';
import type { Season } from '../../sport/season';
import { scoreLeg } from '../scoring';
import type { LeagueState, Roster } from '../types';

type Habit = (games: SeasonGame[]) => SeasonGame | undefined;

const withStatus = (games: SeasonGame[], wanted: string) =>
  games.find(({ status }) => status === wanted);

const undecided: Habit = () => undefined;

/** What managers have chosen so far, starter after starter and round again; by `game_mode`. */
const HABITS: Habit[][] = [
  [
    (games) => withStatus(games, 'in_game') ?? games[0],
    (games) => withStatus(games, 'postponed') ?? withStatus(games, 'pre_game') ?? games.at(-1),
    (games) => withStatus(games, 'in_game'),
  ],
  [undecided, undecided, (games) => withStatus(games, 'complete')],
];

/** Where a player has several games a week: some are chosen, and some are left to choose. */
export function seedGameChoices(world: World, state: LeagueState, season: Season, own: Roster) {
  const { league_id, settings } = state.league;
  const habits = HABITS[settings.game_mode ?? 0];
  for (const leg of state.legs.get(settings.leg)?.values() ?? []) {
    const choices = leg.starters.flatMap((id, index) => {
      const game = habits[index % habits.length](season.gamesOf(id, leg.round));
      return game ? [[id, game.fixture.gameId]] : [];
    });
    leg.starters_games = Object.fromEntries(choices);
    scoreLeg(world, state, leg);
  }

  // One of the own starters came into the lineup too late for his latest game to be locked in.
  const latecomer = own.starters[3];
  const missed = season.gamesOf(latecomer, settings.leg).findLast(hasStarted);
  if (!settings.game_mode || !missed) return;
  state.players.push({
    league_id,
    player_id: latecomer,
    settings: { last_substituted_as_starter: missed.fixture.startTime + MINUTE },
    metadata: {},
  });
}
