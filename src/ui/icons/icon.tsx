import type { ColorValue } from 'react-native';
import { Path, Svg } from '../svg';
import { redesignDarkTheme } from '../theme';
import { glyphs, type IconName } from './glyphs';

export interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorValue;
  strokeWidth?: number;
}

/** An icon of the catalogue. It says nothing to screen readers: what it stands on has the label. */
export function Icon({
  name,
  size = 24,
  color = redesignDarkTheme.primaryText,
  strokeWidth = 2,
}: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path
        d={glyphs[name]}
        fill="none"
        stroke={color as string}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
