import { useRef, useState } from 'react';
import { findPicture } from '@/assets';
import { gameModeImages } from '@/assets/catalogues/league_choices';
import { GAME_MODE } from '@/constants/league';
import { useAppNavigation } from '@/navigation';
import { Picture } from '@/ui/images';
import type { NewLeague } from '../create_league';
import { type Choice, ChoiceCards } from './choice_cards';
import { CreationStep } from './creation_step';
import { CHANGEABLE } from './texts';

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
  const [gameMode, setGameMode] = useState<number>(GAME_MODE.LOCK_IN);
  // Whoever comes back from the next step finds the name there again.
  const name = useRef(choices.name);
  const goOn = () =>
    navigate('CreateLeagueNameScreen', {
      ...choices,
      name: name.current,
      gameMode,
      onType: (typed) => {
        name.current = typed;
      },
    });
  return (
    <CreationStep league={choices} onNext={goOn} subtitle={CHANGEABLE} title="Choose Game Mode">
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
