import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useAppSelectorShallowEqual } from '@/core/store';
import { useOpponentRank } from '@/features/players/loaders/use_defense_ranks';
import { toRowColor } from '@/features/scores/row_colors';
import { getNbaDefenseRankingColor } from '@/rules/games';
import { getPairing, type ScheduledGameReference } from '@/state/score';
import { TeamLogo } from '@/ui/player_image';
import { AppText } from '@/ui/text';

interface ScheduleVsTextProps extends ScheduledGameReference {
  position?: string;
  /** Colours the opponent by how well it defends against `position`. */
  useDefenseRankColor?: boolean;
  vsText?: string;
  atText?: string;
  appendedText?: string;
  showOwnTeam?: boolean;
  useImageForOpponent?: boolean;
  /** The picks game shows a team's letters in place of its emblem. */
  isPicks?: boolean;
  color?: string;
  style?: StyleProp<TextStyle>;
  screenShrink?: number;
}

/** Whom a player's team meets in a game, and where: " vs BOS" or " @ BOS". */
export function ScheduleVsText(props: ScheduleVsTextProps) {
  const { sport, team, vsText = ' vs ', atText = ' @ ', appendedText, isPicks = false } = props;
  const { isHome, opponent } = useAppSelectorShallowEqual((state) => {
    const { homeTeam, awayTeam } = getPairing(state, props);
    return { isHome: team === homeTeam, opponent: team === homeTeam ? awayTeam : homeTeam };
  });
  const { rank, loader } = useOpponentRank({
    sport,
    season: props.season ?? '',
    opponent,
    position: props.useDefenseRankColor ? props.position : undefined,
  });
  if (!opponent) return null;

  const look = { color: props.color, style: props.style, screenShrink: props.screenShrink };
  return (
    <View style={styles.row}>
      {loader}
      <AppText {...look}>
        {props.showOwnTeam && team}
        {isHome ? vsText : atText}
        {!props.useImageForOpponent && (
          <>
            <AppText color={toRowColor(getNbaDefenseRankingColor(rank))} inheritStyles>
              {opponent}
            </AppText>
            {!!appendedText && ` ${appendedText}`}
          </>
        )}
      </AppText>
      {props.useImageForOpponent && (
        <View aria-label={opponent} role="img">
          <TeamLogo sport={sport} style={styles.logo} team={opponent} useInitials={isPicks} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 16, height: 16 },
});
