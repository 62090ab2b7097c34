/*
 * Asks the manager to confirm locking a game, in the strip where the day cells were. Confirming
 * saves through saveGameChoice and cancelling just calls onDismiss, which brings the cells back.
 */
import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';
import { LockInQuestion } from '../lock_in_question';
import { type ChoicePlace, saveGameChoice } from '../save_game_choice';
import type { ShownGame } from '../use_player_games';
import { FAINT_TINT } from './cell_look';
import { CELL_HEIGHT } from './nba_player_week_games_item';

interface ConfirmationProps extends ChoicePlace {
  game: ShownGame;
  onDismiss: () => void;
}

/** Stands in place of a week's days until the lock is confirmed or given up. */
export function NbaTeamTabLockInConfirmation({ game, onDismiss, ...place }: ConfirmationProps) {
  const dispatch = useAppDispatch();
  // The question closes without waiting for the save. The outcome is not lost, since
  // saveGameChoice itself shows a toast for success or refusal.
  const lock = () => {
    dispatch(saveGameChoice(place, game.gameId));
    onDismiss();
  };
  return (
    <LockInQuestion
      game={game}
      lead={
        <AppText inheritStyles style={Fonts.Styles.Body3Bold}>
          Lock in
        </AppText>
      }
      onCancel={onDismiss}
      onLock={lock}
      style={styles.strip}
    />
  );
}

/**
 * The cells' own height and faint fill keep the strip from jumping when the question replaces
 * them.
 */
const styles = StyleSheet.create({
  strip: { height: CELL_HEIGHT, borderRadius: 8, backgroundColor: FAINT_TINT },
});
