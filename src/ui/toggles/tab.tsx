import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '../svg';
import { useGetTheme } from '../theme';

interface TabProps {
  /** The title, on the raised part. */
  leftComponent: () => ReactNode;
  rightComponent?: () => ReactNode;
  color?: string;
  height?: number;
  /** Of a line along its upper edge. */
  borderColor?: string;
}

const TOP = 12;
const JOINT_WIDTH = 38;
/** How far the body lies below the raised part, as a share of the height. */
const STEP = 0.6;

/** A header in the shape of a folder's tab. */
export function Tab({ leftComponent, rightComponent, color, height = 64, borderColor }: TabProps) {
  const { secondaryBackgroundColor } = useGetTheme();
  const fill = color ?? secondaryBackgroundColor;
  const body = Math.round(TOP + (height - TOP) * STEP);
  const middle = JOINT_WIDTH / 2;
  const edge = `M0 ${TOP}C${middle} ${TOP} ${middle} ${body} ${JOINT_WIDTH} ${body}`;
  const line = borderColor && { borderColor, borderTopWidth: 1 };

  return (
    <View style={[styles.row, { height }]}>
      <View
        style={[styles.left, { backgroundColor: fill }, line, !!line && { borderLeftWidth: 1 }]}
      >
        {leftComponent()}
      </View>
      <View style={styles.joint}>
        <Svg height={height} width={JOINT_WIDTH}>
          <Path d={`${edge}V${height}H0Z`} fill={fill} />
          {borderColor && (
            <Path d={edge} fill="none" stroke={borderColor} transform="translate(0 0.5)" />
          )}
        </Svg>
      </View>
      <View style={styles.right}>
        <View
          style={[
            styles.body,
            { top: body, backgroundColor: fill },
            line,
            !!line && { borderRightWidth: 1 },
          ]}
        />
        {rightComponent?.()}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  left: { flexShrink: 1, marginTop: TOP, borderTopLeftRadius: 16, overflow: 'hidden' },
  // The parts overlap by a hair, or a seam shows where they meet between two pixels.
  joint: { marginHorizontal: -1 },
  right: { flexGrow: 1, paddingTop: TOP },
  body: { position: 'absolute', left: 0, right: 0, bottom: 0, borderTopRightRadius: 16 },
});
