import { SlipQuestion } from '../slip/slip_question';

interface ClearSquadEntryModalProps {
  onClear: () => void;
  onClose: () => void;
}

/** Asks before the picks on the slip are thrown away. */
export const ClearSquadEntryModal = ({ onClear, onClose }: ClearSquadEntryModalProps) => (
  <SlipQuestion
    answer="CLEAR ENTRY"
    onAnswer={() => {
      onClear();
      onClose();
    }}
    onClose={onClose}
    text="Changes and progress on your contest entry will not be saved"
    title="Clear contest entry?"
  />
);
