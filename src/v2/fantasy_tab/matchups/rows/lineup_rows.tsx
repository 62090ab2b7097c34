import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { ScoreBreakdownTutorialTooltip } from '@/features/scores/breakdown/tutorial_tooltips';
import { checkIsAllowSeasonEndPickups } from '@/rules/league';
import { groupByPosition } from '@/rules/lineup';
import { getRosterMatchup } from '@/state/league';
import { useAppWindowDimensions } from '@/ui/hooks';
import { NbaStarterCard } from '../../basketball/matchup/nba_starter_card';
import { useLeagueSport, useLeagueValue } from '../../hooks';
import { createRosterSectionsSelector } from '../../rosters/roster_sections';
import { useLineupEditing } from '../../rosters/use_lineup_editing';
import { MatchupPositionRow } from './matchup_position_row';
import { MatchupSections } from './matchup_sections';
import type { MatchupRowPlace } from './row_place';

export interface MatchupRowsProps extends MatchupRowPlace {
  weekSelector?: ReactNode;
  hideTooltips?: boolean;
}

const ROWS_BY_SPORT: Partial<Record<string, typeof MatchupPositionRow>> = { nba: NbaStarterCard };

function useSections(leagueId: string, week: number, rosterId = 0) {
  const [getSections] = useState(createRosterSectionsSelector);
  return useAppSelector((state) => getSections(state, { leagueId, rosterId, week }));
}

/** The lineups that two managers have set. Whoever owns the left one may change it here. */
export function LineupRows({ weekSelector, hideTooltips, ...place }: MatchupRowsProps) {
  const { leagueId, week, rosterId1, rosterId2 } = place;
  const left = useSections(leagueId, week, rosterId1);
  const right = useSections(leagueId, week, rosterId2);
  const useRoster = useLeagueValue(leagueId, checkIsAllowSeasonEndPickups);
  const { permission, openSlotMove } = useLineupEditing({
    leagueId,
    rosterId: rosterId1,
    week,
    useRoster,
  });
  const Row = ROWS_BY_SPORT[useLeagueSport(leagueId) ?? ''] ?? MatchupPositionRow;
  if (!left) return null;

  const bench = groupByPosition(
    left.bench.filter(({ player }) => player),
    ({ player }) => player,
  );
  return (
    <MatchupSections
      hint={!hideTooltips && <BreakdownHint {...place} />}
      left={{ ...left, bench }}
      renderRow={(pair, section) => (
        <Row
          {...place}
          {...pair}
          hideTooltips={hideTooltips}
          isStarter={section === 'starters'}
          onMove={permission[section] ? openSlotMove : undefined}
        />
      )}
      right={right}
      weekSelector={weekSelector}
    />
  );
}

/** The hint finds the points from the middle of the window, which on a tablet is not the row's. */
function BreakdownHint({ leagueId, week, rosterId1 }: MatchupRowPlace) {
  const { width } = useAppWindowDimensions();
  const leg = useAppSelector((state) => getRosterMatchup(state, leagueId, week, rosterId1).leg);
  return (
    <View style={[styles.hint, { width, marginLeft: -width / 2 }]}>
      <ScoreBreakdownTutorialTooltip isFirst leagueId={leagueId} matchupRoster={leg} week={week} />
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { position: 'absolute', top: 0, left: '50%', height: 46, pointerEvents: 'box-none' },
});
