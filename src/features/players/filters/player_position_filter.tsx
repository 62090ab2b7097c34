/*
 * Draws a scrolling row with the team or roster chip first and the position chips after it. The
 * chosen position lives here as state, and the owner hears of a change through a timer set after
 * the render. The team or roster choice is different: it belongs to the owner and merely passes
 * through in the props.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsTracker } from '@/core/analytics';
import { useAppSelector } from '@/core/store';
import { getPositionFilters, type PositionFilterOptions } from '@/rules/players';
import { NavigationGestureView } from '@/ui/drag';
import { useDidUpdateEffect, useSyncedRef } from '@/ui/hooks';
import { Icon } from '@/ui/icons';
import { Chip } from '@/ui/options';
import { useAppTheme } from '@/ui/theme';
import { TeamRosterFilter, type TeamRosterFilterProps } from './team_roster_filter';

/**
 * Travels as a position value though it is none, so the receiver of the choice must check for it
 * before matching positions.
 */
export const WATCH = 'WATCH';

/**
 * Changes the label only; the choice reported to the owner stays the key. A value without an
 * entry, such as QB, is shown as it is.
 */
const canonicalNames: Partial<Record<string, string>> = {
  WRRB_FLEX: 'WR/RB',
  REC_FLEX: 'WR/TE',
  SUPER_FLEX: 'SUPER',
  IDP_FLEX: 'IDP',
};

interface PlayerPositionFilterProps extends TeamRosterFilterProps, PositionFilterOptions {
  /** Chosen at first; from then on the row keeps the choice itself. */
  selectedPosition: string;
  /**
   * Called after the press has been handled, not during it.
   */
  onSelect: (position: string) => void;
  showWatchlist?: boolean;
}

/** The chips by which a list of players is narrowed: team or roster, watch list, position. */
export function PlayerPositionFilter(props: PlayerPositionFilterProps) {
  // The empty default serves the lookup below; the roster filter gets the props as they came, with
  // the id still unset.
  const { leagueId = '', sport, showWatchlist = true } = props;
  const theme = useAppTheme();
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const [selected, setSelected] = useState(props.selectedPosition);
  // Lets the timer call the newest callback without making the callback a dependency, which would
  // start the effect again whenever the owner passes a new function.
  const onSelectRef = useSyncedRef(props.onSelect);
  // The chip lights up first, and then the list does its work.
  useDidUpdateEffect(() => {
    // With no delay given, this runs after the current work is done.
    const timer = setTimeout(() => onSelectRef.current(selected));
    // If RB is pressed before the timer for QB has fired, QB is dropped and only RB is reported.
    // Unmounting cancels a waiting report too.
    return () => clearTimeout(timer);
  }, [selected]);

  const select = (value: string) => {
    // Runs on each press of a position, even of the chip already lit, while setting the same value
    // again starts no new report to the owner.
    if (value !== WATCH) AnalyticsTracker.trackLeagueResearch(`filter_position_${value}`);
    setSelected(value);
  };
  // The watch list comes before the positions. The league may be undefined here, with no id or
  // before it is held.
  const values = [...(showWatchlist ? [WATCH] : []), ...getPositionFilters(league, sport, props)];

  return (
    <NavigationGestureView allowed={[]}>
      <ScrollView
        contentContainerStyle={styles.row}
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        <TeamRosterFilter {...props} />
        <View aria-label="Position" role="radiogroup" style={styles.chips}>
          {values.map((value) => {
            const isSelected = value === selected;
            return (
              <Chip
                accessibilityLabel={value === WATCH ? 'Watch list' : undefined}
                gameType={props.gameType}
                key={value}
                onPress={() => select(value)}
                selected={isSelected}
                sport={sport}
                text={canonicalNames[value] ?? value}
              >
                {value === WATCH && (
                  <Icon
                    color={isSelected ? theme.primaryText : theme.gray300}
                    name="star"
                    size={16}
                  />
                )}
              </Chip>
            );
          })}
        </View>
      </ScrollView>
    </NavigationGestureView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingVertical: 8, paddingLeft: 16, paddingRight: 80 },
  chips: { flexDirection: 'row', gap: 8 },
});
