import { inSampleLeague } from '@/features/players/sample_league';
import type { Samples } from '@/ui/samples';
import { PlayoffBracketPreview } from '../playoffs/playoff_bracket_preview';
import { PlayoffsWeekTable } from '../playoffs/playoffs_week_table';
import { SelectableStandingsList } from './standings_lists';

const settings = { num_teams: 10, playoff_teams: 5, playoff_week_start: 14, playoff_round_type: 1 };

export const samples: Samples = {
  PlayoffsWeekTable: () => <PlayoffsWeekTable season="2026" settings={settings} sport="nfl" />,
  PlayoffBracketPreview: () => <PlayoffBracketPreview settings={settings} />,
  SelectableStandingsList: inSampleLeague(({ leagueId }) => (
    <SelectableStandingsList leagueId={leagueId} />
  )),
};
