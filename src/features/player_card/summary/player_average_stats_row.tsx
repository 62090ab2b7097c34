/*
 * Shows a player's per-game averages as a row of columns and asks for them to be loaded. The line
 * comes from the store, getAverageColumns turns it into labels and values, and each column is
 * drawn as plain or pressable depending on whether it has a description. The load and the selector
 * work side by side, so the row is drawn before the figures have come.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { showToast } from '@/core/message_bus';
import { useAppSelector } from '@/core/store';
import { getAverageStatsOrDefault, getPlayerAverageStats } from '@/state/player';
import { Touchable } from '@/ui/buttons';
import { useLoadWhenMissing, useReturns } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { getAverageColumns } from './average_columns';
import { FIGURE_FONT } from './figures';

interface PlayerAverageStatsRowProps {
  sport: string;
  playerId: string;
  season: string;
  /** The fantasy points alone. */
  ptsOnly?: boolean;
  /**
   * Replaces the row's own label style and is not merged with it, so it has to bring font and
   * colour.
   */
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Replaces the value style too, and with it the smaller size used for lcs.
   */
  valueStyle?: StyleProp<TextStyle>;
}

/** What he does in an average game. A column that needs explaining does so when it is pressed. */
export function PlayerAverageStatsRow(props: PlayerAverageStatsRowProps) {
  const { sport, playerId, season, ptsOnly, labelStyle, valueStyle } = props;
  const styles = themed.useThemedStyles();
  const line = useAppSelector((state) => getAverageStatsOrDefault(state, props));
  // The key names what the request depends on, so another player or season counts as a new load.
  // ptsOnly is not part of it, because it narrows the columns drawn and not the data asked for.
  useLoadWhenMissing(`averages ${sport} ${playerId} ${season} ${useReturns()}`, (dispatch) =>
    dispatch(getPlayerAverageStats(playerId, sport, season)),
  );

  return (
    <View style={styles.row}>
      {getAverageColumns(sport, line, ptsOnly).map(({ key, label, value, description }) => {
        // Built once for both cases below, so that a column looks the same whether or not it can
        // be pressed.
        const texts = (
          <>
            <AppText style={labelStyle ?? styles.label}>{label}</AppText>
            <AppText style={valueStyle ?? [styles.value, sport === 'lcs' && styles.small]}>
              {value}
            </AppText>
          </>
        );
        return description ? (
          <Touchable
            key={key}
            onPress={() => showToast({ text: description })}
            style={styles.column}
          >
            {texts}
          </Touchable>
        ) : (
          <View key={key} style={styles.column}>
            {texts}
          </View>
        );
      })}
    </View>
  );
}

/**
 * Columns grow to share the width but stay at least 36 wide, which keeps short values such as a
 * dash from collapsing their column.
 */
const themed = createThemedStyleSheet((theme) => ({
  row: { flexGrow: 1, flexDirection: 'row', gap: 14 },
  column: { minWidth: 36, flexGrow: 1, gap: 2 },
  label: { ...Fonts.Styles.Caption1, letterSpacing: 0.25, color: theme.secondaryText },
  value: { ...FIGURE_FONT, color: theme.primaryText },
  small: { fontSize: 13 },
}));
