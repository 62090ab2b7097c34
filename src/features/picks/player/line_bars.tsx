import { useId } from 'react';
import { View } from 'react-native';
import { DashedRule } from '@/ui/decoration';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/ui/svg';
import { AppText, FixedTextSize } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OutcomeTriangle } from '../outcome_triangle';

interface LineBarsProps {
  /** In the order of play. */
  values: readonly number[];
  line?: number;
  /** The large ones are labelled, and the newest of them is hollow. */
  size: 'small' | 'large';
  /** The line is on better terms. */
  isPromo?: boolean;
}

const SIZES = {
  small: { height: 34, width: 4, least: 2 },
  large: { height: 150, width: 16, least: 1 },
} as const;

const PALE = '#a3bbdb';
const PROMOTED = ['#ffaa7f', '#ff3a6e'] as const;
const SMALL_WIDTH = 88;

/** A statistic in several games, against the line that he has to stay above or below. */
export function LineBars({ values, line, size, isPromo = false }: LineBarsProps) {
  const styles = themed.useThemedStyles();
  const theme = useAppTheme();
  const isLarge = size === 'large';
  const { height, width, least } = SIZES[size];
  const marks = [0, line ?? 0, ...values];
  const lowest = Math.min(...marks);
  const range = Math.max(...marks) - lowest || height;
  const scale = (value: number) => (height * Math.abs(value)) / range;
  const zero = scale(lowest);

  const bars = values.map((value, index) => {
    const isNewest = isLarge && line !== undefined && index === values.length - 1;
    const isAbove = value > (line ?? Number.POSITIVE_INFINITY);
    const color = isAbove ? theme.lilac : isLarge ? theme.gray400 : PALE;
    const size = Math.max(scale(value), least);
    return { value, isNewest, isAbove, color, size, isBelowZero: value < 0 };
  });

  return (
    <FixedTextSize>
      <View style={[styles.area, { height }, isLarge && styles.labelled]}>
        {bars.map(({ color, size, isBelowZero, isNewest }, index) => (
          <View key={index} style={styles.column}>
            <View
              style={[
                { position: 'absolute', width, height: size },
                isBelowZero ? styles.hanging : styles.standing,
                { bottom: isBelowZero ? zero - size : zero },
                isLarge
                  ? {
                      borderWidth: 1,
                      borderColor: color,
                      backgroundColor: isNewest ? 'transparent' : `${color}66`,
                    }
                  : { backgroundColor: color },
              ]}
            />
          </View>
        ))}
        {line !== undefined && (
          <View style={[styles.line, { bottom: zero + scale(line) - (isLarge ? 1 : 4) }]}>
            {isLarge ? (
              <DashedRule color={theme.primaryText} style={styles.dashes} />
            ) : (
              <DottedArrow isPromo={isPromo} />
            )}
          </View>
        )}
        {isLarge && (
          <View style={styles.labels}>
            {bars.map(({ value, size, isBelowZero, isNewest, isAbove }, index) => (
              <View key={index} style={styles.column}>
                <View
                  style={[
                    styles.label,
                    { bottom: isBelowZero ? zero - size - LABEL_HEIGHT : zero + size + 3 },
                  ]}
                >
                  {isNewest && (
                    <OutcomeTriangle
                      color={isAbove ? theme.lilac : theme.gray400}
                      height={8}
                      outcome={isAbove ? 'over' : 'under'}
                      width={10}
                    />
                  )}
                  <AppText
                    color={isNewest ? theme.primaryText : theme.secondaryText}
                    style={styles.value}
                  >
                    {Number(value.toFixed(1))}
                  </AppText>
                </View>
              </View>
            ))}
          </View>
        )}
      </View>
    </FixedTextSize>
  );
}

/** Dots across the chart that end in an arrowhead. */
function DottedArrow({ isPromo }: { isPromo: boolean }) {
  const { gray300 } = useAppTheme();
  const id = useId();
  const [first, last] = isPromo ? PROMOTED : [gray300, gray300];
  return (
    <Svg height={8} viewBox={`0 0 ${SMALL_WIDTH} 8`} width={SMALL_WIDTH}>
      <Defs>
        <LinearGradient
          gradientUnits="userSpaceOnUse"
          id={id}
          x1="0"
          x2={SMALL_WIDTH}
          y1="0"
          y2="0"
        >
          <Stop offset="0" stopColor={first} />
          <Stop offset="1" stopColor={last} />
        </LinearGradient>
      </Defs>
      <Path
        d={`M2 4H${SMALL_WIDTH - 8}`}
        fill="none"
        stroke={`url(#${id})`}
        strokeDasharray="0 4"
        strokeLinecap="round"
        strokeWidth={2}
      />
      <Path d={`M${SMALL_WIDTH - 7} .5L${SMALL_WIDTH} 4L${SMALL_WIDTH - 7} 7.5Z`} fill={last} />
    </Svg>
  );
}

const LABEL_HEIGHT = 20;

const themed = createThemedStyleSheet((theme) => ({
  area: { flexDirection: 'row' },
  labelled: { marginTop: LABEL_HEIGHT + 4 },
  column: { flex: 1, alignItems: 'center' },
  standing: { borderTopLeftRadius: 3, borderTopRightRadius: 3 },
  hanging: { borderBottomLeftRadius: 3, borderBottomRightRadius: 3 },
  line: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  dashes: { height: 2 },
  labels: { position: 'absolute', inset: 0, flexDirection: 'row' },
  label: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: LABEL_HEIGHT,
    paddingHorizontal: 4,
    // It interrupts the line.
    backgroundColor: theme.backgroundCard,
  },
  value: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 14,
    lineHeight: 18,
    fontVariant: ['tabular-nums'],
  },
}));
