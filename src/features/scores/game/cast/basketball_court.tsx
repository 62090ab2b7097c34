import type { CourtSpot } from '@/rules/games';
import { Circle, Path } from '@/ui/svg';
import { StageArt } from './stage';

/* The floor lies tilted back, and is seen from a little way off. */

export const FLOOR_COLOR = '#191d3e';

const DISTANCE = 750;
const TILT = (65 * Math.PI) / 180;
const DEPTH = 200;
/** The middle of the floor, below the strip's upper edge. */
const MIDDLE = 80;
const EDGE = 4;

const getScale = (back: number) => DISTANCE / (DISTANCE - back * Math.sin(TILT));

/** Where a spot on the floor is seen. */
export function placeOnCourt(width: number, { along, across }: CourtSpot) {
  // The near side is the longest, and just fits.
  const length = (width - 2 * EDGE) / getScale(DEPTH / 2);
  const back = (across - 0.5) * DEPTH;
  const scale = getScale(back);
  return {
    x: width / 2 + (along - 0.5) * length * scale,
    y: MIDDLE + back * Math.cos(TILT) * scale,
  };
}

/** In feet. */
const COURT = { length: 94, width: 50 };
const KEY = { length: 19, width: 16 };
const BASKET_AT = 5.25;
const THREE_POINTS = 23.75;
const CORNER = 22;

const arc = (centre: number, radius: number, from: number, to: number) =>
  Array.from({ length: 25 }, (_, index) => {
    const angle = ((from + ((to - from) * index) / 24) * Math.PI) / 180;
    return [centre + radius * Math.cos(angle), 25 + radius * Math.sin(angle)];
  });

const cornerAngle = (Math.asin(CORNER / THREE_POINTS) * 180) / Math.PI;

/** The lines of the left half, in feet from its far corner. */
const HALF = [
  [
    [0, 0],
    [47, 0],
    [47, 50],
    [0, 50],
    [0, 0],
  ],
  [
    [0, 25 - KEY.width / 2],
    [KEY.length, 25 - KEY.width / 2],
    [KEY.length, 25 + KEY.width / 2],
    [0, 25 + KEY.width / 2],
  ],
  arc(KEY.length, 6, -90, 90),
  [[0, 25 - CORNER], ...arc(BASKET_AT, THREE_POINTS, -cornerAngle, cornerAngle), [0, 25 + CORNER]],
  arc(47, 6, 90, 270),
];

export const BasketballCourt = ({ width }: { width: number }) => {
  const at = (feet: number[], isRight: boolean) => {
    const along = feet[0] / COURT.length;
    const spot = { along: isRight ? 1 - along : along, across: feet[1] / COURT.width };
    const { x, y } = placeOnCourt(width, spot);
    return `${x.toFixed(1)} ${y.toFixed(1)}`;
  };
  const draw = (line: number[][], isRight: boolean) =>
    `M${line.map((feet) => at(feet, isRight)).join('L')}`;
  const lines = [false, true].flatMap((isRight) => HALF.map((line) => draw(line, isRight)));
  return (
    <StageArt>
      <Path d={`${draw(HALF[0], false)}Z${draw(HALF[0], true)}Z`} fill={FLOOR_COLOR} />
      <Path d={lines.join('')} fill="none" stroke="#ffffff" strokeOpacity={0.6} />
      {[BASKET_AT / COURT.length, 1 - BASKET_AT / COURT.length].map((along) => {
        const { x, y } = placeOnCourt(width, { along, across: 0.5 });
        return (
          <Circle cx={x} cy={y} fill="none" key={along} r={3} stroke="#ff5c00" strokeWidth={2} />
        );
      })}
    </StageArt>
  );
};
