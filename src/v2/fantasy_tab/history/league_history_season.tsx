/*
 * Picks the cards of one season by where its data comes from. Where `played` is present, trophies
 * and standings come from it, and the typed placings stay out even if both exist. Notes come from
 * the typed part either way.
 */
import type { PastSeason } from '@/rules/history';
import { NotesCard } from './cards/notes_card';
import { PlayoffsCard } from './cards/playoffs_card';
import { ManualStandingsCard, StandingsCard } from './cards/standings_cards';
import { ManualSeasonTrophyCard, SeasonTrophyCard } from './cards/top_three_cards';

/** The cards of one season. Teams go by those who have them in the current league. */
export function LeagueHistorySeason({
  currentLeagueId,
  data: { played, typed },
}: {
  /**
   * Standings go by this id, while the playoffs are looked up by the id that the league had in
   * that season.
   */
  currentLeagueId: string;
  data: PastSeason;
}) {
  return (
    <>
      {played ? (
        <>
          <SeasonTrophyCard currentLeagueId={currentLeagueId} data={played} />
          <PlayoffsCard leagueId={played.league_id} />
          <StandingsCard leagueId={currentLeagueId} standings={played.standings} />
        </>
      ) : (
        <>
          <ManualSeasonTrophyCard data={typed?.top_standings} />
          <ManualStandingsCard standings={typed?.season_standings} />
        </>
      )}
      <NotesCard notes={typed?.league_notes} />
    </>
  );
}
