/*
 * Offers the switch for daily draft stats, and draws nothing if the feature is off or
 * self-exclusion is active. The stored preference says that the stats are hidden while the switch
 * says that they are shown, hence the inversion.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { setUserProperties } from '@/core/analytics';
import { KEYS, localize } from '@/core/localisation';
import { useAppSelector } from '@/core/store';
import { isFeatureEnabled } from '@/state/preference';
import { getIsSelfExclusionActive } from '@/state/responsible_gaming';
import { PreferenceSwitch } from './preference_switch';

export function ShowDailyDraftStatsToggle({ style }: { style?: StyleProp<ViewStyle> }) {
  const isOffered = useAppSelector(
    (state) =>
      isFeatureEnabled('daily_draft_league_upsell', true, state) &&
      !getIsSelfExclusionActive(state),
  );
  if (!isOffered) return null;
  // Stored 'on' draws the switch as off. Flipping it from there saves 'off' and calls `onSaved`
  // with false, since that callback gets the stored sense and not the displayed one.
  return (
    <View style={style}>
      <PreferenceSwitch
        description={localize(KEYS.systemSettings.draftStatsText)}
        isInverted
        name={localize(KEYS.systemSettings.draftStats)}
        onSaved={(isHidden) => setUserProperties({ turn_off_daily_draft_stats: isHidden })}
        preference="hide_daily_draft_stats_in_league"
      />
    </View>
  );
}
