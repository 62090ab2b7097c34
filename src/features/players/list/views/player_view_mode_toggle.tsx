/*
 * Reads and switches the choice between list and table that is stored under toggleId. The switch
 * reads the choice through the same hook that is exported, so both agree on which view is on.
 * Flipping it dispatches the opposite of the current view, and the new stored value then comes
 * back through the hook.
 */
import { StyleSheet } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setPlayerViewModeToggle } from '@/state/local_preference';
import { AppIconSwitch } from '@/ui/switches';
import { getLabelColor, getMainColorForSport, useAppTheme } from '@/ui/theme';

const hasTable = (sport: string) => sport !== 'nba';

/** Basketball is always a list, and leaves the choice made for football alone. */
export const useIsTableMode = (toggleId: string, sport: string) =>
  useAppSelector(
    ({ localPreference }) =>
      hasTable(sport) && localPreference.playerViewModeToggle[toggleId] === 'table',
  );

export function PlayerViewModeToggle({ toggleId, sport }: { toggleId: string; sport: string }) {
  const dispatch = useAppDispatch();
  const { primaryText } = useAppTheme();
  const isTable = useIsTableMode(toggleId, sport);
  // Comes after the hooks, which have to run in the same order on each render even if the sport
  // changes.
  if (!hasTable(sport)) return null;

  const color = getMainColorForSport(sport);
  // Both options share this look and differ only in the icon; value picks between them by
  // position, 0 for the list and 1 for the table.
  const look = {
    iconStyle: styles.icon,
    colorToggleActive: color,
    colorIconActive: getLabelColor(color),
    colorIconInactive: primaryText,
  };
  return (
    <AppIconSwitch
      accessibilityLabel="Table view"
      containerStyle={{ borderWidth: 1, borderColor: color, backgroundColor: `${color}50` }}
      followsValue
      height={24}
      onChange={() => void dispatch(setPlayerViewModeToggle(toggleId, isTable ? 'list' : 'table'))}
      options={[
        { ...look, icon: AppImages.list_view },
        { ...look, icon: AppImages.draftboard4 },
      ]}
      value={isTable ? 1 : 0}
      width={48}
    />
  );
}

const styles = StyleSheet.create({ icon: { width: 13, height: 13 } });
