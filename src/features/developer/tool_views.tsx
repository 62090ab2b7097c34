/*
 * Holds the building blocks that the developer tabs share: titled cards, lines of text, buttons
 * and labelled rows with a control at the end. Fact is a Remark made of a label and a value, and
 * SwitchRow puts a two-option switch in a LabeledRow. None of them keeps state: what is chosen or
 * on comes in through props, and a change goes out through a callback.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { OutlineButton, type OutlineButtonProps } from '@/ui/buttons';
import { AppTextSwitch } from '@/ui/switches';
import { AppText } from '@/ui/text';
import { ColorsV2, createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';

export function ToolBlock(props: { title: string; note?: string; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View style={styles.block}>
      <AppText accessibilityRole="header" style={styles.title}>
        {props.title}
        {!!props.note && <AppText style={styles.line}>{props.note}</AppText>}
      </AppText>
      {props.children}
    </View>
  );
}

export function Remark({ text }: { text: string }) {
  const styles = themed.useThemedStyles();
  return (
    <AppText selectable style={styles.line}>
      {text}
    </AppText>
  );
}

/**
 * The default covers a value still being fetched: before the answer the line is just the label and
 * a colon.
 */
export function Fact({ label, value = '' }: { label: string; value?: string }) {
  return <Remark text={`${label}: ${value}`} />;
}

/**
 * Takes isChosen out for the border colour and spreads the rest last, so a caller's own height,
 * border or text style wins over the ones here.
 */
export function ToolButton({ isChosen, ...props }: OutlineButtonProps & { isChosen?: boolean }) {
  return (
    <OutlineButton
      borderColor={isChosen ? ColorsV2.MASCOT_ORANGE : undefined}
      height={30}
      textStyles={themed.useThemedStyles().buttonText}
      {...props}
    />
  );
}

export function LabeledRow(props: { label: string; isDisabled?: boolean; children: ReactNode }) {
  const styles = themed.useThemedStyles();
  return (
    <View
      aria-disabled={props.isDisabled}
      style={[styles.row, props.isDisabled && styles.disabled]}
    >
      <AppText style={styles.label}>{props.label}</AppText>
      {props.children}
    </View>
  );
}

interface SwitchRowProps {
  label: string;
  /**
   * Undefined, as for a flag without an override, is shown as Off.
   */
  isOn: boolean | undefined;
  onChange: (isOn: boolean) => void;
  isDisabled?: boolean;
  height?: number;
}

/**
 * Translates between a boolean and the position of an option: true is 1, the place of On, and a
 * change to index 0 is reported as false.
 */
export function SwitchRow({ label, isOn, onChange, isDisabled, height }: SwitchRowProps) {
  const theme = useAppTheme();
  const look = {
    colorToggleActive: theme.backgroundDark,
    colorTextActive: ColorsV2.MASCOT_ORANGE,
    colorTextInactive: ColorsV2.MASCOT_GREY,
  };
  return (
    <LabeledRow isDisabled={isDisabled} label={label}>
      <AppTextSwitch
        accessibilityLabel={`${label}: Off / On`}
        // The keyboard reaches what a finger no longer does.
        confirmationFunction={isDisabled ? () => {} : undefined}
        followsValue
        height={height}
        onChange={(index) => onChange(index === 1)}
        options={[
          { ...look, text: 'Off' },
          { ...look, text: 'On' },
        ]}
        value={isOn ? 1 : 0}
        width={88}
      />
    </LabeledRow>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  block: { gap: 14, padding: 16, borderRadius: 12, backgroundColor: theme.backgroundCard },
  title: { ...Fonts.Styles.Subhead, color: theme.primaryText },
  line: { ...Fonts.Styles.Body3, lineHeight: 18, color: theme.secondaryText },
  buttonText: { fontSize: 12, letterSpacing: 0, textTransform: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.3, pointerEvents: 'none' },
  label: { ...Fonts.Styles.Body2, flex: 1, minWidth: 0, color: theme.primaryText },
}));
