import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getShortLabelFromWagerType, type WagerType } from '@/rules/picks';
import { Touchable } from '@/ui/buttons';
import { ShimmerPlaceholder } from '@/ui/loading';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { LineBars } from './line_bars';
import { useLoadRecentGames, useRecentGames } from './recent_games';

interface LastFiveChartProps {
  playerId: string;
  sport: string;
  wagerType: WagerType;
  /** The line's. */
  outcomeValue: number;
  /** The line is on better terms. */
  isPromo?: boolean;
  onPress?: (wagerType: WagerType) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const PLACEHOLDERS = [20, 40, 80, 30, 70];

/** How often he beat a line of late, at a glance. Whoever shows many of them loads the recent games first. */
export function LastFiveChart(props: LastFiveChartProps) {
  const { playerId, sport, wagerType, outcomeValue, isPromo, onPress } = props;
  const styles = themed.useThemedStyles();
  const { values, average } = useRecentGames(sport, playerId, wagerType);
  if (values.length === 0) {
    return (
      <View style={[styles.frame, props.containerStyle]}>
        <NoGames playerId={playerId} sport={sport} />
      </View>
    );
  }
  const content = (
    <>
      <View style={styles.chart}>
        <LineBars isPromo={isPromo} line={outcomeValue} size="small" values={values} />
      </View>
      <AppText numberOfLines={1} style={styles.average}>
        {`L5 Avg. ${average}`}
      </AppText>
    </>
  );
  return onPress ? (
    <Touchable
      accessibilityLabel={`${getShortLabelFromWagerType(sport, wagerType)}, L5 Avg. ${average}`}
      onPress={() => onPress(wagerType)}
      style={[styles.frame, props.containerStyle]}
    >
      {content}
    </Touchable>
  ) : (
    <View style={[styles.frame, props.containerStyle]}>{content}</View>
  );
}

/** Bars that wait for the games; a newcomer has none to wait for. */
function NoGames({ playerId, sport }: Pick<LastFiveChartProps, 'playerId' | 'sport'>) {
  const styles = themed.useThemedStyles();
  const { loading } = useLoadRecentGames(sport, playerId);
  if (!loading) return <AppText style={styles.average}>No games yet</AppText>;
  return (
    <View style={[styles.chart, styles.waiting]}>
      {PLACEHOLDERS.map((share) => (
        <ShimmerPlaceholder
          borderRadius={2}
          color="#3a465b"
          height={(34 * share) / 100}
          key={share}
          width={4}
        />
      ))}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  frame: { width: 96, alignItems: 'center' },
  chart: {
    alignSelf: 'stretch',
    height: 42,
    padding: 4,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: theme.backgroundDark,
  },
  waiting: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-around' },
  average: { ...Fonts.Styles.Caption1, lineHeight: 14, marginTop: 2, color: theme.secondaryText },
}));
