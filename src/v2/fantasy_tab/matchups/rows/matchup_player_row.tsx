/*
 * Draws one half of a matchup row: name, position, injury, score, game line and stats of a player,
 * or the word for an empty slot. MatchupPlayerRow only chooses between the two, and FilledRow does
 * the reading and drawing. One selector gathers what the row needs from the store, and its
 * `gameId` decides whether score, game and stats are asked for by game or by week. Starters get
 * extra lines for picks and, in a running football game, for the drive. `flip` mirrors the whole
 * half, so that the scores of both teams stand next to the badge.
 */
import { View } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelectorShallowEqual } from '@/core/store';
import { openPlayerCard } from '@/features/player_card/open_player_card';
import { PlayerRecentNewsIndicator } from '@/features/players/news/player_recent_news_indicator';
import { RoleText } from '@/features/players/rows/role_text';
import { GameScheduleScore } from '@/features/scores/game_lines/game_schedule_score';
import { GameScheduleScoreByWeek } from '@/features/scores/game_lines/game_schedule_score_by_week';
import { InjuryStatusBadge } from '@/features/scores/injury_status_badge';
import { REGULAR_SEASON } from '@/features/scores/player_points/player_lines';
import { PlayerScoreText } from '@/features/scores/player_points/player_score_text';
import { PlayerStatText } from '@/features/scores/player_points/player_stat_text';
import { toRowColor } from '@/features/scores/row_colors';
import { getPlayerPosition, getPlayerPositionFullText, getShortName } from '@/rules/players';
import type { Player } from '@/state/player';
import { getByeWeek } from '@/state/team';
import { Touchable } from '@/ui/buttons';
import { getColorForPosition } from '@/ui/positions';
import { AppText, TightText, useTextScale } from '@/ui/text';
import { createThemedStyleSheet, Fonts } from '@/ui/theme';
import { OffRosterMark } from '../../rosters/off_roster_mark';
import { PlayerNicknameText } from '../../rosters/player_nickname_text';
import { PlayerPicksLine } from '../../rosters/player_picks_line';
import { getPlayerGame } from '../../rosters/player_week';
import { usePlayerGamePress } from '../../rosters/use_player_game_press';
import { StarterDrive } from './starter_drive';

interface MatchupPlayerRowProps {
  /**
   * Undefined means that the slot is empty, which is drawn as such rather than left out.
   */
  playerData: Player | undefined;
  leagueId: string;
  rosterId: number;
  week: number;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
  /**
   * Adds the minimum height, the picks line, the weather (except on small screens) and the drive.
   * Bench rows go without them.
   */
  isStarter?: boolean;
  /**
   * Adds a mark below the other lines and changes nothing else.
   */
  isOffRoster?: boolean;
}

/** One player of a matchup, in half the width of a screen. */
export function MatchupPlayerRow({ playerData, ...props }: MatchupPlayerRowProps) {
  // Called before the branch, so it runs for filled and empty slots alike.
  const styles = themed.useThemedStyles();
  if (playerData) return <FilledRow {...props} player={playerData} />;
  return (
    <View style={[styles.half, styles.centered]}>
      <AppText style={[styles.empty, props.flip && styles.right]}>
        {localize(KEYS.common.Empty)}
      </AppText>
    </View>
  );
}

/**
 * A component of its own because its hooks need a player. When a slot is filled or emptied, this
 * one mounts or unmounts and no hook is called conditionally.
 */
