import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import type { ParlayLeg, PickOutcome, WagerType } from '@/rules/picks';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { OutcomeTriangle } from '../outcome_triangle';
import { ParlayAvatarPlayer } from './parlay_avatar_player';

interface ParlayLegLineRowProps {
  leg: ParlayLeg;
  overOrUnder: PickOutcome;
  line: number;
  lineStatName?: WagerType;
  firstName?: string;
  lastName?: string;
  positions?: readonly string[];
}

/** "Over 24.5 Passing Yards" */
export const nameLine = (outcome: PickOutcome, line: number, wagerType = '') =>
  `${outcome} ${line} ${wagerType.replace('_', ' ')}`.replace(/(^|\s)\S/g, (letter) =>
    letter.toUpperCase(),
  );

/** A pick in words, over the player whose it is. */
export function ParlayLegLineRow(props: ParlayLegLineRowProps) {
  const { leg, overOrUnder, line, lineStatName, firstName, lastName, positions = [] } = props;
  const styles = themed.useThemedStyles();
  const { lilac } = useAppTheme();
  const isSmallScreen = useAppSelector(({ device }) => device.isSmallScreen);
  return (
    <Row style={styles.row}>
      <ParlayAvatarPlayer leg={leg} />
      <View style={styles.texts}>
        <Row style={styles.pick}>
          <OutcomeTriangle color={lilac} height={13} outcome={overOrUnder} width={16} />
          <AppText numberOfLines={1} style={[styles.line, { fontSize: isSmallScreen ? 12 : 14 }]}>
            {nameLine(overOrUnder, line, lineStatName)}
          </AppText>
        </Row>
        <AppText numberOfLines={1} style={styles.player}>
          {`${firstName ?? ''} ${lastName ?? ''} ${positions.join(', ')}`}
        </AppText>
      </View>
    </Row>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  row: { gap: 8 },
  texts: { flex: 1, gap: 4 },
  pick: { gap: 6 },
  line: { flexShrink: 1, fontFamily: Fonts.INTER_SEMIBOLD, color: theme.white },
  player: { ...Fonts.Styles.Body3, color: theme.white },
}));
