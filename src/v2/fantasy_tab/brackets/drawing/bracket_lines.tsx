import { Path } from '@/ui/svg';
import type { BracketLayout } from './layout';

interface BracketLinesProps {
  elbows: BracketLayout['elbows'];
  hasScored: (gameId: string) => boolean;
  color: string;
  scoredColor: string;
  thickness: number;
}

/** All lines of a bracket, for the `Svg` around them: those behind a right pick stand out. */
export function BracketLines({ elbows, hasScored, ...look }: BracketLinesProps) {
  const draw = (isScored: boolean) =>
    elbows
      .filter(({ gameId }) => hasScored(gameId) === isScored)
      .map(({ path }) => path)
      .join('');
  return (
    <>
      <Path d={draw(false)} fill="none" stroke={look.color} strokeWidth={look.thickness} />
      <Path d={draw(true)} fill="none" stroke={look.scoredColor} strokeWidth={look.thickness} />
    </>
  );
}
