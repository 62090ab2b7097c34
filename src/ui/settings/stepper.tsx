/*
 * Shows a number between two buttons that report `value - 1` and `value + 1`. It holds no state:
 * the number changes only when the owner passes the new one back.
 */
import { IconButton } from '../buttons';
import { Row } from '../layout';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';

interface StepperProps {
  /** What is counted; the buttons are named after it. */
  name: string;
  /**
   * Not clamped to the limits. With a value of 5 and a `max` of 3, "More" is disabled and "Less"
   * reports 4.
   */
  value: number;
  onChange: (value: number) => void;
  min?: number;
  /**
   * Without it the default is infinity, which no finite value reaches, so "More" stays enabled.
   */
  max?: number;
}

/** A small whole number between the buttons that take one away and add one. */
export function Stepper({
  name,
  value,
  onChange,
  min = 0,
  max = Number.POSITIVE_INFINITY,
}: StepperProps) {
  const styles = themed.useThemedStyles();
  const { primaryText } = useAppTheme();
  const buttons = { color: primaryText, size: 28 };
  return (
    <Row>
      <IconButton
        {...buttons}
        disabled={value <= min}
        label={`Less: ${name}`}
        name="remove-circle-outline"
        onPress={() => onChange(value - 1)}
      />
      <AppText aria-label={`${name}: ${value}`} style={styles.value}>
        {value}
      </AppText>
      <IconButton
        {...buttons}
        disabled={value >= max}
        label={`More: ${name}`}
        name="add-circle-outline"
        onPress={() => onChange(value + 1)}
      />
    </Row>
  );
}

/**
 * The minimum width and the equally wide digits keep the buttons in place when 9 becomes 10.
 */
const themed = createThemedStyleSheet((theme) => ({
  value: {
    minWidth: 32,
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 16,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: theme.primaryText,
  },
}));
