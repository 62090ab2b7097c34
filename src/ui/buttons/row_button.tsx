import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, getLabelColor, useAccent } from '../theme';
import { LoadingDots } from './loading_dots';
import { Pill } from './pill';
import type { TouchableProps } from './touchable';

interface RowButtonProps extends Omit<TouchableProps, 'style' | 'children'> {
  text: string;
  /** What it acts on, for screen readers: every row of a list has the same word. */
  subject?: string;
  loading?: boolean;
  /** The accent, unless given. */
  color?: string;
}

/** The small button at the end of a row. */
export function RowButton({ text, subject, loading, disabled, color, ...props }: RowButtonProps) {
  const styles = themed.useThemedStyles();
  const accent = useAccent();
  const backgroundColor = color ?? accent;
  const labelColor = getLabelColor(backgroundColor);
  return (
    <Pill
      accessibilityLabel={[text, subject].filter(Boolean).join(' ')}
      {...props}
      disabled={disabled || loading}
      height={32}
      loader={<LoadingDots color={labelColor} dotSize={5} />}
      loading={loading}
      style={[styles.button, { backgroundColor }, disabled && styles.disabled]}
    >
      <AppText color={labelColor} style={styles.label}>
        {text}
      </AppText>
    </Pill>
  );
}

const themed = createThemedStyleSheet(() => ({
  button: { minWidth: 80, paddingHorizontal: 12 },
  disabled: { opacity: 0.3 },
  label: Fonts.Styles.ButtonSmall,
}));
