/*
 * Draws the system settings: switches that save themselves as preferences, and rows that act at
 * once on cached pictures or data. The acting rows report back through one shared success toast.
 * The picture row is drawn only where the platform can clear its image cache.
 */
import { ApiClient } from '@/core/api';
import { logException } from '@/core/crash';
import { KEYS, localize } from '@/core/localisation';
import { showToast } from '@/core/message_bus';
import { CAN_CLEAR_IMAGE_CACHE, clearImageCache } from '@/platform/image_cache';
import { ActionMark, SettingsMenuItem } from '@/ui/settings';
import { AccountPage } from '../account_page';
import { PreferenceSwitch } from './preference_switch';
import { ShowDailyDraftStatsToggle } from './show_daily_draft_stats_toggle';

const confirm = (text: string) => showToast({ icon: 'success', text });

/**
 * The failure handler is the second argument of `then`, so it hears a failed clearing and not an
 * error from the toast. A failure is logged and shows the user no message.
 */
const clearPictures = () =>
  clearImageCache().then(() => confirm(localize(KEYS.systemSettings.picturesDone)), logException);

/**
 * The toast does not wait for the invalidation, so it confirms that the data was marked for
 * renewal, not that new data has arrived.
 */
function invalidateData() {
  ApiClient.Client.invalidateQueries();
  confirm(localize(KEYS.systemSettings.dataDone));
}

/**
 * While nothing is stored, the language switch shows on and the font size switch off. Only the
 * font size confirms its save with a toast.
 */
export function AccountSettingsSystemScreen() {
  return (
    <AccountPage title={localize(KEYS.systemSettings.title)}>
      <PreferenceSwitch
        description={localize(KEYS.systemSettings.languageText)}
        isOnByDefault
        name={localize(KEYS.systemSettings.language)}
        preference="use_system_language"
      />
      <PreferenceSwitch
        description={localize(KEYS.systemSettings.fontSizeText)}
        name={localize(KEYS.systemSettings.fontSize)}
        onSaved={() => confirm(localize(KEYS.systemSettings.fontSizeSaved))}
        preference="use_system_font_size"
      />
      <ShowDailyDraftStatsToggle />
      {CAN_CLEAR_IMAGE_CACHE && (
        <SettingsMenuItem
          description={localize(KEYS.systemSettings.picturesText)}
          title={localize(KEYS.systemSettings.pictures)}
          onPress={clearPictures}
          mark={<ActionMark icon="trash" />}
        />
      )}
      <SettingsMenuItem
        description={localize(KEYS.systemSettings.dataText)}
        title={localize(KEYS.systemSettings.data)}
        onPress={invalidateData}
        mark={<ActionMark icon="refresh" />}
      />
    </AccountPage>
  );
}
