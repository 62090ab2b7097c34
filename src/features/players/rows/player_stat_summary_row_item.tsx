import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons';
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

/** One statistic: its label over its value. */
export function PlayerStatSummaryRowItem(props: PlayerStatSummaryRowItemProps) {
  const { playerId, statKey = '', onPress } = props;
  const style = props.isSmallScreen ? styles.narrowChip : styles.chip;
  const texts = (
    <>
      <AppText color={props.descColor} numberOfLines={1} style={styles.label}>
        {props.statLabel.toUpperCase()}
      </AppText>
      <AppText color={props.statColor} numberOfLines={1} style={styles.value}>
        {props.statText || props.stat}
      </AppText>
    </>
  );
  return onPress ? (
    <Touchable onPress={() => onPress(playerId, statKey)} style={style}>
      {texts}
    </Touchable>
  ) : (
    <View style={style}>{texts}</View>
  );
}

export const CHIP_WIDTH = 60;

const CHIP = { height: 38, alignItems: 'center', justifyContent: 'center', gap: 2 } as const;

const styles = StyleSheet.create({
  chip: { ...CHIP, width: CHIP_WIDTH },
  narrowChip: { ...CHIP, width: 50 },
  label: Fonts.Styles.Footnote,
  value: Fonts.Styles.Body3Bold,
});