function FilledRow(props: Omit<MatchupPlayerRowProps, 'playerData'> & { player: Player }) {
  const { player, leagueId, rosterId, week, flip, isStarter } = props;
  // `team` may be missing: the role line then reads FA, and the drive is left out.
  const { player_id: playerId, team } = player;
  const styles = themed.useThemedStyles();
  // The selector builds a new object on each run, so it is compared field by field. Keep the
  // fields to plain values: a nested object built in here would differ every time and render the
  // row again on every change of the store.
  const { sport, season, byeWeek, gameId, isPlaying, isSmallScreen } = useAppSelectorShallowEqual(
    (state) => {
      // A league that isn't in the store yet gives empty strings, so the lookups below still have
      // something to work with.
      const { sport = '', season = '' } = state.league.leaguesMap[leagueId] ?? {};
      const game = getPlayerGame(state, { leagueId, week, player });
      // Only basketball fills `gameId`. For every other sport it is undefined, and the same check
      // further down picks the game line by week instead of by game.
      return {
        sport,
        season,
        byeWeek: getByeWeek(state, sport, season, team),
        gameId: sport === 'nba' ? game?.game_id : undefined,
        isPlaying: game?.status === 'in_game',
        isSmallScreen: state.device.isSmallScreen,
      };
    },
  );
  // May be undefined. The game area is then a plain View without a press handler or an
  // accessibility hint, and the drive gets no handler either.
  const openGame = usePlayerGamePress({ leagueId, week, player });
  const GameArea = openGame ? Touchable : View;
  // Two readings of the position: this one sets the colour and goes to the weekly game line, while
  // the full text is what the role line shows.
  const position = getPlayerPosition(player);
  const positions = getPlayerPositionFullText(player.position, player.fantasy_positions);
  // The card opens from the name and the role line. The game area below is a separate target, so
  // the two presses don't nest.
  const openCard = () =>
    openPlayerCard({ playerId, team, leagueId, sport, playerInjuryStatus: player.injury_status });
  // Shared by the top line and the role line inside it, so both turn round together when flipped.
  const line = [styles.line, flip && styles.flipped];
  // Four lines: what the picks expect of him may come late.
  const room = { minHeight: 78 * useTextScale() };

  // At a text scale of 1.5 a starter's half is at least 78 * 1.5 = 117 high, so picks that arrive
  // late don't push the rows below. In the player's bye week, when `byeWeek` equals `week`, the
  // word BYE takes the place of the score. The drive needs four things at once: a starter, a game
  // in progress, the sport nfl and a team.
  return (
    <View style={[styles.half, isStarter && room, isPlaying && styles.playing]}>
      <View style={[line, styles.top]}>
        <Touchable hitSlop={8} onPress={openCard} style={[styles.texts, flip && styles.end]}>
          <TightText screenShrink={1} style={styles.name}>
            {getShortName(player)}
          </TightText>
          <PlayerNicknameText leagueId={leagueId} playerId={playerId} rosterId={rosterId} />
          <View style={line}>
            <RoleText
              bye={byeWeek}
              isAtEnd={flip}
              isTight
              mayEnd
              positionStyle={{
                ...styles.position,
                color: toRowColor(getColorForPosition(position)),
              }}
              positions={positions}
              style={styles.detail}
              team={team || 'FA'}
            />
            <PlayerRecentNewsIndicator playerId={playerId} sport={sport} style={styles.news} />
            <InjuryStatusBadge
              injuryStatus={player.injury_status}
              minMode={isSmallScreen}
              playerStatus={player.status}
            />
          </View>
        </Touchable>
        {byeWeek === week ? (
          <AppText style={styles.bye}>BYE</AppText>
        ) : (
          <PlayerScoreText
            leagueId={leagueId}
            playerId={playerId}
            week={week}
            gameId={gameId}
            enableDynamicProj
            isFluidWidth
            rightAligned={!flip}
          />
        )}
      </View>
      <GameArea {...(openGame && { accessibilityHint: 'Opens the game', onPress: openGame })}>
        {gameId ? (
          <GameScheduleScore
            flip={flip}
            gameId={gameId}
            sport={sport}
            team={team ?? undefined}
            textStyle={styles.detail}
          />
        ) : (
          <GameScheduleScoreByWeek
            sport={sport}
            season={season}
            week={week}
            team={team}
            position={position}
            flip={flip}
            isShowWeather={isStarter && !isSmallScreen}
            seasonType={REGULAR_SEASON}
            textStyle={styles.detail}
          />
        )}
        <PlayerStatText
          leagueId={leagueId}
          playerId={playerId}
          sport={sport}
          season={season}
          gameId={gameId}
          flip={flip}
          fontSize={10}
          week={week}
        />
      </GameArea>
      {isStarter && (
        <PlayerPicksLine
          displayType="short"
          iconLocation={flip ? 'right' : 'left'}
          leagueId={leagueId}
          player={player}
          source={AnalyticsSources.PicksUpsellSource.Matchup}
          week={week}
        />
      )}
      {props.isOffRoster && (
        <View style={flip && styles.end}>
          <OffRosterMark />
        </View>
      )}
      {isStarter && isPlaying && sport === 'nfl' && team && (
        <StarterDrive team={team} season={season} week={week} flip={flip} onPress={openGame} />
      )}
    </View>
  );
}

/**
 * The two digits added to `mint` are its alpha: hex 14 is 20 of 255, about 8 percent. That works
 * only while the theme gives `mint` as a six-digit hex colour. `minWidth: 0` on `half` and `texts`
 * lets long names shrink instead of widening their side.
 */
const themed = createThemedStyleSheet((theme) => ({
  half: { flex: 1, minWidth: 0, gap: 1, padding: 8 },
  centered: { justifyContent: 'center' },
  playing: { backgroundColor: `${theme.mint}14` },
  line: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 4 },
  top: { alignItems: 'flex-start', gap: 8 },
  flipped: { flexDirection: 'row-reverse' },
  end: { alignItems: 'flex-end' },
  right: { textAlign: 'right' },
  texts: { flex: 1, minWidth: 0 },
  name: {
    ...Fonts.Styles.Body3Bold,
    maxWidth: '100%',
    fontSize: 13,
    lineHeight: 17,
    color: theme.primaryText,
  },
  detail: { ...Fonts.Styles.Caption1, flexShrink: 1, lineHeight: 14, color: theme.gray300 },
  position: { fontFamily: Fonts.Styles.Caption1Bold.fontFamily },
  news: { marginHorizontal: 0 },
  bye: { ...Fonts.Styles.Caption1Bold, fontSize: 11, lineHeight: 17, color: theme.gray200 },
  empty: { ...Fonts.Styles.Body3Bold, color: theme.gray300 },
}));
