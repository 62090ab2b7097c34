import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '../svg';

interface TriangleArrowProps {
  height: number;
  color?: string;
  /** Without one it is as wide as its parent. */
  width?: number;
  /** With "none" it is wider at the bottom. */
  lean?: 'forward' | 'backward' | 'none';
}

const SLANT = 7;

/** A bar whose ends are cut on the slant. */
export function TriangleArrow({
  height,
  color = 'transparent',
  width,
  lean = 'forward',
}: TriangleArrowProps) {
  if (width === 0) return null;
  const end = (base: number, tip: number, reachesOutAtTop: boolean) => (
    <Svg height={height} width={SLANT}>
      <Path d={`M${base} 0V${height}L${tip} ${reachesOutAtTop ? 0 : height}Z`} fill={color} />
    </Svg>
  );
  return (
    <View style={[styles.row, { height, width }]}>
      {end(SLANT, 0, lean === 'backward')}
      <View style={{ flex: 1, backgroundColor: color }} />
      {end(0, SLANT, lean === 'forward')}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
