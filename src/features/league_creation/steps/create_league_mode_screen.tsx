/*
 * Asks which game mode the league is to have and carries the answer on to the naming step. The
 * params received are copied into the next ones with gameMode added, so nothing chosen before is
 * lost.
 */
import { findPicture } from '@/assets';
import { gameModeImages } from '@/assets/catalogues/league_choices';
import { GAME_MODE } from '@/constants/league';
import { useAppNavigation } from '@/navigation';
import { Picture } from '@/ui/images';
import type { NewLeague } from '../create_league';
import { type Choice, ChoiceCards } from './choice_cards';
import { CreationStep } from './creation_step';
import { CHANGEABLE } from './texts';
import { useStepChoice } from './use_step_choice';

/**
 * Each value is also part of a picture's name: for value 1 it would be nba_1_dark, or
 * nba_1_dark_active when chosen. A new mode therefore needs both pictures in the catalogue.
 */
const MODES: Choice<number>[] = [
  {
    value: GAME_MODE.LOCK_IN,
    title: 'LOCK-IN',
    note: '(Default)',
    description:
      'Liked what your player just did? Lock that score in for the week. If not, wait for his next game: once it begins, the last one is gone.',
  },
  {
    value: GAME_MODE.GAME_PICK,
    title: 'GAME PICK',
    description:
      'Choose the one game of the week that counts for each of your starters, before it begins.',
  },
];

/** Basketball only: how a player's week comes down to one game. */
export function CreateLeagueModeScreen(choices: NewLeague) {
  const { navigate } = useAppNavigation();
  // LOCK_IN is the start when the params bring no mode, in keeping with the note on its card.
  const [gameMode, setGameMode] = useStepChoice('gameMode', choices.gameMode ?? GAME_MODE.LOCK_IN);
  return (
    <CreationStep
      league={choices}
      onNext={() => navigate('CreateLeagueNameScreen', { ...choices, gameMode })}
      subtitle={CHANGEABLE}
      title="Choose Game Mode"
    >
      <ChoiceCards
        choices={MODES}
        chosen={gameMode}
        onChoose={setGameMode}
        renderPicture={(value, isActive) => (
          <Picture
            size={80}
            source={findPicture(gameModeImages, `nba_${value}_dark${isActive ? '_active' : ''}`)}
          />
        )}
        sport={choices.sport}
      />
    </CreationStep>
  );
}
