import type { ReactNode } from 'react';
import { PicksTooltipSequenceNumber, SequentialTabTooltip } from '@/ui/tooltips';

const { MoreLess, Multipliers, Research } = PicksTooltipSequenceNumber;

const HINTS = {
  [MoreLess]: {
    title: 'More or Less?',
    text: 'Will he get more than this number, or less? Pick a side for two players or more.',
  },
  [Multipliers]: {
    title: 'Different Multipliers',
    text: 'The higher the multiplier the more it’ll increase your payout. You can have up to a 100x multiplier.',
  },
  [Research]: {
    title: 'Do Your Research',
    text: 'Press a player to see his last games, and what others pick.',
  },
};

const STEPS = [MoreLess, Multipliers, Research];

interface LineHintProps {
  step: keyof typeof HINTS;
  /** Without it there is only the anchor. */
  isWanted?: boolean;
  children: ReactNode;
}

/** Newcomers are told on the first card of the board, step by step, what can be done with it. */
export const LineHint = ({ step, isWanted, children }: LineHintProps) =>
  isWanted ? (
    <SequentialTabTooltip
      tooltipKey="picks"
      tooltipPlacement="bottom"
      tooltipSequence={STEPS}
      tooltipSequenceNumber={step}
      tooltipText={HINTS[step].text}
      tooltipTitle={HINTS[step].title}
    >
      {children}
    </SequentialTabTooltip>
  ) : (
    children
  );
