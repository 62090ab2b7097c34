/*
 * Draws a throw as a curve that grows from its start to its end, with the team's logo in a pin.
 * useProgress gives the horizontal distance covered so far, and findPoint turns it into a place on
 * the curve, which the line, the custom tip and a pin that rides along share. Once the distance
 * reaches the span, the exact curve replaces the sampled points and the children mount, so one
 * drawing can wait for another.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Path } from '@/ui/svg';
import { ColorsV2 } from '@/ui/theme';
import { LogoPin } from './logo_pin';
import { StageArt } from './stage';
import { useProgress } from './use_progress';

interface PlayArcProps {
  arcStartX: number;
  arcStartY: number;
  arcEndX: number;
  arcEndY: number;
  airYards: number;
  throwHeightMultiplier: number;
  svgPrimaryColor: string;
  animate?: boolean;
  dash?: boolean;
  /** Marks the place where the ball came down. */
  showTip?: boolean;
  /** The height of the curve's control point, in place of what follows from the yards. */
  arcApex?: number;
  teamLogo: ReactNode;
  /** It stays where the throw began. */
  lockLogo?: boolean;
  /** Rides the head of the line. */
  customTip?: ReactNode;
  customTipSize?: number;
  strokeOpacity?: number;
  /** A new one starts the same arc over. */
  uniqueIndex?: string | number;
  /** What follows, once the ball has come down. */
  children?: ReactNode;
}

const HIGHEST = -35;
const LEAST_STEP = 0.15;
const CROSS = 4;

/** A thrown ball. */
export const PlayArc = (props: PlayArcProps) => (
  <Arc key={`${props.arcStartX} ${props.arcEndX} ${props.uniqueIndex}`} {...props} />
);

/**
 * PlayArc's key is made of both x values and uniqueIndex, so a change in one of them mounts this
 * anew and restarts the progress. Other props change the drawing in mid-flight.
 */
function Arc(props: PlayArcProps) {
  const { arcStartX: startX, arcStartY: startY, arcEndX: endX, arcEndY: endY } = props;
  const { animate = true, lockLogo = false, customTipSize = 0, children } = props;
  // At least 1 when both ends share an x, since findPoint divides by it.
  const span = Math.abs(endX - startX) || 1;
  // Also the spacing of the sampled points. A span of 3 gives 0.12, which is under the limit, so
  // the step is 0.15; a span of 100 gives 4, of which 3 is taken.
  const step = span / 25 < LEAST_STEP ? LEAST_STEP : (span / 25) * 0.75;
  const travelled = useProgress(span, step, animate);
  const isComplete = travelled >= span;

  // Up is negative, so Math.max limits the height: 40 yards with a multiplier of 1 give -40, held
  // at -35. The curve rises less than that; between two ends at 25 its top is at 12.5 - 17.5 = -5.
  const control = {
    x: (startX + endX) / 2,
    y: Math.max(HIGHEST, props.arcApex ?? -props.airYards * props.throwHeightMultiplier),
  };
  const findPoint = (distance: number) => {
    // The control point lies halfway between the ends, so x grows evenly with t and the share of
    // the span can serve as t.
    const t = distance / span;
    const blend = (start: number, middle: number, end: number) =>
      (1 - t) ** 2 * start + 2 * (1 - t) * t * middle + t ** 2 * end;
    return { x: startX + t * (endX - startX), y: blend(startY, control.y, endY) };
  };
  const head = findPoint(travelled);
  const curve = `M${startX}, ${startY} Q${control.x} ${control.y} ${endX} ${endY}`;
  const listPoints = () => {
    const points = [];
    // The loop stops short of the head, which is added afterwards, so the path has a point even at
    // distance 0.
    for (let distance = 0; distance < travelled; distance += step) points.push(findPoint(distance));
    return [...points, head].map(({ x, y }) => `${x} ${y}`).join('L');
  };

  // A pin that does not ride along stays at the start and never fades. Without animation, it is
  // left out if there are children.
  const ridesAlong = animate && !!children && !lockLogo;
  const place = ridesAlong ? head : { x: startX, y: startY };
  const cross = `M${head.x - CROSS} ${head.y - CROSS}l8 8m0-8l-8 8`;
  return (
    <>
      <StageArt>
        <Path
          d={isComplete ? curve : `M${listPoints()}`}
          fill="none"
          stroke={props.svgPrimaryColor}
          strokeDasharray={props.dash ? '2' : undefined}
          strokeOpacity={props.strokeOpacity ?? 1}
          strokeWidth={3}
        />
        {props.showTip && isComplete && (
          <>
            <Path d={cross} stroke="#000000" strokeWidth={3} />
            <Path d={cross} stroke={ColorsV2.SQUADS_PURPLE} strokeWidth={2} />
          </>
        )}
      </StageArt>
      {customTipSize > 0 && (
        <View
          style={{
            position: 'absolute',
            left: head.x - customTipSize / 2,
            top: head.y - customTipSize / 2,
          }}
        >
          {props.customTip}
        </View>
      )}
      {(animate || !children) && (
        <LogoPin color={props.svgPrimaryColor} isDone={ridesAlong && isComplete} {...place}>
          {props.teamLogo}
        </LogoPin>
      )}
      {isComplete && children}
    </>
  );
}
