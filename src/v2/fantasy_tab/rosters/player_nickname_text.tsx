import type { StyleProp, TextStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useAppWindowDimensions } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';

interface PlayerNicknameTextProps {
  leagueId: string;
  rosterId: number;
  playerId?: string;
  style?: StyleProp<TextStyle>;
}

/** What a team's owner calls one of its players, if anything. */
export function PlayerNicknameText({
  leagueId,
  rosterId,
  playerId,
  style,
}: PlayerNicknameTextProps) {
  const nickname = useAppSelector(
    ({ league }) =>
      league.rostersInLeagueMap[leagueId]?.[rosterId]?.metadata?.[`p_nick_${playerId}`],
  );
  return nickname ? <Nickname style={style} text={`(${nickname})`} /> : null;
}

function Nickname({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const { secondaryText } = useAppTheme();
  const maxWidth = useAppWindowDimensions().width / 2 - 80;
  return (
    <AppText
      color={secondaryText}
      mayEnd
      numberOfLines={1}
      style={[Fonts.Styles.Caption1, { maxWidth }, style]}
    >
      {text}
    </AppText>
  );
}
