import { StyleSheet } from 'react-native';
import { getShortLabelFromWagerType, type LegLine } from '@/rules/picks';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { OutcomeTriangle } from '../outcome_triangle';

interface LineTextProps {
  line: LegLine;
  /** Of the triangle, which says whether more or less was picked. */
  color: string;
}

/** What was picked: "▲ 61.5 RUSH YDS". */
export function LineText({ line, color }: LineTextProps) {
  const { secondaryText } = useAppTheme();
  const label = getShortLabelFromWagerType(line.sport, line.wager_type);
  return (
    <Row
      accessibilityLabel={`${line.outcome === 'over' ? 'More' : 'Less'} than ${line.outcome_value} ${label}`}
      accessible
      style={styles.row}
    >
      <OutcomeTriangle color={color} height={10} outcome={line.outcome} width={12} />
      <AppText color={secondaryText} style={styles.text}>
        {`${line.outcome_value} ${label.toUpperCase()}`}
      </AppText>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, gap: 6 },
  text: { ...Fonts.Styles.Body2, flexShrink: 1, fontVariant: ['tabular-nums'] },
});
