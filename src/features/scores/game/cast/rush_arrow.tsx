/*
 * Draws a run as a straight shaft with an arrow head and the team's pin above it. useProgress
 * counts the distance covered, which moves the head, and at full length the children mount and the
 * pin fades if there are some. RushArrow keys the inner component by both x values, so a new run
 * starts from the beginning.
 */
import type { ReactNode } from 'react';
import { Path } from '@/ui/svg';
import { LogoPin } from './logo_pin';
import { StageArt } from './stage';
import { useProgress } from './use_progress';

interface RushArrowProps {
  leftToRight: boolean;
  /** The head of the arrow, from its point on. */
  svgArrowPath: string;
  svgPrimaryColor: string;
  animate?: boolean;
  rushStartX: number;
  rushStartY: number;
  rushEndX: number;
  rushEndY: number;
  teamLogo: ReactNode;
  /** It begins a little further back. */
  extend?: boolean;
  /** What follows, once the runner has been stopped. */
  children?: ReactNode;
}

const EXTENSION = 1.5;

/**
 * Relative to the point, which comes right before them in the path: 8 back and 5 up, 10 down, then
 * closed.
 */
export const ARROW_HEADS = { right: 'l-8-5v10z', left: 'l8-5v10z' };

/** A ball that is carried. */
export const RushArrow = (props: RushArrowProps) => (
  <Arrow key={`${props.rushStartX} ${props.rushEndX}`} {...props} />
);

function Arrow(props: RushArrowProps) {
  const { leftToRight, svgPrimaryColor: color, animate = true, extend = false, children } = props;
  const { rushStartX, rushStartY, rushEndX, rushEndY: y } = props;
  const direction = leftToRight ? 1 : -1;
  // A run for no gain counts as 1, so its step is 0.04 instead of 0.
  const length = Math.abs(rushEndX - rushStartX) || 1;
  const run = useProgress(length, length / 25, animate);
  const isComplete = run >= length;

  // The distance has no sign, so leftToRight has to agree with the two x values: leftwards from
  // 200, a run of 15 puts the head at 185.
  const headX = animate ? rushStartX + direction * run : rushEndX;
  const back = animate ? (extend ? EXTENSION : 0) : 1;
  const head = `M${headX} ${y}${props.svgArrowPath}`;
  return (
    <>
      <StageArt>
        <Path
          d={`M${rushStartX - direction * back} ${rushStartY}L${headX} ${y}`}
          stroke={color}
          strokeWidth={3}
        />
        <Path d={head} fill="none" stroke="#000000" strokeWidth={3} />
        <Path d={head} fill={color} stroke={color} strokeWidth={2} />
      </StageArt>
      <LogoPin color={color} isDone={isComplete && !!children} x={headX} y={y}>
        {props.teamLogo}
      </LogoPin>
      {isComplete && children}
    </>
  );
}
