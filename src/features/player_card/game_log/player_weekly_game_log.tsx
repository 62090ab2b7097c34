/*
 * Builds the football game log of one season as two grids, the playoffs and the regular season,
 * and hands them to a frame that also gets their load states. Store flags decide which extras
 * apply: playoff weeks, lines for the current week, and the daily draft rank. Weeks with stats are
 * written by the cell helpers, while weeks without them go through a fallback that may offer a
 * pressable line or draft cell. Those cells open the modals rendered beside the frame.
 */
import { useState } from 'react';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { section } from '@/constants/stat_sections';
import { AnalyticsSources, AnalyticsTracker } from '@/core/analytics';
import { type RootState, useAppSelectorShallowEqual } from '@/core/store';
import { PicksService } from '@/features/picks/lines/picks_service';
import { PicksPlayerProjectionMultipleModal } from '@/features/picks/player/picks_player_projection_modal';
import { useDefenseRanks } from '@/features/players/loaders/use_defense_ranks';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { toRowColor } from '@/features/scores/row_colors';
import { getNflDefenseRankingColor } from '@/rules/games';
import {
  getIsDailyDraftStatsInLeagueVisible,
  getIsOverUnderStatsInLeagueVisible,
} from '@/state/dfs';
import { DailyDraftStatsModalContainer } from '../daily_draft/daily_draft_stats_modal';
import { type GridCell, NO_VALUE } from '../grid/cells';
import { getWeeklySections } from '../grid/sections';
import { StatGrid } from '../grid/stat_grid';
import { lineOfWeek, useLinesByWeek } from '../projections/use_weekly_lines';
import { BYE, type LoggedWeek, listPlayoffWeeks, listRegularWeeks } from './football_weeks';
import { GameLogFrame, type GameLogProps, getOpponentWidth } from './game_log_frame';
import { LineHint } from './line_hint';
import { usePlayoffWeeks } from './use_playoff_weeks';
import { BYE_CELL, getDailyDraftCell, getLineCell, getWeeklyCell } from './weekly_cells';

/**
 * The empty title leaves this column without a heading or a rule above it.
 */
const OPPONENT = section('', { opponent: 'OPP' });

/** A league's points may stand alone under their section's title. */
const widthOf = (sport: string) => (key: string) =>
  key === 'opponent' ? getOpponentWidth(sport) : key === 'pts_custom' ? 50 : 38;

/**
 * Runs as a selector under shallow equality, so it returns a flat object of flags, numbers and
 * references from the store. A new object or array built inside a field would differ each time and
 * defeat the comparison.
 */
function getLogValues(state: RootState, { sport, season, team = '' }: GameLogProps) {
  const { season_type: type, league_season: leagueSeason, ...now } = state.sportInfo[sport] ?? {};
  // The status of the team's first regular week, which tells below whether a regular season has
  // begun for this team.
  const opener = state.score.scoreStatusMap[sport]?.[`${season}_regular_1`]?.[team];
  // True only for the NFL season being played now, in its regular part. An earlier season gets no
  // lines and no draft rank.
  const isRunning = sport === 'nfl' && type === 'regular' && season === leagueSeason;
  // Week 0 or a missing week turns the lines off, and lineWeek then stays undefined.
  const hasLines = isRunning && !!now.week && getIsOverUnderStatsInLeagueVisible(state);
  return {
    schedules: state.team.schedulesMap[sport]?.[`${season}_regular`],
    hasPlayoffs: sport === 'nfl' && (type === 'post' || type === 'star' || season !== leagueSeason),
    isAhead:
      type === 'off' || type === 'pre'
        ? season === leagueSeason
        : type === 'regular' && opener === 'pre_game',
    lineWeek: hasLines ? now.week : undefined,
    dailyDraftWeek: isRunning && getIsDailyDraftStatsInLeagueVisible(state) ? now.week : undefined,
  };
}

