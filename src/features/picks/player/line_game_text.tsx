import type { StyleProp, TextStyle } from 'react-native';
import { describeGameMoment, getGameData } from '@/rules/games';
import { AppText } from '@/ui/text';
import { useGameOfLine } from '../lines/use_game_of_line';

interface LineGameTextProps {
  sport: string;
  gameId: string;
  team?: string;
  style?: StyleProp<TextStyle>;
}

/** When and against whom a line is decided: "Sun 4:25 PM @ OAK". */
export function LineGameText({ sport, gameId, team, style }: LineGameTextProps) {
  const game = useGameOfLine(sport, gameId);
  if (!game) return null;
  const { homeTeam = 'TBD', awayTeam = 'TBD' } = getGameData(sport, game);
  const pairing = team === homeTeam ? `vs ${awayTeam}` : `@ ${homeTeam}`;
  return (
    <AppText numberOfLines={1} style={style}>
      {`${describeGameMoment(game)} ${pairing}`}
    </AppText>
  );
}
