/*
 * Lists feature flags as switches over the overrides kept in the debug state. A switch reads its
 * override from the store and dispatches the new value under the flag's name, so the list itself
 * keeps nothing. The squad promotion is one row standing for six flags; the others get a row each.
 */
import { showToast } from '@/core/message_bus';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { enableFeatureFlag } from '@/state/debug';
import { SwitchRow, ToolBlock } from './tool_views';

/** They only work together; the first speaks for all. */
const SQUAD_PROMO_FLAGS = [
  'league_squad_promo',
  'league_squad_promo_giveaway_DFS-GIVEAWAY10-2022KICKOFF_10_9-16',
  'league_squad_deposit_match_promo',
  'league_squad_deposit_match_promo_depositmatch_KICKOFF22_100_9-23',
  'bracket_rally_promo',
  'bracket_rally_promo_FTD_depositmatch_MARCH_100_4-3',
];

/**
 * Each string is the key of the override, the label and the React key at once, so a flag may stand
 * here only once.
 */
const FLAGS = [
  'enable_nhl_dfs',
  'popularity_sort_test',
  'co_vt_in_game_dfs',
  'transaction_history',
  'promo_nfl_commish_100_v2',
  'promo_nfl_winner_100_v2',
  'promo_nfl_each_member_10_v2',
  'promo_nfl_member_10_v2',
  'squad_location_override',
  'dd_bonus_context_expiration_override',
  'over_under_league_upsell',
  'over_under_pick_8_bundles',
  'daily_draft_league_upsell',
  'log_rocket',
  'obv_bank_withdraw',
  'obv_bank_withdraw2',
  'enable_paypal',
  'enable_venmo',
  'matchup_play_by_play_v2',
  'enable_braze',
  'picks_tavolencast_ios',
  'picks_tavolencast_android',
];

/** "On" forces a feature on this device; "Off" leaves it to the server. */
export function DeveloperFlagsTab() {
  const dispatch = useAppDispatch();
  const overrides = useAppSelector((state) => state.debug.overrideFeatureFlag);

  const switchSquadPromo = (isOn: boolean) => {
    // All six get the same value, since the row reads only the first: turned on, it dispatches
    // true six times.
    for (const flag of SQUAD_PROMO_FLAGS) dispatch(enableFeatureFlag(flag, isOn));
    showToast({ icon: 'success', text: 'Enabled! Restart app.' });
  };

  return (
    <ToolBlock title="Feature Flags">
      <SwitchRow
        isOn={overrides[SQUAD_PROMO_FLAGS[0]]}
        label="League Squad promo & deposit match"
        onChange={switchSquadPromo}
      />
      {FLAGS.map((flag) => (
        <SwitchRow
          height={20}
          isOn={overrides[flag]}
          key={flag}
          label={flag}
          onChange={(isOn) => dispatch(enableFeatureFlag(flag, isOn))}
        />
      ))}
    </ToolBlock>
  );
}
