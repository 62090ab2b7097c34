/*
 * Shows a league's general rules and lets its commissioner edit them. The sport and season type
 * select a table of rows; `useLeagueEdits` takes the rows and gives back the league to show,
 * `change` for recording an edit, and what else `SettingsPage` needs. `SettingRows` then draws the
 * same rows, once there is a league.
 */
import { isBracketLeague, isLeagueOfLegends } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import type { League } from '@/state/league';
import { useIsCommish, useLeagueValue } from '../../hooks';
import { LeagueIdentity } from '../form/league_identity';
import type { SettingRow } from '../form/setting_row';
import { SettingRows } from '../form/setting_rows';
import { SettingsPage } from '../form/settings_page';
import { useLeagueEdits } from '../form/use_league_edits';
import { listBasketballRows } from './basketball';
import { listPoolRows } from './bracket_pool';
import { CopyLeagueId } from './copy_league_id';
import { listFootballRows } from './football';
import { listLolRows } from './league_of_legends';

interface Rules {
  fits: (sport: string, seasonType?: string) => boolean;
  list: (sport: string) => readonly SettingRow<League>[];
}

/** The first that fits; football's rules are everybody else's. */
const RULES: Rules[] = [
  { fits: (sport) => sport === 'nba', list: listBasketballRows },
  { fits: isBracketLeague, list: listPoolRows },
  { fits: isLeagueOfLegends, list: listLolRows },
];

interface EditLeagueGeneralSettingsScreenProps {
  leagueId: string;
  /** The key of a setting that the page opens at. */
  scrollTarget?: string;
}

export function EditLeagueGeneralSettingsScreen({
  leagueId,
  scrollTarget,
}: EditLeagueGeneralSettingsScreenProps) {
  const isEditable = useIsCommish(leagueId);
  // Rows are needed for the hook below even while the league isn't in the store, so a missing
  // sport becomes an empty string.
  const sport = useLeagueValue(leagueId, (held) => held?.sport) ?? '';
  const seasonType = useLeagueValue(leagueId, (held) => held?.season_type);
  // The order counts: a league with sport 'nba' gets the basketball rows even if a later test
  // would fit it too.
  const rules = RULES.find(({ fits }) => fits(sport, seasonType));
  const rows = (rules?.list ?? listFootballRows)(sport);
  const { league, change, ...form } = useLeagueEdits(leagueId, rows);
  const view = { change, isEditable };
  // In a pool, `LeagueIdentity` shows to the commissioner alone, while the id bar shows to members
  // as well.
  const isPool = isBracketLeague(sport, seasonType);
  return (
    <SettingsPage {...form} isEditable={isEditable} title={localize(KEYS.leagueSettings.header)}>
      {league && (
        <>
          {(isEditable || !isPool) && <LeagueIdentity {...view} league={league} />}
          <SettingRows {...view} rows={rows} scrollTarget={scrollTarget} subject={league} />
          {(isPool || isLeagueOfLegends(sport)) && <CopyLeagueId leagueId={leagueId} />}
        </>
      )}
    </SettingsPage>
  );
}
