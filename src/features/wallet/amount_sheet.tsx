import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, Platform, type TextInput, type TextStyle, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { BarePressable, GradientButton } from '@/ui/buttons';
import { useKeyboardHidden, useTimeout } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { AppTextInput } from '@/ui/inputs';
import { closeThen, SheetCard } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { toPointNumber } from '@/utils/numbers';
import { addCommasToNumberString } from '@/utils/text';

interface AmountSheetProps {
  title: string;
  /** What the amount is out of, or for how long it holds. */
  subtitle?: ReactNode;
  /** Stands in the field at first. */
  defaultText?: string;
  /** An empty text for a number of anything but dollars. */
  symbol?: string;
  /** How many places may follow the point. */
  decimals?: 0 | 2;
  /** Why this text can't be saved. An empty answer holds it back without a word, nothing lets it pass. */
  check: (text: string) => ReactNode;
  /** Stands under the field while nothing is wrong: the bounds, or what the amount would win. */
  note?: ReactNode | ((text: string) => ReactNode);
  /** What there is to know before it is saved. */
  children?: ReactNode;
  onSave: (amount: number) => void;
  onClose?: () => void;
}

const MOST_CHARACTERS = 6;

/** On Android a field that asks for the keyboard before the sheet has risen doesn't get it. */
const FIELD_DELAY = Platform.OS === 'android' ? 200 : null;

/** Asks for an amount, and gives it back once the sheet has closed. */
export function AmountSheet({
  title,
  subtitle,
  defaultText = '',
  symbol = '$',
  decimals = 0,
  check,
  note,
  children,
  onSave,
  onClose,
}: AmountSheetProps) {
  const theme = useAppTheme();
  const styles = themed.useThemedStyles();
  const [text, setText] = useState(defaultText);
  const [hasField, setHasField] = useState(FIELD_DELAY === null);
  const input = useRef<TextInput>(null);
  useTimeout(() => setHasField(true), FIELD_DELAY);
  // Android's back button closes the keyboard and leaves the field focused, so that no press reopens it.
  useKeyboardHidden(() => Platform.OS === 'android' && Keyboard.dismiss());

  const objection = text ? check(text) : '';
  const caretColor = objection ? theme.salmon : theme.mint;
  const change = (typed: string) => {
    const next = toPointNumber(typed);
    const [, places = ''] = next.split('.');
    if (decimals === 0 || places.length <= decimals) setText(next);
  };
  const save = () => closeThen(onClose ?? (() => {}), () => onSave(Number(text)));

  return (
    <SheetCard
      footer={
        <GradientButton
          disable={objection !== undefined}
          height={48}
          onPress={save}
          text={localize(KEYS.common.Save).toUpperCase()}
        />
      }
      onClose={onClose}
      title={title}
    >
      <View style={styles.content}>
        {!!subtitle && <AppText style={styles.quiet}>{subtitle}</AppText>}
        <BarePressable
          accessible={false}
          onPress={() => input.current?.focus()}
          style={[styles.box, !!objection && styles.wrong]}
          tabIndex={-1}
        >
          {!!symbol && <AppText style={[styles.amount, styles.symbol]}>{symbol}</AppText>}
          <AppText aria-hidden style={styles.amount}>
            {addCommasToNumberString(text)}
          </AppText>
          {hasField && (
            <AppTextInput
              accessibilityLabel={title}
              autoFocus
              cursorColor={caretColor}
              keyboardAppearance="dark"
              keyboardType={decimals ? 'decimal-pad' : 'number-pad'}
              maxLength={MOST_CHARACTERS}
              onChangeText={change}
              ref={input}
              selectionColor={caretColor}
              // Browsers give the caret the text's colour, which is none.
              style={[styles.field, { caretColor } as TextStyle]}
              value={text}
            />
          )}
        </BarePressable>
        {objection ? (
          <View accessibilityRole="alert" style={styles.objection}>
            <Icon color={theme.salmon} name="alert-circle" size={16} />
            <AppText style={[styles.quiet, styles.reason]}>{objection}</AppText>
          </View>
        ) : (
          <AppText style={styles.quiet}>{typeof note === 'function' ? note(text) : note}</AppText>
        )}
        {children}
      </View>
    </SheetCard>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  quiet: { ...Fonts.Styles.Body2, textAlign: 'center', color: theme.secondaryText },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 64,
    marginVertical: 4,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: theme.mint,
    backgroundColor: theme.backgroundCard,
  },
  wrong: { borderColor: theme.salmon },
  amount: {
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 36,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  symbol: { color: theme.mint },
  // Only its caret shows, beside the amount.
  field: { width: 2, height: 40, fontSize: 32, color: 'transparent' },
  objection: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  reason: { flexShrink: 1, color: theme.salmon },
}));
