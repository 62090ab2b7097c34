import type { StyleProp, TextStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { describeGameMoment, getGameData } from '@/rules/games';
import { scoresForDFS } from '@/state/dfs';
import { getLatestScoreSelector } from '@/state/score';
import { useLoadWhenMissing } from '@/ui/hooks';
import { AppText } from '@/ui/text';

interface LineGameTextProps {
  sport: string;
  gameId: string;
  team?: string;
  style?: StyleProp<TextStyle>;
}

/** When and against whom a line is decided: "Sun 4:25 PM @ OAK". */
export function LineGameText({ sport, gameId, team, style }: LineGameTextProps) {
  const game = useAppSelector((state) => getLatestScoreSelector(state, { sport, gameId }));
  useLoadWhenMissing(
    `picks games ${sport}`,
    (dispatch) => dispatch(scoresForDFS({ sports: [sport] })),
    !game,
  );
  if (!game) return null;
  const { homeTeam = 'TBD', awayTeam = 'TBD' } = getGameData(sport, game);
  const pairing = team === homeTeam ? `vs ${awayTeam}` : `@ ${homeTeam}`;
  return (
    <AppText numberOfLines={1} style={style}>
      {`${describeGameMoment(game)} ${pairing}`}
    </AppText>
  );
}
