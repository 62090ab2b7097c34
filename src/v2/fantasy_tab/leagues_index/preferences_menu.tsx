import { StyleSheet } from 'react-native';
import { presentIntercomHelpCenter } from '@/core/support';
import { navigateMain } from '@/navigation';
import { Icon } from '@/ui/icons';
import { ContextMenuDefault } from '@/ui/menus';
import { useAppTheme } from '@/ui/theme';

/** The help desk is no screen of ours: it would open beneath the menu that is still closing. */
const HELP_DELAY = 250;

const ENTRIES = [
  {
    value: 'manage-leagues',
    text: 'Manage Leagues',
    icon: 'swap-vertical',
    open: () => navigateMain('OrganizeLeaguesModal'),
  },
  {
    value: 'notification-settings',
    text: 'Notification Settings',
    icon: 'notifications-outline',
    open: () =>
      navigateMain('AccountSettingsNotificationScreen', { showNotificationPrompt: false }),
  },
  {
    value: 'how-to-play',
    text: 'How to Play',
    icon: 'play-circle-outline',
    open: () => navigateMain('FantasyTutorialsModal'),
  },
  {
    value: 'help-center',
    text: 'Help Center',
    icon: 'help-circle-outline',
    open: () => setTimeout(presentIntercomHelpCenter, HELP_DELAY),
  },
] as const;

export function PreferencesMenu() {
  const { primaryText, gray300 } = useAppTheme();
  return (
    <ContextMenuDefault
      accessibilityLabel="Manage preferences"
      contentContainerStyle={styles.button}
      onSelect={(chosen) => ENTRIES.find(({ value }) => value === chosen)?.open()}
      options={ENTRIES.map(({ value, text, icon }) => ({
        value,
        text,
        iconComponent: <Icon color={gray300} name={icon} size={18} />,
      }))}
      title="MANAGE PREFERENCES"
    >
      <Icon color={primaryText} name="ellipsis-vertical" size={22} />
    </ContextMenuDefault>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
