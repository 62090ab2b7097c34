/*
 * Takes a code of fixed length and reports it once it is complete. The cells only display: the
 * typed text goes to a single input laid over the same area, and each cell shows its character of
 * the shared code. Pressing a filled cell cuts the code there and returns the focus to the input,
 * while completing the code reports it and gives the focus up.
 */
import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { BarePressable } from '../buttons';
import { Pulse } from '../motion';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '../theme';
import { AppTextInput } from './app_text_input';

interface AppCodeInputProps {
  label?: string;
  /** Shown only while the code is complete: editing it hides the error. */
  error?: string;
  codeLength?: number;
  /**
   * Called at each completion, so a code that was edited and completed again is reported again.
   */
  onFulfill?: (code: string) => void;
}

/** A one-time code, a digit in each cell. One unseen input behind the cells takes the typing. */
export function AppCodeInput({ label, error, codeLength = 4, onFulfill }: AppCodeInputProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const input = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const showsError = !!error && code.length === codeLength;
  // The next cell to fill, or the last one when the code is full: with 4 cells, two digits give
  // cell 2, and four give cell 3 instead of a cell that does not exist. -1 matches no cell.
  const focusedCell = isFocused ? Math.min(code.length, codeLength - 1) : -1;

  // Separators go before the cut. With a length of 6, "123 456" becomes "123456"; cut first, it
  // would lose its last digit.
  const change = (text: string) => {
    // A pasted code may come in groups.
    const next = text.replace(/[\s-]/g, '').slice(0, codeLength);
    // The comparison with the current code keeps a repeated change event, or an extra digit typed
    // after the last, from reporting the same code twice.
    if (next.length === codeLength && next !== code) {
      onFulfill?.(next);
      input.current?.blur();
    }
    setCode(next);
  };
  // Drops the pressed digit and all after it: pressing the second cell of "1234" leaves "1". Since
  // the code is then incomplete, the error disappears as well.
  const retypeFrom = (cell: number) => {
    setCode(code.slice(0, cell));
    input.current?.focus();
  };

  return (
    <View style={styles.field}>
      {!!label && (
        <AppText color={showsError ? theme.red : theme.mint} style={Fonts.Styles.Body2}>
          {label}
        </AppText>
      )}
      <View style={styles.cells}>
        <AppTextInput
          accessibilityLabel={label || 'Code'}
          autoCapitalize="characters"
          autoComplete="one-time-code"
          autoFocus
          caretHidden
          keyboardType="number-pad"
          onBlur={() => setIsFocused(false)}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          ref={input}
          style={styles.input}
          textContentType="oneTimeCode"
          value={code}
        />
        {Array.from({ length: codeLength }, (_, cell) => (
          <BarePressable
            accessible={false}
            aria-hidden
            key={cell}
            onPress={() => retypeFrom(cell)}
            style={[
              styles.cell,
              cell === focusedCell && styles.focused,
              cell >= code.length && styles.empty,
            ]}
            tabIndex={-1}
          >
            {code[cell] ? (
              <AppText style={styles.digit}>{code[cell]}</AppText>
            ) : (
              cell === focusedCell && <Caret />
            )}
          </BarePressable>
        ))}
      </View>
      {showsError && (
        <AppText accessibilityRole="alert" style={styles.error}>
          {error}
        </AppText>
      )}
    </View>
  );
}

/**
 * Stands in for the input's own caret, which is hidden. It is drawn only in an empty focused cell,
 * so a full code shows none.
 */
function Caret() {
  const styles = themed.useThemedStyles();
  return <Pulse duration={500} style={styles.caret} from={0} to={1} />;
}

/**
 * The input lies outside the row's layout and comes before the cells, so they are drawn over it
 * and take the presses wherever a digit stands.
 */
const themed = createThemedStyleSheet((theme) => ({
  field: { gap: 8 },
  cells: { flexDirection: 'row', gap: 12 },
  // Not quite invisible: iOS offers no pasting into a view that is.
  input: { position: 'absolute', inset: 0, opacity: 0.02, color: 'transparent' },
  cell: {
    flex: 1,
    maxWidth: 64,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#6A7894',
  },
  focused: { borderBottomWidth: 2, borderBottomColor: theme.mint },
  // Touches go through to the input, which offers to paste.
  empty: { pointerEvents: 'none' },
  digit: { fontSize: 36, color: theme.gray100 },
  caret: { width: 2, height: 34, backgroundColor: theme.gray100 },
  error: { fontSize: 12, color: theme.red },
}));
