/*
 * Builds a full settings row around `SettingRowWithInputBox`: the name at the left, the box at the
 * right end, and between them an optional deduction mark and tooltip. What the row doesn't use
 * itself passes on to the box, which opens the prompt. Below the line, an optional sentence
 * repeats the value in words. Both read the same `value`, so they change together once the owner
 * passes a new one.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Row } from '../layout';
import { AppText } from '../text';
import { createThemedStyleSheet, Fonts } from '../theme';
import {
  SettingRowWithInputBox,
  type SettingRowWithInputBoxProps,
} from './setting_row_with_input_box';
import { SettingTooltip } from './setting_tooltip';

interface SettingRowWithInputProps extends SettingRowWithInputBoxProps {
  style?: StyleProp<ViewStyle>;
  /**
   * An empty text counts as none, and the mark is left out.
   */
  tooltip?: string;
  /** Its points are deducted. */
  showNegative?: boolean;
  /** Around the value, in a line that explains it: "1 point every", 25, "yards". */
  textInputPrefix?: string;
  /**
   * Shows only together with `textInputPrefix`, since the prefix decides whether the sentence is
   * drawn at all.
   */
  textInputSuffix?: string;
  /** A further line of explanation. */
  textInputText?: string;
}

/** A setting by its name, with a value that is typed. */
export function SettingRowWithInput({
  style,
  tooltip,
  showNegative,
  textInputPrefix,
  textInputSuffix,
  textInputText,
  ...box
}: SettingRowWithInputProps) {
  const styles = themed.useThemedStyles();
  // Either kind of explanation makes the row higher than its 52 points may allow, so it gets 6
  // points of padding above and below to keep its neighbours apart.
  const isExplained = !!(textInputPrefix || textInputText);
  return (
    <View style={[styles.row, isExplained && styles.explained, style]}>
      <Row style={styles.line}>
        <View style={styles.texts}>
          <AppText style={styles.name}>{box.name}</AppText>
          {!!textInputText && <AppText style={styles.explanation}>{textInputText}</AppText>}
        </View>
        {showNegative && (
          <AppText accessibilityLabel="deducted" style={styles.brackets}>
            {'( '}
            <AppText inheritStyles style={styles.minus}>
              -
            </AppText>
            {' )'}
          </AppText>
        )}
        {!!tooltip && <SettingTooltip text={tooltip} />}
        <View style={styles.end}>
          <SettingRowWithInputBox {...box} />
        </View>
      </Row>
      {!!textInputPrefix && (
        <Row style={styles.sentence}>
          <AppText style={styles.note}>{textInputPrefix}</AppText>
          <View style={styles.underline}>
            <AppText style={[styles.note, styles.value]}>{box.value}</AppText>
          </View>
          <AppText style={styles.note}>{textInputSuffix}</AppText>
        </Row>
      )}
    </View>
  );
}

/**
 * `marginLeft: 'auto'` in `end` pushes the box to the right edge however short the name is, while
 * `flexShrink` in `texts` lets a long name wrap instead of pushing the box out.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { minHeight: 52, justifyContent: 'center', gap: 4, paddingLeft: 24, paddingRight: 16 },
  explained: { paddingVertical: 6 },
  line: { gap: 4 },
  texts: { flexShrink: 1, gap: 2 },
  explanation: { ...Fonts.Styles.Body3, color: theme.secondaryText },
  name: { flexShrink: 1, fontFamily: Fonts.INTER_BOLD, fontSize: 14, color: theme.primaryText },
  brackets: { flexShrink: 0, color: theme.secondaryText },
  minus: { fontFamily: Fonts.INTER_BOLD, color: theme.red },
  end: { marginLeft: 'auto', paddingLeft: 12 },
  sentence: { justifyContent: 'flex-end', gap: 3 },
  note: { fontSize: 12, textAlign: 'right', color: theme.secondaryText },
  value: { textAlign: 'center', color: theme.primaryText },
  underline: {
    minWidth: 16,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderBottomWidth: 2,
    borderColor: theme.secondaryText,
  },
}));
