import { ApiClient } from '@/core/api';
import { logException } from '@/core/crash';
import { showToast } from '@/core/message_bus';
import { CAN_CLEAR_IMAGE_CACHE, clearImageCache } from '@/platform/image_cache';
import { ActionMark, SettingsMenuItem } from '@/ui/settings';
import { AccountPage } from '../account_page';
import { PreferenceSwitch } from './preference_switch';
import { ShowDailyDraftStatsToggle } from './show_daily_draft_stats_toggle';

const confirm = (text: string) => showToast({ icon: 'success', text });

const clearPictures = () =>
  clearImageCache().then(() => confirm('The image cache has been cleared.'), logException);

function invalidateData() {
  ApiClient.Client.invalidateQueries();
  confirm('The data cache has been invalidated.');
}

export function AccountSettingsSystemScreen() {
  return (
    <AccountPage title="System Settings">
      <PreferenceSwitch
        description="If selected the app will use your device's region to determine language. Otherwise, the app will use English."
        isOnByDefault
        name="USE SYSTEM LANGUAGE"
        preference="use_system_language"
      />
      <PreferenceSwitch
        description="Determines whether text displayed in the app will scale based on your device settings."
        name="USE SYSTEM FONT SIZE"
        onSaved={() => confirm('Font updated. Restart app for best results.')}
        preference="use_system_font_size"
      />
      <ShowDailyDraftStatsToggle />
      {CAN_CLEAR_IMAGE_CACHE && (
        <SettingsMenuItem
          description="Clears all old mascot image data from your device. The latest files will be downloaded in their place."
          title="CLEAR CACHED IMAGE DATA"
          onPress={clearPictures}
          mark={<ActionMark icon="trash" />}
        />
      )}
      <SettingsMenuItem
        description="Invalidates your app's data cache and allows updated data to take its place."
        title="INVALIDATE DATA CACHE"
        onPress={invalidateData}
        mark={<ActionMark icon="refresh" />}
      />
    </AccountPage>
  );
}
