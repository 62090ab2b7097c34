import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { NbaOnCourtIndicator } from '@/features/players/marks/nba_on_court_indicator';
import { GameScheduleScore } from '@/features/scores/game_lines/game_schedule_score';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { getPlayerPosition, getPlayerPositionFullText } from '@/rules/players';
import type { Player } from '@/state/player';
import { getByeWeek } from '@/state/team';
import { Touchable } from '@/ui/buttons';
import { Row } from '@/ui/layout';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { type PlayerWeek, usePlayerWeek } from './player_week';
import { usePlayerGamePress } from './use_player_game_press';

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
  /** Below all that, with buttons of its own. */
  foot?: ReactNode;
  /** Opens his card. Without it nothing here is a button, so that the lines can stand in one. */
  onPress?: () => void;
}

/** Who a player is, and whom his team plays this week. A press on the game opens its page. */
export function PlayerLines(props: PlayerLinesProps) {
  const { name, marks, details, countedGame, children, foot, onPress, ...playerWeek } = props;
  const { player } = playerWeek;
  const { sport, gameId } = usePlayerWeek(playerWeek);
  const styles = themed.useThemedStyles();
  const positions = getPlayerPositionFullText(player.position, player.fantasy_positions);
  const openGame = usePlayerGamePress(playerWeek, countedGame);
  const who = (
    <>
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
        <AppText style={styles.detail}>{`${positions} - ${player.team ?? 'FA'}`}</AppText>
        {details}
      </Row>
    </>
  );
  const game = (
    <>
      {countedGame ? countedGame.lines : <GameLine {...playerWeek} />}
      {children}
    </>
  );
  if (!onPress) {
    return (
      <View style={styles.lines}>
        {who}
        {game}
        {foot}
      </View>
    );
  }
  return (
    <View style={styles.lines}>
      <Touchable activeOpacity={0.6} onPress={onPress}>
        {who}
      </Touchable>
      <Touchable
        activeOpacity={0.6}
        onPress={openGame ?? onPress}
        // Without a game this is only more room for the finger.
        {...(!(openGame && (!countedGame || countedGame.lines)) && MORE_ROOM)}
      >
        {game}
      </Touchable>
      {foot}
    </View>
  );
}

/** Takes touches for a button nearby, and is none itself. */
export const MORE_ROOM = { accessibilityRole: 'none', tabIndex: -1 } as const;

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
      seasonType={REGULAR_SEASON}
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
