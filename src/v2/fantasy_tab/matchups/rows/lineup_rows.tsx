/*
 * Draws two set lineups side by side and lets the left one be changed where permission is given.
 * LineupRows reads the sections of both rosters, tidies the left bench and passes them to
 * MatchupSections, which calls back for every pair it shows. The league's sport decides which row
 * component draws a pair. The first starter row reports its height after layout, and the hints
 * lying over it are given that height.
 */
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { isFootball } from '@/constants/sports';
import { useAppSelector } from '@/core/store';
import {
  BoxScoreTutorialTooltip,
  ScoreBreakdownTutorialTooltip,
} from '@/features/scores/breakdown/tutorial_tooltips';
import { checkIsAllowSeasonEndPickups } from '@/rules/league';
import { groupByPosition } from '@/rules/lineup';
import { getRosterMatchup } from '@/state/league';
import { useAppWindowDimensions } from '@/ui/hooks';
import { NbaStarterCard } from '../../basketball/matchup/nba_starter_card';
import { useLeagueSport, useLeagueValue } from '../../hooks';
import { createRosterSectionsSelector } from '../../rosters/roster_sections';
import { useLineupEditing } from '../../rosters/use_lineup_editing';
import { usePlayerGamePress } from '../../rosters/use_player_game_press';
import { MatchupPositionRow } from './matchup_position_row';
import { MatchupSections } from './matchup_sections';
import type { MatchupRowPlace } from './row_place';

export interface MatchupRowsProps extends MatchupRowPlace {
  weekSelector?: ReactNode;
  hideTooltips?: boolean;
  /** While the week's first answers are on their way. */
  isLoading?: boolean;
  /** The rows wait for them. */
  isAwaited?: boolean;
}

/**
 * Sports with a row of their own. Any other sport, or one not known yet, falls back to
 * MatchupPositionRow.
 */
const ROWS_BY_SPORT: Partial<Record<string, typeof MatchupPositionRow>> = { nba: NbaStarterCard };

function useSections(leagueId: string, week: number, rosterId = 0) {
  // React calls the creator once, for the initial state, so the left and the right lineup each
  // keep a selector of their own across renders.
  const [getSections] = useState(createRosterSectionsSelector);
  return useAppSelector((state) => getSections(state, { leagueId, rosterId, week }));
}

/** The lineups that two managers have set. Whoever owns the left one may change it here. */
export function LineupRows({ weekSelector, hideTooltips, isAwaited, ...place }: MatchupRowsProps) {
  const { leagueId, week, rosterId1, rosterId2 } = place;
  const left = useSections(leagueId, week, rosterId1);
  const right = useSections(leagueId, week, rosterId2);
  const useRoster = useLeagueValue(leagueId, checkIsAllowSeasonEndPickups);
  // Bound to `rosterId1` alone, which is why nothing on the right can be moved.
  const { permission, openSlotMove } = useLineupEditing({
    leagueId,
    rosterId: rosterId1,
    week,
    useRoster,
  });
  const Row = ROWS_BY_SPORT[useLeagueSport(leagueId) ?? ''] ?? MatchupPositionRow;
  // Stays 0 until the first starter row has been laid out.
  const [firstHeight, setFirstHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setFirstHeight(nativeEvent.layout.height);
  // Has to come after all the hooks above, or their number would change once the lineup arrives.
  if (!left) return null;

  // Bench entries without a player are dropped before the grouping, so four entries with one empty
  // leave three to be paired.
  const bench = groupByPosition(
    left.bench.filter(({ player }) => player),
    ({ player }) => player,
  );
  return (
    <MatchupSections
      isAwaited={isAwaited}
      hint={!hideTooltips && <Hints {...place} rowHeight={firstHeight} />}
      left={{ ...left, bench }}
      renderRow={(pair, section) => {
        // Permission is looked up by section, so the starters may be open to moves while another
        // section is not. Without `onMove` a row has no button.
        const row = (
          <Row
            {...place}
            {...pair}
            hideTooltips={hideTooltips}
            isStarter={section === 'starters'}
            onMove={permission[section] ? openSlotMove : undefined}
          />
        );
        // pairRows never trims the starters, so index 0 is their top row whenever they have one.
        const isFirst = section === 'starters' && pair.index === 0;
        return isFirst ? (
          <View onLayout={measure} style={styles.first}>
            {row}
          </View>
        ) : (
          row
        );
      }}
      right={right}
      weekSelector={weekSelector}
    />
  );
}

/** The first hint finds the points from the middle of the window, which on a tablet is not the row's. */
function Hints({ leagueId, week, rosterId1, rowHeight }: MatchupRowPlace & { rowHeight: number }) {
  // The hint is as wide as the window but centred on its parent. With a window of 1000 and a
  // parent of 600 it starts at 300 - 500 = -200 and ends at 800, so its middle is at 300, that of
  // the parent.
  const { width } = useAppWindowDimensions();
  const { sport = '', season = '' } = useLeagueValue(leagueId, (league) => league) ?? {};
  const leg = useAppSelector((state) => getRosterMatchup(state, leagueId, week, rosterId1).leg);
  // With no leg or no starters the lookup runs on an empty id, and the press hook below is still
  // called, with whatever that gives.
  const first = leg?.starters?.[0];
  const player = leg?.player_map?.[first ?? ''];
  const openGame = usePlayerGamePress({ leagueId, week, player }, { tab: 'stats' });
  const hint = { leagueId, week, matchupRoster: leg };
  return (
    <>
      <View style={[styles.hint, { width, marginLeft: -width / 2 }]}>
        <ScoreBreakdownTutorialTooltip {...hint} isFirst />
      </View>
      {isFootball(sport) && (
        <BoxScoreTutorialTooltip
          {...hint}
          onPress={openGame}
          rowHeight={rowHeight}
          season={season}
          sport={sport}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // A hint in it may reach over the next row.
  first: { zIndex: 1 },
  hint: {
    position: 'absolute',
    top: 0,
    left: '50%',
    zIndex: 1,
    height: 46,
    pointerEvents: 'box-none',
  },
});
