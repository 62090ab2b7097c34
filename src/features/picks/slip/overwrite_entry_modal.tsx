import { SlipQuestion } from './slip_question';

interface OverwriteEntryModalProps {
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks before an entry of eight takes the place of the one on the slip. */
export const OverwriteEntryModal = ({ onConfirm, onClose }: OverwriteEntryModalProps) => (
  <SlipQuestion
    answer="YES"
    onAnswer={() => {
      onClose();
      onConfirm();
    }}
    onClose={onClose}
    text="You have an open entry with players. Overwrite your existing entry and create an 8-leg contest?"
    title="Overwrite existing entry"
  />
);
