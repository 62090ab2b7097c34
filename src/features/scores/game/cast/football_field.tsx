/*
 * Draws a football field seen at a slant and supplies the mapping from yards to the screen.
 * Stripes, lines and labels all get their x from placeOnField, so anything laid over the field has
 * to use it with the same width to meet the lines. Later shapes cover earlier ones, which is why
 * the turf and the end zones come before the lines and numbers.
 */
import { Defs, G, LinearGradient, Path, Stop, SvgText } from '@/ui/svg';
import { Fonts, useAppTheme } from '@/ui/theme';
import { StageArt } from './stage';

/** As deep as it is drawn, and how much its far side is shorter at each end. */
export const FIELD_DEPTH = 52;
const LEAN = 37;
const SIDE = 6;
const LENGTH = 120;
const END_ZONE = 10;

/** Where the ball rolls and runs: along the middle. */
export const MIDDLE = 25;

/** A place on the field: yards from the left goal line, and how near it is. */
export function placeOnField(width: number, yards: number, y = MIDDLE): number {
  // The inset falls from 43 at the far side, where y is 0, to 6 at the near side, where y is 52.
  // This gives the field its slanting ends.
  const inset = SIDE + LEAN * (1 - y / FIELD_DEPTH);
  // Yards run from -10 to 110, end zones included, and are not clamped. At width 340 and y 52,
  // yard 50 lies at 6 + 328 * 60 / 120 = 170, the middle.
  return inset + ((width - 2 * inset) * (yards + END_ZONE)) / LENGTH;
}

/**
 * Counted from the left goal line, while the label gives the distance to the nearer one: 70 is
 * drawn as 30.
 */
const TENS = [10, 20, 30, 40, 50, 60, 70, 80, 90];
const NUMBERS_AT = 42;

interface Club {
  team?: string;
  color: string;
}

interface FootballFieldProps {
  width: number;
  /** The guests' end zone lies at the left. */
  away: Club;
  home: Club;
}

export const FootballField = ({ width, away, home }: FootballFieldProps) => {
  const { white, gray300 } = useAppTheme();
  const at = (yards: number, y: number) => `${placeOnField(width, yards, y)} ${y}`;
  // The corners go around the shape, far side first, so the path does not cross itself.
  const stripe = (from: number, to: number) =>
    `M${at(from, 0)}L${at(to, 0)}L${at(to, FIELD_DEPTH)}L${at(from, FIELD_DEPTH)}Z`;
  const line = (yards: number) => `M${at(yards, 0)}L${at(yards, FIELD_DEPTH)}`;
  return (
    <StageArt>
      <Defs>
        <LinearGradient id="turf" x1="0" x2="0" y1="0" y2="1">
          <Stop offset="0" stopColor="#1b1f42" />
          <Stop offset="1" stopColor="#2c3166" />
        </LinearGradient>
      </Defs>
      <Path d={stripe(0, 100)} fill="url(#turf)" />
      {[away, home].map(({ team, color }, index) => {
        const isLeft = index === 0;
        // The middle of the end zone, 5 yards behind its goal line. The group is moved here before
        // it is turned, so the name rotates about this point and not about the drawing's corner.
        const x = placeOnField(width, isLeft ? -5 : 105, FIELD_DEPTH / 2);
        return (
          <G key={index}>
            <Path d={isLeft ? stripe(-10, 0) : stripe(100, 110)} fill={color} />
            <G transform={`translate(${x} ${FIELD_DEPTH / 2}) rotate(${isLeft ? -68 : 68})`}>
              <SvgText
                fill={white}
                fillOpacity={0.85}
                fontFamily={Fonts.OSWALD_BOLD}
                fontSize={17}
                textAnchor="middle"
                y={6}
              >
                {team}
              </SvgText>
            </G>
          </G>
        );
      })}
      <Path d={TENS.map(line).join('')} stroke={gray300} strokeOpacity={0.4} strokeWidth={1} />
      <Path d={line(0) + line(100)} stroke={white} strokeOpacity={0.8} strokeWidth={2} />
      <Path d={stripe(-10, 110)} fill="none" stroke={gray300} strokeOpacity={0.7} />
      {TENS.map((yards) => (
        <SvgText
          fill={gray300}
          fontFamily={Fonts.OSWALD_MEDIUM}
          fontSize={9}
          key={yards}
          textAnchor="middle"
          x={placeOnField(width, yards, NUMBERS_AT)}
          y={NUMBERS_AT + 4}
        >
          {Math.min(yards, 100 - yards)}
        </SvgText>
      ))}
    </StageArt>
  );
};
