import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { getSeasonStatsByPositions } from '@/state/player';
import { scoresByWeek } from '@/state/score';
import { LoadingView } from '@/ui/feedback';
import { useLoadWhenMissing } from '@/ui/hooks';
import type { Samples } from '@/ui/samples';
import { LolPlayerScheduleRow } from './lol_player_schedule_row';

function MidLaners() {
  const { season, week } = useAppSelector(({ sportInfo }) => sportInfo.lcs);
  const { result } = useLoadWhenMissing('sample mid laners', async (dispatch) => {
    await dispatch(scoresByWeek('lcs', 'regular', season, week));
    return dispatch(getSeasonStatsByPositions('lcs', season, 'regular', ['MID']));
  });
  if (!result) return <LoadingView />;
  return (
    <View style={{ marginHorizontal: -16 }}>
      {result.data?.slice(0, 4).map((line, index) => (
        <LolPlayerScheduleRow
          season={season}
          week={week}
          isAverage={index > 1}
          key={line.player_id}
          player={line}
          showSchedule={index < 2}
        />
      ))}
    </View>
  );
}

export const samples: Samples = { LolPlayerScheduleRow: MidLaners };
