/*
 * Draws a football season as a sideways row of week cards, each with the opponent and the
 * projected and final points. The schedule comes from the store, and while it is missing a loader
 * takes the place of the row. `getColumns` turns a week's projection and statistics into text, by
 * the given scoring or by ready-made totals. With a league, pressing a week opens its score
 * breakdown.
 */
import { useState } from 'react';
import { getFantasyNumWeeksForSport } from '@/constants/seasons';
import { useAppSelector } from '@/core/store';
import { ScoreBreakdownModal } from '@/features/scores/breakdown/score_breakdown_modal';
import { ScheduleDataLoader } from '@/features/scores/loaders/schedule_data_loader';
import { calcScore, formatPoints, type StatMap } from '@/rules/scoring';
import { CardSection, SidewaysRow } from '../card_section';
import { useWeeklyLines } from './use_weekly_lines';
import { type PointsColumn, WEEK_WIDTH, WeekCard } from './week_card';

interface CarouselProps {
  sport: string;
  playerId: string;
  team: string;
  season: string;
  currentWeek: number;
  /** In a league, a week opens the breakdown of its points. */
  leagueId?: string;
  /**
   * When given, it decides the columns alone and `isPicks` has no effect on them.
   */
  scoringSettings?: StatMap;
  isPicks?: boolean;
}

/** Where nobody says how points are counted: label → the statistic that holds them. */
const PLAIN_COLUMNS = { STD: 'pts_std', PPR: 'pts_ppr' };
/**
 * Has the same form as the plain columns, but shows a single total under another label.
 */
const PICKS_COLUMNS = { FPTS: 'pts_ppr' };

/**
 * Gives one column without a label if there are scoring settings. Otherwise there is one for each
 * label: two as a rule, one for picks.
 */
function getColumns(
  props: CarouselProps,
  week: number,
  projection?: StatMap,
  stats?: StatMap,
): PointsColumn[] {
  const { sport, scoringSettings: scoring, isPicks } = props;
  // Only a missing value becomes a dash. A player who made 0 points gets a formatted zero, which
  // tells the two apart.
  const write = (points?: number) => (points === undefined ? '-' : formatPoints(points));
  if (scoring) {
    // Without a projection the `&&` passes undefined on to `write`, so nothing is calculated and a
    // dash appears. The same goes for the statistics of a week not yet played.
    const projected = write(projection && calcScore(sport, projection, scoring, true, week));
    return [{ projected, final: write(stats && calcScore(sport, stats, scoring)) }];
  }
  return Object.entries(isPicks ? PICKS_COLUMNS : PLAIN_COLUMNS).map(([label, key]) => ({
    label,
    projected: write(projection?.[key]),
    final: write(stats?.[key]),
  }));
}

/** A football season week by week: the opponent, and the points expected and made. */
export function PlayerProjectionsStatsCarouselNfl(props: CarouselProps) {
  const { sport, playerId, team, season, currentWeek, leagueId } = props;
  const schedule = useAppSelector(
    ({ player }) => player.scheduleByTeam[sport]?.[season]?.regular?.[team],
  );
  const projectionOf = useWeeklyLines(props, 'proj');
  const statsOf = useWeeklyLines(props, 'stat');
  // It keeps its week while it slides away.
  const [breakdown, setBreakdown] = useState<{ week: number; visible: boolean }>();
  // All hooks stand above this return, since React needs them in the same order on each render.
  // Once the schedule is in the store, the selector draws the component again with the weeks.
  if (!schedule?.length)
    return <ScheduleDataLoader season={season} seasonType="regular" sport={sport} />;

  // Counts from 1 up to the season's number of weeks. If that number isn't known, the row stays
  // empty.
  const weeks = Array.from(
    { length: getFantasyNumWeeksForSport(sport, season) ?? 0 },
    (_, index) => index + 1,
  );
  // Week 3 is found at index 2. An entry may be one game or a list of games, of which the first is
  // used; a week without an entry gives undefined, and so no opponent.
  const opponentOf = (week: number) => {
    const game = [schedule[week - 1] ?? []].flat().at(0);
    const isAtHome = game?.home.team === team;
    return game && { isAtHome, team: (isAtHome ? game.away : game.home).team };
  };

  // The row starts one week before the current one: in week 5 it skips 5 - 2 = 3 cards and week 4
  // comes first. For weeks 1 and 2 it starts at the beginning.
  return (
    <CardSection title="PROJECTIONS">
      <SidewaysRow startAt={Math.max(0, currentWeek - 2) * WEEK_WIDTH}>
        {weeks.map((week) => (
          <WeekCard
            columns={getColumns(props, week, projectionOf(week), statsOf(week))}
            hideTeamLogo={!leagueId}
            isCurrent={week === currentWeek}
            key={week}
            onPress={leagueId ? () => setBreakdown({ week, visible: true }) : undefined}
            opponent={opponentOf(week)}
            sport={sport}
            week={week}
          />
        ))}
      </SidewaysRow>
      {breakdown && (
        <ScoreBreakdownModal
          {...breakdown}
          leagueId={leagueId}
          playerId={playerId}
          sport={sport}
          onClose={() => setBreakdown({ ...breakdown, visible: false })}
          showExtraData
          stat={statsOf(breakdown.week)}
        />
      )}
    </CardSection>
  );
}
