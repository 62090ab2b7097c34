/*
 * Collects samples of the playoff and standings components, each under the name of the component
 * it draws.
 */
import { inSampleLeague } from '@/features/players/sample_league';
import type { Samples } from '@/ui/samples';
import { LeagueMatchupPlayoffBracketWithSquad } from '../matchups/league_matchup_playoff_bracket_with_squad';
import { useSelectedWeek } from '../matchups/weeks/week_events';
import { PlayoffBracketPreview } from '../playoffs/playoff_bracket_preview';
import { PlayoffsWeekTable } from '../playoffs/playoffs_week_table';
import { SelectableStandingsList } from './standings_lists';

/**
 * Shared by the week table and the bracket preview, so that both show the same playoffs. Five is
 * an odd number, so the first round can't pair off all the teams.
 */
const settings = { num_teams: 10, playoff_teams: 5, playoff_week_start: 14, playoff_round_type: 1 };

/**
 * The week comes from a hook, so the call has a component of its own instead of standing in the
 * function given to inSampleLeague.
 */
function BracketByWeek({ leagueId }: { leagueId: string }) {
  const week = useSelectedWeek('matchup', 15);
  return <LeagueMatchupPlayoffBracketWithSquad leagueId={leagueId} week={week} sport="nfl" />;
}

export const samples: Samples = {
  PlayoffsWeekTable: () => <PlayoffsWeekTable season="2026" settings={settings} sport="nfl" />,
  PlayoffBracketPreview: () => <PlayoffBracketPreview settings={settings} />,
  LeagueMatchupPlayoffBracketWithSquad: inSampleLeague(({ leagueId }) => (
    <BracketByWeek leagueId={leagueId} />
  )),
  SelectableStandingsList: inSampleLeague(({ leagueId }) => (
    <SelectableStandingsList leagueId={leagueId} />
  )),
};
