/*
 * Draws a value in a box that looks like an input but is a button. A press sends the prompt's
 * properties over the message bus to open the `input_prompt` dialog, where the typing happens.
 * Nothing is kept here, so the box shows the new value only after the owner passes it in.
 */
import { Platform, View } from 'react-native';
import { openGlobalModal } from '@/core/message_bus';
import { Touchable } from '../buttons';
import type { InputPrompt } from '../dialogs/input_prompt_modal';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts } from '../theme';

export interface SettingRowWithInputBoxProps extends InputPrompt {
  /** Stands before the box, such as "$". */
  textLabel?: string;
  /**
   * Colours the border as well, so the box looks borderless; with `isChanged` the mint border
   * still wins, as its style comes last.
   */
  textInputBackgroundColor?: string;
  /** The user has not set the value. */
  isDefault?: boolean;
  /** It is not saved yet. */
  isChanged?: boolean;
}

/**
 * The iOS keyboard named here has digits along with signs such as the minus, and exists on iOS
 * only, hence the other choice elsewhere.
 */
const KEYBOARD = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'default';

/** Shows a value and asks for a new one. The owner checks what was typed and hands it back. */
export function SettingRowWithInputBox({
  textLabel,
  textInputBackgroundColor: backgroundColor,
  isDefault,
  isChanged,
  keyboardType = KEYBOARD,
  ...prompt
}: SettingRowWithInputBoxProps) {
  const styles = themed.useThemedStyles();
  // The empty default is for the box alone; the dialog gets `prompt` as it came, with `value`
  // still undefined.
  const { name, value = '', textInputLabel } = prompt;
  // `keyboardType` was taken out of `prompt` to give it a default, so it has to be added again.
  // The properties for the box's look stay behind.
  const ask = () =>
    openGlobalModal({ modal: 'input_prompt', modalParams: { ...prompt, keyboardType } });

  return (
    <Touchable hitSlop={8} onPress={ask} style={styles.row}>
      {/* Its own texts name the button; this puts the setting's name before them. */}
      <View aria-label={name} role="img" style={styles.unseen} />
      {!!textLabel && <AppText style={styles.quiet}>{textLabel}</AppText>}
      <View
        style={[
          styles.box,
          !!textInputLabel && styles.withUnit,
          !!backgroundColor && { backgroundColor, borderColor: backgroundColor },
          isChanged && styles.changed,
        ]}
      >
        <AppText numberOfLines={1} style={[styles.value, isDefault && styles.quiet]}>
          {value}
        </AppText>
        {!!textInputLabel && (
          <AppText numberOfLines={1} style={styles.unit}>
            {textInputLabel}
          </AppText>
        )}
      </View>
    </Touchable>
  );
}

/**
 * With a unit, the content needs 3 + 18 + 12 = 33 points plus 2 of border, which fits in the
 * minimum of 44, so boxes with and without units are equally high at the normal text size.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  box: {
    minWidth: 64,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: theme.backgroundCard,
    backgroundColor: theme.backgroundCard,
  },
  changed: { borderColor: theme.mint },
  unseen: { position: 'absolute' },
  withUnit: { paddingTop: 3 },
  value: {
    fontFamily: Fonts.INTER_SEMIBOLD,
    fontSize: 16,
    lineHeight: 18,
    fontVariant: ['tabular-nums'],
    color: theme.primaryText,
  },
  quiet: { color: theme.secondaryText },
  unit: { fontFamily: Fonts.INTER_BOLD, fontSize: 10, lineHeight: 12, color: theme.secondaryText },
}));
