import { isLeagueOfLegends } from '@/constants/sports';
import { useIsCommish } from '../../hooks';
import { SettingsPage } from '../form/settings_page';
import { useLeagueEdits } from '../form/use_league_edits';
import { LolLeagueScoringSettingsForm } from './lol_league_scoring_settings_form';
import { ScoringForm } from './scoring_form';
import { ScoringSummary } from './scoring_summary';

interface EditLeagueScoringSettingsScreenProps {
  leagueId: string;
  /** The group of rows that is open first. */
  defaultTab?: string;
}

/** What each play is worth: to be changed by the commissioner, to be read by all others. */
export function EditLeagueScoringSettingsScreen({
  leagueId,
  defaultTab,
}: EditLeagueScoringSettingsScreenProps) {
  const isEditable = useIsCommish(leagueId);
  const { league, change, ...form } = useLeagueEdits(leagueId);
  const props = { change, isEditable, defaultTab };
  const renderBody = () => {
    if (!league) return null;
    if (isLeagueOfLegends(league.sport))
      return <LolLeagueScoringSettingsForm {...props} league={league} />;
    return isEditable ? (
      <ScoringForm {...props} league={league} />
    ) : (
      <ScoringSummary league={league} />
    );
  };
  return (
    <SettingsPage {...form} isEditable={isEditable} title="Scoring Settings">
      {renderBody()}
    </SettingsPage>
  );
}
