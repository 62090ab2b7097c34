import { type StyleProp, type TextStyle, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getOwnershipKey, getPlayersOwnershipBatch, type Ownership } from '@/state/player';
import { useLoadWhenMissing } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';

interface OwnershipTextProps {
  playerId: string;
  sport: string;
  seasonType: string;
  season: string;
  week: number;
  leagueType?: number;
  /** Adds the change against the week before. */
  isDisplayDelta?: boolean;
  isShowDecimal?: boolean;
  /** The change stands under the figure, not beside it. */
  isStack?: boolean;
  textStyle?: StyleProp<TextStyle>;
  textColor?: string;
  deltaPositiveTextStyle?: StyleProp<TextStyle>;
  deltaNegativeTextStyle?: StyleProp<TextStyle>;
}

type FieldProps = OwnershipTextProps & { field: keyof Ownership };

/** A week's percentage; undefined while the store lacks the week, which is then asked for. */
function usePercent(props: FieldProps, week: number): number | undefined {
  const { playerId, sport, season, seasonType, leagueType, field } = props;
  const key = getOwnershipKey(season, seasonType, week, leagueType);
  const players = useAppSelector(({ player }) => player.ownership[sport]?.[key]);
  const isWanted = !players && week >= 1;
  useLoadWhenMissing(
    `ownership ${sport} ${key}`,
    (dispatch) => dispatch(getPlayersOwnershipBatch(sport, season, seasonType, week, leagueType)),
    isWanted,
  );
  // There is none before week 1, and a week leaves out the players whom nobody has.
  return isWanted ? undefined : (players?.[playerId]?.[field] ?? 0);
}

function OwnershipText(props: FieldProps) {
  const { week, isShowDecimal, isStack } = props;
  const styles = themed.useThemedStyles();
  const value = usePercent(props, week);
  const previous = usePercent(props, props.isDisplayDelta ? week - 1 : 0);

  const figure = value && (isShowDecimal ? value.toFixed(1) : Math.min(100, Math.ceil(value)));
  const tenths = value && previous ? Number((value - previous).toFixed(1)) : undefined;
  const change = tenths === undefined || isShowDecimal ? tenths : Math.ceil(tenths);
  return (
    <View style={isStack ? styles.stack : styles.row}>
      <AppText color={props.textColor} style={[styles.figure, props.textStyle]}>
        {figure === undefined ? '-' : `${figure}%`}
      </AppText>
      {change !== undefined && (
        <AppText
          style={[
            styles.change,
            isStack && styles.stackedChange,
            change < 0 ? props.deltaNegativeTextStyle : props.deltaPositiveTextStyle,
            change === 0 && styles.unchanged,
          ]}
        >
          {`(${change > 0 ? '+' : ''}${change.toFixed(isShowDecimal ? 1 : 0)}%)`}
        </AppText>
      )}
    </View>
  );
}

/** In how many of the platform's leagues a player is on a roster. */
export const PlayerOwnedPercentText = (props: OwnershipTextProps) => (
  <OwnershipText {...props} field="owned" />
);

/** In how many he is in a lineup. */
export const PlayerStartedPercentText = (props: OwnershipTextProps) => (
  <OwnershipText {...props} field="started" />
);

const themed = createThemedStyleSheet((theme) => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 2 },
  stack: { alignItems: 'center' },
  figure: { ...Fonts.Styles.Caption1Bold, color: theme.primaryText },
  change: { ...Fonts.Styles.Caption1, color: theme.secondaryText },
  unchanged: { color: theme.secondaryText },
  stackedChange: { fontFamily: Fonts.POPPINS_EXTRABOLD },
}));
