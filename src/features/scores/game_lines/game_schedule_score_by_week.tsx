/*
 * Draws the one-line text of a team's football week: a bye, a game ahead or a game under way or
 * finished. The outer component turns away rows that have no line, then Line reads the game
 * through useLoadedClubGame, which also requests it when it is missing or running. Line settles
 * the cases in order: bye, game not yet in the store, game ahead, game started. Only a game ahead
 * goes on to GameAhead, which looks up the opponent's defence rank and colours the matchup with
 * it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { useOpponentRank } from '@/features/players/loaders/use_defense_ranks';
import {
  describeStart,
  describeStartedFootballGame,
  getNflDefenseRankingColor,
  hasStarted,
  isRedZoneSide,
  seeGameFrom,
} from '@/rules/games';
import type { Game } from '@/state/score';
import { AppText } from '@/ui/text';
import { Fonts, toLegible } from '@/ui/theme';
import { getOrdinalFromNumber } from '@/utils/numbers';
import { ScheduleDataLoader } from '../loaders/schedule_data_loader';
import { toRowColor } from '../row_colors';
import { ForecastIcon } from './forecast_icon';
import { lineStyles } from './line_styles';
import { TeamName } from './team_name';
import { useLoadedClubGame } from './use_club_game';

interface GameScheduleScoreByWeekProps {
  sport: string;
  /** A free agent has no line. */
  team?: string | null;
  season: string;
  week: number;
  /** The part of football's season that is running, unless given. */
  seasonType?: string;
  /** Colours the opponent by how well it defends against this position. */
  position?: string | null;
  /**
   * Adds the opponent's rank in brackets after the matchup; without a rank nothing is added.
   */
  displayFullPositionalRank?: boolean;
  /**
   * Has an effect only until the game starts.
   */
  isShowWeather?: boolean;
  /**
   * Leaves out the start time before the matchup; a started game isn't affected.
   */
  isHideTime?: boolean;
  showOpponentName?: boolean;
  /** Mirrors it, for the team on the right. */
  flip?: boolean;
  /**
   * Comes last in the style list, so it wins over the themed and the flipped styles.
   */
  textStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

type LineProps = GameScheduleScoreByWeekProps & { team: string };

/** The line of a football player's row: his team's game of a week, which it loads itself. */
export function GameScheduleScoreByWeek(props: GameScheduleScoreByWeekProps) {
  const { sport, team } = props;
  // An empty team counts as none. The check stands outside Line so that its hooks, and the request
  // they make, run only for rows that have something to show.
  return sport === 'nba' || !team ? null : <Line {...props} team={team} />;
}

function Line(props: LineProps) {
  const { sport, season, week, team, flip } = props;
  const styles = lineStyles.useThemedStyles();
  // A given season type wins, then the one the store holds for the NFL, then 'regular' while the
  // store has none.
  const seasonType = useAppSelector(
    (state) => props.seasonType ?? state.sportInfo.nfl?.season_type ?? 'regular',
  );
  const { game, isBye } = useLoadedClubGame({ sport, season, seasonType, week }, team);
  // Shared by the bye and the game text, so that both cut off and align in the same way.
  const look = {
    numberOfLines: props.numberOfLines,
    style: [styles.text, flip && styles.flippedText, props.textStyle],
  };
  // Has to come before the check for a missing game: a resting team has none, so the row would
  // otherwise stay with the loader and never say BYE.
  if (isBye) return <AppText {...look}>BYE</AppText>;
  // Only the schedule tells that his team rests.
  if (!game?.metadata) {
    return <ScheduleDataLoader season={season} seasonType="regular" sport={sport} />;
  }

  // The feed's own flag decides when it is there, even when it is false; hasStarted is asked only
  // if the flag is null or undefined.
  const isAhead = !(game.metadata.has_started ?? hasStarted(game));
  return (
    <View style={[styles.row, flip && styles.flippedRow]}>
      <AppText {...look}>
        {isAhead ? <GameAhead {...props} game={game} /> : describeStartedFootballGame(game, team)}
      </AppText>
      {isAhead && props.isShowWeather && <ForecastIcon game={game} />}
      {isRedZoneSide(game, seeGameFrom(game, team).side) && (
        <AppText style={badge.redZone}>RZ</AppText>
      )}
    </View>
  );
}

/**
 * Returns pieces of text, not a row, because it is rendered inside Line's AppText and takes its
 * font from there.
 */
function GameAhead({ game, sport, season, team, position, ...shown }: LineProps & { game: Game }) {
  const { matchup, opponent, side } = seeGameFrom(game, team);
  // The hook hands back a loader element along with the rank. It must be rendered, as below, or
  // the rank's data isn't asked for by this row.
  const { rank, loader } = useOpponentRank({ sport, season, opponent, position });
  return (
    <>
      {loader}
      {!shown.isHideTime && `${describeStart(game)} `}
      <AppText color={toRowColor(getNflDefenseRankingColor(rank))} inheritStyles>
        {matchup}
        {shown.showOpponentName && (
          <TeamName prefix={side === 'home' ? ' ' : '  '} sport={sport} team={opponent} />
        )}
        {shown.displayFullPositionalRank && !!rank && ` (${getOrdinalFromNumber(rank)})`}
      </AppText>
    </>
  );
}

/**
 * Both the badge's text colour and the colour its background is made legible against, so the two
 * must change together.
 */
const WHITE = '#ffffff';

/**
 * The badge doesn't shrink, while the line's text does, so a narrow row shortens the text and
 * keeps the badge whole. The hidden overflow clips the background to the rounded corners.
 */
const badge = StyleSheet.create({
  redZone: {
    flexShrink: 0,
    fontFamily: Fonts.INTER_BOLD,
    fontSize: 8,
    lineHeight: 12,
    color: WHITE,
    backgroundColor: toLegible('#FF2A6D', WHITE),
    marginHorizontal: 2,
    paddingHorizontal: 3,
    borderRadius: 3,
    overflow: 'hidden',
  },
});
