import { StyleSheet } from 'react-native';
import { AppText } from '@/ui/text';
import { Fonts } from '@/ui/theme';

interface PlayerStatSummaryRowItemProps {
  playerId: string;
  statKey?: string;
  stat?: number;
  /** Stands in place of the number. */
  statText?: string;
  statLabel: string;
  descColor?: string;
  statColor?: string;
  /** Told by the row, so that a list's hundreds of chips needn't each follow the store. */
  isSmallScreen?: boolean;
  onPress?: (playerId: string, statKey: string) => void;
}

/** One statistic: its label over its value. A single text, since a row has ten of them to refill. */
export function PlayerStatSummaryRowItem(props: PlayerStatSummaryRowItemProps) {
  const { playerId, statKey = '', onPress } = props;
  return (
    <AppText
      color={props.statColor}
      onPress={onPress && (() => onPress(playerId, statKey))}
      role={onPress && 'button'}
      style={props.isSmallScreen ? styles.narrowChip : styles.chip}
    >
      <AppText color={props.descColor} style={styles.label}>
        {props.statLabel.toUpperCase()}
      </AppText>
      {`\n${props.statText || (props.stat ?? '')}`}
    </AppText>
  );
}

export const CHIP_WIDTH = 60;

const CHIP = {
  ...Fonts.Styles.Body3Bold,
  // Browsers paint each positioned element by itself.
  position: 'static',
  flexShrink: 0,
  paddingVertical: 4,
  lineHeight: 15,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  chip: { ...CHIP, width: CHIP_WIDTH },
  narrowChip: { ...CHIP, width: 50 },
  label: Fonts.Styles.Footnote,
});
