import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useAppWindowDimensions } from '@/ui/hooks';
import { AppText, useTextScale } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';

const LINE_HEIGHT = 16;

interface PlayerNicknameTextProps {
  leagueId: string;
  rosterId: number;
  playerId?: string;
  /** Follows his other marks, and goes before it would be two letters and "…". */
  isLastMark?: boolean;
}

/** What a team's owner calls one of its players, if anything. */
export function PlayerNicknameText({
  leagueId,
  rosterId,
  playerId,
  isLastMark,
}: PlayerNicknameTextProps) {
  const nickname = useAppSelector(
    ({ league }) =>
      league.rostersInLeagueMap[leagueId]?.[rosterId]?.metadata?.[`p_nick_${playerId}`],
  );
  const height = LINE_HEIGHT * useTextScale();
  if (!nickname) return null;
  const text = <Nickname isLastMark={isLastMark} text={`(${nickname})`} />;
  if (!isLastMark) return text;
  return (
    <View style={[styles.place, { height }]}>
      <View style={{ width: 1, height }} />
      {text}
    </View>
  );
}

function Nickname({ text, isLastMark }: { text: string; isLastMark?: boolean }) {
  const { secondaryText } = useAppTheme();
  const maxWidth = useAppWindowDimensions().width / 2 - 80;
  return (
    <AppText
      color={secondaryText}
      mayEnd
      numberOfLines={1}
      style={[Fonts.Styles.Caption1, { maxWidth }, isLastMark && styles.mark]}
    >
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  // What lacks its least width goes to a second line, which nobody sees.
  place: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden' },
  mark: { flexBasis: 44, flexGrow: 1, flexShrink: 1, lineHeight: LINE_HEIGHT },
});
