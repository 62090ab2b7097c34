import { NamedSheet } from '@/navigation';
import type { PlayerCardParams } from './open_player_card';

interface PlayerMultipleModalProps extends PlayerCardParams {
  visible: boolean;
  onClose: () => void;
}

/** A player's card above another sheet. By its name, since the card opens such sheets in turn. */
export function PlayerMultipleModal({ visible, onClose, ...card }: PlayerMultipleModalProps) {
  return (
    <NamedSheet
      name="player"
      onClose={onClose}
      params={{ ...card, isAboveSheet: true }}
      visible={visible}
    />
  );
}
