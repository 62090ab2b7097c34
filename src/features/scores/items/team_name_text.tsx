import type { StyleProp, TextStyle } from 'react-native';
import type { ScoreItemSide } from '@/rules/games';
import { AppText } from '@/ui/text';
import { useAppTheme } from '@/ui/theme';
import { clamp } from '@/utils/numbers';
import { useGameTeam } from './game_teams';

interface TextSizes {
  least: number;
  most: number;
  /** How wide a letter is, in shares of the text's size. */
  letterWidth: number;
}

/** An M or a W is half as wide again as other letters. */
const countLetters = (text: string) => text.length + text.replace(/[^MW]/g, '').length / 2;

/** Long names are drawn smaller; to measure them would cost a list its smooth scrolling. */
export const fitTextSize = (text: string, room: number, { least, most, letterWidth }: TextSizes) =>
  clamp(Math.floor(room / (countLetters(text) * letterWidth)), least, most);

interface TeamNameTextProps {
  side: Pick<ScoreItemSide, 'team' | 'isHot'>;
  /** A loser's, and those of a game that was called off. */
  isMuted?: boolean;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  children: string;
}

/** What a team is called, in yellow if the user follows it. */
export function TeamNameText({
  side,
  isMuted,
  style,
  numberOfLines = 1,
  children,
}: TeamNameTextProps) {
  const { salmon, yellow, primaryText, secondaryText } = useAppTheme();
  const { isFavorite } = useGameTeam(side.team);
  const plain = isMuted ? secondaryText : primaryText;
  const color = side.isHot ? salmon : isFavorite ? yellow : plain;
  return (
    <AppText
      color={color}
      numberOfLines={numberOfLines}
      style={[style, isFavorite && isMuted && { opacity: 0.75 }]}
    >
      {children}
    </AppText>
  );
}
