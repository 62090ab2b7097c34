import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { NbaOnCourtIndicator } from '@/features/players/marks/nba_on_court_indicator';
import { GameScheduleScore } from '@/features/scores/game_lines/game_schedule_score';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { SEASON_TYPE } from '@/features/scores/player_points/player_lines';
import { getPlayerPosition, getPlayerPositionFullText } from '@/rules/players';
import type { Player } from '@/state/player';
import { getByeWeek } from '@/state/team';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { type PlayerWeek, usePlayerWeek } from './player_week';

interface PlayerInWeek extends PlayerWeek {
  player: Player;
}

/** Where a player has several games a week: the one that his row is about, and what it says of it. */
export interface CountedGame {
  gameId?: string;
  hasStarted: boolean;
  lines: ReactNode;
}

interface PlayerLinesProps extends PlayerInWeek {
  name: string;
  countedGame?: CountedGame;
  /** After the name and the injury. */
  marks?: ReactNode;
  /** After the position and the team. */
  details?: ReactNode;
  /** Under the game. */
  children?: ReactNode;
}

/** Who a player is, and whom his team plays this week. */
export function PlayerLines(props: PlayerLinesProps) {
  const { name, marks, details, countedGame, children, ...playerWeek } = props;
  const { player } = playerWeek;
  const { sport, gameId } = usePlayerWeek(playerWeek);
  const styles = themed.useThemedStyles();
  const position =
    sport === 'nba'
      ? getPlayerPositionFullText(player.position, player.fantasy_positions)
      : getPlayerPosition(player);
  return (
    <View style={styles.lines}>
      <Row style={styles.line}>
        <AppText numberOfLines={1} style={styles.name}>
          {name}
        </AppText>
        <InjuryStatusBadge injuryStatus={player.injury_status} playerStatus={player.status} />
        {gameId && (
          <NbaOnCourtIndicator gameId={gameId} playerId={player.player_id} sport={sport} />
        )}
        {marks}
      </Row>
      <Row style={[styles.line, styles.wrapping]}>
        <AppText style={styles.detail}>{`${position} - ${player.team ?? 'FA'}`}</AppText>
        {details}
      </Row>
      {countedGame ? countedGame.lines : <GameLine {...playerWeek} />}
      {children}
    </View>
  );
}

function GameLine(playerWeek: PlayerInWeek) {
  const { player, week } = playerWeek;
  const { sport, season, gameId } = usePlayerWeek(playerWeek);
  const styles = themed.useThemedStyles();
  const isForNextSeason = useAppSelector(
    ({ sportInfo }) => Number(season) > Number(sportInfo[sport]?.season),
  );
  const bye = useAppSelector((state) => getByeWeek(state, sport, season, player.team));
  const line = {
    sport,
    team: player.team ?? undefined,
    numberOfLines: 1,
    textStyle: styles.detail,
  };

  if (isForNextSeason) {
    return bye ? <AppText style={styles.detail}>{`BYE WEEK (${bye})`}</AppText> : null;
  }
  if (gameId) return <GameScheduleScore {...line} gameId={gameId} />;
  return (
    <GameScheduleScoreByWeek
      {...line}
      isShowWeather
      position={getPlayerPosition(player)}
      season={season}
      seasonType={SEASON_TYPE}
      week={week}
    />
  );
}

const themed = createThemedStyleSheet((theme) => ({
  lines: { flex: 1, minWidth: 0 },
  line: { columnGap: 6 },
  wrapping: { flexWrap: 'wrap' },
  name: { ...Fonts.Styles.Body2Bold, flexShrink: 1, lineHeight: 20, color: theme.primaryText },
  detail: { ...Fonts.Styles.Body3, lineHeight: 16, color: theme.secondaryText },
}));
