import { View } from 'react-native';
import { lolImages } from '@/assets/catalogues/lol';
import type { ScoredGame } from '@/state/score';
import { Picture } from '@/ui/images';
import { useGetTheme } from '@/ui/theme';

interface LolGameResultDotProps {
  /** Missing where a game of the match hasn't been played. */
  game?: Pick<ScoredGame, 'status' | 'metadata' | 'substitute'>;
  team?: string | null;
}

/** How a game of a match has gone for a player's team. Another sign tells that a substitute played. */
export function LolGameResultDot({ game, team }: LolGameResultDotProps) {
  const theme = useGetTheme();
  const winner = game?.metadata?.winner_team;
  const decided = winner === team ? theme.lolMatchupVictoryColor : theme.lolMatchupLossColor;
  const open = winner ? decided : theme.lolMatchupButtonBackground;
  const color = game?.status === 'in_game' ? theme.lolMatchupNeutralScoreColor : open;
  if (game?.substitute) return <Picture size={12} source={lolImages.icon_sub} tintColor={color} />;
  return <View style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: color }} />;
}
