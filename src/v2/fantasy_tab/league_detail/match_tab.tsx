import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { useBottomTabBarControls } from '@/navigation';
import { getRosterMatchup } from '@/state/league';
import { EmptyView, FailedView, LoadingView } from '@/ui/feedback';
import { useMyRosterId } from '../hooks';
import { MatchupSummary } from '../rosters/matchup_summary';
import { createRosterSectionsSelector } from '../rosters/roster_sections';
import { useWeekData } from '../rosters/use_week_data';
import { MatchupRow } from './matchup_row';
import { WeekSelector } from './week_selector';

/** The week's matchup of the user's team, starter against starter. */
export function MatchTab({ leagueId }: { leagueId: string }) {
  const league = useAppSelector((state) => state.league.leaguesMap[leagueId]);
  const [week, onChangeWeek] = useState(league.settings.leg || 1);
  const rosterId = useMyRosterId(leagueId);
  if (rosterId === undefined) {
    return <EmptyView icon="people" title={localize(KEYS.leagueDetail.noTeam)} />;
  }
  return (
    <View style={{ flex: 1 }}>
      <WeekSelector league={league} onChangeWeek={onChangeWeek} week={week} />
      <Matchup leagueId={leagueId} rosterId={rosterId} round={week} />
    </View>
  );
}

interface MatchupProps {
  leagueId: string;
  rosterId: number;
  round: number;
}

function Matchup(team: MatchupProps) {
  const { leagueId, rosterId, round } = team;
  const { height, scrollViewProps } = useBottomTabBarControls();
  const { status, reload } = useWeekData(team);
  const { leg, opponentLeg } = useAppSelectorShallowEqual((state) =>
    getRosterMatchup(state, leagueId, round, rosterId),
  );
  const starters = useStarters(team);
  const opponents = useStarters({ ...team, rosterId: opponentLeg?.roster_id ?? 0 });

  if (!leg) {
    if (status === 'loading') return <LoadingView />;
    if (status === 'failed') return <FailedView onRetry={reload} />;
    return <EmptyView icon="calendar" title={localize(KEYS.leagueDetail.noMatchup)} />;
  }
  return (
    <ScrollView {...scrollViewProps} contentContainerStyle={{ paddingBottom: height + 16 }}>
      <MatchupSummary leagueId={leagueId} rosterId={rosterId} week={round} />
      {starters.map(({ slotPosition, player }, index) => (
        <MatchupRow
          key={index}
          leagueId={leagueId}
          opponent={opponents[index]?.player}
          player={player}
          slot={slotPosition}
          week={round}
        />
      ))}
    </ScrollView>
  );
}

function useStarters(team: MatchupProps) {
  const [getSections] = useState(createRosterSectionsSelector);
  return useAppSelector((state) => getSections(state, team)?.starters) ?? [];
}