/** A football season week by week, each value coloured by how good it is. */
export function PlayerWeeklyGameLog(props: GameLogProps) {
  const { sport, season, position, team, scoringSettings: scoring } = props;
  // The flags are worked out afresh from the props, so a change of season or team changes them as
  // well.
  const { schedules, hasPlayoffs, isAhead, dailyDraftWeek, lineWeek } = useAppSelectorShallowEqual(
    (state) => getLogValues(state, props),
  );
  // The played lines and the projections are fetched apart. The load state of the played ones goes
  // on to the frame, while that of the projections is dropped.
  const { weeks: lines, ...load } = useLinesByWeek(props, 'stat');
  const { weeks: projections } = useLinesByWeek(props, 'proj');
  const { weeks: playoffLines, ...playoffLoad } = usePlayoffWeeks(props, hasPlayoffs);
  const playoffWeeks = listPlayoffWeeks(playoffLines);
  const ranks = useDefenseRanks(sport, season);

  // Hooks must run on every render, so without a line week they are still called, but with an
  // empty sport.
  const lineSport = lineWeek ? sport : '';
  const ahead = PicksService.Hooks.usePreGameLineGroupsForPlayer(lineSport, props.playerId);
  const { data: expected } = PicksService.Hooks.useLineProjectedStatsForGameIdAndPlayerId(
    lineSport,
    ahead.data?.[0]?.game_id ?? '',
    props.playerId,
  );

  // An unknown number of weeks counts as 0.
  const count = getFantasyNumWeeksForSport(sport, season) ?? 0;
  const weeks = listRegularWeeks({ count, lines, projections, schedules, team });
  // One week with stats is enough to show the regular season and to rate its values.
  const hasStats = weeks.some(({ stats }) => stats);
  // Ratings are skipped only while the season is ahead and has no stats; the first stats that
  // arrive bring the colours back.
  const rules = { sport, position, scoring, ignoreRating: isAhead && !hasStats };

  const [isPlaying, setIsPlaying] = useState(false);
  const source = AnalyticsSources.PicksUpsellSource.Gamelog;
  const openLines = () => {
    AnalyticsTracker.trackPressPicksUpsell(source);
    setIsPlaying(true);
  };
  const [isDrafting, setIsDrafting] = useState(false);
  const draftSource = AnalyticsSources.DailyDraftUpsellSource.Gamelog;
  const openDailyDraft = () => {
    AnalyticsTracker.trackPressDailyDraftUpsell(draftSource);
    setIsDrafting(true);
  };
  // The picks layout is meant for the regular season, so the playoffs drop it even on a picks
  // card.
  const listSections = (isPlayoffs: boolean) =>
    getWeeklySections(sport, position, scoring, props.isPicks && !isPlayoffs);
  // The first column, from left to right, that has an expected value. The hint hangs on this key
  // alone, so it shows once and not on each line.
  const firstLine = listSections(false)
    .flatMap(({ stats }) => stats)
    .find(({ key }) => expected[key])?.key;
  // For a regular week without stats. The order matters: a bye wins over everything, then a line,
  // then the draft rank, and a dash is left for the rest.
  const getIdleCell = ({ label, opponent }: LoggedWeek, key: string): GridCell => {
    if (opponent === BYE) return BYE_CELL;
    // Labels are texts, so "5" is turned into 5 before it is compared. An expected value of 0 or
    // none is falsy and falls through to the next case.
    const line = Number(label) === lineWeek && expected[key];
    if (line) {
      return { ...getLineCell(line, openLines), hint: key === firstLine && <LineHint /> };
    }
    // The draft place fills only the rank column of the current week, and is read from that week's
    // projection.
    return key === 'pos_rank' && Number(label) === dailyDraftWeek
      ? getDailyDraftCell(position, lineOfWeek(projections, dailyDraftWeek)?.stats, openDailyDraft)
      : NO_VALUE;
  };

  // Both grids take the same label width, wider as soon as there are playoffs, so that "DIV" fits
  // and the columns of the two stand in line.
  const renderGrid = (listed: LoggedWeek[], isPlayoffs: boolean) => (
    <StatGrid
      corner="WK"
      labelWidth={playoffWeeks.length > 0 ? 30 : 22}
      rows={listed.map((week) => ({
        label: week.label,
        cellOf: (key) => {
          // The opponent comes first because it is known from the schedule even when a week has no
          // stats.
          if (key === 'opponent') {
            const rank = ranks?.[week.opponent.replace('@', '')]?.[position];
            return { text: week.opponent, color: toRowColor(getNflDefenseRankingColor(rank)) };
          }
          if (week.stats) return getWeeklyCell(rules, week.stats, key);
          // Playoff weeks never offer lines or draft places, only a dash.
          return isPlayoffs ? NO_VALUE : getIdleCell(week, key);
        },
      }))}
      sections={[OPPONENT, ...listSections(isPlayoffs)]}
      widthOf={widthOf(sport)}
    />
  );

  // The schedule is loaded here because the opponents of weeks without stats are read from it. A
  // grid that is not ready is passed as false.
  return (
    <>
      <ScheduleDataLoader season={season} seasonType="regular" sport={sport} />
      <GameLogFrame
        load={load}
        playoffLoad={playoffLoad}
        playoffs={playoffWeeks.length > 0 && renderGrid(playoffWeeks, true)}
        regularSeason={(hasStats || (isAhead && !!lines)) && renderGrid(weeks, false)}
      />
      <PicksPlayerProjectionMultipleModal
        sport={sport}
        season={season}
        source={source}
        leagueId={props.leagueId}
        onClose={() => setIsPlaying(false)}
        playerId={props.playerId}
        visible={isPlaying}
        week={lineWeek}
      />
      {!!dailyDraftWeek && (
        <DailyDraftStatsModalContainer
          sport={sport}
          season={season}
          source={draftSource}
          leagueId={props.leagueId}
          onClose={() => setIsDrafting(false)}
          playerId={props.playerId}
          visible={isDrafting}
          week={dailyDraftWeek}
        />
      )}
    </>
  );
}
