import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SnapView } from '../drag';
import { useGetTheme } from '../theme';
import { useSteps } from './use_steps';

export type Range = [number, number];

export const sortRange = ([one, other]: Range): Range => [
  Math.min(one, other),
  Math.max(one, other),
];

/** For an owner that keeps its range in order: a marker stays itself when it passes the other one. */
export function useRangeMarkers([low, high]: Range, onChange: (range: Range) => void) {
  const [isCrossed, setIsCrossed] = useState(false);
  const values: Range = isCrossed ? [high, low] : [low, high];
  const move = (markers: Range) => {
    setIsCrossed(markers[0] > markers[1]);
    onChange(sortRange(markers));
  };
  return { values, onChange: move };
}

interface TrackProps {
  max: number;
  step: number;
  length: number;
  color: string;
  /** A value as a screen reader says it. */
  describe: (value: number) => string;
}

interface RangeSliderProps extends TrackProps {
  /** In either order: the markers pass each other, so neither is ever stuck beneath the other. */
  values: Range;
  onChange: (values: Range) => void;
}

interface SliderProps extends TrackProps {
  value: number;
  onChange: (value: number) => void;
  label: string;
}

export const THUMB_SIZE = 44;

/** A track from 0 with one marker. */
export function Slider({ value, onChange, ...props }: SliderProps) {
  return (
    <Track {...props} span={[0, value]}>
      <Marker {...props} onMove={onChange} value={value} />
    </Track>
  );
}

/** A track from 0 with two markers. */
export function RangeSlider({ values, onChange, ...props }: RangeSliderProps) {
  const [first, second] = values;
  const [firstLabel, secondLabel] = first <= second ? ['From', 'To'] : ['To', 'From'];
  return (
    <Track {...props} span={sortRange(values)}>
      <Marker {...props} label={firstLabel} onMove={(to) => onChange([to, second])} value={first} />
      <Marker
        {...props}
        label={secondLabel}
        onMove={(to) => onChange([first, to])}
        value={second}
      />
    </Track>
  );
}

function Track(props: TrackProps & { span: Range; children: ReactNode }) {
  const { span, max, length, color } = props;
  const { isLight } = useGetTheme();
  const [left, right] = span.map((value) => (Math.min(value, max) / max) * length);
  return (
    <View style={[styles.slider, { width: length + THUMB_SIZE }]}>
      <View style={[styles.track, { backgroundColor: isLight ? '#C8CBCE' : '#2D394A' }]}>
        <View style={[styles.span, { left, width: right - left, backgroundColor: color }]} />
      </View>
      {props.children}
    </View>
  );
}

interface MarkerProps extends TrackProps {
  label: string;
  value: number;
  onMove: (value: number) => void;
}

function Marker({ label, value, onMove, max, step, length, color, describe }: MarkerProps) {
  const last = Math.ceil(max / step);
  const { motion, control } = useSteps({
    count: last + 1,
    distance: length / last,
    index: value >= max ? last : Math.round(value / step),
    onChange: (index) => onMove(Math.min(index * step, max)),
    label,
    valueText: describe(value),
  });
  return (
    <SnapView {...motion} axis="x" style={styles.thumb} testID={label} toss={0}>
      <View {...control} style={[styles.marker, { borderColor: color }]} />
    </SnapView>
  );
}

const styles = StyleSheet.create({
  // The markers stay inside it: phones give no touch to what reaches out of its parent.
  slider: { height: THUMB_SIZE, alignSelf: 'center', justifyContent: 'center' },
  track: { height: 8, marginHorizontal: THUMB_SIZE / 2, borderRadius: 4 },
  span: { height: 8, borderRadius: 4 },
  thumb: { position: 'absolute', left: 0, padding: (THUMB_SIZE - 30) / 2 },
  marker: { width: 30, height: 30, borderRadius: 15, borderWidth: 8, backgroundColor: 'white' },
});
