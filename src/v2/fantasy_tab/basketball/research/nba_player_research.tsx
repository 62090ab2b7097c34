/*
 * Stacks the panels that help to choose among a player's games, and does the loading that several
 * of them rely on. The schedule and his stats are asked for twice, for the season of the games and
 * for the season whose figures are shown, and his projections for the former. One failed load
 * replaces the whole stack with a retry view, while a first load still under way shows as
 * placeholders in the projections and the two charts.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsSources } from '@/core/analytics';
import { useAppSelector, useAppSelectorShallowEqual } from '@/core/store';
import { PicksProjectionBannerForPlayer } from '@/features/picks/player/picks_projection_banners';
import { CARD_INSET } from '@/features/player_card/card_section';
import { useLinesByWeek } from '@/features/player_card/projections/use_weekly_lines';
import { SeasonBlocks } from '@/features/player_card/summary/season_blocks';
import { SeasonOutlook } from '@/features/player_card/summary/season_outlook';
import { getSummaryCalendar } from '@/features/player_card/summary/summary_calendar';
import { PlayerNewsResearch } from '@/features/players/news/player_news_research';
import { useSchedule } from '@/features/scores/loaders/schedule_data_loader';
import type { Player } from '@/state/player';
import { getFiguresSeason } from '@/state/sport_info';
import { FailedView } from '@/ui/feedback';
import { useLeagueValue } from '../../hooks';
import { NbaHomeAwayAverageResearch } from './nba_home_away_average_research';
import { NbaOpponentDefenseResearch } from './nba_opponent_defense_research';
import { NbaRecentGamesChart } from './nba_recent_games_chart';
import { NbaWeekProjectionResearch } from './nba_week_projection_research';
import { NbaWeeklyStatsChart } from './nba_weekly_stats_chart';
import { type ClubSeason, getScheduledGames } from './week_games';

interface NbaPlayerResearchProps extends ClubSeason {
  /**
   * Without it the picks banner is left out, and the projections stay on the given week.
   */
  leagueId?: string;
  playerId: string;
  player: Player;
  week: number;
  /**
   * Goes to the recent games chart, which then adds this game's projection beside the past games.
   */
  selectedGameId?: string;
  /** A card has his ranks, outlook and news already. */
  isPlayerCard?: boolean;
}

/** All that helps to choose among a player's games. A plain stack: its host scrolls. */
export function NbaPlayerResearch(props: NbaPlayerResearchProps) {
  const { sport, season, team, leagueId, playerId, player, week } = props;
  // In the first week, for instance, this is last season, as the new one has no figures to go by.
  const displaySeason = useAppSelector((state) => getFiguresSeason(state, sport, season));
  // The shallow comparison spares a render when the calendar's fields are unchanged, even if the
  // object is a new one.
  const calendar = useAppSelectorShallowEqual(({ sportInfo, league }) =>
    getSummaryCalendar(sport, sportInfo[sport], league.leaguesMap[leagueId ?? '']?.status),
  );
  const scoringSettings = useLeagueValue(leagueId, (league) => league?.scoring_settings);

  const schedule = useSchedule(sport, season);
  // Goes by the week of the props, not by the one selected in the projections panel, so the
  // banner's games stay the same while the user steps through weeks there.
  const games = useAppSelector((state) => getScheduledGames(state, props, week));
  const projections = useLinesByWeek(props, 'proj');
  const stats = useLinesByWeek(props, 'stat');
  // Asks for the same lines as stats when both seasons are the same. A hook can't be skipped on
  // that condition, so the call stays.
  const shownStats = useLinesByWeek({ sport, playerId, season: displaySeason }, 'stat');
  const shownSchedule = useSchedule(sport, displaySeason);
  // Keeps the failed loads themselves, so that a retry repeats these and leaves alone those that
  // went well.
  const failed = [schedule, projections, stats, shownStats, shownSchedule].filter(
    ({ hasFailed }) => hasFailed,
  );
  // True during a first load. Once there are weeks to show, loading again leaves the charts in
  // place instead of swapping them for placeholders.
  const isWaiting = shownStats.loading && !shownStats.weeks;

  // In place of everything: the blocks at the end would pass off what is missing as noughts.
  if (failed.length > 0) {
    const retryAll = () => {
      for (const { retry } of failed) retry();
    };
    return (
      <View>
        <FailedView isCompact onRetry={retryAll} />
      </View>
    );
  }

  // The averages and both charts go by the displayed season. The blocks and the outlook get the
  // season of the games instead, as currentSeason in summary.
  const panel = { sport, playerId, leagueId, displaySeason };
  const summary = { sport, playerId, currentSeason: season };
  return (
    <View style={styles.stack}>
      <NbaWeekProjectionResearch
        {...props}
        showPlaceholder={schedule.loading || (projections.loading && !projections.weeks)}
      />
      {!!leagueId && (
        <PicksProjectionBannerForPlayer
          gameIds={games.map(({ game_id: gameId }) => gameId)}
          leagueId={leagueId}
          playerId={playerId}
          position={player.position}
          season={season}
          seasonType={calendar.seasonType}
          source={AnalyticsSources.PicksUpsellSource.Summary}
          sport={sport}
          style={styles.banner}
          team={team}
          useMultipleModal
          week={week}
        />
      )}
      <NbaHomeAwayAverageResearch {...panel} />
      <NbaOpponentDefenseResearch
        sport={sport}
        season={season}
        week={week}
        team={team}
        positions={player.fantasy_positions ?? []}
      />
      <NbaRecentGamesChart
        {...panel}
        season={season}
        selectedGameId={props.selectedGameId}
        showPlaceholder={isWaiting}
      />
      <NbaWeeklyStatsChart {...panel} showPlaceholder={isWaiting} />

      {!props.isPlayerCard && (
        <>
          <SeasonBlocks
            {...summary}
            {...calendar}
            player={player}
            team={team}
            leagueId={leagueId}
            scoringSettings={scoringSettings}
            showsPoints
          />
          {calendar.hasOutlook && <SeasonOutlook {...summary} />}
          <PlayerNewsResearch playerId={playerId} sport={sport} />
        </>
      )}
    </View>
  );
}

/**
 * Spacing comes from the gap and not from the panels, so a panel that draws nothing, such as the
 * defensive ranks without opponents, leaves no hole.
 */
const styles = StyleSheet.create({
  stack: { gap: 24 },
  banner: { marginHorizontal: CARD_INSET },
});
