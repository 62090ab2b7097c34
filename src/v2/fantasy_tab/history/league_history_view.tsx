/*
 * Shows all seasons of a league together or just one, from two sources: the league's report and
 * the records typed by hand. Both must have loaded before anything is drawn; then they are merged
 * into one list, and `year` decides what shows. The strip, the summary cards and the year picker
 * set that year. Editing happens on another screen, which gets the year and two flags worked out
 * here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigateMain } from '@/navigation';
import { findSeason, listPastSeasons, type PastSeason } from '@/rules/history';
import { FailedView, LoadingView } from '@/ui/feedback';
import { useLeagueValue } from '../hooks';
import { PlayerHighScoresCard, WeeklyHighScoresCard } from './cards/high_score_cards';
import { OverallTrophyCard } from './cards/overall_trophy_card';
import { SeasonSummaryCard } from './cards/season_summary_card';
import { StandingsCard } from './cards/standings_cards';
import { DashedButton } from './dashed_button';
import { LeagueHistorySeason } from './league_history_season';
import { openSeasonYearPicker } from './open_season_year_picker';
import { SeasonStrip } from './season_strip';
import { useHistoryReport, useManualHistory } from './use_history';

/** A league's past: what spans all seasons, or one of them. Its commissioners add to it. */
export function LeagueHistoryView({
  leagueId,
  isCommish,
}: {
  leagueId: string;
  isCommish: boolean;
}) {
  const { bottom } = useSafeAreaInsets();
  const { report, ...written } = useHistoryReport(leagueId);
  // The empty default matters to `add`, which spreads the records and would throw on undefined.
  const { records = [], ...typed } = useManualHistory(leagueId);
  const presentSeason = useLeagueValue(leagueId, (league) => league?.season);
  // A year without a season, not yet saved or deleted since, shows all time.
  const [year, setYear] = useState('');

  // These returns stand below the hook calls, since React needs the same hooks in the same order
  // on each render.
  if (written.loading || typed.loading) return <LoadingView />;
  if (written.hasFailed || typed.hasFailed) {
    const retry = () => {
      written.retry();
      typed.retry();
    };
    return <FailedView onRetry={retry} />;
  }

  const seasons = listPastSeasons(report, records);
  // Looked up on each render rather than stored, so the page follows the merged list as it
  // changes.
  const shown = findSeason(seasons, year);

  // A played season gives `isManual` false and `isEdit` true; one that is only typed gives true
  // and true; a year fresh from the picker has neither part and gives true and false.
  const edit = ({ season, ...sources }: PastSeason) =>
    navigateMain('LeagueHistoryEditorScreen', {
      leagueId,
      year: season,
      isManual: !sources.played,
      isEdit: !!(sources.played ?? sources.typed),
    });
  // Years from the lineage and from the typed records both count as taken, so neither kind is
  // offered again.
  const add = (bound: string) =>
    openSeasonYearPicker([...(report.lineage ?? []), ...records], bound, (season) => {
      // Selected before the editor opens. Until the season is saved this matches nothing and all
      // time stays; once it is in the list, it is the one shown.
      setYear(season);
      edit({ season });
    });

  const renderSeason = (season: PastSeason) => (
    <>
      {isCommish && (
        <DashedButton
          icon="pencil"
          onPress={() => edit(season)}
          text={season.played ? 'EDIT LEAGUE NOTES' : 'EDIT SEASON'}
        />
      )}
      <LeagueHistorySeason currentLeagueId={leagueId} data={season} />
    </>
  );

  // The report's cards need at least one played season; with typed seasons alone, the trophies and
  // summaries remain. Adding needs the present season as its bound, so the button waits for it.
  const renderAllTime = () => (
    <>
      <OverallTrophyCard currentLeagueId={leagueId} data={seasons} />
      {seasons.some(({ played }) => played) && (
        <>
          <StandingsCard isOverall leagueId={leagueId} standings={report.standings} />
          <WeeklyHighScoresCard highScores={report.weekly_high_scores} leagueId={leagueId} />
          <PlayerHighScoresCard highScores={report.player_high_scores} leagueId={leagueId} />
        </>
      )}
      {seasons.map((season) => (
        <SeasonSummaryCard
          currentLeagueId={leagueId}
          data={season}
          key={season.season}
          onPress={() => setYear(season.season)}
        />
      ))}
      {isCommish && !!presentSeason && (
        <DashedButton icon="add" onPress={() => add(presentSeason)} text="ADD PAST SEASON" />
      )}
    </>
  );

  // The scroll view is keyed by the season shown, so a change of season mounts a new one that
  // starts at the top.
  return (
    <>
      {seasons.length > 0 && (
        <SeasonStrip onSelect={setYear} seasons={seasons} selected={shown?.season ?? ''} />
      )}
      <ScrollView
        contentContainerStyle={[styles.cards, { paddingBottom: bottom + 24 }]}
        key={shown?.season ?? ''}
        keyboardShouldPersistTaps="handled"
        tabIndex={0}
      >
        {shown ? renderSeason(shown) : renderAllTime()}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, paddingHorizontal: 12 } });
