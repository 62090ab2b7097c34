/*
 * Lists the ways to get help, to rate the app and to bring it up to date. The support and rating
 * rows hand over to shared helpers, while the version row follows the state of `useAppUpdates`,
 * from which its text, icon and press action are all derived.
 */
import { getAppStoreUrl } from '@/core/config';
import { showToast } from '@/core/message_bus';
import { openExternalLink } from '@/core/prompts';
import { openCSConversationMessenger, presentIntercomHelpCenter } from '@/core/support';
import { AccountPage } from '@/features/account';
import { useAppUpdates } from '@/features/updates';
import { useSafeSingleEffect } from '@/ui/hooks';
import { ActionMark, SettingsMenuItem, SettingsSection } from '@/ui/settings';

/** The running version, and the way to a newer one. */
function VersionItem() {
  const updates = useAppUpdates();
  // Either kind of update counts, one from the app store or one delivered by CodePush.
  const hasUpdate = updates.isAppStoreUpdateAvailable || updates.isCodepushUpdateAvailable;
  useSafeSingleEffect(updates.checkUpdateStatus);

  // A press during a download does nothing, so no second one is started. Otherwise a truthy result
  // ends quietly, and a falsy one brings up the error message.
  async function update() {
    if (updates.isCodepushUpdateDownloading || (await updates.updateToLatestAppVersion())) return;
    showToast({ icon: 'error', text: 'The update could not be downloaded' });
  }

  // The order matters: a running check hides an earlier result, and the download's percentage is
  // reached only once an update is known.
  function describe(): string {
    if (updates.isCheckingUpdateStatus) return 'Checking for updates…';
    if (!hasUpdate) return 'No update found';
    return updates.isCodepushUpdateDownloading
      ? `Downloading ${updates.codepushUpdateDownloadPercent}%`
      : 'An update is available';
  }

  // The same row looks for an update or fetches it, depending on whether one has been found.
  return (
    <SettingsMenuItem
      description={describe()}
      icon="information-circle-outline"
      title={`Version ${updates.currentVersion}`}
      onPress={hasUpdate ? update : updates.checkUpdateStatus}
      mark={<ActionMark icon={hasUpdate ? 'download' : 'refresh'} />}
    />
  );
}

export function AppAndSupportScreen() {
  return (
    <AccountPage title="App & Support">
      <SettingsSection title="Support">
        <SettingsMenuItem
          description="Answers to common questions"
          icon="book-outline"
          title="Help Center"
          onPress={presentIntercomHelpCenter}
        />
        <SettingsMenuItem
          description="Write to our team"
          icon="chatbubbles-outline"
          title="Contact Support"
          onPress={() => openCSConversationMessenger('AppAndSupportScreen')}
        />
      </SettingsSection>
      <SettingsSection title="App">
        <SettingsMenuItem
          description="Tell others what you think"
          icon="star-outline"
          title="Rate Tavolen"
          onPress={() => openExternalLink(getAppStoreUrl(), { useClipboardOnFailure: true })}
          mark={<ActionMark icon="open-outline" />}
        />
        <VersionItem />
      </SettingsSection>
    </AccountPage>
  );
}
