import { View } from 'react-native';
import { NbaOnCourtIndicator } from '@/features/players/marks/nba_on_court_indicator';
import { TrendArrow } from '@/features/players/marks/trend_arrow';
import { GameScheduleScore } from '@/features/scores/game_lines/game_schedule_score';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { SEASON_TYPE } from '@/features/scores/player_points/player_lines';
import { getPlayerName, getPlayerPosition, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { type PlayerWeek, usePlayerWeek } from './player_week';

interface PlayerLinesProps extends PlayerWeek {
  player: Player;
  /** The first name as a letter. */
  isNameShort?: boolean;
}

/** Who a player is, and whom his team plays this week. */
export function PlayerLines({ isNameShort = false, ...playerWeek }: PlayerLinesProps) {
  const { player, week } = playerWeek;
  const { sport, season, gameId } = usePlayerWeek(playerWeek);
  const styles = themed.useThemedStyles();
  const { team, injury_status, status } = player;
  const role = `${getPlayerPosition(player)} – ${team ?? 'FA'}`;
  return (
    <View style={styles.lines}>
      <View style={styles.nameLine}>
        <AppText numberOfLines={1} style={styles.name}>
          {isNameShort ? getShortName(player) : getPlayerName(player)}
        </AppText>
        <InjuryStatusBadge injuryStatus={injury_status} playerStatus={status} />
        <TrendArrow playerId={player.player_id} sport={sport} />
        {gameId && (
          <NbaOnCourtIndicator gameId={gameId} playerId={player.player_id} sport={sport} />
        )}
      </View>
      <AppText numberOfLines={1} style={styles.detail}>
        {role}
      </AppText>
      {gameId ? (
        <GameScheduleScore
          gameId={gameId}
          numberOfLines={1}
          sport={sport}
          team={team ?? undefined}
          textStyle={styles.detail}
        />
      ) : (
        <GameScheduleScoreByWeek
          isShowWeather
          numberOfLines={1}
          position={getPlayerPosition(player)}
          season={season}
          seasonType={SEASON_TYPE}
          sport={sport}
          team={team}
          textStyle={styles.detail}
          week={week}
        />
      )}
    </View>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  lines: { flex: 1, minWidth: 0 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: {
    ...Fonts.Styles.Body2Bold,
    flexShrink: 1,
    lineHeight: 20,
    color: theme.primaryText,
  },
  detail: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
}));
